import { attr } from "#content/attr";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Trial battles in which a player tries heroes and skills. Lists about a team go by seat, the main gun first. */
export interface TrialStage extends StageRow {
  /** 1 against waves, also when absent; 2 against a team. */
  bt?: 1 | 2;
  /** What is shown, in a sentence. */
  mz?: string;
  /** ms of battle time that are left out at the start; speed, 2 when absent. */
  bsj?: number;
  bs?: 1 | 2;
  /** The main guns aim by themselves: the player's, the other side's. */
  zp: Flag;
  dfzp?: Flag;
  /** Added to one kind of pawn. */
  gwtssx?: [pawn: number, attribute: number, value: number][];
  /** Waves, each a row of stageInfo. */
  wave: number[];
  /** Level of the pawns. */
  gwdj: number;
  /** Length in ms. */
  sj: number;

  /** The player's skills, those behind them, and their levels. */
  skill?: number[];
  sLv?: number[];
  bskill?: number[];
  bsLv?: number[];
  /** Extra attributes of heroes. */
  tssx?: [hero: number, attribute: number, value: number][];
  /** The player's side: who, at which level, or else at which stage, and star. */
  pzy?: number[];
  dengji?: number[];
  dj?: number[];
  xj?: number[];
  /** The other side, likewise. */
  epzy?: number[];
  dfdengji?: number[];
  edj?: number[];
  exj?: number[];
}

declare module "#content/tab" {
  interface Tables {
    jssy: Table<TrialStage>;
  }
}

const all = <T>(value: T): T[] => Array(7).fill(value);

export default table<TrialStage>({
  1: {
    mz: "霓小虹：灯一亮，整条街都别想睡",
    zp: 1,
    wave: [50001, 50002, 50003, 50004],
    gwdj: 40,
    sj: 60000,
    gwtssx: [[226, attr.hpPro, -500]],
    pzy: [1000, 101, 102, 105, 104, 0, 0],
    dj: all(12),
    xj: all(15),
    skill: [4001, 4007],
    sLv: [5, 5],
  },
  2: {
    bt: 2,
    mz: "球先生：别松手，也别眨眼",
    zp: 1,
    dfzp: 1,
    wave: [],
    gwdj: 1,
    sj: 60000,
    pzy: [1000, 101, 107, 105, 111, 109, 106],
    dj: all(12),
    xj: all(15),
    epzy: [1000, 103, 108, 110, 112, 104, 102],
    edj: all(11),
    exj: all(10),
  },
  3: {
    mz: "四个绝招轮着来，店长只管看戏",
    bsj: 4000,
    zp: 1,
    wave: [50001, 50002, 50003, 50004],
    gwdj: 60,
    sj: 60000,
    pzy: [1001, 101, 102, 105, 111, 0, 0],
    dj: all(12),
    xj: all(15),
    skill: [4001, 4002, 4007, 4008],
    sLv: [10, 10, 10, 10],
  },
  4: {
    bt: 2,
    mz: "舞阿姨：音乐一响，谁也站不住",
    bs: 1,
    zp: 1,
    dfzp: 1,
    wave: [],
    gwdj: 1,
    sj: 60000,
    pzy: [1001, 112, 109, 105, 110, 104, 106],
    dj: all(12),
    xj: all(20),
    epzy: [1000, 111, 108, 103, 102, 101, 107],
    edj: all(11),
    exj: all(12),
  },
});
