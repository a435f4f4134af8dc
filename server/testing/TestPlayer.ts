/*
 * Plays the client over a WebSocket, without a screen, and mirrors in its state what the server
 * reports. A request goes out through ask and exchange. Each incoming message passes through hear,
 * which records it, updates the state by way of follow, and then wakes the exchange that waits for
 * it. There is a single waiting slot, so a request must be finished before the next one starts.
 * The state comes from logIn, which needs an open connection, so connect and logIn come before
 * anything that reads counts.
 */
import type { EquipInfo, ItemInfo, PlaneInfo } from 'client/Script/data/GameInfo';
import { deepClone } from 'client/Tool/define/values';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { CmdMgr } from 'client/Tool/netWork/CmdMgr';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { decodeEnvelope, encodeEnvelope, type MyExternalMessage } from 'client/Tool/MyExternalMessage';
import { once } from 'node:events';
import { WebSocket } from 'ws';

const { engin, equip, item, mission, email, plane } = bundle;

interface Encoder<F> {
  encode(fields: F): { finish(): Uint8Array };
}
interface Decoder<R> {
  decode(bytes: Uint8Array): R;
}

/**
 * Folds the two command numbers into the one that envelopes carry, so that commands can be
 * compared with a plain ===.
 */
const merged = ({ Cmd, SubCmd }: Command) => CmdMgr.getMergeCmd(Cmd, SubCmd);

/** What a command was answered with when it was refused. */
export class Refused extends Error {
  constructor(readonly status: number) {
    super(`refused with status ${status}`);
  }
}

/** The connection ended before the answer came. */
export class Cut extends Error {}

/**
 * A player without a screen: sends requests one by one, and keeps the counts that the server's messages add up to,
 * by the client's rules.
 */
export class TestPlayer {
  touristId = '';
  /**
   * Undefined until the first logIn is through, whatever the type says; hear tests for that before
   * it lets a message change anything.
   */
  state!: Message<'engin.IntoGameInfoResp'>;
  /** Commands in the order in which they came, pushes and answers. */
  readonly heard: MyExternalMessage[] = [];
  private socket: WebSocket | null = null;
  /**
   * One slot and no queue: a second exchange begun too early would overwrite it, and the first
   * would never settle.
   */
  private waiting: {
    merged: number;
    resolve(answer: MyExternalMessage): void;
    reject(why: Error): void;
  } | null = null;

  constructor(private readonly port: number) {}

  /** Comes in as a guest: a new one, or the one that this player was before. */
  async enter(): Promise<this> {
    await this.connect();
    await this.logIn({ touristId: this.touristId || '-1' });
    return this;
  }

  async connect(port = this.port): Promise<void> {
    // The former connection is dropped first, so that coming in again replaces it.
    this.socket?.terminate();
    const socket = new WebSocket(`ws://127.0.0.1:${port}?touristId=${this.touristId}&gameId=4&serverId=1`);
    this.socket = socket;
    socket.on('message', (data) => this.hear(data as Buffer));
    // An 'error' event without a listener would be thrown by Node. A failed connection is still
    // noticed, since once() below rejects on an error while it waits.
    socket.on('error', () => {});
    // A request that is pending when the connection ends fails with Cut instead of hanging for
    // good.
    socket.on('close', () => this.waiting?.reject(new Cut()));
    await once(socket, 'open');
  }

  async logIn(fields: { touristId?: string; openId?: string }): Promise<void> {
    const reply = await this.ask(CmdData.loginCmd, engin.LoginReq, engin.LoginResp, fields);
    // Remembered for the next enter, which then comes back as the same guest; a reply without an
    // id leaves the known one.
    if (reply.touristId) this.touristId = reply.touristId;
    // Replaces the mirrored state as a whole. During a first login there is none yet, so messages
    // that come before this answer are only recorded.
    this.state = await this.ask(CmdData.IntoGameCmd, engin.IntoGameInfoReq, engin.IntoGameInfoResp, {});
  }

  leave(): void {
    this.socket?.terminate();
  }

  /** Reads nothing any more, until the socket is resumed. */
  pause(): WebSocket {
    this.socket!.pause();
    return this.socket!;
  }

  /** Sends bytes as they are. */
  sendRaw(bytes: Uint8Array | string): void {
    this.socket!.send(bytes);
  }

  async ask<F, R>(command: Command, request: Encoder<F>, reply: Decoder<R>, fields: F): Promise<R> {
    const answer = await this.exchange(command, request.encode(fields).finish());
    // A status other than 0 throws before the content is decoded, so callers get either a full
    // reply or a Refused.
    if (answer.responseStatus) throw new Refused(answer.responseStatus);
    return reply.decode(answer.dataContent!);
  }

  async exchange(command: Command, dataContent: Uint8Array): Promise<MyExternalMessage> {
    const cmdMerge = merged(command);
    const cmdCode = cmdMerge ? 1 : 0;
    // The slot is filled before the bytes leave, because hear drops its chance to resolve an
    // answer that nobody waits for yet.
    const answer = new Promise<MyExternalMessage>((resolve, reject) => {
      this.waiting = { merged: cmdMerge, resolve, reject };
    });
    this.sendRaw(encodeEnvelope({ cmdCode, cmdMerge, dataContent }));
    try {
      // The await matters: with a bare return the finally block would clear the slot at once and
      // the answer would find nobody waiting.
      return await answer;
    } finally {
      this.waiting = null;
    }
  }

  count(id: number): number {
    return this.state.itemPackage!.items.find((entry) => entry.id === id)?.num ?? 0;
  }

