/**
 * Drop lists: "weight;pickup;count", one entry of the list is drawn. Pickup 1 is a coin, pickup 2 a
 * heap of four.
 */
export const drops = {
  /** The hoard of bosses and strong planes. */
  hoard: '5000;1;3#5000;2;1',
  purse: '5000;1;2#5000;1;3',
  coins: '5000;1;1#2000;1;2#3000;1;0',
  pair: '5000;1;1#5000;1;2',
  luck: '2500;1;1#7500;1;0',
  nothing: '1000;1;0',
} as const;

/** One pickup for certain. */
export const gift = (pickup: number) => `10000;${pickup};1`;

/** One of several pickups; a pickup named twice comes twice as often. */
export const oneOf = (...pickups: number[]) => pickups.map(gift).join('#');
