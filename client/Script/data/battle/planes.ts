import type { Table } from '../Table';
import { drops, gift, oneOf } from './drops';
import { bossGunsOf } from './guns/bossPlaneGuns';
import { marksmanGuns } from './guns/endlessGuns';
import { gunsOf } from './guns/planeGuns';
import type { PlaneRow } from './rows';

const noGuns = 'gun_location_0';

/** A plane's four-digit kind: 1001 of 1001001 and of 100101. */
const kindOf = (id: number) => Math.floor(id / (id < 1_000_000 ? 100 : 1000));

const prefabOf = (id: number) => `prefab_enemy_${kindOf(id)}`;

function rows(ids: number[], make: (id: number, i: number) => PlaneRow): Table<PlaneRow> {
  return Object.fromEntries(ids.map((id, i) => [id, make(id, i)]));
}

/** The emitter with as many muzzles as the gun list has entries. */
function armed(gun: string | number): Pick<PlaneRow, 'emitter' | 'gun'> {
  const count = gun === '' ? 0 : String(gun).split(';').length;
  return { emitter: `gun_location_${count}`, gun };
}

const light = { atk: 112500, hp: 2994, die_effect: 'ef_plane_die_1', die_sound: 'sound_fight_death_1' };
const medium = { atk: 112500, hp: 29946, die_effect: 'ef_plane_die_2', die_sound: 'sound_fight_death_2' };

/** Planes whose strength is the same on every level. */
const fixed = { tempType: 1, atk: 5625 };

const boss = { isBoss: 1, bossHealthBarNum: 100, hideBloodBar: 1 };

/** Light planes: they come in formations, and a hit or two brings them down. */
function lightPlanes(): Table<PlaneRow> {
  const ids = [
    1001001, 1002001, 1003001, 1004001, 1011001, 1012001, 1013001, 1021001, 1022001, 1023001, 1024001,
    1031001, 1032001, 1033001, 1041001, 1042001, 1043001, 1051001, 1061001, 1062001, 1071001, 1072001,
    1073001, 1074001,
  ];
  /** They take their neighbours with them. */
  const bombs = [1031001, 1032001, 1033001, 1051001];
  /** Nothing stops them: fly out of their way. */
  const rockets = [1061001, 1062001];
  /** It aims at the player, and carries a hoard for it. */
  const hunter = 1004001;
  /** The others that aim, or scatter most. */
  const shooters = [1024001, 1072001, 1073001];
  return rows(ids, (id) => ({
    res: prefabOf(id),
    ...light,
    ...armed(id === 1022001 ? gunsOf(1012001) : gunsOf(id)),
    drop1: id === hunter ? drops.hoard : shooters.includes(id) ? drops.purse : drops.coins,
    ...(bombs.includes(id) ? { die_skill: 1031001 } : {}),
    ...(rockets.includes(id) ? { hp: 1199460, drop1: drops.nothing } : {}),
  }));
}

/** Its end sweeps the whole screen. */
const charge = { die_skill: 3111001, die_sound: 'sound_fight_death_4' };

/** Medium planes: they stay for a while and shoot in patterns. */
function mediumPlanes(): Table<PlaneRow> {
  const heavies = [2001002, 2006001, 2007001, 3121001, 3141001, 3161001, 3181001, 3211001];
  const swift = [3061001, 3062001, 3101001, 3102001, 3111001];
  /** Each level has a few of them: who wants more skills shoots these down first. */
  const hoarders = [2001002, 2006001, 2007001, 3122001, 3141001, 3181001, 3201001];
  /** They come in swarms. */
  const poor = [2001001, 2005001, 3061001, 3062001, 3101001, 3121001, 3151001];
  const ids = [
    2001001, 2001002, 2005001, 2006001, 2007001, 3011001, 3021001, 3031001, 3041001, 3051001, 3061001,
    3062001, 3071001, 3101001, 3102001, 3111001, 3121001, 3122001, 3131001, 3141001, 3151001, 3161001,
    3171001, 3181001, 3191001, 3201001, 3211001,
  ];
  return rows(ids, (id) => ({
    res: prefabOf(id),
    ...medium,
    ...armed(gunsOf(id)),
    drop1: hoarders.includes(id) ? drops.hoard : poor.includes(id) ? drops.coins : drops.purse,
    ...(heavies.includes(id) ? { die_sound: 'sound_fight_death_3' } : {}),
    ...(swift.includes(id) ? { hp: light.hp } : {}),
    ...(id === 3111001 ? charge : {}),
  }));
}

/** The planes that boss waves send; they leave nothing behind. */
function escorts(): Table<PlaneRow> {
  const armedLike = [
    3121001, 3122001, 3131001, 3141001, 3151001, 3161001, 3171001, 3181001, 3191001, 3201001, 3211001,
  ];
  return rows(
    armedLike.map((_, i) => 1001 + i),
    (_, i) => ({ res: prefabOf(armedLike[i]!), ...medium, ...armed(gunsOf(armedLike[i]!)) }),
  );
}

/** Big planes that fight in one body. */
function bossPlanes(): Table<PlaneRow> {
  const waves: Record<number, number> = {
    4011001: 91001,
    4051001: 91001,
    4091001: 91001,
    4021001: 91002,
    4061001: 91002,
    4101001: 91002,
    4031001: 91003,
    4071001: 91003,
    4111001: 91003,
    4041001: 99998,
  };
  const hoards = [4011001, 4021001, 4041001, 4061001, 4081001, 4101001, 4111001];
  const ids = [3081001, 3091001, ...Array.from({ length: 11 }, (_, i) => 4011001 + i * 10000)];
  return rows(ids, (id) => ({
    ...bossLook(id),
    atk: 112500,
    hp: 1199460,
    ...(id > 4000000 ? { entrance_sound: entrance(id) } : {}),
    ...(waves[id] ? { autoMonsterLv: waves[id] } : {}),
    ...bossGunsOf(id),
    drop1: hoards.includes(id) ? drops.hoard : drops.purse,
  }));
}

