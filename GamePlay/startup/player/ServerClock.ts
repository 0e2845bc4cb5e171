import { platform } from "#engine/platform";

export const DAY = 86_400;

/** The server's time, from what it last said and this device's clock. All in seconds unless a name says otherwise. */
export class ServerClock {
  /** Of the server's time zone, east of Greenwich. */
  zone = 8 * 3600;
  /** In milliseconds; until the server speaks, the device's own time is as good as any. */
  private ahead = Date.now() - platform.now();

  sync(serverMilliseconds: number): void {
    this.ahead = serverMilliseconds - platform.now();
  }
  get now(): number {
    return Math.floor((platform.now() + this.ahead) / 1000);
  }
  /** The next moment at which the server's clocks show this time of day. */
  next(timeOfDay: number): number {
    const local = this.now + this.zone - timeOfDay;
    return this.now + DAY - (((local % DAY) + DAY) % DAY);
  }
  /** 1 on the opening day, one more after each midnight. */
  dayOf(openTime: number): number {
    return Math.abs(Math.ceil((this.next(0) - openTime) / DAY));
  }
}
