import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { getReward, replaceFirst, setEquip, sumRewards } from './inventory';
import { mails } from './mails';
import { recount, redraw, showRewards } from './screens';

/** What mails have brought. Items and planes that the player lacks follow by themselves. */
export class EmailReceiveRewardHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    const { emailInfos, rewardList } = bundle.email.EmailReceiveRewardResp.decode(data);
    for (const mail of emailInfos) replaceFirst(mails(), ({ id }) => id === mail.id, mail);
    const { itemPackage, planeInfos } = GameMgr.ins.gameInfo;
    for (const item of rewardList?.items ?? []) {
      replaceFirst(itemPackage?.items, ({ id }) => id === item.id, { ...item });
    }
    setEquip(rewardList?.equipInfos ?? []);
    for (const plane of rewardList?.planeInfos ?? []) {
      replaceFirst(planeInfos, ({ planeId }) => planeId === plane.planeId, plane);
    }
    redraw('MailUI');
    const rewards = getReward(rewardList);
    if (rewards.length) showRewards(sumRewards(rewards));
    recount(RedPathEnum.Root_Mail);
  }
}
