// Keys of the emitters on the player's plane. Those that skills add go by the skill's id.

/** The plane's own weapon: the one that attack speed speeds up. */
export const MAIN_EMITTER_KEY = 'main';
/** The weapon of equipment slot 4. */
export const SECONDARY_EMITTER_KEY = 'secondary';
