import type { Toggle } from "#engine/controls";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { Const } from "#main/Const";
import { consent } from "#main/sdk/consent";
import { SystemInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { POWER_SAVE } from "#uikit/overlays/savePower";
import { GameConfig } from "../../startup/GameConfig";
import { settings } from "../../startup/settings";
import { hasPages } from "../../startup/site";
import { askForCodes } from "./giftCode";
import { clearStreet, tryCode } from "./hidden";
import { mayCount } from "./mayCount";
import type prefab from "./SettingDialog.prefab";
import { openWebPage } from "./webPage";

/** What the player chooses for this device, and the ways to everything about the account. */
export class SettingDialog extends BaseDialog<typeof prefab> {
  /** On terms, privacy and popcorn. */
  private readonly taps = [0, 0, 0];
  private flips = 0;

  override oninit(): void {
    const { ui } = this;
    this.bind(ui.music, settings.music);
    this.bind(ui.sound, settings.sound);
    this.bind(ui.taps, settings.taps, () => this.flips++);
    this.bind(ui.savePower, settings.savePower);
    this.bind(ui.damage, settings.damage, () => {
      clearStreet(this.flips);
      this.flips = 0;
    });
    ui.counted.visible = consent.hasListeners;
    ui.count.checked = consent.given;
    ui.count.onChange(mayCount);
    ui.powerSave.visible = SystemUtils.systemSwitch(POWER_SAVE);

    ui.code.onTap(askForCodes);
    ui.language.onTap(() => ShowDialog("container", "LanguageDialog"));
    ui.server.onTap(() => ShowDialog("container", "ChooseServerDialog", undefined));
    // Browsers have nobody who answers.
    ui.support.visible = Const.PLATFORM_IS_WECHAT || Const.PLATFORM_IS_APP;
    ui.support.onTap(() => SdkManager.getInstance().channel?.openCustomerService());
    ui.account.visible = Const.PLATFORM_IS_APP && !!SystemInfo.loginUrl;
    ui.account.onTap(() => ShowDialog("container", "SwitchAccountDialog"));
    ui.leave.onTap(() =>
      ask("AcctSdkServer", "AccountCancellation", {}, ({ Url }) => openWebPage(I18N("注销账号"), Url)),
    );
    for (const page of [ui.terms, ui.privacy, ui.leave]) page.visible = hasPages();

    this.count(ui.terms, 0, () => openWebPage(I18N("用户协议"), "terms.html"));
    this.count(ui.privacy, 1, () => openWebPage(I18N("隐私政策"), "ps.html"));
    this.count(ui.corn, 2, () => this.pop());
    ui.version.text = format(I18N("版本 {0}"), GameConfig.APP_VERSION);
    ui.version.onTap(() => tryCode(this.taps));
  }

  private bind(toggle: Toggle, setting: { on: boolean }, flipped?: () => void): void {
    toggle.checked = setting.on;
    toggle.onChange((on) => {
      setting.on = on;
      flipped?.();
    });
  }
  private count(sign: { onTap(f: () => void): void }, i: number, then: () => void): void {
    sign.onTap(() => {
      this.taps[i]!++;
      then();
    });
  }
  private pop(): void {
    const { node } = this.ui.corn;
    stopTweens(node);
    tween(node).to(0.12, { scale: 1.4 }).to(0.2, { scale: 1 }, "backOut").start();
  }
}
