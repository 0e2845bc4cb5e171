const DAY = 86_400;

/** The server's time. Tests and a development request shift it; seasons, midnights and cooldowns follow. */
export class Clock {
  /** Hears of every shift. */
  onShift: () => void = () => {};
  private offset = 0;
  /** Seconds east of Greenwich. */
  readonly timeZone = 8 * 3600;

  constructor(private readonly device: () => number = Date.now) {}

  shift(milliseconds: number): void {
    this.offset += milliseconds;
    this.onShift();
  }
  /** Milliseconds since 1970. */
  get ms(): number {
    return this.device() + this.offset;
  }
  get seconds(): number {
    return Math.floor(this.ms / 1000);
  }
  /** Number of the day, which starts at the server's midnight. */
  day(seconds = this.seconds): number {
    return Math.floor((seconds + this.timeZone) / DAY);
  }
  /** Weeks start on Monday; day 0 was a Thursday. */
  week(day: number): number {
    return Math.floor((day + 3) / 7);
  }
  /** When a day starts. */
  dayStart(day: number): number {
    return day * DAY - this.timeZone;
  }
}
