/*
 * Fills the skill hint from the skill's table row alone. No hero and no level come in here, so it
 * shows icon, name and text, and hides the rest of the shared bubble.
 */
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { knownSkill, type SkillIconData } from "#uikit/IconUtils";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./skillDetail.prefab";

/** A skill that belongs to nobody in particular. */
export class skillDetail extends HintPanel<typeof prefab, SkillIconData> {
  override oninit(): void {
    const { ui } = this;
    const skillId = knownSkill(this.inData.data.skillId);
    const { name, text } = tab.skillBase[skillId]!;
    ui.icon.show({ icon: `tex/ui/iconSkill/${skillId}` });
    ui.name.text = Lang(name);
    ui.text.text = Lang(text);
    // These parts need a hero or a level; skillStarDetail fills the same names.
    for (const part of [ui.kind, ui.awakening, ui.numbers, ui.locked, ui.next, ui.bond]) part.visible = false;
  }
}
