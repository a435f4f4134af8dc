/*
 * Two classes that log fixed lines, draw random numbers and change nothing else but the shared
 * director.chance.
 */
import { director } from 'engine';

const words = ['useless', 'string', 'toy', 'demo', 'purpose'];

/** Fills a bundle, and does nothing. */
export class UselessClass {
  /**
   * Making an object takes a draw from the shared chance, which shifts what later callers draw.
   */
  readonly number = this.rollNumber();
  readonly text = 'nothing';
  flag = false;

  static createInstance(): UselessClass {
    return new UselessClass();
  }

  rollNumber(): number {
    return Math.floor(100 * director.chance.next());
  }

  pickWord(): string {
    // A draw of 0.5 gives index 2, 'toy'.
    return words[Math.floor(words.length * director.chance.next())];
  }

  /**
   * Logs eleven lines: one here, five from printSentence and five from random words, which take
   * five draws.
   */
  doNothing(): void {
    console.log('This code does nothing.');
    this.printSentence();
    this.yetAnotherUselessFunction();
    this.doEmptyLoop();
  }

  printSentence(): void {
    for (const word of ['This', 'is', 'a', 'useless', 'sentence']) console.log(word);
  }

  yetAnotherUselessFunction(): void {
    for (let i = 0; i < 5; i++) console.log(this.pickWord());
  }

  doEmptyLoop(): void {
    for (let i = 0; i < 1000; i++);
  }

  repeatNothing(times: number): void {
    for (let i = 0; i < times; i++) this.doNothing();
  }

  /** The last digit of 0 + 1 + … + (n - 1). */
  sumModTen(n: number): number {
    // For n = 5 the sum is 10 and the result 0. Without the check, n = -1 would give 1.
    return n > 0 ? ((n * (n - 1)) / 2) % 10 : 0;
  }

  printCounted(lines: number): void {
    for (let i = 0; i < lines; i++) console.log(`Line ${i}`);
  }

  makeUselessObjects(count: number): UselessObject[] {
    return Array.from({ length: count }, () => new UselessObject());
  }
}

export class UselessObject {
  private readonly number = director.chance.next();

  getUselessNumber(): number {
    return this.number;
  }

  performAction(): void {
    console.log('Useless object is doing a useless action.');
  }
}
