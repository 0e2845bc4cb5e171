import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { DuelTarget, Init } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import { leagueLook } from "../leagueLook";
import type prefab from "./RollShowTipDialog.prefab";

/** A duel that nobody had to fight: the other one gave up at once. `score`: what that has brought. */
export class RollShowTipDialog extends BaseDialog<typeof prefab, { target: Init<DuelTarget>; score: number }> {
  override oninit(): void {
    const { ui, inData } = this;
    const { target, score } = inData;
    const ladder = getModel("RollArenaModel");
    const { score: now } = ladder.getData();
    const rank = ladder.getMyRank();
    ui.about.text = format(I18N("{0}看了一眼您的队伍，挥了挥白围裙。"), playerName(target.name ?? ""));
    ui.match.visible = true;
    ui.match.show({
      rank: { before: rank + ladder.getRankChange(), now: rank },
      league: { before: now - score, now, at: leagueLook },
    });
    ui.grows.text = I18N("积分");
    ui.grownFrom.text = now - score;
    ui.grownTo.text = now;
    ui.ok.onTap(() => this.goOn());
    ui.close.onTap(() => this.goOn());
  }
  private goOn(): void {
    const isNews = getModel("RollArenaModel").isShowLevelUpView();
    this.close();
    if (isNews) ShowDialog("rollArena", "RollShowLevelUpDialog");
  }
}
