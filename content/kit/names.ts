/** Clear room round the pictures of frames and buttons, for their shadows. */
export const margin = 24;

/** A picture of the kit: 'panel', 'button_gold'. */
export const kit = (name: string) => `resources/kit/${name}`;

/** One of the interface's icons: 'gold', 'close', 'clock'. */
export const icon = (name: string) => `resources/icon/${name}`;

/** Icons are drawn on a square of 112 whose middle 96 they fill. */
export const iconScale = 112 / 96;
