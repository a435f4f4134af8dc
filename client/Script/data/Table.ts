/** Rows by id. Look-ups may miss; whoever walks the table meets the ids in rising order. */
export interface Table<Row> {
  [id: number | string]: Row | undefined;
}

/** The rows of a table with their ids, in rising order. */
export function rowsOf<Row>(table: Table<Row>): [id: number, row: Row][] {
  return Object.entries(table).map(([id, row]) => [Number(id), row!]);
}

/** Tables as one. Two rows with the same id are a mistake: one of them would be lost. */
export function joined<Row>(...parts: Table<Row>[]): Table<Row> {
  const table: Table<Row> = {};
  for (const [id, row] of parts.flatMap(rowsOf)) {
    if (id in table) throw new Error(`Two rows have the id ${id}`);
    table[id] = row;
  }
  return table;
}

/** A table module whose tables are built when they are first read, and kept. */
export function tables<Makers extends Record<string, () => unknown>>(
  makers: Makers,
): { readonly [Name in keyof Makers]: ReturnType<Makers[Name]> } {
  const built = {} as { [Name in keyof Makers]: ReturnType<Makers[Name]> };
  for (const name of Object.keys(makers)) {
    let table: unknown;
    Object.defineProperty(built, name, { enumerable: true, get: () => (table ??= makers[name]!()) });
  }
  return built;
}
