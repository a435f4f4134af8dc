import { Component, register } from 'engine';
import { FieldCollider } from './FieldCollider';
import { colors } from './colors';
import { zzzBoundaryManager } from './zzzBoundaryManager';

/** Gives points to the ball that hits it. Its colour tells its size. */
export class zzzTarget extends Component {
  score = 1;

  override start(): void {
    const { x, y } = this.getComponent(FieldCollider)!.size;
    this.node.color = colorOf(x * y);
  }

  /** Makes way for a new one elsewhere. */
  destroyTarget(): void {
    this.node.destroy();
    zzzBoundaryManager.ins?.createRandomStaticObject();
  }
}

function colorOf(area: number): number {
  if (area > 7500) return colors.large;
  if (area > 5000) return colors.highlight;
  return area > 2500 ? colors.orange : colors.red;
}

register('zzzTarget', zzzTarget);
