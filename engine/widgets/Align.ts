import type { Rect } from '../math/Vec';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { screen } from '../screen';
import { Sprite } from './Sprite';

/**
 * Keeps its node at distances from the edges, or from the centre, of its parent or another node above it.
 * Two opposite edges stretch it. The screen takes the place of a parent without a size.
 */
export class Align extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  target: Node | null = null;

  override onEnable(): void {
    screen.on('resize', this.apply, this);
    this.frame?.on('size', this.apply, this);
    this.node.on('size', this.apply, this);
    this.apply();
  }

  override onDisable(): void {
    screen.off('resize', undefined, this);
    this.frame?.off('size', undefined, this);
    this.node.off('size', undefined, this);
  }

  private get frame(): Node | null {
    return this.target ?? this.node.parent;
  }

  /** Places the node now. */
  apply(): void {
    const { node, left, right, top, bottom, centerX, centerY } = this;
    const area = this.reach(this.area());
    const { scaleX, scaleY } = node;
    if (left !== undefined && right !== undefined) {
      node.width = Math.max(0, area.width - left - right) / (Math.abs(scaleX) || 1);
    }
    if (top !== undefined && bottom !== undefined) {
      node.height = Math.max(0, area.height - top - bottom) / (Math.abs(scaleY) || 1);
    }
    const width = node.width * Math.abs(scaleX);
    const height = node.height * Math.abs(scaleY);
    const x = place(area.x, area.width, width, node.anchorX, left, right, centerX);
    const y = place(area.y, area.height, height, node.anchorY, bottom, top, centerY);
    node.setPosition(x ?? node.x, y ?? node.y);
  }

  /** A picture at the screen's very edge reaches into the strip beside it, too. */
  private reach(area: Rect): Rect {
    if (area.height < screen.height - 1 || !this.node.getComponent(Sprite)) return area;
    const top = this.top === 0 ? screen.strips.top / screen.scale : 0;
    const bottom = this.bottom === 0 ? screen.strips.bottom / screen.scale : 0;
    return { ...area, y: area.y - bottom, height: area.height + top + bottom };
  }

  /** What the distances count from, in the space of the node's parent. */
  private area(): Rect {
    const { frame, node } = this;
    if (frame && frame === node.parent && frame.width && frame.height) return frame.box;
    const box =
      frame?.width && frame.height
        ? frame.worldBox
        : { x: -screen.width / 2, y: -screen.height / 2, width: screen.width, height: screen.height };
    if (!node.parent) return box;
    const low = node.parent.toLocal(box);
    const high = node.parent.toLocal({ x: box.x + box.width, y: box.y + box.height });
    return { x: low.x, y: low.y, width: high.x - low.x, height: high.y - low.y };
  }
}

function place(
  start: number,
  room: number,
  size: number,
  anchor: number,
  low?: number,
  high?: number,
  center?: number,
): number | undefined {
  if (center !== undefined) return start + room / 2 + center + (anchor - 0.5) * size;
  if (low !== undefined) return start + low + anchor * size;
  if (high !== undefined) return start + room - high - (1 - anchor) * size;
  return undefined;
}

register('Align', Align);
