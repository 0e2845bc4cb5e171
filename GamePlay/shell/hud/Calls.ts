import type { Ticker } from "../ticker/Ticker";

export interface Call {
  /** Who calls. */
  title: string;
  text: string;
  open(): void;
}
/** Seconds after which the same words are heard again. */
const AGAIN = 60;

/** What calls the player, from doors and tabs: each says it once in a while, on the street's line. */
export class Calls {
  private readonly said = new Map<string, number>();
  private seconds = 0;

  constructor(private readonly line: Ticker) {}

  /** Every second, with all who call now. */
  hear(calls: readonly Call[], kind: "call" | "pace" = "call"): void {
    for (const call of calls) {
      const last = this.said.get(call.text);
      if (last !== undefined && this.seconds < last + AGAIN) continue;
      this.said.set(call.text, this.seconds);
      this.line.tell({ kind, ...call });
    }
  }
  everySecond(): void {
    this.seconds++;
  }
}
