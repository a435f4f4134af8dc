import { bundles } from 'engine';

/** Says where the game's content is. */
export function defineBundles(): void {
  bundles.define('Audio', () => import('content/Audio'));
  bundles.define('GamePictures', () => import('content/GamePictures'));
  bundles.define('resources', () => import('content/resources'));
  bundles.define('TeXiao', () => import('content/TeXiao'));
  bundles.define('YuZhiTi', () => import('content/YuZhiTi'));
}

/** Loads whole folders, so that the game finds what it looks up. */
export async function loadFolders(...folders: [bundle: string, folder: string][]): Promise<void> {
  await Promise.all(
    folders.map(async ([bundle, folder]) => (await bundles.load(bundle)).loadFolder(folder, 'prefab')),
  );
}
