import { DOMAdapter, extensions, GraphicsContextSystem, GraphicsPipe, WebGLRenderer } from 'pixi.js';
import { PieceBatcher } from './PieceBatcher';
import { PiecePipe } from './PiecePipe';
import { Stage } from './Stage';

const background = 0x081126;

/** Makes the output that draws the scene on a canvas. */
export async function openStage(canvas: HTMLCanvasElement): Promise<Stage> {
  extensions.add(GraphicsPipe, GraphicsContextSystem, PiecePipe, PieceBatcher);
  const renderer = new WebGLRenderer();
  const context = canvas.getContext('webgl2', { alpha: false, antialias: false, stencil: true });
  // To learn what the device can do, the library would open a second context, which takes phones long.
  const adapter = DOMAdapter.get();
  if (context) DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => context }) as never });
  await renderer.init({ canvas, context, background, autoDensity: true, manageImports: false });
  DOMAdapter.set(adapter);
  // By itself, the library takes its textures beyond the 16th to be still in their places.
  canvas.addEventListener('webglcontextrestored', () => renderer.resetState());
  return new Stage(renderer);
}
