import { Component, register, screen } from 'engine';

/** Which side of the design canvas fits the device's screen; the other one is cut off at both ends. */
export interface CanvasFit {
  fitWidth: boolean;
  fitHeight: boolean;
}

/** Finds out, when it loads, how the canvas fits the screen. The engine fits it so by itself: no prefab carries it. */
export class AdaptiveScreen extends Component implements CanvasFit {
  static override order = -100;

  fitWidth = true;
  fitHeight = false;

  override onLoad(): void {
    this.fitScreen(this);
  }

  fitScreen(canvas: CanvasFit): void {
    const { frame, designWidth, designHeight } = screen;
    canvas.fitWidth = frame.width / frame.height >= designWidth / designHeight;
    canvas.fitHeight = !canvas.fitWidth;
  }
}

register('AdaptiveScreen', AdaptiveScreen);
