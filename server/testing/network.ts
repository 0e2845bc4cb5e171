// A network in which time passes only when a test says so: the same seed gives the same delays, cuts and late arrivals.
import type { Socket } from "#engine/platform";
import type { Line, Listener } from "../Feature";

interface Event {
  at: number;
  order: number;
  run: () => void;
}

/** Numbers from 0 to 1 that depend on the seed alone. */
export function randomFrom(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

export class Network {
  now = 0;
  /** How often a message finds the line cut, 0 to 1. */
  cuts = 0;
  /** The server refuses connections while it is down. */
  accept: ((line: Line, url: string) => Listener) | undefined;
  private events: Event[] = [];
  /** Cuts each line that the server has. */
  private readonly lines = new Set<() => void>();
  private count = 0;

  constructor(readonly random: () => number) {}

  after(ms: number, run: () => void): void {
    this.events.push({ at: this.now + ms, order: this.count++, run });
  }
  /** Runs all that happens until then. */
  pass(ms: number): void {
    const until = this.now + ms;
    for (;;) {
      const next = this.events.reduce<Event | undefined>(
        (first, e) =>
          e.at <= until && (!first || e.at < first.at || (e.at === first.at && e.order < first.order)) ? e : first,
        undefined,
      );
      if (!next) break;
      this.events = this.events.filter((e) => e !== next);
      this.now = Math.max(this.now, next.at);
      next.run();
    }
    this.now = until;
  }

  /** The server is gone from one moment to the next. */
  crash(): void {
    this.accept = undefined;
    for (const cut of this.lines) cut();
    this.lines.clear();
  }

  /** A client's socket. What it sent before a cut may still arrive, even after its next socket has been opened. */
  readonly connect = (url = ""): Socket => {
    const socket: Socket = { send: () => {}, close: () => {} };
    const delay = () => 5 + this.random() ** 3 * 2000;
    /** In order: nothing overtakes what went before it. */
    const lane = () => {
      let last = 0;
      return (run: () => void) => {
        last = Math.max(last, this.now + delay());
        this.after(last - this.now, run);
      };
    };
    const [up, down] = [lane(), lane()];
    let here = true;
    let there = true;
    let session: Listener | undefined;
    const drop = () => {
      if (!here) return;
      here = false;
      this.after(0, () => socket.onclose?.(1006));
      up(hangUp);
    };
    const hangUp = () => {
      if (there) session?.left();
      there = false;
    };
    const unlucky = () => this.random() < this.cuts;
    socket.close = () => {
      here = false;
      up(hangUp);
    };
    socket.send = (bytes) => {
      if (!here) return;
      if (unlucky() && this.random() < 0.5) return drop();
      up(() => there && session?.receive(bytes));
      if (unlucky()) drop();
    };
    up(() => {
      this.lines.add(() => {
        there = false;
        down(drop);
      });
      const line: Line = {
        send: (bytes) => {
          if (unlucky()) drop();
          down(() => here && socket.onmessage?.(bytes));
        },
        close: () => {
          there = false;
          down(drop);
        },
      };
      // Before all that is said at once.
      down(() => here && (session ? socket.onopen?.() : drop()));
      session = this.accept?.(line, url);
    });
    return socket;
  };
}
