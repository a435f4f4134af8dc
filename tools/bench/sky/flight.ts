import { loadContent } from '../../../tests/battle/loadContent';
import { survey } from '../../../tests/battle/survey';

/** A level, and who flies it. */
export interface Flight {
  level: number;
  player: number;
}

const loaded = loadContent();

process.on('message', async ({ level, player }: Flight) => {
  await loaded;
  process.send!(survey(level, player));
});
