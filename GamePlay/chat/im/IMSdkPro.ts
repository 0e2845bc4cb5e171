/*
 * Ties the general chat to this game by answering what `IMSdk` asks of its host out of the user
 * and guild models, the server manager and the platform. Those answers are functions, so they are
 * worked out when asked for, and a reconnect goes out with the login, guild and looks of that
 * moment. `getChannelId` supplies the ids that are joined, and a channel without one is left out.
 */
import { Setting } from "#content/tab";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import { consent } from "#main/sdk/consent";
import { DeviceInfo } from "#main/sdk/records";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { ServerManager } from "#net/ServerManager";
import type { ChannelEntry, ConfigReq, Init, MessageInfo } from "#proto/gen/messages";
import { GameConfig } from "../../startup/GameConfig";
import { crossId, emChatChannel, guildId, privateId, worldId } from "../channels";
import { chatAddress } from "./address";
import { IMSdk } from "./IMSdk";

/** Messages of a channel that come first. */
const FEW = 32006;
const user = () => getModel("UserModel");
const me = (): number => user().getUserId() ?? 0;

/** A setting of its own, or a path at the game's own server: each server has a chat. */
function serviceUrl(): string {
  const { CHAT_URL } = GameConfig;
  // A path is joined with exactly one slash: both "a/b" and "a/b/" with "chat" give "a/b/chat".
  return /^wss?:/.test(CHAT_URL) ? CHAT_URL : ServerManager.Instance().url.replace(/\/?$/, `/${CHAT_URL}`);
}
function address(request: number): string {
  const { chatToken: token } = ServerManager.Instance();
  // On "" `IMClient` opens no socket and asks again after 1 s, from the seventh attempt in a row
  // after 5 s.
  if (!token) return "";
  return chatAddress(serviceUrl(), {
    player: me(),
    server: user().getServerId(),
    token,
    time: user().getServerTime(),
    request,
  });
}
/** The game, as a service that several share knows it. */
const NAME = "Popcorn Street";
/** What others see of the player. The game's own service looks for itself. */
function about(): Init<ConfigReq> {
  const { avatarUrl, frame, title } = user().getAvatarInfo();
  const { os, language } = platform.system;
  // Asked for at each set-up, and again for each message said, which takes its `serverId` from
  // here.
  return {
    userInfo: {
      userId: me(),
      userName: user().getUserName(),
      serverId: user().getServerId(),
      language,
      level: 1,
      allianceId: String(getModel("UnionModel").getOwnUnionId()),
      allianceRank: 1,
      headPic: String(user().getUserAvatarId()),
      userExtra: JSON.stringify({ serverName: user().getServerName(), avatarUrl, frame, title }),
    },
    appInfo: { appName: NAME, appVersion: GameConfig.APP_VERSION, buildVersion: GameConfig.BUILD_NUMBER },
    deviceInfo: {
      // By it somebody could be counted.
      deviceId: consent.given ? SdkUtils.getLocalUUID() : undefined,
      deviceName: platform.kind,
      deviceType: os,
      systemLang: language,
      systemVersion: DeviceInfo.system,
    },
  };
}

/** The chat of this player. */
export class IMSdkPro extends IMSdk {
  constructor(changed: (channel: string, said?: MessageInfo) => void) {
    super({
      // `IMSdk` hands this on as a bare function, so it must not depend on `this` of the host
      // object.
      openSocket: (url) => ServerManager.Instance().host.openSocket(url),
      now: () => platform.now(),
      address,
      userId: me,
      serverTime: () => user().getServerTime(),
      about,
      channels: () => this.channels(),
      // With 2 here, 5 held and 5 to 9 at the service, 9 and 8 come as the newest two, 7 and 6
      // because they are newer than 5.
      few: () => Setting[FEW],
      changed,
    });
  }

  /** "" without such a channel: outside a guild. */
  getChannelId(channel: emChatChannel): string {
    const guild = getModel("UnionModel").getOwnUnionId();
    if (channel === emChatChannel.World) return worldId(user().getServerId());
    if (channel === emChatChannel.Guild) return guild ? guildId(guild) : "";
    return channel === emChatChannel.Cross ? crossId(user().getCrossServerId() ?? 0) : "";
  }
  private channels(): ChannelEntry[] {
    const all = [emChatChannel.World, emChatChannel.Guild, emChatChannel.Cross];
    const entries = all.map((channelType) => ({ channelType, channelId: this.getChannelId(channelType) }));
    // A changed guild counts from the next set-up, for the list is read only then.
    return entries.filter(({ channelId }) => channelId);
  }
  /**
   * Joins nothing: a private channel enters the joined ones when a message in it is heard or the
   * service lists it.
   */
  convertUserIdToPrivateChatChannelId(player: number): string {
    return privateId(me(), player);
  }
}
