/** For so many seconds a great boss hangs in the air before it goes up, the last one longest; `name` is its end's. */
export const agonyOf = (name: string): number => (name === 'dieBoss7' ? 3.6 : 1.8);
