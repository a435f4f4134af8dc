import { Button, director, node } from 'engine';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { videoStandIn } from 'content/YuZhiTi/ui/ADUI';
import { expect, test } from 'vitest';

test.each([
  ['btn_adok', true, 'watched'],
  ['btn_adfail', false, 'failed'],
  ['btn_adcancel', false, 'cancelled'],
])('%s ends the video, while the screen is still open, and closes it', async (button, isWatched, report) => {
  const canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({ YuZhiTi: { 'UI/ADUI': videoStandIn } });
  const ends: unknown[] = [];
  ADMgr.playVideoAD((...end) => ends.push([...end, canvas.children.length]), ADIDEnum.revive);
  UIMgr.createUI('ADUI')!.node.find(button)!.getComponent(Button)!.tap();
  expect([ends, canvas.children]).toEqual([[[isWatched, report, 1]], []]);
});
