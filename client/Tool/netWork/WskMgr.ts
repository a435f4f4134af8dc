import { director, type Node } from 'engine';
import { isInBattle } from 'client/Script/launch/isInBattle';
import { launcher } from 'client/Script/launch/launcher';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import type { netUI } from 'client/Script/game/ui/netUI';
import { showTips } from 'client/Script/game/util/toasts';
import { encodeEnvelope } from '../MyExternalMessage';
import { CmdData, type Command } from './CmdData';
import { CmdMgr } from './CmdMgr';
import { Deals } from './Deals';
import { isPrivate } from './isPrivate';
import { accountLogin, socketAddress, touristLogin } from './loginRequest';
import { openRetryOverlay, openWaitingPanel, showNetworkFailure } from './overlays';
import { bundle } from './protobufBundle/bundle';
import type { Fields } from './protobufBundle/Message';
import { receiveFrame } from './receiveFrame';
import { type Request, requests, type Senders } from './requests';
import { type Socket, sockets } from './sockets';
import { statusText } from './statusText';

export enum NetEnum {
  /** Nothing has been opened yet, or the first connection is being opened: requests wait for it. */
  DISCONNECT = 0,
  CONNECTING = 1,
  CONNECTED = 2,
  /** The connection was lost, or the first one failed: it is tried again, or the player is asked. */
  RECONNECT = 3,
  /** The client itself has closed it. */
  CLOSED = 4,
}

/** Every frame is answered, heartbeats too: after so many milliseconds of silence a connection is lost, or never opens. */
const longestSilence = 10_000;
/** Milliseconds from a failed attempt to what follows. */
const retryPause = 1000;
const heartBeatData = new Uint8Array([1, 2, 3, 4, 5]);

const numberOf = ({ Cmd, SubCmd }: Command): number => CmdMgr.getMergeCmd(Cmd, SubCmd);

/**
 * The connection to the game server. What can be asked of the server is listed in `requests`; what it sends arrives in
 * `receiveFrame`.
 */
export class WskMgr {
  private static made: (WskMgr & Senders) | null = null;

  static get ins(): WskMgr & Senders {
    return (this.made ??= withSenders(new WskMgr()));
  }

  /** Address and number of the chosen game server. */
  serverURL = '';
  serverID = 1;
  /** Name of the server line that a developer has chosen. */
  serverURLName: string | null = null;
  connectStatus = NetEnum.DISCONNECT;
  socket: Socket | null = null;

  // Who plays: an account or a guest.
  useID: string | null = null;
  touristID: string | null = null;
  faceBookOpenId: string | null = null;

  /** The next connection to open is the first of this run. */
  firstGame = true;
  /** An attempt to connect again is under way. */
  lockReconnect = false;
  /** Since the connection was lost: failures, and touches of the button that tries again. */
  connectTime = 0;
  /** From this count on the player is asked. */
  readonly retryConnectTime = 3;
  /** The last count that is worth another attempt. */
  readonly maxConnectTime = 6;

  /** Statuses that make the client log in again. */
  errorList = ['-1004'];
  /** Statuses that end the connection and restart the game. */
  restartErrorList = ['-1007', '8', '13'];

  heartBeatTime = 1000;
  /** The last heartbeat timer, none until the first. */
  timeoutObj: number | null = null;

  /** What this connection has yet to answer. */
  readonly deals = new Deals(() => void this.sendIntoGame(true));

  WaitNode: Node | null = null;
  netUI: netUI | null = null;

  private silenceTimer = 0;
  private retryTimer = 0;
  private address = '';
  /** The game server that the socket belongs to. */
  private connectedURL = '';
  /** Called when the connection opens, fails or ends. */
  private waiting: (() => void)[] = [];

  get isOpen(): boolean {
    return this.socket?.readyState === 1;
  }

  /** The connection is gone, and something is done about it. */
  get isLost(): boolean {
    return this.connectStatus === NetEnum.RECONNECT;
  }

  // --- logging in ---

  async login(
    openId: string | null,
    faceBookOpenId: string | null = null,
    continueGame = false,
  ): Promise<void> {
    this.useID = openId;
    this.faceBookOpenId = faceBookOpenId;
    this.touristID = null;
    const isSame = () => this.useID === openId && this.faceBookOpenId === faceBookOpenId;
    await this.sendLogin(isSame, () => accountLogin(openId, faceBookOpenId, continueGame));
  }

  async touristLogin(touristId: string | null, continueGame = false): Promise<void> {
    if (this.isLost) return;
    this.useID = null;
    this.touristID = touristId;
    const isSame = () => this.touristID === touristId && !this.useID;
    await this.sendLogin(isSame, () => touristLogin(touristId, continueGame));
  }

