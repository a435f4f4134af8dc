import type { EquipLvUpRow, EquipStarUpRow } from './rows';
import type { Table } from '../Table';

/** A line through the points given, straight on a logarithmic scale: figures that grow by a steady share. */
function curve(points: Record<number, number>): (x: number) => number {
  const xs = Object.keys(points).map(Number);
  return (x) => {
    const right = Math.max(
      1,
      xs.findIndex((at) => at >= x),
    );
    const [a, b] = [xs[right - 1]!, xs[right]!];
    return points[a]! * (points[b]! / points[a]!) ** ((x - a) / (b - a));
  };
}

/** Two figures that a player can read: 1234 becomes 1200. */
function round(value: number): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(value)) - 1);
  return Math.round(value / unit) * unit;
}

const topLevel = 100;

/**
 * Main gun and armour by level: how strong, and what reaching the level costs. Gold is always short; levels that one
 * reaches after 30 use up most of the materials, too.
 */
const levels = {
  gun: {
    template: 10011,
    column: 'power',
    strength: curve({ 1: 1, 2: 1.1, 15: 2.7, 40: 5.4, 60: 9.5, 80: 15, 100: 22 }),
    gold: curve({ 2: 50, 10: 1000, 20: 4000, 40: 8500, 60: 11000, 80: 19000, 100: 44000 }),
    material: 101,
    count: curve({ 2: 3, 10: 80, 20: 700, 40: 2500, 50: 3540, 60: 6500, 80: 13000, 100: 31000 }),
  },
  armour: {
    template: 20011,
    column: 'hp',
    strength: curve({ 1: 1, 10: 2.5, 20: 4, 40: 9, 60: 16, 80: 33, 100: 76 }),
    gold: curve({ 2: 50, 10: 1200, 20: 4500, 40: 9000, 60: 12000, 80: 19000, 100: 44000 }),
    material: 103,
    count: curve({ 2: 3, 10: 200, 20: 2600, 40: 9000, 46: 10490, 60: 18500, 80: 31000, 100: 70000 }),
  },
};

export function equipLvUp(): Table<EquipLvUpRow> {
  const table: Table<EquipLvUpRow> = {};
  for (const { template, column, strength, gold, material, count } of Object.values(levels))
    for (let lv = 1; lv <= topLevel; lv++)
      table[template * 1000 + lv] = {
        lvUpTemp: template,
        lv,
        [column]: Math.round(strength(lv) * 100) * 100,
        costList: lv === 1 ? `1=0;${material}=0` : `1=${round(gold(lv))};${material}=${round(count(lv))}`,
      };
  return table;
}

/** Stars 1 to 15: each makes a piece 22 % stronger. Chances are in percent. */
const stars = {
  growth: 1.22,
  chance: [100, 100, 100, 100, 95, 90, 85, 80, 75, 70, 65, 60, 55, 50, 45],
  loss: [0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2, 2],
  gold: [0, 500, 1000, 1500, 2500, 4000, 6000, 9000, 13000, 18000, 24000, 32000, 42000, 55000, 70000],
  material: [0, 1, 2, 3, 4, 5, 5, 6, 7, 8, 9, 11, 14, 18, 24],
};

/**
 * Main guns find their material in the idle chest, the others have to look for theirs. A skill piece's attack counts for a
 * tenth: its skill hits for several times that, and the piece weighs as much as a gun.
 */
const starTemplates = [
  { template: 10011, item: 102, share: 3, weight: 1 },
  { template: 30011, item: 104, share: 1, weight: 1 },
  { template: 40011, item: 105, share: 1, weight: 1 },
  ...[1, 2, 3, 4, 5, 6, 7, 8].map((family) => ({
    template: 50001 + family * 10,
    item: 106,
    share: 1,
    weight: 0.1,
    skillId: 50001001 + family * 10000,
  })),
];

export function equipStarUp(): Table<EquipStarUpRow> {
  const table: Table<EquipStarUpRow> = {};
  for (const { template, item, share, weight, ...skill } of starTemplates)
    stars.chance.forEach((chance, i) => {
      table[template * 100 + i + 1] = {
        starUpTemp: template,
        star: i + 1,
        power: Math.round(weight * stars.growth ** i * 100) * 100,
        ...skill,
        costList: `1=${stars.gold[i]};${item}=${stars.material[i]! * share}`,
        successProbability: chance * 100,
        probItemId: 3,
        protectItemId: 4,
        starLoss: stars.loss[i]!,
      };
    });
  return table;
}
