import { BaseDialog, ShowTips } from "#main/BaseView";
import type { Typing } from "../records";
import { evenLines } from "./evenLines";
import type prefab from "./Wd1_6.prefab";

/** Lets the player type a line: one after the other, until it is closed. */
export class Wd1_6 extends BaseDialog<typeof prefab, Typing> {
  override oninit(): void {
    const { title, desc, typed, ok } = this.ui;
    const { inData } = this;
    title.text = inData.title;
    evenLines(desc, inData.desc);
    ok.text = inData.lab1;
    typed.onDone((text) => {
      if (text && inData.editDidEndedCallback) typed.text = inData.editDidEndedCallback(text);
    });
    const clear = () => {
      if (inData.clearEditBox) typed.text = "";
    };
    ok.onTap(() => (typed.text ? inData.callback(typed.text, clear) : ShowTips(inData.emptyDesc)));
  }
}
