/*
 * Checks what goBack does on each screen, one press at a time. It answers true as long as it has
 * dealt with the press and false once the hall has nothing open.
 */
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { goBack } from 'client/Script/launch/goBack';
import { expect, test } from 'vitest';
import { session } from './eachSession';

test('"back" pauses a battle and closes what lies on top; it leaves only from the hall', async () => {
  const isGone = (screen: string) => session.until(() => !session.find(screen));
  await session.enter();
  await session.until(() => GameMgr.ins.runing);
  expect(goBack()).toBe(true);
  await session.see('PauseGameUI');
  expect(goBack()).toBe(true);
  await isGone('PauseGameUI');

  session.launch.openHall();
  await session.tap('HomeUI/top/btn_head');
  await session.tap('SettingUI/all/btn_bind');
  await session.see('SettingUI/all/bindNode');
  expect(goBack()).toBe(true);
  expect(session.find('SettingUI/all/bindNode')).toBeNull();
  expect(goBack()).toBe(true);
  // The settings are still found right after the second press, so their end is waited for below.
  expect(session.find('SettingUI')).not.toBeNull();
  expect(goBack()).toBe(true);
  await isGone('SettingUI');

  UIMgr.showTipsUI({ msg: 'Must be answered', isTouchBgClose: true });
  expect(goBack()).toBe(true);
  // The press was taken but mustn't have closed the question: this tap needs its button.
  await session.tap('TipsUI/all/btn_ok');
  await isGone('TipsUI');
  expect(goBack()).toBe(false);
});
