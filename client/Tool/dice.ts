import { director } from 'engine';
import { chancesFrom } from './define/chances';

/** Random choices. They come from the engine's chance, so that a seed repeats them. */
export const {
  randomInt,
  randomNumber,
  oneIn,
  randomWeightIndex,
  arrayRandomOne,
  arrayRandomSome,
  shuffleArray,
} = chancesFrom(() => director.chance.next());
