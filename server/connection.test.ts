/*
 * Checks over real sockets that the server keeps its promises when connections are cut, processes
 * are killed, files are damaged or clients send nonsense or too much. `campaign` plays a fixed
 * course whose rewards are known, and `insist` repeats each of its requests until it has gone
 * through. The cutting and killing tests compare the result with `earned`, so a lost reward shows
 * as too little and a doubled one as too much. The other tests mostly pair a troublesome client
 * with a second player who must be able to go on.
 */
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { encodeEnvelope } from 'client/Tool/MyExternalMessage';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { makeChance } from './chance';
import { Status } from './Refusal';
import { asks } from './testing/asks';
import { newGame } from './testing/newGame';
import { Cut, Refused, TestPlayer } from './testing/TestPlayer';

const planeId = 1031;

/** Plays on whatever happens: an unanswered claim is repeated, and one that was answered before counts as done. */
async function insist(player: TestPlayer, ask: () => Promise<unknown>, done: Status): Promise<void> {
  for (let tries = 0; tries < 100; tries++)
    try {
      await ask();
      return;
    } catch (error) {
      // After a cut the client can't tell whether its request was carried out. If it was, the
      // repetition is refused with `done`, for instance `levelCleared`, and that refusal proves
      // the first try was stored.
      if (error instanceof Refused && error.status === done) return;
      if (!(error instanceof Cut)) throw error;
      // Entering can fail as well while the server is still starting, so it is tried again every
      // 20 ms until it works.
      while (!(await player.enter().catch(() => null))) await new Promise((go) => setTimeout(go, 20));
    }
  throw new Error('no way through');
}

/** Levels, missions and the day's sign-in; gives what the player has in the end. */
async function campaign(
  player: TestPlayer,
  between: (level: number) => unknown = () => {},
): Promise<number[]> {
  for (let level = 1; level <= 20; level++) {
    await insist(player, () => player.ask(...asks.passLevel, { level, planeId }), Status.levelCleared);
    await between(level);
  }
  await insist(player, () => player.ask(...asks.signIn, {}), Status.alreadyClaimed);
  const story = { type: 2, param: '1' };
  await insist(player, () => player.ask(...asks.claimMissions, story), Status.nothingToClaim);
  // Entering anew fetches the whole state, so the counts below are what the server holds and not
  // what the client added up from answers, some of which were lost.
  await player.enter();
  return [1, 2, 101, 102, 103]
    .map((id) => player.count(id))
    .concat(player.state.playerEquipInfos!.equipInfo.length);
}

/** One of the levels brings a plane, all others a piece of equipment. */
const earned = [21_000 + 4000, 600, 2100 + 40, 6, 2100 - 30 + 40, 21];

test('a connection that is cut at any moment loses no reward and gives none twice', async () => {
  const game = await newGame();
  const player = await game.newPlayer();
  const chance = makeChance(5);
  let cuts = 0;
  const misbehave = () => {
    game.server.world.fault = ({ Cmd }) => {
      // Commands with a `Cmd` below 3 are spared. The others are cut either before they are
      // carried out, when nothing is stored, or after, when just the answer is lost.
      if (Cmd < 3 || chance.randomInt(1, 3) === 1) return undefined;
      cuts++;
      return chance.oneIn(2) ? 'cutBefore' : 'cutAfter';
    };
  };
  misbehave();
  const restart = async () => {
    await game.restart();
    // A new `World` begins without a fault, so it has to be set again. `chance` lives outside and
    // carries on with its sequence instead of repeating the same cuts after each restart.
    misbehave();
  };
  expect(await campaign(player, restart)).toEqual(earned);
  // The campaign insists on 22 requests, 20 levels and two claims. Without this check the test
  // would also pass if hardly a connection were cut.
  expect(cuts).toBeGreaterThan(20);
});

