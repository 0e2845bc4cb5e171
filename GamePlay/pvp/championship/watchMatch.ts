import { ShowView } from "#main/BaseView";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import type { BattleReplay, DuelBattleLog } from "#proto/gen/messages";
import type { StoredMatch } from "./JWKOFBattleView";

/** The record of a match as the screen takes it; the log knows what it was worth to whoever stands on a side. */
export function storedMatch({ info, result }: BattleReplay, { attacker, defender }: DuelBattleLog): StoredMatch {
  const left = info!.owner[0]?.id === attacker?.playerId ? attacker : defender;
  const right = left === attacker ? defender : attacker;
  return {
    battleData: info!,
    battleEndInfo: { ...result!, ownerScore: left?.score, targetScore: right?.score },
  };
}

/** The player's own last match. */
export function watchMyMatch(closeBattleCall?: () => void): void {
  ask("WarRollServer", "GetMyBattleInfo", {}, ({ info }) =>
    HttpUtils.getBattleReplay(info!.battleId!, ({ battleReplay }) =>
      ShowView("battleView", "JWKOFBattleView", { ...storedMatch(battleReplay, info!.logs[0]!), closeBattleCall }),
    ),
  );
}
