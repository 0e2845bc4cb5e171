import { DIAMONDS, MEDALS } from "#content/items";
import { placeName, ROUND, STAGES } from "#content/places";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage } from "#content/tables/stages/stage";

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

/** Each place brings more than the one before; after the last it stays at that. */
const worth = (chapter: number) => Math.min(chapter, ROUND / 10);

export default table<Chapter>(
  each(1, STAGES / 10, (chapter) => ({
    name: placeName(10 * chapter),
    stage1: firstStage + (chapter - 1) * 10,
    stage2: firstStage + chapter * 10 - 1,
    Re: [
      [DIAMONDS, 15 * worth(chapter)],
      [MEDALS, 20 * worth(chapter)],
    ],
  })),
);
