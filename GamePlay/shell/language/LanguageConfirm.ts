import { BaseDialog, ShowTips } from "#main/BaseView";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N } from "#main/text";
import { leaveGame } from "#shared/leaveGame";
import type prefab from "./LanguageConfirm.prefab";
import { chooseLanguage, tongueOf } from "./languages";

/** Asks in the new language before the game starts anew to speak it. */
export class LanguageConfirm extends BaseDialog<typeof prefab, string> {
  override oninit(): void {
    const { ui, inData: language } = this;
    const { label, question, yes, no } = tongueOf(language);
    ui.title.text = label;
    ui.question.text = question;
    ui.yes.text = yes;
    ui.no.text = no;
    ui.no.onTap(() => this.close());
    ui.yes.onTap(() => {
      // Started anew, the game would still speak the old one.
      if (!chooseLanguage(language)) return ShowTips(I18N("这台设备记不住语言，先不换了"));
      leaveGame();
      DeviceManager.Instance().device.restartGame();
    });
  }
}
