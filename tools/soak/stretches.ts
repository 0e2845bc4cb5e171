// Jerks: how long the page's thread was busy without a pause, in ms of processor time, so that a busy machine changes little.

interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  dur: number;
  /** Processor time, in microseconds like the others. */
  tdur: number;
  args: { data?: { url?: string } };
}

/** Frames, touches, answers of the server, and the collection of garbage. */
const work = new Set(["FireAnimationFrame", "EventDispatch", "TimerFire", "FunctionCall", "MajorGC", "MinorGC"]);
export const TRACED = ["devtools.timeline"];

export interface Stretch {
  ms: number;
  /** As the browser names it. */
  what: string;
}

export function stretches(trace: Buffer): Stretch[] {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const frame = traceEvents.find((e) => e.name === "FireAnimationFrame");
  const busy = traceEvents
    .filter((e) => e.pid === frame?.pid && e.tid === frame.tid && e.ph === "X" && work.has(e.name))
    .sort((a, b) => a.ts - b.ts || b.dur - a.dur);
  let end = 0;
  const outer = busy.filter((e) => {
    if (e.ts < end) return false;
    end = e.ts + e.dur;
    return !e.args.data?.url?.includes("/tools/soak/");
  });
  return outer.map(({ name, tdur }) => ({ ms: tdur / 1000, what: name }));
}
