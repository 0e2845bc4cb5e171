/*
 * Starts a battle for the next tier and packs the server's answer into what the battle screen
 * needs. The parameters carry their own way to report the end and to start the next fight, so the
 * screen need not know which requests belong to which dungeon.
 */
import { getModel } from "#main/ModelManager";
import { sendInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { beginFight, fighting, ifGranted } from "../../battle/screens/fights";
import type { DungeonBattleParams } from "./DungeonBattleView";
import type { Dungeon } from "./dungeonRules";

const requests = {
  gold: { begin: "CoinBeginBattle", end: "CoinEndBattle" },
  performance: { begin: "KpiBeginBattle", end: "KpiEndBattle" },
} as const;

/** The next tier that the player has not won. */
export function fightDungeon(dungeon: Dungeon): void {
  const begun = beginFight("dungeon", "DungeonBattleView", (info) => tierFight(dungeon, info));
  sendInTurn(fighting(), "StageServer", requests[dungeon].begin, {}, begun);
}

/**
 * If the server's info has no stageId, the tier comes from the model's current one.
 */
export const tierFight = (dungeon: Dungeon, battleData: Init<ServerBattleInfo>): DungeonBattleParams => ({
  battleData,
  dungeon,
  tier: battleData.stageId ?? getModel("StageModel").current(dungeon),
  sendBattleEndMsg: (end, answered) => send("StageServer", requests[dungeon].end, end, ifGranted(answered)),
  next: () => fightDungeon(dungeon),
});
