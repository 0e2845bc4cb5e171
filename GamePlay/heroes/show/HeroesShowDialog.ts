/*
 * Presents one hero with quality, stars, job and skills. `shown` first settles which record to
 * display, the player's own or one made up for a given star, and `oninit` fills the screen from
 * it.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { nameButton } from "../../guide/buttons";
import { showJob } from "../detail/showPerson";
import type { HeroRecord } from "../models/records";
import { Entrance } from "./Entrance";
import type prefab from "./HeroesShowDialog.prefab";

export interface ShowData {
  id: number;
  /** Not new: what the hero can become at best. */
  hideNewSp?: boolean;
  /** As with this star. */
  showStr?: number | string;
}

/** Somebody new comes through the door, or could. */
export class HeroesShowDialog extends Entrance<typeof prefab, ShowData> {
  protected figure(): string {
    // Asks for the look at 1, whatever star is shown below.
    return getModel("HeroesModel").fullSizeOf(this.inData.id, 1);
  }
  override oninit(): void {
    const { ui } = this;
    const { id, hideNewSp } = this.inData;
    const hero = this.shown();
    const { name, qu } = tab.heroBase[id]!;
    this.enter(ui, qu);
    ui.isNew.visible = !hideNewSp;
    ui.quality.show(qu);
    ui.name.text = Lang(name);
    ui.stars.show(hero.star);
    showJob(ui, id);
    nameButton(this, "goOn", () => ui.close.node);
    // A preview gives the icon the level reached with the last star, otherwise the one the record
    // has.
    ui.skills.show(Object.values(hero.skills), ({ icon }, { Id, skillId, maxLevel, level }) => {
      const skillData = { heroData: hero, skillIndex: Id };
      IconUtils.updateSkillIcon(icon, { skillId, level: hideNewSp ? maxLevel : level, eventType: 1, skillData });
    });
  }
  private shown(): HeroRecord {
    const { id, hideNewSp, showStr } = this.inData;
    const heroes = getModel("HeroesModel");
    // A `showStr` of "4" gives 4. If it is missing, zero or no number, a preview takes the top
    // star, and a new hero gets 0, which means the player's own record.
    const star = Number(showStr) || (hideNewSp ? heroes.HeroMaxStar : 0);
    // A made-up record stands at the highest stage. Without a star the player must already own the
    // hero.
    return star ? heroes.getNotHaveHeroDataById(id, heroes.HeroMaxStage, star)! : heroes.getDataById(id)!;
  }
}
