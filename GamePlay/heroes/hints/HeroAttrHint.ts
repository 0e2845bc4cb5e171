import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { heroFactors } from "../../battle/fighters/getBaseAttr";
import { getAttrAddPro } from "../../battle/fighters/growth";
import type prefab from "./HeroAttrHint.prefab";

/** By how much all systems of the player together raise a hero's attack and hit points. */
export class HeroAttrHint extends HintPanel<typeof prefab, { heroId: number }> {
  override oninit(): void {
    const { heroId } = this.inData.data;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(heroId)!;
    const { bonuses } = heroes.getHeroBaseAttr(hero);
    const percent = (attribute: 0 | 2) => {
      const [, byLord] = getAttrAddPro(attribute, heroId, hero.stage, hero.star, heroes.getData().laird.stage);
      const [systems] = heroFactors(attribute, tab.heroBase[heroId]!, byLord, 0, bonuses);
      return `${Math.trunc(100 * (systems - 1) + 1e-6)}%`;
    };
    this.ui.atk.text = percent(0);
    this.ui.hp.text = percent(2);
  }
}
