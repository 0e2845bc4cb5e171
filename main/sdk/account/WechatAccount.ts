// The account in the messaging app: its login code becomes a session at the platform's user centre.
import { platform } from "#engine/platform";
import type { SdkRejection } from "../events";
import { clickStatEventType } from "../ga/clickStatEventType";
import { emContentType } from "../http/HttpBase";
import { GAEvent, GAPropValue, SystemInfo, UserInfo } from "../records";
import { SdkUtils } from "../SdkUtils";
import { Propagate } from "../share/Propagate";
import { asked, type WxButton, type WxUser, type WxUserInfo, wx } from "../wx";
import {
  AccountBase,
  emUserInfoState,
  type SdkLoginResult,
  type UserInfoButtonRect,
  type UserInfoState,
} from "./AccountBase";

interface CentreResult extends SdkLoginResult {
  userName: string;
  purl: string;
  wxgame_session_key: string;
  wxgame_openid: string;
  wxgame_unionid: string;
  role_user_type?: string;
}
/** What the user centre answers to everything. */
interface Centre<R> {
  result?: R;
  error?: { code?: number; info?: string };
}
const SCOPE = "scope.userInfo";
const FONT_SIZE = 16;

/**
 * Takes the name first and the cause second, so failed("...") can be handed straight to catch. It
 * throws and never returns; callers write return before it so that the compiler sees the path end
 * there.
 */
const failed =
  (errMsg: SdkRejection["errMsg"]) =>
  (errData: unknown): never => {
    throw { errMsg, errData } satisfies SdkRejection;
  };

export class WechatAccount extends AccountBase {
  /**
   * The button made last. It stays here after a tap has destroyed it, until createUserInfoButton
   * puts the next one in its place.
   */
  userInfoButton: WxButton | undefined;

  /**
   * Signs in with two steps: the runtime gives a short code, then the user centre exchanges it for
   * the session. Each step reports its own start, success and failure, so statistics can tell
   * where a login stopped.
   */
  async login(): Promise<SdkLoginResult> {
    this.step("clickStatEventTypeWxLoginStart");
    this.state(GAEvent.gsm_login_sns, GAPropValue.start);
    let code: string;
    try {
      ({ code } = await asked<{ code: string }>((o) => wx().login(o)));
    } catch (e) {
      this.step("clickStatEventTypeWxLoginFailed");
      this.state(GAEvent.gsm_login_sns, GAPropValue.failed);
      this.notifer.emit("WEIXIN_LOGIN_FAIL");
      return failed("Req_LoginFail")(e);
    }
    this.state(GAEvent.gsm_login_sns, GAPropValue.success);
    this.step("clickStatEventTypeWxLoginSuccess");
    this.onLoginSnsPlatorm();
    // Not awaited: WEIXIN_LOGIN_SUCCESS goes out while the centre is still being asked and means
    // only that the code was obtained. SDK_LOGIN_SUCCESS tells that the session is there. A
    // rejection still reaches whoever called login, through the returned promise.
    const result = this.loginUserCenterWithCode(code);
    this.notifer.emit("WEIXIN_LOGIN_SUCCESS");
    return result;
  }

  /**
   * Exchanges the code for an account, stores it in UserInfo and only then tells the others. A
   * request that fails rejects as Req_pf_LoginBySnsIdNoVerifyFail, an answer without a usable
   * account as Req_pf_LoginBySnsIdNoVerifyError.
   */
  private async loginUserCenterWithCode(code: string): Promise<SdkLoginResult> {
    const login_local_uuid = SdkUtils.getLocalUUID();
    // The code opens the account: no statistics hear it.
    const who = ["", login_local_uuid, UserInfo.nickName];
    this.state(GAEvent.gsm_login_sdk, GAPropValue.start, { login_local_uuid });
    this.step("clickStatEventTypeLoginSDKStart", who);
    let answer: Centre<CentreResult>;
    try {
      answer = await this.centre("LoginBySnsIdNoVerify", this.getLoginDataObject(login_local_uuid, code));
    } catch (e) {
      this.state(GAEvent.gsm_login_sdk, GAPropValue.failed, { login_local_uuid, errData: (e as SdkRejection).errMsg });
      this.step("clickStatEventTypeLoginSDKFailed", who);
      this.notifer.emit("SDK_LOGIN_FAIL");
      return failed("Req_pf_LoginBySnsIdNoVerifyFail")(e);
    }
    const { result, error } = answer ?? {};
    // An empty answer also ends here, because it was replaced by {} above. Error code 1 refuses
    // even when a result came along.
    if (error?.code === 1 || !result?.userId) return failed("Req_pf_LoginBySnsIdNoVerifyError")(error?.info);
    // Must come before SDK_LOGIN_SUCCESS, so that its listeners find the new account in UserInfo.
    this.keep(result);
    this.state(GAEvent.gsm_login_sdk, GAPropValue.success, { login_local_uuid, login_openId: result.wxgame_openid });
    this.step("clickStatEventTypeLoginSDKSuccess", [...who, result.userId]);
    const { showScene, showQuery } = UserInfo;
    const { inviteCode, sourceCode, imageType } = showQuery;
    // Reported only for a start that has both a scene and a source code, such as one from a shared
    // link.
    if (showScene && sourceCode)
      this.step("clickStatEventTypeUserFrom", [showScene, inviteCode, sourceCode, imageType, "GameStart"]);
    Propagate.getInstance().requestShareConfigInfo();
    this.notifer.emit("SDK_LOGIN_SUCCESS");
    return result;
  }

