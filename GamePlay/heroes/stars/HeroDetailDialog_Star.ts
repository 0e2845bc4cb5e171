import { tab } from "#content/tab";
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { DetailTab } from "../detail/DetailTab";
import { showStage } from "../stages/showStage";
import type prefab from "./HeroDetailDialog_Star.prefab";
import { starChange } from "./starChange";

/** Fragments make a hero, and then every further star. */
export class HeroDetailDialog_Star extends DetailTab<typeof prefab> {
  protected override draw(): void {
    const { ui } = this;
    const id = this.inData.view.heroId;
    const { notHave, needChips = 0 } = getModel("HeroesModel").getDataById(id)!;
    const itemId = tab.heroBase[id]!.fr!;
    const have = getModel("ItemModel").getCountByItemId(itemId);
    const change = starChange(id);
    const cost = notHave ? needChips : (change?.cost ?? 0);
    IconUtils.updateItem(ui.chip, { itemId, count: have, click: 2 });
    ui.chipName.text = Lang(tab.item[itemId]!.name);
    ui.have.visible = cost > 0;
    ui.have.show(have, cost);
    ui.next.visible = !!change;
    if (change) showStage(ui, change, id);
    ui.full.visible = !change;
    const enough = have >= cost;
    ui.action.show(
      cost
        ? { text: I18N(notHave ? "激活" : "升星"), icon: "tex/ui/item/puzzle", cost, enough, red: enough }
        : { text: I18N("星级已满"), color: "off" },
    );
    ui.action.onTap(() => {
      if (!cost) ShowTips(I18N("星级已满"));
      else if (!enough) showMissing(itemId);
      else if (notHave) this.make(id);
      else this.raise(id);
    });
  }
  private make(id: number): void {
    ask("HeroesServer", "Merge", { id }, () => ShowView("heroesView", "HeroesShowDialog", { id }));
  }
  private raise(id: number): void {
    const change = starChange(id)!;
    ask("HeroesServer", "HeroUpStar", { id }, () =>
      ShowDialog("heroesView", "HeroesStarDialog", { id, change, updateCall: () => showPowerChange() }),
    );
  }
}
