import type { Node } from 'engine';

/** One page of the gallery. */
export interface Section {
  title: string;
  /** Makes what it shows, around the middle of the screen: all, or the one of its names that was chosen. */
  create: (name?: string) => Node | Promise<Node>;
  /** What it shows, for whoever looks for a name. */
  names?: readonly string[];
}

export const section = (title: string, create: Section['create'], names?: readonly string[]): Section => ({
  title,
  create,
  names,
});
