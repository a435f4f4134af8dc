import { bundles } from 'engine';
import { section } from './section';

/** Hold a finger down to aim, let go to shoot. */
export const littleBall = section('LittleBall', async () => {
  const bundle = await bundles.load('GameShader');
  return (await bundle.load('LittleBall', 'prefab')).create();
});
