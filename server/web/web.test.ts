/*
 * Starts a server for a test and talks to it as browsers, guests and players do: by fetch, by
 * WebSocket and, where timing matters, by bare TCP. A test calls open() first to get the server
 * with its port, world and data folder. Requests over HTTP and players on the socket act on that
 * one world, so what is done on one side can be checked on the other, in server.world or in the
 * files. Later steps of a test build on earlier ones.
 */
import { once } from 'node:events';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import { join } from 'node:path';
import { WebSocket } from 'ws';
import { expect, test } from 'vitest';
import { asks } from '../testing/asks';
import { newGame } from '../testing/newGame';
import { TestPlayer } from '../testing/TestPlayer';
import { logIn } from '../topics/accounts';

const account = '5511987654321';

/**
 * Both helpers parse the reply as JSON whatever its status, and an empty body makes that fail.
 * Tests of refusals such as 400 or 404 therefore call fetch themselves.
 */
async function open() {
  const game = await newGame();
  const address = `http://127.0.0.1:${game.server.port}`;
  const get = async (path: string) => (await fetch(address + path)).json() as Promise<unknown>;
  const post = async (path: string, body: unknown) => {
    const reply = await fetch(address + path, { method: 'POST', body: JSON.stringify(body) });
    return reply.json() as Promise<{ code: number; data?: { openId: string } }>;
  };
  return { ...game, address, get, post };
}

test('accounts open with their password alone, which is stored nowhere', async () => {
  const { post, server, dataDir, newPlayer } = await open();
  const password = 'open-sesame';
  expect(await post('/register', { account: '12', password })).toEqual({ code: 1 });
  expect(await post('/register', { account, password: 'a b c d e' })).toEqual({ code: 4 });
  const { data } = await post('/register', { account, password });
  expect(await post('/register', { account, password })).toEqual({ code: 5 });
  expect(await post('/login', { account, password })).toEqual({ code: 0, data });
  expect(await post('/login', { account, password: 'open-barley' })).toEqual({ code: 2 });
  expect(await post('/login', { account: '5511000000000', password })).toEqual({ code: 3 });

  const player = new TestPlayer(server.port);
  await player.connect();
  await player.logIn({ openId: data!.openId });
  await player.ask(...asks.passLevel, { level: 1, planeId: 1031 });
  player.leave();

  // A guest takes an account and comes back with it.
  const guest = await newPlayer();
  // Codes belong to their request: here 3 means that the number is taken, while /login answers 3
  // for an unknown account.
  expect((await guest.ask(...asks.bind, { account: Number(account), password })).code).toBe(3);
  const bound = await guest.ask(...asks.bind, { account: 5511912345678, password });
  expect(await post('/login', { account: '5511912345678', password })).toEqual({
    code: 0,
    data: { openId: bound.openId },
  });

  const folder = join(dataDir, 'players');
  for (const file of readdirSync(folder))
    expect(readFileSync(join(folder, file), 'utf8')).not.toContain(password);
});

test('the server list is paged from 1, and only pages of this machine get answers', async () => {
  const { get, address, server, newPlayer } = await open();
  const entry = { serverId: 1, name: 'Corvane', state: 1, type: 1, url: `ws://127.0.0.1:${server.port}` };
  expect(await get('/api/getServerList?channel=4&page=1&limit=99999')).toEqual({ data: [entry], total: 1 });
  // With one server, page 2 at limit 1 starts at (2 - 1) * 1 = 1, past the end, so the slice is
  // empty while total still counts the whole list.
  expect(await get('/api/getServerList?channel=4&page=2&limit=1')).toEqual({ data: [], total: 1 });
  const { touristId } = await newPlayer();
  expect(await get(`/api/getHistoryServer?touristId=${touristId}`)).toEqual({ data: [entry] });
  expect(await get('/api/getHistoryServer?touristId=x')).toEqual({ data: [] });

  const from = (origin: string) => fetch(`${address}/login`, { method: 'OPTIONS', headers: { origin } });
  const welcome = await from('http://localhost:4180');
  expect(welcome.headers.get('access-control-allow-origin')).toBe('http://localhost:4180');
  expect((await from('https://elsewhere.example')).status).toBe(403);
  expect((await fetch(`${address}/login`, { method: 'POST', body: 'nonsense' })).status).toBe(400);
  // fetch resolves the dots before it sends, so the server is asked for /secret, which has no
  // route.
  expect((await fetch(`${address}/../secret`)).status).toBe(404);

  // The promise has no way to resolve: if the socket opened, the test would wait until it timed
  // out.
  const socket = new WebSocket(entry.url, { origin: 'https://elsewhere.example' });
  await expect(new Promise((_, reject) => socket.on('error', reject))).rejects.toThrow('401');
});

