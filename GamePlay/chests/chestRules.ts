// What chests hold and what opening them brings: for the screens and for the server.
import { Setting, tab } from "#content/tab";

/** One of these things lies in a chest of that kind, with its odds in percent. */
export const contentsOf = (kind: number) => tab.chestlang[`${kind}01`]!.la;

/** What a chest turns out to hold; `luck` is evenly drawn from 0 to 1. */
export function drawn(kind: number, luck: number): readonly [item: number, count: number] {
  const contents = contentsOf(kind);
  let left = 100 * luck;
  const [item, , count] = contents.find(([, percent]) => (left -= percent) < 0) ?? contents.at(-1)!;
  return [item, count];
}

/** Of so many chests, how many one tap opens. */
export function batchOf(held: number, stageId: number): number {
  let batch = Math.min(held, 10);
  for (const [stage, least, size] of Setting[41001]) if (stageId > stage && held >= least) batch = size;
  return batch;
}

export interface Scored {
  score: number;
  /** The step that is paid next. */
  progress: number;
}
/** After the step that is due; nothing while the score does not reach it. */
export function nextStep({ score, progress }: Scored): Scored | undefined {
  const step = tab.chestObtain[progress];
  if (!step || score < step.sc) return undefined;
  return { score: score - step.sc, progress: tab.chestObtain[progress + 1] ? progress + 1 : 1 };
}
/** How many steps the score pays. */
export function stepsDue(from: Scored): number {
  let count = 0;
  for (let at = nextStep(from); at; at = nextStep(at)) count++;
  return count;
}

export interface Cup {
  level: number;
  exp: number;
}
/** The cup once more was poured in. The last one stays full. */
export function poured({ level, exp }: Cup, more: number): Cup {
  const full = tab.chestLv[level]!.exp;
  if (exp + more < full) return { level, exp: exp + more };
  return tab.chestLv[level + 1] ? poured({ level: level + 1, exp: 0 }, exp + more - full) : { level, exp: full };
}
