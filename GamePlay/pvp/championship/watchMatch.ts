// Matches of the championship as they were fought, on its own screen.
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HttpUtils } from "#net/HttpUtils";
import type { BattleReplay, DuelBattleLog } from "#proto/gen/messages";
import type { StoredMatch } from "./JWKOFBattleView";
import { waitsForFinal } from "./phases";

/** The record of a match as the screen takes it; the log knows what it was worth to whoever stands on a side. */
export function storedMatch({ info, result }: BattleReplay, log: Partial<DuelBattleLog> = {}): StoredMatch {
  const { attacker, defender } = log;
  const left = info!.owner[0]?.id === attacker?.playerId ? attacker : defender;
  const right = left === attacker ? defender : attacker;
  return {
    battleData: info!,
    battleEndInfo: { ...result!, ownerScore: left?.score, targetScore: right?.score },
  };
}

/** The player's own match of this round. Whoever is out, or still waits for the final, has none. */
export function watchMyMatch(closeBattleCall: () => void): void {
  const model = getModel("RollWarModel");
  if (!model.ifInRace() || waitsForFinal(model.getMyRank(), model.getRollBattleStatus())) return;
  const { battleId = 0, logs = [] } = model.getMyBattleInfo() ?? {};
  if (!battleId) return ShowTips(Lang("ROLL_WAR_MAIN_20"));
  HttpUtils.getBattleReplay(battleId, ({ battleReplay }) => {
    const log = logs.find((one) => one.battleId === battleId);
    ShowView("battleView", "JWKOFBattleView", { ...storedMatch(battleReplay, log), closeBattleCall });
  });
}
