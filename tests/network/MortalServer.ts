/*
 * Builds the server program once, then keeps spawned processes of it in reserve and starts the
 * next one whenever the current one exits. start() has to come first, since kill() and end() use
 * the process that it sets.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { build } from 'vite';

const reserve = 4;

/** A game server in a process of its own. Whenever it is killed, another one takes its place. */
export class MortalServer {
  isUp = false;
  private current: ChildProcess | null = null;
  private readonly waiting: ChildProcess[] = [];
  private isOver = false;

  constructor(
    private readonly port: number,
    private readonly dataDir: string,
  ) {}

  async start(): Promise<void> {
    // As a single file the program starts several times as fast.
    await build({
      configFile: false,
      logLevel: 'warn',
      publicDir: false,
      resolve: { tsconfigPaths: true },
      ssr: { noExternal: true },
      build: { ssr: 'tests/network/serverProcess.ts', outDir: join(this.dataDir, 'program') },
    });
    await this.next();
  }

  kill(): void {
    this.isUp = false;
    this.current!.kill('SIGKILL');
  }

  end(): void {
    // Set before the kills, or the exit of the current process would start a successor.
    this.isOver = true;
    for (const child of [this.current!, ...this.waiting]) child.kill('SIGKILL');
  }

  private async next(): Promise<void> {
    // Fills up to five: one to take over now and four behind it, already spawned for the next
    // kills.
    while (this.waiting.length <= reserve) this.waiting.push(this.prepare());
    const child = (this.current = this.waiting.shift()!);
    child.once('exit', () => {
      if (!this.isOver) void this.next();
    });
    child.stdin!.write('start');
    // The first output counts as the sign that the server is ready.
    await once(child.stdout!, 'data');
    this.isUp = true;
  }

  private prepare(): ChildProcess {
    const program = join(this.dataDir, 'program/serverProcess.js');
    return spawn(process.execPath, [program, String(this.port), this.dataDir], {
      stdio: ['pipe', 'pipe', 'inherit'],
    });
  }
}
