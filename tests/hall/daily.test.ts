/*
 * Checks the daily pages of the hall, namely missions, sign-in, mailbox, leaderboards and notes,
 * without a server. A test writes the player's record into `GameMgr.ins.gameInfo`, opens a page
 * through `UIMgr`, taps its buttons and compares the nodes and the requests that went out. The
 * requests gather in `sent`, which `take` empties, and time moves only when `step` advances the
 * director. The record has to be written before a page opens or `initUI` is called, as that is
 * when the page reads it.
 */
import { type Button, director, input, type Label, type Node } from 'engine';
import AwardExcel from 'client/Script/data/AwardExcel';
import type { GameInfo } from 'client/Script/data/GameInfo';
import type { mail_item2 as ItemCell } from 'client/Script/game/item/mail_item2';
import type { daily_item as TaskRow } from 'client/Script/game/item/daily_item';
import type { Mail } from 'client/Script/game/item/mail_item';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { LeaderboardUI } from 'client/Script/game/ui/LeaderboardUI';
import { MailUI } from 'client/Script/game/ui/MailUI';
import { SignInUI } from 'client/Script/game/ui/SignInUI';
import { TaskUI } from 'client/Script/game/ui/TaskUI';
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { loadContent } from '../battle/loadContent';
import { newPlayer } from '../battle/newPlayer';
import { noteRequests } from './noteRequests';
import { setStage } from './setStage';

/**
 * The tests share this one array. It is emptied in place and not replaced, because requests are
 * noted in this very object.
 */
const sent = noteRequests();

const now = 1_000_000;
const [running, complete, claimed] = [0, 1, 2];
let canvas: Node;

/**
 * Returns what was sent since the last call and empties the list, so each check covers only its
 * own taps.
 */
const take = () => sent.splice(0);
const step = (seconds = 0.1) => director.advance(seconds);
/**
 * What a page asks for while it opens is thrown away, so that a later `take` tells of taps alone.
 * A test about those first requests has to call `UIMgr.SubUI` itself.
 */
const open = (name: string, data?: unknown) => {
  UIMgr.SubUI(name, null, null, data);
  step();
  take();
};
/**
 * Calls the button directly instead of feeding a touch, so it does not matter whether something
 * lies above it. A wrong path throws.
 */
const tap = (path: string) => {
  canvas.find(path)!.getComponent<Button>('Button')!.tap();
  step();
};
const text = (path: string) => canvas.find(path)!.getComponent<Label>('Label')!.text;

beforeAll(loadContent);

beforeEach(() => {
  // The server's time stands still at `now`, which lets mails expire exactly on the edge.
  canvas = setStage({ getServerTime: () => now });
  GameMgr.ins.gameInfo = newPlayer(40);
  DataMgr.ins.clearServerData();
  sent.length = 0;
});

