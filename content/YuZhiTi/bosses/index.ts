/*
 * Builds the node of a boss from the number in its name: flight clips move the node as a whole,
 * pose clips bend the skeleton within it. Tables and plans become a model and skeleton data once
 * per kind, and later bosses of that kind share them. The skeleton has to come first, since parts
 * look up their bones in it; then the parts are made and hung on those bones, and only then can
 * they be told who guards whom. Stage numbers in the clip names tie the boss to both sets of
 * clips.
 */
import {
  Animation,
  type Component,
  node,
  type Node,
  part,
  Skeleton,
  type SkeletonData,
  sprite,
} from 'engine';
import { type BossKind, bossKinds } from 'client/Script/data/battle/bossKinds';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { rowsOf } from 'client/Script/data/Table';
import { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';
import { family } from 'content/families';
import { GroundShadow } from '../GroundShadow';
import { BareShadow } from './BareShadow';
import { bodyOf } from './bodies';
import { BossModel, type Carried } from './BossModel';
import { coatWorn } from './coat';
import { Demise } from './Demise';
import { clipsOf, endOf } from './flights';
import { Fury } from './Fury';
import { hitClip, lossClip, motionsOf } from './motions';
import { home, plans } from './plans';
import { Pounce } from './Pounce';
import { Turret } from './Turret';

const prefix = 'prefab_enemy_big_boss_';
const group = collisionGroups.indexOf('enemy_sky');
const size = { width: 860, height: 500 };
const lidWidth = 104;

function partNode(kind: BossKind, carried: Carried, skeleton: Skeleton): Node {
  const { name, mount, row } = carried;
  const { place, shape } = bodyOf(kind, carried);
  const reach = mount.kind === 'turret' ? 74 * mount.size : 40;
  const light = node('charge', { opacity: 0 }, [
    sprite('light', { picture: 'TeXiao/beam/magenta', y: reach, scale: 0.7, additive: true }),
  ]);
  const heads = carried.heads.map((bone) => skeleton.bone(bone)!);
  // The mark overlaps its part by an eighth on either side: a place 80 wide gets a mark of 100. A
  // whole body has a fixed width instead.
  const width = mount.kind === 'whole' ? 260 : 1.25 * place.width;
  const mark = sprite('mark', {
    picture: 'TeXiao/beam/magenta',
    width,
    height: width,
    opacity: 0,
    additive: true,
  });
  const lid = mount.turn
    ? sprite('lid', { picture: 'YuZhiTi/boss/lid', width: lidWidth, height: lidWidth })
    : null;
  // Guns and reactors have a light of their own.
  const shine = mount.kind === 'wing' || mount.kind === 'engine' ? 0.9 : 0.3;
  // The turret is handed only what the row doesn't name. Either way motionsOf has stored the clip
  // under the name that hitClip or lossClip gives.
  const clips = { hit: row.hit_spine ? '' : hitClip(carried), loss: row.die_spine ? '' : lossClip(carried) };
  const body = part(EnemyBossPart, { trigger: true, ...shape });
  return node(
    name,
    { ...place, group, with: [body, part(Turret, { heads, light, mark, shine, clips, lid })] },
    [lid, mark, light],
  );
}

/** Of the parts that fight at the same time, some guard others. */
function setGuards(parts: readonly EnemyBossPart[], carried: readonly Carried[]): void {
  const turnOf = ({ mount }: Carried) => mount.turn ?? 1;
  carried.forEach((one, i) => {
    // A guard is of the same stage and has a lower turn; without a turn it counts as 1. In the
    // spider's plan three guns guard each engine, and guns and engines together, five parts, guard
    // each wing. Index k has to mean the same part in both lists.
    const guards = parts.filter(
      (_, k) => carried[k].row.stage === one.row.stage && turnOf(carried[k]) < turnOf(one),
    );
    // This waits until all parts are made, because a guard can come later in the list than what it
    // guards.
    parts[i].getComponent(Turret)!.guards = guards;
  });
}

/**
 * Rows come in the order of the ids in the boss's cell, and a cell with a single number works too.
 * A kind without a row of its own throws here.
 */
function rowsFor(kind: BossKind) {
  const [, boss] = rowsOf(BossExcel.boss).find(([, { res }]) => res === `${prefix}${kind}`)!;
  const parts = String(boss.part).split(';');
  return parts.map((id) => BossPartExcel.bossPart[id]!);
}

const models = new Map<BossKind, { model: BossModel; data: SkeletonData; repainted: SkeletonData }>();

function modelOf(kind: BossKind) {
  let made = models.get(kind);
  if (!made) {
    const model = new BossModel(kind, rowsFor(kind));
    const { bones, slots, skin, coat } = model;
    const data = { bones, slots, skins: { default: skin }, animations: motionsOf(model) };
    // The two differ in their skin alone: bones, slots and animations are the same objects, so a
    // change to them shows in both coats.
    made = { model, data, repainted: { ...data, skins: { default: coat } } };
    models.set(kind, made);
  }
  return made;
}

/** Bosses whose parts can be shot off one by one. */
export const bigBosses = family(
  'plane',
  () => Object.values(bossKinds).map((kind) => `${prefix}${kind}`),
  (name) => {
    const kind = Number(name.slice(prefix.length)) as BossKind;
    const { data, repainted, model: plan } = modelOf(kind);
    const { stages, moods, landing } = plans[kind];
    // Three stages give `enter1`, `enter2` and `enter3`. clipsOf and motionsOf number their clips
    // from 1 in the same way, so a name has to change on both sides at once.
    const named = (clip: string) => stages.map((_, i) => `${clip}${i + 1}`);
    // The coat is chosen while the node is built; a later change of the level doesn't repaint it.
    const spine = part(Skeleton, { data: coatWorn() ? repainted : data });
    const model = node('spine', { with: [spine] });
    const parts = plan.carried.map((one) => {
      const made = partNode(kind, one, spine);
      spine.attach(made, one.bone);
      return made.getComponent(EnemyBossPart)!;
    });
    setGuards(parts, plan.carried);
    const boss = part(EnemyBoss, {
      ...{ spine, stagePositions: stages.slice(1).map(() => home) },
      ...{ animEnterClips: named('enter'), animRepeatClips: named('repeat'), animOverClips: named('over') },
      ...{ startSkeletonAnim: named('start'), playSpineAnim: named('idle'), endSpineAnim: named('end') },
    });
    const shade = (of: string) => `YuZhiTi/boss/${kind}/${of}_shadow`;
    const bare = part(BareShadow, {
      wings: plan.wings.map((bone) => spine.bone(bone)),
      picture: shade('body'),
    });
    const shadow = sprite('shadow', { picture: shade('whole'), scale: 0.6, opacity: 107, with: [bare] });
    // The array is copied because clipsOf keeps its own for the next boss of this kind; the clips
    // inside are still shared.
    const motion = part(Animation, { clips: [...clipsOf(kind)] });
    const behaviour: Component[] = [
      boss,
      motion,
      part(Demise, { effect: endOf(kind) }),
      part(GroundShadow, { shadow }),
    ];
    if (landing) behaviour.push(part(Pounce, { picture: shade('whole'), height: landing }));
    // Only the shares are passed on. Their order matters, because clipsOf names the way of each
    // mood by its index in the same list.
    if (moods) behaviour.push(part(Fury, { stage: stages.length, moods: moods.map(([share]) => share) }));
    return node(name, { ...size, group, with: behaviour }, [model]);
  },
);
