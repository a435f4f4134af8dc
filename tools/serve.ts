import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { build, createServer, type InlineConfig, preview } from 'vite';
import { type GameServer, startServer } from 'server/main';
import type { ServerOptions } from 'server/World';
import { buildContent } from './content/build';
import { followChanges } from './follow';

interface Options extends Omit<ServerOptions, 'port'> {
  /** Of the page; 0 takes any free one. */
  port: number;
  gamePort: number;
  /** Serves the sources and follows changes, in place of the built page. */
  dev?: boolean;
  /** Where the built page is put: by default in a folder that no other running game uses. */
  outDir?: string;
}

export interface ServedGame {
  /** Address of the page. */
  url: string;
  server: GameServer;
  close(): Promise<void>;
}

/** Milliseconds that a build may take. */
const longestBuild = 600_000;

/** Makes room for a new build. The files of the last one stay: pages that are still open ask for them. */
function forgetOldBuilds(folder: string): void {
  const page = join(folder, 'index.html');
  if (!existsSync(page)) return;
  const begin = statSync(page).mtimeMs - longestBuild;
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    if (entry.isFile() && statSync(path).mtimeMs < begin) rmSync(path);
  }
}

/** Builds content and page, and serves them together with the local game server. */
export async function serveGame(options: Options): Promise<ServedGame> {
  const { port, gamePort, dev = false, ...world } = options;
  await buildContent();
  let server = await startServer({ ...world, port: gamePort });
  const { outDir = `.cache/page-${server.port}` } = options;
  // The page asks its own address for accounts and server lists.
  const way = { target: `http://127.0.0.1:${server.port}`, xfwd: true };
  const paths = ['/api', '/register', '/login', '/pay', '/terms', '/delete'];
  const proxy = Object.fromEntries(paths.map((path) => [path, way]));
  const place = { port, strictPort: port !== 0, proxy };
  const config: InlineConfig = {
    logLevel: 'warn',
    build: { outDir, emptyOutDir: false },
    server: place,
    // With it, answers would depend on who asks: what has come for a script would come again for `fetch`.
    preview: { ...place, cors: false },
  };

  if (!dev) {
    forgetOldBuilds(outDir);
    await build(config);
  }
  const page = dev ? await (await createServer(config)).listen() : await preview(config);
  if ('watcher' in page) {
    followChanges(page, async (main) => {
      const { port } = server;
      await server.close();
      server = await main.startServer({ ...world, port });
    });
  }
  const { port: taken } = page.httpServer!.address() as AddressInfo;
  return {
    url: `http://localhost:${taken}/`,
    get server() {
      return server;
    },
    async close() {
      await Promise.all([page.close(), server.close()]);
    },
  };
}
