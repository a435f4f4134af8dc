/*
 * Checks the client's own data manager against real game tables, with an in-memory storage, a
 * clock moved by hand and a connection whose messages land in a list. Before each test the
 * storage, clock, manager and player record are renewed, so a test starts from an empty device and
 * a login as player 0. Logins are played by filling the record and emitting the event that the
 * manager listens to; a restart drops the manager but keeps the storage, which shows what was
 * really saved. Several tests also depend on the order of logins, lost connections and changes.
 */
import { director, ManualClock } from 'engine';
import { laterGuns } from 'client/Script/data/battle/guns/laterGuns';
import BulletExcel from 'client/Script/data/BulletExcel';
import GunExcel from 'client/Script/data/GunExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import { GameInfo } from 'client/Script/data/GameInfo';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import type { Socket } from 'client/Tool/netWork/sockets';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { DataMgr } from './DataMgr';
import { unarmedParts } from './data/LevelPackage';
import { FingerMgr } from './FingerMgr';
import { GameEvent } from './GameEvent';
import { change, playerRecord, replaceRecord } from './record';

const net = WskMgr.ins;
const open = () => (net.socket = { readyState: 1 } as Socket);
const sent: unknown[] = [];
vi.spyOn(net, 'sendClientData').mockImplementation(async (text) => {
  // A message sent while the socket is null leaves no trace here, just as it would never reach the
  // server.
  if (net.isOpen) sent.push(JSON.parse(text));
});
const removed: string[] = [];
FingerMgr.ins = { removeFinger: (name: string) => removed.push(name) } as unknown as FingerMgr;

/**
 * Must be the key that the save is stored under: with another one, the checks for null would pass
 * without proving anything.
 */
const saveKey = 'v1.0.0sdk_corvane_strike';
let clock: ManualClock;
let data: DataMgr;

/** The server sends the player's record, as it does after each login. */
function enter(id: number, flags?: unknown): void {
  // A new record each time, so nothing of the previous login, such as planes or items, is left in
  // it.
  replaceRecord(new GameInfo());
  playerRecord().playerInfo.id = id;
  if (flags !== undefined) {
    // Text goes in as it stands, so a test can also hand over broken JSON; other values are turned
    // into JSON first.
    change('clientData').clientData = { data: typeof flags === 'string' ? flags : JSON.stringify(flags) };
  }
  // Comes last, because the listener merges waiting changes into the flags that this login has
  // brought.
  GameEvent.emit(GameEvent.EVENT_INTOGAME, playerRecord());
}
const mirrored = () => JSON.parse(playerRecord().clientData!.data) as unknown;

/** The client starts anew, on the same device. */
function restart(): DataMgr {
  // The old manager's listener has to go before the new one subscribes, or both would answer the
  // next login.
  GameEvent.clearAll();
  // The field is private, hence the assignment past the type check; the next access to the
  // instance builds a new one.
  Object.assign(DataMgr, { made: null });
  return DataMgr.ins;
}

beforeEach(() => {
  clock = new ManualClock();
  director.clock = clock;
  LocalManager.storage = new MemoryStorage();
  open();
  // Emptied in place, since the two fakes above hold on to these very arrays.
  sent.length = removed.length = 0;
  data = restart();
  // Only after the restart, when the new manager is listening.
  enter(0);
});

describe('the save on this device', () => {
  test('a fresh one has defaults and is written only when something changes', () => {
    expect([data.getLevel(), data.getGold(), data.getAgreement()]).toEqual([1, 0, true]);
    expect([data.getTouristAccount(), data.getOpenIDAccount()]).toEqual([null, null]);
    expect(LocalManager.read(saveKey)).toBeNull();
  });

  test('it comes back at the next start, and no two writings look the same', () => {
    data.setTouristAccount('guest-7');
    data.setLevel(12);
    data.addGold(5);
    const secret = LocalManager.read(saveKey);
    // The content stays the same from here on; a single millisecond must be enough to make the
    // stored text differ.
    clock.advance(1);
    data.saveData();
    expect(LocalManager.read(saveKey)).not.toBe(secret);
    const next = restart();
    expect([next.getTouristAccount(), next.getLevel(), next.getGold()]).toEqual(['guest-7', 12, 5]);
  });

  test('what another tab has stored stays, and an emptied storage gets it back', () => {
    data.setTouristAccount('guest-7');
    const stored = LocalManager.read(saveKey);
    LocalManager.clear();
    const tab = restart();
    tab.setLevel(3);
    // The other tab's save has guest-7 and level 1, this one has level 3 and no account. Asking
    // for the account takes over the stored save but keeps the own level.
    LocalManager.write(saveKey, stored);
    expect(tab.getTouristAccount()).toBe('guest-7');
    LocalManager.write(saveKey, stored);
    tab.setGold(5);
    expect([restart().getTouristAccount(), restart().getLevel()]).toEqual(['guest-7', 3]);
    LocalManager.clear();
    // An empty storage must not count as a newer save: the defaults would be loaded, and guest-7
    // would be lost.
    tab.setGold(6);
    expect(restart().getTouristAccount()).toBe('guest-7');
  });

  test('a damaged one stays stored until the next change', () => {
    LocalManager.write(saveKey, 'IwFnRXhWNBIlUUZ9');
    expect(data.getLevel()).toBe(1);
    expect(LocalManager.read(saveKey)).toBe('IwFnRXhWNBIlUUZ9');
    data.setLevel();
    expect(restart().getLevel()).toBe(1);
  });

  test('what the server knows about the level counts, and is stored with the next change', () => {
    change('mainLevelInfo').mainLevelInfo = { level: 7 } as GameInfo['mainLevelInfo'];
    data.initGameInformation();
    // Level 7 is passed, so 8 is next. It is set in memory only, which is why the storage is still
    // empty.
    expect(data.getLevel()).toBe(8);
    expect(LocalManager.read(saveKey)).toBeNull();
  });
});