  /**
   * The centre's name and picture go to sdkNickName and sdkAvatarUrl, leaving nickName and
   * avatarUrl to what the player has granted. Object.assign copies undefined as well, so a field
   * that the centre leaves out, such as tcpsrv, does not keep the value of an earlier account.
   */
  private keep(result: CentreResult): void {
    Object.assign(UserInfo, {
      userId: result.userId,
      sdkNickName: result.userName,
      sdkAvatarUrl: result.purl,
      authorCode: result.authorCode,
      wxgame_session_key: result.wxgame_session_key,
      snsId: result.snsId,
      token: result.token,
      jwttoken: result.jwttoken,
      launch_scene_id: "",
      launch_scene_param: "",
      role_user_type: result.role_user_type ?? "",
      tcpsrv: result.tcpsrv,
      wxgame_openid: result.wxgame_openid,
      platform: platform.kind,
      unionid: result.wxgame_unionid,
    });
  }

  /**
   * The code travels as the snsId behind a prefix: "abc" becomes "wxapp:abc". encryptedData and iv
   * are what know last stored, or empty after checkUserInfoScopeState has forgotten them.
   */
  private getLoginDataObject(uuid: string, code: string): object {
    const osName = platform.kind;
    return {
      appId: SystemInfo.appId,
      wxAppId: SystemInfo.wxAppId,
      clientId: SystemInfo.clientId,
      snsId: `wxapp:${code}`,
      uuid,
      nickName: UserInfo.nickName,
      avatarUrl: UserInfo.avatarUrl,
      gender: 0,
      scene_id: UserInfo.scene_id || "",
      scene_param: UserInfo.scene_param,
      invite_id: UserInfo.invite_id,
      encryptedData: UserInfo.SNSEncryptedData,
      iv: UserInfo.SNSIV,
      osName,
      extraParams: JSON.stringify({ osName }),
    };
  }

  async checkSession(): Promise<void> {
    await asked((o) => wx().checkSession(o));
  }
  private onLoginSnsPlatorm(): void {
    wx().showShareMenu({ withShareTicket: true });
  }

  // ---- name and picture ----
  override async checkUserInfoScopeState(): Promise<UserInfoState> {
    const forget = () => Object.assign(UserInfo, { SNSLoginInfo: {}, SNSEncryptedData: "", SNSIV: "" });
    // False until the settings prove otherwise, so a failed query leaves the player as not
    // granted.
    UserInfo.userInfoScopeState = false;
    const settings = await asked<{ authSetting: Record<string, boolean | undefined> }>((o) => wx().getSetting(o)).catch(
      (e) => {
        forget();
        return failed("Req_GetSettingFail")(e);
      },
    );
    // Three cases: undefined means never asked and gives UnSet, true gives Auth, false gives
    // Refuse. Testing only for a falsy value would mix up the first and the last.
    const granted = settings.authSetting[SCOPE];
    UserInfo.userInfoScopeState = !!granted;
    if (granted === undefined) return emUserInfoState.UnSet;
    if (granted) return emUserInfoState.Auth;
    forget();
    return emUserInfoState.Refuse;
  }

