/*
 * Plays through the life of the connection as the player and the server see it: login, requests,
 * heartbeats, loss, retries and giving up. `WskMgr` is the real one, but its sockets are
 * `FakeSocket`s, which do only what a test tells them, and its time is a `ManualClock` that moves
 * only through `pass`. A typical test gets a socket from `loggedIn`, lets it open, answer or end,
 * and then compares the frames it was sent with what `screen` finds on the canvas. `settle` has to
 * come between a cause and its effect wherever promises are involved. The last test uses a real
 * server instead.
 */
import { Button, director, ManualClock, node, type Node } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { netOverlay } from 'content/resources/ui/netUI';
import { textToast } from 'content/resources/ui/toasts';
import { waitingPanel } from 'content/resources/ui/watingUI';
import { messageBox } from 'content/YuZhiTi/ui/TipsUI';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { decodeEnvelope, encodeEnvelope, type MyExternalMessage } from '../MyExternalMessage';
import { CmdData, type Command } from './CmdData';
import { CmdMgr } from './CmdMgr';
import { HandleMgr } from './HandleMgr';
import { bundle } from './protobufBundle/bundle';
import type { Senders } from './requests';
import { type Socket, sockets } from './sockets';
import { statusText } from './statusText';
import { NetEnum, WskMgr } from './WskMgr';

let canvas: Node;
const button = (path: string) => canvas.find(path)?.getComponent(Button);
/** What the player sees of the connection. */
const screen = {
  /** How many panels say that he has to wait. */
  get waiting() {
    // Counts instead of answering yes or no, so that a second panel on top of the first would be
    // noticed.
    return canvas.children.filter(({ name }) => name === 'watingUI').length;
  },
  // Null without the overlay; 'button' when the player is asked to try again, 'ball' when the
  // overlay is up but its button is hidden.
  get overlay() {
    const retry = canvas.find('netUI/all/btn_out');
    return retry && (retry.active ? 'button' : 'ball');
  },
  retry: () => button('netUI/all/btn_out')!.tap(),
  /** The button of the failure box. */
  get confirm() {
    // Turns a missing box into null, so that tests can compare with null whether the box or its
    // button isn't there.
    return button('TipsUI/all/btn_ok') ?? null;
  },
  get toasts() {
    return canvas.children.filter(({ name }) => name === 'showTips').length;
  },
};
vi.spyOn(console, 'warn').mockReturnValue();

/**
 * A socket without a network. `readyState` has the numbers of a WebSocket: 0 connecting, 1 open, 2
 * closing, 3 closed.
 */
class FakeSocket implements Socket {
  static readonly all: FakeSocket[] = [];

  binaryType = '';
  readyState = 0;
  onopen: Socket['onopen'] = null;
  onmessage: Socket['onmessage'] = null;
  onerror: Socket['onerror'] = null;
  onclose: Socket['onclose'] = null;
  readonly sent: Uint8Array[] = [];

  constructor(readonly address: string) {
    FakeSocket.all.push(this);
  }

  send(data: Uint8Array): void {
    this.sent.push(data);
  }
  /**
   * Only starts the closing, as with a real socket: `onclose` comes later, and only when the test
   * calls `end`. That leaves room to check what a late close does to a newer connection.
   */
  close(): void {
    this.readyState = 2;
  }

