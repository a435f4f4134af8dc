import { existsSync } from 'node:fs';
import type { BundleSource } from 'engine';
import { GameInfo } from 'client/Script/data/GameInfo';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import { rowsOf } from 'client/Script/data/Table';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { levelPackage } from 'client/Script/game/manager/data/LevelPackage';
import { groupByLevel } from 'client/Script/game/manager/data/spawnRows';

/** Up to this level nothing may be missing; beyond it, what isn't made yet is only counted. */
const finishedLevels = 0;

const findings = new Set<string>();
const sources = new Map<string, BundleSource | undefined>();

async function load(bundle: string): Promise<BundleSource | undefined> {
  const module = new URL(`../../../content/${bundle}/index.ts`, import.meta.url);
  if (!existsSync(module)) return undefined;
  try {
    return ((await import(module.href)) as { bundle: BundleSource }).bundle;
  } catch (error) {
    findings.add(`${bundle} can't be loaded: ${error}`);
    return undefined;
  }
}

async function sourceOf(bundle: string): Promise<BundleSource | undefined> {
  if (!sources.has(bundle)) sources.set(bundle, await load(bundle));
  return sources.get(bundle);
}

function newPilot(): GameInfo {
  const player = new GameInfo();
  player.planeInfos = [{ planeId: 1031, quality: 1, star: 0, isDrive: true, attrInfos: [] }];
  return player;
}

/** What the battles of the main levels load and no bundle has. */
export async function content(): Promise<string[]> {
  const rows = groupByLevel(LevelExcel.level);
  const [all, missing] = [new Set<string>(), new Set<string>()];
  const warn = console.warn;
  console.warn = () => {};
  for (const [level] of rowsOf(LevelConfigExcel.levelConfig)) {
    const pack = levelPackage(newPilot(), level, FightModeEnum.MAIN, (number) => rows[number]);
    for (const [bundle, { assetType, urls }] of Object.entries(pack ?? {})) {
      const source = await sourceOf(bundle);
      for (const url of urls) {
        const name = `${bundle}/${url}`;
        if (!all.has(name) && !source?.get(url, assetType)) missing.add(name);
        all.add(name);
        if (missing.has(name) && level <= finishedLevels) findings.add(`level ${level} needs ${name}`);
      }
    }
  }
  console.warn = warn;
  console.log(`${missing.size} of ${all.size} assets that battles load aren't made yet`);
  return [...findings];
}
