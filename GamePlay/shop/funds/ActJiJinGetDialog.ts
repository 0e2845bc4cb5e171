import type { FundConfig } from "#content/tables/offers/fundConfig";
import { I18N } from "#main/text";
import { summed } from "#shared/itemRules";
import { BoughtDialog } from "../BoughtDialog";
import type prefab from "./ActJiJinGetDialog.prefab";
import { rowsOf } from "./fundRules";

/** A fund is bought. */
export class ActJiJinGetDialog extends BoughtDialog<typeof prefab, { fundConfig: FundConfig }> {
  override oninit(): void {
    super.oninit();
    const { ui } = this;
    const { fundConfig } = this.inData;
    ui.name.text = I18N(fundConfig.name);
    ui.gifts.show(summed(rowsOf(fundConfig).flatMap(({ giftP }) => giftP)));
    ui.close.onTap(() => this.close());
  }
}
