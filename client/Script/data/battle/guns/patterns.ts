import type { GunRow } from '../rows';

/** What enemies shoot, by the look of it. */
export const shot = {
  orb: 500101,
  ember: 500201,
  petal: 500301,
  moon: 500401,
  needle: 500501,
  star: 500601,
  hoop: 500701,
  seed: 500801,
  shard: 501001,
  pearl: 501101,
  mine: 501201,
  /** Leaves three seconds after its warning. */
  rocket: 501501,
  /** Beams with a warning of two seconds, and of one. */
  lance: 400201,
  ray: 400301,
  blade: 40050101,
} as const;

export type Shot = keyof typeof shot;

interface Timing {
  /** Seconds between volleys. */
  every: number;
  /** Pixels per second. */
  speed?: number;
  /** Seconds until the first volley. */
  after?: number;
  /** "count=milliseconds": each shot becomes a short salvo. */
  burst?: string;
  /** Degrees that each volley is turned further than the last. */
  turn?: number;
  /** "frames=step": shots that slow down or gather speed. */
  change?: string;
  /** Share of the owner's attack, in 1/10000. */
  power?: number;
}

/** Enemies fly nose down: 90 on a gun is straight down the screen. */
const down = 90;

function volley(kind: Shot, time: Timing, rest: Partial<GunRow>): GunRow {
  return {
    res: shot[kind],
    shootAngle: down,
    bulletNum: 1,
    cycleTime: Math.round(time.every * 1000),
    power: time.power ?? 10000,
    bulletSpeed: time.speed ?? 520,
    lifeTime: 9,
    shootDelay: time.after ?? 0.8,
    gunValue: 1,
    ...(time.turn ? { autoRotate: (time.turn + 360) % 360 } : {}),
    ...(time.burst ? { BurstNum: time.burst } : {}),
    ...(time.change ? { changeSpeed: time.change } : {}),
    ...rest,
  };
}

/** Shots that hang in the air for a breath, and then fall faster and faster. */
export const hanging = { speed: 45, change: '10=1' };

/** Straight ahead, or `side` degrees to the left (below 0: to the right) as the player sees it. */
export const ahead = (kind: Shot, time: Timing, side = 0) => volley(kind, time, { shootAngle: down - side });

/** At the player. */
export const aimed = (kind: Shot, time: Timing) => volley(kind, time, { autoShootAngel: 1 });

/** `count` rays, `step` degrees apart; an even number leaves the middle free. */
export const fan = (kind: Shot, count: number, step: number, time: Timing, side = 0) =>
  volley(kind, time, { shootAngle: down - side, bulletNum: count, shootIntervalAngel: step });

/** A fan around the line to the player; an even number passes to both sides of a plane that stays. */
export const aimedFan = (kind: Shot, count: number, step: number, time: Timing) =>
  volley(kind, time, { bulletNum: count, shootIntervalAngel: step, autoShootAngel: 1 });

/** A ring with one gap of `gap` degrees that points down, `side` degrees aside. */
export const ring = (kind: Shot, count: number, gap: number, time: Timing, side = 0) =>
  volley(kind, time, {
    shootAngle: down + 180 - side,
    bulletNum: count,
    shootIntervalAngel: (360 - gap) / (count - 1),
  });

/** Turns towards the player for as long as it flies, but not sharply: it can be outflown. */
export const seeker = (kind: Shot, time: Timing, side = 0) =>
  volley(kind, time, { shootAngle: down - side, Maxlockdt: 0.1, AutoFollow: 3, lifeTime: 6 });

/** A beam that burns for `life` seconds after its warning. */
export const beam = (kind: 'lance' | 'ray' | 'blade', life: number, time: Timing, side = 0) =>
  volley(kind, time, {
    shootAngle: down - side,
    bulletSpeed: 999999999,
    lifeTime: life,
    penetrateType: -1,
    continuousDamageInterval: 500,
  });

/** The gun, a quarter faster: what a boss has left fights for all that it has lost. */
export const hurried = (gun: GunRow): GunRow => ({ ...gun, cycleTime: Math.round(gun.cycleTime! * 0.8) });
