/*
 * Sends the service's requests to a real HTTP server on this machine and compares both what
 * arrives there and which callback gets the reply. The game's addresses, toasts and panel come
 * from the `game` record, which each test may change, as the mocks read it at each call. `answer`
 * decides what the server says next, so it has to be set before a request is made.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { director, ManualClock, Node, node, prefab } from 'engine';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { HttpService } from './HttpService';

/**
 * vi.mock is moved above the imports, so the record that its factories use has to be hoisted as
 * well.
 */
const { game } = vi.hoisted(() => ({
  game: { host: '', accounts: '' as string | null, toasts: [] as string[], panel: null as unknown },
}));

vi.mock('client/Script/game/util/platform', () => ({
  getServerListUrl: () => `${game.host}/api/getServerList`,
  getMyLoginServerUrl: () => `${game.host}/api/getHistoryServer`,
  getRegisterServerUrl: () => game.accounts,
}));
vi.mock('client/Script/game/util/toasts', () => ({ showTips: (text: string) => game.toasts.push(text) }));
vi.mock('client/Script/game/manager/ResMgr', () => ({
  ResMgr: { ins: { getAssetResource: () => game.panel } },
}));
vi.mock('../netWork/statusText', () => ({ statusText: (status: number) => `text ${status}` }));
vi.spyOn(console, 'warn').mockReturnValue();

/** What the server got, and what it answers; null leaves the caller waiting. */
const requests: string[] = [];
let answer: { status: number; text: string } | null;
let server: Server;
/**
 * The scene starts empty, so its children are the waiting panels.
 */
const panels = () => director.root!.children.length;

/** Waits for the one answer to a request. */
const outcome = (begin: (ok: (reply: unknown) => void, fail: (reply: unknown) => void) => void) =>
  new Promise((resolve) => {
    begin(
      (reply) => resolve({ ok: reply }),
      (reply) => resolve({ fail: reply }),
    );
  });

beforeAll(async () => {
  server = createServer(async (request, reply) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    requests.push(`${request.method} ${request.url} ${body}`);
    // With no answer set the reply is never ended, and the request stays open.
    if (answer) reply.writeHead(answer.status).end(answer.text);
  });
  // Port 0 lets the system pick a free one; the real number is read once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  game.host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
// The unanswered request may still hold a connection, which would keep the server from closing.
afterAll(() => server.closeAllConnections());
afterAll(() => void server.close());

beforeEach(() => {
  director.run(new Node('scene'));
  game.panel = prefab('watingUI', () => node('watingUI'));
  game.accounts = game.host;
  // Emptied in place, because the mock and the server go on pushing to these same arrays.
  game.toasts.length = requests.length = 0;
});

test('an answer is good when it is a record with data', async () => {
  const list = (ok: never, fail: never) =>
    HttpService.ins.requestGetServerList({ channel: 4, page: 1, limit: 20 }, ok, fail);
  // Data may be an empty list but not null. A record without data is passed on to the failure
  // callback as it is; a text that is no record comes as its raw text with code -1.
  const cases: [number, string, unknown][] = [
    [200, '{"data": []}', { ok: { data: [] } }],
    [200, '{"data": null}', { fail: { data: null } }],
    [200, 'null', { fail: { code: -1, msg: 'null' } }],
    [404, '<html>', { fail: { code: -1, msg: '<html>' } }],
  ];
  for (const [status, text, expected] of cases) {
    answer = { status, text };
    expect(await outcome(list as never)).toEqual(expected);
  }
  // The space at the end stands before the body, which is empty for a GET.
  expect(requests[0]).toBe('GET /api/getServerList?channel=4&page=1&limit=20 ');
  await outcome((ok, fail) => HttpService.ins.requestGetParamMyServerUrl('a&b', ok, fail));
  // Unescaped, the "&" would end the parameter after "a".
  expect(requests.at(-1)).toBe('GET /api/getHistoryServer?touristId=a%26b ');
});

test('accounts are posted under one waiting panel', async () => {
  // There is no data in this answer and it still counts as good: accounts don't need it, unlike
  // the server list.
  answer = { status: 200, text: '{"code": 3}' };
  const both = Promise.all([
    outcome((ok, fail) => HttpService.ins.register('55119', 'secret', ok, fail)),
    outcome((ok, fail) => HttpService.ins.login('55119', 'secret', ok, fail)),
  ]);
  // Checked before anything is awaited, so both requests are still under way and share the one
  // panel.
  expect(panels()).toBe(1);
  expect(await both).toEqual([{ ok: { code: 3 } }, { ok: { code: 3 } }]);
  expect(panels()).toBe(0);
  // Sorted, since either request may arrive first.
  expect(requests.sort()).toEqual([
    'POST /login {"account":"55119","password":"secret"}',
    'POST /register {"account":"55119","password":"secret"}',
  ]);
});

test('without a safe address for accounts there is a toast alone', async () => {
  const answered = vi.fn();
  for (const address of [null, '', 'http://example.com']) {
    game.accounts = address;
    HttpService.ins.login('55119', 'secret', answered, answered);
  }
  expect(game.toasts).toEqual(Array(3).fill('text -1000'));
  expect(answered).not.toHaveBeenCalled();
  expect(panels()).toBe(0);
});

test('a request without an answer fails once', async () => {
  const clock = new ManualClock();
  // Set before the request, so that its time limit runs on the manual clock.
  director.clock = clock;
  answer = null;
  const waiting = outcome((ok, fail) => HttpService.ins.login('55119', 'secret', ok, fail));
  // The clock moves only after the request has arrived, when its time limit is already running.
  await expect.poll(() => requests).toHaveLength(1);
  // The limit is 10,000 milliseconds: one short of it, the panel still waits.
  clock.advance(9_999);
  expect(panels()).toBe(1);
  clock.advance(1);
  expect(await waiting).toEqual({ fail: { code: -1, msg: '' } });
  expect(panels()).toBe(0);
  // No valid address, so it fails without a server and without the clock moving, with the same
  // reply as a timeout.
  const nowhere = outcome((ok, fail) => void HttpService.ins.requestGet('http://[', ok, fail));
  expect(await nowhere).toEqual({ fail: { code: -1, msg: '' } });
});
