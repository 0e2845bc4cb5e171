import { tab } from "#content/tab";
import type { BattleResultRecord } from "../../battle/sim/types";

/** The result of a fight with a rival, who has neither a name nor a face as players have. */
export function named(result: BattleResultRecord, rival: number) {
  const { name: playerName, icon: avatarEx } = tab.mainBossStage[rival]!;
  const stat = result.stat?.map((side, i) => (i ? { ...side, playerName } : side));
  return { ...result, stat, battleInfo: { fighters: [{}, { avatarEx }] } };
}
