import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
import type prefab from "./ActDigTreasureRewardPreviewDialog.prefab";

/** What each bar brings. */
export class ActDigTreasureRewardPreviewDialog extends BaseDialog<typeof prefab, { openId: number }> {
  override oninit(): void {
    const { ui } = this;
    const bars = getModel("DigTreasureModel").getRewardPreviewData(this.inData.openId);
    const signals = bars.filter(({ bar }) => bar.mainSignal);
    const nameOf = (id: number) => format(I18N("第{0}板"), id);
    ui.signals.visible = signals.length > 0;
    ui.best.show(
      signals,
      ({ soon, when }, { id, bar, isReceive }) => {
        const [itemId, count] = bar.mainGift[0]!;
        updateItem(soon, { itemId, count, isGetSp: isReceive });
        when.text = nameOf(id);
      },
      { soon: ({ id }) => ui.bars.scrollTo(id - 1, 0.5) },
    );
    ui.bars.show(bars, ({ name, done, gifts }, { id, bar, isReceive }) => {
      name.text = nameOf(id);
      done.visible = isReceive;
      gifts.show(bar.mainGift, ({ gift }, [itemId, count]) =>
        updateItem(gift, { itemId, count, click: 2, isGetSp: isReceive, hideLevel: true, hideNewSp: true }),
      );
    });
    const next = bars.findIndex(({ isReceive }) => !isReceive);
    ui.bars.scrollTo(Math.max(next, 0));
    const soon = signals.findIndex(({ isReceive }) => !isReceive);
    ui.best.scrollTo(Math.max(soon, 0));
  }
}
