import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./HeroJobHint.prefab";

const SOMEBODY = 106;

/** What a hero's job is about. */
export class HeroJobHint extends HintPanel<typeof prefab, { heroId?: number }> {
  override oninit(): void {
    const { lb1 } = tab.heroBase[this.inData.data.heroId ?? SOMEBODY]!;
    this.ui.icon.pic = HeroesUtils.getHeroJobPath(lb1);
    this.ui.name.text = Lang(HeroesUtils.classTypes[lb1]!);
    this.ui.text.text = Lang(`ZYDJ_${2 * lb1}`);
  }
}
