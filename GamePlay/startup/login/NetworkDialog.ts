import { BaseDialog } from "#main/BaseView";
import type { Notice } from "#shared/notice";
import type prefab from "./NetworkDialog.prefab";

/** What stops the game: its only ways on are its buttons. */
export class NetworkDialog extends BaseDialog<typeof prefab, Notice> {
  override readonly urgent = true;

  override oninit(): void {
    const { ui, inData } = this;
    ui.close.visible = false;
    ui.title.text = inData.title;
    ui.desc.text = inData.desc;
    ui.first.text = inData.lab1;
    ui.second.text = inData.lab2;
    ui.second.visible = inData.btnType === 2;
    const choose = (then: () => void) => () => {
      this.close();
      then();
    };
    ui.first.onTap(choose(() => inData.callback1()));
    ui.second.onTap(choose(() => inData.callback2()));
  }
}
