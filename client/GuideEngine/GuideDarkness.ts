import type { Mask, Node, Point } from 'engine';

/** Darkens the screen but for some holes. */
export class GuideDarkness {
  private holes: Point[][] = [];
  private readonly bg: Node | null;

  /** The mask's child "bg" is what darkens. */
  constructor(private readonly mask: Mask) {
    this.bg = mask.node.find('bg');
    mask.inverted = true;
    mask.node.active = false;
  }

  get isShown(): boolean {
    return this.mask.node.active;
  }
  set isShown(value: boolean) {
    this.mask.node.active = value;
  }

  set opacity(value: number) {
    if (this.bg) this.bg.opacity = value;
  }

  /** Opens a hole as large as a node. */
  open(node: Node): void {
    const { x, y, width, height } = node.worldBox;
    const corners = [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ];
    this.holes.push(corners.map((corner) => this.mask.node.toLocal(corner)));
    this.mask.shape = [...this.holes];
  }

  close(): void {
    this.holes = [];
    this.mask.shape = [];
  }
}
