/*
 * Turns a boss's plan, art and table rows into the data of a jointed model: bones, slots, and a
 * skin that gives each slot its pictures. The constructor pairs every mount of the plan with its
 * row, and then one pass fills the shared lists, limbs first and the parts on them later. That
 * order matters, because turrets ask for the bones of wings and engines, whose names are known
 * only once those limbs exist. The getters and the lookup of plates read the finished lists.
 */
import type { BoneData, PartData, SlotData } from 'engine';
import { type BossKind, bossKinds } from 'client/Script/data/battle/bossKinds';
import type { BossPartRow } from 'client/Script/data/battle/rows';
import { bosses, secondCoats } from 'content/art/battle/bosses';
import { flameSize } from 'content/art/battle/flames';
import { type BossPlan, type Mount, plans, type Shell, type Side } from './plans';

/** A part of a boss: what it is, its row, and the bone that carries it. */
export interface Carried {
  name: string;
  mount: Mount;
  row: BossPartRow;
  /**
   * Starts as the part's own name. A turret keeps it, since a bone of that name is made for it;
   * building replaces it for all other kinds with the hull or the limb they belong to.
   */
  bone: string;
  /** On the left side all is mirrored. */
  side: Side;
  /** Bones that turn with its guns. */
  heads: string[];
}

export const sides: readonly Side[] = ['left', 'right'];
export const signOf = (side: Side): number => (side === 'left' ? -1 : 1);

/** Light of the reactor and the flames, by boss. */
const lights: Record<BossKind, [glow: string, flame: string]> = {
  [bossKinds.battleship]: ['magenta', 'pink'],
  [bossKinds.crab]: ['magenta', 'pink'],
  [bossKinds.manta]: ['orange', 'orange'],
  [bossKinds.orb]: ['mint', 'green'],
  [bossKinds.ark]: ['orange', 'orange'],
  [bossKinds.spider]: ['magenta', 'orange'],
  [bossKinds.dreadnought]: ['magenta', 'pink'],
  [bossKinds.cruiser]: ['gold', 'orange'],
};

/** The middle of the reactor on each body, and its radius. */
export const reactors: Record<string, [y: number, radius: number]> = {
  helm: [-26, 55],
  lance: [-44, 40],
  crab: [-22, 54],
  ark: [-36, 48],
  orb: [-12, 70],
};

/** The bone that all others hang on. Tables name it in the paths to some parts. */
export const root = 'ATTACHED_NODE_TREE';
const hull = 'hull';

/** Where explosions tear it, on the hull and the roots of the wings. */
export const booms: [x: number, y: number][] = [[-70, 40], [80, -50], [0, 120], [-120, -30], [30, -110], [130, 30], [0, 0]]; // prettier-ignore
export const boomFrames = Array.from({ length: 8 }, (_, i) => `big_${i}`);

/** What a boss is made of: hull, limbs and turrets on their bones. */
export class BossModel {
  readonly plan: BossPlan;
  readonly carried: Carried[];
  readonly bones: BoneData[] = [{ name: root }];
  readonly slots: SlotData[] = [];
  readonly skin: Record<string, Record<string, PartData>> = {};

  /** The bones of limbs that are no parts. */
  readonly shells: { bone: string; side: Side; shell: Shell }[] = [];

  // Slots that move all the time.
  readonly flames: string[] = [];
  readonly shadows: string[] = [];

  private readonly art;
  /** Bones of wings and engines: their names can come from the tables. */
  private readonly limbs = new Map<string, string>();

  constructor(
    private readonly kind: BossKind,
    rows: readonly BossPartRow[],
  ) {
    this.art = bosses[kind];
    this.plan = plans[kind];
    this.carried = this.plan.stages.flatMap(({ parts }, i) =>
      parts.map((mount, k) => {
        // Both numbers count from 1, so the second mount of the first stage is stage1_2. The table
        // must have a row with that very id.
        const name = `stage${i + 1}_${k + 1}`;
        // Mounts without a side count as right, where the sign is 1 and nothing is mirrored.
        const side = ('side' in mount && mount.side) || 'right';
        const row = rows.find(({ id }) => id === name)!;
        // Must match the head bone that addTurret makes. A whole starts with none and gets its
        // heads in addShowTurrets.
        const heads = mount.kind === 'turret' ? [`${name}_head`] : [];
        return { name, mount, row, side, bone: name, heads };
      }),
    );
    // Comes last, because the limbs look through the carried parts for the names of their bones.
    this.build();
  }

