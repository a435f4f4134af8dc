import { ShopBuyType } from 'client/Tool/netWork/codes';
import { ADMgr } from 'client/Script/game/manager/ADMgr';

/** What is offered, or has been taken, for nothing and for a video. */
export interface Uses {
  freeNum?: number;
  adNum?: number;
}

/** How the next one is paid: what is free goes first, then what a video pays for. */
export function nextUse(offer: Uses, used: Uses | null | undefined): ShopBuyType {
  const isLeft = (field: keyof Uses) => (offer[field] ?? 0) > (used?.[field] ?? 0);
  if (isLeft('freeNum')) return ShopBuyType.free;
  return isLeft('adNum') && ADMgr.hasVideos ? ShopBuyType.ad : ShopBuyType.buy;
}
