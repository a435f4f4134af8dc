import { type Node, part, plain, prefab } from 'engine';
import { family } from 'content/families';
import { Sized } from 'content/YuZhiTi/Sized';
import { effect, type Layer } from './effect';

/** The colours in which shots, flashes and hits are drawn. */
type Ink = 'cyan' | 'gold' | 'mint' | 'azure' | 'lilac' | 'snow' | 'magenta' | 'orange' | 'violet';

const glow = (ink: Ink, scale: number): Layer => ({
  picture: `glow/${ink}`,
  opacity: [190, 0],
  look: { scale },
});

/** The better the weapon that shows the effect, the larger it is. */
function sized(made: Node): Node {
  made.addComponent(part(Sized, { shown: made.name }));
  return made;
}

/** The bullet turns and sizes its sparks, which have this name, at random. */
const sparks = 'hit_normal';

/** What a shot leaves where it hits: its colour and how large. */
const hitLooks: Record<string, [ink: Ink, size: number]> = {
  hit_normal_1_1: ['cyan', 1],
  hit_normal_1_2: ['azure', 1.1],
  hit_normal_1_3: ['snow', 1],
  hit_normal_1_4: ['mint', 1],
  hit_normal_1_5: ['cyan', 1.25],
  hit_normal_1_6: ['azure', 1.1],
  hit_normal_1_7: ['snow', 1.6],
  hit_normal_2_1: ['azure', 1.25],
  hit_normal_2_2: ['azure', 1.25],
  hit_laser_1: ['cyan', 1.1],
  hit_skill_1001: ['gold', 2.3],
  hit_missile_1: ['azure', 2],
  hit_enemy_1: ['magenta', 1.3],
  hit_enemy_2: ['orange', 1.9],
};

export const hits = family(
  '',
  () => Object.keys(hitLooks),
  (name) => {
    const [ink, size] = hitLooks[name];
    return sized(
      effect(name, { length: 0.2, size: 60 }, [
        glow(ink, 1.1 * size),
        { name: sparks, picture: [`hit/${ink}_0`, `hit/${ink}_1`, `hit/${ink}_2`] },
      ]),
    );
  },
);

/** Enemy shots go out when their boss does: each leaves a glint that rises and fades. */
export const shotOut = prefab('shot_out', () =>
  effect('shot_out', { length: 0.45 }, [
    { picture: 'glow/snow', scale: [1.3, 0.3], opacity: [255, 0] },
    { picture: 'spark/white', scale: [1, 0.2], opacity: [255, 0], way: [[0, 0], [0, 20], [0, 70]] }, // prettier-ignore
  ]),
);

/** A shot of the player meets armour that holds: no glow, but sparks that fly off to both sides. */
export const shotGlances = prefab('shot_glances', () =>
  effect('shot_glances', { length: 0.24 }, [
    { picture: 'hit/snow_0', scale: [0.9, 0.5], opacity: [255, 0] },
    ...[-1, 1].map((side): Layer => ({
      picture: 'spark/gold',
      angle: side * 55,
      scale: [1.5, 0.6],
      opacity: [255, 255, 0],
      way: [[0, 0], [side * 34, -14], [side * 58, -44]], // prettier-ignore
    })),
  ]),
);

/** Muzzle flashes by colour, size, and the distance between two; they point right. */
const flashLooks: Record<string, [ink: Ink, size: number, apart?: number]> = {
  fire_normal_1_1: ['cyan', 1.3],
  fire_normal_1_2: ['snow', 1.1],
  fire_normal_1_3: ['azure', 1.8],
  fire_normal_2_1: ['snow', 1.35, 24],
  fire_skill_1001: ['gold', 2],
  fire_skill_1012: ['lilac', 1.7],
  fire_skill_1013: ['mint', 1.7],
};

export const flashes = family(
  '',
  () => Object.keys(flashLooks),
  (name) => {
    const [ink, size, apart = 0] = flashLooks[name];
    const flash = (y: number): Layer => ({
      ...{ picture: `muzzle/${ink}`, x: 8 * size, y, angle: -90 },
      scale: [0.7 * size, size, 0.8 * size],
      opacity: [255, 220, 0],
    });
    const light: Layer = { picture: `glow/${ink}`, x: 6, scale: [0.6 * size, size], opacity: [150, 0] };
    const flames = apart ? [flash(apart / 2), flash(-apart / 2)] : [flash(0)];
    return sized(effect(name, { length: 0.1 }, [light, ...flames]));
  },
);

/** What gathers at a muzzle before a beam or a rocket leaves it, and shows where that will go. */
const chargeLooks: Record<string, [ink: Ink, seconds: number, width?: number]> = {
  fire_laser_2_1001: ['magenta', 2, 14],
  fire_laser_3_1001: ['magenta', 1, 10],
  fire_laser_5_1001: ['orange', 1, 12],
  fire_laser_6_1001: ['magenta', 1, 22],
  fire_rocket_15: ['orange', 3, 12],
  fire_laser_5_7001: ['gold', 1],
  fire_skill_1003: ['cyan', 1],
  fire_skill_1014: ['gold', 1],
  fire_skill_1016: ['mint', 1],
};

export const charges = family(
  '',
  () => Object.keys(chargeLooks),
  (name) => {
    const [ink, length, width = 0] = chargeLooks[name];
    const blinks = Array.from({ length: Math.round(length * 4) }, (_, i) => (i % 2 ? 150 : 50));
    const colors: Partial<Record<Ink, number>> = { orange: 0xff7a1a };
    const line: Layer = {
      picture: plain,
      opacity: [0, ...blinks],
      look: { width: 2400, height: width, anchorX: 0, color: colors[ink] ?? 0xff2c8e },
    };
    const ball: Layer = { picture: `beam/${ink}`, scale: [0.2, 0.7, 1.1], opacity: [120, 255, 255] };
    return effect(name, { length }, width ? [line, ball] : [ball]);
  },
);
