/*
 * Turns the binary messages of one client into changes of the world and sends the resulting frames
 * back. A message passes from `take` through `receive` to `answer`, which handles the login itself
 * and runs other commands inside `World.happen`. The login sets `playerId` and enters the
 * connection among the world's listeners, where pushes and kicks find it. Messages beyond a turn's
 * share wait in `later` while the socket is paused, so they are still answered in order.
 */
import type { WebSocket } from 'ws';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { decodeEnvelope, encodeEnvelope, type MyExternalMessage } from 'client/Tool/MyExternalMessage';
import { read } from './commands';
import { frame } from './frames';
import { ensure, Refusal, Status } from './Refusal';
import { actions } from './topics';
import { identify, loginReply } from './topics/login';
import { accountChanged, type Fault, type Listener, type World } from './World';

const { KickOutResp, LoginReq, LoginResp } = bundle.engin;

/** Bytes. */
const mostUnsent = 1e6;
/** Requests of one client that are answered before the others have their turn. The game never asks as many at once. */
const mostAtOnce = 20;
const nothing: Uint8Array = new Uint8Array(0);
const loginMerge = CmdMgr.getMergeCmd(CmdData.loginCmd.Cmd, CmdData.loginCmd.SubCmd);

const commandOf = (merged: number) => ({ Cmd: CmdMgr.getCmd(merged), SubCmd: CmdMgr.getSubCmd(merged) });

/** One client on the game socket. Every request gets an answer: the client waits for one. */
export class Connection implements Listener {
  /** Who has logged in. */
  private playerId = 0;
  /** Requests of this turn. */
  private atOnce = 0;
  /** What is left for the next turns. */
  private readonly later: Uint8Array[] = [];

  constructor(
    private readonly world: World,
    private readonly socket: WebSocket,
    private readonly guestId: string,
  ) {
    // A text message goes on as empty bytes instead of being dropped, so it is counted and handled
    // in its place like the others.
    socket.on('message', (data, isBinary) => this.take(isBinary ? (data as Buffer) : nothing));
    socket.on('error', ({ message }) => world.log(`A client's frame was refused: ${message}`));
    socket.on('close', () => this.leave());
  }

  /** Ends with a client that asks more than it reads: its answers would fill the memory. */
  send(frames: readonly Uint8Array[]): void {
    for (const each of frames) this.socket.send(each);
    if (this.socket.bufferedAmount > mostUnsent) this.socket.terminate();
  }

  kickOut(type: number): void {
    this.send([frame(CmdData.BroadcastCmd, KickOutResp.encode({ type }).finish())]);
    this.leave();
    this.socket.close();
  }

  private leave(): void {
    const { listeners, players } = this.world;
    // A connection that was replaced must not remove its successor or release the player under it.
    // A second call, as when the socket closes after a kick, finds `playerId` at 0 and changes
    // nothing.
    if (listeners.get(this.playerId) === this) {
      listeners.delete(this.playerId);
      players.release(this.playerId);
    }
    this.playerId = 0;
  }

  private take(bytes: Uint8Array): void {
    // The first message of a turn schedules the next turn. If 45 messages arrive before the pause
    // takes hold, 20 are answered now, 20 in the next turn and 5 in the one after, and then the
    // socket resumes.
    if (!this.atOnce++) setImmediate(() => this.beginTurn());
    if (this.atOnce <= mostAtOnce) return this.receive(bytes);
    this.later.push(bytes);
    this.socket.pause();
  }

  private beginTurn(): void {
    // The count must be back at 0 before the waiting messages are taken, or `take` would put them
    // straight back into `later`.
    this.atOnce = 0;
    if (!this.later.length) return;
    for (const bytes of this.later.splice(0, mostAtOnce)) this.take(bytes);
    if (!this.later.length) this.socket.resume();
  }

  private receive(bytes: Uint8Array): void {
    // Messages from `later` can have their turn after the socket was closed. They must not change
    // a player any more.
    if (this.socket.readyState !== this.socket.OPEN) return;
    let envelope: MyExternalMessage = {};
    try {
      envelope = decodeEnvelope(bytes);
    } catch {
      // Answered as a request that makes no sense.
    }
    const { cmdCode, cmdMerge = 0, dataContent = nothing } = envelope;
    const fault = this.world.fault?.(commandOf(cmdMerge));
    if (fault === 'silence') return;
    if (fault === 'cutBefore') return this.socket.terminate();
    // An envelope that couldn't be decoded has no `cmdCode`, so it isn't echoed as a heartbeat but
    // goes on to `answer`.
    const isHeartbeat = cmdCode === 0 && !cmdMerge;
    const frames = isHeartbeat ? [echo(dataContent)] : this.answer(cmdMerge, dataContent, fault);
    if (fault === 'cutAfter') this.socket.terminate();
    else if (typeof fault === 'object' && 'delay' in fault) setTimeout(() => this.send(frames), fault.delay);
    else this.send(frames);
  }

  /** The frames that a request brings, its reply or refusal among them. */
  private answer(cmdMerge: number, data: Uint8Array, fault?: Fault): Uint8Array[] {
    const command = commandOf(cmdMerge);
    try {
      if (typeof fault === 'object' && 'status' in fault) throw new Refusal(fault.status);
      if (cmdMerge === loginMerge) return [frame(command, this.logIn(data))];
      const action = actions.get(cmdMerge);
      ensure(action, Status.unknownCommand);
      ensure(this.playerId, Status.busy);
      // A refusal thrown by the action leaves `happen` before the copy of the player is saved, so
      // the stored state stays as it was.
      return this.world.happen(this.playerId, (turn) => frame(command, action.run(turn, data)));
    } catch (error) {
      const { status, reason } = whyNot(error);
      this.world.log(`Command ${command.Cmd}, ${command.SubCmd} was refused: ${reason}`);
      return [frame(command, nothing, status)];
    }
  }

  private logIn(data: Uint8Array): Uint8Array {
    const request = read(LoginReq, data);
    const player = identify(this.world, request, this.guestId);
    const { listeners } = this.world;
    const other = listeners.get(player.id);
    if (other !== this) {
      // The order matters: this connection first gives up the player it had, then registers, and
      // only then kicks the other one out. The other's `leave` then finds a different listener and
      // doesn't release the player who has just come in. A repeated login as the same player skips
      // all this.
      this.leave();
      this.playerId = player.id;
      listeners.set(player.id, this);
      other?.kickOut(accountChanged);
    }
    return LoginResp.encode(loginReply(player, request)).finish();
  }
}

const echo = (dataContent: Uint8Array) =>
  encodeEnvelope({
    cmdCode: 0,
    protocolSwitch: 0,
    cmdMerge: 0,
    responseStatus: 0,
    validMsg: '',
    dataContent,
  });

const whyNot = (error: unknown): { status: number; reason: string } =>
  error instanceof Refusal
    ? { status: error.status, reason: error.message }
    : { status: Status.failed, reason: String((error as Error)?.stack ?? error) };