  /** The skin in its second coat, for those who have one. */
  get coat(): typeof this.skin {
    const coat = secondCoats[this.kind];
    // Here the caller gets the skin itself, not a copy; a boss with a second coat gets new objects
    // at each call.
    if (!coat) return this.skin;
    const [light, flame] = lights[this.kind];
    // With an empty name this is just the folder of the boss's own pictures. The plate body
    // becomes second/body in it, while pictures from other folders don't contain it and stay as
    // they are.
    const plates = this.picture('');
    const repainted = (picture: string) => {
      if (picture === `TeXiao/beam/${light}`) return `TeXiao/beam/${coat.glow}`;
      if (picture === `YuZhiTi/flame/${flame}`) return `YuZhiTi/flame/${coat.flame}`;
      return picture.endsWith('_shadow') ? picture : picture.replace(plates, `${plates}second/`);
    };
    const paint = (parts: Record<string, PartData>) =>
      Object.entries(parts).map(([name, part]) => [name, { ...part, picture: repainted(part.picture) }]);
    return Object.fromEntries(
      Object.entries(this.skin).map(([slot, parts]) => [slot, Object.fromEntries(paint(parts))]),
    );
  }

  limb(kind: 'wing' | 'engine', side: Side): string {
    // Holds only after addLimb has run for this kind and side.
    return this.limbs.get(`${kind}_${side}`)!;
  }

  get wings(): string[] {
    return sides.map((side) => this.limb('wing', side));
  }

  /** Turrets that stand on the reactor. */
  get onReactor(): Carried[] {
    const [height, radius] = reactors[this.art.body];
    // Measured from the middle of the reactor, not of the hull. On the body helm, at height -26
    // with radius 55, a turret at 30, 10 is about 47 away and counts; one at 30, 30 is about 64
    // away and doesn't.
    return this.carried.filter(
      ({ mount }) =>
        mount.kind === 'turret' && mount.on === 'hull' && Math.hypot(mount.x, mount.y - height) < radius,
    );
  }

  private picture = (name: string) => `YuZhiTi/boss/${this.kind}/${name}`;

  private slot(name: string, bone: string, picture: string, place: Partial<PartData> = {}, more = {}): void {
    this.slots.push({ name, bone, ...more });
    this.skin[name] = { [name]: { picture, ...place } };
  }

  /** On the screen it lies below the plate and to the right. */
  private shade(plate: string, bone: string, picture: string): void {
    this.slot(`${plate}_shadow`, bone, this.picture(`${picture}_shadow`), { x: -8, y: 14 });
    this.shadows.push(`${plate}_shadow`);
  }

  private build(): void {
    const { joint, engine } = this.art;
    for (const shell of this.plan.shells ?? []) for (const side of sides) this.addShell(shell, side);
    for (const side of sides) this.addEngine(side, engine);
    for (const side of sides) this.addLimb('wing', side, joint, `wing_${side}`);
    this.bones.push({ name: hull, parent: root });
    this.shade('body', hull, 'body');
    this.slot('body', hull, this.picture('body'));
    this.addReactor();
    // Needs the limbs from above: mounting looks up their bones by kind and side.
    for (const part of this.carried) this.mount(part);
    this.addBooms();
  }

  private addLimb(kind: 'wing' | 'engine', side: Side, [x, y]: [number, number], picture: string): string {
    const part = this.carried.find(({ mount, side: own }) => mount.kind === kind && own === side);
    // Drops the first two steps of the path and the last: a/b/c/d/e leaves c and d, where d
    // carries the limb and hangs on c. A path therefore needs at least four steps. Without one, a
    // single bone is named after kind and side.
    const chain = part?.row.emitterPath?.split('/').slice(2, -1) ?? [`${kind}_${side}`];
    const bone = chain.at(-1)!;
    chain.forEach((name, i) => {
      // Paths of several limbs may share their upper bones; a second bone of the same name would
      // be ambiguous.
      if (this.bones.some((known) => known.name === name)) return;
      // Only the last bone of the chain is moved to the joint, so that the offset counts once. The
      // art measures the joint downwards, hence the minus.
      const place = name === bone ? { x: signOf(side) * x, y: -y } : {};
      this.bones.push({ name, parent: chain[i - 1] ?? root, ...place });
    });
    this.limbs.set(`${kind}_${side}`, bone);
    // Named after kind and side, not after the bone, so that platesOf finds it whatever the table
    // calls the bone.
    const name = `${kind}_${side}_plate`;
    this.shade(name, bone, picture);
    this.slot(name, bone, this.picture(picture));
    this.slot(`${name}_light`, bone, this.picture(picture), {}, { show: '', additive: true });
    return bone;
  }

  private addShell(shell: Shell, side: Side): void {
    const { limb, x, y, angle, size } = shell;
    const sign = signOf(side);
    // Read before the shell is added to the list. Each shell takes two numbers, left first: the
    // second shell of a plan gets shell2 and shell3.
    const bone = `shell${this.shells.length}`;
    this.bones.push({
      name: bone,
      parent: root,
      x: sign * x,
      y,
      angle: sign * angle,
      scaleX: size,
      scaleY: size,
    });
    this.shells.push({ bone, side, shell });
    const plate = `${bone}_plate`;
    const picture = limb === 'wing' ? `wing_${side}` : 'engine';
    this.shade(plate, bone, picture);
    this.slot(plate, bone, this.picture(picture));
    if (limb === 'engine') this.addFlames(bone);
  }

