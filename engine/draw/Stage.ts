import { type CanvasSource, Container, RenderTexture, type WebGLRenderer } from 'pixi.js';
import type { Node } from '../scene/Node';
import { screen } from '../screen';
import { director, type Output } from '../time/Director';
import { textScreen } from '../widgets/text/fonts';
import { TextLook } from '../widgets/TextLook';
import type { Device } from './looks/LookView';
import { NodeView } from './NodeView';
import { Pages } from './Pages';
import { Piece } from './Piece';
import { Quad } from './Quad';

const viewOf = (node: Node) => node.view as NodeView | null;

/** Seconds that a held picture above all stays once it is let go: what has come below it may still be opening. */
const farewell = 0.35;
/** The last of them, in which it fades. */
const fadeTime = 0.15;

/** Mirrors the scene on the screen. Only nodes that have changed are looked at. */
export class Stage implements Output {
  readonly pages: Pages;
  private readonly device: Device;
  private readonly top = new Container();
  private root: Node | null = null;
  /** What showed when `hold` was called. */
  private held: Piece | null = null;
  /** Seconds that it stays yet, if it lies above all. */
  private heldFor: number | null = null;
  private readonly changedNodes: Node[] = [];
  private readonly reorderedNodes = new Set<Node>();

  constructor(private readonly renderer: WebGLRenderer) {
    this.pages = new Pages(renderer);
    this.device = { pages: this.pages, density: 1 };
  }

  /** Takes over the screen's size, at `resolution` device pixels for one of the page. */
  resize(resolution: number): void {
    const { frame, strips } = screen;
    this.renderer.resize(frame.width, strips.top + frame.height + strips.bottom, resolution);
    // The library leaves a canvas alone whose pixels stay as many, as they do while one zooms the page.
    (this.renderer.view.texture.source as CanvasSource).resizeCanvas();
    this.place(0);
    this.device.density = screen.scale * resolution;
    this.refreshTexts();
  }

  /** A picture that trembles is a little larger, so that its edges stay out of sight. */
  private place(dt: number): void {
    const { frame, strips, scale, width } = screen;
    const { x, y, reach } = screen.tremble(dt);
    this.top.position.set(frame.width / 2 + x * scale, strips.top + frame.height / 2 + y * scale);
    this.top.scale.set(scale * (1 + (2 * reach) / width));
  }

  /** Lays out and draws all texts again, as when a font has come. */
  refreshTexts(): void {
    textScreen.version++;
    if (director.root) this.refreshBelow(director.root);
  }

  private refreshBelow(node: Node): void {
    for (const look of node.getComponentsInChildren(TextLook)) this.changed(look.node);
  }

  // --- told by the scene ---

  changed(node: Node): void {
    if (node.view) {
      if (node.queued) return;
      node.queued = true;
      this.changedNodes.push(node);
    } else if (node.parent?.view && node.active) this.reorderedNodes.add(node.parent);
  }

  reordered(node: Node): void {
    if (node.view) this.reorderedNodes.add(node);
  }

  removed(node: Node): void {
    viewOf(node)?.root.removeFromParent();
  }

  destroyed(node: Node): void {
    viewOf(node)?.destroy();
    node.view = null;
  }

  draw(dt: number): void {
    this.takeRoot();
    this.place(dt);
    this.fadeHeld(dt);
    // One by one, so that a node that can't be drawn doesn't keep the others from it for ever.
    for (const node of this.reorderedNodes) {
      this.reorderedNodes.delete(node);
      if (node.valid) this.arrange(node);
    }
    for (let node = this.changedNodes.pop(); node; node = this.changedNodes.pop()) {
      node.queued = false;
      viewOf(node)?.sync();
    }
    if (!this.renderer.gl.isContextLost()) this.renderer.render({ container: this.top });
  }

  /** The canvas forgets its picture after the frame: it is read in the same breath. */
  capture(): string {
    this.draw(0);
    return (this.renderer.canvas as HTMLCanvasElement).toDataURL();
  }

  hold(seconds?: number): void {
    this.dropHeld();
    if (this.renderer.gl.isContextLost()) return;
    const { width, height, resolution } = this.renderer;
    const texture = RenderTexture.create({ width, height, resolution });
    this.renderer.render({ container: this.top, target: texture });
    const held = (this.held = new Piece());
    const quad = new Quad(held);
    const { frame, strips, scale } = screen;
    const [x, y] = [frame.width / 2 / scale, frame.height / 2 / scale];
    quad.bounds.set(-x, -y - strips.top / scale, x, y + strips.bottom / scale);
    quad.texture = texture;
    held.element = quad;
    this.heldFor = seconds ?? null;
    this.top.addChildAt(held, seconds ? this.top.children.length : 0);
  }

  letGo(): void {
    if (this.heldFor === null) this.dropHeld();
    else this.heldFor = Math.min(this.heldFor, farewell);
  }

  private fadeHeld(dt: number): void {
    if (this.heldFor === null || !this.held) return;
    this.heldFor -= dt;
    this.held.alpha = Math.min(1, this.heldFor / fadeTime);
    if (this.heldFor <= 0) this.dropHeld();
  }

  private dropHeld(): void {
    const { held } = this;
    this.held = this.heldFor = null;
    held?.destroy();
    held?.element?.texture.destroy(true);
  }

  private takeRoot(): void {
    const { root } = director;
    if (root === this.root) return;
    this.root = root;
    this.top.removeChildren();
    if (root) this.top.addChild(this.mount(root).root);
  }

  private arrange(node: Node): void {
    const view = viewOf(node);
    if (!view) return;
    const { drawOrder } = node;
    let at = 0;
    for (let i = 0; i < drawOrder.length; i++) {
      const child = drawOrder[i];
      // Parts that have never shown get their views when they first do.
      if (!child.view && !child.active) continue;
      view.put(viewOf(child)?.root.parent ? viewOf(child)! : this.mount(child), at++);
    }
  }

  /** Makes the views of a node that joins, or brings them up to date. */
  private mount(node: Node): NodeView {
    const known = viewOf(node);
    const view = known ?? new NodeView(node, this.device);
    node.view = view;
    view.sync();
    // Texts that were out of the scene have missed what `refreshTexts` did.
    if (known && known.textVersion !== textScreen.version) this.refreshBelow(node);
    view.textVersion = textScreen.version;
    if (node.children.length) this.arrange(node);
    return view;
  }
}
