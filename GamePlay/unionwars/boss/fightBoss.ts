import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { leaveFight, showFight } from "../../battle/screens/fights";
import type { UBossBattleParams } from "./UBossBattleView";

/** The boss that the guild is at. */
export function fightBoss(): void {
  send("GuildBossServer", "Begin", {}, ({ code, info }) => {
    if (code === RET.Success && info) showFight("union", "UBossBattleView", bossFight(info));
    else leaveFight("UBossBattleView");
  });
}

export const bossFight = (battleData: Init<ServerBattleInfo>): UBossBattleParams => ({
  battleData,
  sendBattleEndMsg: (end, answered) =>
    send("GuildBossServer", "End", end, (reply) => {
      if (reply.code !== RET.Success) return answered({});
      getModel("UnionBossModel").updateEnterData(reply);
      answered(reply);
    }),
  next: fightBoss,
});
