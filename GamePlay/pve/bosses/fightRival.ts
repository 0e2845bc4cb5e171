import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { ifGranted, leaveFight, showFight } from "../../battle/screens/fights";
import type { BossBattleParams } from "./MBossBattleView";

/** The next rival of the street. */
export function fightRival(closed?: () => void): void {
  send("MainBossServer", "Begin", {}, ({ code, info }) => {
    if (code === RET.Success && info) showFight("mainBoss", "MBossBattleView", rivalFight(info), closed);
    else leaveFight("MBossBattleView");
  });
}

export const rivalFight = (battleData: Init<ServerBattleInfo>): BossBattleParams => ({
  battleData,
  rival: battleData.stageId ?? getModel("MainBossModel").next!.id,
  sendBattleEndMsg: (end, answered) => send("MainBossServer", "End", end, ifGranted(answered)),
  next: () => fightRival(),
});
