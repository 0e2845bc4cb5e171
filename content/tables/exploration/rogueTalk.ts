import { encounters } from "#content/encounters";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstLine } from "#content/tables/exploration/rogueEvent";

/** A line of a talk. */
export interface Talk {
  id: number;
  des: string;
  /** 1 goes on with another line, 2 asks for an answer, 3 is the end and does this (a row of roguescript). */
  result: [kind: 1 | 2 | 3, next: number];
  /** Up to 17 answers, and the lines that they lead to: des1 and select1, des2 and select2 … */
  [answer: `des${number}`]: string;
  [next: `select${number}`]: number;
}

declare module "#content/tab" {
  interface Tables {
    rogueTalk: Table<Talk>;
  }
}

type Answers = (typeof encounters)[number]["answers"];

/** The lines of one encounter, numbered as they are written down. */
function talkOf(n: number): { [id: number]: Omit<Talk, "id"> } {
  const { said, answers } = encounters[n - 1]!;
  const lines: { [id: number]: Omit<Talk, "id"> } = {};
  let last = firstLine(n) - 1;
  const question = (des: string, answers: Answers): number => {
    const id = ++last;
    lines[id] = { des, result: [2, 0] };
    for (const [i, [answer, [text, then]]] of answers.entries()) {
      lines[id][`des${i + 1}`] = answer;
      lines[id][`select${i + 1}`] = typeof then === "number" ? end(text, then) : question(text, then);
    }
    return id;
  };
  const end = (des: string, script: number): number => {
    lines[++last] = { des, result: [3, script] };
    return last;
  };
  for (const des of said.slice(0, -1)) {
    const id = ++last;
    lines[id] = { des, result: [1, id + 1] };
  }
  question(said.at(-1)!, answers);
  return lines;
}

export default table<Talk>(withId<Talk>(Object.assign({}, ...encounters.map((_, i) => talkOf(i + 1)))));