test('a browser keeps its guest in a cookie that other servers on this machine leave alone', async () => {
  const { server } = await open();
  const [mine, other] = ['ACDEFHJKMNPQRTVW', 'WVTRQPNMKJHFEDCA'];
  const guestFor = async (headers: { cookie: string; host?: string }, touristId = '-1') => {
    const socket = new WebSocket(`ws://127.0.0.1:${server.port}?touristId=${touristId}`, { headers });
    const [response] = (await once(socket, 'upgrade')) as [IncomingMessage];
    socket.terminate();
    return /^guest\d*=(\w{16}); .*HttpOnly; SameSite=Strict$/.exec(response.headers['set-cookie']![0])![1];
  };
  // Cookies ignore ports, so a browser sends those of all servers on this host together. The
  // foreign one stands first to show that the port in the name decides, not the order.
  const cookie = `guest1=${other}; guest${server.port}=${mine}`;
  expect(await guestFor({ cookie })).toBe(mine);
  expect(await guestFor({ cookie }, other)).toBe(other);
  // Each of these gets a fresh id: a cookie for another port only, a host that can't be parsed
  // although the right cookie is there, and a malformed cookie header.
  for (const strange of [{ cookie: `guest1=${other}` }, { cookie, host: '[' }, { cookie: '=;%' }])
    expect([mine, other]).not.toContain(await guestFor(strange));
});

test('players delete themselves, with all that others see of them', async () => {
  const { address, post, server, newPlayer, dataDir } = await open();
  const password = 'open-sesame';
  const [guest, owner, fan] = [await newPlayer(), await newPlayer(), await newPlayer()];
  await owner.ask(...asks.bind, { account: Number(account), password });
  const ids = [guest, owner].map(({ state }) => state.playerInfo!.id);
  for (const toPlayerId of ids) {
    server.world.surprise(toPlayerId, ({ state }) => void (state.level = 500));
    await fan.ask(...asks.like, { toPlayerId, rankType: 2, giveNum: 1 });
  }
  const send = async (fields: Record<string, string>, headers = {}) => {
    const body = new URLSearchParams(fields);
    const reply = await fetch(`${address}/delete`, { method: 'POST', body, headers });
    return reply.ok ? await reply.text() : reply.status;
  };
  const rightGuest = { guest: guest.touristId.toLowerCase() };
  // The guest id is right, yet the foreign origin is refused before the route is reached. The
  // count below shows that none of the failed tries deleted anybody.
  expect(await send(rightGuest, { origin: 'https://elsewhere.example' })).toBe(403);
  expect(await send({ guest: '' })).toContain('does not exist');
  expect(await send({ account, password: 'open-barley' })).toContain('Wrong password');
  expect(server.world.players.all).toHaveLength(3);

  // What was set aside belongs to one of them, too.
  const damaged = `{"version":1,"id":7,"touristId":"","account":{"number":"${account}","name":"Ace`;
  // The record breaks off in the middle, so it can't be parsed, yet it holds the owner's number.
  // It has to go with the owner, as the folder listing below checks.
  writeFileSync(join(dataDir, 'players', '7.json.damaged-1'), damaged);
  expect(await send(rightGuest)).toContain('is deleted');
  expect(await send({ account: `+${account}`, password })).toContain('is deleted');
  expect(readdirSync(join(dataDir, 'players'))).toEqual([`${fan.state.playerInfo!.id}.json`]);
  const { rankingInfos } = await fan.ask(...asks.rank, { rankType: 2, page: 0 });
  expect(rankingInfos.filter(({ head }) => ids.includes(head!.playerId))).toEqual([]);
  expect(server.world.players.all[0].likes.given).toEqual({ 2: {} });
  expect(await post('/login', { account, password })).toEqual({ code: 3 });
});

