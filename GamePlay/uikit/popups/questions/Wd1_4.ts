import { BaseDialog } from "#main/BaseView";
import { describe } from "../parts";
import type { Notice } from "../records";
import type prefab from "./Wd1_4.prefab";

/** Tells the player something. */
export class Wd1_4 extends BaseDialog<typeof prefab, Notice> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.title;
    ui.ok.text = inData.lab1;
    describe(ui, inData);
    const done = () => {
      this.close();
      inData.callback1();
    };
    ui.ok.onTap(done);
    ui.close.onTap(done);
  }
}
