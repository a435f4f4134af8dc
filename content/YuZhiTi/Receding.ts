import { type Node, register } from 'engine';
import { Sized } from './Sized';

/** Heights between which the player's fire grows from faint and thin to what it is. */
const [low, high] = [-60, 320];
const thin = 0.85;
/** What is left of its light far down: of most shots, and of those that come in walls. */
export const faint = { most: 0.78, walls: 0.42 };

/** How much of itself a shot of the player shows at a height: below the middle of the screen, enemy shots have the say. */
export const presence = (y: number): number => (y >= high ? 1 : y <= low ? 0 : (y - low) / (high - low));

/** Shows a shot with that presence; `width` is its own, and `least` what is left of its light far down. */
export function recede(node: Node, share: number, width: number, least = faint.most): void {
  node.opacity = 255 * (least + (1 - least) * share);
  node.scaleX = width * (thin + (1 - thin) * share);
}

/** A missile of the player, as large as its weapon is good. */
export class Receding extends Sized {
  private share = -1;
  private width = 1;

  override onEnable(): void {
    super.onEnable();
    this.width = this.node.scaleX;
    this.share = -1;
  }

  override update(): void {
    const share = presence(this.node.parent!.y);
    if (share === this.share) return;
    this.share = share;
    recede(this.node, share, this.width);
  }
}

register('Receding', Receding);
