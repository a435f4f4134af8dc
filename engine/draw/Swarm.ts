import type { BatchableMeshElement, Container } from 'pixi.js';
import { particleStride, type Particles } from '../motion/Particles';
import { Element } from './Element';
import type { SelfPacking } from './PieceBatcher';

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
    if (count <= this.capacity && count > 0 === this.capacity > 0) return false;
    this.capacity = count ? Math.max(16, 2 ** Math.ceil(Math.log2(count))) : 0;
    if (this.indices.length < this.indexSize) this.indices = indices(this.capacity);
    return true;
  }

  pack(floats: Float32Array, ints: Uint32Array, index: number, textureId: number): void {
    const { view, count } = this.particles;
    const { a, b, c, d, tx, ty } = this.transform;
    const { uvs } = this.texture;
    const opacity = (this.color >>> 24) / 255;
    const texture = (textureId << 16) | this.roundPixels;
    const put = (x: number, y: number, u: number, v: number, color: number) => {
      floats[index++] = a * x + c * y + tx;
      floats[index++] = b * x + d * y + ty;
      floats[index++] = u;
      floats[index++] = v;
      ints[index++] = color;
      ints[index++] = texture;
    };
    for (let i = 0; i < count; i++) {
      const at = i * particleStride;
      const x = view[at];
      const y = -view[at + 1];
      const half = view[at + 2] / 2;
      const cos = Math.cos(view[at + 3]) * half;
      const sin = -Math.sin(view[at + 3]) * half;
      const rgb = view[at + 4];
      const alpha = view[at + 5] * opacity * 255;
      const color = ((rgb & 0xff) << 16) | (rgb & 0xff00) | ((rgb >> 16) & 0xff) | (alpha << 24);
      const up = this.aspect;
      put(x - cos + sin * up, y - sin - cos * up, uvs.x0, uvs.y0, color);
      put(x + cos + sin * up, y + sin - cos * up, uvs.x1, uvs.y1, color);
      put(x + cos - sin * up, y + sin + cos * up, uvs.x2, uvs.y2, color);
      put(x - cos - sin * up, y - sin + cos * up, uvs.x3, uvs.y3, color);
    }
    // Spare room is drawn as nothing.
    const end = index + (this.capacity - count) * 24;
    floats.fill(0, index, end);
  }
}
