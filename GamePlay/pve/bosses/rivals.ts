import { tab } from "#content/tab";
import type { BattleResultRecord } from "../../battle/sim/types";

/** Gives a rival, who has neither a name nor a face as players have, both in the result of the fight. */
export function named(result: BattleResultRecord, rival: number) {
  const { name, icon: avatarEx } = tab.mainBossStage[rival]!;
  const enemy = result.stat?.[1];
  if (enemy) enemy.playerName = name;
  return Object.assign(result, { battleInfo: { fighters: [{}, { avatarEx }] } });
}
