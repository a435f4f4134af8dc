import { Component, part, type ParticleData, plain, register } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { shotOrder } from 'client/Script/game/war/Bullet';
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

/** Rises from the plane; whoever shows it says which picture it is. */
const sign: Layer = {
  ...{ name: 'sign', picture: plain, way: [[0, 40], [0, 190], [0, 210], [0, 216]] }, // prettier-ignore
  ...{ scale: [0.6, 2, 1.55, 1.5, 1.5, 1.2], opacity: [255, 255, 255, 255, 0] },
  look: { width: 120, height: 120 },
};

/** What is left of a bubble. */
const splinters: ParticleData = {
  picture: 'TeXiao/splinter',
  burst: 26,
  duration: 0.05,
  life: [0.35, 0.8],
  speed: [160, 620],
  spread: 180,
  area: [170, 170],
  drag: 0.75,
  gravity: 260,
  startSize: [16, 42],
  endSize: 8,
  startOpacity: 240,
  endOpacity: 0,
  turn: [0, 360],
  spin: [-540, 540],
};

/** What a wave tears along. */
const torn: ParticleData = { ...splinters, burst: 70, speed: [600, 2100], life: [0.5, 1], area: [60, 60] };

/** Keeps an effect over the player's plane. */
class OverPlayer extends Component {
  override onEnable(): void {
    this.update();
  }
  override update(): void {
    const plane = battleScreen()?.player;
    if (plane) this.node.setPosition(plane.x, plane.y);
  }
}
register('OverPlayer', OverPlayer);

const looks: Record<string, (name: string) => ReturnType<typeof effect>> = {
  /** Over a bubble that is about to end. */
  ef_shield_cracks: (name) =>
    effect(name, { length: 0.5, size: 220 }, [
      { picture: 'crack/0', to: 0.2, scale: [0.95, 0.98, 0.95], opacity: [255, 200, 255] },
      { picture: 'crack/1', from: 0.2, scale: [0.98, 0.95, 1.02], opacity: [255, 170, 255, 200, 255] },
      { picture: 'glow/cyan', from: 0.2, scale: [1, 4.2], opacity: [0, 200] },
    ]),
  /** A bubble bursts. */
  ef_shield_break: (name) =>
    effect(name, { length: 0.8, size: 220, sparks: splinters }, [
      { picture: 'beam/cyan', to: 0.18, scale: [1.2, 3], opacity: [255, 0] },
      { picture: 'crack/1', to: 0.14, scale: [0.98, 1.3], opacity: [255, 0] },
      ring(0, 'white', 2),
      ring(0.06, 'white', 1.4),
    ]),
  /** A pickup is caught: light all round the plane. */
  pickup_caught: (name) => {
    const made = effect(name, { length: 0.95 }, [
      { picture: 'glow/gold', to: 0.5, scale: [2.5, 8], opacity: [240, 0] },
      ring(0, 'white', 3),
      ring(0.1, 'gold', 2.4),
      {
        ...{ picture: 'beam/gold', way: [[0, 40], [0, 190], [0, 210], [0, 216]], turn: [0, 60] }, // prettier-ignore
        ...{ scale: [0.5, 1.6, 1.4, 0.8], opacity: [0, 255, 200, 0] },
      },
    ]);
    made.addComponent(new OverPlayer());
    return made;
  },
  /** The player uses a skill: a push that throws light all round. */
  skill_cast: (name) => {
    const made = effect(name, { length: 0.95, shakes: [[0, 12, 0.28]] }, [
      { picture: 'beam/snow', to: 0.2, scale: [1.5, 3.5], opacity: [210, 0] },
      { picture: 'glow/cyan', to: 0.5, scale: [3, 13], opacity: [230, 0], easing: 'quadOut' },
      ring(0, 'white', 7),
      ring(0.08, 'gold', 5),
    ]);
    made.addComponent(new OverPlayer());
    return made;
  },
  /** The sign of the skill that is used, or of the pickup. */
  skill_sign: (name) => {
    const made = effect(name, { length: 0.95 }, [sign]);
    made.zIndex = shotOrder.sign;
    made.addComponent(new OverPlayer());
    return made;
  },
  /** On whoever is caught by a blast. */
  blast_hit: (name) =>
    effect(name, { length: 0.35, size: 120 }, [
      { picture: 'beam/gold', scale: [0.8, 2.2], opacity: [255, 0] },
      { picture: 'hit/snow_0', scale: [1.4, 3], opacity: [255, 0] },
    ]),
  /** Around whoever can't be hurt, until it is taken away. */
  ef_skill_Invincible: (name) => effect(name, { length: 0.8, size: 220, loop: true }, [bubble(0.95)]),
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
      { picture: 'glow/mint', scale: [2, 8, 8], opacity: [0, 240, 0] },
      ring(0, 'green', 2.6),
      ring(0.2, 'green', 2.1),
      ring(0.4, 'green', 1.6),
    ]),
  /** Guns that fire faster. */
  ef_skill_1011: (name) =>
    effect(name, { length: 0.6, size: 200, loop: true }, [
      { picture: 'ring/gold', scale: [1.5, 0.5], opacity: [0, 255, 0] },
      { picture: 'glow/gold', scale: [2.8, 3.4, 2.8], opacity: [110, 190, 110] },
    ]),
  /** Around the button of a skill that can be bought. */
  skill_ready: (name) =>
    effect(name, { length: 1.2, loop: true }, [
      { picture: 'ring/white', scale: [0.7, 0.76, 0.7], opacity: [90, 220, 90] },
    ]),
  /** The wave of a bomb that reaches all of the screen. */
  ef_skill_5002: (name) =>
    effect(name, { length: 1.1, size: 236, sparks: torn, shakes: [[0, 22, 0.5]] }, [
      { picture: plain, to: 0.22, opacity: [150, 0], look: { width: 4800, height: 4800 } },
      { picture: 'glow/cyan', to: 0.6, scale: [8, 34], opacity: [255, 0], easing: 'quadOut' },
      { picture: 'beam/snow', to: 0.45, scale: [2, 12], opacity: [255, 255, 0], easing: 'quadOut' },
      ring(0, 'white', 14),
      ring(0.08, 'gold', 12),
      ring(0.18, 'white', 11),
      ring(0.32, 'white', 9),
    ]),
};

/** What shows a skill at work. */
export const skills = family(
  '',
  () => Object.keys(looks),
  (name) => looks[name](name),
);
