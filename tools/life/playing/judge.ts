import { AGAINST, type Entry } from "./Diary";
import { type Life, VISIT } from "./live";

const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];
/** The longest time without anything new: of play in the first hour, later until the same visit of the next day. */
const [FIRST, LATER] = [3 * MINUTE, DAY + VISIT];
/** When the first visit begins, and the width of a column. */
const [OPENS, WIDTH] = [8 * HOUR, 18];

interface Wait {
  before: string;
  ms: number;
}
/** The times without anything new, in the first hour of play and later. */
function waits({ diary, end, won }: Life): { first: Wait[]; later: Wait[] } {
  const first: Wait[] = [];
  const later: Wait[] = [];
  let last = { at: 0, played: 0 };
  for (const entry of diary) {
    const before = entry.what.join(", ");
    if (entry.played <= HOUR) first.push({ before, ms: entry.played - last.played });
    else later.push({ before, ms: entry.at - last.at });
    last = entry;
  }
  // What has not ended yet counts, too.
  if (!won) later.push({ before: "the end", ms: end - last.at });
  return { first, later };
}
const longest = (waits: readonly Wait[]): Wait => waits.reduce((a, b) => (b.ms > a.ms ? b : a), { before: "", ms: 0 });

/** What players would complain about. */
export function judge(lives: readonly Life[]): string[] {
  const [idle, ...others] = lives;
  const faults: string[] = [];
  for (const life of others) {
    const { first, later } = waits(life);
    for (const { before, ms } of first)
      if (ms > FIRST)
        faults.push(`${life.kind}: ${(ms / MINUTE).toFixed(1)} minutes without anything new before ${before}`);
    for (const { before, ms } of later)
      if (ms > LATER) faults.push(`${life.kind}: ${(ms / DAY).toFixed(1)} days without anything new before ${before}`);
  }
  const [glows, well] = others;
  const ahead = well!.stage > glows!.stage || (well!.won && well!.end < glows!.end);
  if (!ahead || idle!.stage > glows!.stage / 2) faults.push("what one spends does not decide");
  return faults;
}

/** "3. 18:04 x2": on the third day, after two defeats. */
function when({ at, defeats }: Entry): string {
  const time = new Date(at + OPENS).toISOString().slice(11, 16);
  return `${1 + Math.floor(at / DAY)}. ${time}${defeats ? ` x${defeats}` : ""}`;
}

/** By the day and time at which each player had it: a line for what all had together. */
function table(lives: readonly Life[]): string[] {
  const cells = new Map<string, string[]>();
  const entries = lives.flatMap(({ diary }, i) => diary.map((entry) => ({ entry, i })));
  for (const { entry, i } of entries.sort((a, b) => a.entry.at - b.entry.at))
    for (const what of entry.what) {
      if (!cells.has(what)) cells.set(what, Array(lives.length).fill(""));
      cells.get(what)![i] = when(entry);
    }
  const lines = new Map<string, string[]>();
  for (const [what, times] of cells) {
    const line = times.map((time) => time.padEnd(WIDTH)).join("");
    lines.set(line, [...(lines.get(line) ?? []), what]);
  }
  return [...lines].map(([line, what]) => line + what.join(", "));
}

/** Days on which the street brought nobody who asks for another way to fight. */
function calmDays({ diary, end }: Life): number[] {
  const lively = new Set(
    diary.flatMap(({ at, what }) => (what.some((one) => one.startsWith(AGAINST)) ? [Math.floor(at / DAY)] : [])),
  );
  const days = Array.from({ length: Math.ceil(end / DAY) }, (_, day) => day);
  return days.filter((day) => !lively.has(day)).map((day) => day + 1);
}

function summary(life: Life): string {
  const { first, later } = waits(life);
  const [a, b] = [longest(first), longest(later)];
  return (
    `${life.kind}: ${life.won ? "won all stages" : `came to stage ${life.stage}`}, the boss at level ${life.level}; ` +
    `without anything new ${(a.ms / MINUTE).toFixed(1)} minutes in the first hour, later ` +
    `${(b.ms / DAY).toFixed(1)} days before ${b.before}; ` +
    `nobody new to fight on day ${calmDays(life).join(", ") || "none"}`
  );
}

export const show = (lives: readonly Life[]): string =>
  [lives.map(({ kind }) => kind.padEnd(WIDTH)).join(""), ...table(lives), "", ...lives.map(summary)].join("\n");
