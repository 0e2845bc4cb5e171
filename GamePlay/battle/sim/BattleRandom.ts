import { randomSeed } from "./randomSeed";

/** A walk through a fixed table: the same seed and the same draws give the same numbers on every device. */
export class BattleRandom {
  private cursor = 0;

  constructor(seed?: number) {
    this.SetSeed(seed);
  }

  /** A battle without a seed is still one that can be replayed: it gets a fixed one. */
  SetSeed(seed = 1234): void {
    this.cursor = Math.floor(Math.abs(seed)) % randomSeed.length;
  }

  /** A fraction from 0 up to, but not including, 1. */
  random(): number {
    if (++this.cursor >= randomSeed.length) this.cursor = 0;
    return randomSeed[this.cursor]!;
  }

  /** A whole number from 1 to n. */
  randomN(n: number): number {
    return (1 + this.random() * n) | 0;
  }
}
