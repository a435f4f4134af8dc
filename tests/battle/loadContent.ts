import { existsSync, readFileSync } from 'node:fs';
import { bundles, pictures, type PictureIndex } from 'engine';

const sources = {
  YuZhiTi: () => import('content/YuZhiTi'),
  TeXiao: () => import('content/TeXiao'),
  GamePictures: () => import('content/GamePictures'),
  GameSpine: () => import('content/GameSpine'),
  GameEnemyAnimations: () => import('content/GameEnemyAnimations'),
  Audio: () => import('content/Audio'),
};

const index = '.cache/public/content/pictures.json';

/** Loads all that a battle can need. Where no pictures have been baked yet, only their sizes are missing */
export async function loadContent(): Promise<void> {
  if (existsSync(index)) pictures.addIndex(JSON.parse(readFileSync(index, 'utf8')) as PictureIndex, '/');
  for (const [name, source] of Object.entries(sources)) {
    bundles.define(name, source);
    await (await bundles.load(name)).loadFolder('');
  }
}
