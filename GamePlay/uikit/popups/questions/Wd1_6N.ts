import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { itemPicture } from "../../icons/itemLook";
import type { CostConfirm } from "../records";
import { evenLines } from "./evenLines";
import type prefab from "./Wd1_6N.prefab";

/** Asks whether to pay. */
export class Wd1_6N extends BaseDialog<typeof prefab, CostConfirm> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.title;
    evenLines(ui.desc, inData.desc);
    evenLines(ui.desc1, inData.desc1);
    ui.cancel.text = inData.lab2;
    ui.cancel.onTap(() => this.close());
    ui.pay.onTap(() => inData.callback2());
    this.keepDrawn(() => this.showCost(), "ItemModel");
  }
  private showCost(): void {
    const { lab1, itemId, itemCost } = this.inData;
    const enough = getModel("ItemModel").getCountByItemId(itemId) >= itemCost;
    this.ui.pay.show({ text: lab1, icon: itemPicture(itemId), cost: itemCost, enough, color: "main" });
  }
}
