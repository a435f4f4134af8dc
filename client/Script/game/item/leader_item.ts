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
  lbl_name: Label | null = null;
  lbl_num: AlignmentLabel | null = null;
  lbl_leader: Label | null = null;
  icon_fight: Sprite | null = null;
  /** Pictures for what is compared, by tab. */
  icon_sprite: string[] = [];

  refresh({ index, value, head }: Ranked, tab: number): void {
    if (this.lbl_name) this.lbl_name.text = head?.name ?? '';
    if (this.lbl_leader) this.lbl_leader.text = index === -1 ? i18nMgr.t('leaderUI_minePH') : index;
    if (this.icon_fight) this.icon_fight.picture = this.icon_sprite[tab];
    this.lbl_num?.setString(String(value));
  }
}

register('leader_item', leader_item);
