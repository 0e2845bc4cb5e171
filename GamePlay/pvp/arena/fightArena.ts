// The way to the battles of the arena, and what they change.
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { ArenaChange, Init, ServerBattleInfo } from "#proto/gen/messages";
import { ifGranted, showFight } from "../../battle/screens/fights";
import { BattleMode } from "../../battle/sim/enums";
import type { ArenaMode } from "./ArenaModel";
import type { ArenaBattleParams } from "./PVPBattleView";

const params = (
  mode: ArenaMode,
  battleData: Init<ServerBattleInfo>,
  sendBattleEndMsg: ArenaBattleParams["sendBattleEndMsg"],
): ArenaBattleParams => {
  getModel("ArenaModel").setArenaBattleMode(mode);
  return { battleData, showSkip: getModel("BattleModel").getArenaBattleCanSkip(), sendBattleEndMsg };
};
const pointsOf = (changes: Partial<ArenaChange>[] = []) => changes.map(({ score }) => score);

/** In the street, for points. */
export const streetFight = (battleData: Init<ServerBattleInfo>): ArenaBattleParams =>
  params(BattleMode.Arena, battleData, (end, answered) =>
    send(
      "ArenaServer",
      "End",
      end,
      ifGranted((reply) => {
        if (!reply) return answered();
        const arena = getModel("ArenaModel");
        const before = arena.getCurRank();
        const now = reply.changes?.[0]?.rank ?? before;
        arena.setCurRank(now);
        arena.setChapsData(reply.chaps ?? []);
        answered({ rank: { before, now }, points: pointsOf(reply.changes), rewards: reply.result?.show });
      }),
    ),
  );

/** Among the best of the city, for their places. */
export const cityFight = (battleData: Init<ServerBattleInfo>): ArenaBattleParams =>
  params(BattleMode.ArenaPeak, battleData, (end, answered) =>
    send(
      "ArenaServer",
      "PeakEnd",
      end,
      ifGranted((reply) => {
        if (!reply) return answered();
        const arena = getModel("ArenaModel");
        const before = arena.getPeakRank();
        arena.setPeakEnterData(reply);
        answered({ rank: { before, now: arena.getPeakRank() }, rewards: reply.result?.show });
      }),
    ),
  );

/** Somebody about as strong, whom the street's list offers. */
export function findRival(found: (uid: number) => void): void {
  ask("ArenaServer", "Chap", {}, ({ chaps = [] }) => {
    getModel("ArenaModel").setChapsData(chaps);
    found(chaps[0]!.uid!);
  });
}
export function fightInStreet(): void {
  ask("ArenaServer", "Enter", {}, (entered) => {
    getModel("ArenaModel").setEnterData(entered);
    findRival((id) =>
      ask("ArenaServer", "Begin", { id, jump: true }, ({ info }) =>
        showFight("pvp", "PVPBattleView", streetFight(info!)),
      ),
    );
  });
}
/** For the next place above the player's. */
export function fightInCity(): void {
  ask("ArenaServer", "EnterPeak", {}, (entered) => {
    getModel("ArenaModel").setPeakEnterData(entered);
    ask("ArenaServer", "PeakBegin", { rank: entered.chaps!.at(-1)!.rank! }, ({ info }) =>
      showFight("pvp", "PVPBattleView", cityFight(info!)),
    );
  });
}
