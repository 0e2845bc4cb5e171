/*
 * Fills the purchase dialog with the card's name, length and daily gifts.
 */
import type { MonthCard } from "#content/tables/offers/monthCard";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { BoughtDialog } from "../BoughtDialog";
import type prefab from "./MonthGetDialog.prefab";

/** The player has bought a card. */
export class MonthGetDialog extends BoughtDialog<typeof prefab, { config: MonthCard }> {
  override oninit(): void {
    super.oninit();
    const { ui } = this;
    const { id, mcNam, time, item } = this.inData.config;
    // The model counts earlier purchases too, so a renewal can read 63 days instead of 30. Where
    // it answers 0 the card's own `time` is used, and without that the card reads as endless.
    const days = getModel("MonthModel").getDaysLeft(id) || time;
    ui.name.text = Lang(mcNam);
    ui.plate.text = days ? format(I18N("{0}天"), days) : I18N("每天");
    ui.validity.text = days ? format(I18N("还有{0}天"), days) : I18N("一直有效");
    ui.gifts.show(item);
    ui.close.onTap(() => this.close());
  }
}