  /** What this player believes to have, to be compared with a state that is fresh from the server. */
  get belongings() {
    const { itemPackage, playerEquipInfos, planeInfos, missionSetInfo } = this.state;
    // Sorts copies, since the mirrored lists grow in order of arrival, which need not be the
    // server's order. Items at 0 are left out below because setItems keeps their entries.
    const byId = <T>(list: readonly T[], id: (entry: T) => number) => [...list].sort((a, b) => id(a) - id(b));
    return deepClone({
      items: byId(itemPackage!.items, ({ id }) => id).filter(({ num }) => num),
      equips: byId(playerEquipInfos!.equipInfo, ({ specialId }) => specialId),
      planes: byId(planeInfos, ({ planeId }) => planeId),
      missions: missionSetInfo!.missionInfos,
    });
  }

  private hear(bytes: Uint8Array): void {
    const envelope = decodeEnvelope(bytes);
    this.heard.push(envelope);
    const { cmdMerge, responseStatus, dataContent } = envelope;
    // Comes before the waiting request is resolved, so that the state already holds an answer's
    // effects when ask returns. Refused commands change nothing.
    if (this.state && !responseStatus) this.follow(cmdMerge!, dataContent!);
    if (this.waiting?.merged === cmdMerge) this.waiting!.resolve(envelope);
  }

  /** Changes the player's counts as the client does. */
  private follow(cmdMerge: number, data: Uint8Array): void {
    // This message and the next carry final counts that overwrite the old ones; itemAllAddSubCmd
    // carries amounts to be added.
    if (cmdMerge === merged(CmdData.itemSubCmd)) this.setItems(item.ItemsUpdateResp.decode(data).items);
    if (cmdMerge === merged(CmdData.itemAllSubCmd)) this.take(item.ItemPackageInfo.decode(data), false);
    if (cmdMerge === merged(CmdData.itemAllAddSubCmd)) this.take(item.ItemPackageInfo.decode(data), true);
    if (cmdMerge === merged(CmdData.MissionInfoListSubCmd))
      for (const news of mission.MissionInfoUpdateList.decode(data).missionInfoList)
        this.replace(this.state.missionSetInfo!.missionInfos, news, 'missionId');
    if (cmdMerge === merged(CmdData.EmailReceiveRewardSubCmd)) {
      const { items = [], equipInfos = [] } = email.EmailReceiveRewardResp.decode(data).rewardList ?? {};
      // Only items that already have an entry take the new number; the others from the mail are
      // skipped here.
      this.setItems(items.filter(({ id }) => this.state.itemPackage!.items.some((entry) => entry.id === id)));
      this.state.playerEquipInfos!.equipInfo.push(...equipInfos);
    }
    if (cmdMerge === merged(CmdData.EquipUpLvSubCmd)) this.renew(equip.EquipUpLvResp.decode(data).info);
    if (cmdMerge === merged(CmdData.EquipUpStarSubCmd)) this.renew(equip.EquipUpStarResp.decode(data).info);
    if (cmdMerge === merged(CmdData.EquipDressOrRemoveSubCmd)) {
      const { info, replaceId } = equip.EquipDressOrRemoveResp.decode(data);
      // The replaced piece is marked as off before the new one is stored, so that the slot doesn't
      // hold two. The server sends 0 when nothing was replaced.
      for (const piece of this.state.playerEquipInfos!.equipInfo)
        if (piece.specialId === replaceId) piece.dress = false;
      this.renew(info);
    }
    if (cmdMerge === merged(CmdData.EquipDecomposeSubCmd)) {
      const { specialIds } = equip.EquipDecomposeResp.decode(data);
      const own = this.state.playerEquipInfos!;
      own.equipInfo = own.equipInfo.filter(({ specialId }) => !specialIds.includes(specialId));
    }
    if (cmdMerge === merged(CmdData.ItemMergeSubCmd))
      for (const made of item.ItemMergeResp.decode(data).itemUseResult!.planeInfos) this.addPlane(made);
    if (cmdMerge === merged(CmdData.PlaneUpStarSubCmd))
      this.addPlane(plane.PlaneUpStarResp.decode(data).info!);
    if (cmdMerge === merged(CmdData.PlaneDriveSubCmd)) {
      const { info, replaceId } = plane.PlaneDriveResp.decode(data);
      for (const own of this.state.planeInfos) if (own.planeId === replaceId) own.isDrive = false;
      this.addPlane(info!);
    }
  }

  private take({ items, equipInfos, planeInfos }: Message<'item.ItemPackageInfo'>, isGain: boolean): void {
    this.state.playerEquipInfos!.equipInfo.push(...equipInfos);
    for (const news of planeInfos) this.addPlane(news);
    // With a gain, an item held 5 times and reported with 3 is set to 8; otherwise it is set to 3.
    // Equipment and planes are handled alike in both cases.
    this.setItems(isGain ? items.map(({ id, num }) => ({ id, num: this.count(id) + num })) : items);
  }

  private setItems(items: readonly ItemInfo[]): void {
    for (const news of items) this.replace(this.state.itemPackage!.items, news, 'id', true);
  }

  private addPlane(news: PlaneInfo): void {
    this.replace(this.state.planeInfos, news, 'planeId', true);
  }

  private renew(news?: EquipInfo | null): void {
    this.replace(this.state.playerEquipInfos!.equipInfo, news!, 'specialId');
  }

  /**
   * Swaps the entry with the same key for the new one, in its place. An entry without a match is
   * appended only if add is set, as for items and planes; news of unknown missions or pieces is
   * dropped.
   */
  private replace<T>(list: T[], news: T, key: keyof T, add = false): void {
    const at = list.findIndex((entry) => entry[key] === news[key]);
    if (at >= 0) list[at] = news;
    else if (add) list.push(news);
  }
}
