// A match of two teams a side that was fought before.
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HttpUtils } from "#net/HttpUtils";
import type { DuelBattleLog } from "#proto/gen/messages";

type Log = Pick<Partial<DuelBattleLog>, "battleId"> & { attacker?: Side | undefined; defender?: Side | undefined };
type Side = { playerId?: number; score?: number };

export interface SeenDuel {
  opponent: number;
  points: number;
  win: boolean;
}
/** What it was to the player, on whichever side. */
export function seenByPlayer({ attacker, defender, winner }: Partial<DuelBattleLog>): SeenDuel {
  const me = getModel("UserModel").getUserId();
  const [own, other] = attacker?.playerId === me ? [attacker, defender] : [defender, attacker];
  return { opponent: other?.playerId ?? 0, points: own?.score ?? 0, win: winner === me };
}

/** As far as it was fought: some are decided without a battle. */
export function showDuel({ battleId, attacker, defender }: Log): void {
  if (!battleId) return ShowTips(Lang("ROLL_WAR_MAIN_20"));
  HttpUtils.getBattleReplay(battleId, ({ battleReplay }) => {
    const first = battleReplay.info?.owner?.[0]?.id === attacker?.playerId;
    const [fighter1, fighter2] = first ? [attacker, defender] : [defender, attacker];
    ShowDialog("rollArena", "RollArenaLogDetailDialog", {
      battleReplay,
      fighterScore1: fighter1?.score,
      fighterScore2: fighter2?.score,
    });
  });
}
