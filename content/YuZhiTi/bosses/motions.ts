/*
 * Turns the model of a boss into a table of pose clips, which become the animations of its
 * skeleton. The constructor fills the table in one go: clips for single parts, under the names in
 * their rows or names made from the part, and an idle, a starting and an ending clip for each
 * stage, numbered from 1. Small helpers return lists of tracks, and the clips are put together
 * from those. What is hidden in a stage is worked out anew from the plan each time, so no clip
 * relies on another having been built before it.
 */
import type { Key, PoseClip, Track } from 'engine';
import { boomFrames, booms, type BossModel, type Carried, root, sides, signOf } from './BossModel';
import { fury } from './Fury';
import type { Side } from './plans';

const boomSeconds = 0.6;
/** How wide the hatch of a turret is. */
const hatch = 100;

/**
 * A single key at 0 holds the value for the whole clip.
 */
const constant = (path: string, property: string, value: number): Track => ({
  path,
  property,
  keys: [[0, value]],
});

// What a row doesn't name, its part plays by itself.
export const hitClip = ({ name, row }: Carried): string => row.hit_spine ?? `${name}_hit`;
export const lossClip = ({ name, row }: Carried): string => row.die_spine ?? `${name}_lost`;

/** How a boss moves: by part, how it fires, is hit and is lost; by stage, how it begins, fights and ends. */
class Motions {
  readonly clips: Record<string, PoseClip> = {};

  /**
   * Clips are stored by name, so parts whose rows name the same clip share one: that of the part
   * that comes last.
   */
  constructor(private readonly model: BossModel) {
    for (const part of model.carried) {
      const { fire_spine } = part.row;
      this.clips[hitClip(part)] = this.hit(part);
      this.clips[lossClip(part)] = this.dying(part);
      if (fire_spine) this.clips[fire_spine] = this.firing(part);
    }
    if (model.plan.moods) this.clips[fury] = this.stripping();
    model.plan.stages.forEach((_, i) => {
      this.clips[`idle${i + 1}`] = this.idle(i + 1);
      this.clips[`start${i + 1}`] = this.starting(i + 1);
      this.clips[`end${i + 1}`] = this.ending(i + 1);
    });
  }

  private get armour(): BossModel['shells'] {
    return this.model.shells.filter(({ shell }) => shell.isArmour);
  }

  /** Its armour flies off. */
  private stripping(): PoseClip {
    const { armour } = this;
    // Pieces leave 0.12 seconds apart. With two, the last starts at 0.12 and is gone at 1.42,
    // within the clip's 1.54.
    const tracks = armour.flatMap(({ bone, side }, i) => this.tumbling(bone, side, 170, 0.12 * i));
    return { length: 1.3 + 0.12 * armour.length, tracks };
  }

  /** It lights up for a moment. */
  private hit(part: Carried): PoseClip {
    const tracks = this.model.platesOf(part).flatMap((plate): Track[] =>
      plate === 'heart'
        ? [{ path: plate, property: 'scale', keys: [[0, 1.35], [0.1, 1]] }] // prettier-ignore
        : [
            { path: `${plate}_light`, property: 'show', keys: [[0, `${plate}_light`], [0.1, '']] }, // prettier-ignore
            constant(`${plate}_light`, 'opacity', 0.32),
          ],
    );
    return { length: 0.12, tracks };
  }

  /** A kick back. */
  private firing(part: Carried): PoseClip {
    // Drawings have their nose up, so a negative y is backwards: 9 units in 0.04 seconds, then
    // slowly home.
    const kick: Key[] = [[0, 0], [0.04, -9, 'quadOut'], [0.2, 0]]; // prettier-ignore
    const shine: Key[] = [[0, 1.5], [0.2, 1]]; // prettier-ignore
    const tracks = this.model
      .platesOf(part)
      .map((path): Track =>
        path === 'heart' ? { path, property: 'scale', keys: shine } : { path, property: 'y', keys: kick },
      );
    return { length: 0.2, tracks };
  }