  private async sendLogin(
    isSamePlayer: () => boolean,
    fields: () => Fields<'engin.LoginReq'>,
  ): Promise<void> {
    if (this.isLost) return;
    // The player may have chosen another server since this connection was opened.
    const isElsewhere = this.connectedURL !== this.serverURL;
    if (this.connectStatus === NetEnum.CLOSED || isElsewhere) this.connectStatus = NetEnum.DISCONNECT;
    await this.checkConnect();
    if (this.isOpen && isSamePlayer()) {
      const login = { ...fields(), serverId: this.serverID };
      this.SktClientSend(numberOf(CmdData.loginCmd), bundle.engin.LoginReq.encode(login).finish());
    }
  }

  /** Logs in again as the same player. */
  relogin(): void {
    if (this.useID) void this.login(this.useID, null, true);
    else if (this.touristID) void this.touristLogin(this.touristID, true);
  }

  async sendIntoGame(skipHeartbeat = false): Promise<void> {
    if (this.isLost) return;
    await this.checkConnect();
    if (this.isOpen) {
      this.SktClientSend(numberOf(CmdData.IntoGameCmd), bundle.engin.IntoGameInfoReq.encode({}).finish());
    }
    if (!skipHeartbeat) this.sendHeartBeat();
  }

  // --- sending ---

  /** Sends one of `requests`, or drops it while there is no connection. */
  async send<A extends unknown[]>(request: Request<A>, ...args: A): Promise<void> {
    const data = request.encode(...args);
    if (!data || this.isLost) return;
    if (request.isSecret && !isPrivate(this.serverURL)) {
      showTips(statusText(-1000));
      return;
    }
    await this.checkConnect();
    if (!this.isOpen || (request.isDeal && !this.deals.begin(request.command, data, request.isChoice)))
      return;
    this.SktClientSend(numberOf(request.command), data, 1, 0, request.isReport);
  }

  SktClientSend(
    cmdMerge: number,
    dataContent: Uint8Array,
    cmdCode = 1,
    protocolSwitch = 0,
    noWaitPanel = false,
  ): void {
    if (!noWaitPanel) this.showWatingPanel();
    this.sendWebSocketData(
      encodeEnvelope({ cmdCode, protocolSwitch, cmdMerge, responseStatus: 0, validMsg: '', dataContent }),
    );
  }

  sendWebSocketData(frame: Uint8Array): void {
    if (!this.isOpen) return;
    this.socket!.send(frame);
    this.awaitFrame();
  }

  private awaitFrame(): void {
    this.silenceTimer ||= director.clock.after(longestSilence, () => this.lose());
  }

  /** Gives up a connection that is of no use: another one is tried. */
  lose(): void {
    this.leaveSocket();
    this.onClose();
  }

  /** Called for each frame that arrives: the connection lives. */
  endSilence(): void {
    director.clock.cancel(this.silenceTimer);
    this.silenceTimer = 0;
  }

  /** Sends a heartbeat after a moment. The answer to it calls for the next. */
  sendHeartBeat(): void {
    const { clock } = director;
    if (this.timeoutObj !== null) clock.cancel(this.timeoutObj);
    this.timeoutObj = clock.after(this.heartBeatTime, () => {
      if (this.isOpen) this.SktClientSend(0, heartBeatData, 0, 0, true);
    });
  }

  // --- the connection ---

  /** Ends when a connection that is needed has opened. The caller looks for itself whether there is one. */
  async checkConnect(): Promise<void> {
    const isKnown = this.useID || this.touristID || this.faceBookOpenId;
    if (this.connectStatus !== NetEnum.DISCONNECT || !isKnown) return;
    const isOpening = this.socket?.readyState === 0 && this.address === this.currentAddress();
    if (!isOpening) this.connect();
    await new Promise<void>((resolve) => this.waiting.push(resolve));
  }

  connect(): void {
    this.leaveSocket();
    this.address = this.currentAddress();
    this.connectedURL = this.serverURL;
    if (!this.netUI) this.showWatingPanel();
    this.awaitFrame();
    try {
      this.socket = this.open(this.address);
    } catch {
      console.error('The address of the game server is not valid');
      this.retryTimer = director.clock.after(0, () => this.onClose());
    }
  }

