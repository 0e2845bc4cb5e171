import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { showSuit } from "../showSuit";
import type prefab from "./TreasureSuitInfoLayer.prefab";

/** The suit of a treasure, with everything that it will ever do. */
export class TreasureSuitInfoLayer extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    this.ui.outside.onTap(() => this.close());
    const suit = tab.treasure[this.inData.id]!.suit!;
    this.keepDrawn(() => showSuit(this.ui, suit, tab.treasureSuit[suit]!.skillDes), "TreasureModel");
  }
}
