import {
  Animation,
  type Clip,
  Component,
  director,
  type EasingName,
  type Key,
  type Node,
  node,
  part,
  type ParticleData,
  Particles,
  plain,
  register,
  screen,
  type Sprite,
  sprite,
  type Track,
} from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';

/** From one value to the next, evenly over the time that a layer shows. */
type Course = readonly number[];

/** A picture of an effect and what becomes of it. */
export interface Layer {
  name?: string;
  /** One picture, or those that it goes through. */
  picture: string | readonly string[];
  /** When it shows, in seconds; by default all the time. */
  from?: number;
  to?: number;
  x?: number;
  y?: number;
  angle?: number;
  scale?: Course;
  opacity?: Course;
  turn?: Course;
  /** Places that it flies through, in a smooth curve. */
  way?: readonly (readonly [x: number, y: number])[];
  /** What it leaves in the air behind it. */
  trail?: ParticleData;
  easing?: EasingName;
  look?: Partial<
    Pick<Sprite, 'kind' | 'additive'> & Pick<Node, 'width' | 'height' | 'anchorX' | 'color' | 'scale'>
  >;
}

export interface EffectProps {
  /** Seconds. */
  length: number;
  /** How large it looks: whoever shows it on a plane scales it by this. */
  size?: number;
  /** Plays on until its node is taken away. */
  loop?: boolean;
  sparks?: ParticleData | readonly ParticleData[];
  /** Sparks that fly later. */
  later?: { from: number; sparks: ParticleData };
  /** When the whole picture trembles, how far at first, and for how many seconds. */
  shakes?: readonly (readonly [at: number, reach: number, seconds: number])[];
  /** When time slows down, to which share of its speed, and for how many real seconds. */
  slow?: readonly [at: number, share: number, seconds: number];
}

/** Its clip lets the picture tremble, or time slow down. */
class Impact extends Component {
  shake(reach: number, seconds: number): void {
    screen.shake(reach, seconds);
  }
  slow(share: number, seconds: number): void {
    director.slow(share, seconds);
  }
}
register('Impact', Impact);

/** What leaves a trail hangs below the node that does so: the trail lies under it. */
const inTrail = 'body';

const texture = (name: string) => (name === plain ? plain : `TeXiao/${name}`);

function keysOf(values: readonly Key[1][], from: number, to: number, easing?: EasingName): Key[] {
  const step = (to - from) / Math.max(1, values.length - 1);
  return values.map((value, i) => [from + i * step, value, easing]);
}

function tracksOf(layer: Layer, place: string, length: number): Track[] {
  const { picture, from = 0, to = length, easing } = layer;
  const path = layer.trail ? `${place}/${inTrail}` : place;
  const tracks: Track[] = (['scale', 'opacity', 'turn'] as const).flatMap((field) => {
    const course = layer[field];
    const property = field === 'turn' ? 'angle' : field;
    return course ? [{ path, property, keys: keysOf(course, from, to, easing) }] : [];
  });
  layer.way?.[0].forEach((_, axis) => {
    const places = layer.way!.map((place) => place[axis]);
    tracks.push({ path: place, property: 'xy'[axis], keys: keysOf(places, from, to), smooth: true });
  });
  if (typeof picture !== 'string') {
    // Each picture stays for the same time, the last one to the end.
    const step = (to - from) / picture.length;
    const keys = picture.map((name, i): Key => [from + i * step, texture(name)]);
    tracks.push({ path, property: 'Sprite.picture', keys });
  }
  if (from > 0 || to < length) tracks.push(shown(place, from, to));
  return tracks;
}

function shown(path: string, from: number, to: number): Track {
  const keys: Key[] = [
    [0, from === 0],
    [from, true],
    [to, false],
  ];
  return { path, property: 'active', keys: from > 0 ? keys : keys.slice(1) };
}

/** The clip of each effect is written once, however many nodes play it. */
const clips = new Map<string, Clip>();

/** Layers that move together, once, and then go back to their pool. */
export function effect(name: string, props: EffectProps, layers: readonly Layer[]): Node {
  const { length, size = 0, loop = false, sparks, later, shakes = [], slow } = props;
  const pathOf = (layer: Layer, i: number) => layer.name ?? `layer${i}`;
  let clip = clips.get(name);
  if (!clip) {
    const tracks = layers.flatMap((layer, i) => tracksOf(layer, pathOf(layer, i), length));
    if (later) tracks.push(shown('later', later.from, length));
    const events = shakes.map(([time, ...args]) => ({ time, operation: 'shake', args }));
    if (slow) events.push({ time: slow[0], operation: 'slow', args: [slow[1], slow[2]] });
    clips.set(name, (clip = { name: 'play', length, loop, tracks, events }));
  }
  const motion = part(Animation, { clips: [clip], playOnLoad: loop });
  const made = node(
    name,
    { width: size, height: size, with: loop ? [motion] : [motion, part(EffectAutoPlay)] },
    layers.map((layer, i) => {
      const { picture, x = 0, y = 0, angle = 0, look, trail } = layer;
      const first = typeof picture === 'string' ? picture : picture[0];
      const own = { picture: texture(first), angle, ...look };
      if (!trail) return sprite(pathOf(layer, i), { ...own, x, y });
      return node(pathOf(layer, i), { x, y, with: [part(Particles, { data: trail })] }, [
        sprite(inTrail, own),
      ]);
    }),
  );
  for (const data of [sparks ?? []].flat()) made.add(node('sparks', { with: [part(Particles, { data })] }));
  if (later) made.add(node('later', { with: [part(Particles, { data: later.sparks })] }));
  if (shakes.length || slow) made.addComponent(new Impact());
  return made;
}
