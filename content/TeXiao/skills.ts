import { family } from 'content/families';
import { effect, type Layer } from './effect';

const ring = (from: number, color: string, to: number): Layer => ({
  picture: `ring/${color}`,
  from,
  to: from + 0.5,
  scale: [0.1, to],
  opacity: [255, 0],
  easing: 'quadOut',
});

const bubble = (scale: number): Layer => ({
  picture: 'shield',
  scale: [scale, scale * 1.04, scale],
  opacity: [200, 255, 200],
});

const looks: Record<string, (name: string) => ReturnType<typeof effect>> = {
  /** Around whoever can't be hurt, until it is taken away. */
  ef_skill_Invincible: (name) => effect(name, { length: 0.8, size: 220, loop: true }, [bubble(0.75)]),
  ef_skill_1009: (name) => effect(name, { length: 0.8, size: 220, loop: true }, [bubble(1)]),
  /** Guns that fire faster. */
  ef_skill_1011: (name) =>
    effect(name, { length: 0.6, size: 200, loop: true }, [
      { picture: 'ring/gold', scale: [1.1, 0.5], opacity: [0, 200, 0] },
      { picture: 'glow/gold', scale: [2.4, 2.8, 2.4], opacity: [120, 180, 120] },
    ]),
  /** The wave of a bomb that reaches all of the screen. */
  ef_skill_5002: (name) =>
    effect(name, { length: 0.7, size: 236 }, [
      { picture: 'beam/orange', to: 0.2, scale: [2, 9], opacity: [255, 0] },
      ring(0, 'white', 10),
      ring(0.12, 'gold', 8),
    ]),
};

/** What shows a skill at work. */
export const skills = family(
  '',
  () => Object.keys(looks),
  (name) => looks[name](name),
);
