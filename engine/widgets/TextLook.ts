import { type FontName, textScreen } from './text/fonts';
import { balance, layOut, type Run, type TextBlock } from './text/layout';
import { Look } from './Look';

/** 'start': where the script begins, left or right. */
export type TextAlign = 'left' | 'center' | 'right' | 'start';
export interface Outline {
  color: number;
  width: number;
}
export interface Shadow {
  color: number;
  x: number;
  y: number;
  blur?: number;
  /** 0 to 1. */
  opacity?: number;
}

/** What all texts share. A change lays the text out at once, so that the node's size is always right. */
export abstract class TextLook extends Look {
  /** The lines as they are drawn. */
  block: TextBlock = { lines: [], size: 0, leading: 0, width: 0, height: 0 };

  /** The `version` of the screen for which it was laid out. */
  laidOutFor = 0;

  private _text = '';
  private _font: FontName = 'body';
  private _size = 30;
  private _align: TextAlign = 'center';
  private _wrap = 0;
  private _lineHeight = 1.2;
  private _outline: Outline | null = null;
  private _shadow: Shadow | null = null;
  private laying = false;

  get text(): string {
    return this._text;
  }
  set text(value: string | number) {
    const text = String(value ?? '');
    if (text === this._text) return;
    this._text = text;
    this.refit();
  }

  get font(): FontName {
    return this._font;
  }
  set font(value: FontName) {
    this._font = value;
    this.refit();
  }

  /** Height of the letters' body, in units. */
  get size(): number {
    return this._size;
  }
  set size(value: number) {
    this._size = value;
    this.refit();
  }

  get align(): TextAlign {
    return this._align;
  }
  set align(value: TextAlign) {
    this._align = value;
    this.refit();
  }

  /** Width at which lines break; 0: they don't. */
  get wrap(): number {
    return this._wrap;
  }
  set wrap(value: number) {
    this._wrap = value;
    this.refit();
  }

  /** Distance of the lines, as a factor of the size. */
  get lineHeight(): number {
    return this._lineHeight;
  }
  set lineHeight(value: number) {
    this._lineHeight = value;
    this.refit();
  }

  get outline(): Outline | null {
    return this._outline;
  }
  set outline(value: Outline | null) {
    this._outline = value;
    this.redraw();
  }

  get shadow(): Shadow | null {
    return this._shadow;
  }
  set shadow(value: Shadow | null) {
    this._shadow = value;
    this.redraw();
  }

  override onAttach(): void {
    this.node.on('size', this.refit, this);
    this.refit();
  }

  override onDestroy(): void {
    this.node.off('size', undefined, this);
  }

  /** Lays the text out now. Any change does so by itself. */
  layout(): void {
    if (!this.node || this.laying) return;
    this.laying = true;
    this.laidOutFor = textScreen.version;
    this.block = this.fitText();
    this.laying = false;
    this.redraw();
  }

  protected refit(): void {
    this.layout();
  }

  /** Breaks the lines, and gives the node its size. */
  protected abstract fitText(): TextBlock;

  /** Gives the node the size of the text. */
  protected spread(runs: readonly Run[]): TextBlock {
    const block = this.even(runs, layOut(runs, this.size, this.wrap, this.lineHeight));
    this.node.setSize(this.wrap || block.width, block.height);
    return block;
  }

  /** In the middle of its place, a short last line looks lost. */
  protected even(runs: readonly Run[], block: TextBlock): TextBlock {
    return this._align === 'center' ? balance(runs, block) : block;
  }
}
