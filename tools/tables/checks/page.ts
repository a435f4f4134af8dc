import { readdirSync, readFileSync } from 'node:fs';

const rooms = ['client', 'content', 'engine', 'server', 'tests', 'tools'];
const below = (room: string) => readdirSync(room, { recursive: true, encoding: 'utf8' });

/** Files and folders that the house page names and that aren't there. */
export function housePage(): string[] {
  const inside = rooms.flatMap((room) => below(room).map((path) => `${room}/${path}`));
  const paths = [...readdirSync('.'), ...inside];
  const named = readFileSync('ARCHITECTURE.md', 'utf8').matchAll(/`([\w./-]+?)(?:(?<=\.ts)|\/)`/g);
  return [...named]
    .map(([, path]) => path!)
    .filter((path) => !paths.some((known) => `/${known}`.endsWith(`/${path}`)))
    .map((path) => `ARCHITECTURE.md names ${path}`);
}
