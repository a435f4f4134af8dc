/*
 * Plays against running servers through TestPlayer, and tampers with the player files, the clock
 * or the folder between two requests. The tests then enter again, often after a restart, and
 * compare what the server tells with what was reached before. Most of them pass levels because a
 * level is easy to read back: it shows whether a request counted, was refused without a trace, or
 * got lost.
 */
import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { startServer } from '../main';
import { Status } from '../Refusal';
import { asks } from '../testing/asks';
import { newGame } from '../testing/newGame';
import { TestPlayer } from '../testing/TestPlayer';
import { logIn, register } from '../topics/accounts';
import type { PlayerState } from './PlayerState';

// An id made on one server has to work on another that has never seen it, and still lead to the
// same player at home.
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
  // Four characters eight times make the 32 of the older ids, in both cases, so this one must come
  // back unchanged. "somebody" fits neither form and gets a new id instead.
  const old = 'aB3_'.repeat(8);
  expect([await enter(touristId), await enter(old)]).toEqual([touristId, old]);
  expect(await enter('somebody')).toMatch(/^[2-9A-Z]{16}$/);
  // Who only looks in isn't stored.
  const stored = () => readdirSync(join(elsewhere.dataDir, 'players'));
  // Three ids have entered by now, yet there is no file and just one player in memory: the
  // visitor's earlier ones must not pile up. The rename is the first change worth a file.
  expect([stored(), elsewhere.server.world.players.all.length]).toEqual([[], 1]);
  await visitor.ask(...asks.rename, { name: 'Ace' });
  expect(stored()).toHaveLength(1);
  visitor.leave();
  // Ids are typed by hand, so lower case has to find the same player, and the answer is the id in
  // upper case again.
  player.touristId = touristId.toLowerCase();
  await player.enter();
  expect([player.touristId, player.state.playerInfo!.name]).toEqual([touristId, 'Ace']);
});

test('a folder and a port have one server', async () => {
  const { dataDir, server } = await newGame();
  // Port 0 lets the system choose a free port, so only the folder can be the reason for the
  // refusal.
  await expect(startServer({ port: 0, dataDir })).rejects.toThrow(/already in use by another/);
  const other = mkdtempSync(join(tmpdir(), 'corvane-'));
  const { port } = server;
  await expect(startServer({ port, dataDir: other })).rejects.toThrow(`Port ${port} is already in use`);
  // Where browsers look for "localhost" first.
  const six = createServer();
  // Either event settles the promise: an error arrives as itself, while a successful listen gives
  // null and fails the check below.
  const taken = new Promise((tell) => six.once('error', tell).listen(port, '::1', () => tell(null)));
  expect(await taken).toBeInstanceOf(Error);
  // The refused start on the taken port must have let go of this folder, or a second start in it
  // would fail too.
  await (await startServer({ port: 0, dataDir: other })).close();
});

test('servers that cannot see each other lose nothing in a folder that they share', async () => {
  const { dataDir, newPlayer, log } = await newGame();
  const player = await newPlayer();
  const pass = (who: TestPlayer, level: number) => who.ask(...asks.passLevel, { level, planeId: 1031 });
  await pass(player, 1);

  // As in another container.
  vi.stubEnv('TMPDIR', mkdtempSync(join(tmpdir(), 'corvane-')));
  onTestFinished(() => void vi.unstubAllEnvs());
  // The first server still runs on this folder. Unlike in the test above, the start has to
  // succeed, since the second server looks for temporary files elsewhere.
  const other = await startServer({ port: 0, dataDir, log: (line) => log.push(line) });
  onTestFinished(() => other.close());
  // The newcomer and the level after this come about on the first server while the second already
  // runs. What the second read at its start can't contain them, so it has to look into the folder
  // again.
  const newcomer = await newPlayer();
  await pass(player, 2);
  await pass(newcomer, 1);
  for (const [who, level] of [
    [player, 2],
    [newcomer, 1],
  ] as const) {
    await who.connect(other.port);
    await who.logIn({ touristId: who.touristId });
    // Reads what the first server wrote, then goes one level further, so that progress made
    // through the second server is checked as well.
    expect(who.state.mainLevelInfo!.level).toBe(level);
    await pass(who, level + 1);
    await who.enter();
    expect(who.state.mainLevelInfo!.level).toBe(level + 1);
  }
});

