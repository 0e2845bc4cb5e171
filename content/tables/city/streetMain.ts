import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";

/** What opens a street, a level or an event: a won stage of the main line, another street's level, a level of fans. */
export const [STAGE, STREET, FANS] = [1, 2, 3] as const;
export type CityCondition =
  | readonly [typeof STAGE, [stage: number]]
  | readonly [typeof STREET, [street: number, level: number]]
  | readonly [typeof FANS, [level: number]];

/** A street of the city. */
export interface StreetMain {
  name: string;
  desc: string;
  unlockType?: 1 | 2 | 3;
  unlock?: number[];
  /** Seconds that it takes to open, and that each level takes. */
  time: number;
  timeup: number[];
}

declare module "#content/tab" {
  interface Tables {
    streetMain: Table<StreetMain>;
  }
}

const [MINUTE, HOUR] = [60, 3600];
const timeup = [5 * MINUTE, 30 * MINUTE, 2 * HOUR, 4 * HOUR, 8 * HOUR];
const street = (name: string, desc: string, minutes: number, condition?: CityCondition): StreetMain => ({
  name,
  desc,
  unlockType: condition?.[0],
  unlock: condition && [...condition[1]],
  time: minutes * MINUTE,
  timeup,
});

export default table<StreetMain>({
  1: street("小吃街", "面条住楼上，包子一直往上搬。", 1),
  // Whoever comes to the city for the first time has won that stage.
  2: street("野餐巷", "冰棍吃完，棍子都留着盖房子。", 1, [STAGE, [firstStage + 42]]),
  3: street("汉堡街", "每一层都有人偷偷咬过一口。", 3, [STREET, [1, 3]]),
  4: street("早餐街", "天还没亮，鸡蛋就在窗口排队。", 5, [FANS, [4]]),
  5: street("甜品大道", "这里的房子不怕地震，怕夏天。", 10, [STREET, [4, 3]]),
});
