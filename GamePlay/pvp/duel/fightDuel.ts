import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, SC_DuelEnd, ServerBattleInfo } from "#proto/gen/messages";
import { ifGranted, showFight } from "../../battle/screens/fights";
import type { ModeBattleParams } from "../../battle/screens/ModeBattleView";

/** How the ladder hears of a duel's end. */
export const duelFight = (battleData: Init<ServerBattleInfo>): ModeBattleParams<SC_DuelEnd> => ({
  battleData,
  sendBattleEndMsg: (end, answered) =>
    send(
      "DuelServer",
      "End",
      end,
      ifGranted((reply) => {
        if (reply?.rank) getModel("RollArenaModel").setEnterRank(reply.rank);
        answered(reply);
      }),
    ),
});

/** Whoever the ladder finds is the opponent. */
export function fightDuel(closed?: () => void): void {
  ask("DuelServer", "Begin", {}, ({ info, rank }) => {
    if (rank) getModel("RollArenaModel").setEnterRank(rank);
    showFight("battleView", "JWDuelBattleView", duelFight(info!), closed);
  });
}
