// Settings and state of the platform layer: plain records shared by reference. The configuration files overwrite the keys
// that stand here; a key that a record lacks is never added.

export const SystemInfo = {
  /** Sent with logins, orders and statistics. */
  clientId: "",
  intClientId: 0,
  hall_version: "",
  cloudId: 0,
  version: 1.01,
  webSocketUrl: "",
  /** Address of the platform's user centre. */
  loginUrl: "",
  shareManagerUrl: "",
  /** Stand before and behind what the share service's signature covers. */
  shareSignPrefix: "",
  shareSignSuffix: "",
  /** Tells where an address lies. */
  ipLocServer: "",
  /** Another mini-game that sends players here. */
  partnerAppId: "",
  /** Given to the chat service. */
  deviceId: "",
  wxAppId: "",
  /** The app's number at the user centre. */
  appId: 0,
  gameId: 0,
  cdnPath: "",
  remotePackPath: "",
  biLogServer: "",
  errorLogServer: "",
  vnwxVersion: "",
  openFeatureFilter: 0,
  wxPayVersion: "2.0",
  projectId: 0,
  gaServer: "",
  gameEnvVersion: "release",
  gameVersion: "0.0.0",
  gameAppId: "",
  debugFzUrl: "",
  customerUrl: "",
  customerImg: "",
  /** Makes pictures to scan and pay with, for computers that can't pay themselves. */
  payCodeUrl: "",
  thinkingDataAppid: "",
  thinkingDataServerUrl: "",
  SdkVersion: " ",
  /** 1: purchases in the customer-service chat carry the user centre's address. */
  wxIosPayFz: 0,
  propagateShare: true,
  openSubscribe: true,
  openPay: true,
  openThinkingData: true,
  /** Ask the messaging app's privacy consent before calls that need it. */
  openAgreePrivacyCheckState: false,
  shareGameOutSideTitle: "",
  shareGameOutSideImgUrl: "",
};

/** What an analytics environment changes in `SystemInfo`. */
export const SystemInfoEnv: Record<string, Partial<typeof SystemInfo>> = {
  online: { loginUrl: "", wxIosPayFz: 0 },
  sim: { loginUrl: "", wxIosPayFz: 1 },
  test: { loginUrl: "", wxIosPayFz: 1 },
};

export const StateInfo = { debugMode: true, networkConnected: true, networkType: "none", isOnForeground: true };

export const DeviceInfo = {
  benchmarkLevel: 0,
  brand: "",
  model: "",
  system: "",
  platform: "",
  memorySize: "",
  wxversion: "",
};

/** The platform's user of this run. */
export const UserInfo = {
  /** Account number at the user centre. */
  userId: 0,
  nickName: "GuestPlayer",
  avatarUrl: "",
  sdkNickName: "",
  sdkAvatarUrl: "",
  /** The login's proof, passed on to the game server. */
  authorCode: "",
  systemType: 0,
  wechatType: "6.6.1",
  model: "未知设备",
  system: "iOS 10.0.1",
  loc: "",
  scene_id: 0,
  scene_param: "",
  /** Who invited this player. */
  invite_id: 0,
  wxgame_openid: "",
  wxgame_session_key: "",
  signature: "",
  encryptedData: "",
  iv: "",
  wxUserInfo: {},
  showScene: 0,
  showQuery: {} as Record<string, string>,
  ip: "0",
  ipLocInfo: {},
  brand: "0",
  /** The player's id in the game and the server it lives on; written after the game login. */
  roleId: 0,
  serverId: 0,
  platform: "DESKTOP_BROWSER",
  snsAppVer: "0",
  sdkVersion: "0",
  benchmarkLevel: 1,
  SNSEncryptedData: "",
  SNSIV: "",
  SNSLoginInfo: {},
  userInfoScopeState: false,
  snsId: "",
  token: "",
  jwttoken: "",
  wipw: 0,
  launch_scene_id: "",
  launch_scene_param: "",
  launch_invite_id: 0,
  role_user_type: "",
  appid: 0,
  authInfo: "",
  changePwdCount: 0,
  code: 0,
  connectTimeOut: 0,
  exception_report: 0,
  heartBeat: 6,
  isCreate: 0,
  log_report: 0,
  loginTips: "",
  partition: "",
  real_name_expire_time: 0,
  /** Where the game server listens. */
  tcpsrv: {} as { ip?: string; wsport?: number },
  usercode: "",
  userEmail: "",
  userPwd: "",
  userList: [] as unknown[],
  userType: 0,
  unionid: "",
  inviteOpenId: "",
};

