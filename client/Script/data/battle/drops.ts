/**
 * Drop lists: "weight;pickup;count", one entry of the list is drawn. Pickup 1 is a coin, pickup 2 a
 * heap of four.
 */
export const drops = {
  /** The hoard of bosses and strong planes. */
  hoard: '5000;1;3#5000;2;1',
  purse: '5500;1;1#4500;1;0',
  coins: '1200;1;1#8800;1;0',
  pair: '8000;1;1#2000;1;2',
  luck: '2500;1;1#7500;1;0',
  nothing: '1000;1;0',
} as const;

/** One pickup for certain. */
export const gift = (pickup: number) => `10000;${pickup};1`;

/** One of several pickups; a pickup named twice comes twice as often. */
export const oneOf = (...pickups: number[]) => pickups.map(gift).join('#');

export interface Drop {
  weight: number;
  id: string;
  count: number;
}

/** Reads the columns drop1, drop2, ... of a row up to the first empty one. */
export function dropsOf(row: object): Drop[][] {
  const columns = row as Record<string, string | number | undefined>;
  const lists: Drop[][] = [];
  for (let i = 1; columns[`drop${i}`]; i++) {
    const entries = String(columns[`drop${i}`]).split('#');
    lists.push(
      entries.map((entry) => {
        const [weight, id = '', count = 0] = entry.split(';');
        return { weight: Number(weight), id, count: Number(count) };
      }),
    );
  }
  return lists;
}