describe('missions', () => {
  const list = (tab: string) => `TaskUI/all/${tab}/sv/view/content`;
  /** Records by id, [state, progress]; the lists are never empty. */
  function have(
    records: Record<number, [state: number, progress: number]>,
    dayActiveGainList: number[] = [],
  ): void {
    // The given records come last and replace a default with the same id. Object.entries lists
    // such whole-number keys in ascending order, whatever order a test wrote them in, so another
    // order on the page is the page's own work.
    const all = {
      10001: [running, 0],
      20101: [running, 0],
      31001: [running, 0],
      41001: [running, 0],
      ...records,
    };
    GameMgr.ins.gameInfo.missionSetInfo = {
      dayActiveGainList,
      missionInfos: Object.entries(all).map(([id, [state, progress]]) => ({
        ...{ missionId: Number(id), state, progress: String(progress) },
      })),
    };
  }
  // Replaces the whole package with a single stack. The tests use item 10 for the points of the
  // day and item 11 for those of the achievements.
  const points = (id: number, num: number) =>
    (GameMgr.ins.gameInfo.itemPackage = { items: [{ id, num }] } as GameInfo['itemPackage']);

  test("the day's chests open at their points, and show what they hold before and after", () => {
    // With 45 points and the chest of 20 already emptied, only the chest of 40 can be claimed. The
    // one of 20 is behind the player and the one of 60 out of reach, so both just show their
    // contents.
    have({}, [20]);
    points(10, 45);
    open('TaskUI');
    const preview = () => canvas.find('TaskUI/all/DailyTop/awardList')!.active;
    tap('TaskUI/all/DailyTop/box40');
    expect([take(), preview()]).toEqual([[['sendMissionDayActiveReward']], false]);
    for (const points of [20, 60]) {
      tap(`TaskUI/all/DailyTop/box${points}`);
      expect([take(), preview()]).toEqual([[], true]);
    }
    tap('TaskUI/all/DailyTop/box100');
    const [frame, item] = canvas.find('TaskUI/all/DailyTop/awardList')!.children.map((one) => one.worldBox);
    // A precision of -1 allows a difference below 5 units, as the limit is 10 to the power of 1,
    // halved.
    expect(frame.x + frame.width / 2).toBeCloseTo(item.x + item.width / 2, -1);
    TaskUI.ins.initUI();
    expect(preview()).toBe(false);
  });

  test('a row shows its one button, and no more than its target', () => {
    // Mission 10002 needs 100. A state of complete with a progress of 99 still gives Go, and so
    // does a progress of 100 that is still running: Cla takes both. Mission 10001 has no button
    // while it runs.
    const cases: [id: number, state: number, progress: number, button: string | null][] = [
      [10002, complete, 120, 'Cla'],
      [10002, complete, 99, 'Go'],
      [10002, running, 100, 'Go'],
      [10002, claimed, 100, 'Com'],
      [10001, running, 0, null],
    ];
    DataMgr.ins.setOtherGuideOver('guide_task_daily', true);
    for (const [id, state, progress, button] of cases) {
      // In the last case `id` is 10001 itself, and the later key wins: the row is running then,
      // not claimed.
      have({ 10001: [claimed, 1], [id]: [state, progress] });
      if (canvas.find('TaskUI')) TaskUI.ins.initUI();
      else open('TaskUI');
      step();
      const rows = canvas.find(list('DailyTop'))!.children;
      // The row is looked up by its mission, as its place in the list may change with the states.
      const row = rows.find((one) => one.getComponent<TaskRow>('daily_item')!.missionId === id)!;
      const shown = ['Go', 'Cla', 'Com'].filter((name) => row.find(`btn_daily${name}`)!.active);
      expect([id, state, shown]).toEqual([id, state, button ? [button] : []]);
    }
    expect(GameMgr.ins.gameInfo.missionSetInfo.missionInfos).not.toContainEqual(
      expect.objectContaining({ progress: '120' }),
    );
  });

  test('the story goes on after the last chest that is claimed, until there is none left', () => {
    have({
      41001: [claimed, 6],
      41002: [complete, 6],
      20201: [claimed, 1],
      20202: [complete, 1],
      20203: [running, 0],
    });
    open('TaskUI');
    TaskUI.ins.touchTapStory();
    step();
    const story = 'TaskUI/all/StoryTop';
    expect([text(`${story}/head/lbl_chapter`), text(`${story}/head/slider_story/lbl_storyNum`)]).toEqual([
      'Chapter 2',
      '1/3',
    ]);
    // What can be claimed comes first, then what is running, then what has been claimed: complete
    // 20202, running 20203, claimed 20201.
    expect(TaskUI.ins.Story.nowStoryList.map(({ missionId }) => missionId)).toEqual([20202, 20203, 20201]);
    // Row 0 is 20202, the first of the list above. The two requests must come in the order of the
    // taps.
    tap(`${list('StoryTop')}/story_item_0/btn_storyCla`);
    tap(`${story}/icon_box`);
    expect(take()).toEqual([
      ['sendMissionAllFinish', 2, '2'],
      ['sendMissionAllFinish', 4, '0'],
    ]);
    // With both chests claimed no chapter follows, so the note of completion takes the place of
    // the head.
    have({ 41001: [claimed, 6], 41002: [claimed, 6] });
    TaskUI.ins.initUI();
    expect([canvas.find(`${story}/completed`)!.active, canvas.find(`${story}/head`)!.active]).toEqual([
      true,
      false,
    ]);
  });

  test('an achievement shows once the one before it is claimed', () => {
    have({
      31001: [claimed, 5],
      31002: [claimed, 10],
      31003: [complete, 15],
      31004: [complete, 20],
      32001: [running, 3],
    });
    points(11, 130);
    open('TaskUI');
    TaskUI.ins.touchTapAchieve();
    // 31004 is complete but missing, because 31003 before it is not claimed yet. 32001 begins a
    // row of its own and so shows while it runs. Claimed ones go to the end.
    expect(TaskUI.ins.Achieve.nowAchieveList.map(({ missionId }) => missionId)).toEqual([
      31003, 32001, 31001, 31002,
    ]);
    step();
    tap('TaskUI/all/AchievementTop/icon_box');
    expect(take()).toEqual([['sendMissionFinishReward']]);
  });

  test('without the daily missions the story comes first', () => {
    // A player of 5 has no daily missions yet, unlike the one of 40 from `beforeEach`. The player
    // is replaced before `have` is called, since that writes into the current record.
    GameMgr.ins.gameInfo = newPlayer(5);
    have({});
    open('TaskUI');
    const covers = ['btn_stopDaily', 'btn_stopStory', 'btn_stop3'].map(
      (name) => canvas.find(`TaskUI/all/${name}`)!.active,
    );
    expect([TaskUI.ins.tap, covers]).toEqual([1, [true, false, true]]);
  });
});

