import { type Label, register, type Sprite } from 'engine';
import type { AlignmentLabel } from 'client/Tool/AlignmentLabel';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/** What a row shows of a pilot. */
export interface Ranked {
  /** The place; -1 for those who have none. */
  index: number;
  value: number;
  head?: { name: string } | null;
}

/** A pilot's place in a leaderboard. */
export class leader_item extends NodeHelper {
  lbl_name!: Label;
  lbl_num!: AlignmentLabel;
  lbl_leader!: Label;
  icon_fight!: Sprite;
  /** Pictures for what is compared, by tab. */
  icon_sprite: string[] = [];

  refresh({ index, value, head }: Ranked, tab: number): void {
    this.lbl_name.text = head?.name ?? '';
    this.lbl_leader.text = index === -1 ? i18nMgr.t('leaderUI_minePH') : index;
    this.icon_fight.picture = this.icon_sprite[tab];
    this.lbl_num.setString(String(value));
  }
}

register('leader_item', leader_item);
