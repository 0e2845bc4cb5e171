/*
 * Asks for a stage's records, then loads the replay of the first, and opens the dialog once that
 * is there.
 */
import { ShowDialog } from "#main/BaseView";
import { enter } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { BattleMode } from "../battle/sim/enums";

/** How others have won a stage of a mode. */
export function showPassed(mode: BattleMode, stageId: number): void {
  enter("StageServer", "PassRecord", { id: stageId, typ: mode }, ({ first, lowPower }) => {
    // With either record absent the dialog still opens, but with empty params and without loading
    // a replay.
    if (!first || !lowPower) return ShowDialog("globalPrefab", "Wd3_11", {});
    HttpUtils.getBattleReplay(first, (battleData) =>
      ShowDialog("globalPrefab", "Wd3_11", { passData: { first, lowPower }, battleData }),
    );
  });
}
