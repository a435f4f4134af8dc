import { levelTypeOf } from 'client/Script/data/battle/levelConfig';
import type { Sky } from '../../tests/battle/survey';
import type { Bench } from './Bench';
import { flyAll } from './sky/flyAll';

const levels = Array.from({ length: 100 }, (_, i) => i + 1);
/** Most new players come here on the day on which they begin: the idle chest has had no night to fill. */
const firstEvening = levels.slice(11, 20);
/** A single flight says little: each level is flown by players with other gear and other luck. `PLAYERS` names others. */
const players = (process.env.PLAYERS ?? '1,2,3,4,5,6,7,8,9,10,11,12').split(',').map(Number);

/** By what waits at a level's end; its number is that of `levelType`. */
const kinds = { 'plain levels': 1, 'small bosses': 3, 'great bosses': 2 };
type Kind = keyof typeof kinds;
const isKind = (kind: Kind) => (level: number) => levelTypeOf(level) === kinds[kind];

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;
const percent = (share: number) => `${(100 * share).toFixed(0)} %`;

/** What players meet on a level, first try. */
interface Report {
  level: number;
  lost: number;
  sky: Sky;
}

function report(level: number, flights: Sky[]): Report {
  const of = (column: keyof Sky) => median(flights.map((sky) => Number(sky[column])));
  const sky: Sky = {
    won: of('won') === 1,
    seconds: of('seconds'),
    planes: of('planes'),
    shots: of('shots'),
    life: of('life'),
    empty: of('empty'),
    health: of('health'),
  };
  return { level, lost: flights.filter(({ won }) => !won).length, sky };
}

const columns: [title: string, show: (report: Report) => string][] = [
  ['lost', ({ lost }) => `${lost} of ${players.length}`],
  ['seconds', ({ sky }) => sky.seconds.toFixed(0)],
  ['enemies in sight', ({ sky }) => sky.planes.toFixed(1)],
  ['each for', ({ sky }) => `${sky.life.toFixed(1)} s`],
  ['enemy shots', ({ sky }) => sky.shots.toFixed(0)],
  ['nobody for', ({ sky }) => `${sky.empty.toFixed(1)} s`],
  ['least health', ({ sky }) => percent(Math.max(0, sky.health))],
];

function print(reports: Report[]): void {
  console.log(`  level  ${columns.map(([title]) => title.padStart(6)).join('  ')}`);
  for (const one of reports) {
    const cells = columns.map(([title, show]) => show(one).padStart(Math.max(6, title.length)));
    console.log(`  ${String(one.level).padStart(5)}  ${cells.join('  ')}`);
  }
}

/** The share of flights that are lost. */
function lossesOf(reports: Report[]): number {
  return reports.reduce((sum, { lost }) => sum + lost, 0) / (reports.length * players.length);
}

/** What is lost in each ten levels, kind by kind. */
function curve(reports: Report[]): Record<Kind, number[]> {
  const tens = levels.filter((level) => level % 10 === 0);
  const of = (kind: Kind) =>
    tens.map((last) =>
      lossesOf(reports.filter(({ level }) => level > last - 10 && level <= last && isKind(kind)(level))),
    );
  const losses = {
    'plain levels': of('plain levels'),
    'small bosses': of('small bosses'),
    'great bosses': of('great bosses'),
  };
  console.log(`\n  lost at the first try  ${Object.keys(kinds).join('  ')}`);
  tens.forEach((last, i) => {
    const cells = Object.values(losses).map((column) => percent(column[i]!).padStart(12));
    console.log(`  ${`${last - 9} to ${last}`.padStart(21)}  ${cells.join('  ')}`);
  });
  return losses;
}

/** How much a ten falls behind the hardest one before it. */
const deepestFall = (losses: number[]) =>
  Math.max(...losses.map((share, i) => Math.max(0, ...losses.slice(0, i)) - share));

async function fly(levels: number[], isFirstEvening: boolean): Promise<Report[]> {
  const flights = levels.flatMap((level) => players.map((player) => ({ level, player, isFirstEvening })));
  const skies = await flyAll(flights);
  const reports = levels.map((level) =>
    report(
      level,
      skies.filter((_, i) => flights[i]!.level === level),
    ),
  );
  print(reports);
  return reports;
}

/** Flies all levels, each with the gear of players who got there, and prints how full and how hard they are. */
export const bench: Bench = async () => {
  const reports = await fly(levels, false);
  console.log('\n  without a night');
  const evening = await fly(firstEvening, true);
  const losses = curve(reports);
  const plain = reports.filter(({ level }) => isKind('plain levels')(level));
  const after = (from: number, kind: Kind) =>
    lossesOf(reports.filter(({ level }) => level > from && isKind(kind)(level)));
  return [
    {
      what: 'levels that more than three of four players lose',
      value: reports.filter(({ lost }) => lost > 0.75 * players.length).length,
      unit: '',
      limit: 0,
    },
    {
      what: 'lost in the first ten levels',
      value: 100 * lossesOf(reports.slice(0, 10)),
      unit: '%',
      limit: 5,
    },
    {
      what: 'lost on the first evening from 12 to 20',
      value: 100 * lossesOf(evening),
      unit: '%',
      limit: 25,
    },
    // The difference of two tens is luck to this extent.
    {
      what: 'a ten easier than one before it, plain levels, by',
      value: 100 * deepestFall(losses['plain levels']),
      unit: '%',
      limit: 15,
    },
    {
      what: 'plain levels won from 71 on',
      value: 100 * (1 - after(70, 'plain levels')),
      unit: '%',
      limit: 85,
    },
    {
      what: 'small bosses easier than plain levels from 11 on, by',
      value: 100 * (after(10, 'plain levels') - after(10, 'small bosses')),
      unit: '%',
      limit: 0,
    },
    {
      what: 'great bosses easier than plain levels from 11 on, by',
      value: 100 * (after(10, 'plain levels') - after(10, 'great bosses')),
      unit: '%',
      limit: 0,
    },
    {
      what: 'levels won without a scratch',
      value: reports.filter(({ sky }) => sky.health === 1).length,
      unit: '',
    },
    {
      what: 'enemies in sight between bosses, median',
      value: median(plain.map(({ sky }) => sky.planes)),
      unit: '',
    },
    { what: 'each seen for, median', value: median(plain.map(({ sky }) => sky.life)), unit: 's' },
    {
      what: 'longest without anybody',
      value: Math.max(...plain.map(({ sky }) => sky.empty)),
      unit: 's',
      limit: 2,
    },
  ];
};
