import { TextureSource } from 'pixi.js';
import type { PicturePage } from '../bundles/pictures';

const longestWait = 16_000;

/** One file of pictures. Drawn without pixels until they are there. */
export class Page {
  readonly source: TextureSource;
  /** Bytes of the file that are here. */
  come = 0;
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
    const answer = await fetch(this.page.url);
    if (!answer.ok) throw new Error(`status ${answer.status}`);
    const file = await this.read(answer);
    // Decoded elsewhere: an image element would hold up a frame for that.
    const pixels = await createImageBitmap(file);
    this.source.uploadMethodId = 'image';
    this.source.resource = pixels;
    this.source.update();
    this.upload(this.source);
    this.keep(file, pixels);
  }

  private async read(answer: Response): Promise<Blob> {
    this.come = 0;
    const parts: BlobPart[] = [];
    const reader = answer.body!.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      this.come += part.value.length;
    }
    return new Blob(parts, { type: 'image/webp' });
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
