// Protection of minors: who plays was checked by the app's shell, which says how long they may play and what they may spend.
import { answered, type NativeAnswer } from "../native/SDKAdapter";
import { SDKInterface } from "../native/SDKInterface";
import { UserInfo } from "../records";
import { SdkBase } from "../SdkBase";

export interface SurveyInfo {
  verified?: boolean;
  /** No time is left to play. */
  is_limited?: boolean;
  /** 0: may buy nothing now. */
  allow_charge: number;
  /** 0: a minor. */
  is_adult: number;
  /** Of one purchase and of a month, and what was spent in this one; in hundredths. */
  pay_limit: number;
  month_pay_limit: number;
  month_amount: number;
}
export class AndroidAntiAddiction extends SdkBase {
  surveyInfo?: SurveyInfo;

  Init(): void {
    this.AgreePrivacy();
    this.notifer.register("SDK_SURVEY_REFRESH_SURVEY_INFO", this.OnReceiveSurveyInfo, this);
  }
  AgreePrivacy(): void {
    SDKInterface.AgreePrivacy();
  }

  async Survey(info: object): Promise<true> {
    await answered((heard) => SDKInterface.Survey(info, heard));
    return true;
  }
  SurveyUserInfo(): void {
    SDKInterface.SurveyUserInfo({ userId: UserInfo.userId, jwtToken: UserInfo.jwttoken });
  }
  async GetSurveyInfo(): Promise<SurveyInfo> {
    return this.keep(await answered((heard) => SDKInterface.GetSurveyInfo(heard)));
  }
  /** The shell answers later, with an event. */
  RefreshSurveyInfo(): void {
    SDKInterface.RefreshSurveyInfo();
  }
  OnReceiveSurveyInfo(text?: string): void {
    if (text) this.keep(text);
    else this.notifer.emit("SDK_SURVEY_GET_SURVEYINFO_FAIL");
  }
  private keep(text: string): SurveyInfo {
    const info: SurveyInfo = JSON.parse(text);
    this.surveyInfo = info;
    this.notifer.emit("SDK_SURVEY_CHECK_VERIFIED", info);
    if (info.verified && info.is_limited) this.notifer.emit("SDK_SURVEY_NO_REMAIN_TIME", info);
    return info;
  }

  LoginWithPhone(info: object): Promise<true> {
    return this.login((heard) => SDKInterface.LoginWithPhone(info, heard));
  }
  LoginByPwd(info: object): Promise<true> {
    return this.login((heard) => SDKInterface.LoginByPwd(info, heard));
  }
  GetPhoneVerify(phone: string): Promise<string> {
    return answered((heard) => SDKInterface.GetPhoneVerify(phone, heard));
  }
  private async login(ask: (heard: NativeAnswer) => void): Promise<true> {
    const { jwttoken, userId, token, authorCode, tcpsrv } = JSON.parse(await answered(ask));
    Object.assign(UserInfo, { jwttoken, userId, token, authorCode, tcpsrv });
    this.SurveyUserInfo();
    return true;
  }
}
