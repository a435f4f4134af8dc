/*
 * Runs the same two checks on each screen found in the content: an open one must follow a change
 * of the record, and a closed one must leave no trace when opened again. Both compare a screen
 * that has been through something with a newly opened one, by its words or by the places of its
 * words and buttons. enter() resets stage, pools and player first.
 */
import { Button, type Component, director, Label, RichText, screen } from 'engine';
import type { Node, Prefab, Touch } from 'engine';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { change, redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { bundle } from 'content/YuZhiTi';
import { beforeAll, expect, test, vi } from 'vitest';
import { loadContent } from '../battle/loadContent';
import { newPlayer } from '../battle/newPlayer';
import { openData } from '../browser/openData';
import { setStage } from './setStage';

beforeAll(async () => {
  // Loading all content can take longer than the usual limit for a hook, hence the 60 seconds.
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  await loadContent();
  DataMgr.ins.initData();
}, 60_000);

/**
 * Built while the module loads, because test.each needs the names before any hook has run. A
 * prefab counts as a screen if the component named like its root is a TemplateUI.
 */
const screens = bundle.list!('UI', 'prefab')
  .map((path) => (bundle.get(path, 'prefab') as Prefab).create())
  .filter((root) => root.getComponent(root.name) instanceof TemplateUI)
  .map(({ name }) => name);

/** All that a screen says. */
const wordsOf = (root: Node): string[] =>
  [...root.getComponentsInChildren(Label), ...root.getComponentsInChildren(RichText)]
    .filter(({ node }) => node.live)
    .map(({ node, text }) => `${node.name}: ${text}`);

/** Gold, diamonds, keys and all else. */
function own(num: number): void {
  const items = Array.from({ length: 20 }, (_, i) => ({ id: i + 1, num }));
  change('itemPackage').itemPackage = { items, equipInfos: [], planeInfos: [] } as never;
}

function open(name: string): TemplateUI {
  // The level can't be a fixed entry in openData, since it belongs to the player who has just
  // entered.
  const data = name === 'LevelUI' ? GameMgr.ins.level : openData[name];
  const opened = UIMgr.createUI(name, null, null, data)!;
  director.advance(2);
  return opened;
}

/** Begins with an empty stage. */
function enter(passedLevel: number): void {
  // The stage comes first, as it clears the pools and the open screens of the test before.
  setStage({ getServerTime: () => 1000 });
  GameMgr.ins.gameInfo = newPlayer(passedLevel);
  DataMgr.ins.initGameInformation();
  own(7777);
}

test.each(screens)('an open %s shows the same as a new one when what the player owns has changed', (name) => {
  enter(40);
  const opened = open(name);
  own(5555);
  redraw();
  director.advance(1);
  // The words are read before closing; the screen opened afterwards starts from the 5555 and
  // serves as the measure.
  const followed = wordsOf(opened.node);
  opened.closeUI();
  director.advance(1);
  expect(followed).toEqual(wordsOf(open(name).node));
});

/** Where the words and buttons in view are. */
const placesOf = (root: Node): string[] =>
  [Label, RichText, Button]
    .flatMap((kind) => root.getComponentsInChildren<Component>(kind))
    .filter(({ node }) => node.live && Math.abs(node.worldPosition.y) < screen.height / 2)
    .map(({ node: { name, worldPosition: at } }) => `${name} ${Math.round(at.x)}, ${Math.round(at.y)}`);

test.each(screens)('%s, closed by a touch beside it, looks like new in a taller window', (name) => {
  screen.resize(960, 2085);
  enter(49);
  // The measure: opened for the first time at the taller size, after enter() has emptied the
  // pools.
  const fresh = placesOf(open(name).node);
  screen.resize(960, 1707);
  enter(49);
  const opened = open(name);
  const beside = opened.node.find('dim')?.getComponent(Button);
  beside?.tap({} as Touch);
  director.advance(1);
  // Some have a button for that.
  if (opened.node.parent) opened.closeUI();
  director.advance(1);
  screen.resize(960, 2085);
  // No enter() comes before this opening, so whatever the closed screen left in the pools or in
  // its layout for 1707 would show in the places.
  const again = placesOf(open(name).node);
  screen.resize(960, 1707);
  expect(again).toEqual(fresh);
});
