/*
 * Builds the loading screen, on which two hangar doors slide shut, a panel with a bar and
 * percentage fades in, and later the panel fades out and the doors part. Both movements are clips
 * whose tracks find their nodes by path, so the child names 'up', 'down', 'ring' and 'bj_jiazai'
 * must match the tracks.
 */
import { Align, Animation, type Clip, type Key, Label, node, type Node, part, prefab, sprite } from 'engine';
import { LoadingUI } from 'client/Script/game/ui/LoadingUI';
import { caption, loadingBar, panel, spin } from 'content/kit';

/**
 * Second at which the doors meet. The panel and ring hold opacity 0 until then and reach 255 at
 * 0.6, so they don't show before the doors are closed.
 */
const shut = 0.42;
/** Behind the edge of the tallest screen. */
const away = 1110;

/**
 * Keys are written as time, value and an optional easing.
 */
const track = (path: string, property: string, ...keys: Key[]) => ({ path, property, keys });

/** The hangar's doors close over what showed last. */
const close: Clip = {
  name: 'loading_close',
  length: 0.6,
  tracks: [
    track('up', 'y', [0, away, 'quadIn'], [shut, 0]),
    track('down', 'y', [0, -away, 'quadIn'], [shut, 0]),
    track('bj_jiazai', 'opacity', [0, 0], [shut, 0], [0.6, 255]),
    track('ring', 'opacity', [0, 0], [shut, 0], [0.6, 255]),
  ],
};

/**
 * Runs the other way round: the panel is gone by 0.12, and the doors wait until 0.1 before they
 * move, so the two steps overlap by a mere 0.02.
 */
const open: Clip = {
  name: 'loading_open',
  length: 0.55,
  tracks: [
    track('bj_jiazai', 'opacity', [0, 255], [0.12, 0]),
    track('ring', 'opacity', [0, 255], [0.12, 0]),
    track('up', 'y', [0, 0], [0.1, 0, 'quadIn'], [0.55, away]),
    track('down', 'y', [0, 0], [0.1, 0, 'quadIn'], [0.55, -away]),
  ],
};

/**
 * Side 1 hangs the steel by its top edge and side 0 stands it on its bottom edge, so with both
 * doors at y 0 they meet in the middle. The hazard strip lies 25 inside the door's own edge.
 */
const door = (name: string, side: 0 | 1): Node =>
  node(name, {}, [
    sprite('steel', { picture: 'GamePictures/scene/hangar', anchorY: side }),
    sprite('edge', { picture: 'GamePictures/hall/hazard', y: side ? -25 : 25 }),
  ]);

export const loading = prefab('LoadingUI', () => {
  const text = caption('lbl', { text: '0%', look: 'goldNumber', size: 48, y: 36 });
  const screen = part(LoadingUI, { lbl: text.getComponent(Label)!, isPlayAnimation: true });
  const covers = part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  return node(
    'LoadingUI',
    { with: [covers, screen, part(Animation, { clips: [close, open], playOnLoad: true })] },
    [
      door('down', 1),
      door('up', 0),
      sprite('ring', { picture: 'GamePictures/hall/ring', with: [spin(24)] }),
      panel('bj_jiazai', { width: 620, height: 190 }, [text, loadingBar('pb', { width: 520, y: -36 })]),
    ],
  );
});
