import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative, resolve, sep } from 'node:path';
import type { Manifest } from 'client/Tool/hotUpdate/Manifest';
import type { Plugin } from 'vite';

const name = 'project.manifest';

function listFiles(folder: string): Manifest['files'] {
  const entries = readdirSync(folder, { recursive: true, withFileTypes: true });
  const paths = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
  const files = paths.sort().map((path) => {
    const content = readFileSync(path);
    const digest = createHash('sha256').update(content).digest('hex');
    return [relative(folder, path).split(sep).join('/'), { size: content.length, digest }];
  });
  return Object.fromEntries(files);
}

/**
 * Gives builds for native hosts, which name their server in `VITE_SERVER`, a list of their files. By it, installed
 * games find out what is new in the folder "update" of that server.
 */
export function manifest(server = process.env.VITE_SERVER): Plugin {
  let root: string;
  let folder: string;
  return {
    name: 'manifest',
    apply: 'build',
    configResolved(config) {
      root = config.root;
      folder = resolve(root, config.build.outDir);
    },
    closeBundle() {
      if (!server) return;
      const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')) as Manifest;
      const made: Manifest = { version, url: `${server}/update/`, files: listFiles(folder) };
      writeFileSync(join(folder, name), JSON.stringify(made));
    },
  };
}