describe('the sign-in', () => {
  const sign = (receiveState: number, consecutiveDays: number, totalDays = 0, receiveDays: number[] = []) =>
    (GameMgr.ins.gameInfo.systemActivityInfo = {
      totalDaySignInInfo: { receiveState, consecutiveDays, totalDays, receiveDays },
    });
  // Draws the seven days as text: x is covered as received, ! is lit and can be touched, o is lit
  // but cannot be touched, and a dot is neither. The cover is asked first, so it wins over the
  // light.
  const looks = () => {
    const { effect_iconNode, cover_iconNode, touch_iconNode } = SignInUI.ins;
    return effect_iconNode
      .map((effect, i) =>
        cover_iconNode[i].active ? 'x' : effect.active ? (touch_iconNode[i].active ? '!' : 'o') : '.',
      )
      .join('');
  };

  // The day counts today. On day 4 with state 0, three days are covered and the fourth waits; with
  // state 1 the fourth is covered too. A day of 0 is shown as the first day, and once received it
  // stays lit without a touch.
  test.each([
    [0, 0, '!......'],
    [1, 0, 'o......'],
    [0, 4, 'xxx!...'],
    [1, 4, 'xxxx...'],
    [0, 7, 'xxxxxx!'],
  ])('state %i on day %i', (receiveState, day, look) => {
    sign(receiveState, day);
    open('SignInUI');
    expect(looks()).toBe(look);
    SignInUI.ins.touchEnd();
    expect(take()).toEqual(receiveState ? [] : [['sendSevenDaySignReward']]);
  });

  test('a day may bring more than one reward', () => {
    // Row 23 belongs to the third day. The text put into it means 2000 of item 1 and 20 of item 2,
    // which is why day 3 shows [1, 2] below.
    const third = AwardExcel.awards[23]!;
    const before = third.awards;
    third.awards = '1=2000;2=20';
    sign(1, 1);
    open('SignInUI');
    // The table is shared by all tests, so the row is put back as soon as the page has read it.
    third.awards = before;
    const shown = (day: number) =>
      canvas
        .find(`SignInUI/all/day${day}`)!
        .getComponentsInChildren<ItemCell>('item_item')
        .map(({ item }) => item!.id);
    expect([2, 3, 4, 7].map(shown)).toEqual([[2], [1, 2], [3], [2, 12, 13]]);
  });

  test('a box opens once on its day, and shows what it holds otherwise', () => {
    sign(1, 1, 7, [2]);
    open('SignInUI');
    const preview = () => canvas.find('SignInUI/all/awardList')!.active;
    // The comma taps a box first and then reads what came of it. Box 0 is emptied already, as 2 is
    // among the received days; box 1 opens with the total of 7; box 3 is not reached.
    expect([0, 1, 3].map((box) => (tap(`SignInUI/all/box${box}`), [take(), preview()]))).toEqual([
      [[], true],
      [[['sendTotalDaySignReward', 7]], true],
      [[], true],
    ]);
  });
});

