/*
 * Goes through the lists of files that the game asks for at the start, in the hall and in each
 * level, and looks for each file in its bundle. While it does so, `content` takes the place of
 * `console.warn`, so that warnings become findings too.
 */
import type { BundleSource } from 'engine';
import { resPkg, resPkg_screenLogo } from 'client/Script/data/GameConfig';
import { GameInfo } from 'client/Script/data/GameInfo';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { rowsOf } from 'client/Script/data/Table';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { levelPackage, unarmedParts } from 'client/Script/game/manager/data/LevelPackage';
import { groupByLevel } from 'client/Script/game/manager/data/spawnRows';
import { drawnPictures } from '../drawn';

const sourceOf = async (bundle: string) =>
  ((await import(`../../../content/${bundle}/index.ts`)) as { bundle: BundleSource }).bundle;

/**
 * The least that a level's package can be made for: a player with one plane, which is in use.
 */
function newPilot(): GameInfo {
  const player = new GameInfo();
  player.planeInfos = [{ planeId: 1031, quality: 1, star: 0, isDrive: true, attrInfos: [] }];
  return player;
}

/**
 * Has to stay a generator: each package is then made inside the loop of `content`, where its
 * warnings are caught.
 */
function* packages(): Iterable<[user: string, ResPackage | null]> {
  yield ['the start', resPkg_screenLogo];
  yield ['the hall', resPkg];
  const rows = groupByLevel(LevelExcel.level);
  for (const [level] of rowsOf(LevelConfigExcel.levelConfig)) {
    yield [`level ${level}`, levelPackage(newPilot(), level, FightModeEnum.MAIN, (number) => rows[number])];
  }
}

/** What the game loads and no bundle has, and what else is wrong when it loads. */
export async function content(): Promise<string[]> {
  // A missing file is reported once, for the first user that needs it. Repeated warnings merge in
  // the set of findings.
  const [known, findings] = [new Set<string>(), new Set<string>()];
  const warn = console.warn;
  // Many parts of bosses only take hits.
  console.warn = (...words) => void (words[0] === unarmedParts || findings.add(words.join(' ')));
  const drawn = await drawnPictures();
  for (const [user, pack] of packages()) {
    for (const [bundle, { assetType, urls }] of Object.entries(pack ?? {})) {
      const source = await sourceOf(bundle);
      for (const url of urls) {
        const name = `${bundle}/${url}`;
        // Their bundles know pictures only once they are baked.
        const isThere = () => (assetType === 'picture' ? drawn.includes(name) : source.get(url, assetType));
        if (!known.has(name) && !isThere()) findings.add(`${user} needs ${name}`);
        known.add(name);
      }
    }
  }
  // From here on warnings reach the console again.
  console.warn = warn;
  return [...findings];
}
