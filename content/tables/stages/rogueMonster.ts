import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Encounters of the exploration. */
export interface RogueStage extends StageRow {
  name: string;
}

declare module "#content/tab" {
  interface Tables {
    rogueMonster: Table<RogueStage>;
  }
}

const names = ["隔壁面馆", "对街奶茶店", "连锁超市", "网红书店", "神秘的二楼"];

export default table<RogueStage>(each(1, 15, (n) => ({ name: names[(n - 1) % 5]!, morale: 0.6 + 0.1 * n })));
