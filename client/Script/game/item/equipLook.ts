import type { Label, Node, Sprite } from 'engine';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { checkIsShowLvLabel, checkIsShowStarLabel } from 'client/Script/game/util/equipLabels';
import { setPicture, showPicture } from 'client/Script/game/util/showAsset';
import { showGlow } from './showGlow';

/** The parts that show a piece of equipment, in a cell or a slot. */
export interface EquipLook {
  /** The frame in the colour of the quality. */
  bg: Sprite;
  icon: Sprite;
  lbl_star: Label;
  lbl_lv: Label;
  effect_item: Sprite[];
}

export function showEquip(look: EquipLook, piece: EquipInfo): void {
  writeFigure(look.lbl_star, checkIsShowStarLabel(piece) ? `+${piece.star}` : '');
  writeFigure(look.lbl_lv, checkIsShowLvLabel(piece) ? `L.${piece.lv}` : '');
  showPicture(look.bg, `icon_quality${piece.quality}`);
  const icon = EquipExcel.equip[piece.id]?.icon;
  if (icon) showPicture(look.icon, icon);
  else {
    console.warn('There is no picture of the equipment', piece.id);
    // The picture of the cell's last piece would mislead.
    setPicture(look.icon, '');
  }
  showGlow(look.effect_item, piece.quality);
}

/** An empty text also hides the plate behind a level. */
export function writeFigure(label: Label, text: string): void {
  label.text = text;
  label.node.active = true;
  const plate: Node | null = label.node.parent;
  if (plate?.name === 'corner') plate.opacity = text ? 255 : 0;
}
