import { tab } from "#content/tab";
import { Lang } from "#main/text";
import type { SkillIconData } from "#uikit/IconUtils";
import { HintPanel } from "#uikit/popups/HintPanel";
import type prefab from "./skillDetail.prefab";

/** Who never chose a skill is told about the first one. */
const FIRST = 1011;

/** A skill that belongs to nobody in particular. */
export class skillDetail extends HintPanel<typeof prefab, SkillIconData> {
  override oninit(): void {
    const { ui } = this;
    const asked = this.inData.data.skillId;
    const skillId = tab.skillBase[asked] ? asked : FIRST;
    const { name, text } = tab.skillBase[skillId]!;
    ui.icon.show({ icon: `tex/ui/iconSkill/${skillId}` });
    ui.name.text = Lang(name);
    ui.text.text = Lang(text);
    for (const part of [ui.kind, ui.awakening, ui.numbers, ui.locked, ui.next, ui.bond]) part.visible = false;
  }
}
