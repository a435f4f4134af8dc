/*
 * Checks that what the game loads for the hall and for some levels exists and has its pictures
 * drawn. The names of drawn pictures are gathered from the bundles' picture files, then each
 * listed asset is fetched, and the names its sprites and skeletons use are looked up among them.
 * Gaps are collected, so one run reports them all.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { type Asset, type BundleSource, Skeleton, Sprite } from 'engine';
import { resPkg } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { Sheet } from './art/Drawing';

const read = <T>(path: string): Promise<T> => import(/* @vite-ignore */ `${import.meta.dirname}/${path}`);

/** The full names of the pictures that a bundle draws. */
async function drawnIn(bundle: string): Promise<string[]> {
  // Takes in both `Pictures.ts` and `pictures.ts` endings. Each such file must export `sheets`, or
  // the lookup below throws.
  const files = readdirSync(`${import.meta.dirname}/${bundle}`).filter((file) => /ictures\.ts$/.test(file));
  const modules = await Promise.all(files.map((file) => read<{ sheets: Sheet[] }>(`${bundle}/${file}`)));
  const drawings = modules.flatMap(({ sheets }) => sheets).flatMap((sheet) => sheet.drawings);
  return drawings.map(({ name }) => `${bundle}/${name}`);
}

function picturesOf(asset: Asset): string[] {
  // Only assets with a `create` method are built and searched; others just have to exist.
  if (typeof asset !== 'object' || !('create' in asset)) return [];
  const root = asset.create();
  const skins = root
    .getComponentsInChildren(Skeleton)
    .flatMap(({ data }) => Object.values(data?.skins ?? {}));
  const parts = skins.flatMap((skin) => Object.values(skin)).flatMap((slot) => Object.values(slot));
  return [...root.getComponentsInChildren(Sprite), ...parts].map(({ picture }) => picture).filter(Boolean);
}

const places: [name: string, level: number][] = [
  ['the hall', 0],
  ['level 1', 1],
  ['level 10', 10],
  ['level 70', 70],
];

test.each(places)('all that %s loads is there, with its pictures', async (_, level) => {
  GameMgr.ins.gameInfo.planeInfos = [{ planeId: 1031, isDrive: true, star: 0, quality: 1, attrInfos: [] }];
  const pack = level ? DataMgr.ins.getLevelLoadingInfo(level)! : resPkg;
  const pictures = await Promise.all(['resources', ...Object.keys(pack)].map(drawnIn));
  // `plain` counts as drawn without a bundle. A picture from a bundle that is neither `resources`
  // nor in the pack counts as missing.
  const drawn = new Set(['plain', ...pictures.flat()]);
  const missing = new Set<string>();
  for (const [name, { assetType, urls }] of Object.entries(pack)) {
    const { bundle } = await read<{ bundle: BundleSource }>(`${name}/index.ts`);
    for (const url of urls) {
      const asset = bundle.get(url, assetType);
      if (!asset) missing.add(`${name}/${url}`);
      else for (const picture of picturesOf(asset)) if (!drawn.has(picture)) missing.add(picture);
    }
  }
  expect([...missing]).toEqual([]);
});
