import { part, type ParticleData } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { upEffect } from 'client/Script/game/war/upEffect';
import { family } from 'content/families';
import { effect, type Layer } from './effect';
import { FireLimit } from './FireLimit';

type Size = 'small' | 'medium' | 'big';

/** Seconds that a ball of fire lasts, and how broad its fire gets. */
const balls: Record<Size, { seconds: number; width: number }> = {
  small: { seconds: 0.45, width: 88 },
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
  picture: 'TeXiao/spark/gold',
  burst: 9,
  duration: 0.05,
  life: [0.25, 0.5],
  speed: [180, 460],
  spread: 180,
  drag: 2,
  startSize: [5, 9],
  endSize: 2,
  endOpacity: 0,
  aligned: true,
};

/** A wreck that breaks up: balls of fire one after another, in places that stay the same. */
function chain(count: number, radius: number, every: number): Layer[] {
  return Array.from({ length: count }, (_, i) => {
    const angle = i * 2.4;
    const reach = radius * Math.sqrt((i + 0.5) / count);
    return ball(i % 3 ? 'medium' : 'big', i * every, reach * Math.cos(angle), reach * Math.sin(angle) * 0.7);
  });
}

/** Ends of bosses: balls of fire, how far they lie apart, seconds from one to the next. */
const wrecks: Record<string, [count: number, radius: number, every: number]> = {
  ef_plane_die_boss_201: [6, 130, 0.12],
  dieBoss1: [12, 260, 0.14],
  dieBoss2: [12, 240, 0.16],
  dieBoss3: [14, 280, 0.13],
  dieBoss4: [10, 220, 0.16],
  dieBoss5: [14, 260, 0.14],
  dieBoss7: [16, 300, 0.12],
  dieBoss8: [18, 320, 0.12],
};

function wreck(name: string) {
  const [count, radius, every] = wrecks[name];
  const last = count * every;
  return effect(name, { length: last + 0.9, size: radius * 2, sparks: scraps }, [
    ...chain(count, radius, every),
    light(4, last),
    ball('big', last),
    wave(radius / 60, last, 'white'),
  ]);
}

const single: Record<string, (name: string) => ReturnType<typeof effect>> = {
  ef_plane_die_1: (name) =>
    effect(name, { length: 0.6, size: 152, sparks: scraps }, [light(1.6), ball('medium')]),
  ef_plane_die_2: (name) =>
    effect(name, { length: 0.75, size: 236, sparks: { ...scraps, burst: 14 } }, [
      light(2.4),
      ball('big'),
      wave(1.7),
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
  hit_missile_1: (name) => effect(name, { length: 0.45, size: 88 }, [light(1), ball('small'), wave(0.7)]),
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
