import { pictures } from '../bundles/pictures';
import { clamp } from '../math/Vec';
import { register } from '../scene/registry';
import { Look } from './Look';

export type SpriteKind = 'simple' | 'sliced' | 'tiled' | 'filled';
export type FillFrom = 'left' | 'right' | 'bottom' | 'top' | 'round';

/** Shows a picture, as large as its node. */
export class Sprite extends Look {
  /** The node keeps its size when another picture is set. True for a node that had one before the sprite. */
  ownSize = false;

  private _picture = '';
  private _kind: SpriteKind = 'simple';
  private _fill = 1;
  private _fillFrom: FillFrom = 'left';
  private _fillStart = 90;
  private _gray = false;
  private _additive = false;

  /** Name in the picture index. An unknown or empty one shows nothing. */
  get picture(): string {
    return this._picture;
  }
  set picture(value: string) {
    if (value === this._picture) return;
    this._picture = value;
    if (this.node) this.takeSize();
    this.redraw();
  }

  get kind(): SpriteKind {
    return this._kind;
  }
  set kind(value: SpriteKind) {
    this._kind = value;
    this.redraw();
  }

  /** The part that shows, 0 to 1. Of every kind, so that a sliced bar is cut, not squashed. */
  get fill(): number {
    return this._fill;
  }
  set fill(value: number) {
    const fill = clamp(value || 0, 0, 1);
    if (fill === this._fill) return;
    this._fill = fill;
    this.redraw();
  }

  get fillFrom(): FillFrom {
    return this._fillFrom;
  }
  set fillFrom(value: FillFrom) {
    this._fillFrom = value;
    this.redraw();
  }

  /** Where a round fill begins, in degrees; it grows clockwise from there. */
  get fillStart(): number {
    return this._fillStart;
  }
  set fillStart(value: number) {
    this._fillStart = value;
    this.redraw();
  }

  get gray(): boolean {
    return this._gray;
  }
  set gray(value: boolean) {
    if (value === this._gray) return;
    this._gray = value;
    this.redraw();
  }

  /** Adds its light to what lies below. Pictures baked as additive always do. */
  get additive(): boolean {
    return this._additive;
  }
  set additive(value: boolean) {
    this._additive = value;
    this.redraw();
  }

  override onAttach(): void {
    if (this.node.width || this.node.height) this.ownSize = true;
    this.takeSize();
  }

  private takeSize(): void {
    const picture = this.ownSize ? undefined : pictures.find(this._picture);
    if (picture) this.node.setSize(picture.width, picture.height);
  }
}

register('Sprite', Sprite);
