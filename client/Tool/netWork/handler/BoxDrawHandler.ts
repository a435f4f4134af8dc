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
    UIMgr.SubUI(GamesUINameEnum.UI_BOXDRAW, null, null, reply, null, GamesUIFloorEnum.UIFLOOR_TWO);
    recount(RedPathEnum.Root_Shop);
  }
}
