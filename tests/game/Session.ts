import { existsSync, readFileSync } from 'node:fs';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import {
  bundles,
  director,
  EditBox,
  input,
  ManualClock,
  type Node,
  type PictureIndex,
  pictures,
} from 'engine';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { http } from 'client/Tool/httpRequest/http';
import type { Command } from 'client/Tool/netWork/CmdData';
import { RegisterHandlerMgr } from 'client/Tool/netWork/RegisterHandlerMgr';
import { type Socket, sockets } from 'client/Tool/netWork/sockets';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { GameModeEnum } from 'client/Script/game/type/Enum';
import { battle } from 'client/Script/game/war/Battle';
import { defineBundles } from 'content/bundles';
import { mainScene } from 'content/scene';
import { type GameServer, startServer } from 'server/main';
import { WebSocket } from 'ws';

const index = '.cache/public/content/pictures.json';
const frame = 1 / 60;
/** Seconds of the game that something may take to show: a busy machine plays them more slowly. */
const patience = 180;

function forgetAll(): void {
  LocalManager.storage = new MemoryStorage();
  DataMgr.ins.loadLocalData();
  LoginMgr.loginOut();
  ServerMgr.ins.serverID = 0;
  GameMgr.ins.gameMode = GameModeEnum.NONE;
}

/** The whole game, from its first screen on, with a real game server and nobody who looks. */
export class Session {
  private constructor(
    readonly server: GameServer,
    private readonly folder: string,
    readonly clock: ManualClock,
  ) {}

  static async start(): Promise<Session> {
    const folder = await mkdtemp(join(tmpdir(), 'corvane-'));
    const clock = new ManualClock();
    const server = await startServer({ port: 0, dataDir: folder, seed: 1, clock, log: () => {} });
    director.clock = clock;
    forgetAll();
    sockets.open = (address) => new WebSocket(address) as unknown as Socket;
    http.send = async ({ url, method, body }) => {
      const { pathname, search } = new URL(url);
      try {
        const reply = await fetch(`http://127.0.0.1:${server.port}${pathname}${search}`, { method, body });
        return { status: reply.status, text: await reply.text() };
      } catch {
        // The session has ended meanwhile, and whoever has asked with it.
        return new Promise(() => {});
      }
    };
    if (existsSync(index)) pictures.addIndex(JSON.parse(readFileSync(index, 'utf8')) as PictureIndex);
    defineBundles();
    RegisterHandlerMgr.ins.registCmd();
    await Promise.all(['resources', 'YuZhiTi', 'TeXiao', 'Audio'].map((name) => bundles.load(name)));
    director.run(mainScene());
    return new Session(server, folder, clock);
  }

  get launch(): GameLanch {
    return GameLanch.ins;
  }

  find(path: string): Node | null {
    const node = director.root!.find(`Canvas/${path}`);
    return node?.live ? node : null;
  }

  /** Plays frames, and lets what comes from the server in between. */
  async play(seconds: number): Promise<void> {
    for (let i = Math.round(seconds / frame); i > 0; i--) await this.step();
  }

  private async step(): Promise<void> {
    this.clock.advance(1000 * frame);
    director.step(frame);
    await this.breathe();
  }

  /** The server lives in real time: its answers mustn't seem to take for ever. */
  breathe = (): Promise<unknown> => new Promise((go) => setTimeout(go, 1));

  /** Plays on until something is so: what the server has to do with takes its own time. */
  async until(isSo: () => boolean, what = 'What was waited for'): Promise<void> {
    for (let left = patience; !isSo(); left -= frame) {
      if (left < 0) throw new Error(`${what} doesn't come`);
      await this.step();
    }
  }

  async see(path: string): Promise<Node> {
    await this.until(() => this.find(path) !== null, path);
    return this.find(path)!;
  }

  async tap(path: string): Promise<void> {
    const node = await this.see(path);
    await this.play(0.4);
    const { x, y, width, height } = node.worldBox;
    const middle = { x: x + width / 2, y: y + height / 2 };
    input.feed('start', 0, middle);
    input.feed('end', 0, middle);
    await this.step();
  }

  async write(path: string, text: string): Promise<void> {
    const box = (await this.see(path)).getComponent(EditBox)!;
    box.focus();
    box.write(text);
    box.blur();
  }

  /** From now on the game runs on a device that knows nothing yet. */
  async changeDevice(): Promise<void> {
    forgetAll();
    this.launch.restartGame();
    await this.tap('UserPrivacyUI/all/btn_out');
    await this.see('LoginUI/all');
  }

  /** Through consent and login, as a new guest, to the first battle. */
  async enter(): Promise<void> {
    await this.tap('UserPrivacyUI/all/btn_out');
    await this.tap('LoginUI/all/btn_touristLogin');
    await this.see('GameUI');
  }

  /** The same, for somebody who knows how to fly. */
  async enterTrained(): Promise<void> {
    await this.enter();
    DataMgr.ins.setGuideOver(true);
    battle.isLesson = false;
  }

  /** Commands that the server has been asked since. */
  listen(): Command[] {
    const asked: Command[] = [];
    this.server.world.fault = (command) => void asked.push(command);
    return asked;
  }

  async end(): Promise<void> {
    WskMgr.ins.closeWebSocketConnection();
    director.root!.destroy();
    await this.server.close();
    await rm(this.folder, { recursive: true, force: true });
  }
}
