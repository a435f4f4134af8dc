import type { BoxDrawInfo } from 'client/Script/data/GameInfo';
import { change, redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

/** A box has been drawn from: its own screen opens it. */
export class BoxDrawHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.shop.BoxDrawResp.decode(data);
    this.setBoxInfo(reply.boxDrawInfo);
    redraw();
    const { UI_BOXDRAW } = GamesUINameEnum;
    UIMgr.SubUI(UI_BOXDRAW, { data: reply });
  }

  setBoxInfo(info: BoxDrawInfo | null | undefined): void {
    if (info) replaceFirst(change('boxDrawInfos').boxDrawInfos, ({ boxId }) => boxId === info.boxId, info);
  }
}
