import type { Node } from "#engine/Node";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { GlobalUtils } from "#uikit/GlobalUtils";
import { nameButton, speakers } from "../../guide/buttons";
import { SubTab } from "../SubTab";
import { growthBar } from "../topBar";
import { flyGains } from "./flyGains";
import { takeStep } from "./growthButton";
import { heroLook, lordLook } from "./growthLook";
import type prefab from "./HeroesLevelLayer.prefab";
import { newcomers } from "./newcomers";
import { showSeat } from "./showSeat";

/** The lord and the heroes of the main line, and what each needs to grow. */
export class HeroesLevelLayer extends SubTab<typeof prefab> {
  protected readonly topBar = growthBar;

  override oninit(): void {
    super.oninit();
    nameButton(this, "lord", () => this.ui.lord.ui.action.node);
    for (const i of [0, 1])
      nameButton(this, `hero${i + 1}` as "hero1", () => {
        const row = HeroesUtils.seated().indexOf(speakers()[i]!);
        return this.ui.heroes.cells[row]?.ui.hero.ui.action.node;
      });
  }

  protected draw(): void {
    const heroes = HeroesUtils.seated();
    const free = HeroesUtils.posSort.length - heroes.length;
    this.ui.lord.show(lordLook(), {
      face: () => ShowDialog("heroesView", "LairdDetailMainDialog", { id: 1 }),
      action: (button) => this.grow(null, button),
    });
    this.ui.seated.text = `${I18N("上阵英雄")} ${heroes.length}/${HeroesUtils.posSort.length}`;
    const coming = newcomers(getModel("BattleModel").getStageId(), (id) => getModel("HeroesModel").ifHaveHero(id));
    this.ui.heroes.show([...heroes, ...Array.from({ length: free }, (_, i) => coming[i])], (cell, row) => {
      cell.hero.visible = typeof row === "number";
      cell.free.visible = !cell.hero.visible;
      if (typeof row !== "number") return showSeat(cell.free, cell, row);
      const action = (button: Node) => this.grow(row, button);
      cell.hero.show(heroLook(row), { face: () => this.showHero(row), action });
    });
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
