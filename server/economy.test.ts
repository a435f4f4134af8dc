/*
 * Plays the game's economy through real requests: levels, equipment, shop, missions, mail, idle
 * chest, draws, likes and developer commands. A test player keeps its own tally from the answers
 * and pushes it hears, and entering again replaces that tally with the server's state, so
 * comparing the two shows whether the client was told the truth. Time moves by a clock that counts
 * in hours, which lets a test reach the next day or month at once. Developer commands give players
 * the items that a test needs.
 */
import EquipExcel from 'client/Script/data/EquipExcel';
import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import { expect, test } from 'vitest';
import { Status } from './Refusal';
import { asks } from './testing/asks';
import { newGame } from './testing/newGame';
import type { TestPlayer } from './testing/TestPlayer';
import { register } from './topics/accounts';

const starter = 1031;

async function pass(player: TestPlayer, ...levels: number[]): Promise<void> {
  for (const level of levels) {
    await player.ask(...asks.startLevel, { level, startTime: 1 });
    await player.ask(...asks.passLevel, { level, planeId: starter });
  }
}

/**
 * `upTo(3)` gives [1, 2, 3].
 */
const upTo = (last: number) => Array.from({ length: last }, (_, i) => i + 1);

/**
 * Compares the status alone, so the error's wording doesn't matter.
 */
const refusal = (status: number) => expect.objectContaining({ status });

/** The commands heard since the last look, like "5,5 6,1". */
const heard = (player: TestPlayer) =>
  player.heard
    .splice(0)
    .map(({ cmdMerge }) => `${CmdMgr.getCmd(cmdMerge!)},${CmdMgr.getSubCmd(cmdMerge!)}`)
    .join(' ');

test('what a player hears adds up to what the server holds', async () => {
  const { newPlayer, clock } = await newGame({ developer: true });
  const player = await newPlayer();
  const check = async () => {
    // The tally has to be read before entering, which overwrites it. Afterwards both sides would
    // be the server's and the comparison would prove nothing.
    const believed = player.belongings;
    await player.enter();
    expect(player.belongings).toEqual(believed);
  };

  await pass(player, ...upTo(20));
  expect([1, 2, 101].map((id) => player.count(id))).toEqual([21_000, 600, 2100]);
  await check();

  const [gun, armour] = player.state.playerEquipInfos!.equipInfo;
  const found = player.state.playerEquipInfos!.equipInfo.find(({ id }) => id === 10031)!;
  await player.ask(...asks.upLevel, { specialId: gun!.specialId });
  await player.ask(...asks.upLevel, { specialId: armour!.specialId });
  // Whether the star is granted or refused doesn't matter here: in both cases the tally has to
  // agree afterwards.
  await player.ask(...asks.upStar, { specialId: gun!.specialId, useItems: [] }).catch(() => {});
  const { replaceId } = await player.ask(...asks.wear, { specialId: found.specialId, action: 1 });
  // The piece found takes the gun's slot, so the reply names the gun as the one taken off.
  expect(replaceId).toBe(gun!.specialId);
  await player.ask(...asks.decompose, { specialIds: [gun!.specialId, found.specialId], isForce: false });
  await check();

  await player.ask(...asks.draw, { boxId: 1, drawNum: 1, drawType: 1 });
  await player.ask(...asks.draw, { boxId: 2, drawNum: 1, drawType: 3 });
  await player.ask(...asks.buy, { goodsId: 10401, buyNum: 1, buyType: 1 });
  await player.ask(...asks.buy, { goodsId: 10301, buyNum: 2, buyType: 3 });
  await player.ask(...asks.claimMissions, { type: 2, param: '1' });
  await player.ask(...asks.claimMissions, { type: 4, param: '0' });
  await player.ask(...asks.claimMissions, { type: 1, param: '0' });
  await player.ask(...asks.openDailyChests, {});
  await player.ask(...asks.signIn, {});
  await player.ask(...asks.revive, { type: 1, itemInfos: [{ id: 2, num: 20 }] });
  await check();

  // Ten hours, so that the idle chest has something to pay.
  clock.pass(10);
  await player.ask(...asks.claimIdle, { type: 1, model: 1 });
  await player.ask(...asks.claimIdle, { type: 2, model: 1 });
  await player.ask(...asks.develop, { value: 'addItem_2011_500' });
  // Spends 100 of the 500 shards just added for the plane that is flown and upgraded next.
  await player.ask(...asks.merge, { items: { id: 2011, num: 100 } });
  await player.ask(...asks.fly, { planeId: 1011 });
  await player.ask(...asks.upPlane, { planeId: 1011 });
  await check();
  expect(player.state.planeInfos.find(({ isDrive }) => isDrive)).toMatchObject({
    planeId: 1011,
    star: 1,
    attrInfos: [
      { id: 401, value: 101101 },
      { id: 401, value: 101102 },
    ],
  });
});

