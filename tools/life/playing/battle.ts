import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { BattleResultRecord, Init, SC_CommonBattle } from "#proto/gen/messages";
import { enterBattle } from "../../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../../../GamePlay/battle/fighters/server";
import { tickRates } from "../../../GamePlay/battle/flow/pacing";
import "../../../GamePlay/battle/layouts/modes";
import { writeFrames } from "../../../GamePlay/battle/replay/frames";
import type { BattleInfo } from "../../../GamePlay/battle/sim/types";
import { speedUpLeft } from "../../../GamePlay/shell/hud/speed";
import { type Player, playLive } from "../../battles/live";

/** Levels of the battle's pace: as it is, and while a speed-up runs. */
const [USUAL, FASTER] = [4, 5];
/** ms from the end of a battle to the next one. */
const PAUSE = 3000;

export interface Fight {
  won: boolean;
  /** ms that the player looked on. */
  lasted: number;
}

/** Fights the main line's next stage with these hands, without its pictures. `passes` lets the time pass before the end is told. */
export function fight(hands: Player, passes: (ms: number) => void): Fight {
  let info: SC_CommonBattle["info"];
  ask("BattleServer", "StageBegin", {}, (reply) => {
    info = reply.info;
  });
  if (!info) throw new Error("the server gives no battle");
  const logic = enterBattle(structuredClone(info) as ServerBattleInfo, info.typeId, {
    BattleBegin: (battle: BattleInfo) => playLive(battle, hands),
  });
  const result = logic.battleResult as Init<BattleResultRecord>;
  const ticks = logic.tick / logic.TickFrame;
  const lasted = PAUSE + (1000 * ticks) / tickRates[speedUpLeft() ? FASTER : USUAL]!;
  passes(lasted);
  let told = false;
  ask("BattleServer", "StageEnd", { result, frames: writeFrames(logic.GetBattleFrames()) }, () => {
    told = true;
  });
  if (!told) throw new Error(`the server does not believe the battle of stage ${getModel("BattleModel").getStageId()}`);
  return { won: !!result.win, lasted };
}
