import { Component, type Label, register, type Sprite } from 'engine';

/** The heading of one rarity among what a box can give. */
export class draw_menu extends Component {
  lbl!: Sprite;
  probLabel!: Label;
  /** Pictures of the rarities, from the most common on. */
  rarityFrames: string[] = [];
}

register('draw_menu', draw_menu);
