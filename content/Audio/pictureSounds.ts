import { agonyOf } from 'content/TeXiao/agony';

/** Seconds after it shows, and what is heard then. */
export type Moment = readonly [at: number, clip: string];

const each = <T>(names: readonly string[], sound: T): Record<string, T> =>
  Object.fromEntries(names.map((name) => [name, sound]));

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

/** The great bosses burn for a while before they go up. */
function greatEnd(name: string): readonly Moment[] {
  const agony = agonyOf(name);
  return [
    [0, 'sound_fight_death_3'],
    [agony * 0.36, 'sound_fight_death_2'],
    [agony * 0.67, 'sound_fight_death_3'],
    [agony, 'ef_plane_die_boss'],
  ];
}

/** What effects and shots are heard with, each time that they show. */
const whenShown: Readonly<Record<string, string | readonly Moment[]>> = {
  // The player's guns, and what they hit.
  ...each([...numbered('fire_normal_1_', 3), 'fire_normal_2_1'], 'sound_fire_8'),
  ...each(['fire_skill_1001', 'fire_skill_1013'], 'sound_fire_8'),
  ...each(
    [...numbered('hit_normal_1_', 7), ...numbered('hit_normal_2_', 2), 'hit_skill_1001'],
    'sound_bullet_2',
  ),
  hit_missile_1: 'sound_bullet_5',
  // The player's plane.
  redScreen: 'ef_hurt',
  ef_shield_break: 'ef_shield_break',
  ...each(['fire_skill_1003', 'fire_skill_1014', 'fire_skill_1016', 'fire_laser_5_7001'], 'ef_charge_1'),
  // Skills, by their picture or their shots.
  'bullet/ef_skill_1001': 'sound_skill_1001',
  'bullet/ef_skill_1014': 'sound_skill_1007',
  ...each(
    ['bullet/ef_skill_1007_01', 'bullet/ef_skill_1007_02', 'bullet/ef_skill_1007_03'],
    'sound_skill_1016',
  ),
  'bullet/bullet_missile_13': 'sound_skill_1008',
  'bullet/bullet_normal_11_5001': 'sound_skill_1011',
  'bullet/bullet_laser_1_4001': 'sound_skill_1010',
  'bullet/ef_skill_1016': 'sound_skill_1003',
  'bullet/bullet_normal_5_3001': 'sound_skill_5002',
  'bullet/bullet_normal_13_4001': 'sound_skill_5004',
  'bullet/bullet_normal_7_3001': 'sound_skill_1008',
  'bullet/bullet_normal_18_6001': 'sound_skill_5006',
  'bullet/bullet_normal_17_6001': 'sound_skill_1016',
  skill_cast: 'ef_skill_cast',
  blast_hit: 'sound_bullet_5',
  ef_skill_1009: 'sound_skill_1012',
  ef_skill_5002: 'sound_fight_death_4',
  plane_die_effect: 'sound_fight_death_2',
  // Enemies.
  ...each(
    ['fire_laser_2_1001', 'fire_laser_3_1001', 'fire_laser_5_1001', 'fire_laser_6_1001', 'fire_rocket_15'],
    'ef_charge_2',
  ),
  ef_plane_die_boss_201: 'ef_plane_die_boss',
  ...Object.fromEntries(numbered('dieBoss', 8).map((name) => [name, greatEnd(name)])),
  // The hall.
  coin_arrives: 'sound_goods_1',
  rewardUI_Item_Light: 'sound_awards',
  equipUI_fuse: 'ef_fuse',
  equipUpUi_leverUp: 'ef_level_up',
  equipUpUi_starUp: 'ef_star_up',
  equipUpUI_LightFail: 'ef_star_fail',
};

const bullets = (names: readonly string[]) => names.map((name) => `bullet/${name}`);

const ownBeams = bullets([
  ...[1001, 3001, 6001, 7001].map((kind) => `bullet_laser_1_${kind}`),
  ...['bullet_laser_7_2001', 'ef_skill_1003'],
]);
const skillBeams = bullets([
  ...['laser_1_4001', 'laser_5_4001', 'laser_5_7001', 'laser_6_2001'].map((kind) => `bullet_${kind}`),
  ...['ef_skill_1014', 'ef_skill_1016'],
]);
const enemyBeams = bullets(
  ['laser_2', 'laser_3', 'laser_5', 'core_1', 'core_2'].map((kind) => `bullet_enemy_${kind}`),
);

/** What is heard for as long as its picture shows. */
export const whileShown: Readonly<Record<string, string>> = {
  ...each(ownBeams, 'bullet_laser_exist_1'),
  ...each(enemyBeams, 'bullet_laser_exist_2'),
  ...each(skillBeams, 'bullet_laser_exist_3'),
  ef_skill_1011: 'sound_skill_1015',
  skill_ready: 'ef_skill_ready',
};

/** What is heard while something stops a beam. */
export const whileStopped: Readonly<Record<string, string>> = each(
  [...ownBeams, ...skillBeams],
  'sound_bullet_2',
);

export const momentsOf = (path: string): readonly Moment[] => {
  const sounds = whenShown[path] ?? [];
  return typeof sounds === 'string' ? [[0, sounds]] : sounds;
};

/** All clips that a picture can be heard with. */
export const soundsOf = (path: string): string[] => [
  ...momentsOf(path).map(([, clip]) => clip),
  ...[whileShown[path], whileStopped[path]].filter(Boolean),
];

/** Paths of all that sounds. */
export const pictures = [...Object.keys(whenShown), ...Object.keys(whileShown)];
