import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Sockets in folders may have too long a path. */
function socketOf(folder: string): string {
  const name = `corvane-${createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name);
}

const answers = (path: string) =>
  new Promise<boolean>((tell) => {
    const visit = connect(path, () => {
      visit.destroy();
      tell(true);
    });
    visit.on('error', () => tell(false));
  });

/**
 * Keeps other servers out of a folder: they would overwrite each other's players. What holds it is a socket, and a
 * process that is dead doesn't answer. Gives the way to let go.
 */
export async function lockFolder(folder: string): Promise<() => void> {
  mkdirSync(folder, { recursive: true });
  const path = socketOf(folder);
  if (await answers(path)) throw new Error(`The folder ${folder} is already in use by another game server`);
  if (process.platform !== 'win32') rmSync(path, { force: true });
  const lock = createServer().listen(path).unref();
  await once(lock, 'listening');
  return () => void lock.close();
}
