import CommonExcel from 'client/Script/data/CommonExcel';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { ItemUse } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { diamonds } from 'client/Script/data/itemIds';
import { on } from '../commands';
import { ensure, Status } from '../Refusal';
import { itemList, pay } from '../rules/items';
import { owns, planeInfo } from '../rules/planes';

const { item } = bundle;

export const items = [
  /** Reviving in a battle. Only the client knows how often the player has done so. */
  on(CmdData.ItemConsumeSubCmd, item.ItemConsumeReq, item.ItemConsumeResp, ({ state }, request) => {
    const [price, ...more] = request.itemInfos;
    const prices = CommonExcel.common.deathDiamodPrice.split(';').map(Number);
    ensure(request.type === ItemUse.revive && price?.id === diamonds && !more.length, Status.notUsable);
    ensure(prices.includes(price.num), Status.notValid);
    pay(state, [price]);
    return { type: request.type, result: true };
  }),

  /** Making a plane from its shards. The client puts it in the place of the one that it showed as missing. */
  on(CmdData.ItemMergeSubCmd, item.ItemMergeReq, item.ItemMergeResp, ({ state }, { items: shards }) => {
    const planeId = ItemExcel.item[shards?.id ?? 0]?.value2;
    ensure(shards && planeId, Status.notUsable);
    ensure(!owns(state, planeId), Status.planeOwned);
    const cost = itemList(PlayerPlaneExcel.plane[planeId]!.mergeItemList);
    ensure(shards.num === cost[0]!.num, Status.wrongQuantity);
    pay(state, cost);
    state.planes.push({ planeId, star: 0 });
    return { itemUseResult: { planeInfos: [planeInfo(state, planeId)], equipInfos: [], itemInfos: [] } };
  }),
];
