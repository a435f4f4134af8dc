import type { BundleSource } from 'engine';
import { GameInfo } from 'client/Script/data/GameInfo';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import { rowsOf } from 'client/Script/data/Table';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { levelPackage } from 'client/Script/game/manager/data/LevelPackage';
import { groupByLevel } from 'client/Script/game/manager/data/spawnRows';

const sourceOf = async (bundle: string) =>
  ((await import(`../../../content/${bundle}/index.ts`)) as { bundle: BundleSource }).bundle;

function newPilot(): GameInfo {
  const player = new GameInfo();
  player.planeInfos = [{ planeId: 1031, quality: 1, star: 0, isDrive: true, attrInfos: [] }];
  return player;
}

/** What the battles of the main levels load and no bundle has. */
export async function content(): Promise<string[]> {
  const rows = groupByLevel(LevelExcel.level);
  const [known, findings] = [new Set<string>(), new Set<string>()];
  const warn = console.warn;
  console.warn = () => {};
  for (const [level] of rowsOf(LevelConfigExcel.levelConfig)) {
    const pack = levelPackage(newPilot(), level, FightModeEnum.MAIN, (number) => rows[number]);
    for (const [bundle, { assetType, urls }] of Object.entries(pack ?? {})) {
      const source = await sourceOf(bundle);
      for (const url of urls) {
        const name = `${bundle}/${url}`;
        if (!known.has(name) && !source.get(url, assetType)) findings.add(`level ${level} needs ${name}`);
        known.add(name);
      }
    }
  }
  console.warn = warn;
  return [...findings];
}
