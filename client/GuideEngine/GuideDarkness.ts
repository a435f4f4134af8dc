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

  open(hole: Point[]): void {
    this.holes.push(hole);
    this.mask.shape = [...this.holes];
  }

  close(): void {
    this.holes = [];
    this.mask.shape = [];
  }
}
