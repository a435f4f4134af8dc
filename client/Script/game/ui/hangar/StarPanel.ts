/*
 * Runs tries for the next star: it shows the chance and the loss, sends the chosen helpers along
 * and plays the outcome. StepPanel's take calls send, which notes lastStar before the request. The
 * answer enters through keepInSuspense, and after a pause showResult compares the new star with
 * lastStar to choose the effect. While repeating is on, showResult calls take again, which closes
 * the circle.
 */
import { Animation, ProgressBar, register, Sprite, Toggle } from 'engine';
import { Math_floor } from 'client/Tool/define/numbers';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import ItemExcel from 'client/Script/data/ItemExcel';
import type { StarRow } from 'client/Script/formulas/growth';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { showPicture } from 'client/Script/game/util/showAsset';
import { green, red, white } from 'client/Script/game/util/markup';
import { sayOverBench } from 'client/Script/game/util/say';
import { StepPanel } from './StepPanel';

/** Stars on the bar, and the room of each. */
const mostStars = 15;
/**
 * In the units of the bar's parent; playStar uses it to find a star's place.
 */
const starWidth = 47;

/** Seconds until a try shows how it has ended, and until the next one by hand. */
const suspense = 1;
const rest = 0.5;

/** Items that help a try: one raises the chance, one keeps stars when it fails. */
const helpers = [
  {
    toggle: 'toggle_UpCheck',
    column: 'probItemId',
    missing: 'tips_equipUpNoBoost',
    spent: 'tips_equipUpNoItemOne',
  },
  {
    toggle: 'toggle_StarCheck',
    column: 'protectItemId',
    missing: 'tips_equipUpNoTalisman',
    spent: 'tips_equipUpNoItemTwo',
  },
] as const;

/**
 * An item without a row or a value counts as 0, so it neither raises the chance nor keeps stars.
 */
const valueOf = (item: number) => Number(ItemExcel.item[item]?.value ?? 0);
/**
 * Shares are counted in ten-thousandths: 2550 becomes 25.5.
 */
const percent = (share: number) => Math_floor(share / 100, 2);

/** Gives the piece on the bench its next star. A try can fail, and then cost stars. */
export class StarPanel extends StepPanel {
  readonly grows = 'star';
  protected override highest = 'tips_equipUpMaxStar';

  /** The stars before the try. */
  lastStar = 0;

  /**
   * Reads the row of the star to be reached: a piece with 4 stars gets the row for 5.
   */
  get next(): StarRow | undefined {
    const { id, star } = this.piece;
    return AlgoMath.checkEquipMaxStar(id, star)
      ? undefined
      : AlgoMath.getEquipStarUpInfoForStar(id, star + 1);
  }

  reset(): void {
    this.lastStar = 0;
    for (const { toggle } of helpers) this.at(toggle, Toggle).checked = false;
  }

  override show(): void {
    this.bench.at('all/pb_star', ProgressBar).progress = this.piece.star / mostStars;
    super.show();
    const { next } = this;
    if (!next) return;
    for (const { toggle, column } of helpers) {
      // Boxes of helpers that have run out are cleared before showChance and showLoss read them,
      // or the figures would promise help that isn't there.
      if (DataMgr.ins.getItem(next[column]) < 1) this.at(toggle, Toggle).checked = false;
    }
    this.showChance(next);
    this.showLoss(next);
  }

  private showChance({ successProbability: chance, probItemId: booster }: StarRow): void {
    const isBoosted = this.at(helpers[0].toggle, Toggle).checked;
    // The raise is a share of the chance itself, not points on top: a chance of 4000 and a booster
    // of 2500 give 1000, shown as (+10%).
    const raise = isBoosted ? `(+${percent((chance * valueOf(booster)) / 10000)}%)` : ' ';
    const words = `${i18nMgr.t('tips_equipUpSuccess')} ${percent(chance)}%`;
    this.write('lbl_upSrarDesc', white(words) + green(raise));
    showPicture(this.at('sp_check_res1', Sprite), ItemExcel.item[booster]?.res ?? '');
  }

  private showLoss({ starLoss: loss, protectItemId: keeper }: StarRow): void {
    const isKept = this.at(helpers[1].toggle, Toggle).checked;
    // A keeper worth more than the loss leaves 0: a loss of 2 with a keeper of 1 shows -1, with
    // one of 3 it shows -0.
    const left = Math.max(0, loss - valueOf(keeper));
    const figure = isKept ? green(` -${left}`) : red(` -${loss}`);
    this.write('lbl_upSrarFail', white(i18nMgr.t('tips_equipUpFailure')) + figure);
    showPicture(this.at('sp_check_res2', Sprite), ItemExcel.item[keeper]?.res ?? '');
  }

  /** A helper that the player lacks can't be chosen. */
  checkHelpers(): void {
    const { next } = this;
    if (!next) return sayOverBench(this.highest);
    for (const { toggle, column, missing } of helpers) {
      const box = this.at(toggle, Toggle);
      if (!box.checked || DataMgr.ins.getItem(next[column]) > 0) continue;
      box.checked = false;
      // show clears such a box as well, but silently; here the player learns why.
      sayOverBench(missing);
    }
    this.bench.initUI();
  }

  protected send(): void {
    // Noted before the request, since showResult needs the old star to tell a gain from a loss.
    this.lastStar = this.piece.star;
    void WskMgr.ins.sendEquipUpStar(this.piece.specialId, this.takeHelpers(this.next!));
  }

  /** The chosen helpers. One that has run out isn't used, and ends the repeating. */
  private takeHelpers(next: StarRow): { id: number; num: number }[] {
    const taken: { id: number; num: number }[] = [];
    for (const { toggle, column, spent } of helpers) {
      if (!this.at(toggle, Toggle).checked) continue;
      const id = next[column];
      if (DataMgr.ins.getItem(id) > 0) taken.push({ id, num: 1 });
      else {
        sayOverBench(spent);
        // Repeating ends, yet this try still goes out, without the helper that has run out.
        if (this.isAuto) this.bench.stopRepeating();
      }
    }
    return taken;
  }

  /** The server has decided on the try. */
  keepInSuspense(isSuccess: boolean, star: number): void {
    const effect = this.bench.playEffect('equipUpUi_starLevelUp');
    effect?.getComponent(Animation)?.play(isSuccess ? 'equipUpUi_starSuccess' : 'equipUpUi_starFail');
    this.bench.work('suspense', suspense, () => this.showResult(isSuccess, star));
  }

  private showResult(isSuccess: boolean, star: number): void {
    const { bench } = this;
    if (isSuccess) this.playStar('equipUpUi_starUp', this.lastStar);
    else if (this.lastStar - 1 === star) this.playStar('equipUpUi_starDown', star);
    this.lastStar = star;
    bench.playInfoEffect(isSuccess);
    bench.work('request', rest, bench.finish);
    bench.initUI();
    // The true lets take run although the bench may still count as requesting.
    if (this.isAuto) this.take(true);
  }

  /** Over a place on the bar, counted from 0. */
  private playStar(effect: string, place: number): void {
    const { x, y } = this.bench.at('all/pb_star');
    // Half a width more reaches the middle of the star: place 2 lies 47 * 2.5 = 117.5 to the right
    // of the bar's x.
    ResUtil.playEffect(effect, this.node.parent, true, { x: x + starWidth * (place + 0.5), y });
  }
}

register('StarPanel', StarPanel);
