/*
 * Builds the skill table from pickups, the planes' own skills, skill equipment and the blasts of
 * two dying planes. Small helpers supply what the rows of a group have in common, and a row adds
 * or replaces the rest. Weapons are named by an emitter and by gun ids, several of them joined
 * with ";" in one string. Pickups refer to skills by the keys used here.
 */
import type { SkillRow } from './battle/rows';
import { planeSkills } from './battle/planeSkills';
import { tables, type Table } from './Table';

/**
 * The two fields belong together and are spread into a skill as one piece.
 */
type Weapon = Pick<SkillRow, 'emitterId' | 'gunId'>;

/** An emitter and its guns; `count` muzzles may carry the same one. */
const weapon = (emitterId: string, gun: string | number, count = 1): Weapon => ({
  emitterId,
  gunId: count === 1 ? gun : Array(count).fill(gun).join(';'),
});

/**
 * Gives consecutive ids, whereas the `count` of `weapon` repeats the same one: `counted(3010101,
 * 5)` runs from 3010101 to 3010105. Its result goes to `weapon` without a count, which passes the
 * string on unchanged.
 */
const counted = (first: number, count: number) =>
  Array.from({ length: count }, (_, i) => first + i).join(';');

/** Skills that no screen shows: pickups and dying enemies use them. */
function hidden(skillType: number, power: number, rest: Partial<SkillRow>): SkillRow {
  // `rest` comes last, so a caller can replace any of these figures. There is no `powerValue`
  // among them: `lent` adds 1, and a direct call has to bring its own if it needs one.
  return {
    skillType,
    ifReuse: 1,
    power,
    price: '1=70',
    skillIcon: 'icon_tactic_5002',
    skillName: 1,
    desc: 1,
    ...rest,
  };
}

/** A weapon that a pickup gives for `time` seconds; 999 lasts for the battle. */
const lent = (power: number, time: number, arms: Weapon) =>
  hidden(4, power, { cd: 7, time, powerValue: 1, ...arms });

/**
 * Gun 50400101 eight times over, for skills 504 and 50011. Skill equipment 50011001 uses the same
 * emitter with guns of its own.
 */
const artillery = weapon('gun_location_skill_504', 50400101, 8);

/**
 * Shared by pickup 50021 and skill equipment 50021001, so a new radius or number changes both.
 * Their strength is set apart from it, in `power` and `powerValue`.
 */
const blast = { bundle: 'TeXiao', res: 'ef_skill_5002', num: 10, radius: 1000 };

/**
 * `lent` fixes skill type 4 and a `cd` of 7. Skill 504 replaces the type afterwards, which works
 * only because `skillType` stands behind the spread. Rows that need another `cd`, or no
 * `powerValue`, call `hidden` directly.
 */
const pickups = (): Table<SkillRow> => ({
  501: lent(3030000, 999, weapon('gun_location_1', 50100101)),
  502: lent(6000000, 2.99, weapon('gun_location_1', 50200101)),
  503: lent(7000000, 999, weapon('gun_location_1', 50300101)),
  504: { ...lent(2800000, 999, artillery), skillType: 9 },
  505: lent(10000000, 999, weapon('gun_location_2', 50500101, 2)),
  506: lent(500000, 7, weapon('gun_location_skill_506', counted(50600101, 80))),
  507: lent(10000000, 999, weapon('gun_location_2', 50700101, 2)),
  508: lent(2800000, 7, weapon('gun_location_1', 50800101)),
  509: lent(500000, 999, weapon('gun_location_2', 50900101, 2)),
  510: lent(10000000, 999, weapon('gun_location_1', 51000101)),
  1021: hidden(4, 800000, { cd: 7, time: 7, ...weapon('gun_location_2', 102401, 2) }),
  1041: lent(600000, 7, weapon('gun_location_2', 104402, 2)),
  1091: hidden(5, 2000, { cd: 0, time: 0, bundle: 'TeXiao', res: 'ef_skill_1009' }),
  30051: lent(2500000, 999, weapon('gun_location_winman_5', '3005101;3005102')),
  30081: lent(25000000, 999, weapon('gun_location_winman_30081', 3008101, 4)),
  30091: lent(8330000, 999, weapon('gun_location_winman_9', '3009101;3009102')),
  30101: lent(6660000, 999, weapon('gun_location_winman_10', counted(3010101, 5))),
  40021: lent(2800000, 999, weapon('gun_location_missile_2', 4002101)),
  40041: lent(87500000, 999, weapon('gun_location_missile_4', 4004101)),
  40042: lent(87500000, 7, weapon('gun_location_missile_4', 4004101)),
  40061: lent(960000, 999, weapon('gun_location_missile_6', 4006101)),
  50011: hidden(9, 2800000, { cd: 4, time: 4, ...artillery }),
  50021: hidden(6, 100000000, { cd: 0, time: 0.1, powerValue: 175, ...blast }),
  1051001: hidden(4, 81000, { cd: 0, time: 1, ...weapon('gun_location_1', 1000101) }),
});

