import { type Node, node, part, prefab, screen, sprite } from 'engine';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { rowsOf } from 'client/Script/data/Table';
import { bgLevel } from 'client/Script/game/war/bgLevel';
import { bgMove } from 'client/Script/game/war/bgMove';
import { listed } from 'content/families';

const scene = (name: string) => `GamePictures/scene/${name}`;

/** The sea's picture goes on at its upper edge. A little overlap hides the seam. */
const wave = 1400;
const water = (y: number, anchorY = 0.5): Node =>
  sprite('water', { picture: scene('map'), width: 962, height: wave + 2, y, anchorY });

type Spot = readonly [kind: number, x: number, y: number, scale: number];

const spots = (name: string, list: readonly Spot[], opacity = 255): Node[] =>
  list.map(([kind, x, y, scale]) =>
    sprite(name, { picture: scene(`${name}_${kind}`), x, y, scale, opacity }),
  );

/** Two stretches of sea that follow each other without end. */
const stretches = (draw: (i: number) => Node[], speed: number): Node =>
  node(
    'stretches',
    { with: [part(bgMove, { isHall: true, speed })] },
    [0, 1].map((i) => node(`stretch${i}`, { width: 960, height: 2 * wave }, draw(i))),
  );

const homeIslands: Spot[][] = [
  [
    [1, -390, 250, 0.95],
    [2, 430, -210, 1],
    [6, -230, -330, 0.9],
    [3, -330, -760, 0.72],
    [6, 250, 690, 1.1],
    [4, 330, 1060, 0.62],
  ],
  [
    [4, 400, 320, 0.95],
    [6, -330, 110, 1],
    [5, -420, -420, 0.9],
    [1, 300, -900, 0.6],
    [3, -250, 960, 0.66],
  ],
];

/** The sea that the player's plane crosses in the hall. */
const home = prefab('gameGBHome', () =>
  Object.assign(
    stretches((i) => [water(-wave / 2), water(wave / 2), ...spots('island', homeIslands[i])], 36),
    { name: 'gameGBHome' },
  ),
);

const clouds: Spot[][] = [
  [
    [1, -400, 120, 1],
    [3, 300, -640, 0.8],
    [2, 455, 620, 1],
    [4, -180, 1120, 0.75],
  ],
  [
    [2, -420, -260, 0.9],
    [4, 420, 160, 0.9],
    [1, -300, 840, 0.8],
    [3, 330, -1130, 1],
  ],
];

/** Clouds pass below the plane faster than the sea. */
export const passingClouds = (): Node => stretches((i) => spots('cloud', clouds[i], 235), 74);

/** Every third level lies on an island, and across the way from the next one there is a smaller one. */
function mapIslands(): Node[] {
  return rowsOf(LevelConfigExcel.levelConfig).flatMap(([key, { Coordinates }]) => {
    const level = Number(key);
    const [x, y] = Coordinates.split(';').map(Number);
    if (level % 3 === 2) return [];
    const isLarge = level % 3 === 0;
    const side = x < 480 ? -1 : 1;
    const kind = isLarge || level % 2 ? 1 + ((level * 7) % 5) : 6;
    const scale = isLarge ? 0.86 + ((level / 3) % 3) * 0.12 : kind === 6 ? 0.9 : 0.46;
    return sprite('island', {
      picture: scene(`island_${kind}`),
      ...{ x: isLarge ? x - 480 + side * 60 : side * -380, y: y - 220 * scale, anchorY: 0, scale },
    });
  });
}

const mapClouds = (height: number): Node[] =>
  Array.from({ length: Math.ceil(height / 760) }, (_, i) =>
    sprite('cloud', {
      picture: scene(`cloud_${1 + (i % 4)}`),
      ...{ x: (i % 2 ? 1 : -1) * (400 + ((i * 37) % 60)), y: i * 760 + ((i * 131) % 300) },
      ...{ anchorY: 0, scale: 0.75 + ((i * 3) % 4) * 0.08, opacity: 225 },
    }),
  );

/** The sea below the level map, as long as the way of all levels. */
const map = prefab('gameGBLevel', () => {
  const last = rowsOf(LevelConfigExcel.levelConfig).at(-1)![1].Coordinates.split(';');
  const height = Number(last[1]) + 560 + screen.height;
  // It begins below the screen's edge: there may be a strip beside it.
  const sea = Array.from({ length: Math.ceil(height / wave) + 1 }, (_, i) => water((i - 1) * wave, 0));
  return node('gameGBLevel', { with: [new bgLevel()] }, [
    node('bottom', { width: 960, height, anchorY: 0 }, [...sea, ...mapIslands(), ...mapClouds(height)]),
  ]);
});

/** What lies below the screens of the hall. */
export const scenery = listed(home, map);
