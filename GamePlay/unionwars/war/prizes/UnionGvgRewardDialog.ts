import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import type { RankEntry } from "#proto/gen/messages";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { fillRankReward, isWithin, rewardsOf } from "#uikit/rankRewards";
import { closeWithGuild } from "../../../union/closeWithGuild";
import { seasonRewards } from "../ranks/seasonRewards";
import { type WarTask, WarTaskState } from "../tasks";
import type prefab from "./UnionGvgRewardDialog.prefab";

const [TODAY, SEASON] = [0, 1];
/** Done by the player alone; the others by the whole guild. */
const OWN = 1;
type Cell = Parameters<Parameters<View<"UnionGvgRewardDialog">["ui"]["tasks"]["show"]>[1]>[0];

/** Granny packs lunch: what the day's war and the season are worth. `rankData`: the guild's place. */
export class UnionGvgRewardDialog extends BaseDialog<typeof prefab, { rankData: Partial<RankEntry> }> {
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("UnionGvgModel");

  override oninit(): void {
    const { ui } = this;
    closeWithGuild(this);
    ui.tabs.changed = (tab) => {
      ui.tasks.visible = tab === TODAY;
      ui.season.visible = tab === SEASON;
    };
    ui.tabs.choose(TODAY);
    this.drawSeason();
    this.keepDrawn(() => this.drawTasks(), "UnionGvgModel");
  }

  private drawTasks(): void {
    const { ui, model } = this;
    ui.tabs.red(TODAY, model.checkRewardRed());
    const tasks = model.tasks.sort((a, b) => b.state - a.state);
    ui.tasks.show(tasks, (cell, task) => this.fill(cell, task), {
      take: ({ id }) => claim("ClashServer", "TakeRewards", { ids: [id] }, undefined, { type: 2 }),
    });
  }
  private fill(cell: Cell, { type2, des, param, award, progress, state }: WarTask): void {
    const isReady = state === WarTaskState.Ready;
    const { avatar, flag } = getModel("UnionModel").getUnionGuildData();
    cell.card.pic = isReady ? "tex/ui/panel/lord" : "tex/ui/panel/card";
    cell.card.node.opacity = state === WarTaskState.Taken ? 170 : 255;
    cell.head.visible = type2 === OWN;
    IconUtils.setHeadPicByAvatarInfo(cell.head, getModel("UserModel").getAvatarInfo());
    if (type2 === OWN) cell.badge.visible = false;
    else cell.badge.show(avatar, flag);
    cell.what.text = LangWithParam(des, [param]);
    cell.progress.show(progress, param);
    cell.progress.color = progress >= param ? "good" : "main";
    cell.prizes.show(award);
    cell.take.visible = isReady;
    cell.taken.visible = state === WarTaskState.Taken;
    cell.later.visible = state === WarTaskState.Open;
  }

  private drawSeason(): void {
    const { ui } = this;
    const { rank = 0 } = this.inData.rankData;
    const rows = rewardsOf(seasonRewards());
    const own = rows.find((row) => isWithin(row, rank));
    ui.rows.show(rows, (cell, row) => fillRankReward(cell, row, rank));
    ui.tip.text = Lang("WAR_SEASON_PAYS");
    ui.place.text = rank ? format(I18N("第{0}名"), rank) : I18N("未上榜");
    ui.mine.show(own?.reward ?? []);
    ui.nothing.visible = !own;
    ui.nothing.text = format(I18N("前{0}名才有奖励"), rows.at(-1)?.range[1] ?? 0);
  }
}
