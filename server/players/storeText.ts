import { closeSync, fsyncSync, openSync, renameSync, writeSync } from 'node:fs';
import { dirname } from 'node:path';

function sync(path: string, flags: string, write?: (file: number) => void): void {
  const file = openSync(path, flags);
  try {
    write?.(file);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
}

/** Replaces a file as a whole: whatever happens, it holds the old text or the new one. */
export function storeText(path: string, text: string): void {
  const draft = `${path}.new`;
  sync(draft, 'w', (file) => {
    const bytes = Buffer.from(text);
    for (let at = 0; at < bytes.length;) at += writeSync(file, bytes, at);
  });
  renameSync(draft, path);
  // Windows can't open folders, and keeps renames by itself.
  if (process.platform !== 'win32') sync(dirname(path), 'r');
}
