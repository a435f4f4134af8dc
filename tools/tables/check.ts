import { readdir } from 'node:fs/promises';

/** Each module in the folder exports one function that returns what is wrong. */
const folder = new URL('./checks/', import.meta.url);

let wrong = 0;
for (const file of (await readdir(folder)).sort()) {
  const checks = (await import(new URL(file, folder).href)) as Record<
    string,
    () => string[] | Promise<string[]>
  >;
  for (const [name, check] of Object.entries(checks)) {
    // A check that fails is a finding itself: the others still run.
    const findings = await Promise.resolve()
      .then(check)
      .catch((error: Error) => [error.stack!]);
    wrong += findings.length;
    console.log(`${name}: ${findings.length ? `${findings.length} findings` : 'ok'}`);
    for (const finding of findings) console.error(`  ${finding}`);
  }
}
process.exitCode = wrong ? 1 : 0;
