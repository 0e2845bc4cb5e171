import type { RankReward } from "#content/ranges";
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { fillRankReward, isWithin, rewardsOf } from "#uikit/rankRewards";
import type prefab from "./ArenaRewardDialog.prefab";

interface Tab {
  title: string;
  tip: string;
  table: () => { [id: number]: RankReward | undefined };
}
/** By cup: every evening, and at the end. */
const tabs: { [cup in "street" | "city"]: readonly [Tab, Tab] } = {
  street: [
    { title: "每日排名奖励", tip: "保持排名到{22:00}可以获得以上奖励", table: () => tab.arenaDayRank },
    { title: "每周排名奖励", tip: "保持排名到{Sun 22:00}可以获得以上奖励", table: () => tab.arenaSeasonRank },
  ],
  city: [
    { title: "每日奖励", tip: "ARENA_TIPS_4", table: () => tab.arenaNDayRank },
    { title: "赛季奖励", tip: "ARENA_TIPS_5", table: () => tab.arenaNRank },
  ],
};

/** What places in a cup are worth. Nothing is claimed here: it comes by mail. */
export class ArenaRewardDialog extends BaseDialog<typeof prefab, { city: boolean; challegeFunc: () => void }> {
  private get cup(): readonly [Tab, Tab] {
    return tabs[this.inData.city ? "city" : "street"];
  }
  private get rank(): number {
    const arena = getModel("ArenaModel");
    return this.inData.city ? arena.getPeakRank() : arena.getCurRank();
  }

  override oninit(): void {
    const { ui, inData } = this;
    for (const [i, { title }] of this.cup.entries()) ui.tabs.rename(i, I18N(title));
    ui.tabs.changed = () => this.showTab();
    ui.go.onTap(() => {
      this.close();
      inData.challegeFunc();
    });
    ui.title.text = I18N(inData.city ? "巅峰场" : "初级场");
    const { sr, sr0 } = tab.arenaNBase[1]!;
    ui.forAll.text = I18N("冠军请全街");
    ui.treat.show(sr);
    ui.forOne.text = I18N("冠军自己留着");
    ui.keeps.show(sr0);
    this.showTab();
  }

  private showTab(): void {
    const { ui, rank } = this;
    const { tip, table } = this.cup[ui.tabs.chosen]!;
    const rows = rewardsOf(table());
    ui.tip.text = this.inData.city ? Lang(tip) : I18N(tip);
    ui.extras.visible = this.inData.city && ui.tabs.chosen === 1;
    ui.rows.node.replace({ h: ui.extras.visible ? 340 : 560 });
    ui.wares.show(rows.flatMap(({ reward }) => reward));
    ui.rows.show(rows, (cell, reward) => fillRankReward(cell, reward, rank));
    ui.own.visible = !this.inData.city;
    const own = rows.filter((reward) => isWithin(reward, rank)).at(-1);
    ui.place.text = rank ? format(I18N("第{0}名"), rank) : I18N("未上榜");
    ui.mine.visible = !!own;
    ui.mine.show(own?.reward ?? []);
    ui.nothing.visible = ui.go.visible = !own;
    ui.nothing.text = format(I18N("前{0}名才有奖励"), rows.at(-1)!.range[1]);
  }
}
