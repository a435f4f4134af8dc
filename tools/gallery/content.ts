/*
 * Builds the gallery's chapters from what the content bundles list: effects, sounds, models,
 * prefabs, screens and pictures. Each kind has a function that turns names into a shelf or into
 * sections, and gives it a way to make the node for one name. Prefabs are stripped of the game's
 * own components first, so that they can be shown without a running game.
 */
import * as engine from 'engine';
import {
  type BundleSource,
  button,
  label,
  Look,
  type Node,
  node,
  part,
  pictures,
  type Prefab,
  Skeleton,
  type SkeletonData,
  sound,
  type SoundClip,
  sprite,
} from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { contentOf } from './bundles';
import { type Section, section } from './section';
import { fitted, shelf } from './shelf';

/**
 * "a/b/c" gives "a/b" and "c"; a path without a slash gives an empty folder.
 */
function split(path: string): [folder: string, name: string] {
  const slash = path.lastIndexOf('/');
  return [path.slice(0, Math.max(0, slash)), path.slice(slash + 1)];
}

/** The names in each folder. */
function byFolder(paths: readonly string[]): [folder: string, names: string[]][] {
  const folders = new Map<string, string[]>();
  for (const path of paths) {
    const [folder, name] = split(path);
    folders.set(folder, [...(folders.get(folder) ?? []), name]);
  }
  // Sorted by name, a folder comes before those inside it, and `pictureSections` relies on this.
  return [...folders].sort(([a], [b]) => (a < b ? -1 : 1));
}

/** Folders with fewer pictures than this are shown with the folder above. */
const few = 8;

function pictureSections(): Section[] {
  const folders = new Map(byFolder(pictures.names()));
  // Goes backwards, so inner folders come before outer ones and small ones can move up step by
  // step: three pictures of "a/b/c" become "c/…" in "a/b", and if that still has fewer than eight,
  // "b/c/…" in "a". Folders at the top stay, however small. One that only comes into being here
  // isn't visited, as the keys were copied before.
  for (const folder of [...folders.keys()].reverse()) {
    const [above, own] = split(folder);
    const names = folders.get(folder)!;
    if (!above || names.length >= few) continue;
    folders.set(above, [...(folders.get(above) ?? []), ...names.map((name) => `${own}/${name}`)]);
    folders.delete(folder);
  }
  return [...folders]
    .sort()
    .map(([folder, names]) =>
      shelf(folder, names.sort(), (name, side) =>
        fitted(sprite('picture', { picture: `${folder}/${name}` }), side),
      ),
    );
}

/** A sign to touch, and what the touch does. */
const playButton = (side: number, onTap: () => void, children: readonly Node[]): Node =>
  button('play', { width: side, height: side, press: 'scale', onTap }, [
    label('sign', { text: '▶', size: Math.min(64, side / 3), color: 0x2991b7 }),
    ...children,
  ]);

/**
 * Nothing is made until the first touch. Each touch clears the stage and takes the effect from the
 * pool anew.
 */
function effects(bundle: BundleSource): Section {
  return shelf('Effects', bundle.list!(''), (name, side) => {
    const stage = node('stage');
    const play = () => {
      stage.clearChildren();
      const made = PoolMgr.get(bundle.get(name) as Prefab);
      stage.add(fitted(made, side));
      made.getComponent(EffectAutoPlay)?.play();
    };
    return playButton(side, play, [stage]);
  });
}

function sounds(bundle: BundleSource): Section {
  // Shared by all buttons of the shelf, so that a touch stops the sound that another one started.
  let heard = 0;
  return shelf('Sounds and music', bundle.list!(''), (name, side) => {
    const clip = bundle.get(name) as SoundClip;
    const play = () => {
      sound.stop(heard);
      heard = sound.play(clip);
    };
    return playButton(side, play, [
      label('length', { text: `${clip.length.toFixed(1)} s`, size: 24, y: -side / 3 }),
    ]);
  });
}

function models(bundle: BundleSource): Section {
  // Only the last part of the path is kept, as a model's file has the same name as its folder.
  const names = bundle.list!('').map((path) => split(path)[1]);
  return shelf('Models', names, (name, side) => {
    const data = bundle.get(`${name}/${name}`) as SkeletonData;
    const skeleton = part(Skeleton, { data });
    const model = node('model', { with: [skeleton] });
    // Loops the first animation that the data lists.
    skeleton.set(0, Object.keys(data.animations)[0], true);
    return fitted(model, side);
  });
}

/**
 * A component counts as the engine's if its class is among the engine's exports.
 */
const engineParts = new Set<unknown>(Object.values(engine));

/** A prefab as it looks, without what would bring it to life in the game. */
function lifeless(prefab: Prefab): Node {
  const made = prefab.create();
  // Goes over a copy, since components are removed on the way. Only those of the topmost node are
  // looked at.
  for (const component of [...made.components]) {
    if (!engineParts.has(component.constructor)) made.removeComponent(component);
  }
  return made;
}

/** Screens fill the whole frame, so each has a page of its own. */
const isScreen = (path: string) => ['', 'UI'].includes(split(path)[0]);

/**
 * Takes prefabs directly in the bundle or in "UI"; those in a folder below "UI" go to the shelves.
 */
const screens = (bundle: BundleSource): Section[] =>
  bundle.list!('', 'prefab')
    .filter(isScreen)
    .map((path) => section(split(path)[1], () => lifeless(bundle.get(path) as Prefab)));

/** The other prefabs by folder. Emitters and the like have nothing to show. */
function prefabs(bundle: BundleSource): Section[] {
  const make = (path: string) => lifeless(bundle.get(path) as Prefab);
  const shows = (made: Node) =>
    made.getComponentInChildren(Look) ?? made.getComponentInChildren(Skeleton)?.data;
  // The first prefab of a folder decides for all of it: if that one has neither a look nor a
  // skeleton with data, the folder is left out.
  return byFolder(bundle.list!('', 'prefab').filter((path) => !isScreen(path)))
    .filter(([folder, names]) => shows(make(`${folder}/${names[0]}`)))
    .map(([folder, names]) =>
      shelf(`Prefabs: ${folder}`, names, (name, side) => fitted(make(`${folder}/${name}`), side)),
    );
}

/** All that the bundles hold, chapter by chapter. */
export async function contentChapters(): Promise<Record<string, Section[]>> {
  // The names here and the variables below must keep the same order.
  const names = ['TeXiao', 'Audio', 'GameSpine', 'YuZhiTi', 'resources'];
  const [effect, audio, spine, battle, resources] = await Promise.all(names.map(contentOf));
  return {
    'Effects and sounds': [effects(effect), sounds(audio)],
    Prefabs: [models(spine), ...prefabs(battle)],
    'Screens without a game': [...screens(resources), ...screens(battle)],
    Pictures: pictureSections(),
  };
}
