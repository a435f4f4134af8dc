// Shows every part of the game by itself. The address ends in the title of what is shown, and a name from it.
import { director, node, pictures, type Node, type PictureIndex } from 'engine';
import { publishScene } from 'engine/draw/inspect';
import { startPage } from 'engine/draw/startPage';
import { defineBundles } from './bundles';
import { flight } from './flight';
import { littleBall } from './littleBall';
import { kitSections } from './kit';
import { addressOf, type Chapters, readAddress, showMenu } from './menu';
import { screenSections } from './screens';
import type { Section } from './section';
import { widgetSections } from './widgets';

const chapters: Chapters = {
  Engine: [flight, ...widgetSections],
  Kit: kitSections,
  Screens: screenSections,
  'Little games': [littleBall],
};

async function loadPictures(): Promise<void> {
  const answer = await fetch('/content/pictures.json').catch(() => null);
  if (!answer?.headers.get('content-type')?.includes('json')) return;
  pictures.addIndex((await answer.json()) as PictureIndex, '/content/');
}

const find = (title: string): Section | undefined =>
  Object.values(chapters)
    .flat()
    .find((each) => each.title === title);

const root = node('gallery');
let shown: Node | null = null;

async function show(): Promise<void> {
  const { hash } = location;
  const [title, name] = readAddress();
  const made = await (find(title) ?? flight).create(name);
  // Another one may have been chosen meanwhile.
  if (hash !== location.hash) return made.destroy();
  shown?.destroy();
  shown = root.add(made);
}

const menu = document.querySelector('details')!;
const wide = matchMedia('(min-width: 1001px)');
menu.open = wide.matches;

defineBundles();
await loadPictures();
director.run(root);
await startPage(document.querySelector('#game')!);
publishScene({ director, pictures });

// The parts of the engine show while all that the game holds is still on its way.
const [first = ''] = readAddress();
if (!first) history.replaceState(null, '', addressOf(flight.title));
const isThere = !first || find(first);
if (isThere) await show();
showMenu(chapters);
const { contentChapters } = await import('./content');
Object.assign(chapters, await contentChapters());
showMenu(chapters);
if (!isThere) await show();

document
  .querySelector<HTMLInputElement>('[type=search]')!
  .addEventListener('input', () => showMenu(chapters));
window.addEventListener('hashchange', () => {
  showMenu(chapters);
  if (!wide.matches) menu.open = false;
  void show();
});
