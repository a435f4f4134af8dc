/*
 * Shows a picture in a node's box. A new colour only changes the tint, while a change that Seen
 * reports leads to draw, which picks one of two ways: a reused quad for a whole picture, or a new
 * mesh for slices, tiles and partial fills. Both place their corners relative to the anchor, with
 * y pointing down.
 */
import { Texture } from 'pixi.js';
import { pictures, type Picture } from '../../bundles/pictures';
import { plain } from '../../widgets/build';
import type { Sprite } from '../../widgets/Sprite';
import { Additive, Gray } from '../Element';
import { polygons, toMesh } from '../geometry';
import { Patchwork } from '../Patchwork';
import { Piece } from '../Piece';
import { Quad } from '../Quad';
import type { Device, LookView } from './LookView';
import { Seen } from './Seen';

/**
 * With a page of 1 by 1, lengths in this picture are already page coordinates from 0 to 1.
 */
const white: Picture = {
  name: plain,
  page: { url: '', width: 1, height: 1 },
  ...{ x: 0, y: 0, w: 1, h: 1, width: 1, height: 1 },
};

export class SpriteView implements LookView {
  readonly object = new Piece();
  private readonly quad = new Quad(this.object);
  private readonly seen = new Seen();
  private color = 0xffffff;

  constructor(
    readonly component: Sprite,
    private readonly device: Device,
  ) {}

  sync(): void {
    const { node, version } = this.component;
    if (node.color !== this.color) this.object.tint = this.color = node.color;
    if (this.seen.changed(node, version)) this.draw();
  }

  private draw(): void {
    const { component, object } = this;
    const { picture: name, kind, fill } = component;
    const picture = name === plain ? white : pictures.find(name);
    if (!picture) {
      object.element = null;
      return;
    }
    const whole = fill === 1 && (kind === 'simple' || kind === 'filled');
    const element = whole ? this.fitQuad(picture) : this.cutOut(picture);
    element.texture = picture === white ? Texture.WHITE : this.device.pages.texture(picture);
    element.roundPixels =
      (component.additive || picture.additive ? Additive : 0) + (component.gray ? Gray : 0);
    // The quad stays the same object while its bounds change, so it needs a refresh; a patchwork
    // is new each time and is assigned.
    if (object.element === element) object.refresh();
    else object.element = element;
  }

  /** Lays the kept part of the picture where it belongs in the node's box. */
  private fitQuad({ w, h, ox = 0, oy = 0, sw = w, sh = h }: Picture): Quad {
    const { width, height, anchorX, anchorY } = this.component.node;
    // The trimmed margin scales with the node: width 100, anchor 0.5, ox 10, w 30 and sw 50 give a
    // left of -50 + 20 = -30 and a right of 30.
    const left = -anchorX * width + (ox / sw) * width;
    // anchorY counts upwards from the bottom, so an anchor of 0.25 in a height of 100 puts the top
    // of the box at -75.
    const top = (anchorY - 1) * height + (oy / sh) * height;
    this.quad.bounds.set(left, top, left + (w / sw) * width, top + (h / sh) * height);
    return this.quad;
  }

  private cutOut(picture: Picture): Patchwork {
    const { kind, fill, fillFrom, fillStart, node } = this.component;
    const { width, height, anchorX, anchorY } = node;
    const { page, x, y, w, h, ox = 0, oy = 0, scale = 1 } = picture;
    // The scale turns lengths on the page into lengths of the picture; toPage divides by it again.
    const kept = { left: ox * scale, top: oy * scale, right: (ox + w) * scale, bottom: (oy + h) * scale };
    const parts = polygons({ width, height, kind, fill, fillFrom, fillStart, picture, kept });
    const corner = { x: -anchorX * width, y: (anchorY - 1) * height };
    // With x 200, ox 10 and scale 0.5, the kept part starts at u 5, which leads back to 200 - 10 +
    // 10 = 200 on the page.
    const toPage = (u: number, v: number): [number, number] => [
      (x - ox + u / scale) / page.width,
      (y - oy + v / scale) / page.height,
    ];
    return new Patchwork(this.object, toMesh(parts, corner, toPage));
  }

  destroy(): void {
    this.object.destroy();
  }
}
