import type { BattleInfo } from "../../sim/types";
import { startAuto } from "../common/lineUp";
import { Scrolling_Diagonal } from "../diagonal/Scrolling_Diagonal";

/** Two players' line-ups. The other side always plays by itself. */
export class BattleLogic_Arena_Creater extends Scrolling_Diagonal {
  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, true);
  }
}
