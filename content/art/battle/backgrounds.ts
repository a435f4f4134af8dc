import type { Drawing } from '../Drawing';
import { picture } from '../svg';
import { grounds, type GroundName } from './ground';

/** The backgrounds by the name that levels call them. */
const themes: Record<string, GroundName> = {
  gameGB6: 'snow',
  gameGB7: 'sea',
  gameGB8: 'jungle',
  gameGB9: 'lava',
  gameGB10: 'city',
  gameGB11: 'canyon',
  gameGB12: 'nightSea',
  gameGB13: 'desert',
  gameGB14: 'storm',
  gameGB15: 'orbit',
};

export const backgrounds: Drawing[] = Object.entries(themes).map(([name, theme]) => ({
  name: `bg/${name}`,
  width: 960,
  height: 2048,
  svg: () => picture(grounds[theme]),
}));
