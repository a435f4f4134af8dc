// Makes a fresh clone ready: packages, and for the tests a browser. Does nothing when all is there.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const lock = readFileSync('package-lock.json', 'utf8');
const stamp = 'node_modules/.installed-lock';
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  console.log('\n  Getting ready: the first start takes a few minutes.');
  // Of npm's reports only errors matter to who wants to play.
  execSync('npm ci --loglevel=error', { stdio: ['inherit', 'ignore', 'inherit'] });
  writeFileSync(stamp, lock);
}

if (process.argv.includes('--browser')) {
  const { findBrowser, findWebKit } = await import('./browser.mjs');
  const canInstall = process.platform === 'linux' && process.getuid?.() === 0;
  const install = (packages) => {
    run(`apt-get update -qq && apt-get install -y -qq --no-install-recommends ${packages}`);
  };
  if (!findBrowser()) {
    if (!canInstall) {
      console.error('The browser tests need Chromium: install it, or name it in CHROMIUM_PATH.');
      process.exit(1);
    }
    install('chromium');
  }
  if (!findWebKit() && canInstall) {
    try {
      install('webkit2gtk-driver xvfb xauth');
    } catch {
      console.warn("Safari's engine can't be had here: its test will be left out.");
    }
  }
}
