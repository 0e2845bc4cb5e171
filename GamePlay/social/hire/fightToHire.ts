import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { ifGranted, showFight } from "../../battle/screens/fights";
import type { EmployBattleParams } from "./EmployBattleView";
import type { HireBattle } from "./HireBattle";

export const hireFight = (rType: HireBattle, battleData: Init<ServerBattleInfo>): EmployBattleParams => ({
  rType,
  battleData,
  sendBattleEndMsg: (end, answered) => send("EmployServer", "EndBattle", end, ifGranted(answered)),
});

/** About this player: the own employer, somebody's helper, or whoever shall help. */
export function fightToHire(uid: number, bType: HireBattle): void {
  ask("EmployServer", "BeginBattle", { uid, bType }, ({ info }) =>
    showFight("battleView", "EmployBattleView", hireFight(bType, info!)),
  );
}
