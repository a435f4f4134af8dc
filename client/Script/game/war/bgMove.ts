import { register } from 'engine';
import { add, mul } from 'client/Tool/define/decimals';
import { Scroller } from './scrolling';

/** Tiles that have left the screen come in again on top. */
const lowest = -2400;
/** Neighbours overlap by so much: no seam shows between them. */
const overlap = 2;

/** Scrolls a column of tiles down without end. */
export class bgMove extends Scroller {
  /** How far the tiles above the first one reach. */
  backHeight = 0;
  lessHeight = 0;
  initOK = false;

  /** Tiles grow once, however often they are laid out. */
  private isGrown = false;

  override start(): void {
    this.node.setPosition(0, 0, 0);
    super.start();
    this.initMove();
  }

  initMove(): void {
    const tiles = this.node.children;
    const grown = this.isGrown ? overlap : 0;
    const height = (tiles[0]?.height ?? 0) - grown;
    this.backHeight = (tiles.length - 1) * height;
    this.lessHeight = Math.min(-height, lowest);
    tiles.forEach((tile, i) => {
      tile.y = i * (tile.height - grown);
      if (!this.isGrown) tile.height += overlap;
      tile.setAnchor(0.5);
    });
    this.isGrown = tiles.length > 0;
    this.initOK = true;
  }

  override update(dt: number): void {
    if (!this.initOK || !this.isMoving) return;
    const way = mul(this.velocity.y, dt);
    for (const tile of this.node.children) {
      const y = add(tile.y, way);
      tile.y = y > this.lessHeight ? y : y + this.backHeight + Math.abs(tile.height) - overlap;
    }
  }
}

register('bgMove', bgMove);
