import { readdirSync, readFileSync } from 'node:fs';

const rooms = ['client', 'content', 'engine', 'server', 'tests', 'tools'];
const below = (room: string) => readdirSync(room, { recursive: true, encoding: 'utf8' });

/** Files and folders that the house page and the rooms' indexes name and that aren't there. */
export function housePage(): string[] {
  const inside = rooms.flatMap((room) => below(room).map((path) => `${room}/${path}`));
  const paths = [...readdirSync('.'), ...inside];
  const pages = ['ARCHITECTURE.md', ...inside.filter((path) => path.endsWith('/README.md'))];
  return pages.flatMap((page) =>
    [...readFileSync(page, 'utf8').matchAll(/`([\w./-]+?)(?:(?<=\.ts)|\/)`/g)]
      .map(([, path]) => path!)
      .filter((path) => !paths.some((known) => `/${known}`.endsWith(`/${path}`)))
      .map((path) => `${page} names ${path}`),
  );
}