test('counts are told before the answer, mail gifts after it', async () => {
  const { newPlayer } = await newGame({ developer: true });
  const player = await newPlayer();
  await pass(player, 1, 2, 3);
  await player.ask(...asks.develop, { value: 'addItem_2_5000' });
  for (const gift of ['1:10034', '2:1034', '2:1031', '3:1'])
    await player.ask(...asks.develop, { value: `addEmail_${gift}` });
  // Empties the list, because `heard` takes out what it returns. The next look shows just what the
  // upgrade brings.
  heard(player);

  const gun = player.state.playerEquipInfos!.equipInfo[0]!.specialId;
  await player.ask(...asks.upLevel, { specialId: gun });
  // The new total of what was paid, the missions, then the answer: the order that `Turn.frames`
  // builds when nothing came in.
  expect(heard(player)).toBe('5,2 4,5 13,1');
  await player.ask(...asks.buy, { goodsId: 10301, buyNum: 1, buyType: 3 });
  // A purchase tells the total through 5,3 instead of 5,2, since clients redraw the shop after it.
  // The goods that came in follow as amounts with 5,5, then the missions and the answer.
  expect(heard(player)).toBe('5,3 5,5 4,5 6,1');

  // Mail 99 doesn't exist. It is passed over, and the four others are still paid out.
  const { rewardList } = await player.ask(...asks.claimMail, { emailIds: [1, 2, 3, 4, 99] });
  // The second copy of the starter plane comes as shards.
  expect(rewardList).toMatchObject({
    items: [
      { id: 2031, num: 100 },
      { id: 1, num: 1 },
    ],
    equipInfos: [{ id: 10034 }],
    planeInfos: [{ planeId: 1034 }],
  });
  // Frames arrive in order, so once this answer is there, the totals that follow the mail's answer
  // have been heard too. They must come last, because the client takes the amounts in that answer
  // for counts.
  await player.ask(...asks.time, {});
  expect(heard(player)).toBe('10,2 5,3 1,8');
  const believed = player.belongings;
  await player.enter();
  expect(player.belongings).toEqual(believed);
  expect(player.state.emailInfos.every(({ receiveTime }) => receiveTime > 0)).toBe(true);
  await player.ask(...asks.deleteMail, { emailIds: [1, 2, 3, 4] });
});

