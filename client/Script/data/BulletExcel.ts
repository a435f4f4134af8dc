/*
 * Builds the bullet table from six groups. Skills, beams and missiles are written out row by row,
 * while small, enemy and heavy shots are worked out from their ids, because there the digits
 * already give the prefab's name. Ids that break the pattern are handled inside their own builder,
 * and the function given to `tables` merges the groups into one table. Adding an id to a builder
 * therefore also settles its prefab, flash and hit effect.
 */
import type { BulletRow } from './battle/rows';
import { tables, type Table } from './Table';

/** Prefabs named "bullet_enemy_…" belong to the enemy's side, all others to the player's. */
const enemyPrefab = 'bullet_enemy_';

/** Muzzle flashes: small, twin, round, long. */
const [small, twin, round, long] = [
  'fire_normal_1_1',
  'fire_normal_2_1',
  'fire_normal_1_2',
  'fire_normal_1_3',
];

/**
 * Optional fields are left out rather than set to a neutral value: 104401 has no `fire_effect` and
 * 111401 no `bulletType`, so a reader must cope with a missing key.
 */
const skills: Table<BulletRow> = {
  101401: { res: 'ef_skill_1001', bulletType: 0, fire_effect: 'fire_skill_1001', effect: 'hit_skill_1001' },
  103401: {
    res: 'ef_skill_1003',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: 'fire_skill_1003',
    effect: 'hit_laser_1',
  },
  104401: { res: 'ef_skill_1004', bulletType: 0, effect: 'hit_skill_1001' },
  107401: { res: 'ef_skill_1007_01', bulletType: 2, fire_effect: long, effect: 'hit_normal_1_2' },
  107402: { res: 'ef_skill_1007_02', bulletType: 2, fire_effect: long, effect: 'hit_normal_1_1' },
  107403: { res: 'ef_skill_1007_03', bulletType: 2, fire_effect: long, effect: 'hit_normal_1_2' },
  108401: { res: 'ef_skill_1008', bulletType: 0, fire_effect: long, effect: 'hit_skill_1001' },
  111401: { res: 'ef_skill_1011', fire_effect: long, effect: 'hit_skill_1001' },
  112401: { res: 'ef_skill_1012', bulletType: 1, fire_effect: 'fire_skill_1012', effect: 'hit_laser_1' },
  113401: { res: 'ef_skill_1013', bulletType: 3, fire_effect: 'fire_skill_1013', effect: 'hit_skill_1001' },
  114401: {
    res: 'ef_skill_1014',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: 'fire_skill_1014',
    effect: 'hit_laser_1',
  },
  116401: {
    res: 'ef_skill_1016',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: 'fire_skill_1016',
    effect: 'hit_normal_1_1',
  },
};

/**
 * Rows with a `warn_effect` have no `fire_effect` here. The group isn't uniform: 300101 has type 2
 * and the two cores have type 4, so don't take type 1 for granted.
 */
const beams: Table<BulletRow> = {
  300101: { res: 'bullet_shotgun_101_1', bulletType: 2, effect: 'hit_normal_1_2' },
  400101: { res: 'bullet_laser_1_1001', bulletType: 1 },
  400106: { res: 'bullet_laser_1_6001', bulletType: 1 },
  400107: { res: 'bullet_laser_1_7001', bulletType: 1 },
  400201: {
    res: `${enemyPrefab}laser_2`,
    bulletType: 1,
    starEffectTime: 2,
    warn_effect: 'fire_laser_2_1001',
  },
  400301: {
    res: `${enemyPrefab}laser_3`,
    bulletType: 1,
    starEffectTime: 1,
    warn_effect: 'fire_laser_3_1001',
  },
  400401: { res: 'bullet_laser_4_1001', bulletType: 1, gun_audio: 'bullet_laser_exist_4_1001' },
  40010301: { res: 'bullet_laser_1_3001', bulletType: 1, starEffectTime: 0.5, fire_effect: long },
  40010401: { res: 'bullet_laser_1_4001', bulletType: 1 },
  40050101: {
    res: `${enemyPrefab}laser_5`,
    bulletType: 1,
    starEffectTime: 1,
    warn_effect: 'fire_laser_5_1001',
    effect: 'hit_normal_1_4',
  },
  40050401: {
    res: 'bullet_laser_5_4001',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: long,
    effect: 'hit_normal_1_1',
  },
  40050701: {
    res: 'bullet_laser_5_7001',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: 'fire_laser_5_7001',
  },
  40060201: {
    res: 'bullet_laser_6_2001',
    bulletType: 1,
    starEffectTime: 1,
    fire_effect: long,
    effect: 'hit_laser_1',
  },
  40070201: { res: 'bullet_laser_7_2001', bulletType: 1, effect: 'hit_normal_1_1' },
  60010101: { res: `${enemyPrefab}core_1`, bulletType: 4 },
  60020101: {
    res: `${enemyPrefab}core_2`,
    bulletType: 4,
    starEffectTime: 1,
    warn_effect: 'fire_laser_6_1001',
  },
};

/** Shots of small calibre: 200205 and 200206 look the same. */
function smallShots(): Table<BulletRow> {
  const ids = [
    200101, 200201, 200202, 200203, 200204, 200205, 200206, 200207, 200301, 200403, 200405, 200501,
  ];
  // Only the exceptions stand here; an id without an entry gets `hit_normal_1_3`.
  const hits: Record<number, string> = {
    200101: 'hit_normal_1_1',
    200201: 'hit_normal_1_1',
    200301: 'hit_normal_1_4',
    200501: 'hit_normal_1_4',
  };
  return Object.fromEntries(
    ids.map((id) => {
      // Only the prefab name uses the borrowed id. The row keeps its own key, and its hit effect
      // is looked up by the real id.
      const look = id === 200206 ? 200205 : id;
      // The middle pair of digits and the last pair make the name: 200405 gives 2004 % 100 = 4 and
      // 200405 % 100 = 5, hence `bullet_normal_4_5`.
      const res = `bullet_normal_${Math.floor(look / 100) % 100}_${look % 100}`;
      return [id, { res, fire_effect: small, effect: hits[id] ?? 'hit_normal_1_3' }];
    }),
  );
}

