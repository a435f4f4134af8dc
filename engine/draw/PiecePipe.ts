/*
 * Adds each piece's element to the shared batch while the instructions are built. Between builds
 * `validateRenderable` tells whether they must be built anew; if not, `updateRenderable` writes
 * the element again where it already lies.
 */
import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { Piece } from './Piece';

/** Brings pieces to their batches. */
export class PiecePipe implements RenderPipe<Piece> {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'piece' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(piece: Piece, instructions: InstructionSet): void {
    piece.reshaped = false;
    if (piece.element?.attributeSize) this.renderer.renderPipes.batch.addToBatch(piece.element, instructions);
  }

  updateRenderable({ element }: Piece): void {
    if (element?.attributeSize) element._batcher.updateElement(element);
  }

  validateRenderable(piece: Piece): boolean {
    const { element } = piece;
    // What is hidden joins its batch when it shows.
    if (piece.globalDisplayStatus < 7) return false;
    // Comes before the texture's check, as a new element may have no `_batcher` yet.
    if (piece.reshaped) return true;
    // An empty element was never added, so it has no batcher to ask.
    return !!element?.attributeSize && !element._batcher.checkAndUpdateTexture(element, element.texture);
  }

  destroy(): void {}
}
