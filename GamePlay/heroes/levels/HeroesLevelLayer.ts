import type { Node } from "#engine/Node";
import { BaseLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { GlobalUtils } from "#uikit/GlobalUtils";
import { HeroesUtils } from "../HeroesUtils";
import type { SubTabData } from "../subTabs";
import { flyGains } from "./flyGains";
import { takeStep } from "./growthButton";
import { heroLook, lordLook } from "./growthLook";
import type prefab from "./HeroesLevelLayer.prefab";

const topBar = {
  showNode: [
    { type: 1, id: "power" },
    { type: 2, id: "1" },
    { type: 1, id: HeroesUtils.itemStageId },
  ],
};

/** The lord and the heroes of the main line, and what each needs to grow. */
export class HeroesLevelLayer extends BaseLayer<typeof prefab, SubTabData> {
  private stale = false;

  override oninit(): void {
    this.fill();
    this.setTopBar();
  }
  refreshData(): void {
    if (this.rootNode.shown) this.fill();
    else this.stale = true;
  }
  override onShow(): void {
    if (this.stale) this.fill();
    this.setTopBar();
  }
  private setTopBar(): void {
    this.inData.parentView?.refreshTopNode(undefined, topBar);
  }

  private fill(): void {
    this.stale = false;
    const grid = getModel("FormationModel").getGridDataByFormationType() ?? {};
    const heroes = HeroesUtils.posSort.flatMap((seat) => grid[seat]?.heroId ?? []);
    this.ui.lord.show(lordLook(), {
      face: () => ShowDialog("heroesView", "LairdDetailMainDialog", { id: 1 }),
      action: (button) => this.grow(null, button),
    });
    this.ui.seated.text = `${I18N("上阵英雄")} ${heroes.length}/${HeroesUtils.posSort.length}`;
    this.ui.heroes.show(heroes, ({ hero }, id) =>
      hero.show(heroLook(id), { face: () => this.showHero(id), action: (button) => this.grow(id, button) }),
    );
  }
  private showHero(id: number): void {
    GlobalUtils.showHeroesDetailLayer({ id, closeCall: () => this.setTopBar() });
  }
  private grow(heroId: number | null, from: Node): void {
    const heroes = getModel("HeroesModel");
    takeStep(heroId, heroes.getGrowthStep(heroId), (levels) =>
      flyGains(from, heroes.getLevelAddAttr(heroId, heroId === null, levels)),
    );
  }
}
