/*
 * Takes four corners and six indices, two triangles, in the batch; `bounds` says where they lie.
 */
import { Bounds, type BatchableQuadElement } from 'pixi.js';
import { Element } from './Element';

/** One rectangle of a picture. */
export class Quad extends Element implements BatchableQuadElement {
  readonly packAsQuad = true;
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly bounds = new Bounds(0, 0, 0, 0);
}
