/*
 * Keeps two lists in step when equipment is put on or taken off: the pieces, each with its `dress`
 * flag, and the slots, which name the worn piece by `specialId`. The action in the reply picks the
 * path; both take over the piece from the reply, then update the slot and close the bench if it
 * still shows that piece.
 */
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { say } from 'client/Script/game/util/say';
import { Wear } from '../codes';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import type { Message } from '../protobufBundle/Message';
import { addEquip, replaceFirst } from './inventory';

/** A piece has been put on, in place of what was worn there, or taken off. */
export class EquipDressOrRemoveHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.equip.EquipDressOrRemoveResp.decode(data);
    if (reply.action === Wear.putOn) this.addEquip(reply);
    if (reply.action === Wear.takeOff) this.removeEquip(reply);
    say(reply.action === Wear.putOn ? 'equip_Dress' : 'equip_Remove');
  }

  addEquip({ info, replaceId, equipWearIds: slot }: Message<'equip.EquipDressOrRemoveResp'>): void {
    const { equipInfo, equipWearIds } = change('playerEquipInfos').playerEquipInfos;
    addEquip(info);
    // A `replaceId` of 0 or none means that the slot was empty, so no other piece loses its flag.
    const replaced = replaceId ? equipInfo.find(({ specialId }) => specialId === replaceId) : undefined;
    if (replaced) replaced.dress = false;
    // Without a slot that matches by `post` there is nowhere to fly to: the effect is left out and
    // the bench stays open.
    if (!slot || !replaceFirst(equipWearIds, 'post', slot)) return;
    liveScreen('EquipUI')?.playEquipFlyEffect(String(slot.post));
    this.clearBench(info);
  }

  removeEquip({ info, equipWearIds: slot }: Message<'equip.EquipDressOrRemoveResp'>): void {
    addEquip(info);
    const { equipWearIds } = change('playerEquipInfos').playerEquipInfos;
    const worn = equipWearIds.find(({ post }) => post === slot?.post);
    if (!worn) return;
    // The slot is emptied, not removed: `{ post: 1, specialId: 7 }` becomes `{ post: 1, specialId:
    // 0 }`. The next piece put on there needs the entry, as `addEquip` looks it up by `post`.
    worn.specialId = 0;
    this.clearBench(info);
  }

  /** On a slow line the player may look at another piece by now. */
  private clearBench(piece: EquipInfo | null | undefined): void {
    const bench = liveScreen('EquipUpUI');
    if (bench && bench.ui_data === piece?.specialId) bench.closeUI();
  }
}
