import { part, type ParticleData, plain } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { upEffect } from 'client/Script/game/war/upEffect';
import { family } from 'content/families';
import { Spectacle } from 'content/YuZhiTi/Receding';
import { agonyOf } from './agony';
import { effect, type Layer } from './effect';
import { FireLimit } from './FireLimit';

type Size = 'medium' | 'big';

/** Seconds that a ball of fire lasts, and how broad its fire gets. */
const balls: Record<Size, { seconds: number; width: number }> = {
  medium: { seconds: 0.6, width: 152 },
  big: { seconds: 0.75, width: 236 },
};

const frames = (size: Size) => Array.from({ length: 8 }, (_, i) => `boom/${size}_${i}`);

/** One ball of fire, from its flash to its smoke. */
const ball = (size: Size, from = 0, x = 0, y = 0): Layer => ({
  picture: frames(size),
  from,
  to: from + balls[size].seconds,
  x,
  y,
});

const light = (scale: number, from = 0): Layer => ({
  picture: 'beam/orange',
  from,
  to: from + 0.16,
  scale: [scale * 0.5, scale],
  opacity: [255, 0],
});

const wave = (to: number, from = 0, color = 'gold'): Layer => ({
  picture: `ring/${color}`,
  from,
  to: from + 0.4,
  scale: [0.2, to],
  opacity: [220, 0],
  easing: 'quadOut',
});

const scraps: ParticleData = {
  picture: 'TeXiao/ember',
  burst: 12,
  duration: 0.05,
  life: [0.25, 0.55],
  speed: [220, 620],
  spread: 180,
  drag: 0.8,
  startSize: [22, 46],
  endSize: 6,
  endOpacity: 0,
  aligned: true,
};

/** Embers that are thrown up, and come down as rain. */
const rain = (burst: number, speed: number): ParticleData => ({
  ...scraps,
  burst,
  life: [0.9, 2.3],
  speed: [speed * 0.2, speed * 1.3],
  angle: 90,
  spread: 130,
  gravity: speed * 0.8,
  drag: 0.72,
  startSize: [44, 100],
  endSize: 14,
  endOpacity: 160,
  endColor: 0xffb060,
});

/** Flames that a falling piece draws behind it. */
const burning = {
  picture: 'TeXiao/glow/orange',
  rate: 70,
  life: [0.3, 0.55],
  speed: [0, 30],
  spread: 180,
  endColor: 0xc03010,
  endOpacity: 0,
  trailing: true,
} as const;

/** Small pieces, which leave no trail. */
const chips: ParticleData = {
  picture: 'TeXiao/scrap/1',
  burst: 6,
  duration: 0.05,
  life: [0.5, 1],
  speed: [160, 460],
  angle: 90,
  spread: 170,
  gravity: 420,
  drag: 0.5,
  startSize: [46, 76],
  endSize: 20,
  turn: [0, 360],
  spin: [-700, 700],
};

/** Burning pieces that fly off in arcs: the first ones up, the others to the sides and down. */
const pieces = (count: number, reach: number, size: number, from: number, seconds: number): Layer[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = 1.3 + i * 2.4;
    const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.8];
    const long = 0.8 + ((i * 0.618) % 1) * 0.4;
    return {
      picture: `scrap/${i % 3}`,
      ...{ from, to: from + seconds * long },
      way: [
        [x * 0.1, y * 0.1],
        [x * 0.62, y * 0.66 + reach * 0.1],
        [x * 0.95, y * 0.86 - reach * 0.06],
        [x * 1.15, y * 0.9 - reach * 0.5],
      ],
      scale: [size, size * 0.9, size * 0.45],
      turn: [0, (i % 2 ? 1 : -1) * (500 + 90 * i)],
      opacity: [255, 255, 255, 255, 0],
      trail: { ...burning, startSize: [70 * size, 96 * size], endSize: 24 * size, duration: seconds * 0.75 },
    };
  });

/** A wreck that breaks up: balls of fire one after another, in places that stay the same. */
function chain(count: number, radius: number, every: number): Layer[] {
  return Array.from({ length: count }, (_, i) => {
    const angle = i * 2.4;
    const reach = radius * Math.sqrt((i + 0.5) / count);
    return ball(i % 3 ? 'medium' : 'big', i * every, reach * Math.cos(angle), reach * Math.sin(angle) * 0.7);
  });
}

