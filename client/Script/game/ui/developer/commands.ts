import { arrayRandomOne } from 'client/Tool/dice';
import { rowsOf } from 'client/Script/data/Table';
import EquipExcel from 'client/Script/data/EquipExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';

/** How the commands to the game server begin, in the order of the panel's switches. */
export const presets = ['addItemAll_', 'addItem_', 'addEquip_', 'addEmail_', 'recharge', 'setHighPlayer_'];

/** Counts to step through. */
export const counts = [1, 10, 100, 1000, 10_000, 100_000, 1_000_000, 10_000_000, 1_000_000_000];

/** Equipment that a plane can wear. */
export const equipIds = (): number[] =>
  rowsOf(EquipExcel.equip)
    .filter(([, row]) => !row.isNoWeaing)
    .map(([id]) => id);

const oneOf = (ids: readonly number[]) => String(arrayRandomOne(ids));
const idsOf = (table: Parameters<typeof rowsOf>[0]) => rowsOf(table).map(([id]) => id);

export const randomEquipId = () => oneOf(equipIds());
export const ramdomPlane = () => oneOf(idsOf(PlayerPlaneExcel.plane));
export const randomItemId = () => oneOf(idsOf(ItemExcel.item));

/** Kinds of mail: an empty one, a piece of equipment, a plane, an item. */
const mails = [
  () => 'addEmail_0',
  () => `addEmail_1:${randomEquipId()}`,
  () => `addEmail_2:${ramdomPlane()}`,
  () => `addEmail_3:${randomItemId()}`,
];
export const mailKinds = mails.map((_, kind) => kind);

export const randomMail = (kind = arrayRandomOne(mailKinds)!): string => mails[kind]();
