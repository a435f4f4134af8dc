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

interface Look {
  /** Of the sea; none leaves it as it is. */
  tint?: number;
  /** Of the islands, where they aren't green. */
  land?: 'snow' | 'sand' | 'ash' | 'city';
}

/** How the map looks where levels have these grounds. */
const looks: Record<string, Look> = {
  gameGB6: { tint: 0xbfe4ff, land: 'snow' },
  gameGB8: { tint: 0x2f9a52 },
  gameGB9: { tint: 0x8a1830, land: 'ash' },
  gameGB10: { tint: 0x2a2f8a, land: 'city' },
  gameGB11: { tint: 0x9a4a8c, land: 'sand' },
  gameGB12: { tint: 0x0a1a5c },
  gameGB13: { tint: 0x4fd0bc, land: 'sand' },
  gameGB14: { tint: 0x4a5368 },
  gameGB15: { tint: 0x2c1468, land: 'city' },
};
const lookOf = (ground: string): Look => looks[ground] ?? {};

/** A colour fades in and out over so much of the way. */
const fading = 380;

/** The sea takes a colour from the ground of the levels that lie there. */
function mapTints(end: number): Node[] {
  const levels = rowsOf(LevelConfigExcel.levelConfig).map(([, row]) => row);
  const starts = levels.filter((row, i) => row.bg !== levels[i - 1]?.bg);
  const heightOf = ({ Coordinates }: { Coordinates: string }) => Number(Coordinates.split(';')[1]) - 130;
  return starts.flatMap((row, i) => {
    const { tint } = lookOf(row.bg);
    const from = i ? heightOf(row) : -wave;
    const to = starts[i + 1] ? heightOf(starts[i + 1]) : end;
    if (tint === undefined) return [];
    return sprite('tint', {
      ...{ picture: scene('tint'), kind: 'sliced', color: tint, opacity: 105 },
      ...{ width: 962, height: to - from + fading, y: from - fading / 2, anchorY: 0 },
    });
  });
}

/** Every third level lies on an island, and across the way from the next one there is a smaller one. */
function mapIslands(): Node[] {
  return rowsOf(LevelConfigExcel.levelConfig).flatMap(([key, { Coordinates, bg }]) => {
    const level = Number(key);
    const { land } = lookOf(bg);
    const [x, y] = Coordinates.split(';').map(Number);
    if (level % 3 === 2) return [];
    const isLarge = level % 3 === 0;
    const side = x < 480 ? -1 : 1;
    const kind = isLarge || level % 2 ? 1 + ((level * 7) % 5) : 6;
    const scale = isLarge ? 0.86 + ((level / 3) % 3) * 0.12 : kind === 6 ? 0.9 : 0.46;
    const island = sprite('island', {
      picture: scene(land ? `island_${land}_${kind === 6 ? 2 : 1}` : `island_${kind}`),
      ...{ x: isLarge ? x - 480 + side * 60 : side * -380, anchorY: 0, scale },
      // The same island looks like another one from the other side.
      scaleX: level % 2 ? -scale : scale,
    });
    island.y = y - (island.height * scale) / 2;
    return island;
  });
}

const mapClouds = (height: number): Node[] =>
  Array.from({ length: Math.ceil(height / 760) }, (_, i) =>
    sprite('cloud', {
      picture: scene(`cloud_${1 + (i % 4)}`),
      ...{ x: (i % 2 ? 1 : -1) * (400 + ((i * 37) % 60)), y: i * 760 + ((i * 131) % 300) },
      ...{ anchorY: 0, scale: 0.75 + ((i * 3) % 4) * 0.08, color: 0xe6edf5 },
    }),
  );

/** The sea below the level map, as long as the way of all levels. */
const map = prefab('gameGBLevel', () => {
  const last = rowsOf(LevelConfigExcel.levelConfig).at(-1)![1].Coordinates.split(';');
  const height = Number(last[1]) + 560 + screen.height;
  // It begins below the screen's edge: there may be a strip beside it.
  const sea = Array.from({ length: Math.ceil(height / wave) + 1 }, (_, i) => water((i - 1) * wave, 0));
  return node('gameGBLevel', { with: [new bgLevel()] }, [
    node('bottom', { width: 960, height, anchorY: 0 }, [
      ...sea,
      ...mapTints(height),
      ...mapIslands(),
      ...mapClouds(height),
    ]),
  ]);
});

/** What lies below the screens of the hall. */
export const scenery = listed(home, map);
