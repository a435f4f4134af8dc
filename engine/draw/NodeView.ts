import { Container } from 'pixi.js';
import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { Mask } from '../widgets/Mask';
import type { Device, LookView } from './looks/LookView';
import { viewOf } from './looks/viewOf';
import { MaskView } from './MaskView';

/**
 * Shows one node. A node with one look and no children is that look's object; any other one is a container with
 * the looks first and the children after them.
 */
export class NodeView {
  root: Container;
  /** The `version` of the screen for which the texts below were drawn when it last joined. */
  textVersion = 0;
  private group: Container | null = null;
  private looks: LookView[] = [];
  private mask: MaskView | null = null;

  private x = 0;
  private y = 0;
  private scaleX = 1;
  private scaleY = 1;
  private angle = 0;
  private opacity = 255;
  private active = true;
  private components = 0;
  private newest: Component | undefined;

  constructor(
    private readonly node: Node,
    private readonly device: Device,
  ) {
    this.root = this.group = new Container();
    this.readComponents();
  }

  /** Brings over what has changed about the node. */
  sync(): void {
    const { node } = this;
    const { components } = node;
    // New components come last, so these two tell of every change.
    if (components.length !== this.components || components.at(-1) !== this.newest) this.readComponents();
    this.place();
    for (const look of this.looks) {
      if (look.object.renderable !== look.component.enabled) look.object.renderable = look.component.enabled;
      look.sync();
    }
    this.mask?.sync(this.group!);
  }

  private place(): void {
    const { node, root } = this;
    const { x, y, scaleX, scaleY, angle, opacity, active } = node;
    if (x !== this.x || y !== this.y) root.position.set((this.x = x), -(this.y = y));
    if (scaleX !== this.scaleX || scaleY !== this.scaleY) {
      root.scale.set((this.scaleX = scaleX), (this.scaleY = scaleY));
    }
    if (angle !== this.angle) root.angle = -(this.angle = angle);
    if (opacity !== this.opacity) root.alpha = (this.opacity = opacity) / 255;
    if (active !== this.active) root.visible = this.active = active;
  }

  /** Puts a child's object at a place among the children's. They come in the order of drawing. */
  put({ root }: NodeView, place: number): void {
    const group = this.grouped();
    const at = this.looks.length + place;
    // One that has gone further back is taken out, rather than all others moved.
    if (group.children[at] !== root && group.children[at + 1] === root) group.removeChildAt(at);
    if (group.children[at] !== root) group.addChildAt(root, at);
  }

  destroy(): void {
    for (const look of this.looks) look.destroy();
    this.mask?.destroy();
    if (this.group) this.group.destroy();
  }

  private readComponents(): void {
    const { node, looks: before } = this;
    const { components } = node;
    this.components = components.length;
    this.newest = components.at(-1);
    this.looks = components.flatMap(
      (component) =>
        before.find((look) => look.component === component) ?? viewOf(component, this.device) ?? [],
    );
    const mask = node.getComponent(Mask);
    const bare = !mask && !this.mask && !node.children.length;
    if (this.looks.length === 1 && bare) this.become(this.looks[0].object, null);
    else {
      const group = this.grouped();
      this.looks.forEach((look, i) => group.addChildAt(look.object, i));
      if (mask !== (this.mask?.component ?? null)) this.takeMask(mask, group);
    }
    for (const look of before) if (!this.looks.includes(look)) look.destroy();
  }

  private takeMask(mask: Mask | null, group: Container): void {
    group.mask = null;
    this.mask?.destroy();
    this.mask = mask && new MaskView(mask);
  }

  /** Makes a container of a single object. */
  private grouped(): Container {
    if (this.group) return this.group;
    const single = this.root;
    this.become((this.group = new Container()), this.group);
    single.position.set(0, 0);
    single.scale.set(1, 1);
    single.angle = 0;
    single.alpha = 1;
    single.visible = true;
    this.group.addChildAt(single, 0);
    return this.group;
  }

  /** Takes another object for the node, in the old one's place. */
  private become(root: Container, group: Container | null): void {
    const old = this.root;
    this.group = group;
    if (old === root) return;
    this.root = root;
    root.removeFromParent();
    const { parent } = old;
    if (parent) {
      const at = parent.getChildIndex(old);
      old.removeFromParent();
      parent.addChildAt(root, at);
    }
    Object.assign(this, { x: 0, y: 0, scaleX: 1, scaleY: 1, angle: 0, opacity: 255, active: true });
    this.place();
  }
}
