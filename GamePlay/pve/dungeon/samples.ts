/*
 * Supplies ready-made players and parameters for showing the dungeon screens as samples. The keys
 * of players match those of the default export, so each state of DungeonView gets its own
 * progress.
 */
import type { Samples } from "#main/BaseView";
import { sampleFight } from "../../battle/screens/sampleFight";
import type { SamplePlayers } from "../../sampleGame";
import { tierFight } from "./fightDungeon";

const vault = async () => tierFight("gold", await sampleFight("StageServer", "CoinBeginBattle", {}));
const inspection = async () => tierFight("performance", await sampleFight("StageServer", "KpiBeginBattle", {}));

/**
 * Replaces the whole record of both dungeons, with the gold tier first and the performance tier
 * second.
 */
const won =
  (coin: number, kpi: number): SamplePlayers[string & keyof SamplePlayers] =>
  ({ player }) =>
    void (player.stageRes = { coin: { passStage: coin }, kpi: { passStage: kpi } });

export const players: SamplePlayers = {
  DungeonView: won(7, 3),
  "DungeonView:inspection": won(7, 3),
  "DungeonView:end": (call) => {
    won(20, 20)!(call);
    call.player.refresh.items[500] = { times: 5, buyTimes: 3 };
  },
};

export default {
  DungeonBattleView: vault,
  "DungeonBattleView:inspection": inspection,
  DungeonView: { dungeon: "gold" },
  "DungeonView:inspection": { dungeon: "performance" },
  "DungeonView:end": { dungeon: "gold" },
} satisfies Samples;
