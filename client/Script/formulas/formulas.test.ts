/*
 * Checks the strength, enemy and power formulas, mostly by exact numbers that pin down where each
 * one rounds. Made-up pieces and growth rows are written into the shared `EquipExcel` tables at
 * load, before a test looks them up; planes, skills and levels come from the real tables, so
 * changing those can move the expected values. The helpers `piece`, `plane` and `player` build the
 * state that the formulas read.
 */
import AttributeExcel from 'client/Script/data/AttributeExcel';
import EquipExcel from 'client/Script/data/EquipExcel';
import { type EquipInfo, GameInfo, type PlaneInfo } from 'client/Script/data/GameInfo';
import { EquipPostEnum, FightModeEnum } from 'client/Script/game/type/Enum';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { computeAllAdd } from './attributes';
import { getFinalDamageAndHP, getMainGunDamage, getMainHP, getSupportDamage } from './combat';
import { computeEnemyHp, getEnemyAtk, getEnemyHp } from './enemies';
import { getPlayerUseEquipInfoForPost, getUseEquipSkill } from './equipment';
import { checkEquipMaxLv, checkEquipMaxStar, getEquipMaxLv, getEquipMaxStar } from './growth';
import { getUsePlaneSkill } from './planes';
import { getAllEquipPower, getEquipPower, getPlanePower, getPower } from './power';

/**
 * Ties the made-up pieces to the made-up level and star rows below.
 */
const template = 990;
const row = { quality: 1, repeatToItemList: '', icon: '', name: '', desc: '' };
// Pieces whose level and whose star are worth half of the base each, and a gun with a plain 120.
EquipExcel.equip[99001] = {
  ...row,
  type: 1,
  typeUp: 3,
  atk: 3,
  hp: 3,
  lvUpTemp: template,
  starUpTemp: template,
};
// Both halves of 1 round down to 0, which leaves the minimum damage to decide.
EquipExcel.equip[99002] = { ...EquipExcel.equip[99001], atk: 1 };
// At level 1 and star 1 the damage is 240 × 0.5 + 0 = 120 and the health 1000 + 1000 = 2000.
EquipExcel.equip[99003] = { ...EquipExcel.equip[99001], atk: 240, hp: 2000 };
// The only level of the template, so level 0 finds no row.
EquipExcel.equipLvUp[99000001] = { lvUpTemp: template, lv: 1, power: 5000, hp: 5000, costList: '' };
const star = { successProbability: 0, probItemId: 0, protectItemId: 0, starLoss: 0, costList: '' };
// Star 1 raises health alone. `Object.assign` adds `hp`, which the declared star row lacks,
// without the check for unknown properties that a plain literal gets.
EquipExcel.equipStarUp[99000001] = Object.assign(
  { ...star, starUpTemp: template, star: 1, power: 0 },
  { hp: 5000 },
);
// Star 2 raises damage alone, and is the highest star of the template.
EquipExcel.equipStarUp[99000002] = { ...star, starUpTemp: template, star: 2, power: 5000 };

/**
 * The id serves as `specialId` too, so two worn pieces of one id can't be told apart. `fields`
 * comes last to override the defaults, and the id must have a row in `EquipExcel.equip`.
 */
const piece = (id: number, fields: Partial<EquipInfo> = {}): EquipInfo => ({
  ...{ specialId: id, id, type: EquipExcel.equip[id]!.type, dress: true, skillId: 0, lv: 1, star: 1 },
  ...{ upStarPro: 0, quality: 1, rangeAtk: 0, rangeHp: 0 },
  ...fields,
});
/**
 * An object holds each attribute id once; a plane with two skills needs the second one added to
 * `attrInfos` by hand.
 */
