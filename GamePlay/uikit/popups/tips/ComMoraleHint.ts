import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { written } from "../../numbers";
import { getMoraleIndex, moraleSp } from "../../smallHelpers";
import { UIUtils } from "../../UIUtils";
import type prefab from "./ComMoraleHint.prefab";
import { HintPanel } from "./HintPanel";

export interface Morale {
  /** Where it comes from: "name=value name=value name=value". */
  str?: string;
  /** Of one stage, in place of the current and the next one's. */
  morale?: number;
}
const [NOW, NEXT, THERE] = ["SQ_5", "SQ_6", "SQ_7"];
const reasons = ["SQ_8", "SQ_9", "SQ_10"];
/** Who feels like that, by level; and colors for the bubble's light ground. */
const faces = ["raccoon", "pigeon", "bag", "sock"] as const;
const colors = ["LC66", "LC65", "LC62", "LC61"] as const;

/** How the enemies feel, and why. */
export class ComMoraleHint extends HintPanel<typeof prefab, Morale> {
  override oninit(): void {
    const { moods, why } = this.ui;
    const { str = "", morale } = this.inData.data;
    const { morale: now, nextMorale: next } = getModel("BattleModel").getData();
    const shown: [string, number][] = morale
      ? [[THERE, morale]]
      : [
          [NOW, now || 1],
          [NEXT, next || 1],
        ];
    this.ui.face.pic = `tex/ui/heroIcon/${faces[getMoraleIndex(shown[0]![1]) - 1]!}`;
    moods.show(shown, (cell, [key, value]) => {
      const level = getMoraleIndex(value);
      cell.when.text = Lang(key);
      cell.icon.pic = `tex/ui/${moraleSp[level]}`;
      cell.value.text = `${written(Math.round(100 * value))}%`;
      UIUtils.setUI(cell.value, colors[level - 1]);
    });
    const parts = morale || !str ? [] : str.split(" ").slice(0, reasons.length);
    why.visible = parts.length > 0;
    why.show(parts, (cell, part, i) => {
      cell.reason.text = Lang(reasons[i]!);
      cell.by.text = part.split("=")[1] ?? "";
    });
  }
}
