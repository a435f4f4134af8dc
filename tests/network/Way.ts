import type { Chances } from 'server/chance';
import { decodeEnvelope } from 'client/Tool/MyExternalMessage';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import type { Socket } from 'client/Tool/netWork/sockets';
import { WebSocket } from 'ws';

export const merged = ({ Cmd, SubCmd }: Command) => CmdMgr.getMergeCmd(Cmd, SubCmd);

const heartbeat = merged(CmdData.heartBeatCmd);

/** Strikes a connection while a frame is on it. */
export type Strike = (line: Line) => void;

/** The way from the client to its server, on which frames get lost. */
export class Way {
  strikes = 0;
  private left = 0;
  private untilNext = 0;
  private longest = 0;
  private strike: Strike = () => {};

  constructor(private readonly chance: Chances) {}

  readonly open = (address: string): Socket => new Line(address, this);

  /** From now on strikes so many times, up to so many frames apart. */
  trouble(times: number, longest: number, strike: Strike): void {
    this.left = times;
    this.longest = longest;
    this.strike = strike;
    this.wait();
  }

  /** Takes a frame across. A strike comes before it or after it. */
  take(line: Line, frame: Uint8Array, deliver: () => void): void {
    const isStruck = this.left > 0 && decodeEnvelope(frame).cmdMerge !== heartbeat && --this.untilNext <= 0;
    if (!isStruck) return deliver();
    if (this.chance.oneIn(2)) deliver();
    this.left--;
    this.strikes++;
    this.wait();
    this.strike(line);
  }

  private wait(): void {
    this.untilNext = this.chance.randomInt(1, this.longest);
  }
}

/** One connection. */
export class Line implements Socket {
  onopen: Socket['onopen'] = null;
  onmessage: Socket['onmessage'] = null;
  onerror: Socket['onerror'] = null;
  onclose: Socket['onclose'] = null;
  /** Commands that the server has answered or pushed, merged. */
  readonly heard = new Set<number>();
  private readonly socket: WebSocket;
  private isDead = false;

  constructor(address: string, way: Way) {
    const socket = (this.socket = new WebSocket(address));
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => this.onopen?.();
    socket.onerror = ({ type }) => this.onerror?.({ type });
    socket.onclose = ({ code }) => this.onclose?.({ code });
    socket.onmessage = ({ data }) => {
      if (this.isDead) return;
      const frame = new Uint8Array(data as ArrayBuffer);
      way.take(this, frame, () => {
        this.heard.add(decodeEnvelope(frame).cmdMerge!);
        this.onmessage?.({ data });
      });
    };
    this.send = (frame) => {
      if (!this.isDead) way.take(this, frame, () => socket.send(frame));
    };
  }

  readonly send: (frame: Uint8Array) => void;
  binaryType = 'arraybuffer';

  get readyState(): number {
    return this.socket.readyState;
  }

  close(): void {
    this.socket.close();
  }

  /** Ends without a word. */
  cut(): void {
    this.isDead = true;
    this.socket.terminate();
  }

  /** Nothing gets through any more, and neither end is told. */
  freeze(): void {
    this.isDead = true;
  }
}
