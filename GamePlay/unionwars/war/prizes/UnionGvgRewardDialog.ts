import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowAnimType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ServerManager, send } from "#net/ServerManager";
import type { RankEntry } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { type Price, summed } from "#shared/itemRules";
import { claim } from "#uikit/claim";
import { fillRankReward, isWithin, rewardsOf } from "#uikit/rankRewards";
import { showRewardView } from "#uikit/rewards";
import { closeWithGuild } from "../../../union/closeWithGuild";
import { seasonRewards } from "../ranks/seasonRewards";
import { type WarTask, WarTaskState } from "../tasks";
import type prefab from "./UnionGvgRewardDialog.prefab";

const [TODAY, SEASON] = [0, 1];
/** Done by the player alone; the others by the whole guild. */
const OWN = 1;
type Cell = CellOf<View<"UnionGvgRewardDialog">["ui"]["tasks"]>;

/** Granny packs lunch: what the day's war and the season are worth. `rankData`: the guild's place. */
export class UnionGvgRewardDialog extends BaseDialog<typeof prefab, { rankData: Partial<RankEntry> }> {
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("UnionGvgModel");
  /** All that is ready is on its way. */
  private isClaiming = false;

  override oninit(): void {
    const { ui } = this;
    closeWithGuild(this);
    ui.tabs.changed = (tab) => {
      ui.today.visible = tab === TODAY;
      ui.season.visible = tab === SEASON;
    };
    ui.tabs.choose(TODAY);
    ui.all.onTap(() => this.claimAll());
    this.drawSeason();
    this.keepDrawn(() => this.drawTasks(), "UnionGvgModel");
  }

  private get ready(): WarTask[] {
    return this.model.tasks.filter(({ state }) => state === WarTaskState.Ready);
  }
  private drawTasks(): void {
    const { ui, model, ready } = this;
    ui.tabs.red(TODAY, ready.length > 0);
    ui.sum.show(summed(ready.flatMap(({ award }) => award)));
    ui.all.color = ready.length ? "main" : "off";
    const tasks = model.tasks.sort((a, b) => b.state - a.state);
    ui.tasks.show(tasks, (cell, task) => this.fill(cell, task), {
      card: ({ id, state }) => {
        if (state !== WarTaskState.Ready) return;
        if (this.isClaiming) ServerManager.Instance().tellLost();
        else claim("ClashServer", "TakeRewards", { ids: [id] }, undefined, { type: 2 });
      },
    });
  }
  private fill(cell: Cell, { type2, des, param, award, progress, state }: WarTask): void {
    const isReady = state === WarTaskState.Ready;
    const isOpen = state === WarTaskState.Open;
    const { avatar, flag } = getModel("UnionModel").getUnionGuildData();
    cell.card.pic = isReady ? "tex/ui/panel/lord" : "tex/ui/panel/card";
    cell.card.node.opacity = state === WarTaskState.Taken ? 170 : 255;
    cell.own.visible = type2 === OWN;
    if (type2 === OWN) cell.badge.visible = false;
    else cell.badge.show(avatar, flag);
    cell.ready.visible = !isOpen;
    cell.open.visible = cell.progress.visible = isOpen;
    cell.ready.text = cell.open.text = LangWithParam(des, [param]);
    cell.progress.show(progress, param);
    cell.prizes.show(award);
    cell.tick.visible = !isOpen;
  }

  /** Each has a request of its own; all of them are on one receipt. */
  private claimAll(): void {
    const ids = this.ready.map(({ id }) => id);
    if (this.isClaiming) return ServerManager.Instance().tellLost();
    if (!ids.length) return ShowTips(I18N("现在没有能领的"));
    this.isClaiming = true;
    const got: Price[] = [];
    const next = (): void => {
      const id = ids.shift();
      if (id !== undefined)
        return send("ClashServer", "TakeRewards", { ids: [id] }, ({ code, show }) => {
          if (code === RET.Success) for (const { id = 0, count = 0 } of show) got.push([id, count]);
          next();
        });
      this.isClaiming = false;
      if (got.length) showRewardView({ rewardData: summed(got).map(([id, count]) => ({ id, count })) });
    };
    next();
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