test('what a player may not do is refused, and changes nothing', async () => {
  const { newPlayer } = await newGame();
  const player = await newPlayer();
  await pass(player, 1);
  const before = player.belongings;
  const [gun, armour] = player.state.playerEquipInfos!.equipInfo.map(({ specialId }) => specialId);
  // The cases run one after another on a player who has passed only level 1. Since each is
  // refused, each starts from the same belongings. Buying 2 ** 31 - 1 pieces has to fail for lack
  // of diamonds and not slip through with a price that overflowed.
  const cases: [Status, () => Promise<unknown>][] = [
    [Status.levelCleared, () => player.ask(...asks.passLevel, { level: 1, planeId: starter })],
    [Status.levelLocked, () => player.ask(...asks.passLevel, { level: 3, planeId: starter })],
    [Status.allLevelsCleared, () => player.ask(...asks.passLevel, { level: 101, planeId: starter })],
    [Status.planeNotOwned, () => player.ask(...asks.passLevel, { level: 2, planeId: 1034 })],
    [Status.chestNotReady, () => player.ask(...asks.claimIdle, { type: 1, model: 1 })],
    [Status.noVideoClaims, () => player.ask(...asks.claimIdle, { type: 2, model: 2 })],
    [Status.noSuchGoods, () => player.ask(...asks.buy, { goodsId: 10201, buyNum: 1, buyType: 3 })],
    [Status.soldOut, () => player.ask(...asks.buy, { goodsId: 10404, buyNum: 2, buyType: 3 })],
    [Status.wrongQuantity, () => player.ask(...asks.buy, { goodsId: 10301, buyNum: -5, buyType: 3 })],
    [
      Status.notEnoughDiamonds,
      () => player.ask(...asks.buy, { goodsId: 10301, buyNum: 2 ** 31 - 1, buyType: 3 }),
    ],
    [Status.noFreeLeft, () => player.ask(...asks.buy, { goodsId: 10301, buyNum: 1, buyType: 1 })],
    [Status.wrongQuantity, () => player.ask(...asks.draw, { boxId: 1, drawNum: 9, drawType: 3 })],
    [Status.notEnoughDiamonds, () => player.ask(...asks.draw, { boxId: 1, drawNum: 10, drawType: 3 })],
    [Status.notValid, () => player.ask(...asks.revive, { type: 1, itemInfos: [{ id: 2, num: 1 }] })],
    [Status.notEnoughItems, () => player.ask(...asks.merge, { items: { id: 2011, num: 100 } })],
    [Status.planeOwned, () => player.ask(...asks.merge, { items: { id: 2031, num: 100 } })],
    [Status.noSuchEquipment, () => player.ask(...asks.upLevel, { specialId: 12345 })],
    [Status.noStars, () => player.ask(...asks.upStar, { specialId: armour! })],
    [Status.notUsable, () => player.ask(...asks.upStar, { specialId: gun!, useItems: [{ id: 2, num: 1 }] })],
    [Status.equipmentWorn, () => player.ask(...asks.wear, { specialId: gun!, action: 1 })],
    [Status.wornIsNoScrap, () => player.ask(...asks.decompose, { specialIds: [gun!] })],
    [Status.planeFlown, () => player.ask(...asks.fly, { planeId: starter })],
    [Status.nothingToClaim, () => player.ask(...asks.claimMissions, { type: 3, param: '0' })],
    [Status.conditionsNotMet, () => player.ask(...asks.claimMissions, { type: 2, param: '2' })],
    [Status.conditionsNotMet, () => player.ask(...asks.openDailyChests, {})],
    [Status.conditionsNotMet, () => player.ask(...asks.openAchievementChest, {})],
    [Status.conditionsNotMet, () => player.ask(...asks.claimTotalDays, { dayNum: 2 })],
    [Status.noMailReward, () => player.ask(...asks.claimMail, { emailIds: [1] })],
    [Status.nothingThere, () => player.ask(...asks.payByCard, { outTradeNo: 'x' })],
    [Status.notAllowed, () => player.ask(...asks.develop, { value: 'addItem_2_1' })],
  ];
  // The status name is given as the message, so a failure tells which case it was.
  for (const [status, ask] of cases) await expect(ask(), Status[status]).rejects.toEqual(refusal(status));

  await player.enter();
  // Holds because a turn works on a copy that is saved only if nothing was thrown.
  expect(player.belongings).toEqual(before);
});

