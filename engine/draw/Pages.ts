/*
 * Keeps one `Page` for each file's url and one `Texture` for each picture, so that pictures of the
 * same file share its source. Loading starts in two ways: `hold` waits for the page and passes a
 * failure on, while `texture` answers at once and leaves the page to try until its pixels come.
 */
import { Rectangle, Texture, type TextureSource, type WebGLRenderer } from 'pixi.js';
import type { PageStore } from '../bundles/PageStore';
import { pictures, type Picture, type PicturePage } from '../bundles/pictures';
import { Page } from './Page';

/** The textures of all pictures. */
export class Pages implements PageStore {
  private readonly pages = new Map<string, Page>();
  private readonly textures = new Map<Picture, Texture>();

  constructor(private readonly renderer: WebGLRenderer) {}

  async hold(file: string): Promise<void> {
    const known = pictures.page(file);
    if (!known) throw new Error(`The picture index has no page ${file}`);
    const page = this.page(known);
    await page.load();
    // A page loads once, so after `release` the call above brings no pixels back to graphics
    // memory; this one does.
    this.upload(page.source);
  }

  /** Frees the graphics memory. What shows the page all the same brings it back from the decoded file. */
  release(file: string): void {
    const known = pictures.page(file);
    // Looks the page up without making one: a page never asked for has nothing to free.
    if (known) this.pages.get(known.url)?.source.unload();
  }

  progress(file: string): { come: number; size: number } {
    const known = pictures.page(file);
    // Asking starts no request. An unknown page, or one without a size, counts as 0 of 0, so
    // beware of dividing.
    return known?.bytes ? { come: this.page(known).come, size: known.bytes } : { come: 0, size: 0 };
  }

  texture(picture: Picture): Texture {
    let texture = this.textures.get(picture);
    if (!texture) {
      const page = this.page(picture.page);
      void page.want();
      const { x, y, w, h } = picture;
      texture = new Texture({ source: page.source, frame: new Rectangle(x, y, w, h) });
      this.textures.set(picture, texture);
    }
    return texture;
  }

  private page(known: PicturePage): Page {
    let page = this.pages.get(known.url);
    if (!page) this.pages.set(known.url, (page = new Page(known, this.upload)));
    return page;
  }

  /**
   * An arrow function, as pages call it without this object.
   */
  private readonly upload = (source: TextureSource): void => this.renderer.texture.initSource(source);
}
