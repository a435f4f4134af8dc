import { Button, director, node } from 'engine';
import { ADIDEnum, ADMgr } from 'client/Script/game/manager/ADMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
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
  ServerMgr.ins.isDeveloper = true;
  const ends: unknown[] = [];
  // The number of open screens is noted within the callback itself: the 1 expected below shows
  // that the report comes before the closing.
  ADMgr.playVideoAD((...end) => ends.push([...end, canvas.children.length]), ADIDEnum.revive);
  canvas.find(`ADUI/${button}`)!.getComponent(Button)!.tap();
  expect([ends, canvas.children]).toEqual([[[isWatched, report, 1]], []]);
});
