// The parts of a tween. Each takes what time it needs of a frame and leaves the rest to the next.

export interface Step {
  /** Runs when its turn comes, each time. */
  begin(): void;
  /** Goes on by dt seconds; gives what its end leaves of them, or less than 0 while it runs. */
  go(dt: number): number;
}

/** Runs `set` with 0 to 1 over some seconds. */
export class Timed implements Step {
  private time = 0;
  constructor(
    private readonly seconds: number,
    private readonly set?: (t: number) => void,
    private readonly before?: () => void,
  ) {}
  begin(): void {
    this.time = 0;
    this.before?.();
  }
  go(dt: number): number {
    this.time += dt;
    const left = this.time - this.seconds;
    this.set?.(left >= 0 ? 1 : this.time / this.seconds);
    return left;
  }
}

/** One after another, all of them some times over. */
export class Sequence implements Step {
  private at = 0;
  private round = 0;
  constructor(
    private readonly steps: readonly Step[],
    /** What a step calls may end the whole. */
    private readonly ended: () => boolean,
    private readonly times = 1,
  ) {}

  begin(): void {
    this.at = this.round = 0;
    this.steps[0]?.begin();
  }
  go(dt: number): number {
    if (!this.steps.length) return dt;
    let left = dt;
    let before = Number.POSITIVE_INFINITY;
    for (;;) {
      if (this.ended()) return -1;
      left = this.steps[this.at]!.go(left);
      if (left < 0) return -1;
      if (++this.at === this.steps.length) {
        this.at = 0;
        if (++this.round >= this.times) return left;
        // Rounds that take no time must not keep the frame for ever.
        if (left === before) return -1;
        before = left;
      }
      this.steps[this.at]!.begin();
    }
  }
}

/** All at once; over when the last is. */
export class Together implements Step {
  private readonly ended: boolean[] = [];
  constructor(private readonly steps: readonly Step[]) {}

  begin(): void {
    this.steps.forEach((step, i) => {
      this.ended[i] = false;
      step.begin();
    });
  }
  go(dt: number): number {
    let least = dt;
    this.steps.forEach((step, i) => {
      if (this.ended[i]) return;
      const left = step.go(dt);
      this.ended[i] = left >= 0;
      least = Math.min(least, left);
    });
    return least;
  }
}
