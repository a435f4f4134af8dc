import { ViewContainer, type BatchableMeshElement, type BatchableQuadElement } from 'pixi.js';
import type { Element } from './Element';

/** The one kind of object on the screen: a picture, a text or a swarm of particles. */
export class Piece extends ViewContainer {
  override readonly renderPipeId = 'piece';
  override batched = true;
  private shown: (Element & (BatchableQuadElement | BatchableMeshElement)) | null = null;
  /** The batch must be built anew: another element, or one of another size. */
  reshaped = true;

  constructor() {
    super({});
  }

  get element() {
    return this.shown;
  }
  set element(value) {
    this.shown = value;
    this.reshaped = true;
    this.onViewUpdate();
  }

  /** The element has other contents. */
  refresh(): void {
    this.onViewUpdate();
  }

  protected override updateBounds(): void {}
}
