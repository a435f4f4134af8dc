import type { Size } from '../math/Vec';

/** Where a picture lies on its page, in the page's pixels. */
export interface PictureEntry {
  page: number;
  x: number;
  y: number;
  w: number;
  h: number;
  /** For a trimmed picture: its whole size, and where the kept part begins, from the top left. */
  ox?: number;
  oy?: number;
  sw?: number;
  sh?: number;
  /** Nine-slice insets in units: left, top, right, bottom. */
  insets?: [number, number, number, number];
  additive?: true;
  /** Units per pixel. */
  scale?: number;
}

/** What the build writes beside the pages. */
export interface PictureIndex {
  pictures: Record<string, PictureEntry>;
  pages: { file: string; width: number; height: number; bytes?: number }[];
}

/** A file that many pictures share. */
export interface PicturePage extends Size {
  url: string;
  /** Of the file, where it is known. */
  bytes?: number;
}

/** Its size is in units of the design canvas. */
export interface Picture extends Size, Omit<PictureEntry, 'page'> {
  name: string;
  page: PicturePage;
}

/** All pictures by name ("<Bundle>/<path>"): their sizes are known before, and without, their pixels. */
class Pictures {
  private readonly byName = new Map<string, Picture>();
  private readonly pages = new Map<string, PicturePage>();

  addIndex(index: PictureIndex, baseUrl = ''): void {
    const pages = index.pages.map(({ file, ...page }) => ({ url: baseUrl + file, ...page }));
    for (const [i, page] of pages.entries()) this.pages.set(index.pages[i].file, page);
    for (const [name, entry] of Object.entries(index.pictures)) {
      const scale = entry.scale ?? 1;
      this.byName.set(name, {
        ...entry,
        name,
        page: pages[entry.page],
        width: (entry.sw ?? entry.w) * scale,
        height: (entry.sh ?? entry.h) * scale,
      });
    }
  }

  find(name: string): Picture | undefined {
    return this.byName.get(name);
  }

  /** All names, or those that begin with a text. */
  names(beginning = ''): string[] {
    return [...this.byName.keys()].filter((name) => name.startsWith(beginning));
  }

  /** A page by its file's name in the index. */
  page(file: string): PicturePage | undefined {
    return this.pages.get(file);
  }

  /** The files of the pages on which these pictures lie. */
  pagesOf(names: Iterable<string>): string[] {
    const urls = new Set([...names].map((name) => this.byName.get(name)?.page.url));
    return [...this.pages].filter(([, page]) => urls.has(page.url)).map(([file]) => file);
  }
}

export const pictures = new Pictures();
