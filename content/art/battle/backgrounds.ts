/*
 * Pairs each background name with a theme and lists one 960 by 2048 drawing per tile of it. The
 * tiles of one background share its theme; only the index handed to drawTile tells them apart.
 */
import type { Drawing } from '../Drawing';
import { picture } from '../svg';
import { grounds, type GroundName } from './ground';
import { drawTile } from './ground/Relief';
import { tilesOf } from './tiles';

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

export const backgrounds: Drawing[] = Object.entries(themes).flatMap(([ground, theme]) =>
  tilesOf(ground).map((name, i) => ({
    name,
    width: 960,
    height: 2048,
    svg: () => picture(() => drawTile(i, grounds[theme])),
  })),
);
