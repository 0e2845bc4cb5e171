import { ROUND } from "#content/places";
import { AGAINST, type Entry, STAGE } from "./Diary";
import { ledgerLines } from "./Ledger";
import { type Life, VISIT } from "./live";

const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];
/** The longest time without anything new: of play in the first hour, later until the same visit of the next day. */
const [FIRST, LATER] = [3 * MINUTE, DAY + VISIT];
/** The longest time with one task of the main line, in the first hour. */
const SAME = 15 * MINUTE;
/** The longest time that a stage of the first hundred may stop anybody: a night, and a visit in the morning. */
const STUCK = 12 * HOUR;
/** Where the first days are played: who looks on there should lose now and then. */
const [YOUNG, GROWN, DAYS] = [11, 39, 3];
/** When the first visit begins, and the width of a column. */
const [OPENS, WIDTH] = [8 * HOUR, 18];

interface Wait {
  before: string;
  ms: number;
}
const dayOf = (at: number): number => 1 + Math.floor(at / DAY);
/** The times without anything new, in the first hour of play and later. */
function waits({ diary, end }: Life): { first: Wait[]; later: Wait[] } {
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
  later.push({ before: "the end", ms: end - last.at });
  return { first, later };
}
const longest = (waits: readonly Wait[]): Wait => waits.reduce((a, b) => (b.ms > a.ms ? b : a), { before: "", ms: 0 });

/** How long each stage of the first hundred took, the longest first. */
const stops = ({ stages, end }: Life): { stage: number; ms: number }[] =>
  Object.entries(stages)
    .flatMap(([n, { from }]) =>
      Number(n) > ROUND ? [] : { stage: Number(n), ms: (stages[Number(n) + 1]?.from ?? end) - from },
    )
    .sort((a, b) => b.ms - a.ms);
const lostYoung = ({ stages }: Life): number =>
  Object.entries(stages).reduce(
    (sum, [n, { from, lost }]) => sum + (Number(n) >= YOUNG && Number(n) <= GROWN && from < DAYS * DAY ? lost : 0),
    0,
  );

/** Tasks that new players have for too long. */
export const longTasks = ({ tasks }: Life): string[] =>
  tasks.flatMap(({ what, from, to }) => (Math.min(to, HOUR) - from > SAME ? what : []));

/** What players would complain about. */
export function judge(lives: readonly Life[]): string[] {
  const [idle, ...others] = lives;
  const faults: string[] = [];
  for (const life of others) {
    const { first, later } = waits(life);
    for (const { before, ms } of first)
      if (ms > FIRST)
        faults.push(`${life.kind}: ${(ms / MINUTE).toFixed(1)} minutes without anything new before ${before}`);
    for (const what of longTasks(life)) faults.push(`${life.kind}: too long the same task, ${what}`);
    for (const { stage, ms } of stops(life))
      if (ms > STUCK) faults.push(`${life.kind}: ${(ms / HOUR).toFixed(1)} hours on stage ${stage}`);
    for (const day of emptyDays(life)) faults.push(`${life.kind}: day ${day} brought nothing but stages`);
    for (const { before, ms } of later)
      if (ms > LATER) faults.push(`${life.kind}: ${(ms / DAY).toFixed(1)} days without anything new before ${before}`);
  }
  const [glows, well] = others;
  const ahead = well!.stage > glows!.stage || (well!.won ?? Infinity) < (glows!.won ?? Infinity);
  if (!ahead || idle!.stage > glows!.stage / 2) faults.push("what one spends does not decide");
  return faults;
}

/** "3. 18:04 x2": on the third day, after two defeats. */
function when({ at, defeats }: Entry): string {
  const time = new Date(at + OPENS).toISOString().slice(11, 16);
  return `${dayOf(at)}. ${time}${defeats ? ` x${defeats}` : ""}`;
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

/** Those on which nothing of the kind came. */
function daysWithout({ diary, end }: Life, isMeant: (what: string) => boolean): number[] {
  const known = new Set(diary.flatMap(({ at, what }) => (what.some(isMeant) ? dayOf(at) : [])));
  const days = Array.from({ length: Math.ceil(end / DAY) }, (_, day) => day + 1);
  return days.filter((day) => !known.has(day));
}
/** Nobody asked for another way to fight. */
const calmDays = (life: Life): number[] => daysWithout(life, (what) => what.startsWith(AGAINST));
/** The street went on, and that was all. */
const emptyDays = (life: Life): number[] => daysWithout(life, (what) => !what.startsWith(STAGE));

const list = (counts: { [what: string]: number }): string =>
  Object.entries(counts)
    .map((pair) => pair.join(" "))
    .join(", ") || "none";
function summary(life: Life): string {
  const { kind, won, stage, level, lit, arrivals, refused } = life;
  const { first, later } = waits(life);
  const [a, b] = [longest(first), longest(later)];
  const [stop] = stops(life);
  return [
    `${kind}: ${won ? `won stage 100 on day ${dayOf(won)}, ` : ""}came to stage ${stage}, the boss at level ${level}`,
    `  without anything new: ${(a.ms / MINUTE).toFixed(1)} minutes in the first hour, later ${(b.ms / DAY).toFixed(1)} days before ${b.before}`,
    `  fights lost on stages ${YOUNG} to ${GROWN} in the first ${DAYS} days: ${lostYoung(life)}; longest on stage ${stop!.stage}, ${(stop!.ms / HOUR).toFixed(1)} hours`,
    `  nobody new to fight on day ${calmDays(life).join(", ") || "none"}`,
    `  red dots on arrival, day by day: ${arrivals.join(", ")}`,
    `  red dots that stay after a round, by days: ${list(lit)}`,
    `  what the server refused: ${list(refused)}`,
    ...ledgerLines(life.amounts),
  ].join("\n");
}

export const show = (lives: readonly Life[]): string =>
  [lives.map(({ kind }) => kind.padEnd(WIDTH)).join(""), ...table(lives), "", ...lives.map(summary)].join("\n");
