/*
 * Hands a mesh's triangles to the batch, which learns from the two getters how much room they
 * take.
 */
import type { BatchableMeshElement, Container } from 'pixi.js';
import { Element } from './Element';
import type { Mesh } from './geometry';

/** Any number of triangles. */
export class Patchwork extends Element implements BatchableMeshElement {
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  positions = new Float32Array(0);
  uvs = new Float32Array(0);
  indices = new Uint16Array(0);

  constructor(owner: Container, mesh: Mesh) {
    super(owner);
    // Runs after the fields above are set, so the mesh's arrays replace the empty ones.
    Object.assign(this, mesh);
  }

  get attributeSize(): number {
    // Two numbers make a corner: 8 positions are 4 corners.
    return this.positions.length / 2;
  }
  get indexSize(): number {
    return this.indices.length;
  }
}
