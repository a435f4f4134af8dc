/** A decimal fraction as whole numbers: it is `num` / `times`. */
interface Scaled {
  times: number;
  num: number;
}

type Kind = 'add' | 'subtract' | 'multiply' | 'divide';

/** Arithmetic without the errors of binary fractions. The number of digits changes nothing. Nothing uses it yet. */
export class floatObj {
  static isInteger(x: number): boolean {
    return Math.floor(x) === x;
  }

  static toInteger(x: number): Scaled {
    if (this.isInteger(x)) return { times: 1, num: x };
    // Ten to the number of digits after the point: 0.25 gives 100.
    const times = 10 ** (String(x).split('.')[1]?.length ?? 0);
    // Rounding mends what the product itself gets wrong: 0.29 * 100 is 28.999999999999996, and 29
    // is wanted.
    return { times, num: Math.round(x * times) };
  }

  static operation(a: number, b: number, _digits: number, kind: Kind): number {
    const { num: first, times: timesA } = this.toInteger(a);
    const { num: second, times: timesB } = this.toInteger(b);
    if (kind === 'multiply') return (first * second) / (timesA * timesB);
    // The scales change places: 1.5 / 0.25 is 15 / 25 times 100 / 10, so 6. A divisor of zero
    // gives Infinity or NaN and throws nothing.
    if (kind === 'divide') return (first / second) * (timesB / timesA);
    // Both go to the finer scale before they meet: 0.1 + 0.25 becomes 10 + 25 over 100, so 0.35.
    const times = Math.max(timesA, timesB);
    const [x, y] = [first * (times / timesA), second * (times / timesB)];
    return (kind === 'add' ? x + y : x - y) / times;
  }

  static add(a: number, b: number, digits = 2): number {
    return this.operation(a, b, digits, 'add');
  }
  static sub(a: number, b: number, digits = 2): number {
    return this.operation(a, b, digits, 'subtract');
  }
  static mul(a: number, b: number, digits = 2): number {
    return this.operation(a, b, digits, 'multiply');
  }
  static div(a: number, b: number, digits = 2): number {
    return this.operation(a, b, digits, 'divide');
  }
}
