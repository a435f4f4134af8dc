/*
 * Follows one player through the daily offers of the hall, from a first victory to the likes on
 * the leaderboard. After the rewards and likes, what the client shows is compared with what the
 * server has stored, so a reward counted on one side only is noticed. Red dots are checked before
 * and after the claims. The order matters: the victory and the sign-in earn the mission points,
 * and later steps start from the hall that earlier ones leave clear.
 */
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { sendMail } from 'server/topics/mail';
import { expect, test } from 'vitest';
import { kept, shown } from '../network/belongings';
import { session } from './eachSession';

const [gold, diamonds, points] = [1, 2, 10];

const playerId = () => GameMgr.ins.gameInfo.playerInfo.id;
const count = (item: number) => DataMgr.ins.getItem(item);
const isDotted = (path: RedPathEnum) => RedDotMgr.ins.isShow(RedDotMgr.getRDName(path));

async function expectSameAsServer(): Promise<void> {
  // Gives answers that are still on their way a moment to arrive; compared at once, the two sides
  // could differ for no good reason.
  await session.play(0.3);
  expect(shown(GameMgr.ins.gameInfo)).toEqual(kept(session.server.world.players.get(playerId())!));
}

/** Waits for the rewards, and closes them. */
async function takeRewards(): Promise<void> {
  await session.see('RewardUI');
  await session.play(0.6);
  await session.tap('RewardUI/all/lbl_close');
  await session.until(() => !session.find('RewardUI'), 'The end of the rewards');
  await expectSameAsServer();
}

test('a day in the game: win, sign in, missions and their chest, a mail, a like', async () => {
  await session.enterTrained();
  GameMgr.ins.overGame(true);
  await session.see('VictoryUI');
  session.server.world.surprise(playerId(), (turn) => {
    turn.state.level = 30;
    // One day in the past, so that today's sign-in makes the total 2, while the run of consecutive
    // days starts at 1.
    turn.state.signIn.totalDays = 1;
    sendMail(turn, { reward: [{ id: diamonds, num: 70 }] });
  });
  // Level and days were changed on the server alone, so the client asks for its state again.
  await WskMgr.ins.sendIntoGame();
  await session.until(() => Boolean(GameMgr.ins.gameInfo.emailInfos?.length));

  // The sign-in opens by itself once the victory has been seen, and whoever closes it has signed in.
  await session.play(0.5);
  // The news is in, but VictoryUI is still open, so the sign-in has to wait.
  expect(session.find('SignInUI')).toBeFalsy();
  await session.tap('VictoryUI/btn_back');
  await session.tap('SignInUI/all/btn_close');
  await takeRewards();
  // That was the second day altogether, which opens a box.
  await session.tap('HomeUI/bottom/btn_record');
  const box = 'SignInUI/all/box0';
  expect([isDotted(RedPathEnum.Root_Check), session.find(`${box}/light`)]).toEqual([true, expect.anything()]);
  await session.tap(box);
  await takeRewards();
  expect([isDotted(RedPathEnum.Root_Check), session.find(`${box}/light`)]).toEqual([false, null]);
  const { totalDaySignInInfo: days } = GameMgr.ins.gameInfo.systemActivityInfo!;
  expect(days).toEqual({ receiveState: 1, totalDays: 2, consecutiveDays: 1, receiveDays: [2] });
  await session.tap('SignInUI/all/btn_close');

  // To report for duty and to fight bring 20 points each, which open two chests.
  await session.tap('HomeUI/bottom/btn_rw');
  await session.tap('TaskUI/all/DailyTop/sv/view/content/daily_item_0/btn_dailyCla');
  await takeRewards();
  expect(count(points)).toBe(40);
  const before = count(gold);
  // One tap on the chest for 20 also claims the one for 40, as the points have reached both; the
  // gold of the two together is 20,000.
  await session.tap('TaskUI/all/DailyTop/box20');
  await takeRewards();
  expect([count(gold) - before, GameMgr.ins.gameInfo.missionSetInfo.dayActiveGainList]).toEqual([
    20_000,
    [20, 40],
  ]);
  expect(isDotted(RedPathEnum.Root_Task_daily)).toBe(false);
  await session.tap('TaskUI/all/btn_close');

  await session.tap('HomeUI/bottom/btn_mail');
  // Noted before the mail is opened, so that the difference is exactly its 70 diamonds, whatever
  // was won before.
  const saved = count(diamonds);
  expect(isDotted(RedPathEnum.Root_Mail)).toBe(true);
  await session.tap('MailUI/all/sv/view/content/mail_item_0');
  await session.tap('MailInfoUI/all/btn_ok');
  await takeRewards();
  expect([count(diamonds) - saved, isDotted(RedPathEnum.Root_Mail)]).toEqual([70, false]);
  await session.tap('MailUI/all/btn_del');
  await session.until(() => !GameMgr.ins.gameInfo.emailInfos?.length, 'The end of the mail');
  await session.tap('MailUI/all/btn_close');

  await session.tap('HomeUI/bottom/btn_leaderBoar');
  const light = 'LeaderboardUI/all/leaderTop/first/like/button_vfx';
  // Three likes are to be had, and the same place may take more than one. Dot and light must still
  // be there before each of them and be gone after the third.
  for (const place of ['first', 'first', 'third']) {
    expect(isDotted(RedPathEnum.Root_Rank_power)).toBe(true);
    expect(session.find(light)).toBeTruthy();
    await session.tap(`LeaderboardUI/all/leaderTop/${place}/like`);
    await expectSameAsServer();
  }
  expect(session.find(light)).toBeNull();
  // The likes used up belong to the power list; the main list has its own, so its dot stays.
  expect([isDotted(RedPathEnum.Root_Rank_power), isDotted(RedPathEnum.Root_Rank_main)]).toEqual([
    false,
    true,
  ]);
});