const plane = (
  planeId: number,
  attributes: Record<number, number>,
  fields: Partial<PlaneInfo> = {},
): PlaneInfo => ({
  ...{ planeId, isDrive: false, star: 0, quality: 1 },
  attrInfos: Object.entries(attributes).map(([id, value]) => ({ id: Number(id), value })),
  ...fields,
});
/**
 * `worn` is keyed by slot. All five slots are listed, and an empty one has `specialId` 0, which
 * differs from a slot that isn't listed at all.
 */
function player(planes: PlaneInfo[], worn: Record<number, EquipInfo> = {}): GameInfo {
  const info = new GameInfo();
  info.planeInfos = planes;
  info.playerEquipInfos = {
    equipInfo: Object.values(worn),
    equipWearIds: [1, 2, 3, 4, 5].map((post) => ({ id: 0, post, specialId: worn[post]?.specialId ?? 0 })),
  };
  return info;
}

// Missing rows are expected in several cases, and the formulas warn about them.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
});

describe('equipment', () => {
  test('damage rounds each half down and is at least 1; health rounds down once', () => {
    // Damage: 1.5 and 1.5 become 1 + 1 = 2. Health adds them first: 3.
    expect(getMainGunDamage(piece(99001, { star: 2 }))).toBe(2);
    expect(getMainHP(piece(99001))).toBe(3);
    expect(getMainGunDamage(piece(99002, { star: 2 }))).toBe(1);
  });

  test('a piece without a level counts as level 1 for damage alone', () => {
    // Damage replaces level 0 by 1. Health looks up level 0, finds nothing, and keeps the 1000 of
    // the star.
    expect(getMainGunDamage(piece(99003, { lv: 0 }))).toBe(120);
    expect(getMainHP(piece(99003, { lv: 0 }))).toBe(1000);
  });

  test('limits', () => {
    expect([getEquipMaxLv(99001), getEquipMaxStar(99001)]).toEqual([1, 2]);
    // Without rows the highest level is 1 but the highest star 0. The level check is `>=` and the
    // star check `===`, so star 1 doesn't count as the highest here.
    const [starsOnly, levelsOnly] = [30011, 20011];
    expect([getEquipMaxLv(starsOnly), checkEquipMaxLv(starsOnly, 1)]).toEqual([1, true]);
    expect([getEquipMaxStar(levelsOnly), checkEquipMaxStar(levelsOnly, 1)]).toEqual([0, false]);
  });

  test('empty gun and armour slots give the bare pieces, the others nothing', () => {
    const info = player([]);
    const ids = [1, 2, 3, 4, 5].map((post) => getPlayerUseEquipInfoForPost(info, post)?.id);
    expect(ids).toEqual([10001, 20001, undefined, undefined, undefined]);
    // A listed but empty skill slot gives nothing, an unlisted one gives skill 0.
    expect(getUseEquipSkill(info)).toBeUndefined();
    info.playerEquipInfos.equipWearIds = [];
    expect(getUseEquipSkill(info)).toEqual({ skillId: 0 });
  });

  test('the skill slot casts what the star of its piece has', () => {
    const skill = piece(50011, { star: 3 });
    // The expected skill is looked up in the table, so new skill numbers don't break the test.
    expect(getUseEquipSkill(player([], { 5: skill }))).toEqual({
      skillId: Object.values(EquipExcel.equipStarUp).find(
        (up) => up?.starUpTemp === EquipExcel.equip[50011]!.starUpTemp && up?.star === 3,
      )!.skillId,
      specialId: 50011,
    });
  });
});

