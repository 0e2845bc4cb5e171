// What the platform layer tells the game: its events, its errors, the kinds of its statistics.

/** Names equal to their keys: native code sends them as they stand. */
const named = <K extends string>(...names: K[]): { readonly [P in K]: P } =>
  Object.fromEntries(names.map((name) => [name, name])) as { [P in K]: P };

/**
 * Each value is its own key, so `SdkEventType.GAME_SHOW` is "GAME_SHOW". Renaming an entry also
 * changes the text that native code has to send.
 */
export const SdkEventType = named(
  "SDK_LOGIN_SUCCESS",
  "SDK_LOGIN_FAIL",
  "WEIXIN_LOGIN_SUCCESS",
  "WEIXIN_LOGIN_FAIL",
  "START_AUTHORIZATION_SUCCESS",
  "START_AUTHORIZATION_FAILED",
  "SET_WX_SENSITIVE_DATA_SUCCESS",
  "SET_WX_SENSITIVE_DATA_FAIL",
  "GET_SHARE_CONFIG_SUCCESS",
  "GET_SHARE_CONFIG_FAIL",
  "GET_USER_FEATURE_SUCCESS",
  "GET_USER_FEATURE_FAIL",
  "SDK_PAY_VERIFY_CACHE_ORDER",
  "GAME_SHOW",
  "GAME_HIDE",
  "NET_STATE_CHANGE",
  "SDK_SURVEY_REFRESH_SURVEY_INFO",
  "SDK_SURVEY_CHECK_VERIFIED",
  "SDK_SURVEY_NO_REMAIN_TIME",
  "SDK_SURVEY_GET_SURVEYINFO_FAIL",
);
/**
 * Derived from the list above: a new event needs no second entry here.
 */
export type SdkEvent = keyof typeof SdkEventType;

/**
 * These texts are themselves the `errMsg` of a rejection, and statistics may report them as they
 * stand.
 */
export const emSdkErrorCode = named(
  "Net_Get_Req_Error",
  "Net_Post_Req_Error",
  "Net_Post_Res_Error",
  "SDK_Net_Error",
  "Not_Auth",
  "No_EncryptedData_IV",
  "Req_LoginFail",
  "Req_GetSettingFail",
  "Req_GetUserInfo_Fail",
  "Req_pf_LoginBySnsIdNoVerifyError",
  "Req_pf_LoginBySnsIdNoVerifyFail",
  "Req_pf_SetWxEncryptedDataError",
  "Req_pf_SetWxEncryptedDataFail",
  "Req_pf_PLocInfoError",
  "Req_pf_PLocInfoFail",
  "Sdk_Ad_Not_Init",
  "Sdk_Ad_Not_Support",
  "Sdk_Ad_Not_Instantiate",
  "Sdk_Ad_Time_Error",
  "Sdk_Ad_Show_Repeat_Error",
  "Sdk_Ad_Close_Reward",
  "Sdk_Ad_On_Error",
  "Sdk_Ad_Load_Error",
  "Sdk_Ad_Show_Error",
  "Sdk_Pay_Payment_Frequent",
  "Sdk_Pay_Create_Order_Fail",
  "Sdk_Pay_Payment_Fail",
  "Sdk_Pay_Payment_Cancel",
  "Sdk_Pay_Payment_Error",
  "Sdk_Pay_Payment_Notify_Error",
  "Sdk_Pay_Payment_Cancel_Error",
);

/** What a failed operation of the platform layer rejects with. */
export interface SdkRejection {
  errMsg: keyof typeof emSdkErrorCode;
  /**
   * The raw cause. When it is a number, `WechatGa` reports it in place of `errMsg`.
   */
  errData: unknown;
  /**
   * The advertisements fill this and `errInfo` only when the cause was an error object.
   */
  errCode?: number | string;
  errInfo?: unknown;
}

export const GATrackType = named(
  "TRACK",
  "GAME",
  "COIN",
  "PAY",
  "LOGIN",
  "PUSH",
  "ADBOX",
  "SDK",
  "PREFORMANCE",
  "ABTEST",
  "PROFILE",
);
/**
 * The same object under a second name, not a copy: both change together.
 */
export const GAiOSTrackType = GATrackType;
