import { attr } from "#content/attr";
import { DIAMONDS, GUILD_COINS, HERBS, HONEY } from "#content/items";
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
  name: string;
  /** Its pictures, tex/hero/<lh> and tex/ui/heroIcon/<lh>. */
  lh: "catlord" | "claw" | "digger";
  yy: BossLine[];
}
/** What it says, and for how many seconds; without them until it says something else. */
export type BossLine =
  /** To whoever has taken this much of it in percent, in one fight; the first that fits. */
  | [kind: 1, from: number, line: string, seconds?: number]
  /** With less than this left of it in percent; the last that fits. */
  | [kind: 2, below: number, line: string, seconds?: number]
  /** To whoever buys a try. */
  | [kind: 3, line: string, seconds?: number];

declare module "#content/tab" {
  interface Tables {
    ghboss: Table<GuildBossStage>;
  }
}

/** Who comes in turns: the wave that brings them, and the prompt that introduces them. */
const crew = [
  { lh: "catlord", wave: 40001, prompt: 225, name: "包租喵" },
  { lh: "claw", wave: 40002, prompt: 226, name: "夹夹大王" },
  { lh: "digger", wave: 40003, prompt: 227, name: "拆拆龙" },
] as const;
const BOSSES = 30;
const [JOBS, CAMPS] = [
  [3, 4, 2, 1],
  [1, 3, 2, 4],
];
/** Hit points of the first ones in millions; from then on they grow by this factor. */
const [FIRST, GROWS] = [[1, 5, 20], 1.12];
const millions = (i: number): number => {
  const last = FIRST.length - 1;
  return FIRST[i] ?? Math.round(FIRST[last]! * GROWS ** (i - last));
};

/** `i`: from 0. */
function boss(i: number): GuildBossStage {
  const { lh, wave, prompt, name } = crew[i % crew.length]!;
  const lv = 20 + Math.round((80 * i) / (BOSSES - 1));
  const says = (line: string) => `GHBOSS_${lh.toUpperCase()}_${line}`;
  return {
    lv,
    duc: [[prompt, 0]],
    morale: lv / 5,
    wave: [40011, 40012],
    boss: [wave],
    xt: millions(i),
    w: 1_000_000,
    sj: 100,
    lb1: [[JOBS[i % 4]!, attr.damage, 200]],
    lb2: [[CAMPS[(i + Math.floor(i / 4)) % 4]!, attr.damage, 600]],
    reward: [
      [GUILD_COINS, 10 + Math.floor(i / 3)],
      [HERBS, 10 + i],
    ],
    jsjl: [
      [DIAMONDS, 10],
      [HONEY, 2],
    ],
    jlmc: [
      [1, 1],
      [2, 2],
      [3, 3],
      [4, 10],
      [11, 50],
    ],
    jlsl: [10, 8, 6, 4, 2].map((each) => [
      [GUILD_COINS, 5 * each + i],
      [DIAMONDS, each],
    ]),
    name,
    lh,
    yy: [
      [1, 15, says("OUCH"), 4],
      [1, 0, says("TICKLES"), 4],
      [2, 70, says("HALF"), 4],
      [2, 10, says("LAST")],
      [3, says("AGAIN"), 4],
    ],
  };
}

export default table<GuildBossStage>(
  Object.fromEntries(Array.from({ length: BOSSES }, (_, i): [number, GuildBossStage] => [i + 1, boss(i)])),
);
