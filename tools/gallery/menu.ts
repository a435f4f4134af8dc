import type { Section } from './section';

export type Chapters = Record<string, readonly Section[]>;

/** Results for one section: more than these help nobody. */
const mostNames = 40;

export const addressOf = (title: string, name?: string) =>
  `#${[title, ...(name ? [name] : [])].map(encodeURIComponent).join('/')}`;

/** The title of a section and, if one thing was chosen, its name. */
export const readAddress = (): readonly [title: string, name?: string] => {
  const [title, name] = location.hash.slice(1).split('/').map(decodeURIComponent);
  return [title, name];
};

function link(text: string, href: string): HTMLElement {
  const made = document.createElement('a');
  made.textContent = text;
  made.href = href;
  if (href === location.hash) made.className = 'chosen';
  return made;
}

function heading(text: string): HTMLElement {
  const made = document.createElement('h2');
  made.textContent = text;
  return made;
}

/** The lines of one section: itself, and the names below it when it is open or has what is looked for. */
function linesOf({ title, names = [] }: Section, wanted: string): HTMLElement[] {
  const has = (text: string) => text.toLowerCase().includes(wanted);
  const shown = wanted ? names.filter(has) : title === readAddress()[0] ? names : [];
  if (wanted && !has(title) && !shown.length) return [];
  const most = wanted ? mostNames : Infinity;
  const list = document.createElement('div');
  list.append(...shown.slice(0, most).map((name) => link(name, addressOf(title, name))));
  return [link(title, addressOf(title)), list];
}

/** Lists the sections, or what has the text that is looked for. */
export function showMenu(chapters: Chapters): void {
  const wanted = document.querySelector<HTMLInputElement>('[type=search]')!.value.trim().toLowerCase();
  const lines = Object.entries(chapters).flatMap(([title, sections]) => {
    const found = sections.flatMap((each) => linesOf(each, wanted));
    return found.length ? [heading(title), ...found] : [];
  });
  document.querySelector('nav')!.replaceChildren(...lines);
}
