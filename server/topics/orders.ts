/*
 * Takes orders for products, tells how they stand and delivers them once they are paid. An order
 * starts unpaid in `state.orders` under a random code, and the client asks for its state and its
 * payment page by that code. `payOrder` needs nothing but the code: it finds the owner among all
 * players, marks the order as paid and lets `deliver` hand out the award in a turn of the owner.
 * The client hears of it by pushed messages, as no request of its own is being answered.
 */
import { randomBytes } from 'node:crypto';
import RechargeExcel from 'client/Script/data/RechargeExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { rowsOf } from 'client/Script/data/Table';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import type { Order, PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { drawAward } from '../rules/awards';
import { purchasesOf } from '../rules/goods';
import type { Turn } from '../Turn';
import type { World } from '../World';

const { order } = bundle;

/** The web's card payment, among the ways to pay. */
const cardPayment = 4;
/**
 * The number of orders kept for a player; a newer one pushes out the oldest.
 */
const mostOrders = 50;

/** Finds an order by its code. Old ones may be for what is sold no more. */
const isCalled = (code: string) => (order: Order) =>
  order.code === code && order.project in RechargeExcel.project;

/**
 * Looks among this player's orders alone. An order whose project has left the table counts as not
 * found, so callers can read the project's row without a check.
 */
function orderOf(state: PlayerState, code: string): Order {
  const found = state.orders.find(isCalled(code));
  ensure(found, Status.nothingThere);
  return found;
}

/**
 * Goes two steps: from the order's project to its row, and from the `rechargeId` there to the
 * product.
 */
export const productOf = ({ project }: Order) =>
  RechargeExcel.recharge[RechargeExcel.project[project]!.rechargeId]!;

/** Hands out a product that has been paid. The first time it counts double. */
export function deliver(turn: Turn, { code, project }: Order): void {
  const { state, gains, world } = turn;
  const { awardId, isDouble: canDouble } = RechargeExcel.project[project]!;
  // A project doubles once for each player, and just if its row allows it. An award of 60 gives
  // 120 the first time and 60 from then on.
  const isDouble = !!canDouble && !state.doubled.includes(project);
  if (isDouble) state.doubled.push(project);
  // Not all projects need to have goods in the shop. Where there are some, the payment counts as a
  // purchase of them.
  const goods = rowsOf(ShopExcel.shop).find(([, { projectId }]) => projectId === project);
  if (goods) {
    purchasesOf(state, goods[0]).bought++;
    turn.pushGoods(goods[0]);
  }
  const reward = drawAward(awardId, world.chance);
  const showReward = gains.add(reward.map(({ id, num }) => ({ id, num: isDouble ? num * 2 : num })));
  // The order's own code serves as the payment's id too.
  const paid = { orderCode: code, platformType: cardPayment, orderId: code, code: 0 };
  turn.push(CmdData.OrderPayInfoSubCmd, order.OrderPayInfo.encode(paid));
  const award = { orderCode: code, orderToken: '', projectId: project, isDouble, showReward };
  turn.push(CmdData.PayAwardInfoSubCmd, order.PayAwardInfo.encode(award));
}

/** Whose order it is, for whoever knows its code. */
export const findOrder = (world: World, code: string): { owner: PlayerState; order: Order } | undefined => {
  // Uses the same test as `orderOf`, so the call below finds the order for certain.
  const owner = world.players.find(({ orders }) => orders.some(isCalled(code)));
  return owner && { owner, order: orderOf(owner, code) };
};

export function payOrder(world: World, code: string): void {
  const found = findOrder(world, code);
  // An unknown code and a paid order both end here without an error, so paying twice delivers
  // once.
  if (!found || found.order.paid) return;
  world.surprise(found.owner.id, (turn) => {
    // Looked up again in the state of the turn, so that `paid` is set there and not on the order
    // found outside it.
    const own = orderOf(turn.state, code);
    own.paid = true;
    deliver(turn, own);
  });
}

export const orders = [
  on(CmdData.GetOrderCodeSubCmd, order.GetOrderCodeReq, order.GetOrderCodeResp, ({ state }, request) => {
    const { rechargeId } = request;
    // The request's `rechargeId` is a key of the project table and is stored as `project`. It is
    // not the `rechargeId` that `productOf` reads from the row.
    ensure(RechargeExcel.project[rechargeId], Status.noSuchGoods);
    // Twelve random bytes give 24 hex digits. Codes must differ between players too, because
    // `findOrder` searches them all by code alone.
    const code = randomBytes(12).toString('hex');
    // With 50 orders kept, the 51st drops the first, which can then no longer be found or paid.
    state.orders = [...state.orders, { code, project: rechargeId, paid: false }].slice(-mostOrders);
    return { rechargeId, orderCode: code };
  }),

  /** No store stands behind this server: a token confirms the order, and brings nothing. */
  on(
    CmdData.CheckOrderInfoSubCmd,
    order.CheckOrderInfoReq,
    order.CheckOrderInfoResp,
    ({ state }, request) => {
      const { orderCode, orderToken } = request;
      // `paid` becomes 0 or 1 in the reply; asking changes nothing.
      const { paid } = orderOf(state, orderCode);
      return { orderCode, orderStatus: 0, sendAwardStatus: Number(paid), orderToken, errorCode: 0 };
    },
  ),

  on(CmdData.OrderBaXiPaySubCmd, order.OrderBaXiPayReq, order.OrderBaXiPayResp, (turn, request) => {
    const { randomNo, outTradeNo, payName, payEmail, payPhone } = request;
    // `outTradeNo` is the order code that the client was given.
    const own = orderOf(turn.state, outTradeNo);
    return {
      appID: request.appID,
      randomNo,
      outTradeNo,
      productTitle: productOf(own).overRecharge,
      payName,
      payEmail,
      payPhone,
      payStatus: Number(own.paid),
      payUrl: `http://127.0.0.1:${turn.world.port}/pay?order=${own.code}`,
    };
  }),
];
