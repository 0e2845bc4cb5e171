import { platform } from "#engine/platform";
import { BaseDialog } from "#main/BaseView";
import { I18N } from "#main/text";
import { groupPicture } from "./club";
import type prefab from "./OfficialGroupDialog.prefab";

/** The way into the players' group: a picture that changes now and then. */
export class OfficialGroupDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.bring();
  }
  private bring(): void {
    const { frame, how, none, picture } = this.ui;
    const url = groupPicture();
    const show = (isThere: boolean) => {
      if (this._closeFlag) return;
      frame.visible = how.visible = isThere;
      if (isThere) picture.url = url;
      else none.show(I18N("图片没送到，鸽子说不是它吃的。"), I18N("再试一次"), () => this.bring());
    };
    none.visible = false;
    platform.loadImage(url).then(
      () => show(true),
      () => show(false),
    );
  }
}
