export const colors = {
  large: 0x42c8f2,
  /** Of large targets, the combo and the points that fly up. */
  highlight: 0xffc64b,
  orange: 0xff8a2a,
  red: 0xcf4657,
  /** Behind the health bar. */
  empty: 0x344366,
};
