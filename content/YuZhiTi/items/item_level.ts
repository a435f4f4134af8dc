/*
 * Builds the nodes of a level map: the button of a level, with its shine and the plane that waits
 * over it, and the dashed link between levels. One table of kinds yields two sets of clips with
 * the same names, one for the shine and one for the plane's place. The clips reach their targets
 * by path, so the names of the child nodes and the paths in the tracks have to change together.
 */
import { Animation, button, type Clip, node, part, prefab, sprite, Sprite, type Track } from 'engine';
import { item_level } from 'client/Script/game/item/item_level';
import { caption, hover } from 'content/kit';
import { flownPlane } from '../FlownPlane';

const map = (name: string) => `GamePictures/map/${name}`;

/** The level to play shines in gold, and the player's plane waits over it. The boss's clip is that of a great one. */
const kinds = { normal: 'level', boss: 'big', xiao_boss: 'boss' };
/**
 * Heights above the level's centre. Each is written by a clip with a single key, so the plane is
 * put there at once and does not glide.
 */
const planeHeight = { normal: 116, boss: 166, xiao_boss: 122 };
/** Over a great boss it would reach the next level's number. */
const planeSize = { normal: 1, boss: 0.8, xiao_boss: 1 };

/**
 * The first and last keys are both 1, so the loop closes without a jump. The last key lies at 1.6,
 * the length that clips gives to every clip; change both together.
 */
const pulse = (path: string, to: number): Track => ({
  path,
  property: 'scale',
  keys: [
    [0, 1, 'sineInOut'],
    [0.8, to, 'sineInOut'],
    [1.6, 1],
  ],
});

/**
 * Names come from the keys of kinds, such as item_level_xiao_boss, and not from the picture names
 * they map to. The cast is there because Object.keys returns plain strings.
 */
const clips = (tracks: (kind: keyof typeof kinds) => Track[]): Clip[] =>
  (Object.keys(kinds) as (keyof typeof kinds)[]).map((kind) => ({
    ...{ name: `item_level_${kind}`, length: 1.6, loop: true },
    tracks: tracks(kind),
  }));

/**
 * The kind is translated for the picture: boss shows big_now, xiao_boss shows boss_now and normal
 * shows level_now.
 */
const shines = clips((kind) => [
  pulse('beacon', kind === 'normal' ? 1.14 : 1.3),
  { path: 'face', property: 'Sprite.picture', keys: [[0, map(`${kinds[kind]}_now`)]] },
]);
/**
 * The empty path means the node that carries the Animation, here 'level'. The hover sits on its
 * child 'plane', so the two motions add up and do not overwrite each other.
 */
const waits = clips((kind) => [
  { path: '', property: 'y', keys: [[0, planeHeight[kind]]] },
  { path: '', property: 'scale', keys: [[0, planeSize[kind]]] },
]);

/** A level of the map. */
export const levelNode = prefab('item_level', () => {
  // Kept in a variable because the component needs its Sprite and the tree below needs the node.
  const boss = node('picture', { width: 172, height: 172, with: [new Sprite()] });
  // Each finished picture goes with the height of its number: 4 is near the middle of a level,
  // while -106 is the height of the sprite 'thing'.
  const component = part(item_level, {
    bgFrame: [
      { picture: map('level_done'), numberY: 4 },
      { picture: map('big_done'), numberY: -106 },
      { picture: map('boss_done'), numberY: -73 },
    ],
    fontFrame: [
      { font: 'body', size: 44 },
      { font: 'body', size: 36 },
    ],
    smallBoss: boss.getComponent(Sprite)!,
  });
  // Later children lie over earlier ones: the number covers the pictures, and the plane covers the
  // number.
  return button(
    'item_level',
    { width: 160, height: 160, press: 'scale', tap: 'clickButton', with: [component] },
    [
      sprite('bg', { picture: map('level_done') }),
      node('effect', { with: [part(Animation, { clips: shines })] }, [
        sprite('beacon', { picture: map('beacon') }),
        sprite('face', { picture: map('level_now') }),
      ]),
      sprite('bossbg', { picture: 'GamePictures/fx/cyan', scale: 0.6, opacity: 120 }),
      node('img_boss', {}, [boss]),
      sprite('thing', { picture: map('number'), y: -106 }),
      caption('lbl', { look: 'over', size: 46 }),
      node('level', { with: [part(Animation, { clips: waits })] }, [
        flownPlane('plane', { scale: 0.95, with: [hover(0, 12, 2.4)] }),
      ]),
      // Long planes reach down to it.
      caption('lbl_boss', { key: 'level_boss', look: 'title', size: 30, y: 104 }),
    ],
  );
});

/** The way from one level to the next. */
export const link = prefab('link', () =>
  node('link', {}, [sprite('line', { picture: map('dash'), kind: 'tiled', width: 24, anchorY: 0 })]),
);
