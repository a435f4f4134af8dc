/*
 * Generates a small set of linked tables from a few lists and loops. `pieces` enumerates the
 * equipment and feeds the item, equipment, level and star tables, while `planeNumbers` feeds the
 * plane rows and their shards. The tables refer to each other by computed ids, so an id formula
 * can't change in one place alone. Only one piece, `grown`, gets a full run of levels and stars;
 * the others get a single row in each growth table.
 */
import { tables, type Table } from './Table';

/** An early set of items, planes and equipment; kept as design data, nothing reads this module. */

interface ItemRow {
  /**
   * Names and descriptions are Chinese display text, not text keys.
   */
  name: string;
  type: number;
  /**
   * For planes and equipment the item's own id, for a shard the id of its plane. Materials have
   * none.
   */
  value?: number;
  quality: number;
  icon: string;
  desc: string;
}

interface PlaneRow {
  name: string;
  icon: string;
  atk: number;
  hp: number;
  skill: number;
  repeatToItemId: number;
  repeatToItemNum: number;
}

interface EquipRow {
  name: string;
  type: string;
  emitter?: string;
  gun?: string;
  repeatToItemId: number;
  repeatToItemNum: number;
}

/**
 * Two pairs of item id and amount; `cost` fills them alike for every level and star row.
 */
interface Cost {
  costId1: number;
  num1: number;
  costId2: number;
  num2: number;
}

/**
 * At most one of these is set, chosen by `strength` from the slot.
 */
interface Strength {
  power?: number;
  hp?: number;
  skillId?: number;
}

interface LvUpRow extends Cost, Strength {
  equipId: number;
  lv: number;
}

interface StarUpRow extends Cost, Strength {
  equipId: number;
  star: number;
  successProbability: number;
  failstarReduce: number;
  guarantee: number;
}

/**
 * Main gun, armour, wingman, missile and skill. Slots count from 1, so the name is at `slot - 1`.
 */
const slots = ['主炮', '装甲', '僚机', '导弹', '技能'];
const armour = 2;
const skill = 5;
const cost: Cost = { costId1: 1, num1: 100, costId2: 101, num2: 100 };
/** The one piece with levels and stars of its own. */
const grown = 100011;

/**
 * The texts of 201 and 301 to 303 state their values in ten-thousandths.
 */
const attribute: Table<{ type: string }> = {
  101: { type: '最终血量' },
  102: { type: '所有子弹伤害' },
  201: { type: '主炮伤害万分比' },
  301: { type: '所有飞机血量增加万分比' },
  302: { type: '所有飞机攻击力增加万分比' },
  303: { type: '所有飞机攻击力、血量增加万分比' },
  401: { type: '技能变更' },
};

interface Piece {
  id: number;
  slot: number;
  model: number;
  grade: number;
  name: string;
}

/**
 * Armour has 1 model in 4 grades, each other slot 2 models in 5 grades: 4 + 4 * 10 = 44 pieces.
 * The first id is 100000 + 10 + 1 = 100011, the one named in `grown`.
 */
function pieces(): Piece[] {
  const all: Piece[] = [];
  for (let slot = 1; slot <= 5; slot++)
    for (let model = 1; model <= (slot === armour ? 1 : 2); model++)
      for (let grade = 1; grade <= (slot === armour ? 4 : 5); grade++)
        all.push({
          id: slot * 100000 + model * 10 + grade,
          slot,
          model,
          grade,
          name: `${slots[slot - 1]}${model}${slot === skill ? '' : '-'}${grade}`,
        });
  return all;
}

const planeNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

