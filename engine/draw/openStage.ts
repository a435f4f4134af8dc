import { extensions, GraphicsContextSystem, GraphicsPipe, WebGLRenderer } from 'pixi.js';
import { PieceBatcher } from './PieceBatcher';
import { PiecePipe } from './PiecePipe';
import { Stage } from './Stage';

const background = 0x081126;

/** Makes the output that draws the scene on a canvas. */
export async function openStage(canvas: HTMLCanvasElement): Promise<Stage> {
  extensions.add(GraphicsPipe, GraphicsContextSystem, PiecePipe, PieceBatcher);
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, background, autoDensity: true, manageImports: false });
  // By itself, the library takes its textures beyond the 16th to be still in their places.
  canvas.addEventListener('webglcontextrestored', () => renderer.resetState());
  return new Stage(renderer);
}