/** Ends of bosses: balls of fire, and how far they lie apart. */
const wrecks: Record<string, [count: number, radius: number]> = {
  ef_plane_die_boss_201: [7, 130],
  dieBoss1: [12, 260],
  dieBoss2: [12, 240],
  dieBoss3: [14, 280],
  dieBoss4: [10, 220],
  dieBoss5: [14, 260],
  dieBoss6: [14, 260],
  dieBoss7: [30, 320],
  dieBoss8: [18, 320],
};

/** The white light of a boss's end. It covers the ground and the enemies, not the player and the shots. */
const flash = (from: number): Layer => ({
  picture: plain,
  from,
  to: from + 0.25,
  opacity: [255, 150, 60, 0],
  look: { width: 4800, height: 6400 },
});

/** All that is left goes up at once. */
function finale(at: number, radius: number): Layer[] {
  const near = radius * 0.5;
  const late = (delay: number, x: number, y: number) => ball('big', at + delay, x * near, y * near);
  return [
    flash(at),
    ...pieces(9, radius * 1.7, radius / 170, at, 1.25),
    late(0.22, -1.1, -0.5),
    late(0.16, 1.1, 0.3),
    late(0.1, -0.5, 0.8),
    late(0.06, 0.5, -0.7),
    // Its smoke thins out early: it would hide the sky.
    { ...ball('big', at), scale: [radius / 130, radius / 95], opacity: [255, 255, 255, 170, 0] },
    wave(radius / 42, at, 'white'),
    { ...wave(radius / 26, at + 0.3), to: at + 0.9 },
  ];
}

function wreck(name: string) {
  const [count, radius] = wrecks[name];
  const isGreat = name.startsWith('dieBoss');
  const last = isGreat ? agonyOf(name) : 0;
  const end = finale(last, radius);
  const made = effect(
    name,
    {
      ...{ length: last + 2.4, size: radius * 2, sparks: scraps },
      later: { from: last, sparks: rain(110, radius * 3) },
      shakes: [...(isGreat ? [[0, 5, last] as const] : []), [last, 16, 0.7]],
      slow: isGreat ? [last + 0.12, 0.3, 0.9] : undefined,
    },
    isGreat ? [...chain(count, radius, last / count), ...end] : [...end, ...chain(count, radius * 1.3, 0.13)],
  );
  made.addComponent(new Spectacle());
  return made;
}

const single: Record<string, (name: string) => ReturnType<typeof effect>> = {
  ef_plane_die_1: (name) =>
    effect(name, { length: 0.6, size: 152, sparks: scraps }, [light(1.6), ball('medium')]),
  ef_plane_die_2: (name) =>
    effect(name, { length: 1.1, size: 236, sparks: [chips, rain(22, 520)], shakes: [[0, 4, 0.16]] }, [
      light(3),
      ball('big'),
      wave(1.9),
      wave(1.3, 0.08, 'white'),
    ]),
  /** Blasts of skills: drawn for a radius of 100. The fire goes before its smoke could hide what flies there. */
  plane_die_effect: (name) => {
    const sized = (size: number) => ({ look: { width: size, height: size } });
    const made = effect(name, { length: 0.55, size: 200, sparks: scraps }, [
      { ...light(1.6), ...sized(160) },
      {
        picture: frames('big').slice(0, 6),
        scale: [0.6, 0.85, 0.85],
        opacity: [255, 255, 255, 140, 0],
        ...sized(450),
      },
      wave(1.1, 0, 'white'),
    ]);
    const [glow, fire] = made.children;
    const parts = [glow, fire].map((part) => [part, part.width] as const);
    made.addComponent(part(FireLimit, { parts }));
    return made;
  },
  boomBossGunAsh: (name) => ash(name, 'medium'),
  boomBoss1GunAsh: (name) => ash(name, 'big'),
};

/** A part of a boss goes up, and its place burns on. Drawn for a part that is 100 wide. */
function ash(name: string, size: Size) {
  const length = 7;
  const fires = Array.from({ length: 48 }, (_, i) => `blaze/${i % 4}`);
  const made = effect(name, { length, size: 100, sparks: scraps }, [
    { picture: fires, from: 0.2, y: 36, scale: [0.5, 0.75, 0.7, 0.5], opacity: [255, 255, 255, 0] },
    light(2),
    ball(size),
  ]);
  made.getComponent(EffectAutoPlay)!.attachToOwner = true;
  // Bosses fly upside down, and their wings swing; fire burns upwards.
  made.addComponent(part(upEffect, { parentUpTime: 8, dtmax: 6 }));
  return made;
}

/** Whatever blows up. */
export const explosions = family(
  '',
  () => [...Object.keys(single), ...Object.keys(wrecks)],
  (name) => (single[name] ?? wreck)(name),
);
