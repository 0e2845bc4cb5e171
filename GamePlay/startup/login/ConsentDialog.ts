import { BaseDialog, ShowDialog } from "#main/BaseView";
import { consent } from "#main/sdk/consent";
import { I18N } from "#main/text";
import { hasPages } from "../site";
import type prefab from "./ConsentDialog.prefab";

/**
 * Asks before the first login whether the game may count how somebody plays. Either answer leads on. `video`: somebody who
 * said no wants to see one.
 */
export class ConsentDialog extends BaseDialog<typeof prefab, { video: true } | undefined> {
  override oninit(): void {
    const { ui } = this;
    ui.close.visible = false;
    if (this.inData?.video) ui.why.text = I18N("视频也要记下谁看完了，不然就放不了。");
    for (const yes of [true, false])
      ui[yes ? "yes" : "no"].onTap(() => {
        consent.answer(yes);
        this.close();
      });
    ui.pages.visible = hasPages();
    const open = (title: string, address: string) => () => ShowDialog("common", "ShowWebView", { title, address });
    ui.terms.onTap(open(I18N("用户协议"), "terms.html"));
    ui.privacy.onTap(open(I18N("隐私政策"), "ps.html"));
  }
}