  async open(): Promise<void> {
    this.readyState = 1;
    this.onopen?.();
    await settle();
  }
  async end(): Promise<void> {
    this.readyState = 3;
    // 1006 is the code for a connection that ended without a closing handshake.
    this.onclose?.({ code: 1006 });
    await settle();
  }
  async answer(command: Command, envelope: MyExternalMessage = {}): Promise<void> {
    const cmdMerge = CmdMgr.getMergeCmd(command.Cmd, command.SubCmd);
    // `envelope` comes last and so replaces the defaults, even with an explicit undefined.
    const frame = encodeEnvelope({ cmdCode: 1, cmdMerge, dataContent: new Uint8Array(0), ...envelope });
    // `slice` copies the frame into a buffer of exactly its length. The buffer of a view may be
    // longer than the view, and the extra bytes would be read as part of the message.
    this.onmessage?.({ data: frame.slice().buffer });
    await settle();
  }
  /** Names of the commands sent since the last call. */
  takeSent(): string[] {
    const names = this.sent.map((frame) => {
      const { cmdMerge } = decodeEnvelope(frame);
      const isIt = ([, { Cmd, SubCmd }]: [string, Command]) => CmdMgr.getMergeCmd(Cmd, SubCmd) === cmdMerge;
      // A frame whose command isn't in `CmdData` finds nothing and throws here, which fails the
      // test.
      return Object.entries(CmdData).find(isIt)![0];
    });
    this.sent.length = 0;
    return names;
  }
}

/** Lets what has been awaited go on. */
const settle = () => new Promise((resolve) => setImmediate(resolve));
const latest = () => FakeSocket.all.at(-1)!;

let clock: ManualClock;
let net: WskMgr & Senders;
const restartGame = vi.fn();

/** Lets time pass, second by second. */
async function pass(seconds: number): Promise<void> {
  // One big step would fire later timers before the promises of earlier ones had gone on, so each
  // second settles by itself.
  for (let i = 0; i < seconds; i++) {
    clock.advance(1000);
    await settle();
  }
}

/**
 * The socket is open and the login sent and taken away, but not answered. A test that needs the
 * login to be over has to answer it first.
 */
async function loggedIn(): Promise<FakeSocket> {
  void net.touristLogin('guest');
  await latest().open();
  latest().takeSent();
  return latest();
}

beforeEach(async () => {
  canvas = node('Canvas');
  director.run(node('scene', {}, [canvas]));
  await fillBundles({
    resources: { 'UI/netUI': netOverlay, 'UI/watingUI': waitingPanel, 'UI/showTips': textToast },
    YuZhiTi: { 'UI/TipsUI': messageBox },
  });
  director.clock = clock = new ManualClock();
  // Clock and sockets are exchanged before `WskMgr.ins` is read below, so the new instance meets
  // only these.
  sockets.open = (address) => new FakeSocket(address);
  FakeSocket.all.length = 0;
  GameLanch.ins = { restartGame } as unknown as GameLanch;
  // Forgets the instance of the last test, so that `ins` makes a new one. The handlers in
  // `HandleMgr` are static and aren't reset: what one test adds is still there in the next.
  Object.assign(WskMgr, { made: null });
  net = WskMgr.ins;
  net.serverURL = 'ws://localhost:4152';
});
afterEach(() => void restartGame.mockReset());

test('a login opens the connection and sends who plays', async () => {
  void net.login('a&b', null);
  // The socket is there as soon as `login` has been called, without any waiting; the login itself
  // is sent only once it opens.
  expect(latest().address).toBe('ws://localhost:4152?openId=a%26b&gameId=4&serverId=1');
  expect(screen.waiting).toBe(1);
  await latest().open();
  expect(net.connectStatus).toBe(NetEnum.CONNECTED);
  const { cmdCode, cmdMerge, responseStatus, dataContent } = decodeEnvelope(latest().sent[0]);
  // 0x10001 is command 1 and sub-command 1: (1 << 16) + 1.
  expect([cmdCode, cmdMerge, responseStatus]).toEqual([1, 0x10001, 0]);
  const login = bundle.engin.LoginReq.toObject(bundle.engin.LoginReq.decode(dataContent!));
  expect(login).toMatchObject({ openId: 'a&b', touristId: '', icon: 1, sex: 1, continueGame: false });
  expect(login).toMatchObject({ jwt: '', deviceId: 'Unknown', channel: 4, serverId: 1 });
  expect(login).not.toHaveProperty('faceBookOpenId');
});

