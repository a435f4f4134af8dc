/*
 * Brings the player's record up to date after mails were claimed, then shows what they gave. One
 * reply feeds it all: mails, items and planes replace the entries with the same id, and equipment
 * goes through `setEquip`.
 */
import type { ItemInfo, PlaneInfo } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import type { Message } from '../protobufBundle/Message';
import { getReward, mails, replaceFirst, setEquip, sumRewards } from './inventory';
import { showRewards } from './screens';

/** What mails have brought. Items and planes that the player lacks follow by themselves. */
export class EmailReceiveRewardHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { emailInfos, rewardList } = bundle.email.EmailReceiveRewardResp.decode(data);
    this.setMail(emailInfos);
    this.setItem(rewardList?.items);
    setEquip(rewardList?.equipInfos ?? []);
    this.setPlanes(rewardList?.planeInfos);
    const rewards = getReward(rewardList);
    // A reply without rewards still updates the mails, but opens no screen.
    if (rewards.length) showRewards(sumRewards(rewards));
  }

  setMail(received: readonly Message<'email.EmailInfo'>[] = []): void {
    for (const mail of received) this.setUseMail(mail);
  }
  setUseMail(mail: Message<'email.EmailInfo'>): void {
    replaceFirst(mails(), 'id', mail);
  }

  setItem(items: readonly ItemInfo[] = []): void {
    for (const item of items) this.setUseItem(item);
  }
  setUseItem(item: ItemInfo): void {
    // The record gets a copy of its own: the same reply is read again for the reward screen, and a
    // later change to the stock must not reach it.
    replaceFirst(change('itemPackage').itemPackage?.items, 'id', { ...item });
  }

  setPlanes(planes: readonly PlaneInfo[] = []): void {
    for (const plane of planes) this.setUsePlane(plane);
  }
  setUsePlane(plane: PlaneInfo): void {
    replaceFirst(change('planeInfos').planeInfos, 'planeId', plane);
  }
}
