import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type { TickConfirm } from "../records";
import { evenLines } from "./evenLines";
import type prefab from "./Wd1_3.prefab";

/** Asks, with a choice that the asker follows. */
export class Wd1_3 extends BaseDialog<typeof prefab, TickConfirm> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.title;
    ui.ok.text = inData.lab1;
    ui.cancel.text = inData.lab2;
    ui.rich.visible = inData.descType === 0;
    evenLines(ui.rich, inData.rxdesc);
    ui.tick.visible = !inData.hideTips;
    ui.tick.text = Lang("CURRENCY_TEXT_3");
    ui.tick.on = !!inData.select;
    ui.tick.onTap(() => {
      ui.tick.on = !ui.tick.on;
      inData.callback3(ui.tick.on);
    });
    ui.ok.onTap(() => {
      inData.callback1();
      if (!inData.okNotClose) this.close();
    });
    ui.cancel.onTap(() => {
      inData.callback2();
      this.close();
    });
  }
}
