/*
 * Simulates twelve players through the campaign and prints a table of their average earnings,
 * prices and fighting strength, one line for ten levels. Each career yields snapshots taken at
 * levels 10, 20 and so on; these are averaged across players, and the limits are tested on the
 * averages. The findings come back as strings, and an empty list means that no limit was crossed.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import { Chance } from 'engine';
import { pairs } from './gear';
import { diamonds, gold, Pilot } from './pilot';

const players = 12;
const longestCampaign = 120;

/** How a player stands after each ten levels. */
interface Stage {
  day: number;
  gold: number;
  diamonds: number;
  unspent: number;
  /** Gold for the next level of main gun and armour. */
  nextLevels: number;
  bossSeconds: number;
  hits: number;
  gear: string;
}

/**
 * Fewer than ten stages come back when the days run out first.
 */
function career(seed: number): Stage[] {
  const pilot = new Pilot(new Chance(seed));
  const stages: Stage[] = [];
  while (stages.length < 10 && pilot.day < longestCampaign) {
    pilot.liveADay();
    // The marks are looked up after a whole day, so the pilot may be past them: at level 12 the
    // mark is 10, and the boss and hits are reckoned for level 10, but with the gear and gold of
    // level 12.
    while (pilot.level >= (stages.length + 1) * 10) {
      const level = (stages.length + 1) * 10;
      stages.push({
        day: pilot.day,
        gold: pilot.income.get(gold)!,
        diamonds: pilot.income.get(diamonds)!,
        unspent: pilot.has(gold),
        nextLevels: pilot.gear.nextLevels(),
        bossSeconds: pilot.bossSeconds(level),
        hits: pilot.hits(level),
        gear: pilot.gear.describe(1),
      });
    }
  }
  return stages;
}

const number = (value: number) => Math.round(value).toLocaleString('en');

/** Prints what a normal player earns and what it buys, ten levels a line; gives what is out of balance. */
export function income(): string[] {
  const careers = Array.from({ length: players }, (_, i) => career(i + 1));
  // The table indexes all ten stages of every career, so one short career ends the run here.
  const stuck = careers.filter((stages) => stages.length < 10).length;
  if (stuck) return [`${stuck} of ${players} players don't finish the campaign in ${longestCampaign} days`];

  const findings: string[] = [];
  const [, keyPrice] = pairs(ItemExcel.item[12]!.price!)[0]!;
  const [revive] = CommonExcel.common.deathDiamodPrice.split(';').map(Number);
  const lines = [
    [
      'levels',
      'day',
      'gold a day',
      'next levels',
      'upgrades a day',
      'unspent',
      'diamonds a day',
      'keys',
      'revives',
    ],
  ].map((head) => [...head, 'boss', 'hits', 'main gun']);

  for (let i = 0; i < 10; i++) {
    const mean = (figure: (stage: Stage) => number) =>
      careers.reduce((sum, stages) => sum + figure(stages[i]!), 0) / players;
    // Day and income are running totals, so the previous stage is taken off; the first stage
    // counts from zero.
    const gained = (figure: (stage: Stage) => number) =>
      careers.reduce((sum, stages) => sum + figure(stages[i]!) - (i ? figure(stages[i - 1]!) : 0), 0) /
      players;
    const levels = `${i * 10 + 1}–${i * 10 + 10}`;
    // At least one day, because the figures below are divided by it.
    const days = Math.max(
      1,
      gained((stage) => stage.day),
    );
    const [earned, gems] = [gained((stage) => stage.gold) / days, gained((stage) => stage.diamonds) / days];
    // Unspent gold is counted in days of earnings: 30,000 left at 10,000 a day is 3 days, over the
    // limit of 2.
    const [price, unspent] = [mean((stage) => stage.nextLevels), mean((stage) => stage.unspent) / earned];
    const boss = mean((stage) => stage.bossSeconds);
    const hits = mean((stage) => stage.hits);

    if (days > 12) findings.push(`levels ${levels}: a dead end of ${number(days)} days`);
    if (price && earned < price) findings.push(`levels ${levels}: a day's gold doesn't buy an upgrade`);
    // The last ten levels may end with gold left over.
    if (unspent > 2 && i < 9)
      findings.push(`levels ${levels}: a flood, gold of ${number(unspent)} days lies idle`);
    if (boss < 10 || hits > 20) findings.push(`levels ${levels}: the player outgrows the enemies`);
    // Gear is text and has no mean, so the first player's stands for all.
    lines.push([
      levels,
      number(mean((stage) => stage.day)),
      number(earned),
      number(price),
      price ? (earned / price).toFixed(1) : '–',
      `${unspent.toFixed(1)} days`,
      number(gems),
      (gems / keyPrice).toFixed(1),
      (gems / revive!).toFixed(0),
      `${number(boss)} s`,
      hits.toFixed(1),
      careers[0]![i]!.gear,
    ]);
  }
  const widths = lines[0]!.map((_, column) => Math.max(...lines.map((line) => line[column]!.length)));
  for (const line of lines)
    console.log(line.map((cell, column) => cell.padStart(widths[column]!)).join('  '));
  return findings;
}
