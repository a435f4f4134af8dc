/** One enemy or boss of a level's timeline. */
export interface SpawnRow {
  level: number;
  /** Seconds on the battle clock, whole hundredths. */
  showtime: number;
  enemyID: number;
  posX?: number;
  posY?: number;
  /** The clip that carries the enemy in; a boss has none. */
  flyin?: string;
  flyinSpeed?: number;
  /** The clip that follows `flyin` in a loop; 0: the enemy leaves instead. */
  fly?: string | 0;
  flySpeed?: number;
  /** 0 none, 1 boss warning, 2 rocket warning. */
  warnType?: number;
  warnTime?: number;
  invincibleDescr?: number;
  invincible?: number;
  isInvincibleEffect?: number;
  /** Added when the rows are grouped by level: the row's id as text. */
  id?: string;
  key?: string;
}

/** What endless and main levels have in common. Multipliers are in 1/10000. */
export interface EndlessConfigRow {
  bg: string;
  bgmIn: string;
  /** Pixels per second. */
  bgSpeed: number;
  planeHpTemp: number;
  planeAtkTemp: number;
  bossHpTemp: number;
  bossAtkTemp: number;
  isTest?: number;
}

export interface LevelConfigRow extends EndlessConfigRow {
  passAwards: number;
  idleAwards1: number;
  idleAwards2: number;
  antiCheatTime: number;
  /** 1 normal, 2 boss, 3 small boss. */
  levelType: number;
  /** Place on the level map: "x;y". */
  Coordinates: string;
}

export interface PlaneRow {
  res: string;
  /** 1: the level's multipliers don't apply. */
  tempType?: number;
  atk?: number;
  hp?: number;
  isBoss?: number;
  bossHealthBarNum?: number;
  hideBloodBar?: number;
  small_res?: string;
  /** The spawn level whose rows are summoned while the boss lives. */
  autoMonsterLv?: number;
  bgmProminence?: string;
  entrance_sound?: string;
  die_effect?: string;
  die_sound?: string;
  die_skill?: number;
  drop1?: string;
  drop2?: string | 0;
  drop3?: string;
  emitter?: string;
  emitterPath?: string;
  gun?: string | number;
  isWinman?: number;
  layerType?: number;
  fire_effect?: string;
  warn_effect?: string;
}

export interface GoodsRow {
  bundle: string;
  res: string;
  starNum: number;
  /** Seconds until it blinks and until it goes: "a;b". */
  duration: string;
  speed: number;
  pickSound: string;
  isDieFall: number;
  skill?: string | number;
  pickLimit?: number;
  /** 1: a weapon pickup, `val` lists emitters; 5: a plane pickup, `val` is a plane id. */
  goodsType?: number;
  val?: string | number;
  /** Gun lists of a weapon pickup, one a weapon level, joined by "#". */
  gunList?: string;
}

export interface BossRow {
  res: string;
  part: string | number;
  bgSpeed: string | number;
  bgmProminence: string;
  autoMonsterLv?: string | number;
  /** The waves that come to its help when half of its last body is gone. */
  reserve?: number;
  die_effect?: string;
  bossHealthBarNum: number;
  small_res: string;
  hideBloodBar?: number;
  bossNext?: number;
}

export interface BossPartRow {
  /** The part's node in the boss prefab: "stage1_2". */
  id: string;
  stage: number;
  atk: number;
  hp: number;
  tempType?: number;
  emitter: string;
  emitterPath?: string;
  gun?: string | number;
  drop1: string;
  drop2?: string;
  drop3?: string;
  die_effect?: string;
  die_sound: string;
  die_spine?: string;
  hit_spine?: string;
  fire_spine?: string;
  hideBloodBar?: number;
  /** How often it changes its attack at least, at equal shares of its health. 1: when half of it is gone. */
  changesAttack?: number;
  untouched?: number;
  die_skill?: number;
}

/** Angles in degrees, 90 up; cycles in milliseconds, delays and lives in seconds. */
export interface GunRow {
  /** The bullet. */
  res: number;
  shootAngle?: number;
  bulletNum?: number;
  cycleTime?: number;
  /** Share of the owner's attack, in 1/10000. */
  power: number;
  bulletSpeed?: number;
  lifeTime?: number;
  autoRotate?: number;
  shootDelay?: number;
  gunValue: number;
  autoShootAngel?: number;
  Maxlockdt?: number;
  AutoFollow?: number;
  penetrateType?: number;
  continuousDamageInterval?: number;
  /** "frames=step". */
  changeSpeed?: string;
  /** "count=milliseconds". */
  BurstNum?: string | 0;
  shootIntervalAngel?: number;
  shootScopeAngel?: string | 0;
  /** Goes off where the bullet ends, unless that is at the edge. */
  die_skill?: number;
  /** The attack behind that skill; by default the bullet's own. */
  nextFireAtk?: number;
}

/** All other bullets fly. */
export enum BulletTypeEnum {
  /** Held at its gun's muzzle. */
  beam = 1,
  /** A blast that stays where it was fired. */
  standing = 2,
  /** Hangs below its plane. */
  ownBeam = 4,
}

export interface BulletRow {
  res: string;
  /** See `BulletTypeEnum`. */
  bulletType?: number;
  fire_effect?: string;
  warn_effect?: string;
  starEffectTime?: number;
  effect?: string;
  fire_audio?: string;
  gun_audio?: string;
  hitSound?: string;
}

export interface SkillRow {
  skillType: number;
  ifReuse?: number;
  cd?: number;
  time?: number;
  power: number;
  /** "itemId=count"; the count is energy. */
  price?: string;
  powerValue?: number;
  emitterId?: string;
  gunId?: string | number;
  skillIcon: string;
  skillName: string | number;
  desc: string | number;
  skillAudio?: string;
  bundle?: string;
  res?: string;
  num?: number;
  radius?: number;
}
