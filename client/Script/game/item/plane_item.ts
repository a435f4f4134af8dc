/*
 * Draws one plane of the hangar's list and reports a tap on it to the hangar's panel. refresh
 * keeps the listed plane and its table row in planeitem and PlaneInfo, then fills the pictures,
 * stars, marks and shards from both. Which plane is selected is not kept here but asked of the
 * panel.
 */
import { type Label, type Node, register, type Sprite } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import type { PlayerPlaneRow } from 'client/Script/data/economy/rows';
import type { ListedPlane } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { click } from 'client/Script/game/util/click';
import { enough, tooFew } from 'client/Script/game/util/costs';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showPicture } from 'client/Script/game/util/showAsset';
import { showGlow } from './showGlow';

const white = 0xffffff;
const missing = 0xc8c8c8;
const starWidth = 34;
const mostShown = 999;

/**
 * Looked up at each use instead of being kept. It gives undefined without the screen, so callers
 * go on with a question mark.
 */
const hangar = () => liveScreen('EquipUI')?.planePanel;

/** A plane in the hangar's list, also one that the player has yet to build. */
export class plane_item extends BaseScrollViewItem {
  /** Shards held and needed. */
  lbl_piece!: Label;
  img_Piece!: Node;
  /** Marks the plane that is flown. */
  img_E!: Node;
  img_select!: Node;
  /** As wide as there are stars. */
  img_star!: Node;
  icon!: Sprite;
  bg!: Sprite;
  effect_item: Sprite[] = [];

  planeitem: ListedPlane | null = null;
  PlaneInfo: PlayerPlaneRow | undefined;

  refresh(plane: ListedPlane): void {
    this.planeitem = plane;
    // Set before showShards and showEffect, which read the row from the field.
    const row = (this.PlaneInfo = PlayerPlaneExcel.plane[plane.planeId]);
    const isMissing = plane.isNotGet === true;
    this.img_E.active = plane.isDrive;
    // Compared only here, so a new selection shows once refresh runs again.
    this.img_select.active = hangar()?.selectPlaneId === plane.planeId;
    // White is written too, so that a cell that was grey for a missing plane gets its colours
    // back.
    for (const node of [this.node, this.icon.node]) node.color = isMissing ? missing : white;
    this.img_star.width = starWidth * plane.star;
    this.at('redDot_plane').active = RedDotLogic.checkPlaneStarUp(false, plane.planeId);
    this.showShards(isMissing);
    if (row) showPicture(this.bg, `icon_quality${row.quality}`);
    // The warning belongs to this test alone: it comes for a row without an icon and also when
    // there is no row.
    if (row?.icon) showPicture(this.icon, row.icon);
    else console.warn('There is no picture of the plane', plane.planeId);
    this.showEffect();
    this._setbackAll();
  }

  private showShards(isMissing: boolean): void {
    const { lbl_piece: label } = this;
    const [cost] = amountsOf(this.PlaneInfo?.mergeItemList);
    this.img_Piece.active = label.node.active = isMissing;
    if (!cost) return;
    // Capped to keep the text short: 1200 shards held with 80 needed read 999/80.
    const held = Math.min(mostShown, DataMgr.ins.getItem(cost.id));
    label.text = `${held}/${cost.num}`;
    label.node.color = held >= cost.num ? enough : tooFew;
  }

  showEffect(): void {
    showGlow(this.effect_item, this.PlaneInfo?.quality);
  }

  touchItem(): void {
    click();
    if (this.planeitem) hangar()?.selectPlane(this.planeitem);
  }
}

register('plane_item', plane_item);