export const AdConfigInfo = {
  rewardUnitId: "",
  bannerUnitId: "",
  insertUnitId: "",
  customGridUnitId: "",
  /** Milliseconds from the start of the game to the first interstitial, and between two of them. */
  insertCanShowSinceStart: 15_000,
  insertDelta: 20_000,
};

const sharePoint = (template_type: 0 | 1) => ({
  sharePicUrl: "",
  shareContent: "",
  sharePointId: "",
  shareSchemeId: "",
  extraAdd: [] as unknown[],
  weight: 10,
  area: [] as unknown[],
  filter_time: [] as unknown[],
  filter_user: [] as unknown[],
  template_type,
  data_type: 1,
  user_num_upper: 100,
  user_num_lower: 10,
  activity_id: "",
});
export const ShareInfo = {
  normal: sharePoint(0),
  activity: sharePoint(1),
  /** Milliseconds away from the game: the least for a share to count, and the most. */
  ShareLimit: [3000, 10_000],
};

export const SystemPayInfo = {
  test: {
    prodId: "qbrzn_h5_test1",
    prodPrice: 1,
    prodName: "测试礼包",
    prodCount: 1,
    extraProdId: "",
    appInfo: "",
    mustcharge: 1,
  },
};

/** Templates of the messages that a player may subscribe to in the messaging app. */
export const MessageSubscribeConfigInfo = {
  tmplIds: [] as string[],
  /** Today's gift waits, and the idle income is full. */
  LoginReward: [] as string[],
  IdleIncome: [] as string[],
};

export const SdkStorageKeys = {
  SESSION_KEY: "VR_SESSION_STORAGE",
  LOCAL_GAME_TIME_RECORD: "LOCAL_GAME_TIME_RECORD",
  LOCAL_SHARE_TIMES_RECORD: "LOCAL_SHARE_TIMES_RECORD",
} as const;

export const GAEvent = {
  gsm_login_sns: "gsm_login_sns",
  gsm_login_sdk: "gsm_login_sdk",
  pay_order_error: "pay_order_error",
  pay_order_success: "pay_order_success",
  pay_order_fail: "pay_order_fail",
  pay_charge_success: "pay_charge_success",
  pay_charge_fail: "pay_charge_fail",
  pay_order_start: "pay_order_start",
  pay_notify_success: "pay_notify_success",
  pay_notify_fail: "pay_notify_fail",
  ad_reward: "ad_reward",
} as const;
export const GAPropValue = {
  start: "start",
  success: "success",
  failed: "failed",
  req: "req",
  resp: "resp",
  wx: "wx",
} as const;

/** A configuration file: its sections carry the names of these records. */
export const sections = {
  SystemInfo,
  AdConfigInfo,
  ShareInfo,
  SystemPayInfo,
  SystemInfoEnv,
  MessageSubscribeConfigInfo,
};
export type SdkConfig = { [S in keyof typeof sections]?: object };

/** What a build for one platform changes. */
export const AndroidConfig: SdkConfig = {};
export const iOSConfig: SdkConfig = {};
export const WeChatConfig: SdkConfig = {};

// Words of the native side.
export const BuglyLogLevel = { V: 0, D: 1, I: 2, W: 3, E: 4 } as const;
export const AdvertisementRspActionType = {
  Default: 0,
  AdClicked: 1,
  AdDismissedFullScreenContent: 2,
  AdFailedToShowFullScreenContent: 3,
  AdImpression: 4,
  AdShowedFullScreenContent: 5,
  UserRewarded: 6,
} as const;
export const DEBUG_DEVICE_KEY = "debug.tormelin.device";
