/** Keeps picture pages in memory, for whoever draws. Pages go by their file's name in the picture index. */
export interface PageStore {
  /** Resolves when the page can be drawn; rejects when it can't be had. */
  hold(page: string): Promise<void>;
  /** Nobody holds the page any more. */
  release(page: string): void;
  /** How many bytes of the page's file have come, and how many it has. */
  progress?(page: string): { come: number; size: number };
}

/** Set by the drawing side; without one, pages are left out of account. */
export const pageStore: { current: PageStore | null } = { current: null };

/** Pages that were waited for in vain. */
export const late = new Set<string>();

const users = new Map<string, number>();

/** Holds a page for one more user. */
export async function holdPage(page: string): Promise<void> {
  users.set(page, (users.get(page) ?? 0) + 1);
  try {
    await pageStore.current?.hold(page);
  } catch (error) {
    releasePage(page);
    throw error;
  }
}

export function releasePage(page: string): void {
  const left = (users.get(page) ?? 0) - 1;
  if (left > 0) users.set(page, left);
  else if (users.delete(page)) pageStore.current?.release(page);
}

/**
 * How much of some pages has come since they were first looked at. What was there by then doesn't count, nor what nobody
 * waits for any more.
 */
export class PageProgress {
  private readonly before = new Map<string, number>();

  /** Bytes that have come, and all that were missing. */
  of(pages: Iterable<string>): { come: number; missing: number } {
    const sum = { come: 0, missing: 0 };
    for (const page of pages) {
      if (late.has(page)) continue;
      const { come, size } = pageStore.current?.progress?.(page) ?? { come: 0, size: 0 };
      if (!this.before.has(page)) this.before.set(page, come);
      const before = this.before.get(page)!;
      sum.come += come - before;
      sum.missing += size - before;
    }
    return sum;
  }
}
