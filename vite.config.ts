/*
 * Sets up the build and splits the tests into two projects, one for the browser tests and one for
 * the rest. Both extend the shared settings, so aliases and plugins hold for them too.
 */
import { defineConfig } from 'vitest/config';
import { keepLasting } from './tools/lasting.ts';
import { manifest } from './tools/manifest.ts';
import { preload } from './tools/preload.ts';

/**
 * One project includes this pattern and the other excludes it; without the exclusion, the unit
 * pattern over tests would run these files a second time.
 */
const browserTests = ['tests/browser/**/*.test.ts'];

export default defineConfig({
  resolve: { tsconfigPaths: true },
  publicDir: '.cache/public',
  plugins: [manifest(), preload(), keepLasting()],
  build: { target: 'es2022', chunkSizeWarningLimit: 1500 },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{engine,client,content,server,tools,tests}/**/*.test.ts'],
          exclude: browserTests,
          // Whole battles and careers are played here, and machines may be busy: this only ends what hangs.
          testTimeout: 900_000,
          hookTimeout: 900_000,
          expect: { poll: { timeout: 900_000 } },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: browserTests,
          fileParallelism: false,
          testTimeout: 900_000,
          hookTimeout: 900_000,
        },
      },
    ],
  },
});
