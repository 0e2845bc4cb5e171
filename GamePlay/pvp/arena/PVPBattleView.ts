import { Setting, tab } from "#content/tab";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { type ModeBattleParams, ModeBattleView } from "../../battle/screens/ModeBattleView";
import { sidesOf } from "../../battle/screens/results/sidesOf";
import { BattleMode } from "../../battle/sim/enums";
import type { BattleResultRecord } from "../../battle/sim/types";
import type { RewardEntry } from "../../uikit/rewards";
import type prefab from "./PVPBattleView.prefab";

/** Setting: the stage after which battles here can be skipped. */
const SKIP_AFTER = 4212;

/** What a battle has changed. */
export interface ArenaResult {
  rank: { before: number; now: number };
  /** Won or lost by each side, where it is about points. */
  points?: readonly (number | undefined)[];
  rewards?: readonly RewardEntry[];
}
export interface ArenaBattleParams extends ModeBattleParams<ArenaResult> {
  showSkip: boolean;
}

/** A battle of the arena, which plays itself. */
export class PVPBattleView extends ModeBattleView<typeof prefab, ArenaBattleParams> {
  protected override readonly mode = getModel("ArenaModel").getArenaBattleMode();
  protected override readonly speedKey = "arenaBattleSpeed";
  protected override readonly aims = false;

  protected override buttons() {
    return { skip: true };
  }
  override updateSkip(): void {
    this.screen.skip.show({ word: I18N("跳过"), off: !this.params.showSkip });
  }
  override onSkipBtnClick(): void {
    if (this.params.showSkip) super.onSkipBtnClick();
    else ShowTips(LangWithParam("ARENA_TIPS_1", [tab.stage[Setting[SKIP_AFTER]]!.ib]));
  }

  protected override showResult(result: BattleResultRecord, { rank, points = [], rewards }: ArenaResult): void {
    ShowDialog("battleView", result.win ? "BattleWinDialog" : "BattleFailDialog", {
      result,
      about: I18N(this.mode === BattleMode.ArenaPeak ? "全城擂台" : "街区擂台"),
      match: { sides: sidesOf(result, { points: points[0] }, { points: points[1] }), rank },
      rewards,
      back: () => this.close(),
    });
  }
}
