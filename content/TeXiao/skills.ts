import { part } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { shield } from 'client/Script/game/war/shield';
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
  /** Holds off planes and shots. */
  ef_skill_shield: (name) => {
    const made = effect(name, { length: 0.8, size: 220, loop: true }, [bubble(1)]);
    // Shots end at it as they do at the plane.
    made.group = collisionGroups.indexOf('player');
    made.addComponent(part(shield, { trigger: true, type: ShapeType.Sphere, radius: 110 }));
    return made;
  },
  /** The plane is repaired. */
  ef_skill_1009: (name) =>
    effect(name, { length: 0.9, size: 220 }, [
      { picture: 'glow/mint', scale: [2, 5, 5], opacity: [0, 170, 0] },
      ring(0, 'green', 1.1),
      ring(0.2, 'green', 1.1),
      ring(0.4, 'green', 1.1),
    ]),
  /** Guns that fire faster. */
  ef_skill_1011: (name) =>
    effect(name, { length: 0.6, size: 200, loop: true }, [
      { picture: 'ring/gold', scale: [1.1, 0.5], opacity: [0, 200, 0] },
      { picture: 'glow/gold', scale: [2.4, 2.8, 2.4], opacity: [60, 100, 60] },
    ]),
  /** Around the button of a skill that can be bought. */
  skill_ready: (name) =>
    effect(name, { length: 1.2, loop: true }, [
      { picture: 'ring/white', scale: [0.7, 0.76, 0.7], opacity: [90, 220, 90] },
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
