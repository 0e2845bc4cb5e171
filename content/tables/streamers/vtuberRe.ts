import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { chatAwards } from "#content/tables/streamers/vtuberAward";
import { type Branch, type Line, talks } from "#content/talks";

/** A line of a talk; the first of talk n is row 10001 + 100 x (n - 1). */
export interface VtuberRe {
  /** What the streamer says, or else the player. */
  left?: string;
  right?: string;
  /** It goes on with a row (1), waits for an answer (2), or ends with a gift (3). */
  re: [action: 1, next: number] | [action: 2 | 3];
  /** The two answers, and the rows that follow them. */
  des1?: string;
  des2?: string;
  select1?: number;
  select2?: number;
  award?: Price[];
}

declare module "#content/tab" {
  interface Tables {
    vtuberRe: Table<VtuberRe>;
  }
}

const [GOES_ON, ASKS, ENDS] = [1, 2, 3] as const;
const said = (line: Line): Pick<VtuberRe, "left" | "right"> =>
  typeof line === "string" ? { left: line } : { right: line.me };

/** Lines that follow each other from a row on; the last one does something else. */
const inRow = (from: number, lines: readonly Line[], last: Omit<VtuberRe, "left" | "right">): [number, VtuberRe][] =>
  lines.map((line, i) => [
    from + i,
    { ...said(line), ...(i < lines.length - 1 ? { re: [GOES_ON, from + i + 1] } : last) } as VtuberRe,
  ]);

export default table<VtuberRe>(
  Object.fromEntries(
    talks.flatMap(({ opens, answers }, n) => {
      const start = 10_001 + 100 * n;
      const end = { re: [ENDS] as [3], award: chatAwards[n % 2]! };
      const [[des1, ...one], [des2, ...other]] = answers as readonly [Branch, Branch];
      const [select1, select2] = [start + opens.length, start + opens.length + one.length];
      return [
        ...inRow(start, opens, { re: [ASKS], des1, des2, select1, select2 }),
        ...inRow(select1, one, end),
        ...inRow(select2, other, end),
      ];
    }),
  ),
);
