import { getModel } from "#main/ModelManager";
import { FreshLayer } from "#uikit/FreshLayer";
import { showCollection } from "./showCollection";
import type prefab from "./TreasureOptLayer4.prefab";

const STARS = 1;

/** Who can wake up now, and who can have another star. */
export class TreasureOptLayer4 extends FreshLayer<typeof prefab, object> {
  protected draw(): void {
    const model = getModel("TreasureModel");
    const [rows, , ids] = model.getCanStarList();
    showCollection(this.ui, rows, "TREASURE_NONES", (id) => model.openTreaInfoPanel(id, ids, false, STARS));
  }
}
