import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { BaseDialog, ShowAnimType, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import type prefab from "./ShowWebView.prefab";
import { webAddress } from "./webPage";

/** A page of the web, for as long as the dialog is open. */
export class ShowWebView extends BaseDialog<typeof prefab, { title: string; address: string }> {
  override showAnimType: number = ShowAnimType.None;
  private where = "";

  override oninit(): void {
    const { title, address } = this.inData;
    this.ui.title.text = title;
    const url = webAddress(address);
    const page = url && platform.framePage?.(url);
    if (!page) return this.explain(url);
    this.atEnd(() => page.end(), "page");
    // The page lies over all that the game draws: it makes room for what opens above, and moves with the window.
    this.update = () => {
      const at = this.getonTopF() ? this.placeOnCanvas() : undefined;
      const where = JSON.stringify(at) ?? "";
      if (where !== this.where) page.place(at);
      this.where = where;
    };
  }

  /** It may open elsewhere. */
  private explain(url: string | undefined): void {
    const { frame, failed, why, address, copy, ok } = this.ui;
    frame.visible = false;
    failed.visible = true;
    why.text = url ? I18N("这一页在这里打不开，用浏览器看吧。") : I18N("这一页打不开，游戏还开着。");
    address.visible = copy.visible = !!url;
    ok.visible = !url;
    ok.onTap(() => this.close());
    address.text = url ?? "";
    copy.onTap(async () => {
      if (url && (await platform.copy(url))) ShowTips(I18N("地址复制好了"));
    });
  }

  private placeOnCanvas() {
    const { node } = this.ui.page;
    const { x, y } = node.toWorld(-node.w / 2, node.h / 2);
    const { w, h, scale } = screen;
    return {
      x: (x + w / 2) * scale,
      y: (h / 2 - y) * scale,
      w: node.w * scale,
      h: node.h * scale,
    };
  }
}
