import type { Node } from 'engine';

/** One page of the gallery. */
export interface Section {
  title: string;
  /** Makes what it shows, around the middle of the screen. */
  create: () => Node | Promise<Node>;
}

export const section = (title: string, create: Section['create']): Section => ({ title, create });
