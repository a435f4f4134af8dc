import { type Animation, register, type Skeleton } from 'engine';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import type { Reward } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { TemplateUI } from './TemplateUI';

type Draw = Message<'shop.BoxDrawResp'>;

/** How the animations of a box begin, by its type. */
const prefixes: Record<number, string> = { 1: 'equip_', 2: 'plane_' };

/** A box that has been drawn from comes in, waits for a tap, and opens. */
export class BoxDrawUI extends TemplateUI {
  declare ui_data?: Partial<Draw>;

  boxSpine!: Skeleton;
  /** Brings the box in. */
  boxAnimation!: Animation;
  /** The box waits for the tap. */
  aniOKbool = false;
  str = prefixes[1];

  /** Each draw is unpacked. */
  override mustShow(): boolean {
    return true;
  }

  override initUI(): void {
    this.aniOKbool = false;
    this.str = prefixes[this.ui_data?.boxDrawInfo?.boxType ?? 1] ?? prefixes[1];
    this.boxSpine.set(0, `${this.str}idle`, true);
    this.showHint(true);
    const { boxAnimation: entry } = this;
    entry.node.off('finished', undefined, this);
    entry.node.once('finished', () => (this.aniOKbool = true), this);
    entry.play();
  }

  /** The words that ask for the tap. */
  private showHint(isShown: boolean): void {
    this.boxAnimation.node.at('lbl_tap').active = isShown;
  }

  touchBg(): void {
    if (!this.aniOKbool) return;
    this.aniOKbool = false;
    this.openBox();
  }

  openBox(): void {
    this.showHint(false);
    const rewards = this.ui_data?.showReward ?? [];
    const best = Math.max(1, ...rewards.map(({ id }) => ItemExcel.item[id]?.quality ?? 0));
    this.boxSpine.set(0, `${this.str}${best}`, false, () => this.showReward(rewards));
    AudiosMgr.play('sound_BoxDrawUI_open');
  }

  showReward(rewards: readonly Reward[] = []): void {
    UIMgr.SubSubUI(GamesUINameEnum.UI_REWARD, { data: rewards });
    this.closeUI();
  }
}

register('BoxDrawUI', BoxDrawUI);
