// Tells the game's makers how players do.
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { DeviceInfo, SystemInfo, UserInfo } from "#main/sdk/records";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { DateTool } from "#shared/DateTool";
import { TrackUtils } from "./TrackUtils";

/** The fields that every event carries, of whoever plays here. */
interface Player {
  serverId?: number;
  roleId?: number;
  roleType?: number;
  roleLevel?: number;
  roleVipLevel?: number;
  roleRegisterTime?: number;
}

export const GameTrackUtils = {
  TrackAll(event: string, properties: object = {}): void {
    TrackUtils.TrackAll(event, { ...GameTrackUtils.getUserBaseData(), ...properties });
  },
  /** A step of the tutorial, and how often the player tapped beside it. */
  TrackGuide(event: string, [gtag, gclikTimes]: [tag: string, taps?: number]): void {
    GameTrackUtils.TrackAll(`${event}2`, gclikTimes === undefined ? { gtag } : { gtag, gclikTimes });
  },

  getUserBaseData(): Record<string, unknown> {
    const player: Player = ModelManager.hasModel("UserModel") ? getModel("UserModel").getSdkUserData() : {};
    return {
      GameID: GameTrackUtils.getGameID(),
      PlatformID: GameTrackUtils.getPlatformID(),
      ServerID: player.serverId,
      SDKOpenID: GameTrackUtils.getSDKOpenId(),
      RoleID: player.roleId,
      RoleType: player.roleType,
      CRoleLevel: player.roleLevel,
      CVipLevel: player.roleVipLevel,
      MainStageLevel: ModelManager.hasModel("BattleModel") ? getModel("BattleModel").getStageId() : 0,
      RoleRegister: player.roleRegisterTime,
      "#os": GameTrackUtils.getOs(),
      "#event_time": DateTool.getTimeFormat1(Date.now(), 1),
    };
  },

  getGameID: (): number => SystemInfo.gameId,
  getPlatformID: (): string => platform.kind,
  getOs: (): string => DeviceInfo.system || platform.system.os,
  getSDKOpenId: (): string => UserInfo.wxgame_openid,
  getWxUnionId: (): string => UserInfo.unionid,
  getDeviceType: (): string => DeviceInfo.model || "0",
  getClientMem: (): string => DeviceInfo.memorySize || "0",
  getClientId: (): string => SystemInfo.clientId,
  getDeviceId: (): string => SdkUtils.getLocalUUID(),
};
