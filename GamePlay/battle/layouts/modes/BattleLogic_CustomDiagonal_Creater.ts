import { tab } from "#content/tab";
import type { BattleInfo } from "../../sim/types";
import { Scrolling_Diagonal } from "../diagonal/Scrolling_Diagonal";

/** A trial against another line-up. */
export class BattleLogic_CustomDiagonal_Creater extends Scrolling_Diagonal {
  override readonly sideOffset = [
    [-4, -10],
    [4, 9],
  ] as const;

  override Init(info: BattleInfo): void {
    super.Init(info);
    const trial = tab.jssy[info.jssyId!]!;
    this.stageD = trial;
    this.autoCastSkill[1] = this.autoCastSkill[2] = true;
    if (this.cannon) this.cannon.auto = !!trial.zp;
    if (this.enemyCannon) this.enemyCannon.auto = !!trial.dfzp;
    // The line-ups stand by their own guns; only the renderer looks at it from here on.
    this.bunkerArtIndex1 = this.bunkerArtIndex2 = 3;
  }
}