describe('the flags that the server keeps', () => {
  test('a change is mirrored and sent, no change is not', () => {
    enter(5, { isGuide: true, otherGuide: {}, later: 1 });
    data.initGameInformation();
    expect(data.checkGuideOver()).toBe(true);
    data.setNewEquip(false);
    data.setNewEquip(false);
    // One message for two calls, as the second changes nothing. The unknown flag "later" has to
    // survive, because the flags are sent as a whole.
    expect(sent).toEqual([{ isGuide: true, otherGuide: {}, later: 1, isNewEquip: false }]);
    expect(mirrored()).toEqual(sent[0]);
  });

  test('a finger hint goes when it is done, and may leave the sending to the next change', () => {
    enter(5);
    data.setOtherGuideOver('guide_game_useSkill', true, false);
    // The hint is already done, so this call neither removes the finger again nor sends, although
    // sending is its default.
    data.setOtherGuideOver('guide_game_useSkill', true);
    expect([removed, sent]).toEqual([['guide_game_useSkill'], []]);
    data.setGuideOver(true);
    expect(sent).toEqual([mirrored()]);
    expect(sent[0]).toMatchObject({ isGuide: true, otherGuide: { guide_game_useSkill: true } });
  });

  test.each(['no JSON', '7', '[1]', 'null', { otherGuide: 3 }])('%j loads as nothing done yet', (flags) => {
    enter(5, flags);
    data.initGameInformation();
    expect(data.checkGuideOver()).toBe(false);
    // Looks inside otherGuide and would throw if loading hadn't put an object there for flags such
    // as 7 or null.
    expect(data.checkotherGuideOver('guide_btn')).toBe(false);
  });

  test('a change while the connection is down reaches the server with the next login', () => {
    enter(5, { isGuide: false, otherGuide: { old: true } });
    data.initGameInformation();
    net.socket = null;
    data.setGuideOver(true);
    data.setOtherGuideOver('guide_btn', true);
    open();
    enter(5, { isGuide: false, otherGuide: { old: true }, isNewItem: true });
    const merged = { isGuide: true, otherGuide: { old: true, guide_btn: true }, isNewItem: true };
    // Sent by the login itself, before the flags are loaded: the offline changes win over the
    // server's older values, and what only the server knew stays.
    expect(sent).toEqual([merged]);
    data.initGameInformation();
    expect(data.serverData).toEqual(merged);
  });

  test('so does one that was sent into a connection that was already dead, but not one that has arrived', () => {
    enter(5, { otherGuide: {} });
    data.setNewPlane(true);
    // After 30 seconds the first change counts as arrived, so the server's false for isNewPlane
    // stands; the guide flag, set just before the login, is sent again.
    clock.advance(30_000);
    data.setGuideOver(true);
    open();
    sent.length = 0;
    enter(5, { otherGuide: {}, isNewPlane: false });
    expect(sent).toEqual([{ otherGuide: {}, isNewPlane: false, isGuide: true }]);
  });

  test('the next player on this device inherits nothing', () => {
    enter(5);
    net.socket = null;
    data.setGuideOver(true);
    open();
    enter(6);
    data.initGameInformation();
    expect(data.checkGuideOver()).toBe(false);
    // Player 5 returns, but the change made offline was dropped when player 6 came in, not merely
    // held back.
    enter(5, { otherGuide: {} });
    data.initGameInformation();
    expect([data.checkGuideOver(), sent]).toEqual([false, []]);
  });
});

