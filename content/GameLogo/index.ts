/*
 * Builds the logo screen as one prefab and offers it as a bundle. Its clip starts on load and
 * drives the rest: the tracks move the child nodes, found by name, and the events call
 * playLogoAudio and logoEnd on the screenLogo component of the same node. Names in the tracks and
 * names of the nodes must therefore agree.
 */
import {
  Align,
  Animation,
  BlockInput,
  type Clip,
  type Key,
  Mask,
  node,
  part,
  plain,
  prefab,
  type SoundClip,
  sprite,
  type Track,
} from 'engine';
import { bundle as sounds } from 'content/Audio';
import { listed, prefabBundle } from 'content/families';
import { screenLogo } from './screenLogo';

const picture = (name: string) => `GameLogo/${name}`;
/**
 * A sound that isn't found becomes null, which playLogoAudio skips.
 */
const soundOf = (name: string) => (sounds.get(name) as SoundClip | undefined) ?? null;
/**
 * Makes a new part at each call, since the root and the night behind it each need their own.
 */
const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });

const keys = (path: string, property: string, ...list: Key[]): Track => ({ path, property, keys: list });

/** The emblem lands, and a light runs over it. */
const show: Clip = {
  name: 'show',
  length: 1.8,
  tracks: [
    keys('emblem', 'opacity', [0, 0], [0.2, 255]),
    keys('emblem', 'scale', [0, 1.5, 'cubicIn'], [0.28, 1, 'sineInOut'], [0.36, 1.05, 'sineInOut'], [0.5, 1]),
    keys('glow', 'opacity', [0.26, 0], [0.34, 255, 'quadOut'], [1.4, 90]),
    keys('glow', 'scale', [0.26, 1], [0.5, 2.6, 'sineInOut'], [1.8, 2.9]),
    keys('field/shine', 'x', [0.7, -230, 'sineInOut'], [1.2, 230]),
    ...[0, 1, 2].flatMap((i) => [
      keys(`spark${i}`, 'scale', [0.8 + i * 0.18, 0], [0.95 + i * 0.18, 1.3], [1.2 + i * 0.18, 0]),
      keys(`spark${i}`, 'angle', [0.8 + i * 0.18, 0], [1.2 + i * 0.18, 90]),
    ]),
  ],
  events: [
    { time: 0.26, operation: 'playLogoAudio', args: ['logo'] },
    { time: 0.7, operation: 'playLogoAudio', args: ['lightShine'] },
    { time: 1.8, operation: 'logoEnd' },
  ],
};

/**
 * Scale 0 hides a spark until its track begins: at 0.8 seconds for spark 0, 0.98 for spark 1 and
 * 1.16 for spark 2.
 */
const spark = (i: number, x: number, y: number) =>
  sprite(`spark${i}`, { picture: picture('spark'), x, y, scale: 0 });

/**
 * The shine is a child of the masked field, so its light shows only within the ellipse of 266 by
 * 266 while it runs from -230 to 230.
 */
const logo = prefab('screenLogo', () =>
  node(
    'screenLogo',
    {
      with: [
        fill(),
        new BlockInput(),
        part(Animation, { clips: [show], playOnLoad: true }),
        part(screenLogo, {
          auido_logo: soundOf('sound_equip_apparel'),
          auido_lightShine: soundOf('sound_awards'),
        }),
      ],
    },
    [
      sprite('night', { picture: plain, color: 0x050b1c, with: [fill()] }),
      sprite('glow', { picture: picture('glow'), opacity: 0 }),
      sprite('emblem', { picture: picture('emblem'), opacity: 0 }),
      node('field', { y: -6, width: 266, height: 266, with: [part(Mask, { shape: 'ellipse' })] }, [
        sprite('shine', { picture: picture('shine'), x: -230 }),
      ]),
      ...[spark(0, -250, 90), spark(1, 190, 130), spark(2, 300, 40)],
    ],
  ),
);

export const bundle = prefabBundle({ '': listed(logo) });
