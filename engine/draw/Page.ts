import { TextureSource } from 'pixi.js';
import type { PicturePage } from '../bundles/pictures';

const longestWait = 16_000;
/** Milliseconds without a byte until a request is given up: its connection may have died without a word. */
const longestSilence = 10_000;

/** Browsers open six connections to a server. Some stay free for scripts, and for what the game asks it. */
const mostAtOnce = 4;
let underWay = 0;
const next: (() => void)[] = [];

/** Does some work when its turn has come. */
async function inTurn<T>(work: () => Promise<T>): Promise<T> {
  if (underWay === mostAtOnce) await new Promise<void>((go) => next.push(go));
  else underWay++;
  try {
    return await work();
  } finally {
    if (next.length) next.shift()!();
    else underWay--;
  }
}

/** One file of pictures. Drawn without pixels until they are there. */
export class Page {
  readonly source: TextureSource;
  /** Bytes of the file that are here. */
  come = 0;
  private isSilent = false;
  private loading: Promise<void> | null = null;

  constructor(
    private readonly page: PicturePage,
    /** Puts the pixels into graphics memory. */
    private readonly upload: (source: TextureSource) => void,
  ) {
    const { width, height } = page;
    this.source = new TextureSource({ width, height, autoGarbageCollect: false });
  }

  load(): Promise<void> {
    return (this.loading ??= this.fetch().catch((error: unknown) => {
      this.loading = null;
      throw new Error(`A picture page can't be loaded: ${this.page.url}`, { cause: error });
    }));
  }

  private async fetch(): Promise<void> {
    const file = await inTurn(() => this.request());
    // Decoded elsewhere: an image element would hold up a frame for that.
    const pixels = await createImageBitmap(file);
    this.source.uploadMethodId = 'image';
    this.source.resource = pixels;
    this.source.update();
    this.upload(this.source);
    this.keep(file, pixels);
  }

  /** Tells meanwhile how much has come, as `fetch` can't without work for the page. */
  private request(): Promise<Blob> {
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('GET', this.page.url);
      // What the page has asked for ahead serves no request for a blob.
      request.responseType = 'arraybuffer';
      // Chromium's cache would wait for the dead connection, too, and longer than the page does.
      if (this.isSilent) request.setRequestHeader('Cache-Control', 'no-cache');
      request.onprogress = ({ loaded }) => (this.come = loaded);
      request.onload = () => {
        if (request.status < 400)
          resolve(new Blob([request.response as ArrayBuffer], { type: 'image/webp' }));
        else reject(new Error(`status ${request.status}`));
      };
      // Browsers break off what is under way when somebody presses "stop".
      request.onerror = request.onabort = () => reject(new Error('no answer'));
      let before = this.come;
      const watch = setInterval(() => {
        this.isSilent = this.come === before;
        if (this.isSilent) request.abort();
        before = this.come;
      }, longestSilence);
      request.onloadend = () => clearInterval(watch);
      request.send();
    });
  }

  /** Graphics memory may be lost, or given back: it is filled again from the file, which is smaller than the pixels. */
  private keep(file: Blob, pixels: ImageBitmap): void {
    const image = new Image();
    image.onload = () => {
      this.source.resource = image;
      pixels.close();
    };
    image.src = URL.createObjectURL(file);
  }

  /** Loads because something shows it: goes on until it succeeds. */
  async want(wait = 1000): Promise<void> {
    try {
      await this.load();
    } catch (error) {
      console.warn(error);
      setTimeout(() => void this.want(Math.min(wait * 2, longestWait)), wait);
    }
  }
}
