import { Button, ProgressBar, Sprite, Toggle, tween } from 'engine';
import { formatBigNumber } from 'client/Tool/define/numbers';
import { amountsOf } from 'client/Tool/define/cells';
import type { EquipRow } from 'client/Script/data/economy/rows';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { isCovered } from 'client/Script/game/util/costs';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { green, red, white } from 'client/Script/game/util/markup';
import { say } from 'client/Script/game/util/say';
import { TemplateUI } from '../TemplateUI';
import { endEffects } from './endEffects';

/** Seconds that the server may take for an answer. */
const patience = 8;

/**
 * What the bench is doing: nothing; waiting for an answer, or showing it; or keeping the player in suspense about a star
 * that the server has decided on.
 */
type Work = 'none' | 'request' | 'suspense';

/** What levels and stars of a piece have in common: costs, requests that may repeat, and the figures that grow. */
export abstract class Workshop extends TemplateUI {
  /** The piece on the bench. */
  EquipInfo: EquipInfo | null = null;
  Info: EquipRow | undefined;
  /** Repeats levels, or stars, until the costs run out. */
  isAutoLv = false;
  isAuto = false;

  private work: Work = 'none';

  /** Without an answer, a request ends after `patience`. */
  get doing(): Work {
    return this.work;
  }
  set doing(work: Work) {
    this.work = work;
    this.unschedule(this.giveUp);
    if (work === 'request') this.scheduleOnce(this.giveUp, patience);
  }
  private readonly giveUp = (): void => this.toouchStopAuto();

  /** The bench takes no other order meanwhile. */
  get isRequesting(): boolean {
    return this.doing !== 'none';
  }

  readonly finish = (): void => void (this.doing = 'none');

  override beforeCloseUI(): void {
    this.unscheduleAll();
    this.finish();
    this.toouchStopAuto();
    endEffects(this.node);
  }

  override update(): void {
    for (const name of ['uplvPanel/btn_lvup', 'upstarPanel/btn_starup']) {
      const button = this.at(`all/${name}`, Button);
      if (button.interactable === this.isRequesting) button.interactable = !this.isRequesting;
    }
  }

  // --- costs ---

  /** Shows what the next step takes; whether the player has it. */
  showCosts(panel: string, costList: string): boolean {
    const costs = amountsOf(costList).slice(0, 2);
    costs.forEach(({ id, num }, i) => {
      showPicture(this.at(`all/${panel}/sp_res${i + 1}`, Sprite), ItemExcel.item[id]?.res ?? '');
      const held = DataMgr.ins.getItem(id);
      const color = held >= num ? green : red;
      this.write(
        `all/${panel}/lbl_res${i + 1}`,
        color(formatBigNumber(held)) + white(`/${formatBigNumber(num)}`),
      );
    });
    return isCovered(costs);
  }

  sayTooFew(): void {
    say('tips_equipUpLack');
  }

  // --- one step after the other ---

  /** Ends the repeating, and the wait for an answer. A star that is decided is still shown. */
  toouchStopAuto(): void {
    this.isAuto = this.isAutoLv = false;
    this.at('all/upstarPanel/toggle_autoUpStar', Toggle).checked = false;
    this.at('all/uplvPanel/toggle_autoUpLv', Toggle).checked = false;
    this.node.at('stopTouchNode').active = false;
    if (this.doing === 'request') this.finish();
  }

  /** Covers the screen while steps repeat: a touch ends that. */
  showAuto(): void {
    this.node.at('stopTouchNode').active = true;
    this.playPb();
  }

  playPb(seconds = 0.1): void {
    const pb = this.at('all/pb');
    const bar = pb.getComponent(ProgressBar)!;
    bar.progress = 0;
    pb.active = true;
    tween(bar)
      .to(seconds, { progress: 1 })
      .call(() => (pb.active = false))
      .start();
  }

  // --- effects ---

  /** Where effects on the piece play. */
  get center(): { x: number; y: number } {
    return this.node.toLocal(this.at('all/iconbg').worldPosition);
  }

  /** A light runs over the figures. */
  playInfoEffect(isSuccess = true): void {
    const effect = isSuccess ? 'equipUpUI_Light' : 'equipUpUI_LightFail';
    for (const row of this.at('all/info').children) if (row.active) ResUtil.playEffect(effect, row);
  }
}
