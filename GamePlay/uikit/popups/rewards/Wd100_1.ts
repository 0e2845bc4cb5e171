import type { Price } from "#shared/itemRules";
import { HintPanel } from "../tips/HintPanel";
import type prefab from "./Wd100_1.prefab";

/** What lies in a box. */
export class Wd100_1 extends HintPanel<typeof prefab, { items: readonly Price[] }> {
  override oninit(): void {
    this.ui.items.show(this.inData.data.items);
  }
}
