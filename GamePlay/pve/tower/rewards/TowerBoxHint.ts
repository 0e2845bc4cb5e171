import type { Price } from "#shared/itemRules";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./TowerBoxHint.prefab";

/** What lies in a box that the player can't open yet. */
export class TowerBoxHint extends HintPanel<typeof prefab, { towerData: { reward?: readonly Price[] } }> {
  override oninit(): void {
    this.ui.rewards.show(this.inData.data.towerData.reward ?? []);
  }
}
