const DAY = 86_400;
/** Times travel as 32-bit numbers, in seconds. */
const LAST = 2 ** 31;

/** In ms. What is less is no jump: hosts correct their clocks all the time. */
const [SECOND, MINUTE] = [1000, 60_000];
/** The host's time, whose clock may jump, and back again: a jump counts once it has lasted a minute. */
export function hostTime(host = Date.now, running = () => performance.now()): () => number {
  /** How far the host is ahead of the time that only runs. */
  let ahead = host() - running();
  let jump: { to: number; since: number } | undefined;
  const isNear = (a: number, b: number) => Math.abs(a - b) < SECOND;
  return () => {
    const now = running();
    const said = host() - now;
    if (jump && isNear(said, jump.to) && now - jump.since >= MINUTE) ahead = said;
    if (isNear(said, ahead)) {
      ahead = said;
      jump = undefined;
    } else if (!jump || !isNear(said, jump.to)) jump = { to: said, since: now };
    return now + ahead;
  };
}

/** The server's time. Tests and a development request shift it; seasons, midnights and cooldowns follow. */
export class Clock {
  /** Hears of every shift. */
  onShift: () => void = () => {};
  private offset = 0;
  /** Seconds east of Greenwich. */
  readonly timeZone = 8 * 3600;

  constructor(private readonly device = hostTime()) {}

  shift(milliseconds: number): void {
    const then = (this.ms + milliseconds) / 1000;
    if (!(then >= 0 && then < LAST)) throw new Error("the clock goes from 1970 to 2038");
    this.offset += milliseconds;
    this.onShift();
  }
  /** Somebody has set it, who wants to see what happens then. */
  get isShifted(): boolean {
    return this.offset !== 0;
  }
  /** Goes on from this time, in seconds. */
  set(seconds: number): void {
    this.shift(seconds * 1000 - this.ms);
  }
  /** A clock that stands still at this time; shifting it shifts the real one. */
  stopped(seconds: number): Clock {
    const clock = new Clock(() => seconds * 1000);
    clock.shift = (by) => this.shift(by);
    return clock;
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
  /** Number of the day on which a week starts. */
  monday(week: number): number {
    return week * 7 - 3;
  }
  /** When a day starts. */
  dayStart(day: number): number {
    return day * DAY - this.timeZone;
  }

  /** "2027-03-13 19:58" or "2027-03-13", as clocks at the server show it. */
  read(text: string): number {
    const [, date, time = "00:00"] = /^(\d{4}-\d\d-\d\d)(?: (\d\d:\d\d))?$/.exec(text) ?? [];
    const seconds = Date.parse(`${date}T${time}Z`) / 1000 - this.timeZone;
    if (!Number.isFinite(seconds)) throw new Error(`"${text}" is no time; one is "2027-03-13 19:58"`);
    return seconds;
  }
}
