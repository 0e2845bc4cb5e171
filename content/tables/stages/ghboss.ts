import { attr } from "#content/attr";
import { DIAMONDS, GOLD, GUILD_COINS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import type { StageRow } from "#content/tables/stages/stage";

/** The guild's boss, whose hit points carry over from fight to fight. */
export interface GuildBossStage extends StageRow {
  lv: number;
  /** Waves beside the boss, and the wave that names the boss; rows of stageInfo. */
  wave: number[];
  boss: number[];
  /** Its hit points are the product of both. */
  xt: number;
  w: number;
  /** Hit points lost for each stack of its rage, in ten-thousandths. */
  sj: number;
  /** Heroes of a job and of a camp who get an attribute here. */
  lb1: [job: number, attribute: number, value: number][];
  lb2: [camp: number, attribute: number, value: number][];
  /** For everybody who takes part, and for the last blow. */
  reward: Price[];
  jsjl: Price[];
  /** Ranges of ranks, and what each of them gets. */
  jlmc: [first: number, last: number][];
  jlsl: Price[][];
}

declare module "#content/tab" {
  interface Tables {
    ghboss: Table<GuildBossStage>;
  }
}

/** Hit points of a boss in millions. */
const boss = (
  lv: number,
  millions: number,
  wave: number,
  prompt: number,
  job: number,
  camp: number,
): GuildBossStage => ({
  lv,
  duc: [[prompt, 0]],
  morale: lv / 5,
  wave: [40011, 40012],
  boss: [wave],
  xt: millions,
  w: 1_000_000,
  sj: 100,
  lb1: [[job, attr.damage, 200]],
  lb2: [[camp, attr.damage, 200]],
  reward: [
    [GUILD_COINS, 5 * lv],
    [GOLD, 1000 * lv],
  ],
  jsjl: [[DIAMONDS, 5 * lv]],
  jlmc: [
    [1, 1],
    [2, 2],
    [3, 3],
    [4, 10],
    [11, 50],
  ],
  jlsl: [50, 40, 30, 20, 10].map((each) => [
    [GUILD_COINS, each * lv],
    [DIAMONDS, each],
  ]),
});

export default table<GuildBossStage>({
  1: boss(20, 1, 40001, 221, 3, 1),
  2: boss(40, 5, 40002, 222, 4, 3),
  3: boss(60, 20, 40003, 223, 2, 2),
});
