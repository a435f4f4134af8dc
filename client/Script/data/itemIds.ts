// Items that the code knows by name.

export const gold = 1;
export const diamonds = 2;

/** The `tabType` of shards. */
export const shardTab = 3;
