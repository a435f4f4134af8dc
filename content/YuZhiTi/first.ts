import type { BundleSource } from 'engine';
import { listed, prefabBundle } from 'content/families';
import { loadingScene } from './LoadingScene';
import { messageBox } from './ui/TipsUI';

/** What shows before the login. */
const early = prefabBundle({ '': listed(loadingScene), UI: listed(messageBox) });
let all: BundleSource | null = null;

/** The bundle as the game loads it: everything else arrives when it is first asked for. */
export const bundle: BundleSource = {
  async prepare(path, kind) {
    if (!early.get(path, kind)) all ??= (await import('.')).bundle;
  },
  get: (path, kind) => (all ?? early).get(path, kind),
  list: (folder, kind) => (all ?? early).list!(folder, kind),
  pages: (path) => (all ?? early).pages!(path),
};