  /**
   * With credentials, three things must hold in turn: the player has granted the scope, the
   * runtime has sent encrypted data with its iv, and the centre has accepted both. Only then does
   * know store anything. Without credentials all three are skipped.
   */
  override async getUserInfo(withCredentials: boolean): Promise<Partial<WxUser>> {
    if (withCredentials && (await this.checkUserInfoScopeState()) !== emUserInfoState.Auth)
      return failed("Not_Auth")(undefined);
    const info = await asked<WxUserInfo>((o) => wx().getUserInfo({ withCredentials, ...o })).catch(
      failed("Req_GetUserInfo_Fail"),
    );
    if (withCredentials) {
      if (!info.encryptedData || !info.iv) return failed("No_EncryptedData_IV")(undefined);
      await this.tellCentre(info.encryptedData, info.iv);
    }
    this.know(info);
    return info.userInfo ?? {};
  }
  private know({ userInfo, encryptedData, iv }: WxUserInfo): void {
    // Stores only what is present, so an answer without userInfo does not wipe a known name.
    if (userInfo) Object.assign(UserInfo, { nickName: userInfo.nickName, avatarUrl: userInfo.avatarUrl });
    // The iv can open only the data it came with, so the two are replaced together or not at all.
    if (encryptedData && iv) Object.assign(UserInfo, { SNSEncryptedData: encryptedData, SNSIV: iv });
  }
  private async tellCentre(encryptedData: string, iv: string): Promise<void> {
    const form = { userId: UserInfo.userId, wxAppId: SystemInfo.appId, encryptedData, iv, setattr: true };
    const answer = await this.centre<{ code: number; info?: string }>("setWxEncryptedData", form).catch(
      failed("Req_pf_SetWxEncryptedDataFail"),
    );
    const { result, error } = answer ?? {};
    // No event goes out here: the two SET_WX_SENSITIVE_DATA events tell only of answers that carry
    // a result.
    if (error || !result) return failed("Req_pf_SetWxEncryptedDataError")(error?.info ?? "no result");
    this.notifer.emit(result.code === 0 ? "SET_WX_SENSITIVE_DATA_SUCCESS" : "SET_WX_SENSITIVE_DATA_FAIL");
    // Code 0 is the only success; any other rejects after its event, and getUserInfo then stores
    // nothing.
    if (result.code !== 0) return failed("Req_pf_SetWxEncryptedDataError")(result);
  }

  /** The runtime's own button: only a tap on it may ask. */
  override createUserInfoButton(rect: UserInfoButtonRect, onSuccess: () => void, onFail?: () => void): WxButton {
    const { btnText = "", left, top, width, height, color, fontSize = FONT_SIZE } = rect;
    // One button at a time: the earlier one would otherwise stay on the screen with nobody holding
    // it.
    this.userInfoButton?.destroy();
    const style = { left, top, width, height, color, fontSize };
    const button = wx().createUserInfoButton({ type: "text", text: btnText, style });
    this.userInfoButton = button;
    button.onTap((info) => {
      // The first tap uses the button up, whether the player agrees or not; another try needs a
      // new button.
      button.destroy();
      const granted = !!info.userInfo;
      if (granted) UserInfo.userInfoScopeState = true;
      // Before the event and onSuccess, so that both find the name and picture in UserInfo.
      this.know(info);
      this.notifer.emit(granted ? "START_AUTHORIZATION_SUCCESS" : "START_AUTHORIZATION_FAILED", info);
      this.step(granted ? "clickStatEventTypeAuthorizationSuccess" : "clickStatEventTypeAuthorizationFailed");
      if (granted) onSuccess();
      else onFail?.();
    });
    return button;
  }

  /** Opens what the runtime has locked, such as the player's record of the club. */
  override async getWxEncryptedData(encryptedData: string, iv: string): Promise<{ data: unknown }> {
    const form = { encryptedData, iv, userId: UserInfo.userId, wxAppId: SystemInfo.wxAppId };
    // The whole answer is wrapped, so the opened content lies in data.result and an error in
    // data.error.
    return { data: await this.centre("getWxEncryptedData", form) };
  }

  private centre<R>(operation: string, form: object): Promise<Centre<R>> {
    // The path is added without a slash between, so loginUrl must end with one.
    return this.http!.post(`${SystemInfo.loginUrl}open/v6/user/${operation}`, form, emContentType.FORM_URLENCODED);
  }
  private step(event: keyof typeof clickStatEventType, values: unknown[] = []): void {
    this.bi?.clickStat(clickStatEventType[event], values);
  }
  private state(event: string, login_state: string, more?: object): void {
    // more is spread last, so it can replace login_code or login_state.
    this.bi?.track(event, { login_state, login_code: "", ...more });
  }
}
