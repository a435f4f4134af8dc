import { renameSync, writeFileSync } from 'node:fs';

/** Other runs may read the file at this moment, and the disk may be full: it appears at once, whole. */
export function writeWhole(file: string, data: string | Buffer): void {
  const half = `${file}.${process.pid}`;
  writeFileSync(half, data);
  renameSync(half, file);
}
