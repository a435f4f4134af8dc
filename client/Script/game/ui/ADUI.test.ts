import { Button, director, node } from 'engine';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { videoStandIn } from 'content/YuZhiTi/ui/ADUI';
import { expect, test, vi } from 'vitest';

test.each([
  ['btn_adok', 'finish'],
  ['btn_adfail', 'fail'],
  ['btn_adcancel', 'cancel'],
])('%s reports one outcome, while the screen is still open, and closes it', async (button, outcome) => {
  const canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({ YuZhiTi: { 'UI/ADUI': videoStandIn } });
  const reports: string[] = [];
  const report = (name: string) => () => reports.push(`${name}, ${canvas.children.length} open`);
  vi.stubGlobal('onPlayVideoFinish', report('finish'));
  vi.stubGlobal('onPlayVideoFail', report('fail'));
  vi.stubGlobal('onPlayVideoCancel', report('cancel'));
  UIMgr.createUI('ADUI')!.node.find(button)!.getComponent(Button)!.tap();
  expect([reports, canvas.children]).toEqual([[`${outcome}, 1 open`], []]);
  vi.unstubAllGlobals();
});
