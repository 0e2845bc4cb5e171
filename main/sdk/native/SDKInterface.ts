// Everything that the app's shell can do. Each entry sends one text: a record as JSON, a blank where there is nothing to say.
import { platform } from "#engine/platform";
import { GAiOSTrackType } from "../events";
import { type NativeAnswer, SDKAdapter } from "./SDKAdapter";

type Answer = NativeAnswer | null | undefined;
const { CallInterfaceFunction: ask, CallInterfaceSingle: tell } = SDKAdapter;

// Kinds of entries. Without what an entry needs it does nothing.
const run = (method: string) => (): void => ask(method, " ");
const toldText = (method: string) => (text: string) => {
  if (text) tell(method, text);
};
const toldRecord = (method: string) => (record: object) => {
  if (record) tell(method, JSON.stringify(record));
};
const asked =
  (method: string, argument = " ") =>
  (answer: Answer): void => {
    if (answer) ask(method, argument, answer);
  };
const askedText =
  (method: string) =>
  (text: string, answer: Answer): void => {
    if (text && answer) ask(method, text, answer);
  };
const askedRecord =
  (method: string) =>
  (record: object, answer: Answer): void => {
    if (record && answer) ask(method, JSON.stringify(record), answer);
  };
const givesText = (method: string) => (done: (text: string) => void) => {
  if (done) ask(method, " ", (_, text) => done(text));
};
const givesNumber = (method: string) => (done: (n: number) => void) => {
  if (done) ask(method, " ", (_, text) => done(Number.parseInt(text, 10)));
};
/** What only Android's shell has; elsewhere nothing happens, and nobody is answered. */
const android =
  <A extends unknown[]>(entry: (...args: A) => void) =>
  (...args: A): void => {
    if (platform.kind === "android") entry(...args);
  };
const thirdExtend = (action: string, record: object, answer: Answer): void =>
  ask("thirdExtend", JSON.stringify({ action, ...record }), answer);

export const ThirdExtendActionType = { ACTION_GET_SKU_DETAILS_LIST: "ACTION_GET_SKU_DETAILS_LIST" } as const;

