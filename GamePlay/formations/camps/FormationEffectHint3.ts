import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./FormationEffectHint3.prefab";
import { showTiers } from "./showCamp";

const SOMEBODY = 106;

/** What a hero's camp is good for. */
export class FormationEffectHint3 extends HintPanel<typeof prefab, { heroId?: number; hideArrow?: boolean }> {
  override oninit(): void {
    const { ui } = this;
    const { heroId = SOMEBODY } = this.inData.data;
    const { lb2, lb3 } = tab.heroBase[heroId]!;
    ui.icon.pic = HeroesUtils.getHeroCampPath(heroId);
    ui.tips.text = Lang("CAMP_ADD_DES_2");
    ui.twice.visible = !!lb3;
    ui.twice.text = Lang(`CJZY_1${lb2}`);
    showTiers(ui, lb2);
  }
  override placed(): void {
    if (!this.inData.data.hideArrow) super.placed();
  }
}
