/*
 * Builds two tables of settings keyed by level: the campaign's levels 1 to 100, and the endless
 * levels with a test level. For the campaign, a few settled values stand in lists, and small
 * functions work out the levels between them: strength, ground, place on the map and song.
 * levelConfig asks each of them once per level, except for the songs, which are chosen for the
 * whole campaign beforehand because each choice depends on its neighbours. endlessConfig only
 * joins two parallel lists and gives all its rows flat strengths.
 */
import type { Table } from '../Table';
import type { EndlessConfigRow, LevelConfigRow } from './rows';

/**
 * How strong enemies are at the turns of the campaign, in 1/10000; between them strength grows evenly. Health grows
 * early in each part: weapons do so too.
 */
const strength: [level: number, planeHp: number, attack: number, bossHp: number][] = [
  [1, 1500, 500, 1500],
  [2, 2000, 608, 2006],
  [3, 2000, 630, 2040],
  [6, 2000, 670, 2300],
  [8, 2000, 1350, 2900],
  [10, 2000, 1579, 3666],
  [11, 2020, 1713, 4338],
  [13, 2900, 2100, 4760],
  [15, 2940, 2250, 5215],
  [18, 3000, 2800, 6000],
  [20, 3052, 3048, 6559],
  [21, 5652, 3896, 14167],
  [24, 10000, 3950, 14500],
  [30, 12500, 4700, 15500],
  [34, 14000, 6700, 17500],
  [38, 15700, 7800, 19800],
  [40, 16500, 8100, 21000],
  [45, 18100, 8200, 25100],
  [49, 19500, 9400, 29000],
  [50, 20027, 10617, 38315],
  [51, 35371, 13253, 68555],
  [54, 42000, 14200, 69000],
  [60, 50000, 18800, 70000],
  [64, 53000, 23000, 71500],
  [70, 55000, 28200, 73900],
  [74, 57000, 30000, 75500],
  [80, 60000, 34500, 78000],
  [84, 65300, 37500, 81100],
  [88, 71000, 40500, 84400],
  [90, 74000, 42500, 86000],
  [94, 84600, 44500, 96000],
  [99, 100000, 54000, 110000],
  [100, 168980, 61057, 193735],
];

/**
 * Level must lie between 1 and 100: past the last row findIndex gives -1, and reading the missing
 * row throws.
 */
function strengthAt(level: number) {
  const next = strength.findIndex(([at]) => at >= level);
  const [to, from] = [strength[next]!, strength[Math.max(next - 1, 0)]!];
  // At level 1 both rows are the same one, and 0 avoids dividing by zero.
  const way = to[0] === from[0] ? 0 : (level - from[0]) / (to[0] - from[0]);
  // Grows by the same factor each level, not by the same amount. Level 12 lies halfway between
  // 2020 and 2900 health and gets 2420, where a straight line would give 2460. On a level that has
  // its own row, way is 1 and the row's value comes out.
  const between = (i: 1 | 2 | 3) => Math.round(from[i] * (to[i] / from[i]) ** way);
  const attack = between(2);
  return { planeHpTemp: between(1), planeAtkTemp: attack, bossHpTemp: between(3), bossAtkTemp: attack };
}

/**
 * These numbers complete the background's name: sea becomes gameGB7.
 */
const [snow, sea, jungle, lava, city, canyon, nightSea, desert, storm, orbit] = [
  6, 7, 8, 9, 10, 11, 12, 13, 14, 15,
];

/** Where the way through the campaign leads: every two or three levels there is something else to see. */
const route: [from: number, ground: number][] = [
  [1, sea],
  [3, jungle],
  [6, snow],
  [9, nightSea],
  [11, canyon],
  [14, jungle],
  [16, snow],
  [19, lava],
  [20, sea],
  [21, desert],
  [24, canyon],
  [25, desert],
  [29, sea],
  [31, snow],
  [34, nightSea],
  [36, snow],
  [39, lava],
  [41, city],
  [44, nightSea],
  [46, snow],
  [48, canyon],
  [49, city],
  [51, jungle],
  [55, snow],
  [56, jungle],
  [58, snow],
  [59, jungle],
  [61, lava],
  [62, sea],
  [63, lava],
  [65, city],
  [67, desert],
  [68, lava],
  [71, snow],
  [72, nightSea],
  [73, canyon],
  [74, nightSea],
  [76, storm],
  [78, city],
  [80, snow],
  [81, storm],
  [84, lava],
  [86, storm],
  [88, city],
  [90, storm],
  [91, orbit],
  [94, jungle],
  [95, orbit],
  [96, snow],
  [97, orbit],
  [99, canyon],
  [100, nightSea],
];

/**
 * The last stretch that has begun by this level, so route must stay in ascending order and start
 * at 1. Level 23 falls to the entry for 21, desert.
 */
const groundAt = (level: number) => route.findLast(([from]) => from <= level)![1];