export const SDKInterface = {
  // ---- the shell and the device ----
  SetSDKInfo: toldRecord("SetSDKInfo"),
  InitSDK: run("InitWithUnity"),
  GetClientId: givesNumber("GetClientIdInt"),
  GetClientIdString: givesText("GetClientIdString"),
  GetDeviceId: givesText("GetDeviceId"),
  IsWxAppInstalled: asked("IsWxAppInstalled"),
  CopyFromClipboard: (answer?: Answer): void => ask("CopyFromClipboard", " ", answer),
  CopyToClipboard: (text: string): void => tell("CopyToClipboard", text),
  AgreePrivacy: (): void => tell("AgreePrivacy", " "),
  ExitGame(argument: string, answer: Answer): void {
    if (answer) ask("ExitGame", argument, answer);
  },
  CalibrateTime: (time: number): void => ask("CalibrateTime", String(time)),
  showToast: (text: string): void => tell("showToast", text),

  // ---- accounts ----
  SetUserId: toldText("SetUserId"),
  SetGameId: toldText("SetGameId"),
  UpdateServer: toldText("UpdateServer"),
  GetServer: asked("GetServer", ""),
  LoginByType: askedText("LoginByType"),
  LoginByToken: askedText("GetLoginByToken"),
  LoginBySns: askedText("LoginBySns"),
  GetSnsInfo(argument: string | null | undefined, answer: Answer): void {
    if (argument !== null && argument !== undefined && answer) ask("GetSnsInfo", argument, answer);
  },
  GetLoginData: asked("GetLoginData"),
  GetLoginLastType: asked("GetLoginLastType"),
  CheckIdentity: askedText("CheckIdentity"),
  BindAccount: askedRecord("BindAccount"),
  BindPhone: askedRecord("BindPhone"),
  CheckPhoneReg: askedText("CheckPhoneReg"),
  GetPhoneVerify: askedText("GetPhoneLoginVerify"),
  GetPhoneBindVerifyCode: askedRecord("GetPhoneBindVerify"),
  BindAndLoginWithPhone: askedRecord("BindAndLoginWithPhone"),
  LoginWithPhone: askedRecord("LoginWithPhone"),
  LoginByPwd: askedRecord("LoginByPwd"),
  LoginOut: (cleanSdk: boolean, sdkName = ""): void => tell("LoginOut", JSON.stringify({ cleanSdk, sdkName })),
  LoginOutThirdAuth: (sdkName: string): void => ask("LoginOut", JSON.stringify({ sdkName })),
  SetYidunUIPrivacyURLString(record: object): void {
    if (record) ask("SetYidunUIPrivacyURLString", JSON.stringify(record));
  },

  // ---- payments ----
  GetPayTypes: askedRecord("GetPayTypes"),
  Pay: askedRecord("Pay"),
  GetSkuDetailsList(answer: Answer): void {
    if (answer) thirdExtend(ThirdExtendActionType.ACTION_GET_SKU_DETAILS_LIST, {}, answer);
  },
  UploadUser: (pointValue: unknown, combatValue: unknown, answer?: Answer): void =>
    thirdExtend("oppoInfo", { pointValue, combatValue }, answer),

  // ---- statistics ----
  GATrack(record: { eventType: string; logEventKey: string; jsonInfo: string }): void {
    if (!record) return;
    const known = record.eventType in GAiOSTrackType ? record.eventType : GAiOSTrackType.TRACK;
    tell("GATrack", JSON.stringify(platform.kind === "ios" ? { ...record, eventType: known } : record));
  },
  TATrack: toldRecord("TATrack"),
  GAProfileTrack: toldRecord("GAProfileTrack"),
  GetTDDistinctId: givesText("GetTDDistinctId"),
  SetCommonProperties: (text: string): void => ask("SetCommonProperties", text),
  GetPresetProperties: givesText("GetPresetProperties"),

  // ---- notifications ----
  CheckNotifyAuthorization: givesNumber("CheckNotifyAuthorization"),
  JumpToSystemSetting: givesNumber("JumpToSystemSetting"),
  PushUserIdOnLoginSuccess: run("PushUserIdOnLoginSuccess"),
  GetFirebaseToken: givesText("GetFirebaseToken"),
  enableLocalNotice: (answer?: Answer): void => ask("enableNotification", "", answer),
  RegisterLocalNotice: askedRecord("RegistLocalNotice"),
  RemoveOneLocalNotification(id: string): void {
    if (id) ask("RemoveOneLocalNotification", id);
  },
  RemoveAllLocalNotification: run("RemoveAllLocalNotification"),
  ReceiveLocalNoteInfo: run("ReceiveLocalNoteInfo"),
  ReceiveRemoteNoteInfo: (): void => tell("ReceiveRemoteNoteInfo", ""),

  // ---- protection of minors ----
  SurveyUserInfo: toldRecord("SurveyUserInfo"),
  RefreshSurveyInfo: (): void => tell("RefreshSurveyInfo", " "),
  Survey: askedRecord("Survey"),
  SurveyUpdate: askedRecord("SurveyUpdate"),
  EasySurvey: asked("EasySurvey"),
  GetSurveyInfo: asked("GetSurveyInfo"),

  // ---- people who help ----
  SetAIHelpUserInfo: (record: object): void => tell("SetAIHelpUserInfo", JSON.stringify(record)),
  ResetAIHelpUserInfo: (text: string): void => tell("ResetAIHelpUserInfo", text),
  ShowAIHelp: (text: string): void => tell("ShowAIHelp", text),

  // ---- on Android only ----
  initAd: android((answer?: Answer) => ask("InitAd", "", answer)),
  loadAd: android((type: number, unit_id: string, answer?: Answer) =>
    ask("LoadAd", JSON.stringify({ type, unit_id }), answer),
  ),
  showAd: android((type: number, answer?: Answer) => ask("ShowAd", JSON.stringify({ type }), answer)),
  setAdFullScreenCallback: android((type: number, answer?: Answer) =>
    ask("SetAdFullScreenCallback", JSON.stringify({ type }), answer),
  ),
  openAdInspector: android(() => tell("OpenInspector", "")),
  logAFEvent: android((record: object, answer?: Answer) => ask("LogAFEvent", JSON.stringify(record), answer)),
  setAFCustomUid: android((uid: string) => tell("SetAFCustomUid", uid)),
  getAfUid: android((answer?: Answer) => ask("GetAFUid", "", answer)),
  testCrash: android((type: number, answer?: Answer) => ask("TestCrash", String(type), answer)),
  recordException: android((record: object, answer?: Answer) => ask("RecordException", JSON.stringify(record), answer)),
  nicaiEncode: android((text: string, answer?: Answer) => ask("NicaiEncode", text, answer)),
  opensAppsStore: android((text: string, answer?: Answer) => ask("OpenAppsStore", text, answer)),
  getDeviceInfo: android((answer?: Answer) => ask("GetDeviceInfo", "", answer)),
  readProp: android((text: string, answer?: Answer) => ask("ReadProp", text, answer)),
  readSetting: SDKAdapter.readSetting,
  isTestDevice: SDKAdapter.isTestDevice,
};