test('a server that is killed and started again knows all that it has answered', async () => {
  const { dataDir, server } = await newGame();
  // The server in this process has to give up its port and data folder before a child process
  // takes over both.
  await server.close();
  const start = async () => {
    const command = ['--import', 'tsx', 'server/testing/child.ts', String(server.port), dataDir];
    const child = spawn(process.execPath, command, { stdio: ['ignore', 'pipe', 'inherit'] });
    onTestFinished(() => void child.kill('SIGKILL'));
    // The child's first output is taken as the sign that it is ready for connections.
    await once(child.stdout, 'data');
    return child;
  };
  const child = await start();
  const player = await new TestPlayer(server.port).enter();
  // Killed while the next level is being passed.
  let next: ReturnType<typeof start> | null = null;
  const result = await campaign(player, (level) => {
    if (level !== 10) return;
    // `between` returns at once, so the request for level 11 is on its way when the kill comes 3
    // ms later. The new child starts after the old one's exit, because both use the same port, and
    // meanwhile `insist` keeps trying to enter.
    setTimeout(() => child.kill('SIGKILL'), 3);
    next = once(child, 'exit').then(start);
  });
  await next;
  expect(result).toEqual(earned);
  player.leave();
});

test('nonsense by the thousand is answered and does no harm', async () => {
  const { newPlayer, log } = await newGame();
  const [vandal, player] = [await newPlayer(), await newPlayer()];
  const chance = makeChance(3);
  const byte = () => chance.randomInt(0, 255);
  const commands = [...Object.values(CmdData), { Cmd: 77, SubCmd: 7 }].filter(({ Cmd }) => Cmd);
  const before = vandal.heard.length;
  const frames = 5000;
  for (let i = 0; i < frames; i++) {
    const { Cmd, SubCmd } = chance.arrayRandomOne(commands)!;
    const dataContent = Uint8Array.from({ length: chance.randomInt(0, 30) }, byte);
    // The command sits in the upper 16 bits and the subcommand in the lower: 1 and 3 give 0x10003.
    const frame = encodeEnvelope({ cmdCode: 1, cmdMerge: (Cmd << 16) + SubCmd, dataContent });
    if (chance.oneIn(4)) frame[chance.randomInt(0, frame.length - 1)] = byte();
    vandal.sendRaw(chance.oneIn(50) ? 'text' : frame);
  }
  // At least as many, not exactly as many, because one request can bring several frames.
  await expect.poll(() => vandal.heard.length - before, { timeout: 20_000 }).toBeGreaterThanOrEqual(frames);
  // Refusals are logged by their status name, such as "notValid". A line with "Error" comes from a
  // stack, which means that the server's code failed instead of refusing.
  const failures = log.filter((line) => line.includes('Error'));
  expect(failures).toEqual([]);

  // Too long a frame, unlike nonsense of ordinary length, ends the connection, so the next request
  // is cut off. The other player's connection isn't touched.
  vandal.sendRaw(new Uint8Array(100_000));
  await expect(vandal.ask(...asks.time, {})).rejects.toBeInstanceOf(Cut);
  await player.ask(...asks.passLevel, { level: 1, planeId });
});

test('a damaged file is set aside, and the others play on', async () => {
  const game = await newGame();
  const [lost, player] = [await game.newPlayer(), await game.newPlayer()];
  await player.ask(...asks.passLevel, { level: 1, planeId });
  const [folder, id] = [join(game.dataDir, 'players'), lost.state.playerInfo!.id];
  // The JSON breaks off in the middle, so it can't be parsed at the next start.
  writeFileSync(join(folder, `${id}.json`), '{"version":1,"id":');
  await game.restart();
  expect(game.log.join()).toMatch(new RegExp(`${id}.json.damaged`));
  expect(readdirSync(folder).filter((file) => file.startsWith(`${id}`))).toHaveLength(1);
  await player.enter();
  expect(player.state.mainLevelInfo!.level).toBe(1);
});

