// Who plays, as the platform knows them.
import type { SdkRejection } from "../events";
import { SdkBase } from "../SdkBase";
import type { WxUser } from "../wx";
import { type AccountBase, AccountType, type SdkLoginResult, type UserInfoState } from "./AccountBase";

/** Platforms differ in the ways to sign in that they have. */
export class AccountManager extends SdkBase {
  protected readonly accountMap = new Map<AccountType, AccountBase>();

  protected createAccount(_type: AccountType): AccountBase | undefined {
    return undefined;
  }
  /** Each way is made when it is first used. */
  protected accountOf(type: AccountType): AccountBase {
    const account = this.accountMap.get(type) ?? this.createAccount(type);
    if (!account) throw "没有指定账号类型";
    this.accountMap.set(type, account);
    return account;
  }

  login(type: AccountType = AccountType.WeChatGmae): Promise<SdkLoginResult> {
    return this.attempt("登录失败", () => this.accountOf(type).login());
  }
  bind(type: AccountType, uid: string): Promise<unknown> {
    return this.attempt("绑定失败", () => this.accountOf(type).bind(uid));
  }
  loginOut(type: AccountType, clean = false, name = ""): void {
    this.accountOf(type).loginOut(clean, name);
  }

  // ---- only the messaging app knows ----
  checkUserInfoScopeState(): Promise<UserInfoState> {
    return Promise.reject();
  }
  getUserInfo(_withCredentials: boolean): Promise<Partial<WxUser>> {
    return Promise.reject();
  }
  getWxEncryptedData(_encryptedData: string, _iv: string): Promise<{ data?: unknown }> {
    return Promise.reject();
  }
  createUserInfoButton(..._button: Parameters<AccountBase["createUserInfoButton"]>): { destroy(): void } | undefined {
    return undefined;
  }

  /** What failed is told by its name: the rest may hold secrets. */
  private async attempt<T>(failure: string, run: () => Promise<T>): Promise<T> {
    try {
      return await run();
    } catch (e) {
      this.logger.warn("account", failure, (e as SdkRejection | undefined)?.errMsg ?? String(e));
      throw e;
    }
  }
}