describe('tables', () => {
  test('are grouped by template, level and star', () => {
    data.initData();
    const plane = data.playerPlaneStartUpinfo[1011]!;
    expect([plane.max, plane[5]!.planeId]).toEqual([5, 1011]);
    expect(data.getLastLevel()).toBe(100);
    expect(data.getMysSkillPower(1)).toBe(0);
    expect(data.getMysSkillPower(101101)).toBeGreaterThan(0);
  });

  test("a level's rows are found once, in rising order", () => {
    const rows = data.getLevelInfoArray(1)!;
    expect(rows.every((row, i) => row.level === 1 && (!i || Number(row.id) > Number(rows[i - 1].id)))).toBe(
      true,
    );
    // The same array, not an equal one: the table is grouped again only when a level is missing
    // from the groups.
    expect(data.getLevelInfoArray(1)).toBe(rows);
    expect(data.getLevelInfoArray(123456)).toBeUndefined();
  });

  test('items are counted by their first entry', () => {
    const items = [
      { id: 2, num: 30 },
      { id: 2, num: 1 },
    ];
    change('itemPackage').itemPackage = { items, equipInfos: [], planeInfos: [], gemInfos: [] };
    // The first entry gives 30, not the sum 31. Ids are compared as text, so '2' finds 2.
    expect([data.getItem('2'), data.getItem(3)]).toEqual([30, 0]);
  });
});

describe('what a battle loads', () => {
  const fly = () => {
    const plane = { planeId: 1011, isDrive: true, star: 0, quality: 1, attrInfos: [] };
    change('planeInfos').planeInfos = [plane];
  };

  test('is nothing without spawn rows or a plane', () => {
    // Level 1 has spawn rows, so here it is the plane that is missing; the second check has a
    // plane but no rows.
    expect(data.getLevelLoadingInfo(1)).toBeNull();
    fly();
    expect(data.getLevelLoadingInfo(123456)).toBeNull();
  });

  test('holds background, player, enemies, pickups, skills and what all battles share', () => {
    fly();
    const pack = data.getLevelLoadingInfo(1)!;
    expect(Object.keys(pack)).toEqual(['Audio', 'YuZhiTi', 'GameSpine', 'TeXiao', 'GameEnemyAnimations']);
    const prefabs = pack.YuZhiTi.urls.join('\n');
    for (const kind of ['bg/', 'plane/', 'emitter/', 'bullet/']) expect(prefabs).toContain(kind);
    expect(pack.TeXiao.urls).toContain('rocketWarning');
    expect(pack.GameSpine.urls).toEqual([]);
    const flights = data.getLevelInfoArray(1)!.flatMap(({ flyin, fly }) => [flyin, fly].filter(Boolean));
    // Compares the order too: each flight once, where it first appears in the sorted rows.
    expect(pack.GameEnemyAnimations.urls).toEqual([...new Set(flights)]);
  });

  test('holds also what a boss shoots once half of it is gone', () => {
    fly();
    const pack = data.getLevelLoadingInfo(11, FightModeEnum.ENDLESS)!;
    // The path runs from a boss's first gun to its later one, then to that gun's bullet and its
    // prefab.
    const later = GunExcel.gun[laterGuns().get(411100145)!]!;
    expect(pack.YuZhiTi.urls).toContain(`bullet/${BulletExcel.bullet[later.res]!.res}`);
  });

  test('is told in one line where parts of bosses have no guns', () => {
    fly();
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    data.getLevelLoadingInfo(100);
    // Exactly one call, however many parts are concerned.
    expect(warn.mock.calls).toEqual([[unarmedParts, expect.stringContaining('of boss')]]);
    warn.mockRestore();
  });

  test('in endless mode too, planes that a boss summons come from the main table', async () => {
    fly();
    const { default: PlaneExcel } = await import('client/Script/data/PlaneExcel');
    const waves = 91099;
    const enemies = { summoner: 990001, summoned: 990002 };
    PlaneExcel.plane[enemies.summoner] = { res: 'summoner', autoMonsterLv: waves, emitter: 'gun_location_0' };
    PlaneExcel.plane[enemies.summoned] = { res: 'summoned', emitter: 'gun_location_0' };
    // Endless level 1 brings plane 990001, whose autoMonsterLv 91099 leads to this row of the main
    // table and so to plane 990002. The rows must be in place before the first request, as the
    // grouped tables are kept.
    LevelExcel.level[990000001] = { level: waves, showtime: 1, enemyID: enemies.summoned };
    LevelExcel.levelEndless[990000001] = { level: 1, showtime: 1, enemyID: enemies.summoner };
    const pack = data.getLevelLoadingInfo(1, FightModeEnum.ENDLESS)!;
    expect(pack.YuZhiTi.urls).toEqual(expect.arrayContaining(['plane/summoner', 'plane/summoned']));
  });
});