describe('into battle', () => {
  // As a double, 1.025 is slightly too small, so 120 × 1.025 falls just short of 123 and rounds
  // down. The armour's 2000 is doubled by 10000, which is 100 %.
  test('a damage of 120 and 2.5 % more is 122', () => {
    const info = player([plane(1011, { 201: 250, 202: 10000 }, { isDrive: true })], {
      1: piece(99003),
      2: piece(99003),
    });
    expect(getFinalDamageAndHP(info)).toMatchObject({
      damage: 122,
      atkdPercent: 250,
      hp: 4000,
      hpPercent: 10000,
    });
    expect(getSupportDamage(info, EquipPostEnum.Wingman).damage).toBe(0);
  });

  test('some attributes count on the flown plane alone, others on every owned one', () => {
    expect(AttributeExcel.attribute[303]!.addType).toBe(2);
    const info = player([
      plane(1011, { 201: 50, 301: 50 }),
      plane(1021, { 201: 7, 301: 50, 303: 100, 401: 9 }),
    ]);
    const zeros = { atk: 0, hp: 0, hpPercent: 0 };
    // Only the flown plane's 50 counts for the gun, not the other's 7. Attribute 301 gives 50 +
    // 50, and 303 adds 100 to both overall sums. The 401 raises none.
    expect(computeAllAdd(info, 1011)).toEqual({
      ...zeros,
      aktPercent: 50,
      allAtkPercent: 100,
      allHpPercent: 200,
    });
    expect(computeAllAdd(info, 0)).toEqual({
      ...zeros,
      aktPercent: 0,
      allAtkPercent: 100,
      allHpPercent: 200,
    });
  });
});

describe('enemies', () => {
  test('main level 1 makes 1000 hit points 150, and an attack of 1000 50', () => {
    expect(getEnemyHp(1000, 1)).toBe(150);
    // A gun factor of 1 leaves 50 / 10000, which rounds down to 0: attack has no minimum, while
    // health has.
    expect([getEnemyAtk(1000, 1, 10000), getEnemyAtk(1000, 1, 1)]).toEqual([50, 0]);
    expect(getEnemyHp(1, 1)).toBe(1);
  });

  test('a level without a row changes nothing; endless levels have rows of their own', () => {
    // A missing row means factor 10000, which is times 1.
    expect([getEnemyHp(1000, 0), getEnemyAtk(1000, 0, 10000)]).toEqual([1000, 1000]);
    expect(getEnemyHp(1000, 1, FightModeEnum.ENDLESS)).toBe(100);
    expect(computeEnemyHp()).toBe(1);
  });
});

describe('power', () => {
  test('a plane is worth its skill, owned or not, and 300 a star', () => {
    const owned = player([plane(1011, {}, { star: 1, isDrive: true })]);
    // The skill alone gives 450; one star makes it 750. The player wears nothing, and the bare gun
    // adds no power, so the total is 750 as well.
    expect(getPlanePower(player([]), 1011)).toBe(450);
    expect(getPlanePower(owned, 1011)).toBe(750);
    expect(getPower(owned)).toBe('750');
    expect(getPlanePower(owned, 1)).toBe(0);
  });

  test('a plane casts the highest skill of its stars, or the one it started with', () => {
    expect(getUsePlaneSkill(player([plane(1011, {}, { isDrive: true })]))).toBe(101101);
    const grown = plane(1011, { 401: 101103 }, { isDrive: true });
    // The lower skill goes first, so taking the first match instead of the highest would fail.
    grown.attrInfos.unshift({ id: 401, value: 101101 });
    expect(getUsePlaneSkill(player([grown]))).toBe(101103);
    expect(getUsePlaneSkill(player([]))).toBe(0);
  });

  test('each gun counts as often as it is listed; armour counts by its health', () => {
    // 78 × 7.1428 × 0.05 is about 27.86.
    EquipExcel.equip[99004] = { ...EquipExcel.equip[99001]!, atk: 156, gunId: '1001101' };
    // Each gun is rounded down before adding: 3 × 27 = 81, where rounding the sum would give 83.
    EquipExcel.equip[99005] = { ...EquipExcel.equip[99004], gunId: '1001101;1001101;1001101' };
    EquipExcel.equip[99006] = { ...EquipExcel.equip[99001]!, type: 2, hp: 1000 };
    expect([99004, 99005, 99006].map((id) => getEquipPower(piece(id)))).toEqual([27, 81, 10]);
    expect(getEquipPower(null)).toBe(0);
    expect(getAllEquipPower(player([]), [])).toBe(0);
  });
});
