import type { BundleSource } from 'engine';
import { listed, prefabBundle } from 'content/families';
import { loadingScene } from './LoadingScene';
import { messageBox } from './ui/TipsUI';

/** What shows before the login. */
const early = prefabBundle({ '': listed(loadingScene), UI: listed(messageBox) });
let all: BundleSource | null = null;
let coming: Promise<unknown> | null = null;

/** However many wait for it, it is asked for once: the page begins anew when the same script is lost twice. */
function loadAll(): Promise<unknown> {
  coming ??= import('.').then(({ bundle }) => (all = bundle)).finally(() => (coming = null));
  return coming;
}

/** The bundle as the game loads it: everything else arrives when it is first asked for. */
export const bundle: BundleSource = {
  async prepare(path, kind) {
    if (!all && !early.get(path, kind)) await loadAll();
  },
  get: (path, kind) => (all ?? early).get(path, kind),
  list: (folder, kind) => (all ?? early).list!(folder, kind),
  pages: (path) => (all ?? early).pages!(path),
};
