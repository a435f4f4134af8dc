import { resolve } from 'node:path';
import { createServerModuleRunner, normalizePath, type ViteDevServer } from 'vite';
import { buildContent } from './content/build';

type Main = typeof import('server/main');

/** Editors and tools write several files at once. */
const pause = 200;

/**
 * Follows changes that the page alone would miss. When a file changes that the game server is made of, tables among
 * them, `restart` gets the server's new code; new drawings are made, and the page shows them.
 */
export function followChanges(page: ViteDevServer, restart: (main: Main) => Promise<void>): void {
  const { ssr } = page.environments;
  const runner = createServerModuleRunner(ssr, { hmr: false });
  const load = (): Promise<Main> => {
    runner.clearCache();
    return runner.import('/server/main.ts');
  };
  const content = normalizePath(resolve('content'));
  const changed = new Set<string>();

  async function follow(): Promise<void> {
    const files = [...changed];
    changed.clear();
    if (files.some((file) => ssr.moduleGraph.getModulesByFile(file)?.size)) {
      // Code that can't run stops here, and the old server goes on.
      await restart(await load());
      console.log('The game server has started anew.');
    }
    if (files.some((file) => file.startsWith(content))) {
      const report = await buildContent();
      if (report.includes('drew')) page.ws.send({ type: 'full-reload' });
    }
  }

  // Once it has been loaded, the server's files are known.
  let work: Promise<unknown> = load().catch(console.error);
  page.watcher.on('change', (path) => {
    if (!/(?<!\.test)\.ts$/.test(path)) return;
    if (!changed.size) setTimeout(() => (work = work.then(follow).catch(console.error)), pause);
    changed.add(normalizePath(path));
  });
}
