// Plays the same moving sprites twice: as nodes of the game, and as bare objects of the drawing library.
import { Component, director, node, pictures, screen, sprite } from 'engine';
import { openStage } from 'engine/draw/openStage';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';

const count = 3000;
const width = 540;
const height = 960;
const size = 24;
const warmUp = 40;
const rounds = 20;
const framesInRound = 10;

/** Where a sprite is at a moment: the same for both. */
const xAt = (i: number, time: number) => Math.sin(i + time) * 0.45 * width;
/**
 * Both are measured from the middle of the picture: x stays within 243 of it, y within 432.
 */
const yAt = (i: number, time: number) => Math.cos(i * 1.7 + time * 0.9) * 0.45 * height;

function picture(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = size;
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = 'orange';
  // An angle of 7 is more than a full turn of about 6.28, so the circle closes.
  pen.arc(size / 2, size / 2, size / 2, 0, 7);
  pen.fill();
  return canvas;
}

class Mover extends Component {
  private time = 0;

  constructor(private readonly i: number) {
    super();
  }

  override update(dt: number): void {
    // Each mover adds up its own time from the steps, as the bare frame does with its single
    // clock, so both play the same path.
    this.time += dt;
    this.node.setPosition(xAt(this.i, this.time), yAt(this.i, this.time));
  }
}

type Frame = () => void;

async function nodes(): Promise<[Frame, WebGL2RenderingContext]> {
  const url = picture().toDataURL();
  pictures.addIndex({
    pages: [{ file: url, width: size, height: size }],
    pictures: { dot: { page: 0, x: 0, y: 0, w: size, h: size } },
  });
  const canvas = document.createElement('canvas');
  const stage = await openStage(canvas);
  // The page is awaited here, before any frame is measured, so that loading it is no part of the
  // times.
  await stage.pages.hold(url);
  screen.resize(width, height);
  Object.assign(screen, { scale: 1 });
  stage.resize(1);
  director.output = stage;
  const sprites = Array.from({ length: count }, (_, i) =>
    sprite('dot', { picture: 'dot', with: [new Mover(i)] }),
  );
  director.run(node('root', {}, sprites));
  // A canvas gives back the context it already has when asked for the same kind, so this is the
  // one that is drawn with.
  return [() => director.step(1 / 60), canvas.getContext('webgl2')!];
}

async function bare(): Promise<[Frame, WebGL2RenderingContext]> {
  const canvas = document.createElement('canvas');
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, width, height, manageImports: false });
  const texture = Texture.from(picture());
  // Puts the origin at (270, 480), the middle, from which the positions are measured.
  const container = new Container({ x: width / 2, y: height / 2 });
  const sprites = Array.from({ length: count }, () => new Sprite({ texture, anchor: 0.5 }));
  container.addChild(...sprites);
  let time = 0;
  const frame = () => {
    time += 1 / 60;
    // In Pixi y grows downwards, hence the minus: 100 up is -100 here.
    for (let i = 0; i < count; i++) sprites[i].position.set(xAt(i, time), -yAt(i, time));
    renderer.render({ container });
  };
  return [frame, canvas.getContext('webgl2')!];
}

/** Milliseconds that a frame takes: its script, and all of it until the pixels are there. */
class Times {
  private readonly script: number[] = [];
  private readonly whole: number[] = [];

  constructor(
    private readonly frame: Frame,
    private readonly gl: WebGL2RenderingContext,
  ) {}

  play(frames: number): void {
    const pixel = new Uint8Array(4);
    for (let i = 0; i < frames; i++) {
      const start = performance.now();
      this.frame();
      this.script.push(performance.now() - start);
      // Drawing commands only queue up. Reading a pixel back waits until they are done, so the
      // second time includes the drawing and the first does not.
      this.gl.readPixels(0, 0, 1, 1, this.gl.RGBA, this.gl.UNSIGNED_BYTE, pixel);
      this.whole.push(performance.now() - start);
    }
  }

  forget(): void {
    this.script.length = this.whole.length = 0;
  }

  get medians() {
    // Sorts the lists in place, so the order of the frames is lost; it is asked for once all have
    // been played.
    return { script: median(this.script), whole: median(this.whole) };
  }
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

async function compare() {
  const both = [new Times(...(await nodes())), new Times(...(await bare()))];
  for (const times of both) {
    times.play(warmUp);
    times.forget();
  }
  // Taking turns every ten frames lets a slow spell of the machine fall on both. Each ends up with
  // 200 frames.
  for (let i = 0; i < rounds; i++) for (const times of both) times.play(framesInRound);
  return { nodes: both[0].medians, bare: both[1].medians };
}

// Puts the promise on the window, not the figures: whoever reads it has to await it.
Object.assign(window, { result: compare() });
