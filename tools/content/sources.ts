/*
 * Finds the modules that define pictures, and hashes a module together with what it imports, so
 * that a caller can tell whether anything behind it has changed. Imports are found in the text,
 * without running any code.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const rooms = ['engine', 'client', 'content', 'server'];
/**
 * Lines that import only types are passed over, and so is `import()`.
 */
const imports = /^(?:import|export)\s(?!type\s)[^'"]*?from\s+['"]([^'"]+)['"]/gm;

/** "content/<Bundle>/pictures.ts", and further modules of a bundle whose names end so. */
export const pictureModules = () =>
  readdirSync('content', { recursive: true, encoding: 'utf8' })
    .filter((file) => /^\w+[/\\]\w*pictures\.ts$/i.test(file))
    .map((file) => join('content', file))
    .sort();

/** A text that changes whenever a module, or any module of ours that it imports, does. */
export function fingerprint(...entries: string[]): string {
  const seen = new Set<string>();
  const hash = createHash('sha1');
  const visit = (file: string) => {
    if (seen.has(file)) return;
    // Marked before its imports are followed, so that modules importing each other don't go round
    // for ever.
    seen.add(file);
    const text = readFileSync(file, 'utf8');
    hash.update(file).update(text);
    for (const [, name] of text.matchAll(imports)) {
      const found = locate(name, file);
      if (found) visit(found);
    }
  };
  entries.forEach(visit);
  return hash.digest('hex');
}

function locate(name: string, from: string): string | undefined {
  const ours = name.startsWith('.') || rooms.includes(name.split('/')[0]);
  if (!ours) return undefined;
  // Names that start with a room count from the working directory.
  const base = name.startsWith('.') ? join(dirname(from), name) : name;
  return [`${base}.ts`, join(base, 'index.ts')].find((file) => existsSync(file));
}
