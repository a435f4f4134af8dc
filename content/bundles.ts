import { bundles } from 'engine';

const sources = {
  Audio: () => import('./Audio'),
  GameEnemyAnimations: () => import('./GameEnemyAnimations'),
  GameLogo: () => import('./GameLogo'),
  GamePictures: () => import('./GamePictures'),
  GameSpine: () => import('./GameSpine'),
  resources: () => import('./resources'),
  TeXiao: () => import('./TeXiao'),
  YuZhiTi: () => import('./YuZhiTi/first'),
};

/** Says where the game's content is. Each bundle is loaded when it is first needed. */
export function defineBundles(): void {
  for (const [name, source] of Object.entries(sources)) bundles.define(name, source);
}
