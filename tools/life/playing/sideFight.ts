import { getModel } from "#main/ModelManager";
import type { BattleResultRecord, Init, SC_CommonBattle } from "#proto/gen/messages";
import { enterBattle } from "../../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../../../GamePlay/battle/fighters/server";
import { writeFrames } from "../../../GamePlay/battle/replay/frames";
import type { BattleEnd } from "../../../GamePlay/battle/screens/ModeBattleView";
import { fought } from "../../../server/features/battles/fight";
import { playLive } from "../../battles/live";
import { automatic } from "../../battles/pace";

/** A battle beside the main line; its few seconds don't count. Nobody tries what says that more power is needed. */
export function sideFight(
  power: number,
  begin: (begun: (reply: SC_CommonBattle) => void) => void,
  end: (report: BattleEnd) => void,
): boolean {
  if (getModel("UserModel").getServerPower() < power) return false;
  let won = false;
  begin(({ info }) => {
    const record = structuredClone(info) as ServerBattleInfo;
    const logic = enterBattle(record, record.typeId, { BattleBegin: (battle) => playLive(battle, automatic) });
    const result = logic.battleResult as Init<BattleResultRecord>;
    end({ result, frames: writeFrames(logic.GetBattleFrames()) } as BattleEnd);
    won = !!result.win;
  });
  return won;
}

/** How a battle between players ends: there is nothing to do but to look on. */
export const watched = (info: Init<SC_CommonBattle>["info"]): BattleEnd => ({ result: fought(info!)! }) as BattleEnd;