/** Places on the map that are settled; the others wind between them. */
const places: Record<number, [x: number, y: number]> = {
  1: [430, 210],
  3: [539, 770],
  8: [398, 2157],
  9: [707, 2409],
  13: [492, 3549],
  14: [481, 3808],
  18: [607, 4804],
  22: [397, 6128],
  24: [669, 6586],
  31: [521, 8419],
  35: [563, 9499],
  36: [725, 9945],
  38: [358, 10534],
  42: [272, 11884],
  44: [506, 12367],
  46: [661, 13056],
  47: [344, 13307],
  51: [240, 14376],
  58: [153, 16403],
  70: [362, 19556],
  71: [157, 19904],
  72: [599, 20141],
  73: [502, 20440],
  79: [291, 22071],
  80: [641, 22275],
  83: [175, 23192],
  87: [262, 24374],
  89: [280, 24888],
  99: [487, 27615],
  100: [440, 27900],
};

function placeOf(level: number): string {
  const place = places[level];
  if (place) return place.join(';');
  let [before, after] = [level, level];
  // Both searches stop only at a settled place, so levels 1 and 100 must keep theirs.
  while (!places[before]) before--;
  while (!places[after]) after++;
  const [from, to] = [places[before]![1], places[after]![1]];
  // Height is shared out evenly between the settled neighbours, while x swings up to 250 either
  // side of 440. Level 2, between heights 210 and 770, lands at 642;490.
  const y = Math.round(from + ((to - from) * (level - before)) / (after - before));
  const x = Math.round(440 + 250 * Math.sin(level * 1.1));
  return `${x};${y}`;
}

/**
 * For levels 1 to 10 in order; later ones fall back to 3000 in levelConfig.
 */
const antiCheatTimes = [28740, 49960, 27230, 62510, 63130, 60080, 59790, 60090, 60050, 60000];

/** In every ten levels: bosses at 5 and 0, small bosses at 3 and 7. */
export const levelTypeOf = (level: number) => [2, 1, 1, 3, 1, 2, 1, 3, 1, 1][level % 10]!;

const [first, second, third] = ['bgm_fight_level_1', 'bgm_fight_level_2', 'bgm_fight_level_3'] as const;
/** They announce a boss, and are free where none comes. */
const bossSongs = [401, 402, 901, 902].map((song) => `bgm_fight_boss_${song}`);

/** Levels whose song is settled. */
const settledSongs: [song: string, levels: number[]][] = [
  [first, [1, 16, 22, 31, 34, 43, 52, 67, 70, 73, 76, 91]],
  [second, [5, 11, 29, 35, 38, 44, 56, 62, 98]],
  [third, [3, 15, 54, 57, 96]],
];
/**
 * Undefined where the choice is free, also for the level after the last, so playlist needs no
 * special case at its end.
 */
const settledSong = (level: number) => settledSongs.find(([, levels]) => levels.includes(level))?.[0];

/** For each level, the song that one hasn't heard for the longest, and won't hear in the next one. */
function playlist(last: number): string[] {
  // Both the history and the result: the song of a level stands at level - 1.
  const heard: string[] = [];
  for (let level = 1; level <= last; level++) {
    const songs = [first, second, third, ...(levelTypeOf(level) === 1 ? bossSongs : [])];
    // A settled song in the next level can't give way, so this level avoids it.
    const free = songs.filter((song) => song !== settledSong(level + 1));
    // A song not heard yet has index -1 and comes first; equals keep the order of the list. At
    // level 4, second is barred by level 5, first and third have been heard, so the first boss
    // song wins.
    free.sort((a, b) => heard.lastIndexOf(a) - heard.lastIndexOf(b));
    heard.push(settledSong(level) ?? free[0]!);
  }
  return heard;
}

export function levelConfig(): Table<LevelConfigRow> {
  const table: Table<LevelConfigRow> = {};
  const songs = playlist(100);
  for (let level = 1; level <= 100; level++) {
    table[level] = {
      bg: `gameGB${groundAt(level)}`,
      bgmIn: songs[level - 1]!,
      bgSpeed: 600,
      passAwards: 101000 + level,
      idleAwards1: 102000 + level,
      idleAwards2: 103000 + level,
      antiCheatTime: antiCheatTimes[level - 1] ?? 3000,
      levelType: levelTypeOf(level),
      Coordinates: placeOf(level),
      ...strengthAt(level),
    };
  }
  return table;
}

/**
 * One entry for each endless level, in step with endlessSongs and with the casts in
 * levels/endless.ts, which use the same ids from 1 on.
 */
const endlessGrounds = [7, 9, 8, 12, 11, 6, 13, 7, 9, 6, 10];
const endlessSongs = [first, second, third, second, third, first, second, third, first, second, third];

const evenly = (value: number) => ({
  planeHpTemp: value,
  planeAtkTemp: value,
  bossHpTemp: value,
  bossAtkTemp: value,
});

export function endlessConfig(): Table<EndlessConfigRow> {
  const table: Table<EndlessConfigRow> = {};
  endlessGrounds.forEach((ground, i) => {
    // 1000 is a tenth of full strength, counted in 1/10000 as in the campaign.
    table[i + 1] = { bg: `gameGB${ground}`, bgSpeed: 600, bgmIn: endlessSongs[i]!, ...evenly(1000) };
  });
  // The id must match the one under which endless() stores the test level's rows.
  table[99001] = { bg: 'gameGB7', bgSpeed: 600, bgmIn: first, ...evenly(10000), isTest: 1 };
  return table;
}
