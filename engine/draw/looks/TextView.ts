/*
 * Shows a text as one textured quad. sync lays the text out again when the fonts' version has
 * moved on, and draws when Seen or the colour reports a change; draw paints the lines into an
 * image and places it by alignment and anchor. The colour is painted in, not tinted, so a new one
 * costs a new painting.
 */
import type { Node } from '../../scene/Node';
import { Label } from '../../widgets/Label';
import { isTurned } from '../../widgets/text/direction';
import { textScreen } from '../../widgets/text/fonts';
import type { TextLook } from '../../widgets/TextLook';
import { Round } from '../Element';
import { Piece } from '../Piece';
import { Quad } from '../Quad';
import { TextImage } from '../TextImage';
import type { Device, LookView } from './LookView';
import { Seen } from './Seen';

export class TextView implements LookView {
  readonly object = new Piece();
  private readonly quad = new Quad(this.object);
  private readonly seen = new Seen();
  private image: TextImage | null = null;
  private color = -1;

  constructor(
    readonly component: TextLook,
    private readonly device: Device,
  ) {}

  sync(): void {
    const { component } = this;
    // Comes before version and block are read, so that what the layout changes is drawn in this
    // same sync.
    if (component.laidOutFor !== textScreen.version) component.layout();
    const { node, version } = component;
    // Called apart from the colour check, so that Seen remembers the new values even when the
    // colour changes too.
    const changed = this.seen.changed(node, version);
    if (!changed && node.color === this.color) return;
    this.color = node.color;
    this.draw();
  }

  private draw(): void {
    const { component, object, quad } = this;
    const { node, block, align, text } = component;
    // An image painted earlier is kept for when the text returns.
    if (!block.lines.some((line) => line.width)) {
      object.element = null;
      return;
    }
    this.image ??= new TextImage();
    const place = this.image.paint(component, node.color, this.device.density * largerScale(node));
    const valign = component instanceof Label ? component.valign : 'center';
    const start = isTurned(text) ? 1 : 0;
    // A node 200 wide with a block of 120 has 80 to spare, so centred text moves by 40. A block
    // wider than its node gives a negative spare and, centred, reaches out on both sides.
    const spareX = (node.width - block.width) * { left: 0, center: 0.5, right: 1, start }[align];
    const spareY = (node.height - block.height) * { top: 0, center: 0.5, bottom: 1 }[valign];
    // place.x is negative by the image's margin, so the lines are aligned, not the picture's edge.
    const x = -node.anchorX * node.width + spareX + place.x;
    const y = (node.anchorY - 1) * node.height + spareY + place.y;
    quad.bounds.set(x, y, x + place.width, y + place.height);
    quad.texture = this.image.texture;
    quad.roundPixels = Round;
    if (object.element === quad) object.refresh();
    else object.element = quad;
  }

  destroy(): void {
    this.object.destroy();
    this.image?.destroy();
  }
}

/** Texts that are shown enlarged are drawn larger; popups that just open are not drawn smaller. */
function largerScale(node: Node): number {
  const at = node.worldPosition;
  const up = node.toWorld({ x: 0, y: 1 });
  // Measures one upward unit of the node in the world: 2 doubles the density, 0.1 counts as 1, and
  // 5 stops at 3.
  return Math.min(3, Math.max(1, Math.hypot(up.x - at.x, up.y - at.y)));
}
