import { type Button, type Node, Sprite, type Toggle } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { formatBigNumber } from 'client/Tool/define/numbers';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { isCovered } from 'client/Script/game/util/costs';
import { green, red, white } from 'client/Script/game/util/markup';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { sayOverBench } from 'client/Script/game/util/say';
import { showPicture } from 'client/Script/game/util/showAsset';
import type { EquipUpUI } from '../EquipUpUI';

/** One way in which the piece on the bench grows: step by step, or on and on until the costs run out. */
export abstract class StepPanel extends NodeHelper {
  bench!: EquipUpUI;
  /** Lies below the costs. */
  plate!: Node;
  button!: Button;
  toggle!: Toggle;

  /** The player has what the next step takes. */
  isCovered = false;
  /** Steps follow each other by themselves. */
  isAuto = false;

  /** What grows. */
  abstract readonly grows: 'lv' | 'star';
  /** The row of the next step; none at the highest. */
  abstract get next(): { costList: string } | undefined;
  /** What the player reads when there is none. */
  protected highest?: string;
  /** Asks the server for it. */
  protected abstract send(): void;

  get piece(): EquipInfo {
    return this.bench.EquipInfo!;
  }

  /** The piece one step on, if there is one. */
  get preview(): EquipInfo {
    const { piece, grows } = this;
    return this.next ? { ...piece, [grows]: piece[grows] + 1 } : piece;
  }

  show(): void {
    const costs = amountsOf(this.next?.costList).slice(0, 2);
    this.isCovered = isCovered(costs);
    costs.forEach(({ id, num }, i) => {
      const item = ItemExcel.item[id];
      showPicture(this.at(`cell${i + 1}`, Sprite), `icon_quality${item?.quality ?? 0}`);
      showPicture(this.at(`sp_res${i + 1}`, Sprite), item?.res ?? '');
      const held = DataMgr.ins.getItem(id);
      const color = held >= num ? green : red;
      this.write(`lbl_res${i + 1}`, color(formatBigNumber(held)) + white(`/${formatBigNumber(num)}`));
    });
  }

  /** The player has turned the repeating on or off. */
  repeat(): void {
    this.isAuto = this.toggle.checked;
  }

  /** Takes the next step. */
  take(force: unknown = false): void {
    const { bench } = this;
    if (bench.isRequesting && force !== true) return;
    if (!this.isCovered) {
      const reason = this.next ? 'tips_equipUpLack' : this.highest;
      if (reason) sayOverBench(reason);
      if (this.isAuto) bench.stopRepeating();
      return;
    }
    this.send();
    if (this.isAuto) bench.showAuto();
    bench.awaitAnswer();
  }
}
