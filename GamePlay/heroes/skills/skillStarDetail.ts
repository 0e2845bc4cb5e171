import { tab } from "#content/tab";
import { I18N, Lang } from "#main/text";
import type { SkillIconData } from "#uikit/IconUtils";
import { HintPanel } from "#uikit/popups/HintPanel";
import { HeroesUtils } from "../HeroesUtils";
import type { Slot } from "../heroSkills";
import { slotStage } from "../heroSkills";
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
    const numbers = skillNumbers(skillId, level);
    ui.icon.show({ icon: `tex/ui/iconSkill/${skillId}`, level, locked: lock });
    ui.name.text = Lang(name);
    ui.kind.text = `${Lang(HeroesUtils.skillTypes[skillType(skillId)]!)}  Lv.${level}`;
    ui.text.text = SkillUtils.handleComSkillDesc(Lang(text), { inUlevel: level });
    ui.numbers.visible = numbers.length > 0;
    ui.worth.text = numbers.join("   ");
    ui.locked.visible = lock;
    ui.locked.text = `+${slotStage(tab.heroBase[heroData.id]!.lb1, skillIndex)} ${I18N("阶解锁")}`;
    const raise = nextRaise(heroData.id, heroData.star, skillIndex as Slot);
    ui.next.visible = !!raise;
    if (!raise) return;
    const { name: becomes } = tab.skillBase[raise.skillId]!;
    const what = raise.skillId === skillId ? `Lv.${raise.level}` : `${Lang(becomes)} Lv.${raise.level}`;
    ui.next.text = `${Lang("CHARACTER_TEXT_6")}${HeroesUtils.getHeroesStarDesc(heroData, raise.star)} → ${what}`;
  }
}
