/*
 * Shows a board's goals with whoever reached them first, and takes all waiting rewards at once. It
 * draws from the treats in RankModel, which openTaskView fetches before it opens the dialog. After
 * taking, it fetches them anew and draws again, since nothing is marked as taken on this side.
 */
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { IconUtils } from "#uikit/IconUtils";
import { playerName } from "#uikit/playerName";
import { showRewardView } from "#uikit/rewards";
import { goalText } from "./goalText";
import type prefab from "./RewardTaskDialog.prefab";

/** Dates without the time of day. */
const DAY = 3;

/** The goals of a leaderboard: who got there first, and what they treat everybody to. */
export class RewardTaskDialog extends BaseDialog<typeof prefab, { rankId: number }> {
  private readonly model = getModel("RankModel");

  override oninit(): void {
    this.ui.all.onTap(() => this.takeAll());
    this.draw();
  }

  private draw(): void {
    const { ui, model } = this;
    const { rankId } = this.inData;
    const goals = model.getRewardData(rankId);
    // The rewards of all listed goals in a row; an item that two goals give is passed twice.
    ui.wares.show(goals.flatMap(({ cfg }) => cfg.reward));
    ui.goals.show(goals, (cell, { cfg, info }) => {
      cell.card.pic = `tex/ui/panel/${info && !info.hasTaken ? "lord" : "card"}`;
      cell.aim.text = goalText(cfg);
      cell.head.visible = !!info;
      cell.who.text = info ? playerName(info.name ?? "") : I18N("第一名请全街的客");
      // The time zone is added before the factor of 1000: 1000 plus a zone of 28800 gives
      // 29800000.
      cell.time.text = info ? DateTool.getTimeFormat(1000 * ((info.upTime ?? 0) + DateTool.serverTimeZone), DAY) : "";
      if (info) IconUtils.setHeadPicByAvatarInfo(cell.head, info.avatarInfo);
      cell.prizes.show(cfg.reward, ({ prize }, [itemId, count]) =>
        IconUtils.updateItem(prize, { itemId, count, click: 4, isGetSp: !!info?.hasTaken }),
      );
    });
    const waits = model.getCanRewardIds(rankId).length > 0;
    // The note needs both: nothing left to take, and a goal still open. With everything reached
    // and taken it stays away.
    ui.note.visible = !waits && goals.some(({ info }) => !info);
    // The colour does not lock the button; a tap without rewards is answered by the tip in
    // takeAll.
    ui.all.color = waits ? "main" : "off";
    ui.all.red = waits;
  }
  private takeAll(): void {
    const { model } = this;
    const { rankId } = this.inData;
    const ids = model.getCanRewardIds(rankId);
    if (!ids.length) return ShowTips(I18N("暂无奖励可领取"));
    ask("RankServer", "TakeReward", { ids }, ({ show }) => {
      // An empty answer is possible although ids were sent, and then no reward view opens.
      if (!show.length) return ShowTips(I18N("暂无奖励可领取"));
      showRewardView({ rewardData: show, type: 2 });
      model.getFirstRewardInfo(rankId, () => this.draw());
    });
  }
}
