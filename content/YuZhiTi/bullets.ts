import {
  Animation,
  type Clip,
  type Key,
  node,
  type Node,
  part,
  type ParticleData,
  Particles,
  type Props,
  sprite,
  vec,
} from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import BulletExcel from 'client/Script/data/BulletExcel';
import GunExcel from 'client/Script/data/GunExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import { Bullet } from 'client/Script/game/war/Bullet';
import { Bullet_Skill } from 'client/Script/game/war/bullet_skill';
import { laserHit1 } from 'client/Script/game/war/laserHit1';
import { beams } from 'content/art/battle/beams';
import { family } from 'content/families';
import { Ignition, ignitions } from './Ignition';
import { faint, Launching, Receding, Translucent } from './Receding';
import { Sized } from './Sized';
import { Sweep } from './Sweep';
import { Tracer } from './Tracer';

/** Length and width of what hits. */
type Body = readonly [length: number, width: number];

/** Enemy shots, by kind: less than what shows, so that a near miss is one. */
const enemyShots: Record<string, Body> = {
  1: [19, 19],
  2: [19, 19],
  3: [26, 14],
  4: [20, 30],
  5: [40, 9],
  6: [26, 26],
  7: [28, 28],
  8: [18, 11],
  10: [32, 16],
  11: [34, 34],
  12: [36, 36],
  15: [66, 20],
};

/** The player's shots, by family. */
const playerShots: Record<string, Body> = {
  1: [56, 16],
  2: [44, 14],
  3: [66, 18],
  4: [52, 14],
  5: [36, 18],
  6: [40, 26],
  7: [30, 50],
  8: [64, 34],
  10: [56, 30],
  11: [38, 30],
  12: [48, 14],
  13: [46, 30],
  14: [108, 22],
  15: [92, 26],
  16: [50, 24],
  17: [58, 36],
  18: [34, 76],
};

/** Shots with a body of their own. */
const single: Record<string, Body> = {
  bullet_normal_4_2001: [44, 120],
  bullet_normal_4_7001: [52, 30],
  bullet_normal_10_2001: [56, 22],
  bullet_normal_17_2001: [60, 104],
  bullet_normal_17_6001: [92, 92],
  ef_skill_1001: [120, 34],
  ef_skill_1004: [90, 40],
  ef_skill_1008: [50, 94],
  ef_skill_1011: [56, 56],
  ef_skill_1013: [72, 26],
};
const missile: Body = [54, 22];

const beamLength = 2400;
/** These sweep the sky: further away, planes are safe from them. */
const shortBeams: Record<string, number> = { ef_skill_1016: 650 };
/** Height of their pictures, in times of that. */
const pictureHeight = 2.6;

/** Everything in a battle flies at one height: bodies need a depth to meet. */
const depth = 40;

function bodyOf(name: string): Body {
  const [, enemy] = /^bullet_enemy_(\d+)$/.exec(name) ?? [];
  if (enemy) return enemyShots[enemy];
  const [, player] = /^bullet_normal_(\d+)_/.exec(name) ?? [];
  return single[name] ?? playerShots[player ?? ''] ?? missile;
}

/** Standing blasts: cones from the muzzle on, with the seconds for which they show. */
const blasts: Record<string, { seconds: number; reach: number; width: number }> = {
  bullet_shotgun_101_1: { seconds: 0.18, reach: 820, width: 260 },
  ef_skill_1007_01: { seconds: 1, reach: 1000, width: 1000 },
  ef_skill_1007_02: { seconds: 1, reach: 1000, width: 1000 },
  ef_skill_1007_03: { seconds: 1, reach: 1000, width: 1000 },
};

/** Runs ahead and fades: what it hurts grows with what shows. */
function open(length: number): Clip {
  const grown = length * 0.7;
  const track = (path: string, property: string, keys: Key[]) => ({ path, property, keys });
  return {
    name: 'open',
    length,
    tracks: [
      track('', 'scale', [[0, 0.2, 'quadOut'], [grown, 1], [length, 1.08]]), // prettier-ignore
      track('shot', 'opacity', [[0, 255], [grown, 255], [length, 0]]), // prettier-ignore
    ],
  };
}

const picture = (name: string) => `YuZhiTi/bullet/${name}`;
const isOurs = (name: string) => !name.startsWith('bullet_enemy_');
const groupOf = (name: string) => collisionGroups.indexOf(isOurs(name) ? 'p_bullet' : 'e_bullet');

const smoke: ParticleData = {
  picture: 'TeXiao/smoke/light',
  life: [0.25, 0.5],
  speed: [0, 30],
  spread: 180,
  startSize: [26, 34],
  endSize: 64,
  startOpacity: 65,
  endOpacity: 0,
  trailing: true,
};

/** Hangs in the air behind a missile, `length` behind its middle: a band, thin enough to see shots through. */
const trail = (length: number, rate: number): Node =>
  node('smoke', { x: -length, with: [part(Particles, { data: { ...smoke, rate } })] });

