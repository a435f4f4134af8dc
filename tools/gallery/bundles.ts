import { bundles, type BundleSource } from 'engine';

/** Where the game's content is. */
const modules: Record<string, () => Promise<{ bundle: BundleSource }>> = {
  Audio: () => import('content/Audio'),
  GameEnemyAnimations: () => import('content/GameEnemyAnimations'),
  GamePictures: () => import('content/GamePictures'),
  GameShader: () => import('content/GameShader'),
  GameSpine: () => import('content/GameSpine'),
  resources: () => import('content/resources'),
  TeXiao: () => import('content/TeXiao'),
  YuZhiTi: () => import('content/YuZhiTi'),
};

export function defineBundles(): void {
  for (const [name, load] of Object.entries(modules)) bundles.define(name, load);
}

/** All that a bundle has, without loading any of it. */
export const contentOf = async (name: string): Promise<BundleSource> => (await modules[name]()).bundle;

/** Loads prefabs, named "<Bundle>/<path>", so that the game finds what it looks up. */
export async function loadPrefabs(...names: string[]): Promise<void> {
  await Promise.all(
    names.map(async (name) => {
      const slash = name.indexOf('/');
      await (await bundles.load(name.slice(0, slash))).load(name.slice(slash + 1), 'prefab');
    }),
  );
}
