import { DIAMONDS, MEDALS } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage, places } from "#content/tables/stages/stage";

/** Ten stages of the main line that belong together. */
export interface Chapter {
  name: string;
  stage1: number;
  stage2: number;
  /** For clearing it. */
  Re: Price[];
}

declare module "#content/tab" {
  interface Tables {
    chapter: Table<Chapter>;
  }
}

export default table<Chapter>(
  each(1, places.length, (chapter) => ({
    name: places[chapter - 1]!,
    stage1: firstStage + (chapter - 1) * 10,
    stage2: firstStage + chapter * 10 - 1,
    Re: [
      [DIAMONDS, 50 * chapter],
      [MEDALS, 20 * chapter],
    ],
  })),
);
