import { loadContent } from '../../tests/battle/loadContent';
import { type Sky, survey } from '../../tests/battle/survey';
import type { Bench } from './Bench';

const levels = Array.from({ length: 100 }, (_, i) => i + 1);
/** A single flight says little: each level is flown by players with other gear and other luck. */
const players = [1, 2, 3];
/** Bosses and their small brothers have the sky to themselves for a while. */
const hasBoss = (level: number) => [0, 3, 5, 7].includes(level % 10);

const columns: [title: string, show: (sky: Sky) => string][] = [
  ['won', ({ won }) => (won ? 'yes' : 'no')],
  ['seconds', ({ seconds }) => seconds.toFixed(0)],
  ['enemies in sight', ({ planes }) => planes.toFixed(1)],
  ['each for', ({ life }) => `${life.toFixed(1)} s`],
  ['enemy shots', ({ shots }) => shots.toFixed(0)],
  ['nobody for', ({ empty }) => `${empty.toFixed(1)} s`],
  ['least health', ({ health }) => `${Math.max(0, health * 100).toFixed(0)} %`],
];

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

function usual(flights: Sky[]): Sky {
  const of = (column: keyof Sky) => median(flights.map((sky) => Number(sky[column])));
  return {
    won: of('won') === 1,
    seconds: of('seconds'),
    planes: of('planes'),
    shots: of('shots'),
    life: of('life'),
    empty: of('empty'),
    health: of('health'),
  };
}

/** Flies all levels, each with the gear of players who got there, and prints how full their skies are. */
export const bench: Bench = async () => {
  await loadContent();
  console.log(`  level  ${columns.map(([title]) => title).join('  ')}`);
  const skies = levels.map((level) => {
    const sky = usual(players.map((player) => survey(level, player)));
    const cells = columns.map(([title, show]) => show(sky).padStart(title.length));
    console.log(`  ${String(level).padStart(5)}  ${cells.join('  ')}`);
    return sky;
  });
  const ordinary = skies.filter((_, i) => !hasBoss(levels[i]));
  return [
    {
      what: 'levels that most lose at the first try',
      value: skies.filter(({ won }) => !won).length,
      unit: '',
      limit: 15,
    },
    {
      what: 'levels won without a scratch',
      value: skies.filter(({ health }) => health === 1).length,
      unit: '',
    },
    {
      what: 'enemies in sight between bosses, median',
      value: median(ordinary.map(({ planes }) => planes)),
      unit: '',
    },
    { what: 'each seen for, median', value: median(ordinary.map(({ life }) => life)), unit: 's' },
    {
      what: 'longest without anybody',
      value: Math.max(...ordinary.map(({ empty }) => empty)),
      unit: 's',
      limit: 2,
    },
  ];
};