test('a clock that was a year ahead takes no gifts away, and one that steps back gives none twice', async () => {
  const { newPlayer, clock } = await newGame();
  const player = await newPlayer();
  // The clock passes in hours, so this is a year. The gift taken then must not block the one of
  // the real day once the clock is right again.
  clock.pass(24 * 365);
  await player.ask(...asks.signIn, {});
  clock.pass(-24 * 365);
  await player.enter();
  // A minute past midnight, and back.
  clock.pass(12 + 1 / 60);
  await player.ask(...asks.signIn, {});
  // A thirtieth of an hour is two minutes: the clock goes to a minute before midnight, then to a
  // minute past it again. Neither crossing may open another gift.
  for (const step of [-1 / 30, 1 / 30]) {
    clock.pass(step);
    await player.enter();
    await expect(player.ask(...asks.signIn, {})).rejects.toThrow();
  }
  // A full day later the next gift is due; the refusals before must not have used it up.
  clock.pass(24);
  await player.ask(...asks.signIn, {});
});

// Both changes leave text that JSON.parse refuses: a comma right after the opening brace, or an
// object that breaks off in the middle.
test.each([
  ['with a slip of the pen', (text: string) => text.replace('{', '{,')],
  ['half written', (text: string) => text.slice(0, text.length / 2)],
])('a file that is damaged while the game runs, %s, takes nothing away', async (_how, damage) => {
  const { dataDir, newPlayer, log } = await newGame();
  const player = await newPlayer();
  const pass = (level: number) => player.ask(...asks.passLevel, { level, planeId: 1031 });
  await pass(1);
  const path = join(dataDir, 'players', `${player.state.playerInfo!.id}.json`);
  writeFileSync(path, damage(readFileSync(path, 'utf8')));
  // The file can no longer tell that level 1 was passed, yet this request has to succeed and its
  // level has to be there on the next entry.
  await pass(2);
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(2);
  expect(log.join()).toContain('set aside');
});

test('nobody is taken for deleted while the whole folder is away', async () => {
  const { dataDir, newPlayer } = await newGame();
  const player = await newPlayer();
  const pass = (level: number) => player.ask(...asks.passLevel, { level, planeId: 1031 });
  await pass(1);
  const [here, away] = [join(dataDir, 'players'), join(dataDir, 'away')];
  renameSync(here, away);
  // With the folder gone the request must fail as a whole. That the same level can be passed once
  // the folder is back shows that the failed try left the player usable.
  await expect(pass(2)).rejects.toMatchObject({ status: Status.failed });
  renameSync(away, here);
  await pass(2);
  // As a drive's place is while the drive is away.
  renameSync(here, away);
  // An empty folder is harder to tell from deleted players than a missing one, as reading it
  // succeeds and simply finds no files.
  mkdirSync(here);
  await expect(pass(3)).rejects.toThrow();
  rmSync(here, { recursive: true });
  renameSync(away, here);
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(2);
});

test('who began anew plays on with what was put back', async () => {
  const game = await newGame();
  const player = await game.newPlayer();
  const pass = (level: number) => player.ask(...asks.passLevel, { level, planeId: 1031 });
  for (const level of [1, 2]) await pass(level);
  const folder = join(game.dataDir, 'players');
  const path = join(folder, `${player.state.playerInfo!.id}.json`);
  // Kept as a template for the copies below, which thereby carry the same guest's id.
  const state = JSON.parse(readFileSync(path, 'utf8')) as PlayerState;
  // While the server runs on.
  renameSync(path, `${path}.away`);
  // The first entry without the file is refused with noAccount, and only the next one begins a new
  // player. Passing level 1 then gives that player progress of its own, which competes with the
  // file put back.
  await expect(player.enter()).rejects.toMatchObject({ status: Status.noAccount });
  await player.enter();
  await pass(1);
  renameSync(`${path}.away`, path);
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(2);
  // While it doesn't: read before the other one, and after it.
  for (const id of [100_000_000, 999_999_999])
    writeFileSync(join(folder, `${id}.json`), JSON.stringify({ ...state, id, level: 1 }));
  // Several files now belong to one guest, at levels 1 and 2. The names of the copies lie at both
  // ends of the nine-digit ids, so the one at level 2 has to win whether it is read first or last.
  await game.restart();
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(2);
});

