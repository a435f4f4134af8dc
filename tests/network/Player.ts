import { director, ManualClock, node } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { RegisterHandlerMgr } from 'client/Tool/netWork/RegisterHandlerMgr';
import { sockets } from 'client/Tool/netWork/sockets';
import { NetEnum, WskMgr } from 'client/Tool/netWork/WskMgr';
import { Line, merged, type Way } from './Way';

/** The client's clock runs so many times faster than ours. */
const haste = 20;
/** Milliseconds of ours that anything may take. */
const patience = 20_000;

/** The game without its start-up and its screens. */
class Launcher extends GameLanch {
  override start(): void {
    this.startServerClock();
  }
  override restartGame(): void {
    throw new Error('The client has given up');
  }
}

/** Somebody who plays on the real client, and does what its screens would do. */
export class Player {
  private readonly clock = new ManualClock(Date.now());
  private last = Date.now();
  /** The connection over which the client has come into the game. */
  private entered: unknown = null;
  /** Whether it is worth a try to connect again. */
  seesNetwork = () => true;

  constructor(way: Way, port: number) {
    director.clock = this.clock;
    director.root?.destroy();
    LocalManager.storage = new MemoryStorage();
    sockets.open = way.open;
    WskMgr.ins.serverURL = `ws://127.0.0.1:${port}`;
    director.run(node('scene', { with: [new Launcher()] }));
    RegisterHandlerMgr.ins.registCmd();
    GameEvent.on(GameEvent.EVENT_INTOGAME, (reply: unknown) => {
      if (reply) this.entered = WskMgr.ins.socket;
    });
  }

  get record(): GameInfo {
    return GameMgr.ins.gameInfo;
  }

  private get isIn(): boolean {
    return WskMgr.ins.isOpen && this.entered === WskMgr.ins.socket;
  }

  /** As a guest: a new one, or the one that this device remembers. */
  async enter(): Promise<void> {
    GameMgr.initMgr();
    LoginMgr.touristLogin();
    await this.until(() => this.isIn);
  }

  leave(): void {
    WskMgr.ins.closeWebSocketConnection();
  }

  /** Asks for something once. Whether it was answered. */
  async ask(command: Command, send: () => unknown): Promise<boolean> {
    await this.until(() => this.isIn);
    const line = WskMgr.ins.socket as Line;
    const isAnswered = () => line.heard.has(merged(command));
    line.heard.clear();
    send();
    await this.until(() => isAnswered() || WskMgr.ins.socket !== line);
    return isAnswered();
  }

  /** Waits until all that was sent before has been answered or is lost. */
  async settle(): Promise<void> {
    while (!(await this.ask(CmdData.SystemTimeSubCmd, () => WskMgr.ins.sendSysTemTime())));
  }

  async until(isSo: () => boolean): Promise<void> {
    for (const end = Date.now() + patience; !isSo();) {
      if (Date.now() > end) throw new Error(`Waited too long for ${isSo}`);
      await new Promise((go) => setImmediate(go));
      const now = Date.now();
      this.clock.advance(Math.min(200, haste * (now - this.last)));
      this.last = now;
      director.step(1 / 60);
      this.reconnect();
    }
  }

  /** Touches the button that the client offers when it can't connect by itself. */
  private reconnect(): void {
    const { connectStatus, connectTime, retryConnectTime, lockReconnect } = WskMgr.ins;
    const isAsked = connectStatus === NetEnum.RECONNECT && connectTime >= retryConnectTime && !lockReconnect;
    if (isAsked && this.seesNetwork()) WskMgr.ins.retryConnect();
  }
}
