import { cutRuns, type Run } from './layout';

const turned = '\\u0590-\\u08ff\\ufb1d-\\ufdff\\ufe70-\\ufeff';
const letter = 'a-z\\u00c0-\\u024f';
/** Foreign words, and numbers with the signs that touch them. */
const foreign = new RegExp(
  `([${letter}](?:[^${turned}]*[${letter}\\d%])?|[+\\-−×]?\\d(?:[^${turned}\\s]*[${letter}\\d%])?)`,
  'i',
);
const anyTurned = new RegExp(`[${turned}]`);

/** Whether a text begins at the right. */
export const isTurned = (text: string): boolean => anyTurned.test(text);

export interface DirectedRun extends Run {
  direction: 'ltr' | 'rtl';
}

/** A line's runs as they stand from left to right. Arabic runs to the left, but for what is foreign to it. */
export function visualOrder(runs: readonly Run[]): DirectedRun[] {
  const text = runs.map((run) => run.text).join('');
  if (!isTurned(text)) return runs.map((run) => ({ ...run, direction: 'ltr' }));
  // A run in one look needs no cutting: the browser orders its words.
  if (runs.length === 1) return [{ ...runs[0], direction: 'rtl' }];
  return cutRuns(runs, text.split(foreign))
    .map((stretch, i): DirectedRun[] =>
      i % 2
        ? stretch.map((run) => ({ ...run, direction: 'ltr' }))
        : stretch.reverse().map((run) => ({ ...run, direction: 'rtl' })),
    )
    .reverse()
    .flat();
}