  /**
   * What remains depends on the kind: a turret leaves a scorch, the reactor a ruin, and a limb
   * falls away over 1.3 seconds.
   */
  private dying(part: Carried): PoseClip {
    const { mount, name, side } = part;
    if (mount.kind === 'turret') {
      const tracks: Track[] = [
        { path: `${name}_gun`, property: 'opacity', keys: [[0, 1], [0.08, 0]] }, // prettier-ignore
        { path: `${name}_scorch`, property: 'show', keys: [[0.08, `${name}_scorch`]] },
      ];
      return { length: 0.1, tracks };
    }
    if (mount.kind === 'core') {
      return { length: 0.1, tracks: [constant('heart', 'opacity', 0), { path: 'ruin', property: 'show', keys: [[0, 'ruin']] }] }; // prettier-ignore
    }
    // Nothing moves here, because the limbs of a whole body come off in the ending clip of its
    // stage.
    if (mount.kind === 'whole') return { length: 0.1, tracks: [] };
    return { length: 1.3, tracks: this.falling(mount.kind, side, 0) };
  }

  /** A limb breaks off, tumbles and is left behind. */
  private falling(kind: 'wing' | 'engine', side: Side, from: number): Track[] {
    return this.tumbling(this.model.limb(kind, side), side, kind === 'wing' ? 70 : 40, from);
  }

  /**
   * The piece keeps still until `from`, then drifts, turns and shrinks for 1.3 seconds, fading
   * over the last 0.6. With `from` at 0.1 it fades between 0.8 and 1.4. The side mirrors the drift
   * and the turn.
   */
  private tumbling(path: string, side: Side, away: number, from: number): Track[] {
    const sign = signOf(side);
    const go = (property: string, start: number, end: number): Track => ({
      path,
      property,
      keys: [[0, start], [from, start, 'quadIn'], [from + 1.3, end]], // prettier-ignore
    });
    return [
      go('x', 0, sign * away),
      go('y', 0, 330),
      go('angle', 0, sign * -48),
      go('scale', 1, 0.55),
      { path, property: 'opacity', keys: [[0, 1], [from + 0.7, 1], [from + 1.3, 0]] }, // prettier-ignore
    ];
  }

  // --- stages ---

  /** Turrets of later stages are still below their hatches. Hatches on the hull, or over earlier turrets, don't show. */
  private closed(stage: number): Track[] {
    return this.model.carried
      .filter(({ mount, row }) => mount.kind === 'turret' && row.stage > stage)
      .flatMap((part) => [
        constant(`${part.name}_gun`, 'scale', 0),
        ...(this.hidesEarlier(part) ? [constant(`${part.name}_base`, 'scale', 0)] : []),
      ]);
  }

  /**
   * Places on limbs are measured from a joint, so they compare only on the same carrier and side.
   * The battleship's second-stage turret at (46, -14) is about 98 from the earlier one at (142,
   * 8), less than a hatch, so its base is hidden. The orb's at (46, 0) is over 104 from its
   * nearest, so that one shows.
   */
  private hidesEarlier({ mount, side, row }: Carried): boolean {
    if (mount.kind !== 'turret') return false;
    const { on, x, y } = mount;
    const isBelow = (other: Carried) =>
      other.mount.kind === 'turret' &&
      other.row.stage < row.stage &&
      other.side === side &&
      other.mount.on === on &&
      Math.hypot(other.mount.x - x, other.mount.y - y) < hatch;
    return on === 'hull' || this.model.carried.some(isBelow);
  }

  private allLimbs(): string[] {
    return sides.flatMap((side) => [this.model.limb('wing', side), this.model.limb('engine', side)]);
  }

  /** Limbs that have fallen with an earlier stage, or are still hidden. */
  private lost(stage: number): Track[] {
    const fell = this.model.carried.some(({ mount, row }) => mount.kind === 'whole' && row.stage < stage);
    // A shell without limits passes neither test. One with `until` 1 is still there in stage 1,
    // where it breaks off, and hidden from stage 2; one with `from` 2 is hidden in stage 1.
    const shells = this.model.shells.filter(
      ({ shell: { from = 0, until = stage } }) => from > stage || until < stage,
    );
    return [...(fell ? this.allLimbs() : []), ...shells.map(({ bone }) => bone)].map((bone) =>
      constant(bone, 'opacity', 0),
    );
  }

  /**
   * Without a reactor this is Infinity: then the lid stays shut in any stage that has no whole
   * body, and `bared` finds nothing to do.
   */
  private get heartStage(): number {
    return this.model.carried.find(({ mount }) => mount.kind === 'core')?.row.stage ?? Infinity;
  }