test('what the tables lack waits in the file until they have it again', async () => {
  const game = await newGame();
  const player = await game.newPlayer();
  await player.ask(...asks.rename, { name: 'Ace' });
  const path = join(game.dataDir, 'players', `${player.state.playerInfo!.id}.json`);
  const read = () => JSON.parse(readFileSync(path, 'utf8')) as PlayerState;
  // Copies a real piece under an id that the tables lack; the specialId 77 makes it easy to find
  // again.
  const piece = { ...read().equips[0], id: 99999, specialId: 77 };
  const plane = { planeId: 99999, star: 3 };
  const { equips, planes, ...rest } = read();
  // The flown plane is an unknown one too, so sortOut also has to choose another from those that
  // remain.
  const flownPlane = plane.planeId;
  writeFileSync(
    path,
    JSON.stringify({ ...rest, flownPlane, equips: [...equips, piece], planes: [plane, ...planes] }),
  );
  await game.restart();
  await player.enter();
  expect(player.state.planeInfos).toHaveLength(planes.length);
  // Passing a level makes the server write the file, which shows that the unknown things survive a
  // save. The piece comes back undressed, because sortOut clears dress on what it puts away.
  await player.ask(...asks.passLevel, { level: 1, planeId: 1031 });
  expect(read().unknown).toEqual({ equips: [{ ...piece, dress: false }], planes: [plane] });

  // Giving the piece an id from the table has the same effect as its row coming back: after the
  // restart it belongs among the player's equipment again.
  const known = { ...piece, id: equips[0].id };
  writeFileSync(path, JSON.stringify({ ...read(), unknown: { equips: [known], planes: [] } }));
  await game.restart();
  await player.enter();
  expect(player.state.playerEquipInfos!.equipInfo.map(({ specialId }) => specialId)).toContain(77);
});

// Each change makes the state unfit in its own way. The unknown plane leaves sortOut none to fly,
// which throws inside fits, and JSON.stringify drops the undefined likes, so that key is missing
// from the file.
test.each([
  ['of a later version', { version: 2 }],
  ['with a plane that nobody knows', { planes: [{ planeId: 77, star: 0 }] }],
  ['without likes', { likes: undefined }],
])('a player %s waits for another version, and the others play on', async (_what, change) => {
  const game = await newGame();
  const [stranger, player] = [await game.newPlayer(), await game.newPlayer()];
  await stranger.ask(...asks.rename, { name: 'Ace' });
  const path = join(game.dataDir, 'players', `${stranger.state.playerInfo!.id}.json`);
  const account = { number: '11987654321', salt: '', hash: '' };
  const text = JSON.stringify({ ...(JSON.parse(readFileSync(path, 'utf8')) as object), account, ...change });
  writeFileSync(path, text);
  await game.restart();
  // One line in the log, no more and no fewer, has to name the file, so that the operator learns
  // which player waits.
  expect(game.log.filter((line) => line.includes(path))).toHaveLength(1);
  await player.enter();
  // The leaderboard goes over other players as well, so a state that can't be read must not break
  // it for this one.
  await player.ask(...asks.rank, { rankType: 1, page: 0 });
  await expect(stranger.enter()).rejects.toMatchObject({ status: Status.otherVersion });
  expect(register(game.server.world, account.number, 'open-sesame').code).toBe(5);
  expect(logIn(game.server.world, account.number, 'open-sesame', '').code).toBe(7);
  await game.newPlayer();
  // Compared as text, not as parsed data: entering, registering, logging in and making another
  // player must not have rewritten a single character.
  expect(readFileSync(path, 'utf8')).toBe(text);
});

test('an order for what is sold no more keeps nobody out, and cannot be paid', async () => {
  const game = await newGame();
  const player = await game.newPlayer();
  const { id } = player.state.playerInfo!;
  game.server.world.surprise(id, ({ state }) => {
    // Makes two orders for project 999: "old-true" is paid and "old-false" is open. Asking for the
    // open one below means that an earlier payment can't be the reason for the 404.
    state.orders = [true, false].map((paid) => ({ code: `old-${paid}`, project: 999, paid }));
  });
  await game.restart();
  await player.enter();
  expect(player.state.playerInfo!.id).toBe(id);
  expect((await fetch(`http://127.0.0.1:${game.server.port}/pay?order=old-false`)).status).toBe(404);
});
