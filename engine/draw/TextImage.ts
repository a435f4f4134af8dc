import { ImageSource, Texture } from 'pixi.js';
import { Label } from '../widgets/Label';
import type { TextLook } from '../widgets/TextLook';
import { isTurned, visualOrder } from '../widgets/text/direction';
import { capHeight, cssFont } from '../widgets/text/fonts';
import type { Line, Run } from '../widgets/text/layout';

const largest = 4096;
/** Canvases grow in steps, so that a counter keeps its texture from one number to the next. */
const step = 16;

const css = (color: number, opacity = 1) =>
  `rgb(${color >> 16} ${(color >> 8) & 255} ${color & 255} / ${opacity})`;

/** The drawn text of one label, at the device's own resolution. */
export class TextImage {
  readonly texture: Texture;
  private readonly canvas = document.createElement('canvas');
  private readonly source: ImageSource;
  /** In main memory: what lies in graphics memory may be lost. */
  private readonly pen = this.canvas.getContext('2d', { willReadFrequently: true })!;

  constructor() {
    this.canvas.width = this.canvas.height = step;
    this.source = new ImageSource({ resource: this.canvas });
    this.texture = new Texture({ source: this.source });
  }

  /** Draws the text; answers where the picture lies, from the top left corner of the text's lines, in units. */
  paint(
    look: TextLook,
    color: number,
    density: number,
  ): { x: number; y: number; width: number; height: number } {
    const { block } = look;
    const margin = marginOf(look);
    const longest = Math.max(block.width, block.height) + 2 * margin;
    const scale = Math.min(density, largest / longest);
    const fit = (length: number) =>
      Math.min(largest, Math.ceil(((length + 2 * margin) * scale) / step) * step);
    this.canvas.width = fit(block.width);
    this.canvas.height = fit(block.height);
    const edge = Math.ceil(margin * scale);
    block.lines.forEach((line, i) =>
      this.line(look, line, color, scale, edge, edge + i * block.leading * scale),
    );
    this.source.update();
    this.texture.update();
    return {
      x: -edge / scale,
      y: -edge / scale,
      width: this.canvas.width / scale,
      height: this.canvas.height / scale,
    };
  }

  destroy(): void {
    this.texture.destroy(true);
  }

  private line(look: TextLook, line: Line, color: number, scale: number, left: number, top: number): void {
    const { pen } = this;
    const { block, outline, shadow } = look;
    const size = block.size * scale;
    const fontOf = (run: Run) => cssFont(run.face, size, run.text);
    pen.textAlign = 'left';
    pen.lineJoin = 'round';
    const runs = visualOrder(line.runs);
    const drawn = runs.map((run) => {
      pen.font = fontOf(run);
      return pen.measureText(run.text).width;
    });
    // Until a font has come, the device's own letters show. Wider ones are squeezed into the room of the right ones.
    const squeeze = Math.min(1, (line.width * scale) / drawn.reduce((sum, width) => sum + width, 0) + 0.02);
    const widths = drawn.map((width) => width * squeeze);
    const spare = block.width * scale - widths.reduce((sum, width) => sum + width, 0);
    // Wherever the text stands, its lines begin where the script does.
    const begin = isTurned(look.text) ? 1 : 0;
    const start = Math.round(left + spare * { left: begin, center: 0.5, right: 1, start: begin }[look.align]);
    const write = (how: (run: Run, x: number, baseline: number, width: number) => void) => {
      let x = start;
      for (const [i, run] of runs.entries()) {
        pen.font = fontOf(run);
        pen.direction = run.direction;
        how(run, x, Math.round(top + (block.leading * scale + capHeight(run.face) * size) / 2), widths[i]);
        x += widths[i];
      }
    };
    if (shadow) {
      pen.shadowColor = css(shadow.color, shadow.opacity);
      pen.shadowOffsetX = shadow.x * scale;
      pen.shadowOffsetY = -shadow.y * scale;
      pen.shadowBlur = (shadow.blur ?? 0) * scale;
    }
    if (outline) {
      pen.lineWidth = outline.width * 2 * scale;
      pen.strokeStyle = css(outline.color);
      write((run, x, y, width) => pen.strokeText(run.text, x, y, width));
      pen.shadowColor = 'transparent';
    }
    write((run, x, y, width) => {
      pen.fillStyle = this.fill(look, run, color, size, y);
      pen.fillText(run.text, x, y, width);
    });
    pen.shadowColor = 'transparent';
  }

  private fill(
    look: TextLook,
    run: Run,
    color: number,
    size: number,
    baseline: number,
  ): string | CanvasGradient {
    const gradient = look instanceof Label ? look.gradient : null;
    if (!gradient) return css(run.color ?? color);
    const paint = this.pen.createLinearGradient(0, baseline - capHeight(run.face) * size, 0, baseline);
    paint.addColorStop(0, css(gradient[0]));
    paint.addColorStop(1, css(gradient[1]));
    return paint;
  }
}

/** Room around the lines for what reaches beyond them: slanted and accented letters, outline, shadow. */
function marginOf({ block, outline, shadow }: TextLook): number {
  const cast = shadow ? Math.max(Math.abs(shadow.x), Math.abs(shadow.y)) + (shadow.blur ?? 0) : 0;
  return block.size * 0.25 + (outline?.width ?? 0) + cast + 1;
}
