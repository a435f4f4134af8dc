/*
 * Holds the game's tables against the drawn sheets: it gathers the names of the drawings, then the
 * picture names in the tables, and expects none of these to be missing.
 */
import { expect, test } from 'vitest';
import BossExcel from 'client/Script/data/BossExcel';
import CommonExcel from 'client/Script/data/CommonExcel';
import EquipExcel from 'client/Script/data/EquipExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { sheets } from './pictures';

test('every picture that a table names is drawn, once', () => {
  const drawn = sheets.flatMap(({ drawings }) => drawings.map(({ name }) => name));
  // The set drops repeats, so the lengths differ as soon as two drawings share a name, even on
  // different sheets.
  expect(drawn).toHaveLength(new Set(drawn).size);

  // Rows without a shop icon or small_res add an empty list; an undefined name would stay in and
  // fail below.
  const named = [
    ...Object.values(ItemExcel.item).flatMap((row) => [row!.icon, row!.res]),
    ...Object.values(EquipExcel.equip).map((row) => row!.icon),
    ...Object.values(PlayerPlaneExcel.plane).map((row) => row!.icon),
    ...Object.values(SkillExcel.skill).map((row) => row!.skillIcon),
    ...Object.values(ShopExcel.shop).flatMap((row) => row!.icon ?? []),
    ...[...Object.values(PlaneExcel.plane), ...Object.values(BossExcel.boss)].flatMap(
      (row) => row!.small_res ?? [],
    ),
    CommonExcel.common.playerDefaultAvatarRes,
    CommonExcel.common.playerAvatarFrameRes,
  ];
  // Comparing with an empty list makes a failure show the missing names.
  expect([...new Set(named)].filter((name) => !drawn.includes(name as string))).toEqual([]);
});