/** 401 is the first of the bosses 201 to 211; 308 and 309 keep their numbers. */
const bossNumber = (id: number) => {
  const model = Math.floor(kindOf(id) / 10);
  return model < 400 ? model : model - 200;
};

const entrance = (id: number) => `sound_boss_in_${bossNumber(id)}`;

function bossLook(id: number): PlaneRow {
  const number = bossNumber(id);
  return {
    res: `prefab_enemy_boss_${number}`,
    ...boss,
    small_res: `pic_small_boss_${number}`,
    bgmProminence: number % 2 ? 'bgm_fight_boss_401' : 'bgm_fight_boss_402',
    die_effect: 'ef_plane_die_boss_201',
  };
}

/** The same planes with fixed strength, for endless battles and as carriers of pickups. */
function fixedPlanes(): Table<PlaneRow> {
  const small = rows([100101, 100201, 100301, 100401, 101101, 102101, 103101, 104101, 106101], (id) => ({
    res: prefabOf(id),
    ...light,
    ...fixed,
    hp: id === 106101 ? 70000 : 1000,
    ...armed(''),
    drop1: id === 106101 ? drops.nothing : id > 103000 ? drops.coins : drops.luck,
    ...([101101, 102101, 104101].includes(id) ? { drop2: 0 as const } : {}),
    ...(id === 103101 ? { die_skill: 1031001 } : {}),
  }));
  const gifts: Record<number, number> = {
    301101: 501,
    301102: 502,
    301103: 503,
    301104: 504,
    301105: 505,
    301106: 506,
    301107: 508,
    301109: 509,
    301110: 510,
    302101: 507,
    302102: 1041,
    303101: 30051,
    303102: 30081,
    303103: 30091,
    303104: 30101,
    303105: 40021,
    303106: 40041,
    303107: 40042,
    303108: 40061,
    304101: 50011,
    304102: 50021,
    304103: 1121,
  };
  const carriers = rows(Object.keys(gifts).map(Number), (id) => ({
    res: prefabOf(id),
    ...medium,
    ...fixed,
    hp: 2000,
    ...([3011, 3031].includes(kindOf(id))
      ? armed(marksmanGuns(id) ?? gunsOf(kindOf(id) * 1000 + 1))
      : { emitter: noGuns }),
    drop1: drops.pair,
    drop2: gift(gifts[id]!),
  }));
  const bosses = rows([401101, 402101, 403101, 404101, 405101, 406101, 407101, 408101, 411101], (id) => ({
    ...bossLook(id),
    ...(id === 408101 ? { atk: fixed.atk } : { ...fixed, autoMonsterLv: 99999 }),
    hp: { 406101: 1500000, 407101: 1700000, 411101: 1050000 }[id] ?? 1200000,
    entrance_sound: entrance(id),
    ...bossGunsOf(id),
    drop1: drops.pair,
  }));
  return {
    ...small,
    ...carriers,
    ...bosses,
    311101: {
      res: prefabOf(311101),
      ...medium,
      ...fixed,
      hp: 16000,
      ...armed(''),
      drop1: drops.pair,
      ...charge,
    },
  };
}

/** Harmless planes that bring a pickup. */
const supplies: Table<PlaneRow> = {
  399997: {
    res: 'prefab_enemy_3999',
    ...medium,
    tempType: 0,
    hp: 1000,
    emitter: noGuns,
    drop1: drops.nothing,
    drop2: gift(1091),
  },
  399998: {
    res: 'prefab_enemy_3999',
    ...medium,
    ...fixed,
    hp: 2000,
    emitter: noGuns,
    drop1: drops.nothing,
    drop2: oneOf(501, 503, 504, 505, 507, 509, 507),
  },
  399999: {
    res: 'prefab_enemy_3999',
    ...medium,
    ...fixed,
    hp: 2000,
    emitter: noGuns,
    drop1: drops.nothing,
    drop2: '1000;1091;1#1000;1121;1#1000;1041;1#1000;115101;1#200;99;1#1000;50021;1#10000;115101;1',
  },
};

const wingMen = rows(
  Array.from({ length: 10 }, (_, i) => 101 + i),
  (id) => ({
    res: `prefab_winman_${id}`,
    isWinman: 1,
    die_effect: light.die_effect,
    die_sound: light.die_sound,
  }),
);

/** A target without weapons. */
const target: PlaneRow = {
  res: 'prefab_enemy_boss_201',
  ...boss,
  small_res: 'pic_small_boss_201',
  tempType: 1,
  atk: 1,
  hp: 1000000,
  entrance_sound: 'sound_boss_in_201',
  die_effect: 'ef_plane_die_boss_201',
  drop1: drops.hoard,
};

/** Gun ships: too strong to shoot down, they pass by. */
const gunShips = () =>
  rows([7002001, 7002002, 7002003, 7002004], (id) => ({
    res: `prefab_enemy_700${id % 10}`,
    atk: 112500,
    hp: 1199460,
    ...armed(gunsOf(id)),
  }));

export const planes = (): Table<PlaneRow> => ({
  1: target,
  ...wingMen,
  ...escorts(),
  ...lightPlanes(),
  ...mediumPlanes(),
  ...bossPlanes(),
  ...fixedPlanes(),
  ...supplies,
  ...gunShips(),
});
