import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { showDiamondShopDialog } from "../../openPopups";
import { evenLines } from "./evenLines";
import type prefab from "./Wd2_3.prefab";

/** The tab of the shop where levels are explained. */
const VIP = 1;
/** A higher VIP level would allow it. */
export class Wd2_3 extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { ui } = this;
    const level = getModel("UserModel").getViplevel();
    ui.now.text = level;
    ui.next.text = level + 1;
    evenLines(ui.text, Lang("VIP_Des4"));
    ui.cancel.onTap(() => this.close());
    ui.up.onTap(() => {
      this.close();
      showDiamondShopDialog(VIP);
    });
  }
}
