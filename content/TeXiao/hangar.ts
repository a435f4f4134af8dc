/*
 * Builds short effects out of layers, most of them through effect(), which keeps one clip per name
 * and reuses it for later nodes. A name must therefore stand for one fixed set of layers and be
 * used by no other effect. The verdict is put together by hand instead, because it holds two clips
 * under their own names, and effect() makes a single one called 'play'.
 */
import { Animation, type Clip, node, part, plain, prefab, sprite } from 'engine';
import { listed } from 'content/families';
import { effect, type Layer } from './effect';

const ring = (color: 'gold' | 'white' | 'green', scale: readonly number[]): Layer => ({
  ...{ picture: `ring/${color}`, scale, opacity: [255, 0], easing: 'cubicOut' },
});
/**
 * Three values put the middle one at half time: in a burst of 0.8 seconds the opacity is 200 at
 * 0.4.
 */
const glow = (color: string, scale: readonly number[]): Layer => ({
  ...{ picture: `glow/${color}`, scale, opacity: [255, 200, 0] },
});
/** Glints that fly off in all directions. */
const sparks = (startColor: number, burst: number, speed: number) => ({
  ...{ picture: 'GamePictures/fx/spark', startColor, burst, duration: 0.1, life: [0.4, 0.8] as const },
  ...{ speed: [speed / 2, speed] as const, angle: 90, spread: 180, drag: 1.5 },
  ...{ startSize: [18, 44] as const, endSize: 8, startOpacity: 255, endOpacity: 0 },
});

/**
 * Size drives everything but the length: at 2, 28 sparks fly at 370 to 740, the glow scales 2, 10,
 * 8 and the ring grows from 0.8 to 4.
 */
const burst = (name: string, size: number, color: 'gold' | 'green' = 'gold') =>
  prefab(name, () =>
    effect(name, { length: 0.8, sparks: sparks(0xffe29a, 12 + size * 8, 420 + 160 * size) }, [
      glow(color === 'gold' ? 'gold' : 'mint', [size, size * 5, size * 4]),
      ring(color, [size * 0.4, size * 2]),
    ]),
  );

/** Runs over a figure that has changed. */
const flash = (name: string, color: number) =>
  prefab(name, () =>
    effect(name, { length: 0.5 }, [
      { picture: plain, opacity: [0, 120, 0], look: { width: 772, height: 68, color, additive: true } },
    ]),
  );

/** Carries a new piece to its slot, until it is taken away. */
const flight = prefab('equipUI_fly', () =>
  effect('equipUI_fly', { length: 0.3, loop: true }, [
    { picture: 'glow/gold', scale: [3, 3.8, 3] },
    { picture: 'spark/white', scale: [1.2, 1.6, 1.2], turn: [0, 90] },
  ]),
);

/**
 * The path must match the child's name in the verdict. That sprite rests at opacity 0, so each
 * clip sets its colour and opacity at time 0 and fades back to 0.
 */
const result = (name: string, color: number): Clip => ({
  name,
  length: 0.9,
  tracks: [
    { path: 'light', property: 'color', keys: [[0, color]] },
    {
      path: 'light',
      property: 'scale',
      keys: [
        [0, 0.3, 'cubicOut'],
        [0.9, 2.2],
      ],
    },
    {
      path: 'light',
      property: 'opacity',
      keys: [
        [0, 255],
        [0.3, 220],
        [0.9, 0],
      ],
    },
  ],
});

/** How a try for a star has ended. */
const verdict = prefab('equipUpUi_starLevelUp', () =>
  node(
    'equipUpUi_starLevelUp',
    {
      with: [
        part(Animation, {
          clips: [result('equipUpUi_starSuccess', 0xffd978), result('equipUpUi_starFail', 0xff5a5a)],
        }),
      ],
    },
    [sprite('light', { picture: 'GamePictures/fx/white', opacity: 0 })],
  ),
);

/**
 * Here the ring closes in, from 0.5 to 0.1, where that of a burst grows.
 */
const lostStar = prefab('equipUpUi_starDown', () =>
  effect('equipUpUi_starDown', { length: 0.7, sparks: sparks(0xff8a8a, 10, 260) }, [
    { picture: 'ring/white', scale: [0.5, 0.1], opacity: [255, 0], look: { color: 0xff6a6a } },
  ]),
);

/** What happens in the hangar and on its workbench. */
export const hangarEffects = listed(
  flight,
  burst('equipUI_arrive', 1),
  burst('equipUI_fuse', 2, 'green'),
  burst('equipUpUi_leverUp', 1.4),
  burst('equipUpUi_starUp', 0.5),
  burst('sound_plane_upStar', 2),
  flash('equipUpUI_Light', 0x6beba6),
  flash('equipUpUI_LightFail', 0xff5a5a),
  verdict,
  lostStar,
);