/** What enemies shoot: each kind has its look and its sound. */
function enemyShots(): Table<BulletRow> {
  // Keys are bullet ids, values the number at the end of the firing sound's name. An id must be
  // listed here to get a row from the loop below.
  const sounds: Record<number, number> = {
    500101: 2,
    500201: 2,
    500301: 3,
    500401: 3,
    500501: 4,
    500601: 4,
    500701: 5,
    500801: 5,
    501001: 6,
    501101: 6,
    501201: 7,
  };
  const table: Table<BulletRow> = {};
  // `Object.entries` hands the ids back as text, hence the `Number` before the division. 501201
  // gives 5012 % 100 = 12, so its prefab is `bullet_enemy_12`.
  for (const [id, sound] of Object.entries(sounds)) {
    table[id] = {
      res: enemyPrefab + (Math.floor(Number(id) / 100) % 100),
      effect: 'hit_enemy_1',
      fire_audio: `sound_fire_${sound}`,
      hitSound: sound === 4 || sound === 5 ? 'sound_bullet_3' : 'sound_bullet_1',
    };
  }
  // Stands outside the loop because it has fields of its own: a warning, a start time and
  // `gun_audio` in place of `fire_audio`.
  table[501501] = {
    res: `${enemyPrefab}15`,
    starEffectTime: 3,
    warn_effect: 'fire_rocket_15',
    effect: 'hit_enemy_2',
    gun_audio: 'sound_rocket_exist_15',
    hitSound: 'sound_bullet_1',
  };
  return table;
}

/** Shots of the heavier weapons: family and calibre stand in the id (20130201: family 13, calibre 2). */
function heavyShots(): Table<BulletRow> {
  // Each id here becomes one row. The lists below only choose effects, so an id added to them
  // alone changes nothing.
  const ids = [
    20030201, 20030501, 20030601, 20030701, 20040201, 20040401, 20040501, 20040601, 20040701, 20050201,
    20050301, 20050401, 20050701, 20060201, 20060301, 20060401, 20060501, 20060601, 20060701, 20070201,
    20070301, 20070401, 20070501, 20070601, 20070701, 20080201, 20080301, 20080601, 20100201, 20100401,
    20110501, 20120201, 20130101, 20130201, 20130301, 20130401, 20140601, 20150501, 20162001, 20170201,
    20170601, 20180601,
  ];
  // Chooses the muzzle flash. Ids in neither this list nor `longs` get the round one.
  const twins = [20120201, 20130201, 20130301, 20130401, 20170201, 20170601, 20100201];
  const longs = [20140601, 20150501];
  // Hit effects that differ from the family's standard, by effect name. An id should stand in one
  // list only, since the search below stops at the first match.
  const hits: Record<string, number[]> = {
    hit_normal_1_5: [20030201, 20030501, 20030601, 20030701],
    hit_normal_1_6: [20040201, 20040401, 20040501, 20040601],
    hit_normal_2_1: [20120201, 20170201],
    hit_normal_1_7: [20140601],
  };
  const table: Table<BulletRow> = {};
  for (const id of ids) {
    const family = Math.floor(id / 10000) % 100;
    // 20130201 gives 201302 % 100 = 2, then 2 * 1000 + 1 = 2001, so the prefab is
    // `bullet_normal_13_2001`. By the same rule 20162001 would give 20001, so its number is set by
    // hand.
    const calibre = id === 20162001 ? 2001 : (Math.floor(id / 100) % 100) * 1000 + 1;
    const hit = Object.keys(hits).find((name) => hits[name]!.includes(id));
    // Without a listed hit effect the family decides: 20050201 is family 5 and gets
    // `hit_normal_1_3`, 20080201 is family 8 and gets `hit_normal_2_2`.
    table[id] = {
      res: `bullet_normal_${family}_${calibre}`,
      fire_effect: twins.includes(id) ? twin : longs.includes(id) ? long : round,
      effect: hit ?? (family < 8 ? 'hit_normal_1_3' : 'hit_normal_2_2'),
    };
  }
  // These corrections change rows that the loop has made, so they must follow it, and their ids
  // must stay in `ids`: without its row, each of the three lines would throw. 20130101 ends up
  // with the same prefab as 500801.
  Object.assign(table[20130101]!, { res: `${enemyPrefab}8`, hitSound: 'sound_bullet_1' });
  // Removes the key itself, so this row has no hit effect instead of the family's standard.
  delete table[20162001]!.effect;
  table[20150501]!.fire_audio = 'sound_fire_1';
  return table;
}

/** Missiles of the secondary weapons. */
const missiles: Table<BulletRow> = {
  60013001: { res: 'bullet_missile_13', effect: 'hit_missile_1' },
  60016001: { res: 'bullet_missile_16', effect: 'hit_missile_1' },
  60024001: { res: 'bullet_missile_24', effect: 'hit_missile_1' },
  60027001: { res: 'bullet_missile_27', effect: 'hit_missile_1' },
};

export default tables({
  // On equal ids the later group would silently replace the earlier row. No id occurs in two
  // groups now; keep it so when adding one.
  bullet: (): Table<BulletRow> => ({
    ...skills,
    ...beams,
    ...smallShots(),
    ...enemyShots(),
    ...heavyShots(),
    ...missiles,
  }),
});