  private addEngine(side: Side, joint: [number, number]): void {
    this.addFlames(this.addLimb('engine', side, joint, 'engine'));
  }

  private addFlames(bone: string): void {
    for (const x of [-24, 24]) {
      // The bone is in the name because engines and shells both have flames, and slot names are
      // keys of the skin.
      const name = `flame_${bone}_${x < 0 ? 0 : 1}`;
      const [, color] = lights[this.kind];
      this.slot(name, bone, `YuZhiTi/flame/${color}`, { x, y: -110, scale: 78 / flameSize.length });
      this.flames.push(name);
    }
  }

  private addReactor(): void {
    const [y, radius] = reactors[this.art.body];
    // All three scales follow the radius: for 55 they are about 0.83 here, 0.92 for the lid and
    // 1.62 for the ruin.
    const light = { y, scale: radius / 66 };
    this.slot('heart', hull, `TeXiao/beam/${lights[this.kind][0]}`, light, { additive: true });
    this.slot('lid', hull, 'YuZhiTi/boss/lid', { y, scale: radius / 60 }, { show: '' });
    this.slot('ruin', hull, 'YuZhiTi/boss/scorch_1', { y, scale: radius / 34 }, { show: '' });
  }

  private addBooms(): void {
    const pictures = Object.fromEntries(boomFrames.map((name) => [name, { picture: `TeXiao/boom/${name}` }]));
    for (let i = 0; i < booms.length; i++) {
      const [x, y] = booms[i];
      const bone = `boom${i}_place`;
      this.bones.push({ name: bone, parent: root, x, y });
      this.slots.push({ name: `boom${i}`, bone, show: '' });
      // All these slots share one object with every frame, so a change to it would show in each of
      // them.
      this.skin[`boom${i}`] = pictures;
    }
  }

  // --- parts ---

  private mount(part: Carried): void {
    const { mount, side } = part;
    if (mount.kind === 'turret') this.addTurret(part, mount);
    else if (mount.kind === 'whole') this.addShowTurrets(part);
    else if (mount.kind === 'core') part.bone = hull;
    else part.bone = this.limb(mount.kind, side);
  }

  /** Turrets that can't be shot off by themselves. */
  private addShowTurrets(part: Carried): void {
    const { guns, joint } = this.art;
    part.bone = hull;
    for (const side of sides) {
      guns.forEach(([x, y], i) => {
        const name = `${part.name}_${side}${i}`;
        // The bone of the wing sits at minus the joint's height, so the gun's height is taken
        // relative to it: a gun at 30 with the joint at 50 lies 20 above the joint.
        const mount = { kind: 'turret', on: 'wing', x: x - 104, y: joint[1] - y, size: 0.9 } as const;
        this.addTurret({ name, side }, mount);
        part.heads.push(`${name}_head`);
      });
    }
  }

  private addTurret(
    { name, side }: Pick<Carried, 'name' | 'side'>,
    { on, x, y, size }: Mount & { kind: 'turret' },
  ): void {
    const parent = on === 'hull' ? hull : this.limb(on, side);
    const head = `${name}_head`;
    // Two bones, so that the gun and its light can turn with the head while base and scorch stay
    // still.
    this.bones.push({ name, parent, x: signOf(side) * x, y }, { name: head, parent: name });
    this.slot(`${name}_base`, name, this.picture('gun_base'), { scale: size });
    // Varies the scorch by place: 30 and 10 add up to an even number and get scorch_2, 30 and 11
    // get scorch_0. It uses x before mirroring, so twins on both sides match.
    const scorch = `YuZhiTi/boss/scorch_${(x + y) % 2 ? 0 : 2}`;
    this.slot(`${name}_scorch`, name, scorch, { scale: size * 1.15 }, { show: '' });
    this.slot(`${name}_gun`, head, this.picture('gun'), { scale: size });
    const hidden = { show: '', additive: true };
    this.slot(`${name}_gun_light`, head, this.picture('gun'), { scale: size }, hidden);
  }

  /** The slots that show a part. */
  platesOf({ name, mount, side }: Carried): string[] {
    if (mount.kind === 'turret') return [`${name}_gun`];
    if (mount.kind === 'core') return ['heart'];
    // Its bone is the hull, yet both wings show it; its turrets are not among the plates.
    if (mount.kind === 'whole') return sides.map((one) => `wing_${one}_plate`);
    return [`${mount.kind}_${side}_plate`];
  }
}