test('what a gun has swallowed comes back when it is taken apart', async () => {
  const { newPlayer } = await newGame({ developer: true });
  const player = await newPlayer();
  await pass(player, ...upTo(10));
  await player.ask(...asks.develop, { value: 'addItem_102_100' });
  const counts = () => [1, 101, 102].map((id) => player.count(id));
  const before = counts();
  // A piece that isn't worn is needed, as worn equipment is refused as scrap.
  const { specialId, id } = player.state.playerEquipInfos!.equipInfo.find(
    ({ type, dress, quality }) => type === 1 && !dress && quality === 1,
  )!;
  for (let i = 0; i < 5; i++) await player.ask(...asks.upLevel, { specialId });
  for (let i = 0; i < 2; i++) await player.ask(...asks.upStar, { specialId, useItems: [] });
  // Makes sure that the upgrades cost some of each item. Otherwise getting everything back would
  // prove little.
  expect(counts().every((count, i) => count < before[i]!)).toBe(true);
  await player.ask(...asks.decompose, { specialIds: [specialId], isForce: false });
  expect(EquipExcel.equip[id]!.repeatToItemList).toBe('1=100');
  // Everything spent returns, and on top of it comes the value of the piece itself: "1=100" stands
  // for 100 of item 1, which is why only the first count is higher than before.
  expect(counts()).toEqual([before[0]! + 100, before[1], before[2]]);
});

test('a new day brings new deals, missions, claims and a day of signing in', async () => {
  const { newPlayer, clock } = await newGame({ developer: true });
  const player = await newPlayer();
  await pass(player, ...upTo(10));
  await player.ask(...asks.develop, { value: 'addItem_2_50000' });
  const deal = { goodsId: 10404, buyNum: 1, buyType: 3 };
  // Bought on the first day only, so the count must be back at 0 after eight days, when a new week
  // has begun.
  const weekly = { goodsId: 30107, buyNum: 25, buyType: 3 };
  const bought = (id: number) => player.state.shopInfos.find(({ goodsId }) => goodsId === id)!.boughNum;

  const rewards: (number | undefined)[] = [];
  for (let day = 1; day <= 8; day++) {
    await player.ask(...asks.buy, deal);
    await expect(player.ask(...asks.buy, deal)).rejects.toEqual(refusal(Status.soldOut));
    await player.ask(...asks.claimIdle, { type: 2, model: 1 });
    const { showReward, totalDaySignInInfo } = await player.ask(...asks.signIn, {});
    // The total goes on rising while the run of days starts again after seven: day 7 gives (6 % 7)
    // + 1 = 7, and day 8 gives (7 % 7) + 1 = 1.
    expect(totalDaySignInInfo).toMatchObject({
      receiveState: 1,
      totalDays: day,
      consecutiveDays: ((day - 1) % 7) + 1,
    });
    await expect(player.ask(...asks.signIn, {})).rejects.toEqual(refusal(Status.alreadyClaimed));
    rewards.push(showReward[0]?.num);
    const { showReward: points } = await player.ask(...asks.claimMissions, { type: 1, param: '0' });
    expect(points[0]!.id).toBe(10);
    if (day === 1) await player.ask(...asks.buy, weekly);
    clock.pass(24);
  }
  // The eighth day begins the seven anew.
  expect(rewards).toEqual([6, 30, 2000, 1, 2, 2, 100, 6]);

  // Who is in the game at midnight hears of it.
  player.heard.length = 0;
  await player.ask(...asks.time, {});
  // The first request of the new day refreshes the player before it is answered. The cleared
  // points come first as a total, then the missions, one push for each renewed deal, and the
  // answer at the end.
  expect(heard(player)).toMatch(/^5,2 4,5 (6,3 )+1,8$/);
  expect(player.count(10)).toBe(0);
  await player.enter();
  expect([bought(10404), bought(30107)]).toEqual([0, 0]);
  const { showReward } = await player.ask(...asks.claimTotalDays, { dayNum: 7 });
  expect(showReward).toMatchObject([
    { id: 12, num: 2 },
    { id: 104, num: 10 },
  ]);

  // However the months fall, 31 days lead into a new one, where the total of signed days and the
  // claimed rewards begin anew.
  clock.pass(24 * 31);
  await player.enter();
  expect(player.state.systemActivityInfo!.totalDaySignInInfo).toMatchObject({
    totalDays: 0,
    receiveDays: [],
  });
});

