/*
 * Makes one scrolling page for each folder in the picture index, with a cell for each picture that
 * shows it above its name.
 */
import { label, Layout, node, part, pictures, scrollView, sprite, type Node } from 'engine';
import { section, type Section } from './section';

const cell = 180;
const largest = 150;

const grid = () => part(Layout, { kind: 'grid', gapX: 6, gapY: 6, resize: true });

function entry(name: string): Node {
  const { width, height } = pictures.size(name)!;
  // Large pictures shrink and small ones keep their size: 300 by 100 gives 0.5, while 90 by 60
  // stays at 1.
  const scale = Math.min(1, largest / Math.max(width, height));
  const short = name.slice(name.indexOf('/') + 1);
  return node('cell', { width: cell, height: cell + 34 }, [
    sprite('picture', { picture: name, scale, y: 17 }),
    label('name', {
      text: short,
      size: 18,
      y: -cell / 2,
      width: cell,
      height: 24,
      fit: 'clamp',
      color: 0x9db4dd,
    }),
  ]);
}

/** A page for each folder of pictures. */
export function pictureSections(): Section[] {
  // A Map keeps the order in which folders first turn up, and so do the pages.
  const folders = new Map<string, string[]>();
  for (const name of pictures.names()) {
    const folder = name.slice(0, name.lastIndexOf('/'));
    folders.set(folder, [...(folders.get(folder) ?? []), name]);
  }
  return [...folders].map(([folder, names]) =>
    section(folder, () =>
      scrollView('list', { width: 940, height: 1660, content: { with: [grid()] } }, names.map(entry)),
    ),
  );
}
