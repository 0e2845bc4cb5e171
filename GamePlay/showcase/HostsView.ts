import { DIAMONDS, GOLD, MEDALS, TEA } from "#content/items";
import { BaseView } from "#main/BaseView";
import { writeRow } from "#uikit/writeRow";
import type prefab from "./HostsView.prefab";

const numbers = [
  ["攻击", "2311"],
  ["生命", "6.11万"],
  ["攻速", "0.9 /秒"],
  ["防御", "444"],
  ["护甲", "45%"],
  ["治疗", "12%"],
] as const;

/** Who is at home in dialogs, what stands under their awnings, and how they write numbers. */
export class HostsView extends BaseView<typeof prefab> {
  override oninit(): void {
    const { heap, plates, board, menu } = this.ui;
    heap.show("tex/ui/item/medal", 10);
    plates.show([
      [GOLD, 10_000],
      [DIAMONDS, 30],
      [MEDALS, 11],
      [TEA, 2],
    ]);
    board.show(numbers.slice(0, 4), writeRow);
    menu.show(numbers.slice(4), writeRow);
  }
}
