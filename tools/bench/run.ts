// Measures the engine: runs what each module in this folder exports as `bench`, and prints the figures.
// `npm run bench scene` runs one module.
import { readdirSync } from 'node:fs';
import type { Bench } from './Bench';

const chosen = process.argv.slice(2);
const format = (value: number) => value.toFixed(value < 10 ? 2 : 0);

async function run(name: string): Promise<void> {
  const { bench } = (await import(`./${name}.ts`)) as { bench?: Bench };
  if (!bench) return;
  console.log(`\n${name}`);
  for (const { what, value, unit, limit } of await bench()) {
    const allowed = limit === undefined ? '' : `  (at most ${limit})${value > limit ? '  TOO MUCH' : ''}`;
    console.log(`  ${what.padEnd(52)}${format(value).padStart(8)} ${unit}${allowed}`);
    if (limit !== undefined && value > limit) process.exitCode = 1;
  }
}

for (const file of readdirSync(import.meta.dirname).sort()) {
  const name = file.replace(/\.ts$/, '');
  if (name === file || name === 'run' || (chosen.length && !chosen.includes(name))) continue;
  try {
    await run(name);
  } catch (error) {
    console.error(`${name} failed:`, error);
    process.exitCode = 1;
  }
}
