// Accounts of the apps: their shell signs the player in.

import { consent } from "../consent";
import { answered } from "../native/SDKAdapter";
import { SDKInterface } from "../native/SDKInterface";
import { UserInfo } from "../records";
import type { SdkParts } from "../SdkBase";
import { AppsflyerManager } from "../ta/AppsflyerManager";
import { AccountBase, AccountType, type SdkLoginResult } from "./AccountBase";
import { AccountManager } from "./AccountManager";

class NativeAccount extends AccountBase {
  constructor(
    private readonly type: AccountType,
    ...parts: SdkParts
  ) {
    super(...parts);
  }
  getType(): AccountType {
    return this.type;
  }

  async login(): Promise<SdkLoginResult> {
    // The shell answers with JSON text; text that can't be parsed rejects the login too.
    const text = await answered((heard) => SDKInterface.LoginByType(this.type, heard));
    const { result }: { result?: SdkLoginResult & { isCreate?: number } } = JSON.parse(text);
    // Checked before anything is stored, so an answer without an account leaves UserInfo as it
    // was. A userId of 0 counts as none.
    if (!result?.userId) throw "no account";
    const { authorCode, isCreate, jwttoken, tcpsrv, token, userId, snsId } = result;
    Object.assign(UserInfo, { authorCode, isCreate, jwttoken, tcpsrv, token, userId, snsId });
    SDKInterface.SetUserId(String(userId));
    // The report waits for consent, which may come long after this login has returned; hence the
    // comparison with the current userId inside.
    consent.whenGiven(() => {
      // Somebody else may have signed in since.
      if (userId === UserInfo.userId) AppsflyerManager.getInstance().report(userId);
    });
    return result;
  }
  override bind(uId: string): Promise<string> {
    return answered((heard) => SDKInterface.BindAccount({ typeChannelName: this.type, uId }, heard));
  }
  override loginOut(clean: boolean, name?: string): void {
    SDKInterface.LoginOut(clean, name);
  }
  getLastLoginType(): Promise<string> {
    return answered((heard) => SDKInterface.GetLoginLastType(heard));
  }
}

/**
 * The last check matters at run time, when a type may be a string from outside the table.
 */
export const isNativeType = (type: AccountType): boolean =>
  type !== AccountType.None && type !== AccountType.WeChatGmae && Object.values(AccountType).includes(type);

export class NativeAccounts extends AccountManager {
  /**
   * For undefined, accountOf throws and stores nothing in its map. The first part, where
   * WechatAccounts passes its platform, is left undefined here.
   */
  protected override createAccount(type: AccountType): AccountBase | undefined {
    const { bi, http, logger, notifer, native } = this;
    return isNativeType(type) ? new NativeAccount(type, undefined, bi, http, logger, notifer, native) : undefined;
  }
}
