import type { BoxDrawInfo } from 'client/Script/data/GameInfo';
import { change, redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { isInBattle } from 'client/Script/launch/isInBattle';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';
import { showRewards } from './screens';

/** A box has been drawn from: its own screen opens it, unless the answer comes so late that the player flies again. */
export class BoxDrawHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.shop.BoxDrawResp.decode(data);
    this.setBoxInfo(reply.boxDrawInfo);
    if (isInBattle()) return showRewards(reply.showReward);
    redraw();
    UIMgr.SubUI(GamesUINameEnum.UI_BOXDRAW, { data: reply });
  }

  setBoxInfo(info: BoxDrawInfo | null | undefined): void {
    if (info) replaceFirst(change('boxDrawInfos').boxDrawInfos, 'boxId', info);
  }
}
