import { fillTab, type TableData } from "#content/tab";
import { enterBattle } from "../fighters/enterBattle";
import type { ServerBattleInfo } from "../fighters/server";
import { BattleMode } from "../sim/enums";
import { setBattleLog } from "../sim/log";
import type { BattleFrames, BattleInfo, BattleResultRecord } from "../sim/types";
import { beginReplay, endReplay, runOn } from "./runReplay";

export type ReplayOutcome =
  /** The battle ended. */
  | { code: 1; win: boolean; result: BattleResultRecord | undefined; time: number; totalHp: number }
  /** Its time was over first. */
  | { code: 2 }
  /** It broke. */
  | { code: 3; error: string }
  /** Its mode is unknown. */
  | { code: 4 }
  /** A match needs two line-ups on each side. */
  | { code: 5 };

const mostRounds = 3;

/** Runs a recorded battle at once and without a screen, as the server does to check what players report. */
export class ServerReplayManager {
  /** `tables`: the game's tables as JSON text, for a place that has none; `now`: ms, to tell how long a run took. */
  constructor(
    tables?: string,
    private readonly now: () => number = () => 0,
  ) {
    if (!tables) return;
    fillTab(JSON.parse(tables) as Record<string, TableData>);
    setBattleLog({});
  }

  Replay({ info, frames }: { info: ServerBattleInfo; frames?: BattleFrames }): ReplayOutcome {
    try {
      // A match changes the record that it is made from.
      return this.fight(structuredClone(info), frames);
    } catch (fault) {
      return broken(fault);
    }
  }

  private fight(info: ServerBattleInfo, frames?: BattleFrames): ReplayOutcome {
    if (info.typeId !== BattleMode.JWDuel && info.typeId !== BattleMode.JWKOF)
      return enterBattle(info, info.typeId, this, frames);
    if ((info.owner?.length ?? 0) < 2 || (info.target?.length ?? 0) < 2) return { code: 5 };
    let outcome: ReplayOutcome;
    let round = 0;
    do outcome = enterBattle(info, info.typeId, this);
    while (++round < mostRounds && outcome.code !== 3 && !info.winRound?.includes(2));
    return outcome;
  }

  BattleBegin(info: BattleInfo): ReplayOutcome {
    const begin = this.now();
    try {
      const replay = beginReplay(info);
      if (!replay) return { code: 4 };
      runOn(replay);
      const end = endReplay(replay);
      return end ? { code: 1, ...end, time: this.now() - begin, totalHp: replay.logic.enemyTotalHp } : { code: 2 };
    } catch (fault) {
      return broken(fault);
    }
  }
}

const broken = (fault: unknown): ReplayOutcome => ({
  code: 3,
  error: fault instanceof Error ? (fault.stack ?? fault.message) : String(fault),
});
