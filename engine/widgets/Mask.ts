import type { Point } from '../math/Vec';
import { register } from '../scene/registry';
import { Look } from './Look';

/** 'box' and 'ellipse' fill the node's box; points, of one polygon or of several, are in the node's space. */
export type MaskShape = 'box' | 'ellipse' | readonly Point[] | readonly (readonly Point[])[];

/** Shows its node, and all below it, only inside a shape, or only outside of it. */
export class Mask extends Look {
  private _inverted = false;
  private _shape: MaskShape = 'box';

  get inverted(): boolean {
    return this._inverted;
  }
  set inverted(value: boolean) {
    this._inverted = value;
    this.clip();
  }

  get shape(): MaskShape {
    return this._shape;
  }
  set shape(value: MaskShape) {
    this._shape = value;
    this.redraw();
  }

  override onAttach(): void {
    this.clip();
  }

  override onEnable(): void {
    this.clip();
  }

  override onDisable(): void {
    this.node.clips = false;
    this.redraw();
  }

  private clip(): void {
    if (this.node) this.node.clips = this.enabled && !this._inverted;
    this.redraw();
  }
}

register('Mask', Mask);
