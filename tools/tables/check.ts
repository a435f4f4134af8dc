import { readdir } from 'node:fs/promises';

type Checks = Record<string, () => string[] | Promise<string[]>>;

/** Each module in the folder exports functions that return what is wrong. */
const folder = new URL('./checks/', import.meta.url);

/** What fails is a finding itself: all else is still checked. */
const failure = (error: Error) => [error.stack!];

let wrong = 0;
for (const file of (await readdir(folder)).sort()) {
  const checks = await (import(new URL(file, folder).href) as Promise<Checks>).catch(
    (error: Error): Checks => ({ [file]: () => failure(error) }),
  );
  for (const [name, check] of Object.entries(checks)) {
    const findings = await Promise.resolve().then(check).catch(failure);
    wrong += findings.length;
    console.log(`${name}: ${findings.length ? `${findings.length} findings` : 'ok'}`);
    for (const finding of findings) console.error(`  ${finding}`);
  }
}
process.exitCode = wrong ? 1 : 0;