function item(): Table<ItemRow> {
  const table: Table<ItemRow> = {};
  // Without a description of its own, a material repeats its name.
  const material = (id: number, quality: number, name: string, desc = name) => {
    table[id] = { name, type: 1, quality, icon: `icon_item_${id}`, desc };
  };
  material(1, 1, '金币');
  material(2, 3, '钻石');
  material(3, 2, '升星幸运符', '提高升星成功率');
  material(4, 2, '升星保护符', '升星失败时减少掉星');
  material(5, 1, '飞机币', '兑换飞机碎片');
  material(6, 1, '竞技币', '竞技币');
  material(101, 1, '主炮升级模组');
  material(102, 2, '主炮升星模组');
  material(103, 1, '装甲升级模组');
  material(104, 2, '僚机升星模组');
  material(105, 2, '导弹升星模组');
  material(106, 2, '技能升星模组');
  for (const n of planeNumbers) {
    const value = 1000 + n;
    // Three planes share a quality: 1 to 3 give 1, and plane 10 gives 4.
    const quality = Math.ceil(n / 3);
    const [name, shard] = [`飞机${n}`, `飞机${n}碎片`];
    table[value] = { name, type: 2, value, quality, icon: `icon_plane_${value}`, desc: name };
    // A shard's id is its plane's plus 1000: 2001 belongs to plane 1001. `planeStarUp` relies on
    // the same distance for its cost.
    table[value + 1000] = {
      name: shard,
      type: 3,
      value,
      quality,
      icon: `icon_plane_${value + 1000}`,
      desc: shard,
    };
  }
  // Grade 5 is capped at quality 4. Main guns share one icon per model, so 100011 to 100015 all
  // show `icon_equip_10001`; other pieces use their own id.
  for (const { id, slot, model, grade, name } of pieces())
    table[id] = {
      name,
      type: 4,
      value: id,
      quality: Math.min(grade, 4),
      icon: `icon_equip_${slot === 1 ? 10000 + model : id}`,
      desc: name,
    };
  return table;
}

function plane(): Table<PlaneRow> {
  const table: Table<PlaneRow> = {};
  for (const n of planeNumbers)
    table[1000 + n] = {
      name: `飞机${n}`,
      icon: `icon_${1000 + n}`,
      atk: 10000,
      hp: 10000,
      skill: 101,
      repeatToItemId: 5,
      repeatToItemNum: 10,
    };
  return table;
}

function planeStarUp() {
  const table: Table<{
    planeId: number;
    star: number;
    upAttrbute: number;
    num: number;
    costId1: number;
    num1: number;
  }> = {};
  for (const n of planeNumbers)
    for (let star = 1; star <= 5; star++) {
      const planeId = 1000 + n;
      // Plane 1001 at star 2 gets key 1001002 and is paid for with 10 of shard 2001.
      table[planeId * 1000 + star] = {
        planeId,
        star,
        upAttrbute: 201,
        num: 1000,
        costId1: planeId + 1000,
        num1: 10,
      };
    }
  return table;
}

function equip(): Table<EquipRow> {
  const table: Table<EquipRow> = {};
  // Slots 1, 3 and 4 get the emitter and gun; armour and skill rows lack both keys.
  for (const { id, slot, name } of pieces())
    table[id] = {
      name,
      type: String(slot),
      ...(slot !== armour && slot !== skill && { emitter: 'player_emitter1', gun: '100901' }),
      repeatToItemId: 3,
      repeatToItemNum: 5,
    };
  return table;
}

/** Each slot grows by a column of its own. */
function strength(slot: number, value: number, skillId?: number): Strength {
  // A skill piece never gets power or hp. `equipLvUp` passes no skill id, so its skill rows carry
  // no strength at all.
  if (slot === skill) return skillId ? { skillId } : {};
  return slot === armour ? { hp: value } : { power: value };
}

function equipLvUp(): Table<LvUpRow> {
  const table: Table<LvUpRow> = {};
  // The grown piece has levels 1 to 20, with power from 200 to 2100. Any other piece has level 1
  // only, with 100.
  for (const { id, slot } of pieces())
    for (let lv = 1; lv <= (id === grown ? 20 : 1); lv++)
      table[id * 1000 + lv] = {
        equipId: id,
        lv,
        ...strength(slot, id === grown ? 100 * (lv + 1) : 100),
        ...cost,
      };
  return table;
}

function equipStarUp(): Table<StarUpRow> {
  const table: Table<StarUpRow> = {};
  // Stars start at 0, so the grown piece has 21 rows, keyed 100011000 to 100011020. The others
  // have one row under a shorter key: 100012 becomes 10001200. From star 10 on, `failstarReduce`
  // is 1.
  for (const { id, slot } of pieces())
    for (let star = 0; star <= (id === grown ? 20 : 0); star++)
      table[id === grown ? id * 1000 + star : id * 100] = {
        equipId: id,
        star,
        ...strength(slot, 100 * (star + 1), 101),
        ...cost,
        successProbability: 1000,
        failstarReduce: star < 10 ? 0 : 1,
        guarantee: 10,
      };
  return table;
}

export default tables({
  // Wrapped in a function so that it is handed over like the builders beside it.
  attribute: () => attribute,
  item,
  plane,
  planeStarUp,
  equip,
  equipLvUp,
  equipStarUp,
});
