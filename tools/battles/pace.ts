import { tab } from "#content/tab";
import { enterBattle } from "../../GamePlay/battle/fighters/enterBattle";
import type { BattleInfo, BattleResultRecord } from "../../GamePlay/battle/sim/types";
import { mainLine } from "./cases";
import { type Player, playLive } from "./live";

export interface StageTry {
  stage: number;
  won: boolean;
  seconds: number;
  /** Hit points left in percent, of the main gun and of all heroes together; who fell counts 0. */
  gun: number;
  heroes: number;
}

const automatic: Player = (battle) => {
  if (battle.tick === 0) battle.SetAutoBattle(true);
};
/** A finger that rests where most enemies come from, and casts nothing. */
export const aimsOnly: Player = (battle) => battle.OnTouchStart(19, 48);

/** A stage of the main line, played with what a player has by then, or had at another stage. */
export function tryStage(stage: number, at = stage, player = automatic, seed = stage): StageTry {
  const { result } = enterBattle(mainLine(stage, at, seed), 1, {
    BattleBegin(info: BattleInfo): { result: BattleResultRecord } {
      const logic = playLive(info, player);
      return { result: logic.battleResult! };
    },
  });
  const { hero, gun } = result.stat![0]!;
  const left = hero.reduce((sum, { hp }) => sum + hp, 0) / hero.length;
  return { stage, won: result.win, seconds: result.battleTime, gun: gun[0]!.hp, heroes: Math.round(left) };
}

export const tryAllStages = (): StageTry[] => Object.keys(tab.pace).map((stage) => tryStage(Number(stage)));