test('requests carry their message, leave after the caller is done and in its order', async () => {
  const socket = await loggedIn();
  void net.sendShopBuyGoods('1005');
  void net.sendItemMerge('2011', '100');
  void net.sendEquip(7);
  // A count of zero isn't worth a frame: six calls are made here, but five frames are expected.
  void net.sendPlayerCountKillPlane(0);
  void net.sendMissionDayActiveReward();
  void net.sendPlayerBindAccount('5511987654321', 'secret');
  expect(socket.sent).toEqual([]);
  await settle();
  const sent = socket.sent.map((frame) => {
    const { cmdMerge, dataContent } = decodeEnvelope(frame);
    return `${cmdMerge!.toString(16)} ${Buffer.from(dataContent!).toString('hex')}`;
  });
  // Each entry is the merged command and the message in hex. In the first, 08 opens field 1 and ed
  // 07 is 0x6d + 7 * 128 = 1005, so ids given as text travel as numbers. The daily chest has an
  // empty message. The account number in the last one needs more than 32 bits and takes seven
  // bytes.
  expect(sent).toEqual([
    '60001 08ed0710011801',
    '50004 0a0508db0f1064',
    'd0004 08071002',
    '40001 ',
    '2000c 08b1ddc3e0b5a0011206736563726574',
  ]);
  expect(screen.waiting).toBe(1);
  // One answer takes the panel away, though the other requests are still open.
  await socket.answer(CmdData.BuyGoodsSubCmd);
  expect(screen.waiting).toBe(0);
});

test('a password does not travel in the clear', async () => {
  const socket = await loggedIn();
  // The test above sends the same request to localhost, also without encryption, so the host makes
  // the difference here. The socket stays open; only the address that is looked at changes.
  net.serverURL = 'ws://example.com';
  await net.sendPlayerBindAccount('5511987654321', 'secret');
  expect(socket.takeSent()).toEqual([]);
  expect(screen.toasts).toBe(1);
});

test('each heartbeat follows the answer to the last', async () => {
  const socket = await loggedIn();
  await net.sendIntoGame();
  expect(socket.takeSent()).toEqual(['IntoGameCmd']);
  await pass(1);
  expect(Buffer.from(socket.sent[0]).toString('hex')).toBe('08001000180020002a0032050102030405');
  // Three more seconds bring no second heartbeat, because the first has no answer yet.
  await pass(3);
  expect(socket.takeSent()).toEqual(['heartBeatCmd']);
  await socket.answer(CmdData.heartBeatCmd, { cmdCode: 0 });
  await pass(1);
  expect(socket.takeSent()).toEqual(['heartBeatCmd']);
});

test('a connection that has gone silent is opened again', async () => {
  const socket = await loggedIn();
  void net.sendIntoGame();
  await pass(9);
  expect(FakeSocket.all).toHaveLength(1);
  await pass(1);
  expect(socket.readyState).toBe(2);
  expect(FakeSocket.all).toHaveLength(2);
  await latest().open();
  expect(latest().takeSent()).toEqual(['loginCmd']);
  // The old socket reports its end only now. The new connection must not take that for its own.
  await socket.end();
  expect(net.connectStatus).toBe(NetEnum.CONNECTED);
  expect(screen.waiting).toBe(1);
});

