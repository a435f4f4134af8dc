import { Events } from './scene/Events';

/**
 * The design canvas and how it lies in the page. The origin of the scene is the screen's centre, y points up.
 * The canvas covers the frame: a frame of 9:16 fits its width, a taller one may fit its height.
 */
class Screen extends Events<'resize'> {
  /** The design canvas. */
  readonly designWidth = 960;
  readonly designHeight = 2085;
  /** Screens can rely on this much of it. */
  readonly leastWidth = 920;
  readonly leastHeight = 1707;

  /** The part of the canvas that shows. */
  width = 960;
  height = 1707;
  /** Page pixels per unit. */
  scale = 1;
  /** Where the frame lies in the page, in page pixels. */
  frame = { left: 0, top: 0, width: 960, height: 1707 };
  /** How far the picture reaches beyond the frame, behind a phone's notch and the like, in page pixels. */
  strips = { top: 0, bottom: 0 };

  private tremor = { reach: 0, seconds: 1, age: 1 };

  /**
   * Fits the game into a window, between its strips: one too wide or too tall shows a portrait frame in its middle.
   * Emits "resize".
   */
  resize(windowWidth: number, wholeHeight: number, strips = { top: 0, bottom: 0 }): void {
    const windowHeight = wholeHeight - strips.top - strips.bottom;
    const height = Math.min(windowHeight, (windowWidth * this.designHeight) / this.leastWidth);
    const width = Math.min(windowWidth, (height * this.designWidth) / this.leastHeight);
    const top = strips.top + (windowHeight - height) / 2;
    this.frame = { left: (windowWidth - width) / 2, top, width, height };
    this.strips = strips;
    const byWidth = width / this.designWidth;
    const byHeight = height / this.designHeight;
    this.scale = Math.max(byWidth, byHeight);
    this.width = byWidth >= byHeight ? this.designWidth : width / this.scale;
    this.height = byHeight >= byWidth ? this.designHeight : height / this.scale;
    this.emit('resize');
  }

  /** Lets the picture tremble, at first by `reach` units. Nothing in the scene moves; a stronger tremor goes on. */
  shake(reach: number, seconds: number): void {
    if (reach >= this.reachLeft) this.tremor = { reach, seconds, age: 0 };
  }

  private get reachLeft(): number {
    const { reach, seconds, age } = this.tremor;
    return reach * Math.max(0, 1 - age / seconds) ** 2;
  }

  /** How far the picture is off its place after another `dt` seconds, and the most that it can be. */
  tremble(dt: number): { x: number; y: number; reach: number } {
    const age = (this.tremor.age += dt);
    const reach = this.reachLeft;
    return { x: reach * Math.sin(age * 71), y: reach * Math.cos(age * 93), reach };
  }

  /** From page pixels to the scene. */
  fromPage(x: number, y: number): { x: number; y: number } {
    const { left, top, width, height } = this.frame;
    return { x: (x - left - width / 2) / this.scale, y: (height / 2 - (y - top)) / this.scale };
  }

  /** From the scene to page pixels. */
  toPage(x: number, y: number): { x: number; y: number } {
    const { left, top, width, height } = this.frame;
    return { x: left + width / 2 + x * this.scale, y: top + height / 2 - y * this.scale };
  }
}

export const screen = new Screen();
