import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { setPowerNumberShow } from "#uikit/numbers";
import { type GunSkill, wayAt } from "#uikit/popups/panels/gunSkills";
import { topStar } from "../../heroes/rules/growthRules";
import { Entrance } from "../../heroes/show/Entrance";
import type prefab from "./gunMergeShowDialog.prefab";
import { showWays } from "./gunSheet";
import { salvo, shotPictures } from "./salvo";
import { starWorth } from "./starWorth";

export interface GunShown {
  /** `max`: not owned, or not asked about; what it can become at best. */
  param: { id: number; max?: boolean };
}
/** The first shot, in ms. */
const READY = 600;

/** A new main gun says hello, with what it shoots. */
export class gunMergeShowDialog extends Entrance<typeof prefab, GunShown> {
  protected figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.param.id);
  }
  private get star(): number {
    const { id, max } = this.inData.param;
    return max ? topStar() : getModel("HeroesModel").getGunDataById(id).star;
  }
  override setEnterData(): void {
    const { id } = this.inData.param;
    this.preloadResList = [this.figure(), ...shotPictures(id, wayAt(id, this.star))];
  }
  override oninit(): void {
    const { ui, star } = this;
    const { id, max } = this.inData.param;
    const { name, qu, pos = "" } = tab.heroBase[id]!;
    this.enter(ui, qu);
    if (max) ui.news.text = I18N("主炮预览");
    ui.quality.show(qu);
    ui.name.text = Lang(name);
    ui.stars.show(star);
    ui.manners.text = Lang(pos);
    this.showWorth(star);
    const fire = (way: GunSkill) => salvo(ui.figure.picture, id, way);
    showWays(ui, id, star, fire, 1);
    this.delayCall(READY, () => fire(wayAt(id, star)), 1);
  }
  /** What it can do with the lord's level, and what it does for all others. */
  private showWorth(star: number): void {
    const { id } = this.inData.param;
    const heroes = getModel("HeroesModel");
    const { level, stage } = heroes.getData().laird;
    const { atk, hp } = heroes.getGunBaseAttr({ id, level, stage, star });
    const [fight, heart, ...all] = starWorth(id, star);
    this.ui.worth.show(
      [
        { ...fight!, name: I18N("攻击"), value: setPowerNumberShow(atk) },
        { ...heart!, name: I18N("生命"), value: setPowerNumberShow(hp) },
        ...all.map((worth) => ({ ...worth, value: worth.at(star) })),
      ],
      ({ gain }, stat) => gain.show(stat),
    );
  }
}
