/*
 * Runs `ServerMgr` against an `http.send` that answers from a made-up list of servers and notes
 * each address. A test sets `running`, starts or refreshes the manager, lets the answers arrive
 * with `settle`, and then reads pages, choice and messages. Each test gets a new manager, clock
 * and storage, whereas `DataMgr.ins`, `WskMgr.ins` and `game` live on through the file.
 */
import { director, ManualClock } from 'engine';
import { http } from 'client/Tool/httpRequest/http';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import { beforeEach, expect, test, vi } from 'vitest';
import { DataMgr } from './DataMgr';
import { ServerMgr } from './ServerMgr';
import { UIMgr } from './UIMgr';

let clock: ManualClock;
let servers: ServerMgr;
/** Addresses that were asked, and how many servers there are; none while the service is down. */
let asked: URL[];
let running: number;

const game = { islogin: false };
// Vitest moves this call above the imports. That works because `game` is read only when
// `launcher()` is called, not when the mock is set up.
vi.mock('client/Script/launch/launcher', () => ({ launcher: () => game }));
const box = vi.spyOn(UIMgr, 'showTipsUI').mockReturnValue();
vi.spyOn(console, 'warn').mockReturnValue();
/**
 * Uses the real timer, so pending answers come in while the manual clock stands still.
 */
const settle = () => new Promise((go) => setTimeout(go));

beforeEach(() => {
  director.clock = clock = new ManualClock();
  LocalManager.storage = new MemoryStorage();
  DataMgr.ins.resetLocalData();
  servers = new ServerMgr();
  [asked, running] = [[], 25];
  box.mockClear();
  http.send = async ({ url }) => {
    const address = new URL(url);
    asked.push(address);
    // A parameter that isn't in the address becomes 0, since `Number(null)` is 0.
    const [page, limit] = ['page', 'limit'].map((name) => Number(address.searchParams.get(name)));
    const all = Array.from({ length: running }, (_, i) => ({
      serverId: i + 1,
      name: `S${i + 1}`,
      state: 1,
      type: 1,
    }));
    // Page 3 with limit 10 is `slice(20, 30)`, which leaves 5 of 25 servers. A request without a
    // limit gets the first two.
    const data = limit ? all.slice((page - 1) * limit, page * limit) : all.slice(0, 2);
    return running
      ? { status: 200, text: JSON.stringify({ data, total: running }) }
      : { status: 0, text: '' };
  };
});

test('the list is cut into pages, and a second start does not double them', async () => {
  servers.start();
  servers.start();
  await settle();
  // Pages count from 1. Page 0 is empty here, and is filled by `getMyServersAllList` in a later
  // test.
  expect([0, 1, 2, 3, 4].map((page) => servers.getListForPage(page).length)).toEqual([0, 10, 10, 5, 0]);
  servers.setServerID(23);
  expect([servers.maxPage, servers.getPage(), servers.getServerName()]).toEqual([3, 3, 'S23']);
  asked.length = 0;
  clock.advance(servers.refreshInterval);
  // One server to a page makes page 23 just the chosen server. The address is noted as soon as
  // `send` is called, so no `settle` is needed.
  expect(asked.map(({ search }) => search)).toEqual(['?channel=4&page=23&limit=1']);
});

test('a list that is missing at first is fetched as a whole later, without another message', async () => {
  running = 0;
  servers.start();
  await settle();
  clock.advance(servers.refreshInterval);
  await settle();
  // Two requests have failed by now, at the start and at the refresh, but only the first brought a
  // message.
  expect([servers.isGetUrl, box.mock.calls.length]).toEqual([false, 1]);
  running = 25;
  clock.advance(servers.refreshInterval);
  await settle();
  expect([servers.isGetUrl, servers.getListForPage(3).length, box.mock.calls.length]).toEqual([true, 5, 1]);

  // At the next start, players who don't wait for it can be in a battle by now.
  running = 0;
  game.islogin = true;
  servers.start();
  await settle();
  expect(box).toHaveBeenCalledOnce();
  // Has to be set back here, as `beforeEach` doesn't touch `game`.
  game.islogin = false;
  servers.start();
  await settle();
  expect(box).toHaveBeenCalledTimes(2);

  // Asked for once more before the answer came, and that request fails.
  servers.isGetUrl = false;
  clock.advance(servers.refreshInterval);
  await settle();
  expect(servers.getListForPage(3).length).toBe(5);
});

test('the choice outlives a moment without a list, but not a server that is gone', async () => {
  // Server 24 is not among the two that the next request brings, so there is no info on it, yet
  // the connection keeps 24 as its choice.
  LocalManager.write(GameConfig.serverIdKey, 24);
  DataMgr.ins.setTouristAccount('guest');
  await servers.getMyServersAllList('guest');
  expect([servers.getListForPage(0).length, servers.getServerInfo(), WskMgr.ins.serverID]).toEqual([
    2,
    undefined,
    24,
  ]);
  // Now the full list ends at 20, so 24 is really gone: the choice falls to server 1, and that is
  // stored too.
  running = 20;
  await servers.getServersAllList();
  expect([servers.getServerInfo()?.serverId, LocalManager.readInt(GameConfig.serverIdKey)]).toEqual([1, 1]);
});

test.each([
  [1, 1, 1],
  [1, 3, 2],
  [1, 4, null],
  ['2', 1, 3],
  [3, 1, 3],
  [0, 1, 0],
  [undefined, undefined, 0],
])('state %s with type %s shows light %s', (state, type, light) => {
  // `isServerAvailable` goes by this field, so it must be set first. Only lights 1 and 2 count as
  // available; 0, 3 and null don't.
  servers.nowServerState = servers.getShowStateSpfNumber(state, type);
  expect([servers.nowServerState, servers.isServerAvailable()]).toEqual([light, light === 1 || light === 2]);
});
