/*
 * Shows the item that a bonus event pays more of, with a button that leads to where it is earned.
 */
import { tab } from "#content/tab";
import { S_itemShowType } from "#shared/ConstUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { bonusItem } from "./bonusRules";
import { NoticeLayer } from "./NoticeLayer";

/** Somewhere more is paid for a while. */
export class ActAdditionLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    const { actId } = this.inData;
    const { desA, desB, additionId } = tab.actAddition[actId]!;
    this.tell({ head: desA, joke: desB });
    // Comes after `tell`, which empties the strip when given no gifts. The 0 is a filler, as
    // counts are hidden.
    this.ui.gifts.show([[bonusItem[additionId[0]]!, 0]], {
      notShowCount: true,
      showType: S_itemShowType.ActAdd,
      ext: { id: actId },
    });
    this.ui.go.onTap(() => SystemUtils.systemJump(this.row.jump!, {}, true));
  }
}
