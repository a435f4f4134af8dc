// Finds the browsers that tests drive. Chromium is CHROMIUM_PATH, or the first one on the PATH.
import { existsSync, readdirSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const folders = (process.env.PATH ?? '').split(delimiter);

/** @returns {string | undefined} */
export function findBrowser() {
  return process.env.CHROMIUM_PATH || findProgram(...names);
}

/** Safari's engine, with the driver that tests speak to. @returns {string | undefined} */
export function findWebKit() {
  const libraries = existsSync('/usr/lib') ? readdirSync('/usr/lib') : [];
  const window = libraries
    .map((folder) => join('/usr/lib', folder, 'webkit2gtk-4.1/MiniBrowser'))
    .find((path) => existsSync(path));
  return findProgram('WebKitWebDriver') && findProgram('xvfb-run') && findProgram('xauth') && window;
}

/** The first of these programs on the PATH. */
function findProgram(...programs) {
  return folders
    .flatMap((folder) => programs.map((name) => join(folder, name)))
    .find((path) => existsSync(path));
}
