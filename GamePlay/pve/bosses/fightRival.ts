/*
 * Starts the fight with the next rival and supplies what the battle view needs: whom to fight,
 * where to report the end and how to go on.
 */
import { getModel } from "#main/ModelManager";
import { sendInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { beginFight, fighting, ifGranted } from "../../battle/screens/fights";
import type { BossBattleParams } from "./MBossBattleView";

/** The next rival of the street. */
export function fightRival(closed?: () => void): void {
  sendInTurn(fighting(), "MainBossServer", "Begin", {}, beginFight("mainBoss", "MBossBattleView", rivalFight, closed));
}

/**
 * If the battle names no stage, the model must still have a next rival.
 */
export const rivalFight = (battleData: Init<ServerBattleInfo>): BossBattleParams => ({
  battleData,
  rival: battleData.stageId ?? getModel("MainBossModel").next!.id,
  sendBattleEndMsg: (end, answered) => send("MainBossServer", "End", end, ifGranted(answered)),
  next: () => fightRival(),
});
