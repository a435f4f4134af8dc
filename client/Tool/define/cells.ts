/** A table cell: a number, or a text that may hold a list. */
export type Cell = string | number | boolean | null | undefined;

/** Cuts a table cell into texts. An empty cell (0 included, but not the text "0") gives an empty list. */
export function fastStringSplit(value: Cell, separator = ','): string[] {
  return value ? String(value).split(separator) : [];
}

/** Cuts a table cell into a record with the given keys; further pieces are named "key" and their place. */
export function fastStringSplitToObject<K extends string>(
  value: Cell,
  separator = ',',
  keys: readonly K[] = [],
): Record<K, string> | null {
  if (!value) return null;
  const pieces = fastStringSplit(value, separator).map((piece, i) => [keys[i] || `key${i + 1}`, piece]);
  return Object.fromEntries(pieces) as Record<K, string>;
}

/** So many of an item. */
export interface Amount {
  id: number;
  num: number;
}

/** Reads "1=500;102=3", the form of all costs, rewards and goods. */
export const amountsOf = (cell: Cell): Amount[] =>
  fastStringSplit(cell, ';').map((entry) => {
    const [id, num = 0] = entry.split('=').map(Number);
    return { id, num };
  });