test('a lost connection is tried again, then the player is asked, then it is given up', async () => {
  const socket = await loggedIn();
  // Not awaited: the first new attempt has no pause and starts within the call, without a word to
  // the player.
  void socket.end();
  expect([FakeSocket.all.length, screen.waiting, screen.overlay]).toEqual([2, 0, null]);
  // With a request under way the waiting panel shows while the next attempt runs.
  void net.sendRank(1, 0);
  await latest().end();
  await pass(1);
  expect([FakeSocket.all.length, screen.waiting, screen.overlay]).toEqual([3, 1, null]);
  // Third failure, which is `askFrom`, so no further socket is opened. From here touches count as
  // well: touch 4, failure 5, touch 6, failure 7. That is above `last`, which is 6, and ends it.
  await latest().end();
  await pass(1);
  expect([FakeSocket.all.length, screen.overlay]).toEqual([3, 'button']);
  screen.retry();
  expect([FakeSocket.all.length, screen.overlay]).toEqual([4, 'ball']);
  await latest().end();
  await pass(1);
  expect(screen.overlay).toBe('button');
  screen.retry();
  expect([FakeSocket.all.length, screen.overlay, screen.confirm]).toEqual([5, 'ball', null]);
  await latest().end();
  await pass(1);
  expect([FakeSocket.all.length, screen.overlay, net.connectStatus]).toEqual([5, null, NetEnum.CLOSED]);
  screen.confirm!.tap();
  expect(restartGame).toHaveBeenCalledOnce();
  expect([net.connectTime, net.firstGame]).toEqual([0, true]);
});

test('a connection that never opens is tried again too, and one that opens in vain counts as well', async () => {
  void net.touristLogin('guest');
  await pass(10);
  expect([FakeSocket.all.length, FakeSocket.all[0].readyState]).toEqual([2, 2]);
  // Ten seconds until the second attempt is given up, and one second of pause before the third.
  await pass(11);
  expect(FakeSocket.all).toHaveLength(3);
  await latest().open();
  // The third socket opens, but its login is never answered. That counts as the third failure, so
  // the player is asked instead of a fourth socket being opened.
  await pass(20);
  expect([FakeSocket.all.length, net.connectStatus, screen.overlay]).toEqual([
    3,
    NetEnum.RECONNECT,
    'button',
  ]);
});

test('a battle goes on without a connection, and what is wrong shows after it', async () => {
  const socket = await loggedIn();
  // A `GameUI` makes this count as a battle. The count then stops at 2, one below `askFrom`, and
  // each failure leads to another attempt.
  Object.assign(GameLanch.ins, { GameUI: {} });
  void net.sendItemConsume(1, []);
  await settle();
  await socket.end();
  for (let tries = 0; tries < 10; tries++) {
    await latest().end();
    await pass(1);
    expect([screen.waiting, screen.overlay, screen.confirm]).toEqual([0, null, null]);
  }
  // The first socket, the one that followed its end at once, and one for each of the ten rounds.
  expect(FakeSocket.all).toHaveLength(12);
  Object.assign(GameLanch.ins, { GameUI: null });
  net.showTrouble();
  // An attempt is still running, so there is nothing to touch yet. When it fails, the count goes
  // from 2 to 3 and the button appears.
  expect(screen.overlay).toBe('ball');
  await latest().end();
  await pass(1);
  expect(screen.overlay).toBe('button');
});

test('what spends or chooses is sent once until it is answered, and reports stop nobody', async () => {
  const socket = await loggedIn();
  await socket.answer(CmdData.loginCmd);
  void net.sendPlayerClickRecord('a', 'b');
  void net.sendPlayerCountKillPlane(3);
  await settle();
  expect([socket.takeSent().length, screen.waiting]).toEqual([2, 0]);
  const buy = async (goods: number) => {
    for (let taps = 0; taps < 3; taps++) void net.sendShopBuyGoods(goods);
    await settle();
    return socket.takeSent().length;
  };
  expect([await buy(1), await buy(2)]).toEqual([1, 1]);
  // Even a refusal is an answer, and it ends the oldest purchase, goods 1. So goods 1 can be
  // bought again, while goods 2 is still open and stays blocked.
  await socket.answer(CmdData.BuyGoodsSubCmd, { responseStatus: 201 });
  expect([await buy(1), await buy(2)]).toEqual([1, 0]);
  // A choice is compared only with the last one. The second 1011 is dropped, but the one after
  // 1021 goes out, since the player has changed his mind: three frames.
  for (const plane of [1011, 1011, 1021, 1011]) void net.sendPlaneDrive(plane);
  await settle();
  expect(socket.takeSent()).toHaveLength(3);
  await socket.end();
  await latest().open();
  latest().takeSent();
  // Goods 2 was never answered, but the end of the connection has cleared it, so it can be sent
  // again.
  void net.sendShopBuyGoods(2);
  await settle();
  expect(latest().takeSent()).toEqual(['BuyGoodsSubCmd']);
});

