/*
 * Shows what the championship pays on three pages: by points, by place and for the whole server.
 * oninit() fills them from the tables and the texts, and refreshViewByIdx() then merely switches
 * which one is visible, together with its tip. The places are drawn a second time when the
 * player's rank arrives.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { fillRankReward, rewardsOf } from "#uikit/rankRewards";
import { Roll_Battle_Stage } from "./phases";
import type prefab from "./RollWarRewardDialog.prefab";

const [RACE, PLACES, SERVER] = [0, 1, 2];

/** What the championship pays, by mail. */
export class RollWarRewardDialog extends BaseDialog<typeof prefab, { rankId?: number }> {
  override oninit(): void {
    const { ui } = this;
    ui.cheer.text = I18N("敢打敢拼~，整个\n服务器就靠你了！");
    ui.des1.text = Lang("ROLL_WAR_RAWARD_10");
    ui.des2.text = Lang("ROLL_WAR_RAWARD_11");
    ui.tabs.changed = (i) => this.refreshViewByIdx(i);
    const points = Object.values(tab.rollWarScoreReward).map((row) => row!);
    ui.wares.show(points.flatMap(({ reward }) => reward));
    ui.race.show(points, (cell, { score, reward }) => {
      // A row without a score, or with 0, is the prize for everybody.
      cell.des.text = score ? LangWithParam("ROLL_WAR_POINTS", [score]) : Lang("ROLL_WAR_EVERYBODY");
      cell.prizes2.show(reward);
    });
    // Drawn without a rank first, so that the list is there while the server is asked; with stage
    // None nothing is asked and it stays so.
    this.markPlace(0);
    this.refreshViewByIdx(RACE);
    if (getModel("RollWarModel").getRollBattleStatus().status !== Roll_Battle_Stage.None)
      ask("WarRollServer", "GetMyBattleInfo", {}, ({ info }) => this._closeFlag || this.markPlace(info?.myRank));
  }
  /** The player's own in this championship; 0 without one. */
  private markPlace(rank = 0): void {
    this.ui.places.show(rewardsOf(tab.rollWarRankReward), (cell, reward) => fillRankReward(cell, reward, rank));
  }
  private refreshViewByIdx(i: number): void {
    const { ui } = this;
    ui.race.visible = i === RACE;
    ui.places.visible = i === PLACES;
    ui.server.visible = i === SERVER;
    ui.tip.text = i === SERVER ? "" : Lang(i === RACE ? "ROLL_WAR_RAWARD_12" : "ROLL_WAR_RAWARD_2");
  }
}
