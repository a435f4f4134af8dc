import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Plugin } from 'vite';

/** Files whose names change with their contents. */
const lasting = /^\/(assets\/.+|content\/.+\.[0-9a-f]{10}\.webp)$/;

/** Lets browsers keep what can't change, without asking again: on a poor line each question takes its time. */
export const keepLasting = (): Plugin => ({
  name: 'keep-lasting',
  configurePreviewServer({ middlewares, config }) {
    const folder = resolve(config.root, config.build.outDir);
    middlewares.use(({ url = '' }, response, next) => {
      // The first page stands in for a file that is missing, and isn't to be kept in its place.
      if (lasting.test(url) && existsSync(join(folder, url)))
        response.setHeader('Cache-Control', 'max-age=31536000, immutable');
      next();
    });
  },
});