test('a retry that succeeds logs in again, and the next loss starts from the beginning', async () => {
  const socket = await loggedIn();
  for (let i = 0; i < 3; i++) {
    await (i ? latest() : socket).end();
    await pass(1);
  }
  screen.retry();
  await latest().open();
  await latest().answer(CmdData.loginCmd);
  // Three losses and one touch make 4. The answer to the login removes the overlay but leaves the
  // count; only the answer to `IntoGameCmd` sets it to 0.
  expect([screen.overlay, net.connectTime]).toEqual([null, 4]);
  await latest().answer(CmdData.IntoGameCmd);
  expect(net.connectTime).toBe(0);
  const { dataContent } = decodeEnvelope(latest().sent[0]);
  expect(bundle.engin.LoginReq.decode(dataContent!)).toMatchObject({
    touristId: 'guest',
    continueGame: true,
  });
  const count = FakeSocket.all.length;
  await latest().end();
  // With the count at 0 the next attempt starts without a pause again.
  expect(FakeSocket.all).toHaveLength(count + 1);
});

test('a guest can log in after the client has closed the connection', async () => {
  await loggedIn();
  net.closeWebSocketConnection();
  await latest().end();
  await pass(5);
  // The client closed this connection itself, so its end starts no new attempt.
  expect([FakeSocket.all.length, net.connectStatus]).toEqual([1, NetEnum.CLOSED]);
  void net.touristLogin('guest');
  await latest().open();
  expect(latest().takeSent()).toEqual(['loginCmd']);
});

test('after a refused login the player can go to another server', async () => {
  const first = await loggedIn();
  await first.answer(CmdData.loginCmd, { responseStatus: 7 });
  void net.login('a');
  await settle();
  // The refusal leaves the connection open, and the same server gets the next login over the same
  // socket.
  expect([FakeSocket.all.length, first.takeSent()]).toEqual([1, ['loginCmd']]);
  net.serverURL = 'ws://localhost:4153';
  void net.login('a');
  await latest().open();
  expect(latest().address).toMatch(/^ws:.*4153/);
  expect([first.readyState, first.takeSent(), latest().takeSent()]).toEqual([2, [], ['loginCmd']]);
});

test('a login that still waits is forgotten with a restart and with another player', async () => {
  void net.login('first');
  net.closeWebSocketConnection();
  await settle();
  void net.login('second');
  void net.login('third');
  await latest().open();
  // Looks through all sockets, so that a login sent over an abandoned one would show up too.
  const players = FakeSocket.all.flatMap(({ sent }) =>
    sent.map((frame) => bundle.engin.LoginReq.decode(decodeEnvelope(frame).dataContent!).openId),
  );
  expect(players).toEqual(['third']);
});

test('answers reach their handler, refusals with their text', async () => {
  const socket = await loggedIn();
  const execute = vi.fn();
  // Goes straight into the table, without the wrapper of `RegisterHandlerMgr`, so `execute`
  // receives the text and the status itself.
  HandleMgr.addHandler(6, 1, { execute });
  await socket.answer(CmdData.BuyGoodsSubCmd, { responseStatus: 0, dataContent: new Uint8Array([8, 1]) });
  await socket.answer(CmdData.BuyGoodsSubCmd, { responseStatus: 252 });
  // A missing message isn't the same as an empty one: without `dataContent` the answer counts as a
  // failure, even with status 0.
  await socket.answer(CmdData.BuyGoodsSubCmd, { dataContent: undefined });
  expect(execute.mock.calls).toEqual([
    [new Uint8Array([8, 1]), null, null],
    [new Uint8Array(0), statusText(252), 252],
    [new Uint8Array(0), statusText(0), 0],
  ]);
});

