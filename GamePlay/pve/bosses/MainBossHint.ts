import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { DateTool } from "#shared/DateTool";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import type prefab from "./MainBossHint.prefab";

/** Beside the jar: when something falls in, and the way to other tips. */
export class MainBossHint extends HintPanel<typeof prefab, object> {
  override oninit(): void {
    this.ui.change.onTap(() => {
      ViewManager.Instance().CloseAllHintView();
      ShowDialog("mainBoss", "MainBossPieceDialog");
    });
    this.delayCall(1000, () => this.refresh());
    this.refresh();
  }
  private refresh(): void {
    const { next, full } = getModel("MainBossModel").jar();
    this.ui.next.text = next ? format(I18N("{0}后又有小费"), DateTool.getTiming(next)) : I18N("满啦，点一下罐子");
    this.ui.full.text = full ? format(I18N("{0}后装满"), DateTool.getTiming(full)) : "";
  }
}
