// How a battle of the arena ended, also for whoever did not watch it.
import { ShowDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import type { RewardEntry } from "../../uikit/rewards";
import type { ArenaMode } from "./ArenaModel";

/** What a battle has changed. */
export interface ArenaResult {
  rank: { before: number; now: number };
  /** Won or lost by each side, where it is about points. */
  points?: readonly (number | undefined)[];
  rewards?: readonly RewardEntry[];
}

export function showArenaResult(
  mode: ArenaMode,
  result: BattleResultRecord,
  { rank, points = [], rewards }: ArenaResult,
  back: () => void,
): void {
  ShowDialog("battleView", result.win ? "BattleWinDialog" : "BattleFailDialog", {
    result,
    about: I18N(mode === BattleMode.ArenaPeak ? "巅峰场" : "初级场"),
    match: { sides: sidesOf(result, { points: points[0] }, { points: points[1] }), rank },
    rewards,
    back,
  });
}
