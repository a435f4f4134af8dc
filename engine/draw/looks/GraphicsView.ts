/*
 * Shows vector shapes, drawing them again only when the component's version differs from the last
 * one drawn; the node's colour is a tint and needs no redrawing.
 */
import { Graphics as Pen } from 'pixi.js';
import type { Graphics } from '../../widgets/Graphics';
import { drawShapes } from '../drawShape';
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
    drawShapes(this.object, shapes);
  }

  destroy(): void {
    this.object.destroy();
  }
}
