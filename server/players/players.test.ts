import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { startServer } from '../main';
import { asks } from '../testing/asks';
import { newGame } from '../testing/newGame';
import { TestPlayer } from '../testing/TestPlayer';
import { register } from '../topics/accounts';

test('guests find back to their player, on any folder they have played on', async () => {
  const [home, elsewhere] = [await newGame(), await newGame()];
  const player = await home.newPlayer();
  const { touristId } = player;
  expect(touristId).toMatch(/^[2-9A-Z]{16}$/);
  await player.ask(...asks.rename, { name: 'Ace' });

  const visitor = new TestPlayer(elsewhere.server.port);
  const enter = async (id: string) => {
    visitor.touristId = id;
    await visitor.enter();
    return visitor.touristId;
  };
  const old = 'aB3_'.repeat(8);
  expect([await enter(touristId), await enter(old)]).toEqual([touristId, old]);
  expect(await enter('somebody')).toMatch(/^[2-9A-Z]{16}$/);
  expect(elsewhere.server.world.players.all).toHaveLength(3);
  visitor.leave();
  player.touristId = touristId.toLowerCase();
  await player.enter();
  expect([player.touristId, player.state.playerInfo!.name]).toEqual([touristId, 'Ace']);
});

test('a folder and a port have one server', async () => {
  const { dataDir, server } = await newGame();
  await expect(startServer({ port: 0, dataDir })).rejects.toThrow(/already in use by another/);
  const other = mkdtempSync(join(tmpdir(), 'corvane-'));
  const { port } = server;
  await expect(startServer({ port, dataDir: other })).rejects.toThrow(`Port ${port} is already in use`);
  await (await startServer({ port: 0, dataDir: other })).close();
});

test('a clock that was a year ahead takes no gifts away', async () => {
  const { newPlayer, clock } = await newGame();
  const player = await newPlayer();
  clock.pass(24 * 365);
  await player.ask(...asks.signIn, {});
  clock.pass(-24 * 365);
  await player.enter();
  clock.pass(24);
  await player.ask(...asks.signIn, {});
});

test.each([
  ['of a later version', { version: 2 }],
  ['with a plane that nobody knows', { planes: [{ planeId: 77, star: 0 }] }],
  ['with an order for what is sold no more', { orders: [{ code: 'a', project: 999, paid: false }] }],
  ['without likes', { likes: undefined }],
])('a player %s waits for another version, and the others play on', async (_what, change) => {
  const game = await newGame();
  const [stranger, player] = [await game.newPlayer(), await game.newPlayer()];
  const path = join(game.dataDir, 'players', `${stranger.state.playerInfo!.id}.json`);
  const account = { number: '11987654321', salt: '', hash: '' };
  const text = JSON.stringify({ ...(JSON.parse(readFileSync(path, 'utf8')) as object), account, ...change });
  writeFileSync(path, text);
  await game.restart();
  expect(game.log.filter((line) => line.includes(path))).toHaveLength(1);
  await player.enter();
  await player.ask(...asks.rank, { rankType: 1, page: 0 });
  await expect(stranger.enter()).rejects.toThrow('refused');
  expect(register(game.server.world, account.number, 'open-sesame').code).toBe(5);
  await game.newPlayer();
  expect(readFileSync(path, 'utf8')).toBe(text);
});
