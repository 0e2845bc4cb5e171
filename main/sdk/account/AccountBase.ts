import type { SdkRejection } from "../events";
import { SystemInfo, UserInfo } from "../records";
import { SdkBase } from "../SdkBase";
import type { WxUser } from "../wx";

/** The ways to sign in, by the names that the platforms know. */
export const AccountType = {
  None: "None",
  HwGuest: "hwGuest",
  YiDun: "yidunlogin",
  VnGuest: "vnGuest",
  HwGoogle: "hwGoogle",
  HwFacebook: "hwFacebook",
  AggGoogle: "aggGoogle",
  AggFacebook: "aggFacebook",
  WeChatGmae: "wecaht",
  Apple: "SdkLoginWithApple",
} as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

/** Whether the player lets the game know their name and picture. */
export const emUserInfoState = { None: 0, Auth: 1, Refuse: 2, UnSet: 3 } as const;
export type UserInfoState = (typeof emUserInfoState)[keyof typeof emUserInfoState];

/** What a login ends with: the account's number and its proof, and more that only the platform reads. */
export interface SdkLoginResult {
  userId: number;
  token: string;
  jwttoken?: string;
  authorCode?: string;
  snsId?: string;
  tcpsrv?: { ip?: string; wsport?: number };
}

/** Where a native button lies, in the window's points, and how it looks. */
export interface UserInfoButtonRect {
  left: number;
  top: number;
  width: number;
  height: number;
  btnText?: string;
  color?: string;
  fontSize?: number;
}

/** One way to sign in. */
export abstract class AccountBase extends SdkBase {
  readonly tag = "account";

  abstract login(): Promise<SdkLoginResult>;
  async bind(_uid: string): Promise<unknown> {
    throw "not implemented";
  }
  loginOut(_clean: boolean, _name?: string): void {
    this.logger.log(this.tag, "not implemented");
  }
  async checkUserInfoScopeState(): Promise<UserInfoState> {
    return emUserInfoState.Auth;
  }
  async getUserInfo(_withCredentials: boolean): Promise<Partial<WxUser>> {
    return {};
  }
  createUserInfoButton(
    _rect: UserInfoButtonRect,
    onSuccess: () => void,
    _onFail?: () => void,
  ): { destroy(): void } | undefined {
    onSuccess();
    return undefined;
  }
  async getWxEncryptedData(_encryptedData: string, _iv: string): Promise<{ data?: unknown }> {
    return {};
  }

  /** Where the player's address lies. */
  async ReqIpLocInfo(retries = 1): Promise<object> {
    type Place = { loc?: unknown; ip?: string };
    let place: Place;
    try {
      place = await this.http!.get<Place>(`${SystemInfo.ipLocServer}api/iploc5/search/city`);
    } catch (e) {
      if (retries > 0) return this.ReqIpLocInfo(retries - 1);
      throw { errMsg: "Req_pf_PLocInfoFail", errData: e } satisfies SdkRejection;
    }
    if (!place?.loc || !place.ip) throw { errMsg: "Req_pf_PLocInfoError", errData: place } satisfies SdkRejection;
    UserInfo.ip = place.ip;
    UserInfo.ipLocInfo = place;
    return place;
  }
}
