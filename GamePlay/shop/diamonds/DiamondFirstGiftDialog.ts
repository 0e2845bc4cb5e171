import { FIRST_VISIT_GIFTS } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import type prefab from "./DiamondFirstGiftDialog.prefab";

/** The first cup is on the house. */
export class DiamondFirstGiftDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    ui.hello.text = format(Lang("FIRSTENTR_DIAMONDSTORE_TEXT_1"), getModel("UserModel").getUserName());
    ui.about.text = Lang("FIRSTENTR_DIAMONDSTORE_TEXT_2");
    ui.take.text = Lang("FIRSTENTR_DIAMONDSTORE_TEXT_3");
    ui.gifts.show(Setting[FIRST_VISIT_GIFTS]);
    ui.close.onTap(() => this.close());
    ui.take.onTap(() => claim("PlayerServer", "DiamondShopReward", {}, undefined, { callBack: () => this.close() }));
  }
}
