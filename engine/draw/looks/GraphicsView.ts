import { Graphics as Pen } from 'pixi.js';
import type { Graphics } from '../../widgets/Graphics';
import { drawShape } from '../drawShape';
import type { LookView } from './LookView';

export class GraphicsView implements LookView {
  readonly object = new Pen();
  private version = -1;

  constructor(readonly component: Graphics) {}

  sync(): void {
    const { node, version, shapes } = this.component;
    this.object.tint = node.color;
    if (version === this.version) return;
    this.version = version;
    this.object.clear();
    for (const shape of shapes) drawShape(this.object, shape);
  }

  destroy(): void {
    this.object.destroy();
  }
}