describe('the mailbox', () => {
  // A mail is unread and ends one unit after `now` unless `more`, which is spread last, says
  // otherwise.
  const mail = (id: number, sendTime: number, more: Partial<Mail> = {}): Mail => ({
    ...{ id, sendTime, emailId: 0, endTime: now + 1, receiveTime: 0, free: false, title: '', content: '' },
    ...{ replaceData: [], reward: [], equips: [], planes: [], ...more },
  });

  test('lists what has not expired, the latest first; the buttons mean all mails', () => {
    GameMgr.ins.gameInfo.emailInfos = [
      mail(1, 100),
      mail(2, 300, { receiveTime: 5, title: 'News' }),
      mail(3, 200, { free: true }),
      mail(4, 400, { endTime: now }),
      mail(5, 300, { receiveTime: 5, endTime: now - 1 }),
    ];
    open('MailUI');
    // Mail 4 ends exactly at `now` and counts as expired, like mail 5. The others are ordered by
    // the time they were sent: 300, 200, 100.
    expect([MailUI.ins.nowEmailList.map(({ id }) => id), text('MailUI/all/lbl_old')]).toEqual([
      [2, 3, 1],
      'Mail:  3/100',
    ]);
    const title = (row: number) => text(`MailUI/all/sv/view/content/mail_item_${row}/lbl_mailTitle`);
    expect([title(0), title(1)]).toEqual(['News', 'Word from Command']);
    tap('MailUI/all/btn_ok');
    tap('MailUI/all/btn_del');
    tap('MailUI/all/sv/view/content/mail_item_1');
    // The two buttons go by `receiveTime` alone and in the order of the record, so the expired
    // mails 4 and 5 are included though the list doesn't show them. Row 1 is mail 3, which is
    // received merely by opening it.
    expect(take()).toEqual([
      ['sendEmailReceiveReward', [1, 3, 4]],
      ['sendEmailDelete', [2, 5]],
      ['sendEmailReceiveReward', [3]],
    ]);
    expect(canvas.find('MailInfoUI/all/btn_del')!.active).toBe(true);
  });

  test('a mail shows equipment, planes and items, and can be claimed once', () => {
    const equips = [{ id: 10002 }, { id: 20002 }] as Mail['equips'];
    const planes = [{ planeId: 1031 }] as Mail['planes'];
    open('MailInfoUI', mail(7, 1, { equips, planes, reward: [{ id: 13, num: 5 }] }));
    const items = canvas.find('MailInfoUI/all/sv/view/content')!.children;
    // Equipment and planes carry no amount and are shown as one each, ahead of the items.
    expect(items.map((cell) => cell.getComponent<ItemCell>('mail_item2')!.item)).toEqual([
      { id: 10002, num: 1 },
      { id: 20002, num: 1 },
      { id: 1031, num: 1 },
      { id: 13, num: 5 },
    ]);
    tap('MailInfoUI/all/btn_ok');
    step(0.5);
    expect([take(), canvas.find('MailInfoUI')]).toEqual([[['sendEmailReceiveReward', [7]]], null]);

    // An item that this version doesn't know shows nothing, least of all what the last mail brought.
    vi.spyOn(console, 'warn').mockReturnValueOnce();
    open('MailInfoUI', mail(8, 1, { reward: [{ id: 987654, num: 7 }] }));
    expect(text('MailInfoUI/all/sv/view/content/mail_item2/lbl_num')).toBe('');
  });
});

