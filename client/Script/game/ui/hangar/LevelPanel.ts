import { register } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import { StepPanel } from './StepPanel';

/** Seconds between levels that repeat, and until the next one by hand. */
const pace = 0.5;
const rest = 0.1;

/** Gives the piece on the bench its next level. */
export class LevelPanel extends StepPanel {
  readonly grows = 'lv';

  get next() {
    const { id, lv } = this.piece;
    return AlgoMath.checkEquipMaxLv(id, lv) ? undefined : AlgoMath.getEquipLvUpInfoForLv(id, lv + 1);
  }

  protected send(): void {
    void WskMgr.ins.sendEquipUpLv(this.piece.specialId);
  }

  showResult(): void {
    const { bench } = this;
    bench.playEffect('equipUpUi_leverUp');
    bench.playInfoEffect();
    if (this.isAuto) bench.work('request', pace, () => this.take(true));
    else bench.work('request', rest, bench.finish);
  }
}

register('LevelPanel', LevelPanel);
