import { type Asset, bundles } from 'engine';

/** Makes bundles of a test's own assets, by bundle and path, and loads them. */
export async function fillBundles(content: Record<string, Record<string, Asset>>): Promise<void> {
  for (const [name, assets] of Object.entries(content)) {
    bundles.release(name);
    bundles.define(name, async () => ({ bundle: { get: (path) => assets[path] } }));
    const bundle = await bundles.load(name);
    await Promise.all(Object.keys(assets).map((path) => bundle.load(path)));
  }
}
