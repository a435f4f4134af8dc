import { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { director, type Motion } from '../time/Director';
import { Sprite } from '../widgets/Sprite';
import { Curve } from './Curve';
import type { PartData, SkeletonData } from './SkeletonData';

/** One animation on a track. */
export interface SkeletonPlay {
  readonly track: number;
  readonly name: string;
  readonly loop: boolean;
  /** Called when it has run through; at each round, if it loops. */
  onEnd?: () => void;
}

/** What each bone and slot has in a pose. */
const fields = ['x', 'y', 'angle', 'scaleX', 'scaleY', 'opacity'] as const;
const stride = fields.length;
const added = 3;

/** A curve and the numbers of the pose that it moves. */
interface Lead {
  joint: number;
  curve: Curve;
  /** Places in the pose; none for 'show'. */
  fields: readonly number[];
}

const fieldsOf = (property: string): readonly number[] =>
  property === 'scale' ? [3, 4] : property === 'show' ? [] : [fields.indexOf(property as 'x')];

interface Joint {
  node: Node;
  /** Slots have a sprite, and the skin and part that it shows when no animation says otherwise. */
  sprite: Sprite | null;
  skin: string;
  part: string;
  shown: PartData | null;
  wanted: string;
  moves: boolean;
}

interface Queued {
  play: SkeletonPlay;
  delay: number;
}

interface Lane {
  track: number;
  play: SkeletonPlay | null;
  leads: readonly Lead[];
  length: number;
  time: number;
  ended: boolean;
  queue: Queued[];
}

const poseTime = (lane: Lane) => Math.min(Math.max(0, lane.time), lane.length);

/**
 * A jointed model: bones and slots are nodes below its own. What the tracks play adds up; an animation that has
 * ended holds its last pose. The node emits "played" (track, name) with every `onEnd`.
 */
export class Skeleton extends Component implements Motion {
  /** Plays on track 0 from the start, looping. */
  defaultAnimation = '';
  speed = 1;

  private source: SkeletonData | null = null;
  private skinName = 'default';
  private joints: Joint[] = [];
  private readonly byName = new Map<string, number>();
  private readonly known = new Map<string, readonly Lead[]>();
  private rest = new Float64Array(0);
  private pose = new Float64Array(0);
  private lanes: Lane[] = [];
  private readonly over: SkeletonPlay[] = [];

  get data(): SkeletonData | null {
    return this.source;
  }
  /** Another model in place of this one: what rides on its bones goes with them. */
  set data(value: SkeletonData | null) {
    if (value === this.source) return;
    this.takeApart();
    this.source = value;
    if (this.loaded) this.begin();
  }

  override onLoad(): void {
    this.begin();
  }

  override onDestroy(): void {
    director.stop(this);
  }

  /** Plays now, in place of what the track plays; null when the model has no such animation, or no node yet. */
  set(track: number, name: string, loop = false, onEnd?: () => void): SkeletonPlay | null {
    if (!this.node || !this.has(name)) return null;
    const play = { track, name, loop, onEnd };
    const lane = this.lane(track);
    lane.queue.length = 0;
    this.take(lane, play, 0);
    this.takePose();
    return play;
  }

  /** Plays when what the track plays has ended, or ended its round, and a delay in seconds has gone by. */
  queue(track: number, name: string, loop = false, delay = 0, onEnd?: () => void): SkeletonPlay | null {
    if (!this.node || !this.has(name)) return null;
    const lane = this.lane(track);
    const play = { track, name, loop, onEnd };
    if (lane.play) lane.queue.push({ play, delay });
    else this.take(lane, play, -delay);
    return play;
  }

  /** Ends what one track, or every track, plays, without a notice. */
  clear(track?: number): void {
    this.lanes = this.lanes.filter((lane) => track !== undefined && lane.track !== track);
    this.takePose();
  }

  /** What a track plays, even when it holds its last pose. */
  playing(track: number): SkeletonPlay | null {
    return this.lanes.find((lane) => lane.track === track)?.play ?? null;
  }

  has(animation: string): boolean {
    return this.source !== null && animation in this.source.animations;
  }

  get skin(): string {
    return this.skinName;
  }
  set skin(name: string) {
    this.skinName = name;
    for (const joint of this.joints) joint.skin = name;
    this.takePose();
  }

  /** Shows a part of any skin in a slot; an empty name empties it. */
  setSlotPart(slot: string, part: string, skin = this.skinName): void {
    const joint = this.joint(slot);
    if (!joint?.sprite) return;
    joint.skin = skin;
    joint.part = part;
    this.takePose();
  }

  /** The node of a bone or slot. */
  bone(name: string): Node | null {
    return this.joint(name)?.node ?? null;
  }

  /** Puts a node on a bone. */
  attach(node: Node, bone: string): void {
    this.bone(bone)?.add(node);
  }

  step(dt: number): boolean {
    if (!this.source) return false;
    if (!this.running) return true;
    for (const lane of this.lanes) this.advance(lane, dt * this.speed);
    this.takePose();
    for (let play = this.over.shift(); play; play = this.over.shift()) {
      play.onEnd?.();
      this.node?.emit('played', play.track, play.name);
    }
    return this.lanes.length > 0;
  }

  // --- tracks ---

  private lane(track: number): Lane {
    let lane = this.lanes.find((l) => l.track === track);
    if (!lane) {
      lane = { track, play: null, leads: [], length: 0, time: 0, ended: false, queue: [] };
      this.lanes = [...this.lanes, lane].sort((a, b) => a.track - b.track);
      director.play(this);
    }
    return lane;
  }

  private take(lane: Lane, play: SkeletonPlay, time: number): void {
    this.build();
    lane.play = play;
    lane.length = this.source!.animations[play.name].length;
    lane.leads = this.leadsOf(play.name);
    lane.time = time;
    lane.ended = false;
  }

  private advance(lane: Lane, dt: number): void {
    const { play, length } = lane;
    if (!play) return;
    lane.time += dt;
    const beyond = lane.time - length;
    if (beyond < -1e-9) return;
    if (!lane.ended) this.over.push(play);
    const next = lane.queue[0];
    if (next && (play.loop || beyond >= next.delay - 1e-9)) {
      lane.queue.shift();
      this.take(
        lane,
        next.play,
        play.loop ? Math.max(0, beyond) - next.delay : Math.max(0, beyond - next.delay),
      );
    } else if (play.loop) lane.time = length > 0 ? Math.max(0, beyond) % length : 0;
    else lane.ended = true;
  }

  private leadsOf(name: string): readonly Lead[] {
    let leads = this.known.get(name);
    if (!leads) {
      leads = this.source!.animations[name].tracks.flatMap((track) => {
        const joint = this.byName.get(track.path);
        return joint === undefined
          ? []
          : [{ joint, curve: Curve.of(track), fields: fieldsOf(track.property) }];
      });
      this.known.set(name, leads);
    }
    return leads;
  }

  // --- the pose ---

  private takePose(): void {
    const { joints, pose, lanes } = this;
    for (const joint of joints) joint.wanted = joint.part;
    for (const lane of lanes) {
      for (const { joint, curve, fields } of lane.leads) {
        if (!fields.length) joints[joint].wanted = String(curve.at(poseTime(lane)));
      }
    }
    for (let i = 0; i < joints.length; i++) if (joints[i].sprite) this.dress(joints[i], i * stride);
    pose.set(this.rest);
    for (const lane of lanes) {
      for (const { joint, curve, fields } of lane.leads) {
        for (const field of fields) {
          const at = joint * stride + field;
          if (field < added) pose[at] += curve.numberAt(poseTime(lane));
          else pose[at] *= curve.numberAt(poseTime(lane));
        }
      }
    }
    // What no animation moves is left to the game: it may turn a turret.
    for (let i = 0; i < joints.length; i++) if (joints[i].moves) this.place(joints[i].node, i * stride);
  }

  private place(node: Node, at: number): void {
    const { pose } = this;
    if (node.x !== pose[at] || node.y !== pose[at + 1]) node.setPosition(pose[at], pose[at + 1]);
    if (node.angle !== pose[at + 2]) node.angle = pose[at + 2];
    if (node.scaleX !== pose[at + 3]) node.scaleX = pose[at + 3];
    if (node.scaleY !== pose[at + 4]) node.scaleY = pose[at + 4];
    node.opacity = Math.max(0, Math.min(255, pose[at + 5]));
  }

  /** Gives a slot the part that it should show, at that part's own place. */
  private dress(joint: Joint, at: number): void {
    const { skins } = this.source!;
    const { node, skin, wanted } = joint;
    const part = skins[skin]?.[node.name]?.[wanted] ?? skins.default?.[node.name]?.[wanted] ?? null;
    if (part === joint.shown) return;
    joint.shown = part;
    joint.sprite!.picture = part?.picture ?? '';
    const { x = 0, y = 0, angle = 0, scale = 1 } = part ?? {};
    this.rest.set([x, y, angle, scale, scale], at);
    Object.assign(node, { x, y, angle, scale });
  }

  // --- the model ---

  private begin(): void {
    if (!this.source) return;
    this.build();
    if (this.defaultAnimation && !this.playing(0)) this.set(0, this.defaultAnimation, true);
  }

  private joint(name: string): Joint | undefined {
    this.build();
    return this.joints[this.byName.get(name) ?? -1];
  }

  private build(): void {
    if (!this.source || !this.node || this.joints.length) return;
    const { bones, slots, animations } = this.source;
    const moving = new Set(
      Object.values(animations).flatMap((clip) => clip.tracks.map((track) => track.path)),
    );
    this.rest = new Float64Array((bones.length + slots.length) * stride);
    this.pose = new Float64Array(this.rest.length);
    for (const { name, parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } of bones) {
      const { node } = this.join(name, parent, moving.has(name));
      this.rest.set([x, y, angle, scaleX, scaleY, 255], (this.joints.length - 1) * stride);
      Object.assign(node, { x, y, angle, scaleX, scaleY });
    }
    slots.forEach(({ name, bone, show = name, additive = false }, i) => {
      const joint = this.join(name, bone, moving.has(name));
      this.rest.set([0, 0, 0, 1, 1, 255], (this.joints.length - 1) * stride);
      joint.part = show;
      joint.sprite = joint.node.addComponent(Sprite);
      joint.sprite.additive = additive;
      // All below 0: what the game puts on a bone lies on top.
      const order = i - slots.length;
      for (let at = joint.node; at !== this.node; at = at.parent!) at.zIndex = Math.min(at.zIndex, order);
    });
    this.takePose();
  }

  private join(name: string, parent: string | undefined, moves: boolean): Joint {
    const node = new Node(name);
    const above = parent === undefined ? undefined : this.joints[this.byName.get(parent) ?? -1];
    (above?.node ?? this.node).add(node);
    this.byName.set(name, this.joints.length);
    const joint = { node, sprite: null, skin: this.skinName, part: '', shown: null, wanted: '', moves };
    this.joints.push(joint);
    return joint;
  }

  private takeApart(): void {
    for (const { node } of this.joints) node.destroy();
    this.joints = [];
    this.byName.clear();
    this.known.clear();
    this.lanes = [];
  }
}

register('Skeleton', Skeleton);
