import { Component, type Label, type Node, register, type Sprite } from 'engine';
import { formatBigNumber } from 'client/Tool/define/numbers';
import type { AlignmentLabel } from 'client/Tool/AlignmentLabel';
import type { Ranked } from 'client/Script/game/item/leader_item';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';

const likeEffect = 'thumbs_up';

/** One of the first three pilots, with a button that gives likes. */
export class PodiumPlace extends Component {
  lbl_name!: Label;
  lbl_num!: AlignmentLabel;
  /** The pilot's head; its frame is always there. */
  sp!: Sprite;
  icon_fight!: Sprite;
  like!: Node;
  /** The button's sign, grey when no likes are left. */
  thumb!: Sprite;
  lbl_like!: Label;
  /** Light on the button while likes are left. */
  button_vfx!: Node;
  /** Pictures for what is compared, by tab. */
  icons: string[] = [];

  refresh(pilot: Ranked | undefined, tab: number): void {
    this.lbl_name.text = pilot?.head?.name ?? '';
    for (const sprite of [this.sp, this.icon_fight]) sprite.node.active = pilot !== undefined;
    this.icon_fight.picture = this.icons[tab];
    this.like.active = pilot !== undefined;
    this.lbl_num.setString(pilot ? String(pilot.value) : '');
  }

  showLikes(count = 0): void {
    this.lbl_like.text = formatBigNumber(count);
  }

  /** Whether the player has likes left to give. */
  set isOpen(value: boolean) {
    this.thumb.gray = !value;
    this.button_vfx.active = value;
  }

  playLikeEffect(): void {
    ResUtil.playEffect(likeEffect, this.like);
  }

  /** Effects are left over when the screen was closed before their end. */
  clearEffects(): void {
    for (const child of [...this.like.children]) if (child.name === likeEffect) PoolMgr.put(child);
  }
}

register('PodiumPlace', PodiumPlace);
