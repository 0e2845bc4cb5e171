/*
 * Lists the boards of the challenge page with whoever leads each, and opens a board or its goals
 * on a tap. It draws at once from RankModel and again whenever goals arrive or the view comes back
 * on top. The firsts are not asked for here; they must have come in through setRankEnterData.
 */
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { playerName } from "#uikit/playerName";
import { portraitOf } from "#uikit/players";
import { showBoard } from "#uikit/readBoard";
import type prefab from "./RankView.prefab";
import { Rank_Tab } from "./rankTypes";

/** All leaderboards, each with whoever stands on top. */
export class RankView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  override oninit(): void {
    this.draw();
    const model = getModel("RankModel");
    // Only boards with goals are asked about, one request each, and each answer redraws the list
    // for its red dots. The view may be closed by then, hence the look at _closeFlag.
    for (const { id, taskOpen } of model.getRankList(Rank_Tab.challenge))
      if (taskOpen) model.getFirstRewardInfo(id, () => this._closeFlag || this.draw());
  }
  override onTop(): void {
    this.draw();
  }

  private draw(): void {
    const model = getModel("RankModel");
    this.ui.boards.show(
      model.getRankList(Rank_Tab.challenge),
      (cell, { id, name, picture, taskOpen }) => {
        const first = model.getRankNumOneInfo(id);
        cell.ground.pic = `tex/ranks/card/${picture}`;
        cell.name.text = Lang(name);
        cell.best.visible = !!first;
        if (first) cell.best.show(portraitOf(first.avatarInfo, first.common?.heroId));
        cell.badge.visible = false;
        // Whether a badge replaces the figure depends on the entry having a guild, not on the
        // board's type. The badge is hidden first, so cells without one come out right.
        if (first?.guild) {
          cell.best.visible = false;
          cell.badge.show(first.avatar, first.flag);
        }
        cell.who.text = first ? playerName(first.name ?? "") : I18N("虚位以待");
        cell.score.text = first ? model.getScoreDes(first, id) : "";
        cell.treats.visible = !!taskOpen;
        cell.waiting.show(model.getRankTaskRed(id));
      },
      { card: ({ id }) => this.enter(id), treats: ({ id }) => model.openTaskView(id) },
    );
  }
  /**
   * Closed boards are listed as well; a tap on one tells why it cannot be entered yet.
   */
  private enter(id: number): void {
    const [open, why = ""] = getModel("RankModel").checkRankIsOpen(id);
    if (open) showBoard(id);
    else ShowTips(why);
  }
}
