import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { showRewardView } from "#uikit/rewards";
import { awardsOf, GIFT } from "../rules/thanks";
import type prefab from "./VtuberLevelRewardDialog.prefab";

/** So many rows stand above the first that is still to come. */
const ABOVE = 2;
const [RECEIPT, TIPS] = [1, 2] as const;

/** What a streamer has for the player, level by level; letters pay on their own pages. */
export class VtuberLevelRewardDialog extends BaseDialog<typeof prefab, { vtuberId: number }> {
  private readonly model = getModel("VtuberModel");

  override oninit(): void {
    const { vtuberId: id } = this.inData;
    this.draw();
    const next = Math.min(this.model.getMaxLevelRewardIndex(id), awardsOf(id).length - 1);
    this.ui.rows.scrollTo(Math.max(next - ABOVE, 0));
  }
  private draw(): void {
    const { vtuberId: id } = this.inData;
    const { level = 0, levelReward = 0 } = this.model.getVtuberById(id) ?? {};
    this.ui.rows.show(
      awardsOf(id),
      (cell, { id: award, type, cond, award: gifts = [], reAward = [] }) => {
        const isGift = type === GIFT;
        const isTaken = isGift ? cond <= levelReward : this.model.getVtuberChatRewardStatus(id, award);
        cell.level.text = format(Lang("VTUBER_UI_4"), cond);
        cell.sign.pic = `tex/streamers/mark/${isGift ? "box" : "letter"}`;
        cell.gifts.show(isGift ? gifts : reAward);
        cell.taken.visible = isTaken;
        cell.take.visible = isGift && !isTaken && cond <= level;
        cell.state.visible = !isTaken && !cell.take.visible;
        cell.state.text = cond > level ? I18N("未达成") : Lang("VTUBER_LETTER");
        cell.ground.pic = isTaken ? "tex/ui/panel/inset" : "tex/ui/panel/card";
      },
      { take: () => this.take() },
    );
  }
  /** All that are due come at once. */
  private take(): void {
    ask("VtuberServer", "GetVtuberLevelGift", { id: this.inData.vtuberId }, ({ show }) =>
      showRewardView({ rewardData: show, type: show.length > 1 ? RECEIPT : TIPS, callBack: () => this.draw() }),
    );
  }
}
