import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A place for somebody who has been hired, and what opens it. */
export interface HireSlot {
  /** 1 where the number below counts: the stage that must be reached, the day of the server. */
  condition: [stage: number, day: number];
  para: [stage: number, day: number];
  /** What a tap on the closed place says, and what stands on it. */
  tip: string;
  text: string;
}

declare module "#content/tab" {
  interface Tables {
    hireSlot: Table<HireSlot>;
  }
}

const open: HireSlot = { condition: [0, 0], para: [0, 0], tip: "", text: "" };
const fromStage = (stage: number): HireSlot => ({
  condition: [1, 0],
  para: [stage, 0],
  tip: `到达第${stage}关，就多一个位子`,
  text: `第${stage}关`,
});
export default table<HireSlot>({ 1: open, 2: open, 3: fromStage(30), 4: fromStage(50), 5: fromStage(80) });
