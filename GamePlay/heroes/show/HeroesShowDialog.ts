import { tab } from "#content/tab";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { IconUtils } from "#uikit/IconUtils";
import { nameButton } from "../../guide/buttons";
import { HeroesUtils } from "../HeroesUtils";
import type { HeroRecord } from "../models/records";
import type prefab from "./HeroesShowDialog.prefab";

export interface ShowData {
  id: number;
  /** Not new: what the hero can become at best. */
  hideNewSp?: boolean;
  /** As with this star. */
  showStr?: number | string;
}
const ABOVE = 3;

/** Somebody new comes through the door, or could. */
export class HeroesShowDialog extends BaseView<typeof prefab, ShowData> {
  override showAnimType: number = ShowAnimType.None;

  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  private figure(): string {
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  override oninit(): void {
    const { ui } = this;
    const { id, hideNewSp } = this.inData;
    const hero = this.shown();
    const { name, qu, lb1, lb2 } = tab.heroBase[id]!;
    AudioManager.playSound("sound/Common_herostar_up");
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.isNew.visible = !hideNewSp;
    ui.figure.show(this.figure());
    ui.quality.text = HeroesUtils.qualityName(qu);
    ui.name.text = Lang(name);
    ui.stars.show(hero.star);
    ui.camp.pic = HeroesUtils.getHeroCampPath(id);
    ui.job.text = `${Lang(HeroesUtils.classTypes[lb1]!)} · ${Lang(tab.camp[lb2]?.name ?? "")}`;
    ui.job.onTap(() =>
      ViewManager.Instance().ShowHintView("common", "HeroJobHint", ui.job.node, ABOVE, { heroId: id }),
    );
    nameButton(this, "goOn", () => ui.close.node);
    ui.skills.show(Object.values(hero.skills), ({ icon }, { Id, skillId, maxLevel, level }) => {
      const skillData = { heroData: hero, skillIndex: Id };
      IconUtils.updateSkillIcon(icon, { skillId, level: hideNewSp ? maxLevel : level, eventType: 1, skillData });
    });
  }
  private shown(): HeroRecord {
    const { id, hideNewSp, showStr } = this.inData;
    const heroes = getModel("HeroesModel");
    const star = Number(showStr) || (hideNewSp ? heroes.HeroMaxStar : 0);
    return star ? heroes.getNotHaveHeroDataById(id, heroes.HeroMaxStage, star)! : heroes.getDataById(id)!;
  }
}