test('passwords cannot be guessed, and guesses keep nobody else out', async () => {
  const { post, server, clock } = await open();
  const right = 'open-sesame';
  await post('/register', { account, password: right });
  const answer = (password: string, sender = 'a') => logIn(server.world, account, password, sender).code;
  const guess = (times: number, sender?: string) =>
    Array.from({ length: times }, () => answer('guess', sender));
  // Five wrong passwords are checked and answered with 2; the sixth try gets 6. After that even
  // the right password is refused for sender a, while b still gets in.
  expect(guess(6)).toEqual([2, 2, 2, 2, 2, 6]);
  expect([answer(right), answer(right, 'b')]).toEqual([6, 0]);
  const minute = () => clock.pass(1 / 50);
  minute();
  expect([...guess(1), answer(right)]).toEqual([2, 0]);
  for (let i = 0; i < 10; i++, minute()) expect(guess(1)).toEqual([2]);
  for (let i = 0; i < 60; i++, clock.pass(1 / 200)) guess(5, `turn-${i % 2}`);
  expect(answer(right, 'b')).toBe(0);
  minute();

  // A hundred guesses from 20 senders at one moment, none with more than five, do close the
  // account to b as well: senders are also limited together, not just one by one.
  for (let i = 0; i < 20; i++) guess(5, `many-${i}`);
  expect(answer(right, 'b')).toBe(6);
});

test('players get their turn between web requests that come at once', async () => {
  const { server, newPlayer } = await open();
  const player = await newPlayer();
  const visitors = Array.from({ length: 10 }, () => connect(server.port, '127.0.0.1'));
  const rest = (body: string) =>
    `HTTP/1.1\r\nhost: localhost\r\ncontent-length: ${body.length}\r\n\r\n${body}`;
  // A first request on each connection, answered before the test goes on, makes sure that all ten
  // are open. The registrations then arrive together on the same connections.
  for (const visitor of visitors) visitor.write(`GET /api/getServerList ${rest('')}`);
  await Promise.all(visitors.map((visitor) => once(visitor, 'data')));
  visitors.forEach((visitor, i) => {
    const form = JSON.stringify({ account: String(5511900000000 + i), password: 'open-sesame' });
    visitor.write(`POST /register ${rest(form)}`);
  });
  await player.ask(...asks.time, {});
  // The player counts as one of these, so at most four of the ten registrations may be through
  // when its answer comes. Without breaks between them, it would wait for all ten.
  expect(server.world.players.all.length).toBeLessThan(6);
  for (const visitor of visitors) visitor.destroy();
});

test('an order is paid once, on a page, and doubles the first time', async () => {
  const { newPlayer, server } = await open();
  const player = await newPlayer();
  const buy = async () => {
    const { orderCode } = await player.ask(...asks.order, { rechargeId: 3, platformType: 4 });
    const { payUrl } = await player.ask(...asks.payByCard, { outTradeNo: orderCode, payBankCard: '4111' });
    expect(await (await fetch(payUrl)).text()).toContain('Pay $9.99');
    const press = () => fetch(payUrl, { method: 'POST', body: new URLSearchParams({ order: orderCode }) });
    await Promise.all([press(), press()]);
    expect(await (await fetch(payUrl)).text()).toContain('Purchase successful');
    expect(await player.ask(...asks.checkOrder, { orderCode, orderToken: 't' })).toMatchObject({
      orderStatus: 0,
      orderToken: 't',
    });
  };
  player.heard.length = 0;
  await buy();
  const pushes = player.heard.map(({ cmdMerge }) => cmdMerge! & 0xffff);
  expect(pushes).toEqual([1, 5, 5, 3, 6, 3, 2]);
  // The first purchase counts double, 2 * 648 = 1296, and the second adds 648 to make 1944. If
  // both presses were credited, the first sum would already be higher.
  expect(player.count(2)).toBe(2 * 648);
  await buy();
  expect(player.count(2)).toBe(3 * 648);
  expect((await fetch(`http://127.0.0.1:${server.port}/pay?order=x`)).status).toBe(404);
});

// Each row holds the browser's header, the expected lang attribute and a piece of the page. de-AT
// becomes de_at and falls back to de; id-ID comes out under the code "in"; nl and * match nothing,
// so English is served.
test.each([
  ['de-AT,de;q=0.9', 'lang="de"', 'Das Spiel'],
  ['zh-TW', 'lang="zh-tw"', '<h2>'],
  ['id-ID', 'lang="in-id"', 'Perjanjian'],
  ['nl,*', 'lang="en"', 'The Game'],
])('the terms come in a language of "%s"', async (languages, language, heading) => {
  const { address } = await open();
  const text = await (await fetch(`${address}/terms`, { headers: { 'accept-language': languages } })).text();
  expect(text).toContain(language);
  expect(text).toContain(heading);
});
