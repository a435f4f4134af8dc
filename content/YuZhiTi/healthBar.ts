import { part, progressBar, Sprite, sprite } from 'engine';
import { Bloodbar } from 'client/Script/game/war/Bloodbar';
import { family } from 'content/families';

const picture = (name: string) => `YuZhiTi/bar/${name}`;

/** The bar below an enemy. It takes its width from the enemy. */
export const healthBar = family(
  'item',
  () => ['Bloodbar'],
  (name) => {
    const trough = part(Sprite, { picture: picture('trough'), kind: 'sliced' });
    return progressBar(name, { width: 60, height: 12, with: [trough, new Bloodbar()] }, [
      sprite('bar', { picture: picture('red'), kind: 'sliced', anchorX: 0, width: 55, height: 7 }),
    ]);
  },
);
