/*
 * Checks the finished economy tables against figures worked out by hand, and against rules of
 * balance that hold between neighbouring rows. The first tests look up single rows by id, so a
 * change to a curve, a base value or the order of a family list shows up here as a changed number.
 * The later ones walk whole ladders of levels and stars, or put bare pieces through the combat and
 * power formulas. The tests share no state beyond the imported tables, which they only read.
 */
import { expect, test } from 'vitest';
import type { EquipInfo } from '../GameInfo';
import { getMainGunDamage } from 'client/Script/formulas/combat';
import { getEquipPower } from 'client/Script/formulas/power';
import AwardExcel from '../AwardExcel';
import EquipExcel from '../EquipExcel';
import GameUserExcel from '../GameUserExcel';
import HighPlayerExcel from '../HighPlayerExcel';
import MissionExcel from '../MissionExcel';
import PlayerPlaneExcel from '../PlayerPlaneExcel';
import { rowsOf } from '../Table';
import { boxContent } from './boxes';

const { awards } = AwardExcel;

test('rules give the rewards that are set in figures', () => {
  // Spells out an entry that is certain: '2=30' becomes '2=30_30=10000', the same least and
  // greatest count at the full chance.
  const sure = (...counts: string[]) =>
    counts.map((count) => count.replace(/=(\d+)$/, '=$1_$1=10000')).join(';');
  expect(awards[101003]!.awards).toBe(sure('2=30', '1=300', '101=30', '10031=1'));
  expect(awards[101012]!.awards).toBe(sure('2=30', '1=1200', '101=120', '103=120', '30031=1'));
  // Levels near the seams of the trophy list: nine guns, ten wing men, ten missiles, then skill
  // pieces. Level 19 is the tenth wing man, 30 the first skill piece, and from 37 on a box takes
  // over.
  const trophies = { 8: 10081, 19: 30101, 23: 40041, 29: 40101, 30: 50011, 33: 50041, 37: 100001 };
  for (const [level, trophy] of Object.entries(trophies))
    expect(awards[101000 + Number(level)]!.awards).toMatch(new RegExp(`;${trophy}=1_1=10000$`));

  expect(awards[102001]!.awards).toBe(sure('1=4', '103=5'));
  expect(awards[102050]!.awards).toBe(sure('1=36', '101=15', '103=44'));
  expect(awards[102099]!.awards).toBe(sure('1=69', '101=28', '103=83'));
  // Level 4 expects one module a day, spread over 48 half hours: 10000 / 48, rounded down, is 208.
  expect(awards[103004]!.awards).toBe('102=1_1=208');
  expect(awards[103010]!.awards).toBe('100011=1_1=312;100031=1_1=312;100041=1_1=312;102=1_1=625');
  expect(awards[103100]!.awards).toBe('100011=1_1=3125;100031=1_1=3125;100041=1_1=3125;102=1_1=4166');
  // Box 100003 holds 40 pieces less the starting gun. That gun stays in 100011 but not in 100013,
  // hence 11 and 10.
  expect([100003, 100011, 100013, 100023, 100031, 100071].map((id) => boxContent(id).length)).toEqual([
    39, 11, 10, 1, 10, 13,
  ]);
});

test('planes and missions follow their rules', () => {
  const { planeStarUp } = PlayerPlaneExcel;
  expect(planeStarUp[101105]).toMatchObject({ attributeId: 401, num: 101104, costList: '2011=300' });
  expect(planeStarUp[103201]).toMatchObject({ attributeId: 401, num: 103202, costList: '2032=100' });
  expect(planeStarUp[116404]).toMatchObject({ attributeId: 201, num: 1000, costList: '2164=200' });

  const { mission } = MissionExcel;
  expect(mission[10002]).toMatchObject({ missionTypeId: 2, num: 100, awardId: 10001 });
  expect(mission[20404]).toMatchObject({ mainId: 4, missionTypeId: 3, num: 40, countType: 2 });
  // 32019 and 32024 wait for the same claim, so the unlocks are not one single chain.
  expect([32001, 32018, 32019, 32024].map((id) => mission[id]!.unlockId)).toEqual([0, 32017, 32018, 32018]);
  expect(mission[41003]).toMatchObject({ condition: 3, num: 6, unlockId: 41002 });
});

test('what a new pilot wears is a common piece under a number of its own', () => {
  const { equip } = EquipExcel;
  expect(equip[10002]).toMatchObject({
    atk: 39,
    gunId: '1011101',
    name: equip[10111]!.name,
    defaultEquip: 1,
  });
  expect(equip[20002]).toMatchObject({ hp: 42000, desc: equip[20011]!.desc, defaultEquip: 1 });
  expect([equip[10001]!.atk, equip[20001]!.hp]).toEqual([1, 5]);
  expect([equip[10001]!.defaultEquip, equip[10111]!.defaultEquip]).toEqual([undefined, undefined]);
});

test('each level and star is stronger than the last and costs no less', () => {
  const price = (costList: string) => costList.split(';').map((cost) => Number(cost.split('=')[1]));
  const steps = [
    ...rowsOf(EquipExcel.equipLvUp).map(([, row]) => ({ ...row, template: row.lvUpTemp })),
    ...rowsOf(EquipExcel.equipStarUp).map(([, row]) => ({ ...row, hp: 0, template: row.starUpTemp })),
  ];
  steps.slice(1).forEach((step, i) => {
    const last = steps[i]!;
    // A new template starts a new ladder, whose first row is rightly weaker and cheaper than the
    // end of the one before.
    if (last.template !== step.template) return;
    expect(step.power || step.hp).toBeGreaterThan((last.power || last.hp)!);
    const [gold, material] = price(step.costList);
    const [lastGold, lastMaterial] = price(last.costList);
    // Equal costs pass: stars 6 and 7 take the same amount of material.
    expect(gold! >= lastGold! && material! >= lastMaterial!, step.costList).toBe(true);
  });
});

const fresh = (id: number, lv = 1) => ({ id, lv, star: 1, rangeAtk: 0 }) as EquipInfo;

test('each of the first levels of a gun can be felt, also of the one that everybody starts with', () => {
  // On the gun curve, levels 2 to 15 rise from 1.1 to 2.7, about 7 % a level, which leaves room
  // above the 3 % asked for.
  for (const id of [10002, 10014]) {
    const attacks = Array.from({ length: 15 }, (_, i) => getMainGunDamage(fresh(id, i + 1)));
    attacks.slice(1).forEach((attack, i) => expect(attack / attacks[i]!).toBeGreaterThan(1.03));
  }
});

test.each([1, 2, 3, 4])('a skill piece of quality %i weighs as much as a gun', (quality) => {
  const gun = getEquipPower(fresh(10010 + quality));
  for (let family = 1; family <= 8; family++)
    expect(getEquipPower(fresh(50000 + family * 10 + quality)) / gun).toBeCloseTo(1, 1);
});

test('the reserved tables keep their figures', () => {
  // Values come in the order of the columns, so moving a column fails as well.
  const figures = (id: number) => Object.values(HighPlayerExcel.highPlayer[id]!);
  expect(figures(24)).toEqual([24, 1, 26, 6, 1, 1, 999999995]);
  expect(figures(53)).toEqual([53, 1, 62, 11, 1, 2, 999999995]);
  expect(figures(102)).toEqual([-1, 1, -1, -1, 1, -1, 999999998]);
  const sizes = Object.values(GameUserExcel).map((table) => Object.keys(table).length);
  expect(sizes).toEqual([7, 76, 10, 50, 44, 63, 64]);
});
