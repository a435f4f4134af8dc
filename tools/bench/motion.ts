/*
 * Times one step of the engine while 300 nodes each play a looping clip, an endless tween and a
 * particle system at once.
 */
import {
  Animation,
  director,
  Node,
  node,
  part,
  Particles,
  tween,
  type Clip,
  type ParticleData,
} from 'engine';
import { median, type Bench } from './Bench';

const step = () => director.step(1 / 60);

/**
 * Nine keys, half a second apart, with y a quarter turn ahead: it starts at (0, 200), is at (200,
 * 0) after one second, and ends where it began, so the loop does not jump.
 */
const circle: Clip = {
  name: 'circle',
  length: 4,
  loop: true,
  tracks: ['x', 'y'].map((property, i) => ({
    path: '',
    property,
    smooth: true,
    keys: Array.from({ length: 9 }, (_, k) => [k / 2, 200 * Math.sin(((k + 2 * i) * Math.PI) / 4)] as const),
  })),
};

const sparks: ParticleData = {
  picture: 'sparks',
  rate: 30,
  life: [0.6, 1],
  speed: [100, 300],
  spread: 180,
  gravity: 400,
  startSize: 20,
  endSize: 2,
  startColor: 0xffffff,
  endColor: 0xff6000,
  endOpacity: 0,
};

export const bench: Bench = () => {
  const root = new Node('root');
  director.run(root);
  for (let i = 0; i < 300; i++) {
    const animation = part(Animation, { clips: [circle], playOnLoad: true });
    const plane = root.add(node('plane', { with: [animation, part(Particles, { data: sparks })] }));
    tween(plane).by(1, { angle: 360 }, 'sineInOut').forever().start();
  }
  // Five seconds, longer than the clip and a spark's longest life.
  for (let i = 0; i < 300; i++) step();
  return [
    {
      what: '300 clips, tweens and particle systems, one step',
      value: median(300, step),
      unit: 'ms',
      limit: 2,
    },
  ];
};
