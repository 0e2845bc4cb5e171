import { getModel } from "#main/ModelManager";
import { ask, sendInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { beginFight, fighting } from "../../battle/screens/fights";
import type { UBossBattleParams } from "./UBossBattleView";

/** The boss that the guild is at. */
export const fightBoss = (): void =>
  sendInTurn(fighting(), "GuildBossServer", "Begin", {}, beginFight("union", "UBossBattleView", bossFight));

export const bossFight = (battleData: Init<ServerBattleInfo>): UBossBattleParams => ({
  battleData,
  sendBattleEndMsg: (end, answered) =>
    send("GuildBossServer", "End", end, (reply) => {
      answered(reply.code === RET.Success ? reply : {});
      if (reply.code === RET.GuildBossStageNotMatch) catchUp();
    }),
  next: fightBoss,
});
/** It fell meanwhile, and whoever had no line just then has not heard of it. */
const catchUp = (): void => ask("GuildBossServer", "Enter", {}, () => getModel("UnionBossModel").reflashData());
