/*
 * Connects the account calls of the messaging app to its single account and puts the privacy
 * question before those that touch the player's data. Calls go through agreed, which asks
 * PrivacyManager anew each time, and then to the account that accountOf makes on first use. If the
 * player does not agree, the promise rejects, or onFail is called for the button.
 */
import { PrivacyManager } from "../privacy/PrivacyManager";
import type { AccountBase, UserInfoButtonRect } from "./AccountBase";
import { AccountType } from "./AccountBase";
import { AccountManager } from "./AccountManager";
import { WechatAccount } from "./WechatAccount";

const agreed = () => PrivacyManager.getInstance().CheckAgreePrivacyState();

/** The messaging app has one account. Before it says a name, shows a picture or opens the club, it asks the player. */
export class WechatAccounts extends AccountManager {
  protected override createAccount(type: AccountType): AccountBase | undefined {
    const { platform, bi, http, logger, notifer, native } = this;
    return type === AccountType.WeChatGmae ? new WechatAccount(platform, bi, http, logger, notifer, native) : undefined;
  }
  private get own(): AccountBase {
    return this.accountOf(AccountType.WeChatGmae);
  }

  /**
   * Reading the scope needs no agreement.
   */
  override checkUserInfoScopeState = () => this.own.checkUserInfoScopeState();
  override getUserInfo = (withCredentials: boolean) => agreed().then(() => this.own.getUserInfo(withCredentials));
  override getWxEncryptedData = (encryptedData: string, iv: string) =>
    agreed().then(() => this.own.getWxEncryptedData(encryptedData, iv));

  override createUserInfoButton(
    rect: UserInfoButtonRect,
    onSuccess: () => void,
    onFail?: () => void,
  ): { destroy(): void } {
    let button: { destroy(): void } | undefined;
    // The handle is returned before the player has answered. If it is destroyed meanwhile, gone
    // keeps the button from being made afterwards.
    let gone = false;
    agreed().then(
      () => {
        if (!gone) button = this.own.createUserInfoButton(rect, onSuccess, onFail);
      },
      () => onFail?.(),
    );
    return {
      destroy() {
        gone = true;
        button?.destroy();
      },
    };
  }
}
