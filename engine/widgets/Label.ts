import { register } from '../scene/registry';
import { clampText, shrink, type TextBlock } from './text/layout';
import { TextLook } from './TextLook';

/** 'none': the node takes the text's size. Otherwise the text keeps to the node's size: smaller, or cut short. */
export type Fit = 'none' | 'shrink' | 'clamp';

/** A text in one look, in its node's colour. */
export class Label extends TextLook {
  /** A part of the text that isn't drawn, since a picture says it. */
  unseen = '';

  private _bold = false;
  private _valign: 'top' | 'center' | 'bottom' = 'center';
  private _fit: Fit = 'none';
  private _gradient: readonly [top: number, bottom: number] | null = null;

  get bold(): boolean {
    return this._bold;
  }
  set bold(value: boolean) {
    this._bold = value;
    this.refit();
  }

  get valign(): 'top' | 'center' | 'bottom' {
    return this._valign;
  }
  set valign(value: 'top' | 'center' | 'bottom') {
    this._valign = value;
    this.redraw();
  }

  get fit(): Fit {
    return this._fit;
  }
  set fit(value: Fit) {
    this._fit = value;
    this.refit();
  }

  /** From the top of each line to its bottom, in place of the node's colour. */
  get gradient(): readonly [top: number, bottom: number] | null {
    return this._gradient;
  }
  set gradient(value: readonly [top: number, bottom: number] | null) {
    this._gradient = value;
    this.redraw();
  }

  protected fitText(): TextBlock {
    const { node, size, wrap, lineHeight } = this;
    const runs = [{ text: this.text.replace(this.unseen, ''), face: { font: this.font, bold: this._bold } }];
    if (this._fit === 'none' || node.width <= 0) return this.spread(runs);
    const box = { width: node.width, height: node.height || Infinity };
    if (this._fit === 'clamp') return clampText(runs, size, box, wrap > 0, lineHeight);
    return this.even(runs, shrink(runs, size, box, wrap > 0, lineHeight));
  }
}

register('Label', Label);
