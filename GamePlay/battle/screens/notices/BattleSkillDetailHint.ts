/*
 * Fills the bubble for one player skill from its table row, once, when it opens.
 */
import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { castKind, waits } from "../../../heroes/skills/castKinds";
import { SkillUtils } from "../../../heroes/skills/SkillUtils";
import type prefab from "./BattleSkillDetailHint.prefab";

/** Explains a player skill beside its button. */
export class BattleSkillDetailHint extends HintPanel<typeof prefab, { id: number; skillLevel?: number }> {
  override oninit(): void {
    const { ui } = this;
    // Whoever gives no level gets the text for level 1.
    const { id, skillLevel = 1 } = this.inData.data;
    const row = tab.skillPlayer[id]!;
    const kind = castKind(id);
    ui.name.text = Lang(row.name);
    ui.level.text = format(I18N("{0}级"), skillLevel);
    ui.text.text = SkillUtils.getSkillPlayerDesc(id, { skillLevel });
    // Not each skill has a kind; without one the whole pill goes, not just its word.
    ui.kind.visible = !!kind;
    if (kind) {
      ui.kind.pic = `tex/ui/pill/${kind.pill}`;
      ui.kindText.text = kind.word;
    }
    // The wait before the first cast, then the one between casts.
    ui.first.text = waits(row.cdPre);
    ui.cd.text = waits(row.cd);
  }
}
