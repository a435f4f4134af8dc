import { Animation, ProgressBar, register, Sprite, Toggle } from 'engine';
import { Math_floor } from 'client/Tool/define/numbers';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import ItemExcel from 'client/Script/data/ItemExcel';
import type { StarRow } from 'client/Script/formulas/growth';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { showPicture } from 'client/Script/game/util/showAsset';
import { green, red, white } from 'client/Script/game/util/markup';
import { say } from 'client/Script/game/util/say';
import type { Workshop } from './Workshop';

/** Stars on the bar, and the room of each. */
const mostStars = 15;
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

const valueOf = (item: number) => Number(ItemExcel.item[item]?.value ?? 0);
const percent = (share: number) => Math_floor(share / 100, 2);

/** Gives the piece on the bench its next star. A try can fail, and then cost stars. */
export class StarPanel extends NodeHelper {
  bench!: Workshop;
  /** The next star can be paid. */
  isupstar = false;
  /** The stars before the try. */
  lastStar = 0;

  private get isAtMaxStar(): boolean {
    const { id, star } = this.bench.EquipInfo!;
    return AlgoMath.checkEquipMaxStar(id, star);
  }

  private get nextStar(): StarRow | undefined {
    const { id, star } = this.bench.EquipInfo!;
    return AlgoMath.getEquipStarUpInfoForStar(id, star + 1);
  }

  /** Also works out `isupstar` while the panel is hidden, for the red dots. */
  show(isShown: boolean): void {
    this.bench.at('all/pb_star', ProgressBar).progress = this.bench.EquipInfo!.star / mostStars;
    const next = this.isAtMaxStar ? undefined : this.nextStar;
    if (isShown) {
      this.bench.at('all/img_max').active = !next;
      this.node.active = next !== undefined;
      this.bench.at('all/pb_star').active = true;
    }
    if (!next) return;
    this.isupstar = this.bench.showCosts('upstarPanel', next.costList);
    for (const { toggle, column } of helpers) {
      if (DataMgr.ins.getItem(next[column]) < 1) this.at(toggle, Toggle).checked = false;
    }
    this.showChance(next);
    this.showLoss(next);
  }

  private showChance({ successProbability: chance, probItemId: booster }: StarRow): void {
    const isBoosted = this.at(helpers[0].toggle, Toggle).checked;
    const raise = isBoosted ? `(+${percent((chance * valueOf(booster)) / 10000)}%)` : ' ';
    const words = `${i18nMgr.t('tips_equipUpSuccess')} ${percent(chance)}%`;
    this.write('lbl_upSrarDesc', white(words) + green(raise));
    showPicture(this.at('sp_check_res1', Sprite), ItemExcel.item[booster]?.res ?? '');
  }

  private showLoss({ starLoss: loss, protectItemId: keeper }: StarRow): void {
    const isKept = this.at(helpers[1].toggle, Toggle).checked;
    const left = Math.max(0, loss - valueOf(keeper));
    const figure = isKept ? green(` -${left}`) : red(` -${loss}`);
    this.write('lbl_upSrarFail', white(i18nMgr.t('tips_equipUpFailure')) + figure);
    showPicture(this.at('sp_check_res2', Sprite), ItemExcel.item[keeper]?.res ?? '');
  }

  touchCheck(): void {
    const next = this.isAtMaxStar ? undefined : this.nextStar;
    if (!next) return say('tips_equipUpMaxStar');
    for (const { toggle, column, missing } of helpers) {
      const box = this.at(toggle, Toggle);
      if (!box.checked || DataMgr.ins.getItem(next[column]) > 0) continue;
      box.checked = false;
      say(missing);
    }
    this.bench.initUI();
  }

  touchAuto(): void {
    this.bench.isAuto = this.at('toggle_autoUpStar', Toggle).checked;
  }

  touchUpStar(force: unknown = false): void {
    if (this.bench.isRequesting && force !== true) return;
    const next = this.isupstar ? this.nextStar : undefined;
    if (!next) {
      if (this.isAtMaxStar) say('tips_equipUpMaxStar');
      else this.bench.sayTooFew();
      if (this.bench.isAuto) this.bench.toouchStopAuto();
      return;
    }
    const useItems = this.takeHelpers(next);
    if (this.bench.isAuto) this.bench.showAuto();
    this.lastStar = this.bench.EquipInfo!.star;
    this.bench.doing = 'request';
    void WskMgr.ins.sendEquipUpStar(this.bench.EquipInfo!.specialId, useItems);
  }

  /** The chosen helpers. One that has run out isn't used, and ends the repeating. */
  private takeHelpers(next: StarRow): { id: number; num: number }[] {
    const taken: { id: number; num: number }[] = [];
    for (const { toggle, column, spent } of helpers) {
      if (!this.at(toggle, Toggle).checked) continue;
      const id = next[column];
      if (DataMgr.ins.getItem(id) > 0) taken.push({ id, num: 1 });
      else {
        say(spent);
        if (this.bench.isAuto) this.bench.toouchStopAuto();
      }
    }
    return taken;
  }

  playStarUpResult(isSuccess: boolean, star: number): void {
    if (!this.bench.node.live) return;
    const effect = ResUtil.playEffect('equipUpUi_starLevelUp', this.bench.node, true, this.bench.center);
    effect?.getComponent(Animation)?.play(isSuccess ? 'equipUpUi_starSuccess' : 'equipUpUi_starFail');
    this.bench.doing = 'suspense';
    this.bench.scheduleOnce(() => this.showResult(isSuccess, star), suspense);
  }

  private showResult(isSuccess: boolean, star: number): void {
    if (isSuccess) this.playStar('equipUpUi_starUp', this.lastStar);
    else if (this.lastStar - 1 === star) this.playStar('equipUpUi_starDown', star);
    this.bench.playInfoEffect(isSuccess);
    this.bench.doing = 'request';
    this.bench.initUI();
    if (this.bench.isAuto) this.touchUpStar(true);
    else this.bench.scheduleOnce(this.bench.finish, rest);
    this.lastStar = star;
  }

  /** Over a place on the bar, counted from 0. */
  private playStar(effect: string, place: number): void {
    const { x, y } = this.bench.at('all/pb_star');
    ResUtil.playEffect(effect, this.node.parent, true, {
      x: x + starWidth * (place + 0.5),
      y,
    });
  }
}

register('StarPanel', StarPanel);
