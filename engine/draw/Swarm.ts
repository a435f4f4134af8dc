/*
 * Packs a whole particle system into the batch as one element, reading the particle numbers
 * directly. fit decides how many quads are reserved and has to run before pack, which writes four
 * corners of six numbers for each living particle and blanks the reserved rest. The sizes given to
 * the batch follow the capacity, not the living count, so particles can come and go between frames
 * without a new batch.
 */
import type { BatchableMeshElement, Container } from 'pixi.js';
import { particleStride, type Particles } from '../motion/Particles';
import { Element } from './Element';
import type { SelfPacking } from './PieceBatcher';

/**
 * Two triangles over the four corners of each quad: quad 1 gets 4, 5, 6, 4, 6, 7. Sixteen bits
 * reach corner 65535, the last one of 16384 quads.
 */
const indices = (quads: number) => {
  const list = new Uint16Array(quads * 6);
  for (let i = 0; i < quads; i++)
    list.set(
      [0, 1, 2, 0, 2, 3].map((corner) => corner + 4 * i),
      i * 6,
    );
  return list;
};

/** All particles of one system, packed straight from its numbers. */
export class Swarm extends Element implements BatchableMeshElement, SelfPacking {
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly positions = [];
  readonly uvs = [];
  indices = indices(0);
  /** Height of the picture for a width of 1. */
  aspect = 1;
  /**
   * Reserved quads: 0, or a power of two from 16 up.
   */
  private capacity = 0;

  constructor(
    owner: Container,
    private readonly particles: Particles,
  ) {
    super(owner);
  }

  get attributeSize(): number {
    return this.capacity * 4;
  }
  get indexSize(): number {
    return this.capacity * 6;
  }

  /** Makes room for the living particles; true when the batch must be built anew. */
  fit(): boolean {
    const { count } = this.particles;
    // A falling count keeps its room until it reaches 0, which gives the room up.
    if (count <= this.capacity && count > 0 === this.capacity > 0) return false;
    // 5 particles get room for 16, and 17 get room for 32.
    this.capacity = count ? Math.max(16, 2 ** Math.ceil(Math.log2(count))) : 0;
    // The list only grows, so it may be longer than indexSize, which tells how much of it counts.
    if (this.indices.length < this.indexSize) this.indices = indices(this.capacity);
    return true;
  }

  pack(floats: Float32Array, ints: Uint32Array, index: number, textureId: number): void {
    const { view, count } = this.particles;
    const { a, b, c, d, tx, ty } = this.transform;
    const { uvs } = this.texture;
    const opacity = (this.color >>> 24) / 255;
    const texture = (textureId << 16) | this.roundPixels;
    const up = this.aspect;
    let to = index;
    for (let i = 0; i < count; i++) {
      const at = i * particleStride;
      const half = view[at + 2] / 2;
      const cos = Math.cos(view[at + 3]) * half;
      // The angle is negated because y points down here but up in the particles.
      const sin = -Math.sin(view[at + 3]) * half;
      const rgb = view[at + 4];
      const alpha = view[at + 5] * opacity * 255;
      // Swaps red and blue so that red lies in the lowest byte: 0xff8000 becomes 0x0080ff. The
      // shift drops the fraction of alpha.
      const color = ((rgb & 0xff) << 16) | (rgb & 0xff00) | ((rgb >> 16) & 0xff) | (alpha << 24);
      for (let corner = 0; corner < 4; corner++) {
        // From the top left one clockwise.
        const along = corner === 1 || corner === 2 ? 1 : -1;
        const down = corner < 2 ? -up : up;
        const x = view[at] + cos * along - sin * down;
        const y = -view[at + 1] + sin * along + cos * down;
        floats[to] = a * x + c * y + tx;
        floats[to + 1] = b * x + d * y + ty;
        floats[to + 2] = along < 0 ? uvs.x0 : uvs.x2;
        floats[to + 3] = down < 0 ? uvs.y0 : uvs.y2;
        ints[to + 4] = color;
        ints[to + 5] = texture;
        to += 6;
      }
    }
    // Spare room is drawn as nothing.
    floats.fill(0, to, index + this.capacity * 24);
  }
}
