import {
  Animation,
  button,
  type Clip,
  node,
  type Node,
  part,
  prefab,
  Skeleton,
  type SkeletonData,
  sprite,
  type Track,
} from 'engine';
import { RedPathEnum } from 'client/Script/game/manager/redDot/RedPathEnum';
import { autoPlay } from 'client/Script/game/ui/hall/autoPlay';
import { IdleChest } from 'client/Script/game/ui/hall/IdleChest';
import { hover, icon, showPlane } from 'content/kit';
import { idleChest } from '../chests';
import { wornWingMan } from '../wingMen';
import { waitingDot } from './redDots';

/** What goes on above the buttons of the home page: an enemy comes by, is shot down, and its gold flies into the chest. */

const hall = (name: string) => `GamePictures/hall/${name}`;

/** Height of the player's plane. */
const planeY = 190;
/** When the enemy is hit, and how long until the next one comes. */
const hitAt = 4.6;
const length = 12;

const track = (path: string, property: string, ...keys: Track['keys'][number][]): Track => ({
  path,
  property,
  keys,
});

/** A tracer from the plane's nose up to the enemy. */
const shot = (i: number): Track[] => {
  const from = hitAt - 1.2 + i * 0.3;
  return [
    track(`shot${i}`, 'y', [0, 300], [from, 300], [from + 0.26, 440]),
    track(`shot${i}`, 'active', [0, false], [from, true], [from + 0.26, false]),
  ];
};
const shots = [0, 1, 2, 3];

const raid: Clip = {
  name: 'raid',
  length,
  loop: true,
  tracks: [
    track(
      'enemy/plane1',
      'x',
      [0, -330],
      [0.8, -330, 'sineInOut'],
      [2.4, 40, 'sineInOut'],
      [hitAt, -12],
      [hitAt + 0.7, 20],
    ),
    track(
      'enemy/plane1',
      'y',
      [0, 900],
      [0.8, 900, 'cubicOut'],
      [2.4, 640],
      [hitAt, 616, 'quadIn'],
      [hitAt + 0.7, 560],
    ),
    track(
      'enemy/plane1',
      'angle',
      [0, 24],
      [0.8, 24, 'sineInOut'],
      [2.4, -6, 'sineInOut'],
      [hitAt, 4],
      [hitAt + 0.7, 70],
    ),
    track('enemy/plane1', 'opacity', [0, 0], [0.8, 255], [hitAt + 0.2, 255], [hitAt + 0.7, 0]),
    track('enemy/blast', 'scale', [0, 0], [hitAt, 0, 'cubicOut'], [hitAt + 0.5, 1.7]),
    track('enemy/blast', 'opacity', [0, 0], [hitAt, 255, 'quadIn'], [hitAt + 0.5, 0]),
    ...shots.flatMap(shot),
  ],
  events: [
    { time: 0.6, operation: 'changeBgSpeed', args: [1.2, 150] },
    { time: hitAt + 0.1, operation: 'flyGold' },
    { time: hitAt + 0.3, operation: 'flyGold' },
    { time: hitAt + 1, operation: 'changeBgSpeed', args: [2.5, 36] },
  ],
};

const raider = (i: number): SkeletonData => ({
  bones: [{ name: 'plane' }],
  slots: [{ name: 'body', bone: 'plane' }],
  skins: { default: { body: { body: { picture: hall(`raider_${i}`) } } } },
  animations: {
    idle: {
      length: 1.2,
      tracks: [track('plane', 'y', [0, 0, 'sineInOut'], [0.6, 7, 'sineInOut'], [1.2, 0])],
    },
  },
});
/** The first one never comes. */
const raiders = [1, 1, 2, 3].map(raider);

export const homeScene = (): Node => {
  // The plane is drawn for battle; here it is nearly three times as large.
  const plane = node('player', { scale: 2.8, with: [new Skeleton(), hover(0)] });
  const enemy = node('plane1', { scale: 1.3, opacity: 0, with: [part(Skeleton, { data: raiders[0] })] });
  const companion = () => wornWingMan({ scale: 2.2 });
  const scene = showPlane('antoPlay', { y: planeY, plane, companion });
  for (const i of shots) {
    const x = i % 2 ? 12 : -12;
    scene.add(sprite(`shot${i}`, { picture: hall('trail'), x, scaleY: 0.34, active: false }));
  }
  // Places of the enemy are those of the whole page: its gold starts there.
  const blast = sprite('blast', { picture: 'GamePictures/fx/quality_4', y: 610, opacity: 0 });
  scene.add(node('enemy', { y: -planeY }, [enemy, blast]));
  scene.addComponent(part(autoPlay, { spine: enemy.getComponent(Skeleton)!, splist: raiders }));
  scene.addComponent(part(Animation, { clips: [raid], playOnLoad: true }));
  return scene;
};

/** The chest that fills while the player is away. */
export const chest = (): Node =>
  button(
    'box',
    {
      ...{ width: 240, height: 230, at: { bottom: 424, right: 40 }, press: 'scale', tap: 'touchBox' },
      with: [part(IdleChest, { goldPrefab: coin })],
    },
    [
      sprite('pad', { picture: 'GamePictures/fx/pad_gold', y: 10, scale: 0.95 }),
      node('treasureBox', { scale: 0.82, with: [part(Skeleton, { data: idleChest })] }),
      waitingDot('redDot_fullBoxBtn', RedPathEnum.Root_treasureBox, { x: 94, y: 58 }),
    ],
  );

/** One of the coins that fly into it. */
const coin = prefab('home_coin', () => sprite('home_coin', { picture: icon('gold'), width: 54, height: 54 }));
