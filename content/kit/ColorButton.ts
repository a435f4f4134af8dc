import { Button, Label, register, Sprite } from 'engine';
import { kit } from './names';

export type ButtonColor = 'gold' | 'cyan' | 'red';

/** Colour of the words on a button, and of the line of light or shade below them. */
const inks = {
  gold: { text: 0x4a2300, edge: 0xffe9a8 },
  cyan: { text: 0x04284c, edge: 0xc6f5ff },
  red: { text: 0xffffff, edge: 0x5e1020 },
  off: { text: 0xa9b8d6, edge: 0x27345a },
};

/** A button with a face that sinks onto its base. It turns grey while it can't be used. */
export class ColorButton extends Button {
  /** 'button', 'big' or 'square': the pictures that it is made of. */
  kind = 'button';

  private _color: ButtonColor = 'gold';

  get color(): ButtonColor {
    return this._color;
  }
  set color(value: ButtonColor) {
    this._color = value;
    this.paint();
  }

  override get interactable(): boolean {
    return super.interactable;
  }
  override set interactable(value: boolean) {
    super.interactable = value;
    this.paint();
  }

  override onAttach(): void {
    this.paint();
  }

  private paint(): void {
    const face = this.target;
    if (!this.node || !face) return;
    const color = this.interactable ? this._color : 'off';
    const base = this.node.find('base')?.getComponent(Sprite);
    if (base) base.picture = kit(`${this.kind}_${color}_base`);
    face.getComponent(Sprite)!.picture = kit(`${this.kind}_${color}`);
    for (const label of face.getComponentsInChildren(Label)) {
      if (label.font !== 'title') continue;
      label.node.color = inks[color].text;
      label.shadow = { color: inks[color].edge, x: 0, y: -2, opacity: 0.75 };
    }
  }
}

register('ColorButton', ColorButton);
