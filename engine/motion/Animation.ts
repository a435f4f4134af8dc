import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { director, type Motion } from '../time/Director';
import type { Clip, ClipEvent, Track } from './Clip';
import { Curve } from './Curve';

/** A clip as it plays. */
export interface AnimationState {
  clip: Clip;
  speed: number;
  /** Seconds into the clip; may be set. */
  time: number;
}

type Fields = Record<string, unknown>;
type Setter = (node: Node, curve: Curve, state: AnimationState) => void;

/**
 * What most tracks change. Hundreds do in each frame of a battle: a number that is handed on, or set through a field
 * of any name, would become an object.
 */
const setters: Record<string, Setter | undefined> = {
  x: (node, curve, { time }) => void (node.x = curve.numberAt(time)),
  y: (node, curve, { time }) => void (node.y = curve.numberAt(time)),
  angle: (node, curve, { time }) => void (node.angle = curve.numberAt(time)),
  scale: (node, curve, { time }) => void (node.scale = curve.numberAt(time)),
  scaleX: (node, curve, { time }) => void (node.scaleX = curve.numberAt(time)),
  scaleY: (node, curve, { time }) => void (node.scaleY = curve.numberAt(time)),
  opacity: (node, curve, { time }) => void (node.opacity = curve.numberAt(time)),
};

/** A track and what it changes. */
interface Lead {
  track: Track;
  curve: Curve;
  node: Node | null;
  target: Fields | null;
  field: string;
  set: Setter | undefined;
}

/** Plays clips on its node and what lies below it. Its node emits "finished" (clip name) on a natural end only. */
export class Animation extends Component implements Motion {
  clips: Clip[] = [];
  /** Name of the clip that `play()` and `playOnLoad` take; else the first one. */
  defaultClip = '';
  playOnLoad = false;

  /** What plays, or has played last. */
  state: AnimationState | null = null;

  /** Of the clip, in seconds. */
  private length = 0;
  private going = false;
  private paused = false;
  private leads: Lead[] = [];
  private readonly known = new Map<Clip, Lead[]>();
  /** Not yet moved on since `play`. */
  private fresh = false;
  /** Counts what `play` and `stop` have begun or ended: events and listeners may call them. */
  private turn = 0;

  override onLoad(): void {
    if (this.playOnLoad && !this.state) this.play();
  }

  override onDestroy(): void {
    this.stop();
  }

  /** Adds a clip, in place of one with the same name. */
  addClip(clip: Clip, name = clip.name): void {
    this.removeClip(name);
    this.clips.push(name === clip.name ? clip : { ...clip, name });
  }

  removeClip(name: string): void {
    const clip = this.clipNamed(name);
    if (!clip) return;
    this.clips = this.clips.filter((c) => c !== clip);
    this.known.delete(clip);
  }

  private clipNamed(name: string): Clip | undefined {
    return this.clips.find((clip) => clip.name === name);
  }

  /** Plays from the start, at once in place of what plays. Before the node is in the scene, it goes on when it arrives. */
  play(name = this.defaultClip): AnimationState | null {
    const clip = name ? this.clipNamed(name) : this.clips[0];
    if (!clip) return null;
    this.turn++;
    const state = (this.state ??= { clip, speed: 1, time: 0 });
    state.clip = clip;
    state.speed = 1;
    state.time = 0;
    this.length = clip.length;
    this.leads = this.leadsOf(clip);
    this.going = true;
    this.paused = false;
    this.fresh = true;
    director.stop(this);
    director.play(this);
    this.aim();
    this.show();
    return this.state;
  }

  get playing(): boolean {
    return this.going && !this.paused;
  }

  /** Leaves everything where it is; there is no "finished". */
  stop(): void {
    this.turn++;
    this.going = false;
    director.stop(this);
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  step(dt: number): boolean {
    const { state, turn } = this;
    if (!state || !this.going) return false;
    if (this.paused || !this.running) return true;
    const { clip } = state;
    const { length } = this;
    const before = state.time;
    const eventsFrom = this.fresh ? -1 : before;
    // Nodes may have joined between the call and now.
    if (this.fresh) this.aim();
    this.fresh = false;
    const after = before + dt * state.speed;
    const ends = after >= length - 1e-9;
    if (!ends) state.time = after;
    else state.time = clip.loop && length > 0 ? Math.max(0, after - length) % length : length;
    this.show();
    if (clip.events) {
      const { time } = state;
      this.callEvents(clip.events, eventsFrom, ends ? Infinity : time);
      if (ends && clip.loop && this.turn === turn) this.callEvents(clip.events, -1, time);
    }
    if (this.turn !== turn) return this.going;
    if (ends && !clip.loop) {
      this.going = false;
      this.node.emit('finished', clip.name);
    }
    return this.going;
  }

  private show(): void {
    const state = this.state!;
    for (const { set, node, curve, target, field } of this.leads) {
      if (!target) continue;
      if (set) set(node!, curve, state);
      else target[field] = curve.at(state.time);
    }
  }

  /** Calls what lies after one time and up to another. */
  private callEvents(events: readonly ClipEvent[], from: number, to: number): void {
    const { turn } = this;
    for (const { time, operation, args } of events) {
      if (time <= from || time > to) continue;
      for (const component of this.node.components) {
        const operate = (component as unknown as Fields)[operation];
        if (typeof operate === 'function') operate.apply(component, args ?? []);
        if (this.turn !== turn) return;
      }
    }
  }

  private leadsOf(clip: Clip): Lead[] {
    let leads = this.known.get(clip);
    if (!leads) {
      leads = clip.tracks.map((track) => ({
        track,
        curve: Curve.of(track),
        node: null,
        target: null,
        field: track.property.slice(track.property.indexOf('.') + 1),
        set: setters[track.property],
      }));
      this.known.set(clip, leads);
    }
    return leads;
  }

  /** Finds what the tracks change, where that is unknown or has left the node since. */
  private aim(): void {
    if (!this.node) return;
    for (const lead of this.leads) {
      if (lead.target && lead.node && this.node.contains(lead.node)) continue;
      const { path, property } = lead.track;
      lead.node = path ? this.node.find(path) : this.node;
      const dot = property.indexOf('.');
      const target = dot < 0 ? lead.node : lead.node?.getComponent(property.slice(0, dot));
      lead.target = (target ?? null) as Fields | null;
    }
  }
}

register('Animation', Animation);
