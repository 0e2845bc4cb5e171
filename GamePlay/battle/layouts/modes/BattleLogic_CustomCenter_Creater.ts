import { tab } from "#content/tab";
import type { BattleInfo } from "../../sim/types";
import { Scrolling_Center } from "../centre/Scrolling_Center";
import { countWaves } from "../centre/waves";
import { byTime, planWaves } from "../common/waves";

/** A trial: a given line-up against given waves, each due at its own time. */
export class BattleLogic_CustomCenter_Creater extends Scrolling_Center {
  override Init(info: BattleInfo): void {
    super.Init(info);
    this.autoCastSkill[1] = this.autoCastSkill[2] = true;
    if (this.cannon) this.cannon.auto = !!tab.jssy[info.jssyId!]!.zp;
    // Whatever gun the line-up brings, the renderer shows the greatest bunker.
    this.bunkerArtIndex1 = this.bunkerArtIndex2 = 3;
  }

  override InitPawnSpawner(): void {
    super.InitPawnSpawner();
    const trial = tab.jssy[this.battleInfo.jssyId!]!;
    this.stageD = trial;
    this.InitPatch({ gwbd: trial.gwtssx });
    this.stageLevel = trial.gwdj;
    planWaves(this, byTime(trial.wave));
    countWaves(this);
  }
}
