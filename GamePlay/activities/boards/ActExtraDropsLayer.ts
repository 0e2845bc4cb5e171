/*
 * Shows what an event makes a dungeon drop besides, and leads there by the jump in the event's own
 * drop row.
 */
import { tab } from "#content/tab";
import { S_itemShowType } from "#shared/ConstUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { NoticeLayer } from "./NoticeLayer";

/** A dungeon drops something else besides. */
export class ActExtraDropsLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    const { reward, illustration, jumpA } = tab.extraGift[this.inData.actId]!;
    this.tell({ about: illustration });
    // Must follow `tell`, which clears the strip. Only the kinds of item are told, so the count of
    // 0 stays hidden.
    this.ui.gifts.show(
      reward.map((item) => [item, 0] as const),
      { notShowCount: true, showType: S_itemShowType.TimeLimitDrop },
    );
    this.ui.go.onTap(() => SystemUtils.systemJump(jumpA, {}, true));
  }
}
