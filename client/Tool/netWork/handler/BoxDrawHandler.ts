import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';
import { reportFailure } from './reportFailure';
import { recount, redraw } from './screens';

/** A box has been drawn from: its own screen opens it. */
export class BoxDrawHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    const reply = bundle.shop.BoxDrawResp.decode(data);
    const { boxDrawInfo: info } = reply;
    if (info) replaceFirst(GameMgr.ins.gameInfo.boxDrawInfos, ({ boxId }) => boxId === info.boxId, info);
    redraw('ShopUI');
    showDraw(reply);
    recount(RedPathEnum.Root_Shop);
  }
}

/** Rewards that come while others are being unpacked wait for their turn. */
function showDraw(reply: unknown): void {
  const { UI_BOXDRAW } = GamesUINameEnum;
  const screen = UIMgr.SubUI(UI_BOXDRAW, null, null, reply, null, GamesUIFloorEnum.UIFLOOR_TWO);
  if (screen && screen.ui_data !== reply) screen.afterClose(() => showDraw(reply));
}
