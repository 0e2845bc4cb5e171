import { askInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { fighting, ifGranted, showFight } from "../../battle/screens/fights";
import type { EmployBattleParams } from "./EmployBattleView";
import type { HireBattle } from "./HireBattle";

/** `ended`: the battle is over, whatever the server says of it. */
export const hireFight = (
  rType: HireBattle,
  battleData: Init<ServerBattleInfo>,
  ended?: () => void,
): EmployBattleParams => ({
  rType,
  battleData,
  sendBattleEndMsg: (end, answered) => {
    send("EmployServer", "EndBattle", end, ifGranted(answered));
    ended?.();
  },
});

/** About this player: the own employer, somebody's helper, or whoever shall help. */
export function fightToHire(uid: number, bType: HireBattle, ended?: () => void): void {
  askInTurn(fighting(), "EmployServer", "BeginBattle", { uid, bType }, ({ info }) =>
    showFight("battleView", "EmployBattleView", hireFight(bType, info!, ended)),
  );
}