test('a frame that makes no sense is dropped, a handler that fails harms nobody else', async () => {
  const socket = await loggedIn();
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const execute = vi.fn().mockImplementationOnce(() => {
    throw new Error('no such row');
  });
  HandleMgr.addHandler(6, 1, { execute });
  // 0x32 opens a field of bytes, and 0xff starts a length whose next byte is missing. The frame
  // after it is text instead of bytes.
  socket.onmessage!({ data: new Uint8Array([0x32, 0xff]).buffer });
  socket.onmessage!({ data: '1000000000' });
  await socket.answer(CmdData.BuyGoodsSubCmd);
  // The handler threw on the answer before this one; the second call shows that the next still
  // reaches it.
  await socket.answer(CmdData.BuyGoodsSubCmd);
  expect([log.mock.calls.length, execute.mock.calls.length]).toEqual([2, 2]);
  log.mockRestore();
});

test('some statuses ask for a new login or end the connection', async () => {
  const socket = await loggedIn();
  const execute = vi.fn();
  HandleMgr.addHandler(1, 1, { execute });
  await socket.answer(CmdData.BuyGoodsSubCmd, { responseStatus: -1004 });
  expect(socket.takeSent()).toEqual(['loginCmd']);
  // The same status on the login itself must not lead to another login, or the two would go round
  // without end. It goes to the handler instead.
  await socket.answer(CmdData.loginCmd, { responseStatus: -1004 });
  expect(socket.takeSent()).toEqual([]);
  expect(execute.mock.calls).toEqual([[new Uint8Array(0), statusText(-1004), -1004]]);
  await socket.answer(CmdData.BuyGoodsSubCmd, { responseStatus: 13 });
  expect(net.connectStatus).toBe(NetEnum.CLOSED);
  expect(screen.confirm).not.toBeNull();
});

test('an address that makes no sense ends in the failure box', async () => {
  sockets.open = () => {
    throw new SyntaxError('ws://nowhere?openId=secret');
  };
  const log = vi.spyOn(console, 'error').mockReturnValue();
  void net.login('secret');
  await pass(5);
  // More presses than are needed to give up; those left over must not bring the connection back to
  // life.
  for (let presses = 0; presses < 4; presses++) net.reconnect();
  expect([net.connectStatus, screen.confirm]).toEqual([NetEnum.CLOSED, expect.any(Button)]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  log.mockRestore();
});

test('a real server that drops the player gets a new login', async () => {
  // Port 0 lets the system choose a free one, which is read from `server.address()` below.
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  const logins: boolean[] = [];
  server.on('connection', (socket) => {
    socket.on('message', (frame: Buffer) => {
      const { dataContent } = decodeEnvelope(frame);
      logins.push(bundle.engin.LoginReq.decode(dataContent!).continueGame);
      // The first login is cut off without a handshake. Nobody moves the manual clock here, so the
      // second login depends on the first new attempt having no pause.
      if (logins.length === 1) socket.terminate();
      else
        socket.send(encodeEnvelope({ cmdCode: 1, cmdMerge: 0x10001, dataContent: new Uint8Array([8, 1]) }));
    });
  });
  await new Promise((resolve) => server.once('listening', resolve));
  const execute = vi.fn();
  HandleMgr.addHandler(1, 1, { execute });
  sockets.open = (address) => new WebSocket(address) as unknown as Socket;
  net.serverURL = `ws://127.0.0.1:${(server.address() as AddressInfo).port}`;
  void net.touristLogin('-1');
  await expect.poll(() => execute).toHaveBeenCalled();
  expect(execute.mock.calls[0][0]).toEqual(new Uint8Array([8, 1]));
  expect(logins).toEqual([false, true]);
  // Comes before the server is closed, which waits for open connections to end.
  net.closeWebSocketConnection();
  await new Promise((resolve) => server.close(resolve));
});
