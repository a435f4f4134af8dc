/*
 * Expands a compact description of skill families into a flat table with one row for each family,
 * line and level. What a whole family shares is written once in `families`; power is listed by
 * line and level, guns by level and projectile counts by line. `planeSkills` walks these lists and
 * derives each row's id from its position in them, so the order of the entries matters: moving one
 * gives its numbers to another id.
 */
import type { Table } from '../Table';
import type { SkillRow } from './rows';

/**
 * Index 0 is level 1.
 */
type Levels<T> = [T, T, T, T];

/**
 * Fields taken over from `SkillRow`, such as `radius` or `skillAudio`, reach every row of the
 * family unchanged.
 */
interface Family extends Partial<SkillRow> {
  skillType: number;
  cd: number;
  time: number;
  /** By line and level. A family has one line for all its planes, or one for each. */
  powers: Levels<number>[];
  /** Energy. */
  gold: number;
  /**
   * Only the ending: `planeSkills` puts `icon_tactic_` before it.
   */
  icon: string;
  /** Guns that change with the level. */
  guns?: Levels<number>;
  /** Projectiles a second, by line. */
  nums?: Levels<number>;
}

const one = 'gun_location_1';

/**
 * The key becomes part of the id, so renumbering a family changes the ids of all its skills.
 * Numbers that are skipped give no rows.
 */
const families: Record<number, Family> = {
  1: {
    skillType: 4,
    cd: 7,
    time: 7,
    powers: [[23600, 47200, 70800, 118100]],
    gold: 70,
    icon: '1002',
    emitterId: one,
    gunId: 50300101,
  },
  2: {
    skillType: 4,
    cd: 4,
    time: 4,
    powers: [[7800, 15700, 23600, 39300]],
    gold: 70,
    icon: '1012',
    emitterId: 'gun_location_2001',
    gunId: '114401;114401',
  },
  3: {
    skillType: 1,
    cd: 5,
    time: 5,
    powers: [
      [224900, 449900, 674900, 1124900],
      [168700, 337500, 506200, 843700],
      [135000, 270000, 405000, 675000],
      [112400, 224900, 337400, 562400],
    ],
    gold: 100,
    icon: '5001_1',
    skillAudio: 'sound_skill_5001',
    bundle: 'YuZhiTi',
    res: 'bullet/ef_skill_5001',
    nums: [3, 4, 5, 6],
    radius: 250,
  },
  4: {
    skillType: 4,
    cd: 7,
    time: 7,
    powers: [[2800, 5700, 8600, 14400]],
    gold: 100,
    icon: '1007',
    skillAudio: 'sound_skill_1004',
    emitterId: 'gun_location_1001',
    gunId: 104401,
  },
  7: {
    skillType: 4,
    cd: 0.5,
    time: 1,
    powers: [[337500, 675000, 1012500, 1687500]],
    gold: 50,
    icon: '1008',
    emitterId: one,
    guns: [107401, 107402, 107402, 107403],
    bundle: 'TeXiao',
    res: 'hit_normal_1_2',
  },
  8: {
    skillType: 4,
    cd: 5,
    time: 5,
    powers: [[21000, 42100, 63200, 105400]],
    gold: 50,
    icon: '1015',
    emitterId: 'gun_location_8002',
    gunId: '108401;108401',
  },
  9: {
    skillType: 5,
    cd: 0,
    time: 0,
    powers: [
      [500, 1000, 1500, 2600],
      [700, 1500, 2200, 3700],
      [1100, 2300, 3500, 5900],
      [1900, 3900, 5800, 9700],
    ],
    gold: 40,
    icon: '1009',
    bundle: 'TeXiao',
    res: 'ef_skill_1009',
  },
  11: {
    skillType: 4,
    cd: 0,
    time: 5,
    powers: [[3300, 6700, 10100, 16800]],
    gold: 50,
    icon: '1016',
    emitterId: one,
    gunId: 111401,
  },
  12: {
    skillType: 4,
    cd: 7,
    time: 10,
    powers: [[3800, 7700, 11500, 19200]],
    gold: 70,
    icon: '1013',
    emitterId: 'gun_location_equip_10111',
    gunId: 112401,
  },
  13: {
    skillType: 4,
    cd: 3,
    time: 3,
    powers: [[53100, 106300, 159400, 265700]],
    gold: 45,
    icon: '1014',
    skillAudio: 'sound_skill_1013',
    emitterId: one,
    gunId: 113401,
  },
  14: {
    skillType: 4,
    cd: 3,
    time: 5,
    powers: [[15700, 31400, 47200, 78700]],
    gold: 70,
    icon: '1004',
    skillAudio: 'sound_skill_1003',
    emitterId: one,
    gunId: 114401,
  },
  15: {
    skillType: 7,
    cd: 10,
    time: 10,
    powers: [
      [11400, 12900, 14400, 17300],
      [12100, 14200, 16300, 20600],
      [13300, 16600, 19900, 26600],
      [15400, 20900, 26400, 37400],
    ],
    gold: 70,
    icon: '1011',
    bundle: 'TeXiao',
    res: 'ef_skill_1011',
  },
  16: {
    skillType: 4,
    cd: 7,
    time: 10,
    powers: [[9600, 19200, 28900, 48200]],
    gold: 70,
    icon: '1006',
    emitterId: one,
    gunId: 116401,
  },
};

/**
 * Depends on the level alone: the same for all families and lines.
 */
const worth: Levels<number> = [15000, 30000, 45000, 75000];

/** The skills of the player's planes: 103204 is family 03, line 2, level 4. */
export function planeSkills(): Table<SkillRow> {
  const table: Table<SkillRow> = {};
  // The named fields are taken out because they need converting; `row` keeps the rest, ready to
  // copy.
  for (const [number, { powers, gold, icon, guns, nums, ...row }] of Object.entries(families)) {
    powers.forEach((levels, line) =>
      levels.forEach((power, level) => {
        // Family 3, second line, fourth level: 100000 + 3000 + 200 + 3 + 1 = 103204, with power
        // 843700. A tenth line would run into the family's digits.
        const id = 100000 + Number(number) * 1000 + (line + 1) * 100 + level + 1;
        table[id] = {
          ...row,
          ifReuse: 1,
          power,
          price: `1=${gold}`,
          powerValue: worth[level],
          skillIcon: `icon_tactic_${icon}`,
          skillName: `SkillExcel_skill_skillName_${id}`,
          desc: `SkillExcel_skill_desc_${id}`,
          ...(guns ? { gunId: guns[level] } : {}),
          ...(nums ? { num: nums[line] } : {}),
        };
      }),
    );
  }
  return table;
}
