/*
 * Sells goods and draws from boxes. Both handlers check the request, let `charge` take the
 * payment, count the deed, and then add the items to the gains of the turn. `charge` works on the
 * purchase counters of the goods or the box, which it changes in place, so the info in the reply
 * is built after it. Draws also keep a countdown to the guaranteed award, which `drawOnce` moves.
 */
import ItemExcel from 'client/Script/data/ItemExcel';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { ShopBuyType } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import type { PlayerState, Purchases } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { drawAward } from '../rules/awards';
import { boxInfo, drawsOf, goodsInfo, purchasesOf } from '../rules/goods';
import { countOf, itemList, pay } from '../rules/items';
import { countDeed, Deed } from '../rules/missions';
import type { Turn } from '../Turn';

const { shop } = bundle;

/**
 * How many free and video purchases there are. Rows of goods and of boxes both fit; a number left
 * out counts as 0.
 */
interface Offer {
  freeNum?: number;
  adNum?: number;
}

/** Pays for a purchase: with one that is free, with a video, or with the cost, which is given back. */
function charge(
  state: PlayerState,
  { freeNum = 0, adNum = 0 }: Offer,
  purchases: Purchases,
  { payment, times }: { payment: ShopBuyType; times: number },
  cost: () => ItemInfo[],
): ItemInfo[] {
  // Free and video purchases count as bought too, and so use up the limit of the goods.
  purchases.bought += times;
  if (payment === ShopBuyType.buy) {
    // The cost comes as a function because it is needed here alone. It must be worked out before
    // paying, since `drawCost` depends on the keys the player still has.
    const price = cost();
    pay(state, price);
    return price;
  }
  // A gift is for one at a time, so a tenfold draw has to be bought.
  ensure(times === 1, Status.wrongQuantity);
  // Compares the count before this purchase. With `freeNum` 1 the first passes as 0 < 1, and the
  // second is refused as 1 < 1.
  if (payment === ShopBuyType.free) ensure(purchases.free++ < freeNum, Status.noFreeLeft);
  else ensure(purchases.videos++ < adNum, Status.noVideosLeft);
  return [];
}

/** Keys for so many draws; diamonds for those that are missing. */
function drawCost(state: PlayerState, boxId: number, times: number): ItemInfo[] {
  const [key] = itemList(ShopDrawExcel.boxDraw[boxId]!.costItemList, times);
  // For ten draws at one key each, a player with 3 keys uses 3 and pays the price of 7 more.
  const used = Math.min(key!.num, countOf(state, key!.id));
  const missing = itemList(ItemExcel.item[key!.id]!.price, key!.num - used);
  // Entries of 0 are left out, so the cost names no keys if the player has none.
  return [{ id: key!.id, num: used }, ...missing].filter(({ num }) => num);
}

function drawOnce({ state, gains, world }: Turn, boxId: number): ItemInfo[] {
  const { guaranteed, guaranteedAwardsId, normalAwardsId } = ShopDrawExcel.boxDraw[boxId]!;
  const draws = drawsOf(state, boxId);
  // With `guaranteed` 10 and a fresh countdown, nine draws bring it from 10 to 1. The tenth
  // reaches 0, draws the guaranteed award and sets it back to 10.
  const isGuaranteed = --draws.untilGuaranteed <= 0;
  if (isGuaranteed) draws.untilGuaranteed = guaranteed;
  return gains.add(drawAward(isGuaranteed ? guaranteedAwardsId : normalAwardsId, world.chance));
}

export const shopping = [
  on(CmdData.BuyGoodsSubCmd, shop.BuyGoodsReq, shop.BuyGoodsResp, (turn, request) => {
    const { goodsId, buyNum, buyType } = request;
    const { state, gains, now } = turn;
    const row = ShopExcel.shop[goodsId];
    ensure(row?.isEnable, Status.noSuchGoods);
    ensure(row.item && buyType in ShopBuyType, Status.wrongPurchase);
    ensure(buyNum > 0, Status.wrongQuantity);
    const purchases = purchasesOf(state, goodsId);
    // A row without a limit, or with 0, sells without end. With a limit of 5 and 3 bought, 2 more
    // still pass.
    ensure(!row.limit || purchases.bought + buyNum <= row.limit, Status.soldOut);

    turn.redrawsShop = true;
    const how = { payment: buyType, times: buyNum };
    const cost = charge(state, row, purchases, how, () => itemList(row.cost, buyNum));
    // One purchase is one deed, whatever `buyNum` says; draws below count one by one.
    countDeed(state, Deed.purchase);
    const showReward = gains.add(itemList(row.item, buyNum));
    return { goodsInfo: goodsInfo(state, goodsId, now), buyNum, buyType, showReward, cost };
  }),

  on(CmdData.BoxDrawSubCmd, shop.BoxDrawReq, shop.BoxDrawResp, (turn, request) => {
    const { boxId, drawNum, drawType } = request;
    const { state, now } = turn;
    const row = ShopDrawExcel.boxDraw[boxId];
    ensure(row, Status.noSuchGoods);
    ensure(drawNum === 1 || drawNum === 10, Status.wrongQuantity);
    ensure(drawType in ShopBuyType, Status.wrongPurchase);

    turn.redrawsShop = true;
    const how = { payment: drawType, times: drawNum };
    const cost = charge(state, row, drawsOf(state, boxId), how, () => drawCost(state, boxId, drawNum));
    countDeed(state, Deed.draw, drawNum);
    // The draws run one after another, so the guaranteed award can fall in the middle of ten.
    const showReward = Array.from({ length: drawNum }, () => drawOnce(turn, boxId)).flat();
    return { boxDrawInfo: boxInfo(state, boxId, now), drawNum, drawType, showReward, cost };
  }),
];
