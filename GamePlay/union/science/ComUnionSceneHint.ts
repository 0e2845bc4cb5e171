import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { attributeText } from "../../heroes/attributeText";
import type prefab from "./ComUnionSceneHint.prefab";

/** A jar of the shelf, or with type 2 anything that has a line to say. */
type About = { type?: 1; targetId: number } | { type: 2; data: { des: string } };

/** What a try on a jar gives. */
export class ComUnionSceneHint extends HintPanel<typeof prefab, About> {
  override oninit(): void {
    const { data: about } = this.inData;
    const lines =
      about.type === 2
        ? [Lang(about.data.des)]
        : tab.unionResearch[about.targetId]!.attr.map(([attribute, value]) => attributeText(attribute, value));
    this.ui.lines.show(lines, (cell, line) => {
      cell.line.text = line;
    });
  }
}
