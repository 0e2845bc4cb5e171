import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { beginFight } from "../../battle/screens/fights";
import type { UBossBattleParams } from "./UBossBattleView";

/** The boss that the guild is at. */
export const fightBoss = (): void =>
  send("GuildBossServer", "Begin", {}, beginFight("union", "UBossBattleView", bossFight));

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