/** The blast of a dying plane. */
const dying = (radius: number, skillIcon: string): SkillRow => ({
  skillType: 2,
  power: 999999999,
  powerValue: 1,
  skillIcon,
  skillName: 1,
  desc: 1,
  radius,
});

/**
 * Only these four fields must be given. Whatever else an entry states, such as `cd` or `radius`,
 * goes into the skill row as it is.
 */
interface Tactic extends Partial<SkillRow> {
  id: number;
  skillType: number;
  powerValue: number;
  /** Energy. */
  gold: number;
}

/** The skills of skill equipment, by family. */
const tactics: Tactic[] = [
  {
    id: 50011001,
    skillType: 9,
    cd: 4,
    time: 4,
    powerValue: 70000,
    gold: 70,
    ...weapon('gun_location_skill_504', 5001101, 8),
  },
  { id: 50021001, skillType: 6, cd: 0.5, time: 0.1, powerValue: 317, gold: 30, ...blast },
  {
    id: 50031001,
    skillType: 4,
    cd: 7,
    time: 7,
    powerValue: 11103,
    gold: 50,
    ...weapon('gun_location_1', 5003101),
  },
  {
    id: 50041001,
    skillType: 4,
    cd: 1,
    time: 1,
    powerValue: 125000,
    gold: 70,
    ...weapon('gun_location_1', 5004101),
    skillAudio: 'sound_skill_1003',
  },
  {
    id: 50051001,
    skillType: 4,
    cd: 7,
    time: 7,
    powerValue: 15350,
    gold: 50,
    ...weapon('gun_location_2', 5005101, 2),
  },
  {
    id: 50061001,
    skillType: 4,
    cd: 0.5,
    time: 10,
    powerValue: 91304,
    gold: 100,
    ...weapon('gun_location_2', 5006101, 2),
    skillAudio: 'sound_skill_1003',
  },
  {
    id: 50071001,
    skillType: 9,
    cd: 7,
    time: 7,
    powerValue: 38888,
    gold: 70,
    ...weapon('gun_location_skill_504', 50070111, 8),
  },
  {
    id: 50081001,
    skillType: 4,
    cd: 9,
    time: 9,
    powerValue: 1333,
    gold: 70,
    ...weapon('gun_location_1', 5008101),
  },
];

/**
 * `id` and `gold` are taken out first, so they don't land in the row: the id becomes the key and
 * part of the text keys, the gold a price such as "1=70". The rest is spread last and would
 * replace the defaults. The icon depends on the position: the second entry gets
 * `icon_tactic_5002`, the eighth `icon_tactic_5008`. An entry put in the middle would shift the
 * pictures after it, so new ones belong at the end.
 */
function tacticSkills(): Table<SkillRow> {
  return Object.fromEntries(
    tactics.map(({ id, gold, ...row }, i) => [
      id,
      {
        ifReuse: 1,
        power: 10000,
        price: `1=${gold}`,
        skillIcon: i === 0 ? 'icon_tactic_1003_2' : `icon_tactic_${5001 + i}`,
        skillName: `SkillExcel_skill_skillName_${id}`,
        desc: `SkillExcel_skill_desc_${id}`,
        ...row,
      },
    ]),
  );
}

export default tables({
  // With plain spreads a later group silently replaces an earlier skill of the same id, so ids
  // must differ between the groups. The two blasts differ only in radius, 400 and 2000.
  skill: (): Table<SkillRow> => ({
    ...pickups(),
    ...planeSkills(),
    ...tacticSkills(),
    1031001: dying(400, 'skill_201_name'),
    3111001: dying(2000, 'skill_201_name'),
  }),
});
