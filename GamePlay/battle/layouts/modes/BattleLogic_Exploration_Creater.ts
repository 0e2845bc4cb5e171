import type { BattleInfo } from "../../sim/types";
import { BattleLogic_Arena_Creater } from "./BattleLogic_Arena_Creater";

/** The exploration: a player's line-up against the computer's. */
export class BattleLogic_Exploration_Creater extends BattleLogic_Arena_Creater {
  override readonly enemyTable = 1;

  override Init(info: BattleInfo): void {
    super.Init(info);
    // The heroes have taken their places; from here on only the renderer looks at it.
    this.bunkerArtIndex2 = 3;
  }
}
