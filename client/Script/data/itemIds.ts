// Items that the code knows by name.

export const gold = 1;
export const diamonds = 2;
