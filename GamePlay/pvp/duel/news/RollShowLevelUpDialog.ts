import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, LangWithParam } from "#main/text";
import { leagueLook } from "../leagueLook";
import type prefab from "./RollShowLevelUpDialog.prefab";

/** The player has come into a higher league of the duels. */
export class RollShowLevelUpDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const ladder = getModel("RollArenaModel");
    const { now, stage } = ladder.getStageInfo();
    const { cap, text } = leagueLook(now);
    const { rr = [] } = tab.rollArenaStage[stage]!;
    const waits = rr.length > 0 && !ladder.isGetStageReward(stage);
    ui.badge.pic = cap;
    ui.league.text = LangWithParam("ROLL_ARENA_POINTS", [now]);
    ui.about.text = waits ? I18N("奖励在天梯上等您来领") : text;
    ui.prizes.visible = waits;
    ui.prizes.show(rr);
    ui.ok.onTap(() => this.close());
  }
}
