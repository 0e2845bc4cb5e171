import { BaseLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { flyGains } from "../heroes/levels/flyGains";
import { growthOffer, takeStep } from "../heroes/levels/growthButton";
import { lordSheet } from "../heroes/levels/sheetLook";
import type prefab from "./LairdDetailDialog_Main.prefab";

/** The boss's own tab: the next level or stage, and what it does for the main gun and the team. */
export class LairdDetailDialog_Main extends BaseLayer<typeof prefab> {
  override oninit(): void {
    this.refreshData();
  }
  refreshData(): void {
    const { sheet, action } = this.ui;
    const heroes = getModel("HeroesModel");
    const step = heroes.getGrowthStep(null);
    sheet.show(lordSheet(), { gift: () => ShowDialog("heroesView", "LairdStage3Dialog") });
    action.show(growthOffer(step));
    action.onTap(() =>
      takeStep(null, step, (levels) => flyGains(action.node, heroes.getLevelAddAttr(null, true, levels))),
    );
  }
}
