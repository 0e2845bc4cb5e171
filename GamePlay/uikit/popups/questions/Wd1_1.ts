import { BaseDialog } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { SdkManager } from "#main/sdk/SdkManager";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { Lang } from "#main/text";
import { describe, remind } from "../parts";
import type { Confirm } from "../records";
import type prefab from "./Wd1_1.prefab";

const ASK_PICTURE = "createWechatAuthrizeBtn";

/** Asks the player whether to go on. */
export class Wd1_1 extends BaseDialog<typeof prefab, Confirm> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.title;
    ui.ok.text = inData.lab1;
    ui.cancel.text = inData.lab2;
    describe(ui, inData);
    ui.reminder.visible = !!inData.tipType;
    remind(ui.reminder, inData, inData.tipLab ?? Lang("CURRENCY_TEXT_3"));
    const choose = (then?: () => void) => () => {
      this.close();
      then?.();
    };
    ui.ok.onTap(choose(inData.callback1));
    ui.cancel.onTap(choose(inData.callback2));
    ui.close.onTap(choose(inData.closeBtnCb));
    if (inData.extraData === ASK_PICTURE && Const.PLATFORM_IS_WECHAT) this.askPicture();
  }
  private askPicture(): void {
    const granted = () => getModel("UserModel").setPlatFormInfo(true);
    const place = SdkUtils.convertNodeLTPosToWorldPos(this.ui.ok.node, "UICanvas");
    const over = SdkManager.getInstance().account?.createUserInfoButton(place, granted);
    this.atEnd(() => over?.destroy());
  }
}
