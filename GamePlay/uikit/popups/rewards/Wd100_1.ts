import { updateItem } from "../../IconUtils";
import { HintPanel } from "../tips/HintPanel";
import type prefab from "./Wd100_1.prefab";

const PITCH = 110;
/** The piece of a sixth says that there are more. */
const MOST = 5.4;

/** What lies in a box. */
export class Wd100_1 extends HintPanel<typeof prefab, { items: readonly (readonly [item: number, count: number])[] }> {
  override oninit(): void {
    const { items } = this.inData.data;
    this.ui.items.node.replace({ w: PITCH * Math.min(Math.max(items.length, 1), MOST) + 10 });
    this.ui.items.show(items, ({ item }, [itemId, count]) => updateItem(item, { itemId, count, click: 2 }));
  }
}
