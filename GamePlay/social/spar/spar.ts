/*
 * Asks the server to begin a battle against one team of a player, then shows it from the answer.
 * The battle's data travels together with the callback that reports its end to the same service.
 */
import { askInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, SC_ArenaEnd, ServerBattleInfo } from "#proto/gen/messages";
import type { FormationType } from "#shared/FormationType";
import { fighting, ifGranted, showFight } from "../../battle/screens/fights";
import type { ModeBattleParams } from "../../battle/screens/ModeBattleView";

export const sparFight = (battleData: Init<ServerBattleInfo>): ModeBattleParams<SC_ArenaEnd> => ({
  battleData,
  sendBattleEndMsg: (end, answered) => send("SparServer", "EndBattle", end, ifGranted(answered)),
});

/** Against this team of somebody. */
export function spar(uid: number, fType: FormationType, begun?: () => void): void {
  // `begun` runs after the answer has come and the battle was asked to show, not when the request
  // goes out.
  askInTurn(fighting(), "SparServer", "BeginBattle", { uid, fType }, ({ info }) => {
    showFight("battleView", "PKBattleView", sparFight(info!));
    begun?.();
  });
}
