import { director, Label, type Node, type Prefab, RichText } from 'engine';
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
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockReturnValue();
  await loadContent();
  DataMgr.ins.initData();
}, 60_000);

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

test.each(screens)('an open %s shows the same as a new one when what the player owns has changed', (name) => {
  setStage({ getServerTime: () => 1000 });
  GameMgr.ins.gameInfo = newPlayer(40);
  DataMgr.ins.initGameInformation();
  const data = name === 'LevelUI' ? GameMgr.ins.level : openData[name];
  const open = () => {
    const screen = UIMgr.createUI(name, null, null, data)!;
    director.advance(1);
    return screen;
  };
  own(7777);
  const screen = open();
  own(5555);
  redraw();
  director.advance(1);
  const followed = wordsOf(screen.node);
  screen.closeUI();
  director.advance(1);
  expect(followed).toEqual(wordsOf(open().node));
});