test('a client that asks without reading loses its connection, and the others play on', async () => {
  const { newPlayer, server } = await newGame();
  const [greedy, player] = [await newPlayer(), await newPlayer()];
  const socket = greedy.pause();
  const closed = once(socket, 'close');
  const request = encodeEnvelope({ cmdCode: 1, cmdMerge: 0x10003, dataContent: new Uint8Array() });
  for (let i = 0; i < 5000; i++) greedy.sendRaw(request);
  // Unread answers pile up on the server until `send` terminates the socket. Its `close` event
  // then takes the player out of the listeners, and one of two is left.
  await expect.poll(() => server.world.listeners.size).toBe(1);
  // Who neither reads nor writes hears nothing of the end.
  socket.resume();
  await closed;
  expect(greedy.heard.length).toBeLessThan(2000);
  await player.ask(...asks.time, {});
});

test('a client that asks for a lot at once leaves the others their turn, and is answered in order', async () => {
  const { newPlayer } = await newGame();
  const [eager, player] = [await newPlayer(), await newPlayer()];
  const before = eager.heard.length;
  // Each beat carries its own number in two bytes, 513 as [2, 1], so the echoes reveal their
  // order.
  const beats = Array.from({ length: 1000 }, (_, i) => new Uint8Array([i >> 8, i & 255]));
  for (const dataContent of beats) eager.sendRaw(encodeEnvelope({ cmdCode: 0, cmdMerge: 0, dataContent }));
  await player.ask(...asks.time, {});
  // The other player's answer must not wait for the whole thousand: the server takes 20 messages a
  // turn.
  expect(eager.heard.length - before).toBeLessThan(100);
  await expect.poll(() => eager.heard.length - before).toBe(1000);
  expect(eager.heard.slice(before).map(({ dataContent }) => [...dataContent!])).toEqual(
    beats.map((beat) => [...beat]),
  );
});

test('heartbeats are echoed, and everything waits for a login', async () => {
  const { newPlayer, server } = await newGame();
  const player = await newPlayer();
  const beat = await player.exchange(CmdData.heartBeatCmd, new Uint8Array([1, 2, 3]));
  expect(beat).toEqual({
    cmdCode: 0,
    protocolSwitch: 0,
    cmdMerge: 0,
    responseStatus: 0,
    validMsg: '',
    dataContent: Buffer.from([1, 2, 3]),
  });
  const data = '{"isGuide":true}';
  const reply = await player.exchange(
    CmdData.ClientDataSubCmd,
    bundle.clientDta.ClientDataReq.encode({ data }).finish(),
  );
  expect(reply).toMatchObject({ responseStatus: 0, dataContent: Buffer.alloc(0) });
  await player.enter();
  expect(player.state.clientData!.data).toBe(data);

  const stranger = new TestPlayer(server.port);
  await stranger.connect();
  // Connected but not logged in: the player id is still 0, so the command is refused.
  await expect(stranger.ask(...asks.time, {})).rejects.toThrow('refused');
  await expect(stranger.logIn({ openId: 'unknown' })).rejects.toMatchObject({ status: Status.noAccount });
  stranger.leave();
});

test('the server misbehaves on demand', async () => {
  const { newPlayer, server } = await newGame();
  const player = await newPlayer();
  const { world } = server;
  world.fault = () => ({ status: 14 });
  await expect(player.ask(...asks.time, {})).rejects.toMatchObject({ status: 14 });
  world.fault = () => ({ delay: 50 });
  await player.ask(...asks.time, {});
  world.fault = () => {
    // The fault removes itself when first asked, so one request stays unanswered and the next ones
    // are served.
    world.fault = null;
    return 'silence';
  };
  // The handler is attached at once, because the rejection comes later, while the other client
  // logs in.
  const unanswered = player.ask(...asks.time, {}).catch((error: unknown) => error);

  // The same player comes in from elsewhere.
  const again = new TestPlayer(server.port);
  again.touristId = player.touristId;
  await again.enter();
  expect(await unanswered).toBeInstanceOf(Cut);
  // The kick is sent before the socket closes, so it is the last thing the old client hears.
  expect(player.heard.at(-1)).toMatchObject({ cmdMerge: 0x10005 });
  await again.ask(...asks.time, {});
  again.leave();
});
