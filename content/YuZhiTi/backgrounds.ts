import {
  Component,
  node,
  type Node,
  part,
  type ParticleData,
  Particles,
  plain,
  register,
  sprite,
} from 'engine';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { rowsOf } from 'client/Script/data/Table';
import { battle } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { bgMove } from 'client/Script/game/war/bgMove';
import { bgMoveDown } from 'client/Script/game/war/bgMoveDown';
import { tilesOf } from 'content/art/battle/tiles';
import { family } from 'content/families';

/** A little larger than their pictures: one tile covers the tallest screen. */
const tile = { width: 980, height: 2090 };

/** Of the tallest picture, which reaches behind a notch. */
const wholeHeight = 2500;

/** Clouds along the way of a level, and how far one is from the next. */
const clouds = 34;
const gap = 1500;
/** How many of them can be past when a level begins: no two levels begin below the same sky. */
const past = 8;
const kinds = 4;
/** The ground that lies in open space, where there are none. */
const space = 'gameGB15';

/** Places that look random and are the same each time. */
const scattered = (i: number) => (i * 0.618034) % 1;

/** How far the column of tiles can begin below its place without a gap above the tallest screen. */
const spare = 1700;

/** Levels over one ground begin at other places of it, and every other one flies over its mirror image. */
class Departure extends Component {
  override onLoad(): void {
    const level = battle.level;
    this.node.y = -Math.round(spare * scattered(level));
    this.node.scaleX = level % 2 ? 1 : -1;
    const [ground, clouds] = this.node.children;
    // They show by their own height.
    clouds.y = -this.node.y;
    for (const cloud of clouds.children) cloud.y -= Math.round(past * gap * scattered(3 * level));
    for (let i = level % ground.children.length; i > 0; i--) ground.add(ground.children[0]);
  }
}
register('Departure', Departure);

const cloud = (i: number) =>
  sprite(`cloud${i}`, {
    picture: `YuZhiTi/cloud/${i % kinds}`,
    x: (scattered(i) - 0.5) * 960,
    y: 500 + i * gap + Math.round(scattered(3 * i) * 600),
    scaleX: (i % 2 ? 1 : -1) * (0.8 + 0.5 * scattered(5 * i)),
    opacity: 190,
  });

/** Air that passes: one sees by it how fast the plane is. */
const wind: ParticleData = {
  picture: 'YuZhiTi/sky/wind',
  rate: 9,
  life: [1.1, 1.7],
  speed: [1500, 2400],
  angle: -90,
  area: [960, 400],
  startSize: [3, 5],
  startOpacity: 110,
  endOpacity: 60,
};

const torn: ParticleData = {
  picture: 'YuZhiTi/cloud/1',
  rate: 1.3,
  life: [2.1, 2.5],
  speed: [1350, 1750],
  angle: -90,
  area: [1200, 300],
  startSize: [380, 820],
  startOpacity: 165,
};

/**
 * What passes while the ground hardly does, as below some bosses: nobody is to feel parked. Clouds race by in two
 * heights, and their shadows over the ground.
 */
const gale: ParticleData[] = [
  {
    ...torn,
    picture: 'YuZhiTi/cloud/0',
    ...{ rate: 2.4, life: [3.2, 3.6], speed: [900, 1000] },
    startSize: [520, 980],
    startColor: 0x04121f,
    startOpacity: 165,
  },
  {
    ...torn,
    picture: 'YuZhiTi/cloud/3',
    life: [3, 3.4],
    speed: [980, 1150],
    startSize: [260, 420],
    startOpacity: 140,
  },
  torn,
  { ...torn, picture: 'YuZhiTi/cloud/2' },
  { ...wind, rate: 34, speed: [2400, 3600], startSize: [6, 10], startOpacity: 255, endOpacity: 170 },
];
/** Units a second: below that, the ground seems to stand. */
const slow = 200;
/** How fast the clouds then go on by themselves. */
const drift = 900;

/** How thick the haze over a ground that stands gets, and in how many seconds. */
const thick = 246;
const thickening = 1.1;

/** Rises when the ground slows down, and lies down again. What stands is hidden: one flies above the clouds then. */
class Gale extends Component {
  ground: bgMove | null = null;
  clouds: Node | null = null;
  haze: Node | null = null;
  private blows = false;

  override update(dt: number): void {
    const blows = this.ground!.speed < slow;
    if (blows !== this.blows) {
      this.blows = blows;
      for (const gust of this.node.getComponentsInChildren(Particles)) {
        if (blows) gust.restart();
        else gust.stop();
      }
    }
    this.hideGround((thick * dt) / thickening);
    if (blows && battle.runing) for (const cloud of this.clouds!.children) cloud.y -= drift * dt;
  }

  private hideGround(step: number): void {
    const haze = this.haze!;
    if (this.ground!.speed !== 0) haze.opacity = Math.max(0, haze.opacity - step);
    // A ground that stops with the last enemy moves on at once.
    else if (!battleScreen()?.isLeaving) haze.opacity = Math.min(thick, haze.opacity + step);
  }
}
register('Gale', Gale);

/** Nothing lies below on which a shadow could fall. */
class Void extends Component {
  override onEnable(): void {
    const shadows = battleScreen()?.node.find('shadow');
    if (shadows) shadows.active = false;
  }
}
register('Void', Void);

/** The ground below a battle, without end, the clouds over it, and the light in which all of it lies. */
export const backgrounds = family(
  'bg',
  () =>
    [...rowsOf(LevelConfigExcel.levelConfig), ...rowsOf(LevelConfigExcel.levelEndless)].map(
      ([, { bg }]) => bg,
    ),
  (name) => {
    const ground = new bgMove();
    const gusts = gale.map((data) => node('gust', { with: [part(Particles, { data, playOnLoad: false })] }));
    const passing = Array.from({ length: name === space ? 0 : clouds }, (_, i) => cloud(i));
    const sky = node('clouds', { with: [part(bgMoveDown)] }, passing);
    const haze = sprite('haze', { picture: plain, ...tile, color: 0x1c3c68, opacity: 0 });
    const air =
      name === space
        ? []
        : [haze, node('gale', { y: 1400, with: [part(Gale, { ground, clouds: sky, haze })] }, gusts)];
    return node(name, { with: name === space ? [new Void()] : [] }, [
      node('land', { with: [new Departure()] }, [
        node(
          'ground',
          { with: [ground] },
          tilesOf(name).map((picture, i) => sprite(`tile${i}`, { picture: `YuZhiTi/${picture}`, ...tile })),
        ),
        sky,
      ]),
      ...air,
      sprite('light', { picture: 'YuZhiTi/sky/light', ...tile, height: wholeHeight }),
      name === space ? null : node('wind', { y: 1400, with: [part(Particles, { data: wind })] }),
    ]);
  },
);
