// The way to the battles of the arena, and what they change.
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask, askInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { ArenaChange, Init, ServerBattleInfo } from "#proto/gen/messages";
import type { ServerBattleInfo as BattleRecord } from "../../battle/fighters/server";
import { BattleReplayManager } from "../../battle/flow/BattleReplayManager";
import { fighting, ifGranted, showFight } from "../../battle/screens/fights";
import type { BattleEnd } from "../../battle/screens/ModeBattleView";
import { BattleMode } from "../../battle/sim/enums";
import type { ArenaMode } from "./ArenaModel";
import { type ArenaResult, showArenaResult } from "./arenaResult";
import type { ArenaBattleParams } from "./PVPBattleView";

type Ended = ArenaBattleParams["sendBattleEndMsg"];
const params = (mode: ArenaMode, battleData: Init<ServerBattleInfo>, sendBattleEndMsg: Ended): ArenaBattleParams => {
  getModel("ArenaModel").setArenaBattleMode(mode);
  return { battleData, showSkip: getModel("BattleModel").getArenaBattleCanSkip(), sendBattleEndMsg };
};
const pointsOf = (changes: Partial<ArenaChange>[] = []) => changes.map(({ score }) => score);

// ---- in the street, for points
function endInStreet(end: Pick<BattleEnd, "result">, answered: (reply?: ArenaResult) => void): void {
  send(
    "ArenaServer",
    "End",
    end as BattleEnd,
    ifGranted((reply) => {
      if (!reply) return answered();
      const arena = getModel("ArenaModel");
      const before = arena.getCurRank();
      const now = reply.changes?.[0]?.rank ?? before;
      arena.setCurRank(now);
      if (reply.chaps?.length) arena.setChapsData(reply.chaps);
      answered({ rank: { before, now }, points: pointsOf(reply.changes), rewards: reply.result?.show });
    }),
  );
}
export const streetFight = (battleData: Init<ServerBattleInfo>): ArenaBattleParams =>
  params(BattleMode.Arena, battleData, endInStreet);

/** Fights it unseen, and tells how it ended; one that can't be fought so is shown. */
function skipFight(info: Init<ServerBattleInfo>, ended: () => void): void {
  const fought = ViewManager.Instance().beginLoading("a battle unseen");
  BattleReplayManager.Instance().Replay(info as BattleRecord, true, (_win, result) => {
    fought();
    if (!result) return showFight("pvp", "PVPBattleView", streetFight(info));
    endInStreet({ result } as Pick<BattleEnd, "result">, (reply) => {
      ended();
      if (reply) showArenaResult(BattleMode.Arena, result, reply, () => {});
    });
  });
}
/** One of the rivals in the list, before the player's eyes. */
export function fightRival(id: number, begun: () => void = () => {}): void {
  askInTurn(fighting(), "ArenaServer", "Begin", { id, jump: true }, ({ info }) => {
    showFight("pvp", "PVPBattleView", streetFight(info!));
    begun();
  });
}
/** The same for whoever only wants to hear who won. */
export const hearOfFight = (id: number, ended: () => void): void =>
  askInTurn(fighting(), "ArenaServer", "Begin", { id, jump: true }, ({ info }) => skipFight(info!, ended));

// ---- among the best of the city, for their places
export const cityFight = (battleData: Init<ServerBattleInfo>): ArenaBattleParams =>
  params(BattleMode.ArenaPeak, battleData, (end, answered) =>
    send(
      "ArenaServer",
      "PeakEnd",
      end,
      ifGranted((reply) => {
        if (!reply) return answered();
        const arena = getModel("ArenaModel");
        arena.setPeakEnterData(reply);
        // Others may have moved the player since the list was opened: that was not this battle.
        const now = arena.getPeakRank();
        const before = now - (reply.changes?.[0]?.rank ?? 0);
        answered({ rank: { before, now }, rewards: reply.result?.show });
      }),
    ),
  );
export const fightForPlace = (rank: number): void =>
  askInTurn(fighting(), "ArenaServer", "PeakBegin", { rank }, ({ info }) =>
    showFight("pvp", "PVPBattleView", cityFight(info!)),
  );

/** Without the arena's screen: somebody about as strong, whom the street's list offers. */
export function findRival(found: (uid: number) => void): void {
  ask("ArenaServer", "Chap", {}, ({ chaps = [] }) => {
    getModel("ArenaModel").setChapsData(chaps);
    found(chaps[0]!.uid!);
  });
}