  /** Ends the connection for good: nothing tries to bring it back. */
  closeWebSocketConnection(): void {
    if (!this.socket && this.connectStatus === NetEnum.DISCONNECT) return;
    this.connectStatus = NetEnum.CLOSED;
    this.lockReconnect = false;
    this.endRequests();
    this.hideWatingPanel();
    this.closeNetUI();
    this.socket?.close();
  }

  private currentAddress(): string {
    return socketAddress(this);
  }

  private open(address: string): Socket {
    const socket = sockets.open(address);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => this.onOpen();
    socket.onmessage = ({ data }) => receiveFrame(this, data);
    socket.onerror = ({ type }) => console.error('WebSocket error:\n', type);
    socket.onclose = ({ code }) => {
      if (this.connectStatus !== NetEnum.CLOSED) console.warn('WebSocket closed:', code);
      this.onClose();
    };
    return socket;
  }

  /** Gives up a socket without waiting for its end. What it still reports concerns nobody. */
  private leaveSocket(): void {
    const { socket } = this;
    this.socket = null;
    this.endRequests();
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onerror = socket.onclose = null;
    socket.close();
  }

  private onOpen(): void {
    const isRetry = this.lockReconnect;
    this.connectStatus = NetEnum.CONNECTED;
    this.lockReconnect = false;
    this.endSilence();
    this.hideWatingPanel();
    if (isRetry) this.relogin();
    this.closeNetUI();
    if (this.firstGame) {
      this.firstGame = false;
      GameEvent.emit(GameEvent.EVENT_CONNECT_SERVER);
    }
    this.endWaiting();
  }

  private onClose(): void {
    this.lockReconnect = false;
    this.endRequests();
    if (this.connectStatus !== NetEnum.CLOSED) {
      // Nobody waits for the first attempt.
      if (this.connectTime) this.retryTimer = director.clock.after(retryPause, () => this.reconnect());
      else this.reconnect();
    }
    this.hideWatingPanel();
  }

  /** Nothing more is expected of this connection. The next one logs in by itself. */
  private endRequests(): void {
    this.endSilence();
    director.clock.cancel(this.retryTimer);
    this.deals.clear();
    this.endWaiting();
  }

  private endWaiting(): void {
    const waiting = this.waiting;
    this.waiting = [];
    for (const go of waiting) go();
  }

  // --- connecting again ---

  /**
   * Does what is next about a lost connection, unless an attempt is under way: connects twice without a word, then each
   * time that the player touches the button. When the second of these attempts fails too, only a new start helps.
   */
  reconnect(): void {
    if (this.lockReconnect) return;
    this.connectStatus = NetEnum.RECONNECT;
    // A battle that nobody looks at waits for the player, who may have gone on elsewhere: the last one to log in plays.
    if (isInBattle() && launcher().gameHideTime) return;
    this.connectTime++;
    // Any other battle needs no connection: the player hears of it afterwards.
    if (isInBattle()) this.connectTime = Math.min(this.connectTime, this.retryConnectTime - 1);
    if (this.connectTime < this.retryConnectTime) this.retryConnect();
    else if (this.connectTime > this.maxConnectTime) this.netErrorRestartGame();
    else this.initNetUI();
  }

  retryConnect(): void {
    if (!this.isLost) return;
    this.netUI?.setRetryMode(false);
    this.lockReconnect = true;
    this.connect();
  }

  initNetUI(): void {
    this.netUI ??= openRetryOverlay();
    this.netUI?.setRetryMode(true);
  }

  /** Back from a battle: what was tried in silence shows. */
  showTrouble(): void {
    if (!this.isLost || this.connectTime < this.retryConnectTime - 1) return;
    this.initNetUI();
    this.netUI?.setRetryMode(false);
  }

  private closeNetUI(): void {
    this.netUI?.closeUI();
    this.netUI = null;
  }

  netErrorRestartGame(): void {
    this.closeWebSocketConnection();
    showNetworkFailure(() => {
      this.connectTime = 0;
      this.firstGame = true;
      launcher().restartGame();
    });
  }

  // --- the waiting panel ---

  /** In battle nothing covers the screen: the player must be able to fly on. */
  showWatingPanel(): void {
    if (isInBattle()) return;
    this.WaitNode ??= openWaitingPanel();
  }

  hideWatingPanel(): void {
    this.WaitNode?.destroy();
    this.WaitNode = null;
  }
}

/** Gives the manager an operation for each request. */
function withSenders(manager: WskMgr): WskMgr & Senders {
  const senders = Object.entries(requests).map(([name, request]) => [
    name,
    (...args: never[]) => manager.send(request as Request<unknown[]>, ...args),
  ]);
  return Object.assign(manager, Object.fromEntries(senders) as Senders);
}
