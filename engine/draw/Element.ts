import { Texture, type Batch, type Batcher, type Container } from 'pixi.js';

/** The batch in which all pieces are drawn. */
export const batchName = 'pieces';

/** What a piece asks of the shader; together they fill the batch's field for rounding. */
export const Round = 1;
export const Additive = 2;
export const Gray = 4;

/** What a piece hands to its batch. */
export abstract class Element {
  readonly batcherName = batchName;
  readonly blendMode = 'normal';
  readonly topology = 'triangle-list';
  texture = Texture.EMPTY;
  /** `Round`, `Additive` and `Gray`, added up. */
  roundPixels = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  constructor(readonly owner: Container) {}

  get transform() {
    return this.owner.relativeGroupTransform;
  }
  get color() {
    return this.owner.groupColorAlpha;
  }
}
