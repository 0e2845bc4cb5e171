// One line a call, stamped with the frame. Whoever wants to show or count them listens.

export type Level = "log" | "warning" | "error";
type Listener = (level: Level, text: string) => void;

/** Drawn frames since the start; the frame loop counts. */
export const frame = { count: 0, dated: false };
const listeners = new Set<Listener>();

export function onLog(f: Listener): () => void {
  listeners.add(f);
  return () => listeners.delete(f);
}

const two = (n: number) => String(n).padStart(2, "0");
function frameStamp(): string {
  const n = frame.count % 10000;
  if (!frame.dated) return String(n);
  const d = new Date();
  const time = `${two(d.getHours())}:${two(d.getMinutes())}:${two(d.getSeconds())}:${String(d.getMilliseconds()).padStart(3, "0")}`;
  return `[${String(n).padStart(4, "0")}]${time}`;
}

let stamp = frameStamp;
/** Where nothing is drawn each line begins with something else. */
export function stampBy(other: () => string): void {
  stamp = other;
}

function words(part: unknown): string {
  if (part instanceof Error) return part.stack ?? part.message;
  if (typeof part !== "object" || part === null) return String(part);
  try {
    return JSON.stringify(part);
  } catch {
    return String(part);
  }
}

function write(level: Level, to: (text: string) => void, parts: unknown[]): void {
  const text = parts.map(words).join(" ");
  to(`${stamp()} ${text}`);
  for (const f of listeners) f(level, text);
}

export const log = (...parts: unknown[]): void => write("log", console.log, parts);
export const warning = (...parts: unknown[]): void => write("warning", console.warn, parts);
export const error = (...parts: unknown[]): void => write("error", console.error, parts);

/** Runs a callback of somebody else's: its exception is logged with what was being done, and the rest goes on. */
export function guarded<A extends unknown[], R>(doing: string, f: (...args: A) => R, ...args: A): R | undefined {
  try {
    return f(...args);
  } catch (e) {
    error(doing, e);
    return undefined;
  }
}
