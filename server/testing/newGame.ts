/*
 * Starts a server on a fresh temporary folder with a fixed seed and a movable clock, and hands out
 * players connected to it. Everything is taken down when the test finishes.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { startServer } from '../main';
import type { ServerOptions } from '../World';
import { TestPlayer } from './TestPlayer';

const hour = 3_600_000;

/** A server for one test, on a clock that the test moves. */
export async function newGame(options: Partial<ServerOptions> = {}) {
  const dataDir = mkdtempSync(join(tmpdir(), 'corvane-'));
  const players: TestPlayer[] = [];
  const log: string[] = [];
  const clock = {
    time: new Date(2030, 0, 1, 12).getTime(),
    now: () => clock.time,
    pass: (hours: number) => void (clock.time += hours * hour),
  };
  // Port 0 lets the system pick a free one. The options come last, so a test can override any
  // default.
  const start = (port = 0) =>
    startServer({ port, dataDir, seed: 1, clock, log: (line) => log.push(line), ...options });

  const game = {
    server: await start(),
    clock,
    log,
    dataDir,
    async newPlayer(): Promise<TestPlayer> {
      const player = new TestPlayer(game.server.port);
      players.push(player);
      return player.enter();
    },
    /** As after a crash: closing a server stores nothing. */
    async restart(): Promise<void> {
      await game.server.close();
      // Same port and folder: players keep the port they were made with and must find the server
      // again.
      game.server = await start(game.server.port);
    },
  };
  onTestFinished(async () => {
    // The folder goes last, once the server that uses it is closed.
    for (const player of players) player.leave();
    await game.server.close();
    rmSync(dataDir, { recursive: true });
  });
  return game;
}
