/*
 * Shows the name and count of the item that `ShowcaseView` passes when its cell is tapped.
 */
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./ShowcaseHint.prefab";
import type { ShowcaseItem } from "./stock";

export class ShowcaseHint extends HintPanel<typeof prefab, ShowcaseItem> {
  override oninit(): void {
    const { name, count, quality } = this.inData.data;
    this.ui.name.text = name;
    // Quality 3 gives the style `q3`.
    this.ui.name.style = `q${quality as 1}`;
    this.ui.count.text = `拥有 ${count}`;
  }
}
