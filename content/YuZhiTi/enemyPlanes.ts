import {
  Animation,
  node,
  part,
  type PoseClip,
  Skeleton,
  type SkeletonData,
  sprite,
  type Track,
  vec,
} from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { rowsOf } from 'client/Script/data/Table';
import { Enemy } from 'client/Script/game/war/Enemy';
import { enemyLand } from 'client/Script/game/war/enemyLand';
import type { EnemyUnit } from 'client/Script/game/war/EnemyUnit';
import { secondPlaneCoats, thirdPlaneCoats } from 'content/art/battle/bosses';
import { type Craft, reachOf } from 'content/art/battle/craft';
import { flameSize } from 'content/art/battle/flames';
import { enemyPlanes as crafts } from 'content/art/battle/fleet';
import { paints } from 'content/art/battle/paints';
import { family } from 'content/families';
import { BurningWing } from './bosses/BurningWing';
import { coatWorn } from './bosses/coat';
import { GroundShadow } from './GroundShadow';

const folder = 'plane';
const picture = (name: string) => `YuZhiTi/${folder}/${name}`;

/** What can be hit, as a share of what shows; and its depth. */
const solid = 0.78;
/** Of a boss, whose nose and wing tips reach far ahead, half: shots are to burst on its plates, not in the air. */
const solidBoss = 0.5;
const depth = 40;
/** Clear room round the pictures. */
const margin = 8;

const flameColors: Record<string, string> = {
  [paints.hero.glow]: 'blue',
  [paints.iron.glow]: 'orange',
  [paints.violet.glow]: 'pink',
  [paints.jade.glow]: 'green',
};

/** An exhaust and its flame, as a slot of the model. */
interface Flame {
  slot: string;
  x: number;
  y: number;
  scale: number;
}

/** On both sides. Drawings count their heights downwards. */
const flamesOf = ({ engines = [] }: Craft): Flame[] =>
  engines.flatMap(([x, y, , length = 30], i) =>
    (x ? [-x, x] : [0]).map((side, k) => ({
      ...{ slot: `flame${i}_${k}`, x: side, y: -y },
      scale: length / flameSize.length,
    })),
  );

const flicker = ({ slot }: Flame, i: number): Track => ({
  path: slot,
  property: 'scaleY',
  keys: [
    [0, 1],
    [0.08, i % 2 ? 1.15 : 0.8],
    [0.16, i % 2 ? 0.85 : 1.12],
    [0.24, 1],
  ],
});

/** The plane lights up for a moment: its own picture, laid over it as light. */
const hit: PoseClip = {
  length: 0.1,
  tracks: [
    { path: 'light', property: 'show', keys: [[0, 'light'], [0.1, '']] }, // prettier-ignore
    { path: 'light', property: 'opacity', keys: [[0, 0.16], [0.1, 0.04]] }, // prettier-ignore
  ],
};

/** Rockets look larger than what hits of them: one sees them among planes. */
const looming: Record<string, number> = { prefab_enemy_1061: 1.35, prefab_enemy_1062: 1.35 };

const coats = [{}, secondPlaneCoats, thirdPlaneCoats];

/** The name of its picture: a boss that is back has been painted anew. */
function lookOf(name: string): string {
  const coat = coatWorn();
  return name.replace('prefab_enemy_boss_', '') in coats[coat]
    ? `${name}_${['', 'second', 'third'][coat]}`
    : name;
}

function modelOf(name: string, look: string): SkeletonData {
  const craft: Craft | undefined = crafts[name];
  const flames = craft ? flamesOf(craft) : [];
  const flame = `YuZhiTi/flame/${flameColors[craft?.paint.glow] ?? 'orange'}`;
  const shown = (slot: string, file: string, place = {}) => ({
    [slot]: { [slot]: { picture: file, ...place } },
  });
  return {
    bones: [{ name: 'body', scaleX: looming[name], scaleY: looming[name] }],
    slots: [
      { name: 'shadow', bone: 'body' },
      ...flames.map(({ slot }) => ({ name: slot, bone: 'body' })),
      { name: 'plane', bone: 'body' },
      { name: 'light', bone: 'body', show: '', additive: true },
    ],
    skins: {
      default: {
        // Enemies fly nose down: on the screen it lies below them and to the right.
        ...shown('shadow', picture(`${name}_shadow`), { x: -7, y: 13 }),
        ...Object.assign({}, ...flames.map(({ slot, ...place }) => shown(slot, flame, place))),
        ...shown('plane', picture(look)),
        ...shown('light', picture(look)),
      },
    },
    animations: {
      idle: {
        length: 0.24,
        tracks: [{ path: 'shadow', property: 'opacity', keys: [[0, 0.5]] }, ...flames.map(flicker)],
      },
      hit,
    },
  };
}

const models = new Map<string, SkeletonData>();

function modelNamed(name: string): SkeletonData {
  const look = lookOf(name);
  if (!models.has(look)) models.set(look, modelOf(name, look));
  return models.get(look)!;
}

/** Bosses in one body are all drawn in one size. */
const bossSize = { width: 520, height: 300 };
const bosses = () =>
  rowsOf(PlaneExcel.plane)
    .filter(([, { isBoss }]) => isBoss)
    .map(([, { res }]) => res);

function sizeOf(name: string) {
  if (!crafts[name]) return bossSize;
  const { x, y } = reachOf(crafts[name]);
  return { width: 2 * (x - margin), height: 2 * (y - margin) };
}

const standsOnGround = (name: string) =>
  rowsOf(PlaneExcel.plane).some(([, { res, layerType }]) => res === name && layerType === 1);

/** The enemy's planes, nose up, and what stands on the ground. */
export const enemyPlanes = family(
  folder,
  () => [...Object.keys(crafts), ...bosses()],
  (name) => {
    const { width, height } = sizeOf(name);
    const isLand = standsOnGround(name);
    const body = part<EnemyUnit>(isLand ? enemyLand : Enemy, {
      trigger: true,
      size: vec(width * solid, height * (crafts[name] ? solid : solidBoss), depth),
    });
    const shadow = () => sprite('shadow', { picture: picture(`${name}_shadow`), scale: 0.6, opacity: 107 });
    return node(
      name,
      {
        ...{ width, height, group: collisionGroups.indexOf(isLand ? 'enemy_land' : 'enemy_sky') },
        with: [
          body,
          new Animation(),
          ...(isLand ? [] : [part(GroundShadow, { shadow: shadow() })]),
          ...(crafts[name] ? [] : [new BurningWing()]),
        ],
      },
      [node('model', { with: [part(Skeleton, { data: modelNamed(name), defaultAnimation: 'idle' })] })],
    );
  },
);
