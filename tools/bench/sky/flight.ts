import { loadContent } from '../../../tests/battle/loadContent';
import { eveningPlayer, playerAt } from '../../../tests/battle/newPlayer';
import { survey } from '../../../tests/battle/survey';

/** A level, and who flies it. */
export interface Flight {
  level: number;
  player: number;
  /** Who has come so far without a night. */
  isFirstEvening: boolean;
}

const loaded = loadContent();

process.on('message', async ({ level, player, isFirstEvening }: Flight) => {
  await loaded;
  // Each level has players of its own: who has found a good gun flies it in all levels that follow.
  const who = isFirstEvening ? eveningPlayer(level - 1, player) : playerAt(level, 1000 * level + player);
  process.send!(survey(level, player, who));
});
