/** A picture written as code. The build bakes it and packs it with its sheet. */
export interface Drawing {
  /** Path in its bundle: the game knows it as "<Bundle>/<name>". */
  name: string;
  /** Size in units of the design canvas. */
  width: number;
  height: number;
  /** The SVG elements, on a canvas of `width` by `height` with y down; definitions included. */
  svg: () => string;
  /** Nine-slice insets from the picture's own edges: left, top, right, bottom. */
  insets?: [number, number, number, number];
  /** Drawn additively by the game. */
  additive?: boolean;
  /** Baked pixels per unit, when 1 is not right: less for soft backgrounds, more for what is shown enlarged. */
  density?: number;
}

/** Pictures that show together and so are packed together. */
export interface Sheet {
  name: string;
  drawings: readonly Drawing[];
  /** Each picture in a file of its own, as for background tiles. */
  alone?: boolean;
  /** Of the files, up to 100. What passes by quickly can do with less. */
  quality?: number;
}
