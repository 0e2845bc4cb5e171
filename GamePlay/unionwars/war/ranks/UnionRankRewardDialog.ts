import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { fillRankReward, isWithin, rewardsOf } from "#uikit/rankRewards";
import { Rank_Type } from "../../../social/ranks/rankTypes";
import { seasonRewards } from "./seasonRewards";
import type prefab from "./UnionRankRewardDialog.prefab";

/** What the season is worth to each member, by the guild's place. */
export class UnionRankRewardDialog extends BaseDialog<typeof prefab, { rankId: number }> {
  override oninit(): void {
    const { ui } = this;
    const rank = getModel("RankModel").getMyRankInfo(Rank_Type.unionScore)?.rank ?? 0;
    const rows = rewardsOf(seasonRewards());
    ui.tip.text = Lang("WAR_SEASON_PAYS");
    ui.wares.show(rows.flatMap(({ reward }) => reward));
    ui.rows.show(rows, (cell, row) => fillRankReward(cell, row, rank));
    ui.place.text = rank ? format(I18N("第{0}名"), rank) : I18N("未上榜");
    ui.mine.show(rows.find((row) => isWithin(row, rank))?.reward ?? []);
  }
}
