/**
 * Turns a share of the time into a share of the way, picked by name. Only the way in of each
 * family is written out; the loop at the end derives the other two from it when the module loads.
 */
export type Easing = (t: number) => number;

const overshoot = 1.70158;

const power =
  (n: number): Easing =>
  (t) =>
    t ** n;

const bounceOut: Easing = (t) => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};

/** The way in of each family; the ways out and through follow from it. */
const ways = {
  quad: power(2),
  cubic: power(3),
  quart: power(4),
  quint: power(5),
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  expo: (t: number) => (t <= 0 ? 0 : 2 ** (10 * t - 10)),
  circ: (t: number) => 1 - Math.sqrt(1 - t * t),
  back: (t: number) => t * t * ((overshoot + 1) * t - overshoot),
  elastic: (t: number) =>
    t <= 0 || t >= 1 ? t : -(2 ** (10 * t - 10)) * Math.sin(((t * 10 - 10.75) * 2 * Math.PI) / 3),
  bounce: (t: number) => 1 - bounceOut(1 - t),
};

export type EasingName = 'linear' | 'step' | `${keyof typeof ways}${'In' | 'Out' | 'InOut'}`;

/**
 * The cast covers names that are still missing here; the loop below fills them in.
 */
export const easings = { linear: (t) => t, step: (t) => (t < 1 ? 0 : 1) } as Record<EasingName, Easing>;

for (const [name, into] of Object.entries(ways) as [keyof typeof ways, Easing][]) {
  easings[`${name}In`] = into;
  easings[`${name}Out`] = (t) => 1 - into(1 - t);
  // Two half-size copies meet at 0.5: quadInOut at 0.25 gives 0.5 ** 2 / 2 = 0.125.
  easings[`${name}InOut`] = (t) => (t < 0.5 ? into(2 * t) / 2 : 1 - into(2 - 2 * t) / 2);
}
