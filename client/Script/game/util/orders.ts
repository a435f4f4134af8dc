import { LocalManager } from 'client/Tool/LocalManager';
import { GameConfig } from 'client/Script/data/GameConfig';
import { playerRecord } from 'client/Script/game/manager/record';

/** A store purchase that the game server has not confirmed yet. None of it belongs in a log. */
export interface Order {
  orderId: string;
  /** The store's proof of purchase. */
  token: string | number;
  appleOrderId?: string;
}

/** Each player has a list of their own. */
export function getOrderkey(): string {
  return playerRecord().playerInfo.id + GameConfig.orderKeySuffix;
}

export function getOrder(): Order[] {
  try {
    const orders = LocalManager.readObject<Order[]>(getOrderkey(), []);
    return Array.isArray(orders) ? orders : [];
  } catch {
    return [];
  }
}

export function saveOrder(order: Order): void {
  console.log('saveOrder');
  LocalManager.writeObject(getOrderkey(), [...getOrder(), order]);
}

/** Drops the order with this token, and any without one. */
export function removeOrder(token: string | number): void {
  const orders = getOrder();
  console.log('removeOrder:length = ', orders.length);
  const left = orders.filter((order) => order?.token && String(order.token) !== String(token));
  console.log('removeOrder:success length = ', left.length);
  LocalManager.writeObject(getOrderkey(), left);
}
