// A duel, from the search for an opponent to its end.
import { ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { askInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, SC_DuelEnd, ServerBattleInfo } from "#proto/gen/messages";
import { fighting, ifGranted, showFight } from "../../battle/screens/fights";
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

/** Whoever the ladder finds is the opponent; one without a chance gives up at once. */
export function fightDuel(closed?: () => void): void {
  askInTurn(fighting(), "DuelServer", "Begin", {}, ({ info, target = {}, rank, score = 0 }) => {
    const ladder = getModel("RollArenaModel");
    if (rank) ladder.setEnterRank(rank);
    ShowView("rollArena", "DuelMatchView", {
      target,
      points: info ? ladder.getData().score : ladder.getOldScore(),
      found() {
        if (info) showFight("battleView", "JWDuelBattleView", duelFight(info), closed);
        else ShowDialog("rollArena", "RollShowTipDialog", { target, score }, undefined, closed);
      },
    });
  });
}