  /** A reactor that can't be hurt yet lies behind its lid. Of a body that is hit everywhere, it shines. */
  private isShut(stage: number): boolean {
    const isWhole = this.model.carried.some(
      ({ mount, row }) => mount.kind === 'whole' && row.stage === stage,
    );
    return stage < this.heartStage && !isWhole;
  }

  /** No crater of an earlier turret hides the reactor when its turn has come. */
  private bared(stage: number): Track[] {
    if (stage !== this.heartStage) return [];
    return this.model.onReactor
      .filter(({ row }) => row.stage < stage)
      .flatMap(({ name }) => [
        constant(`${name}_base`, 'opacity', 0),
        constant(`${name}_scorch`, 'opacity', 0),
      ]);
  }

  private dim(): Track[] {
    return this.model.shadows.map((path) => constant(path, 'opacity', 0.5));
  }

  private idle(stage: number): PoseClip {
    const [angle, seconds] = this.model.plan.beat;
    const half = seconds / 2;
    // Each wing starts and ends at 0, with its peak halfway, so that the loop closes without a
    // jump.
    const beats = sides.map((side): Track => {
      const up = signOf(side) * angle;
      const keys: Key[] = [[0, 0, 'sineInOut'], [half, up, 'sineInOut'], [seconds, 0]]; // prettier-ignore
      return { path: this.model.limb('wing', side), property: 'angle', keys };
    });
    // Flames step through 0.85, 1.03 and 1.21, each one key ahead of the flame before it, so
    // neighbours differ. The time is capped because rounding can add a key: 3 seconds give 38
    // steps, and the last would fall at 3.04.
    const flicker = this.model.flames.map((path, i): Track => {
      const keys = Array.from({ length: Math.round(seconds / 0.08) + 1 }, (_, k): Key => {
        const wave = (k + i) % 3;
        return [Math.min(seconds, k * 0.08), 0.85 + 0.18 * wave];
      });
      return { path, property: 'scaleY', keys };
    });
    // The heart beats faster as the end comes near.
    const count = Math.max(1, Math.round((seconds * stage) / 2));
    // There are two keys to a beat and one to close, so it ends as small as it began. A cycle of 4
    // seconds has 2 beats in stage 1 and 8 in stage 4.
    const pulse = Array.from({ length: 2 * count + 1 }, (_, k): Key => [
      (k * seconds) / (2 * count),
      k % 2 ? 1.18 : 0.82,
      'sineInOut',
    ]);
    const heart: Track[] = [{ path: 'heart', property: 'scale', keys: pulse }];
    if (this.isShut(stage)) {
      heart.push(constant('heart', 'opacity', 0), { path: 'lid', property: 'show', keys: [[0, 'lid']] });
    }
    // What is gone or still hidden is held by this clip, since the starting clip has no tracks for
    // it.
    const tracks = [...beats, ...flicker, ...this.dim(), ...heart, ...this.bared(stage)];
    return { length: seconds, tracks: [...tracks, ...this.closed(stage), ...this.lost(stage)] };
  }

