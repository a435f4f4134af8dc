/*
 * Shows one game server with its name, light and mark, and makes it the player's choice when
 * tapped. onLoad finds the parts and fetches the table of light pictures, so it has to run before
 * refresh. refresh keeps the server for touchSwitch.
 */
import { Label, type Node, register, Sprite } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { type ServerInfo, ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { click } from 'client/Script/game/util/click';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/** A game server in the list. */
export class server_item extends NodeHelper {
  lbl_serverName!: Label;
  /** Marks the server that the player is going to. */
  img_Server!: Node;
  /** Pictures of the light by its number. */
  spfList = new Map<number, string>();
  /** Number of the light. */
  state: number | null = 0;

  private light!: Sprite;
  private server: ServerInfo | null = null;

  override onLoad(): void {
    this.lbl_serverName = this.at('lbl_serverName', Label);
    this.img_Server = this.at('img_Server');
    this.light = this.at('light', Sprite);
    this.spfList = ServerMgr.ins.getStateSpfList();
  }

  refresh(server?: ServerInfo): void {
    // A cell without a server is hidden and the rest of it left untouched.
    if (!server) {
      this.node.active = false;
      return;
    }
    this.server = server;
    this.state = ServerMgr.ins.getShowStateSpfNumber(server.state, server.type);
    this.lbl_serverName.text = server.name;
    this.img_Server.active = this.isChosen;
    this.light.picture = this.spfList.get(this.state ?? 0) ?? '';
  }

  /** By the name of a developer's line, or by its number. */
  private get isChosen(): boolean {
    // A developer's line, when set, decides alone by its name; the server's number counts only
    // without one.
    const { serverURLName: line } = WskMgr.ins;
    return line ? line === this.server?.name : ServerMgr.ins.getServerID() === this.server?.serverId;
  }

  touchSwitch(): void {
    const { server } = this;
    const screen = knownScreen('SelectServerUI');
    if (!server || !screen) return;
    click();
    screen.switchServerUrl(server.url, server.serverId);
    const servers = ServerMgr.ins;
    const chosen = servers.getServerInfo();
    // The order matters: the address is switched first, then the manager is asked for its server,
    // and the number of that server's light is stored before the screen closes.
    servers.nowServerState = servers.getShowStateSpfNumber(chosen?.state, chosen?.type);
    screen.closeUI();
  }
}

register('server_item', server_item);
