import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { written } from "#uikit/numbers";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { SkillUtils } from "../../../heroes/skills/SkillUtils";
import type prefab from "./BattleSkillDetailHint.prefab";

/** What a player skill is for, and the slip that says so. */
const kinds = {
  1: { word: "伤害", pill: "red" },
  2: { word: "辅助", pill: "green" },
  3: { word: "控制", pill: "purple" },
  4: { word: "召唤", pill: "blue" },
} as const;

/** Explains a player skill beside its button. */
export class BattleSkillDetailHint extends HintPanel<typeof prefab, { id: number; skillLevel?: number }> {
  override oninit(): void {
    const { ui } = this;
    const { id, skillLevel = 1 } = this.inData.data;
    const row = tab.skillPlayer[id]!;
    const kind = row.lab && kinds[row.lab];
    const seconds = ([ms = 0]: readonly number[]) => format(I18N("{0} 秒"), written(ms / 1000));
    ui.name.text = Lang(row.name);
    ui.level.text = format(I18N("{0} 级"), skillLevel);
    ui.text.text = SkillUtils.getSkillPlayerDesc(id, { skillLevel });
    ui.kind.visible = !!kind;
    if (kind) {
      ui.kind.pic = `tex/ui/pill/${kind.pill}`;
      ui.kindText.text = I18N(kind.word);
    }
    ui.first.text = seconds(row.cdPre);
    ui.cd.text = seconds(row.cd);
  }
}
