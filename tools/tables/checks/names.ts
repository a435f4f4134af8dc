import { readdirSync, readFileSync } from 'node:fs';
import {
  Align,
  Animation,
  Button,
  componentClass,
  type Node,
  node,
  type Prefab,
  screen,
  ScrollView,
  type Tap,
} from 'engine';
import { resPkg, resPkg_screenLogo } from 'client/Script/data/GameConfig';
import Language from 'client/Script/data/Language';
import { sharedPackage } from 'client/Script/game/manager/data/LevelPackage';
import { RedDotLogic, RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { leavesBelow } from 'client/Script/game/manager/redDot/tree';
import { i18nLabel } from 'client/Tool/i18n/i18nLabel';
import { bundle as early } from 'content/resources';
import { bundle as effects } from 'content/TeXiao';
import { bundle as later } from 'content/YuZhiTi';
import { drawnPictures } from '../drawn';

const sources = (room = 'client') =>
  readdirSync(room, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.ts$/.test(file))
    .map((file) => [`${room}/${file}`, readFileSync(`${room}/${file}`, 'utf8')] as const);

/** Screens that can't be opened, and names that open none. */
export function screens(): string[] {
  const list = 'client/Script/game/ui/screens.ts';
  const listed = [...readFileSync(list, 'utf8').matchAll(/^ {2}(\w+): import/gm)].map(([, name]) => name!);
  const loaded = [resPkg, resPkg_screenLogo].flatMap(({ YuZhiTi }) => YuZhiTi.urls);
  const findings: string[] = [];
  for (const path of later.list!('UI', 'prefab')) {
    const name = path.slice('UI/'.length);
    if (!loaded.includes(path)) findings.push(`${path} is in no package of GameConfig`);
    if (!listed.includes(name)) findings.push(`${path} is not in ${list}`);
    if (!componentClass(name)) findings.push(`${path}: no class is registered as ${name}`);
  }
  for (const [file, text] of sources())
    for (const [, name] of text.matchAll(/\bUIMgr\.(?!createFast)\w+UI\('(\w+)'/g))
      if (!listed.includes(name!)) findings.push(`${file} opens ${name}, which is not in ${list}`);
  return findings;
}

/** Whether a name is known, or, if it has gaps as `icon_quality${…}` has, one that fits. */
function isKnown(name: string, known: readonly string[]): boolean {
  const fitting = new RegExp(`^${name.replaceAll(/\$\{.*?\}/g, '.+')}$`);
  return known.some((one) => fitting.test(one));
}

/** What code asks for by name, and isn't among what is known. */
const unknown = (use: RegExp, known: readonly string[], from = sources()): string[] =>
  from.flatMap(([file, text]) =>
    [...text.matchAll(use)]
      .filter(([, name]) => !isKnown(name!, known))
      .map(([, name]) => `${file} asks for ${name}, which doesn't exist`),
  );

/** Sounds and effects that code plays by name, and that no package loads. */
export function played(): string[] {
  const packs = [resPkg, resPkg_screenLogo, sharedPackage()].flatMap((pack) => Object.values(pack));
  const loaded = packs.flatMap(({ urls }) => urls);
  return unknown(/\b(?:AudiosMgr\.play|playEffect\w*)\('(\w+)'/g, loaded);
}

/** Components that code looks up by a name that no class has: it would find none, without a word. */
export function components(): string[] {
  const classes = sources().flatMap(([, text]) => [...text.matchAll(/\bregister\('(\w+)'/g)]);
  return unknown(
    /\bgetComponent\w*(?:<\w+>)?\('(\w+)'/g,
    classes.map(([, name]) => name!),
  );
}

/** Red dots that nothing lights. */
export const redDots = (): string[] =>
  leavesBelow(RedPathEnum.Root)
    .map((path) => RedPathEnum[path])
    .filter((name) => !(name in RedDotLogic))
    .map((name) => `RedDotLogic has no ${name}`);

const withAllBelow = (node: Node): Node[] => [node, ...node.children.flatMap(withAllBelow)];

/** What stands in some folders, built anew: screens are in `UI`, cells in `item`. */
const built = (...folders: string[]): [path: string, root: Node][] =>
  [early, later, effects].flatMap((bundle) =>
    folders
      .flatMap((folder) => bundle.list!(folder, 'prefab'))
      .map((path): [string, Node] => [path, (bundle.get(path, 'prefab') as Prefab).create()]),
  );

const isTap = (value: unknown): value is Tap => typeof (value as Tap | null)?.operation === 'string';

/** Whether a component from the node upwards has the operation. */
function isHeard({ operation }: Tap, from: Node): boolean {
  for (let at: Node | null = from; at; at = at.parent) {
    if (at.components.some((one) => typeof Reflect.get(one, operation) === 'function')) return true;
  }
  return false;
}

/** Taps on screens and cells that call nothing. */
export function taps(): string[] {
  const findings: string[] = [];
  for (const [path, root] of built('UI', 'item')) {
    for (const node of withAllBelow(root)) {
      const records = node.components.flatMap((one) => Object.values(one).flat()).filter(isTap);
      for (const tap of records) {
        if (!isHeard(tap, tap.node ?? node))
          findings.push(`${path}: ${node.name} calls ${tap.operation}, which nobody has`);
      }
    }
  }
  return findings;
}

/** What clips move or call, and what isn't there. */
export function movements(): string[] {
  const findings: string[] = [];
  for (const [path, root] of built('')) {
    for (const { node, clips } of root.getComponentsInChildren(Animation)) {
      for (const { name, tracks, events = [] } of clips) {
        const find = (what: string) => findings.push(`${path}: the clip ${name} finds no ${what}`);
        for (const track of tracks) {
          const moved = track.path ? node.find(track.path) : node;
          const [field, component] = track.property.split('.').reverse();
          const target = component ? moved?.getComponent(component) : moved;
          if (!target || !(field! in target)) find(`${track.path} ${track.property}`.trim());
        }
        for (const { operation } of events)
          if (!node.components.some((one) => operation in one)) find(operation);
      }
    }
  }
  return findings;
}

/** Text keys without English words: those of screens and cells, and those that code names plainly. */
export function texts(): string[] {
  const used = built('UI', 'item').flatMap(([path, root]) =>
    root
      .getComponentsInChildren(i18nLabel)
      .map(({ i18n_string, node }) => [`${path}: ${node.name}`, i18n_string]),
  );
  for (const [file, text] of sources()) {
    const calls = text.matchAll(/\b(?:i18nMgr\.t|say)\(([^()]*)\)/g);
    const keys = [...calls].flatMap(([, argument]) => [...argument!.matchAll(/'(\w+)'/g)]);
    used.push(...keys.map(([, key]) => [file, key!]));
  }
  return used
    .filter(([, key]) => key && !Language.texts.en![key])
    .map(([where, key]) => `${where}: no English text for ${key}`);
}

/** All that components hold from a node down, in lists and tables too, and in the prefabs that they make more of. */
const heldBelow = (root: Node): unknown[] =>
  withAllBelow(root)
    .flatMap(({ components }) => components.flatMap((one) => Object.values(one) as unknown[]))
    .flatMap((value) => {
      if (value instanceof Map) return [...(value as Map<unknown, unknown>).values()];
      if (value?.constructor !== Object) return value;
      const { create } = value as Partial<Prefab>;
      return create ? heldBelow(create()) : Object.values(value);
    });

/** Pictures that code, screens and cells name, and that nobody draws. */
export async function pictures(): Promise<string[]> {
  const drawn = await drawnPictures();
  const bundles = [...new Set(drawn.map((name) => name.split('/')[0]))].join('|');
  const isPicture = new RegExp(`^(${bundles})/`);
  // What ends with _ or / only begins one.
  const name = "(?:[\\w/-]|\\$\\{[^}'`]*\\})+(?<![_/])";
  const full = new RegExp(`['\`]((?:${bundles})/${name})['\`]`, 'g');
  const shown = new RegExp(`\\bshowPicture\\([^;]*['\`](${name})['\`],?\\s*\\);`, 'g');
  const findings = [
    ...unknown(full, drawn, [...sources(), ...sources('content')]),
    ...unknown(
      shown,
      drawn.map((name) => name.replace('GamePictures/', '')),
    ),
  ];
  for (const [path, root] of built('UI', 'item')) {
    for (const value of new Set(heldBelow(root))) {
      if (typeof value === 'string' && isPicture.test(value) && !drawn.includes(value))
        findings.push(`${path} has ${value}, which nobody draws`);
    }
  }
  return findings;
}

/** Phones, in page pixels: a tall one and a small one. */
const phones = [
  [390, 844],
  [360, 640],
] as const;

/** Whether most of a line lies in a room around zero; one that is longer than the room has to fill it. */
const fits = (start: number, length: number, room: number): boolean =>
  Math.abs(start + length / 2) + 0.4 * Math.min(length, room) <= room / 2;

/** Buttons that lie beside the screen of a phone. What scrolls may. */
export function buttons(): string[] {
  const findings: string[] = [];
  for (const [width, height] of phones) {
    screen.resize(width, height);
    for (const [path, root] of built('UI')) {
      node('Canvas', {}, [root]);
      for (const align of root.getComponentsInChildren(Align)) align.apply();
      const scrolling = root.getComponentsInChildren(ScrollView).flatMap((view) => withAllBelow(view.node));
      for (const { node } of root.getComponentsInChildren(Button)) {
        const { x, y, width: w, height: h } = node.worldBox;
        if (scrolling.includes(node) || (fits(x, w, screen.width) && fits(y, h, screen.height))) continue;
        findings.push(`${path}: ${node.name} lies beside a screen of ${width} x ${height}`);
      }
    }
  }
  screen.resize(screen.designWidth, screen.leastHeight);
  return findings;
}