/** The longest stream of a single gun. */
const longest = 420;
/** Shots that come in walls: one must see the enemy's through them. */
const walls = { bullet_normal_5_3001: 200, bullet_normal_7_7001: 0, bullet_normal_18_6001: 0 };
let streams: Map<string, number> | undefined;

/** How long the player's shots are: each reaches to the next one, and less where very many fly side by side. */
function streamOf(name: string): number {
  if (streams) return streams.get(name) ?? 0;
  streams = new Map();
  const counts = new Map<string, number>();
  for (const [, row] of rowsOf(GunExcel.gun)) {
    const shot = BulletExcel.bullet[row.res]!.res;
    const count = (row.bulletNum ?? 1) + (counts.get(shot) ?? 0);
    counts.set(shot, count);
    const pause = row.BurstNum ? Number(row.BurstNum.split('=')[1]) : (row.cycleTime ?? 0);
    const way = row.AutoFollow ? 0 : (pause * (row.bulletSpeed ?? 0)) / 1000;
    streams.set(shot, Math.min(way, longest / Math.max(1, count / 8), streams.get(shot) ?? longest));
  }
  for (const [wall, reach] of Object.entries(walls)) streams.set(wall, reach);
  return streams.get(name) ?? 0;
}

/** Angle 0 points right: the pictures of shots, which point up, lie on their side. */
function shot(name: string): Node {
  const [length, width] = bodyOf(name);
  const isRound = length === width;
  const body = part(Bullet, {
    trigger: true,
    ...(isRound ? { type: ShapeType.Sphere, radius: length / 2 } : { size: vec(length, width, depth) }),
  });
  const isMissile = name.startsWith('bullet_missile_');
  const flight = isMissile ? [body, new Launching()] : [body];
  return node(name, { group: groupOf(name), with: flight }, [isMissile ? trail(40, 99) : null, flying(name)]);
}

function flying(name: string): Node {
  const isStream = name.startsWith('bullet_normal_') || name === 'ef_skill_1001' || name === 'ef_skill_1004';
  const least = name in walls ? faint.walls : faint.most;
  const look = isStream ? part(Tracer, { shot: name, reach: streamOf(name) }) : part(Sized, { shown: name });
  const kind = isStream ? 'tiled' : 'simple';
  return sprite('shot', {
    picture: picture(name),
    angle: -90,
    kind,
    with: isOurs(name) ? [look, part(Receding, { faint: least })] : [],
  });
}

function blast(name: string): Node {
  const { seconds, reach, width } = blasts[name];
  const [x, y] = [reach / 2, width / 2];
  const cone = [vec(-x, 20), vec(x, y), vec(x, -y), vec(-x, -20)];
  const body = part(Bullet, { trigger: true, type: ShapeType.Polygon, center: vec(x), points: cone });
  const motion = part(Animation, { clips: [open(seconds)] });
  // Broader, but no longer than what it hurts.
  const look = part(Sized, { shown: name, axis: 'scaleX' });
  return node(name, { group: groupOf(name), with: [body, motion] }, [
    sprite('shot', { picture: picture(name), angle: -90, anchorY: 0, with: [look] }),
  ]);
}

function beam(name: string): Node {
  const [width, ink] = beams[name];
  const length = shortBeams[name] ?? beamLength;
  const body = part(Bullet, {
    trigger: true,
    maxLaserLength: length,
    center: vec(length / 2),
    size: vec(length, width, depth),
  });
  const light = { kind: 'tiled', anchorX: 0, width: length, height: width * pictureHeight } as const;
  // A ball of light where it leaves the gun, and one where it is stopped.
  const ball = (name: string, props: Props = {}) =>
    sprite(name, { picture: `TeXiao/beam/${ink}`, width: width * 3, height: width * 3, ...props });
  return node(
    name,
    {
      group: groupOf(name),
      with: [
        ...[body, part(Animation, { clips: ignitions }), part(Ignition, { shown: name })],
        ...(name === 'ef_skill_1016' ? [new Sweep()] : []),
      ],
    },
    [
      sprite('beam', { picture: picture(name), ...light, with: isOurs(name) ? [new Translucent()] : [] }, [
        ball('mouth'),
        ball('end', { x: length, with: [new laserHit1()] }),
      ]),
    ],
  );
}

/** All that guns fire. */
export const bullets = family(
  'bullet',
  () => rowsOf(BulletExcel.bullet).map(([, { res }]) => res),
  (name) => (name in beams ? beam : name in blasts ? blast : shot)(name),
);

/** What skills send by themselves, without a gun. */
export const missiles = family(
  'bullet',
  () => rowsOf(SkillExcel.skill).flatMap(([, { res }]) => /^bullet\/(.+)/.exec(res ?? '')?.[1] ?? []),
  (name) => {
    const body = part(Bullet_Skill, { trigger: true, size: vec(96, 34, depth) });
    return node(name, { width: 110, height: 110, group: groupOf(name), with: [body] }, [
      trail(80, 120),
      sprite('shot', { picture: picture(name), angle: -90 }),
    ]);
  },
);
