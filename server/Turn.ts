import type { ItemInfo, PlaneInfo } from 'client/Script/data/GameInfo';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { frame } from './frames';
import type { PlayerState } from './players/PlayerState';
import { Gains } from './rules/gains';
import { goodsInfo } from './rules/goods';
import { changedMissions } from './rules/missions';
import { planeInfo } from './rules/planes';
import { refresh } from './rules/refresh';
import type { World } from './World';

const { ItemPackageInfo, ItemsUpdateResp } = bundle.item;

/** One request being carried out, or one thing that happens to a player. It works on a copy of the player. */
export class Turn {
  readonly now: number;
  readonly gains: Gains;
  /** What was paid is told by the push after which clients draw the shop and the missions anew, too. */
  redrawsShop = false;
  /** The player's whole state is told: counts need no pushes of their own. */
  tellsAll = false;
  /** The answer's amounts end up as counts in the client: the right ones come after it. */
  countsFollow = false;

  private readonly pushes: Uint8Array[] = [];
  /** Goods that can be bought anew. */
  private refreshed: number[] = [];

  constructor(
    readonly world: World,
    readonly state: PlayerState,
  ) {
    this.now = world.now;
    this.gains = new Gains(state, world.chance);
  }

  /** Starts the day, week or month anew if it is time. */
  refresh(): void {
    this.refreshed = refresh(this.state, this.now);
  }

  pushGoods(id: number): void {
    this.push(CmdData.GoodsInfoSubCmd, bundle.shop.GoodsInfo.encode(goodsInfo(this.state, id, this.now)));
  }

  /** Tells the player something before the answer, and after all counts. */
  push(command: Command, message: { finish(): Uint8Array }): void {
    this.pushes.push(frame(command, message.finish()));
  }

  /** All frames in their order: counts, other news, the answer. */
  frames(before: PlayerState, answer?: Uint8Array): Uint8Array[] {
    if (!this.tellsAll) for (const id of this.refreshed) this.pushGoods(id);
    const news = [...this.pushes, ...(answer ? [answer] : [])];
    if (this.tellsAll) return news;
    const missions = this.missionPush(before);
    if (this.countsFollow) return [...missions, ...news, ...this.totals(before)];
    return [...this.payments(before), ...this.income(), ...missions, ...news];
  }

  /** New totals of what was paid, as they were before anything came in. */
  private payments(before: PlayerState): Uint8Array[] {
    const items = this.changedItems(before, this.gains.items);
    if (!items.length) return [];
    return [
      this.redrawsShop
        ? frame(CmdData.itemAllSubCmd, ItemPackageInfo.encode({ items }).finish())
        : frame(CmdData.itemSubCmd, ItemsUpdateResp.encode({ items }).finish()),
    ];
  }

  /** What came in, as amounts. */
  private income(): Uint8Array[] {
    const { items, equips: equipInfos, planes } = this.gains;
    if (!items.size && !equipInfos.length && !planes.length) return [];
    const amounts = [...items].map(([id, num]) => ({ id, num }));
    const fields = { items: amounts, equipInfos, planeInfos: this.newPlanes() };
    return [frame(CmdData.itemAllAddSubCmd, ItemPackageInfo.encode(fields).finish())];
  }

  private totals(before: PlayerState): Uint8Array[] {
    const fields = { items: this.changedItems(before), planeInfos: this.newPlanes() };
    if (!fields.items.length && !fields.planeInfos.length) return [];
    return [frame(CmdData.itemAllSubCmd, ItemPackageInfo.encode(fields).finish())];
  }

  private changedItems(before: PlayerState, without: ReadonlyMap<number, number> = new Map()): ItemInfo[] {
    return Object.entries(this.state.items)
      .map(([id, num]) => ({ id: Number(id), num: num - (without.get(Number(id)) ?? 0) }))
      .filter(({ id, num }) => num !== (before.items[id] ?? 0));
  }

  private newPlanes(): PlaneInfo[] {
    return this.gains.planes.map((planeId) => planeInfo(this.state, planeId));
  }

  private missionPush(before: PlayerState): Uint8Array[] {
    const missionInfoList = changedMissions(before, this.state);
    if (!missionInfoList.length) return [];
    const { MissionInfoUpdateList } = bundle.mission;
    return [frame(CmdData.MissionInfoListSubCmd, MissionInfoUpdateList.encode({ missionInfoList }).finish())];
  }
}