test('the idle chest pays by the minute, and its rare finds by the half hour, however often it is opened', async () => {
  const { newPlayer, clock, server } = await newGame();
  const player = await newPlayer();
  // Changes the player directly on the server, which spares passing 100 levels. `void` keeps the
  // assignment's value from being returned.
  server.world.surprise(player.state.playerInfo!.id, ({ state }) => void (state.level = 100));
  let modules = 0;
  // 144 openings, ten minutes apart, make one day. At level 100 the chest pays 70 coins a minute,
  // so 700 each time.
  for (let i = 0; i < 144; i++) {
    clock.pass(1 / 6);
    const { showReward, mainLevelInfo } = await player.ask(...asks.claimIdle, { type: 1, model: 1 });
    expect(showReward[0]).toMatchObject({ id: 1, num: 700 });
    // The reply counts in seconds, the clock in milliseconds.
    expect(mainLevelInfo!.receiveTime).toBe(clock.time / 1000);
    // Most openings end within a half hour. The started part has to be carried over, or a player
    // who opens the chest this often would never find a module.
    modules += showReward.find(({ id }) => id === 102)?.num ?? 0;
  }
  // 48 half hours with a chance of 41.66 %.
  expect(modules).toBeGreaterThan(8);
  // About 20 finds are expected, with a standard deviation of about 3.4. Both limits lie more than
  // three of these away, so bad luck alone hardly fails the test.
  expect(modules).toBeLessThan(34);

  clock.pass(100);
  const { showReward } = await player.ask(...asks.claimIdle, { type: 1, model: 1 });
  // A hundred hours are 6000 minutes, but the chest stops filling after 480 of them, which is
  // eight hours.
  expect(showReward[0]!.num).toBe(480 * 70);
});

test('every hundredth draw is of the best quality, and missing keys cost diamonds', async () => {
  const { newPlayer } = await newGame({ developer: true });
  const player = await newPlayer();
  // Four keys for a hundred draws: the 96 that are missing are paid for with diamonds, at 180
  // each.
  await player.ask(...asks.develop, { value: 'addItem_12_4' });
  await player.ask(...asks.develop, { value: 'addItem_2_100000' });
  const drawn: number[] = [];
  for (let i = 0; i < 10; i++) {
    const { showReward, boxDrawInfo } = await player.ask(...asks.draw, {
      boxId: 1,
      drawNum: 10,
      drawType: 3,
    });
    expect(showReward).toHaveLength(10);
    // Counts the draws since the last guaranteed one: 10, 20 and so on up to 90, then 0 after the
    // hundredth.
    expect(boxDrawInfo!.mustNum).toBe((10 * (i + 1)) % 100);
    drawn.push(...showReward.map(({ id }) => id));
  }
  // Index 99 is the hundredth draw, the guaranteed one.
  expect(EquipExcel.equip[drawn[99]!]!.quality).toBe(4);
  // 96 * 180 = 17,280, which leaves 82,720 diamonds.
  expect([player.count(12), player.count(2)]).toEqual([0, 100_000 - 96 * 180]);
});

