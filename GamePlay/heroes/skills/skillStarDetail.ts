/*
 * Explains one skill of one hero in a hint panel. The hero's record and the skill's index arrive
 * with the icon's data; from them comes the level, raised by the awakening bonus, and that sum
 * drives the icon, the text and the numbers. Two helpers then fill the optional parts, what the
 * next raise brings and the bond, and each hides its own part when there is nothing to tell.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { SkillIconData } from "#uikit/IconUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { UIUtils } from "#uikit/UIUtils";
import type { HeroRecord } from "../models/records";
import { skillBonus } from "../rules/awakening";
import type { Slot } from "../rules/heroSkills";
import { slotStage } from "../rules/heroSkills";
import { nextRaise } from "./nextRaise";
import { SkillUtils } from "./SkillUtils";
import { skillNumbers, skillType } from "./skillNumbers";
import type prefab from "./skillStarDetail.prefab";

/** A hero's skill: what it does with this hero's own level, and what makes it better. */
export class skillStarDetail extends HintPanel<typeof prefab, SkillIconData> {
  override oninit(): void {
    const { ui } = this;
    const { heroData, skillIndex } = this.inData.data.skillData!;
    const { skillId, level, lock } = heroData.skills[skillIndex]!;
    const { name, text } = tab.skillBase[skillId]!;
    const awakening = skillBonus(heroData);
    // The level that counts: a skill at level 8 with 2 awakening levels is worth 10. The kind line
    // below still shows the bare 8, with "+2" told apart in the awakening label.
    const worth = level + awakening.levels;
    const numbers = skillNumbers(skillId, worth);
    ui.icon.show({ icon: `tex/ui/iconSkill/${skillId}`, level: worth, locked: lock });
    ui.name.text = Lang(name);
    ui.kind.text = `${Lang(HeroesUtils.skillTypes[skillType(skillId)]!)}  Lv.${level}`;
    ui.text.text = SkillUtils.handleComSkillDesc(Lang(text), { inUlevel: worth });
    ui.awakening.visible = awakening.levels > 0;
    ui.awakening.text = `+${awakening.levels}`;
    ui.awakening.color = awakening.color;
    // A skill without figures gives an empty list, and its block is hidden.
    ui.numbers.visible = numbers.length > 0;
    ui.worth.text = numbers.join("   ");
    ui.locked.visible = lock;
    // The stage that opens the slot depends on the hero's lb1 and on the slot, not on the skill.
    ui.locked.text = format(I18N("+{0}阶解锁"), slotStage(tab.heroBase[heroData.id]!.lb1, skillIndex));
    this.showRaise(heroData, skillIndex as Slot, skillId);
    this.showBond(skillId);
  }
  private showRaise(heroData: HeroRecord, slot: Slot, skillId: number): void {
    const { ui } = this;
    // Undefined when no higher star raises this slot; the line is hidden then and the row lookup
    // below is skipped.
    const raise = nextRaise(heroData.id, heroData.star, slot);
    ui.next.visible = !!raise;
    if (!raise) return;
    const { name: becomes } = tab.skillBase[raise.skillId]!;
    // A raise may swap the skill for another. From 1011, a raise to 1015 at level 4 shows the new
    // name and "Lv.4"; a raise within the same skill shows the level alone.
    const what = raise.skillId === skillId ? `Lv.${raise.level}` : `${Lang(becomes)} Lv.${raise.level}`;
    ui.next.text = `${Lang("CHARACTER_TEXT_6")}${HeroesUtils.getHeroesStarDesc(heroData, raise.star)} → ${what}`;
  }
  /** Whoever is not here yet is grey. */
  private showBond(skillId: number): void {
    const { ui } = this;
    const { jbmz, fhd = "", fh = [] } = tab.skillBase[skillId]!;
    ui.bond.visible = !!jbmz;
    if (!jbmz) return;
    ui.bondName.text = Lang(jbmz);
    ui.bondText.text = Lang(fhd);
    ui.members.visible = fh.length > 0;
    const lines = Math.ceil(fh.length / 4);
    // Four members fit in a line, so the height must be worked out from their number: 5 members
    // make 2 lines, 152 * 2 + 16 = 320.
    ui.members.node.replace({ h: 152 * lines + 16 * (lines - 1) });
    const heroes = getModel("HeroesModel");
    ui.members.show(fh, (cell, id) => {
      const { skinId } = heroes.getDataById(id)!;
      cell.face.show({ face: heroFacePath(id, skinId), quality: tab.heroBase[id]!.qu });
      cell.memberName.text = Lang(tab.heroBase[id]!.name);
      UIUtils.setGray(cell.face, !heroes.ifHaveHero(id));
    });
  }
}
