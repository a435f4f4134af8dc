import { TextureSource } from 'pixi.js';
import type { PicturePage } from '../bundles/pictures';

const longestWait = 16_000;

/** One file of pictures. Drawn without pixels until they are there. */
export class Page {
  readonly source: TextureSource;
  private readonly image = new Image();
  private loading: Promise<void> | null = null;

  constructor(private readonly page: PicturePage) {
    const { width, height } = page;
    this.source = new TextureSource({ width, height, autoGarbageCollect: false });
  }

  load(): Promise<void> {
    return (this.loading ??= this.fetch().catch((error: unknown) => {
      this.loading = null;
      throw error;
    }));
  }

  private async fetch(): Promise<void> {
    this.image.crossOrigin = 'anonymous';
    this.image.src = this.page.url;
    try {
      await this.image.decode();
    } catch {
      this.image.removeAttribute('src');
      throw new Error(`A picture page can't be loaded: ${this.page.url}`);
    }
    this.source.resource = this.image;
    this.source.uploadMethodId = 'image';
    this.source.update();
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
