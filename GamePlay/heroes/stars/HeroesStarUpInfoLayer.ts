/*
 * Explains what new stars did for one hero by setting the record from before beside the model's
 * present one. The record handed in must still carry the old star, since the new one is that plus
 * canStarNum; level, stage and skills are read afresh by id. oninit fills the card and the step,
 * numbers supplies the table, and showSkills adds a row for each raised skill.
 */
import { tab } from "#content/tab";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { IconUtils, knownSkill } from "#uikit/IconUtils";
import { SkillUtils } from "../skills/SkillUtils";
import { showChanges } from "../stages/showStage";
import { type Change, change, powers } from "../stages/stageChange";
import type prefab from "./HeroesStarUpInfoLayer.prefab";
import type { Riser } from "./HeroesUpSatrPreDialog";
import { levelsText, raisedSkills, starShare } from "./starChange";

/** What new stars have made of a hero. */
export class HeroesStarUpInfoLayer extends BaseLayer<typeof prefab, Riser> {
  override oninit(): void {
    const { ui } = this;
    const { heroData: old, canStarNum } = this.inData;
    const { id } = old;
    // With 3 stars before and a canStarNum of 2, the layer speaks of 5.
    const star = old.star + canStarNum;
    ui.bg.onTap(() => this.destroy());
    ui.who.show(old, star, getModel("HeroesModel").countChips(id));
    ui.from.text = format(I18N("{0}星"), old.star);
    ui.to.text = format(I18N("{0}星"), star);
    showChanges(ui, this.numbers(star));
    this.showSkills(star);
  }
  private numbers(star: number): Change[] {
    const { heroData: old } = this.inData;
    const heroes = getModel("HeroesModel");
    const now = heroes.getDataById(old.id)!;
    const { level, stage } = now;
    // The old side is worked out with the present level and stage and only the star of before, so
    // that a level gained in between does not pass for the stars' doing.
    const [before, after] = [heroes.getHeroBaseAttr(now, level, stage, old.star), heroes.getHeroBaseAttr(now)];
    const power = (s: number) => heroes.getHeroPower(now, level, stage, s);
    const seated = getModel("FormationModel").checInFormation(old.id).code !== undefined;
    // For a hero in the formation the powers stored in the two records are compared. For one
    // outside it both are computed at the present level and stage, so only the star differs.
    const [oldPower, newPower] = seated ? [old.power, now.power] : [power(old.star), power(star)];
    return [
      powers("战力", oldPower, newPower),
      powers("攻击", before.atk, after.atk),
      powers("生命", before.hp, after.hp),
      change("基础攻击、生命", starShare(old.star), starShare(star)),
      change("装备增幅", starShare(old.star), starShare(star)),
    ];
  }
  private showSkills(star: number): void {
    const { id, star: before } = this.inData.heroData;
    const heroData = getModel("HeroesModel").getDataById(id)!;
    // Asks once for the whole rise, from the old star to the new one, however many stars lie
    // between. If no skill was raised, the block is hidden.
    const raised = raisedSkills(id, before, star);
    this.ui.skills.visible = raised.length > 0;
    this.ui.skills.show(raised, (cell, skill) => {
      const { slot, skillId, level, awake } = skill;
      const { name, text } = tab.skillBase[knownSkill(skillId)]!;
      IconUtils.updateSkillIcon(cell.skill, {
        skillId,
        level,
        awake,
        notName: true,
        eventType: 1,
        skillData: { skillIndex: slot, heroData },
      });
      cell.skillName.text = Lang(name);
      cell.levels.text = levelsText(heroData, skill);
      cell.what.text = SkillUtils.handleComSkillDesc(Lang(text), { inUlevel: level });
    });
  }
}
