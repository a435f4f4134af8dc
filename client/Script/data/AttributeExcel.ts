/*
 * Tabulates attributes by id; the id is given twice, as key and to row(), which builds the text
 * key from it, so both must agree.
 */
import type { AttributeRow } from './economy/rows';
import type { Table } from './Table';

const row = (id: number, addType: number, numType: number): AttributeRow => ({
  addType,
  numType,
  desc: `AttributeExcel_attribute_desc_${id}`,
});

const attribute: Table<AttributeRow> = {
  101: row(101, 1, 1),
  102: row(102, 1, 1),
  201: row(201, 1, 2),
  202: row(202, 1, 2),
  301: row(301, 2, 2),
  302: row(302, 2, 2),
  303: row(303, 2, 2),
  401: row(401, 1, 3),
};

export default { attribute };