describe('the leaderboards', () => {
  // Values fall and likes rise with the place: the second pilot has id 71 and one like, which a
  // tap makes 2.
  const pilots = (count: number) =>
    Array.from({ length: count }, (_, i) => ({
      ...{ index: i + 1, value: 900 - i, likeCount: i },
      head: { playerId: 70 + i, name: `Pilot ${i + 1}` },
    })) as unknown as LeaderboardUI['powerList'];
  // Hands the page an answer as if the server had sent it. The player's own index of -1 stands for
  // no rank.
  const show = (count: number, rankType = 1) => {
    const page = { page: 0, total: count, progressPass: [], index: -1, value: 5 };
    LeaderboardUI.ins.take({ ...page, rankType, rankingInfos: pilots(count) });
    step();
  };
  const like = (place: string) => `LeaderboardUI/all/leaderTop/${place}/like`;

  test('ask for a second page once, and for no less after that', () => {
    UIMgr.SubUI('LeaderboardUI');
    step();
    expect(take()).toEqual([
      ['sendRank', 1, 0],
      ['sendRank', 2, 0],
    ]);
    // No answer arrives in between, so the second scroll must not ask again for the page that is
    // already on its way.
    for (const _ of [1, 2]) canvas.find('LeaderboardUI/all/main/sv')!.emit('scroll-ended');
    expect(take()).toEqual([['sendRank', 2, 1]]);
    LeaderboardUI.ins.touchEnd();
    step(0.5);
    UIMgr.SubUI('LeaderboardUI');
    step();
    expect(take()).toEqual([
      ['sendRank', 2, 1],
      ['sendRank', 1, 0],
    ]);
  });

  test('three stand on the podium, the others in the list; likes count down', () => {
    // Two likes are given on board 1, which leaves another one. With the value at 3 further down
    // none is left, and a tap sends nothing.
    GameMgr.ins.gameInfo.playerInfo.allGiveRankMap = [{ key: 1, value: 2 }];
    open('LeaderboardUI');
    show(2);
    expect(['first', 'second', 'third'].map((place) => canvas.find(like(place))!.active)).toEqual([
      true,
      true,
      false,
    ]);
    show(9);
    // The other board waits for its tab.
    show(1, 2);
    // The first three of the nine stand on the podium, so the first row of the list is place 4.
    const row = 'LeaderboardUI/all/power/sv/view/content/leader_item_0';
    expect([text(`${row}/lbl_leader`), text('LeaderboardUI/all/playerLeader/lbl_leader')]).toEqual([
      '4',
      'Unranked',
    ]);
    tap(like('second'));
    expect([take(), text(`${like('second')}/lbl_num`)]).toEqual([[['sendPlayerGiveRank', 71, 1]], '2']);
    GameMgr.ins.gameInfo.playerInfo.allGiveRankMap[0].value = 3;
    LeaderboardUI.ins.checkLikeNum();
    tap(like('first'));
    expect([take(), canvas.find(`${like('first')}/button_vfx`)!.active]).toEqual([[], false]);
  });
});

test('a touch beside the notes closes them', () => {
  open('RecordUI');
  const touch = (y: number) => {
    for (const kind of ['start', 'end'] as const) input.feed(kind, 0, { x: 0, y });
    step(0.5);
    return canvas.find('RecordUI') !== null;
  };
  // The touch at 0 lands on the notes and leaves them open; the one at 800 is beside them. The
  // array is evaluated in order, so the second touch still finds them open.
  expect([touch(0), touch(800)]).toEqual([true, false]);
});