  /** Turrets rise; at its entry it unfolds its wings. */
  private starting(stage: number): PoseClip {
    const risers = this.model.carried.filter(
      ({ mount, row }) => mount.kind === 'turret' && row.stage === stage,
    );
    // At the entry the turrets wait until the wings are well on their way: those begin to open at
    // 0.6.
    const from = stage === 1 ? 1.1 : 0.1;
    const rising = risers.flatMap(({ name }, i): Track[] => {
      // The starts are spread over 0.4 seconds, however many there are: four turrets begin 0.1
      // apart.
      const at = from + i * (0.4 / risers.length);
      const keys: Key[] = [[0, 0], [at, 0, 'backOut'], [at + 0.4, 1]]; // prettier-ignore
      return [{ path: `${name}_gun`, property: 'scale', keys }];
    });
    const unfolding =
      stage > 1
        ? []
        : sides.map((side): Track => {
            const keys: Key[] = [[0, signOf(side) * -52], [0.6, signOf(side) * -52, 'backOut'], [1.5, 0]]; // prettier-ignore
            return { path: this.model.limb('wing', side), property: 'angle', keys };
          });
    // The lid opens only in the stage in which the reactor is first laid bare. The battleship does
    // this in stage 4; the cruiser never does, as its whole body left the reactor unshut in stage
    // 1.
    const isUnlocked = stage > 1 && this.isShut(stage - 1) && !this.isShut(stage);
    const unlocking: Track[] = isUnlocked
      ? [
          { path: 'lid', property: 'show', keys: [[0, 'lid'], [1, '']] }, // prettier-ignore
          { path: 'lid', property: 'angle', keys: [[0, 0, 'quadIn'], [1, 110]] }, // prettier-ignore
          { path: 'lid', property: 'opacity', keys: [[0, 1], [0.6, 1], [1, 0]] }, // prettier-ignore
        ]
      : [];
    // These are the shells that `lost` hid until now; they grow from nothing while they swing out
    // from a folded angle.
    const shells = this.model.shells.filter(({ shell }) => shell.from === stage);
    const opening = shells.flatMap(({ bone, side }, i): Track[] => {
      const at = 0.1 + 0.08 * i;
      const folded = signOf(side) * -70;
      return [
        { path: bone, property: 'scale', keys: [[0, 0], [at, 0, 'backOut'], [at + 0.5, 1]] }, // prettier-ignore
        { path: bone, property: 'angle', keys: [[0, folded], [at, folded, 'backOut'], [at + 0.7, 0]] }, // prettier-ignore
      ];
    });
    return { length: from + 1.2, tracks: [...rising, ...unfolding, ...unlocking, ...opening] };
  }

  /** It shakes under explosions; armour that was a part of its own comes off. */
  private ending(stage: number): PoseClip {
    const isLast = stage === this.model.plan.stages.length;
    const count = isLast ? booms.length : 3;
    const every = isLast ? 0.22 : 0.14;
    // One interval is left over after the last explosion: three of them start at 0, 0.14 and 0.28,
    // the last is over at 0.88, and the clip lasts 1.02.
    const length = count * every + boomSeconds;
    const fires = Array.from({ length: count }, (_, i): Track => {
      const step = boomSeconds / 8;
      const from = i * every;
      const keys = boomFrames.map((name, k): Key => [from + k * step, name]);
      // A late explosion has to be blank until its turn; the first has a frame at 0 already.
      const first: Key[] = from ? [[0, '']] : [];
      // Adding the stage makes successive stages begin with a different explosion.
      return { path: `boom${(i + stage) % booms.length}`, property: 'show', keys: [...first, ...keys, [from + boomSeconds, '']] }; // prettier-ignore
    });
    // The sign flips every 0.05 seconds. Between stages the swing of 9 dies down, to about half of
    // it midway; in the last stage it keeps its full width until the closing key puts the root
    // back at 0.
    const shaking = Array.from({ length: Math.round(length / 0.05) }, (_, k): Key => {
      const left = 1 - (k * 0.05) / length;
      return [k * 0.05, (k % 2 ? 1 : -1) * 9 * (isLast ? 1 : left)];
    });
    const isCoat = this.model.carried.some(({ mount, row }) => mount.kind === 'whole' && row.stage === stage);
    // A whole body loses its four limbs one after another; the last starts at 0.45 and is gone at
    // 1.75.
    const falls = isCoat
      ? sides.flatMap((side, i) => [
          ...this.falling('wing', side, 0.1 + i * 0.15),
          ...this.falling('engine', side, 0.3 + i * 0.15),
        ])
      : [];
    this.model.shells.forEach(({ bone, side, shell }, i) => {
      if (shell.until === stage) falls.push(...this.tumbling(bone, side, 150, 0.1 * (i % 2)));
    });
    // Falling pieces need more time than a short round of explosions, so the clip then lasts at
    // least 1.8 seconds. The last one also repeats what was hidden and dimmed, and hides the
    // armour that the fury clip has thrown off.
    return {
      length: Math.max(length, falls.length ? 1.8 : 0),
      // After the last stage the model plays nothing else.
      tracks: [
        ...(isLast ? [...this.lost(stage), ...this.dim()] : []),
        ...(isLast ? this.armour.map(({ bone }) => constant(bone, 'opacity', 0)) : []),
        ...fires,
        ...falls,
        { path: root, property: 'x', keys: [...shaking, [length, 0]] },
      ],
    };
  }
}

/**
 * Each call builds all clips anew, so the caller should keep the result.
 */
export const motionsOf = (model: BossModel): Record<string, PoseClip> => new Motions(model).clips;
