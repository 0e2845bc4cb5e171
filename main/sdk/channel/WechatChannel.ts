/*
 * Ties the game to the WeChat mini-game host. `Init` registers the listeners for show, hide,
 * network and errors, then reads the launch options and the account data. A launch and a return to
 * the foreground take the same path, `parseUserFromInfo` and then `reportUserFrom`, and leave
 * their results in the shared records. Customer service, messages and cloud storage are handed on
 * to the host.
 */
import { clickStatEventType } from "../ga/clickStatEventType";
import { DeviceInfo, StateInfo, SystemInfo, UserInfo } from "../records";
import { SdkUtils } from "../SdkUtils";
import { ShareManager } from "../share/ShareManager";
import { type WxNetwork, type WxOpened, type WxSystem, wx } from "../wx";
import { ChannelBase } from "./ChannelBase";
import { userFrom } from "./userFrom";

/** Newer runtimes than this one tell how much memory there is. */
const TELLS_MEMORY = "2.25.3";

export class WechatChannel extends ChannelBase {
  override isSupportShare(): boolean {
    return true;
  }

  override Init(): void {
    const host = wx();
    host.onShow((opened) => {
      // The records are filled before GAME_SHOW goes out, so that its listeners read the scene of
      // this opening and not the last one.
      this.parseUserFromInfo(opened);
      StateInfo.isOnForeground = true;
      this.reportUserFrom(opened);
      this.notifer.emit("GAME_SHOW", opened);
      ShareManager.getInstance().onShowShareBack();
    });
    host.onHide(() => {
      // `showScene` keeps the last scene; only `scene_id` is cleared while the game is hidden.
      UserInfo.scene_id = 0;
      StateInfo.isOnForeground = false;
      this.notifer.emit("GAME_HIDE");
    });
    host.getNetworkType?.({ success: keepNetwork });
    host.onNetworkStatusChange((now) => {
      keepNetwork(now);
      this.notifer.emit("NET_STATE_CHANGE");
    });
    host.onError(({ message, stack }) =>
      this.bi?.track("platform_onError:", {
        userId: UserInfo.userId,
        time: new Date().toString(),
        errorMsg: message,
        errorStack: stack,
      }),
    );
    host.getSystemInfo({
      success: keepSystem,
      fail: (e) => this.logger.error("获取信息", "获取设备信息失败", e),
    });
    const opened = host.getLaunchOptionsSync();
    this.parseUserFromInfo(opened);
    UserInfo.inviteOpenId = opened.query?.inviteOpenId ?? "";
    this.reportUserFrom(opened);
    // On a host without `getAccountInfoSync` all three stay at their defaults, and the missing
    // `appId` leaves `SystemInfo` as it was.
    const { appId, envVersion = "release", version } = host.getAccountInfoSync?.().miniProgram ?? {};
    if (appId) {
      Object.assign(SystemInfo, { gameAppId: appId, gameEnvVersion: envVersion });
      // Only a released build takes the host's version; elsewhere the `gameVersion` set before
      // stays.
      if (envVersion === "release" && version) SystemInfo.gameVersion = version;
    }
    ShareManager.getInstance().onShareAppMessageInit();
  }

  /**
   * Missing parts become 0 or empty text, so nothing of an earlier opening remains. An
   * `inviteCode` that is no number, such as "abc", gives 0.
   */
  private parseUserFromInfo({ scene = 0, query = {} }: WxOpened): void {
    Object.assign(UserInfo, {
      showScene: scene,
      scene_id: scene,
      showQuery: query,
      scene_param: query.from ?? "",
      invite_id: Number(query.inviteCode) || 0,
    });
  }
  /**
   * Has to run after `parseUserFromInfo`, which would otherwise overwrite the better `scene_param`
   * found here with `query.from`.
   */
  private reportUserFrom(opened: WxOpened): void {
    const { source, values } = userFrom(opened, SdkUtils.checkLocalUUID() ? 1 : 0);
    if (source !== undefined) UserInfo.scene_param = source;
    this.bi?.clickStat(clickStatEventType.clickStatEventTypeUserFrom, values);
  }

  /** Whoever answers there may have to know which purchases are this player's. */
  override openCustomerService(): void {
    const session = {
      roleId: UserInfo.roleId,
      userId: UserInfo.userId,
      serverId: UserInfo.serverId,
      phone_maker: UserInfo.brand || "0",
      phone_model: UserInfo.model,
      phone_carrier: "0",
      token: UserInfo.token,
      mark: "wx_game_aihelp",
    };
    wx().openCustomerServiceConversation({ sessionFrom: JSON.stringify(session) });
  }
  override sendMsg(message: object): void {
    wx().postMessage(message);
  }
  override setCloudStorage(KVDataList: { key: string; value: string }[]): void {
    wx().setUserCloudStorage({
      KVDataList,
      success: () => this.logger.log("channel", "setCloudStorage"),
      fail: (e) => this.logger.log("channel", "setCloudStorage", e),
    });
  }
}

function keepNetwork({ isConnected, errMsg, networkType }: WxNetwork): void {
  // `isConnected` decides when it is there, then the `errMsg` of a query; with neither, every type
  // but "none" counts as connected.
  StateInfo.networkConnected = isConnected ?? (errMsg ? errMsg === "getNetworkType:ok" : networkType !== "none");
  StateInfo.networkType = networkType;
}

function keepSystem({ platform, brand, model, system, version, SDKVersion, benchmarkLevel }: WxSystem): void {
  const device = { platform, brand, model, system, benchmarkLevel };
  const tells = SdkUtils.compareVersion(SDKVersion, TELLS_MEMORY) > 0;
  // Kept as text. An older runtime, a missing `getDeviceInfo` or a size of 0 all give "-1".
  const memorySize = String((tells && wx().getDeviceInfo?.().memorySize) || -1);
  Object.assign(UserInfo, device, { snsAppVer: version, sdkVersion: SDKVersion });
  Object.assign(DeviceInfo, device, { wxversion: version, memorySize });
  SystemInfo.SdkVersion = SDKVersion;
}
