import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { IconUtils } from "../../IconUtils";
import { HintPanel } from "../tips/HintPanel";
import { shownSkill } from "./gunSkills";
import type prefab from "./Wd7_4.prefab";

/** The skill of a main gun. */
export class Wd7_4 extends HintPanel<typeof prefab, { id: number }> {
  override oninit(): void {
    const { skill: skillId, level } = shownSkill(this.inData.data.id);
    IconUtils.updateSkillIcon(this.ui.skill, { skillId, level });
    this.ui.effect.text = Lang(tab.skillBase[skillId]?.text ?? "");
  }
}
