// Shows every part of the game by itself. The address ends in the title of what is shown.
import { director, node, pictures, type Node, type PictureIndex } from 'engine';
import { startPage } from 'engine/draw/startPage';
import { defineBundles } from './bundles';
import { kitSections } from './kit';
import { pictureSections } from './pictures';
import { screenSections } from './screens';
import type { Section } from './section';
import { widgetSections } from './widgets';

async function loadPictures(): Promise<void> {
  const answer = await fetch('/content/pictures.json').catch(() => null);
  if (!answer?.headers.get('content-type')?.includes('json')) return;
  pictures.addIndex((await answer.json()) as PictureIndex, '/content/');
}

function listSections(sections: readonly Section[]): void {
  const nav = document.querySelector('nav')!;
  for (const { title } of sections) {
    const link = document.createElement('a');
    link.href = `#${encodeURIComponent(title)}`;
    link.textContent = title;
    nav.append(link);
  }
}

defineBundles();
await loadPictures();
const sections: readonly Section[] = [
  ...widgetSections,
  ...kitSections,
  ...screenSections,
  ...pictureSections(),
];
const root = node('gallery');
let shown: Node | null = null;

async function show(): Promise<void> {
  const title = decodeURIComponent(location.hash.slice(1));
  const chosen = sections.find((each) => each.title === title) ?? sections[0];
  for (const link of document.querySelectorAll('nav a')) {
    link.classList.toggle('chosen', link.textContent === chosen.title);
  }
  const made = await chosen.create();
  shown?.destroy();
  shown = root.add(made);
}

listSections(sections);
director.run(root);
await startPage(document.querySelector('#game')!, { inspect: { director, pictures } });
await show();
window.addEventListener('hashchange', () => void show());