test('a full hangar keeps rewards back, but no victory', async () => {
  const { newPlayer, server } = await newGame({ developer: true });
  const player = await newPlayer();
  // The two pieces from the start and four batches of 100 make 402. A fifth batch would go past
  // 500, so its refusal is swallowed, and the 98 below fill the hangar exactly.
  for (let i = 0; i < 5; i++)
    await player.ask(...asks.develop, { value: 'addItem_10011_100' }).catch(() => {});
  server.world.surprise(player.state.playerInfo!.id, ({ gains }) => gains.add([{ id: 10011, num: 98 }]));
  expect(server.world.players.get(player.state.playerInfo!.id)!.equips).toHaveLength(500);
  const draw = player.ask(...asks.draw, { boxId: 1, drawNum: 1, drawType: 1 });
  await expect(draw).rejects.toEqual(refusal(Status.hangarFull));
  // The level still counts as passed although its equipment finds no room. The coins are the last
  // entry of the reward.
  const { showReward } = await player.ask(...asks.passLevel, { level: 1, planeId: starter });
  expect(showReward.at(-1)).toMatchObject({ id: 1, num: 100 });
});

test('players like the best on the leaderboards, three times a day', async () => {
  const { newPlayer, clock } = await newGame();
  const [player, fan] = [await newPlayer(), await newPlayer()];
  const { rankingInfos, index } = await player.ask(...asks.rank, { rankType: 2, page: 0 });
  // Places count from 1, and -1 tells that the player isn't on the list.
  expect([rankingInfos.length, rankingInfos[0]!.index, index]).toEqual([50, 1, -1]);
  const like = { rankType: 2, toPlayerId: rankingInfos[0]!.head!.playerId, giveNum: 1 };
  for (let i = 0; i < 3; i++) await player.ask(...asks.like, like);
  await expect(player.ask(...asks.like, like)).rejects.toEqual(refusal(Status.noLikesLeft));
  await player.enter();
  // Likes given are counted by ranking type, so the three appear under key 2 and leave key 1 at 0.
  expect(player.state.playerInfo!.allGiveRankMap).toMatchObject([
    { key: 1, value: 0 },
    { key: 2, value: 3 },
  ]);
  clock.pass(24);
  await player.ask(...asks.like, like);
  const both = await fan.ask(...asks.rank, { rankType: 2, page: 1 });
  // Three likes from the first day and one from the second, seen by a player who gave none.
  expect([both.rankingInfos.length, both.rankingInfos[0]!.likeCount]).toEqual([100, 4]);
});

test('a developer comes in as anybody, by account or by number; others need the secret', async () => {
  const { newPlayer, server } = await newGame({ developer: true });
  const known = await newPlayer();
  const { id } = known.state.playerInfo!;
  const { world } = server;
  register(world, '13800138000', 'secret7');
  const numbers = [String(id), '13800138000'];
  for (const name of numbers) await known.logIn({ openId: name });
  // The last login went by account name, so the current player must be the one with an account, no
  // longer the one known by number.
  expect(known.state.playerInfo!.id).toBe(world.players.find(({ account }) => Boolean(account))!.id);
  // `developer` is read-only to TypeScript, but `Object.assign` can still change it on the running
  // world. The same two names are then refused.
  Object.assign(world, { developer: false });
  for (const name of numbers)
    await expect(known.logIn({ openId: name })).rejects.toEqual(refusal(Status.noAccount));
});

test('developer commands are checked against the tables', async () => {
  const { newPlayer } = await newGame({ developer: true });
  const player = await newPlayer();
  const develop = (value: string) => player.ask(...asks.develop, { value });
  // An item that isn't in the tables, an amount of 0, far more equipment than a hangar holds, and
  // commands that are malformed or unknown.
  for (const value of [
    'addItem_999_1',
    'addItem_1_0',
    'addItem_10011_1000000000000',
    'addEquip_10001',
    'drop',
  ])
    await expect(develop(value), value).rejects.toThrow('refused');
  await develop('addItemAll_1000000000000');
  // Amounts beyond 999,999,999 are cut down to it here, while the equipment above was refused for
  // its number.
  expect(player.count(1)).toBe(999_999_999);
  await develop('recharge1');
  await develop('setHighPlayer_50');
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(50);
  expect(player.state.playerEquipInfos!.equipInfo.filter(({ star }) => star === 10).length).toBeGreaterThan(
    100,
  );
});
