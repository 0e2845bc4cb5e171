import { BaseModel } from "#main/BaseModel";
import { I18N } from "#main/text";
import type { AvatarInfo, FormationRecommend, User, UserData, Vip } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import { ServerClock } from "./ServerClock";

/** What listeners of the player's record hear. Without a word: anything. */
export type UserChange =
  "ZERO_REFRESH" | "Personalise" | "vip" | "vipLevelUp" | "updateAdvTimes" | "syncWechatAvatar" | "activeFrame";

/** Who the player is, and what time it is where they play. */
export class UserRecord extends BaseModel<UserChange, Partial<UserData>> {
  readonly clock = new ServerClock();

  protected get user(): Partial<User> {
    return this._baseData.user ?? {};
  }
  override getDataByKey<K extends keyof UserData>(key: K): UserData[K] | undefined {
    return this._baseData[key];
  }

  // ---- time, in seconds ----
  getServerTime(): number {
    return this.clock.now;
  }
  /** Seconds east of Greenwich. */
  getServerTimeZone(): number {
    return this.clock.zone;
  }
  serverOpenTime(): number {
    return this._baseData.serverInfo?.openTime ?? this.clock.now;
  }
  /** 1 on the day the server opened. */
  get serverOpenDay(): number {
    return this.clock.dayOf(this.serverOpenTime());
  }
  getUserCreateTime(): number {
    return this.user.createTime ?? 0;
  }
  getLoginDays(): number {
    return this.user.loginDays ?? 0;
  }
  getLoginTime(): number {
    return this.user.loginTime ?? 0;
  }
  getDayOnlineTime(): number {
    return this.user.onlineTime ?? 0;
  }

  // ---- the player ----
  /** null before the login. */
  getUserId(): number | null {
    return this.user.id ?? null;
  }
  getUserShortId(): number | null {
    return this.user.shortId || this.getUserId();
  }
  getUserName(): string {
    return playerName(this.user.name ?? "");
  }
  getServerPower(): number {
    return this.user.power ?? 0;
  }
  getServerId(): number {
    return this.user.serverId ?? 0;
  }
  getServerName(): string {
    return I18N(this.user.serverName ?? "");
  }
  getCrossServerId(): number | undefined {
    return this._baseData.serverInfo?.crossServerId;
  }
  getAvatarInfo(): Partial<AvatarInfo> {
    return this._baseData.avatarInfo ?? {};
  }
  getUserAvatarId(): number {
    return this.getAvatarInfo().avatar ?? 0;
  }
  getChangeNickNameTimes(): number {
    return this._baseData.rename?.hasRenameTime ?? 0;
  }
  getChangeNickNameTimesDaily(): number {
    return this._baseData.rename?.changeTimeDaily ?? 0;
  }
  getFormationRecommend(): Partial<FormationRecommend> {
    return this._baseData.formationRecommend ?? {};
  }
  getVipData(): Partial<Vip> {
    return this._baseData.vip ?? {};
  }
  getViplevel(): number {
    return this.getVipData().level ?? 0;
  }

  // ---- what the game keeps for itself in the player's record ----
  getCLDBData(): UserData["clDBSave"] {
    return this._baseData.clDBSave;
  }
  /** Whether the pop-up of an unlocked feature was shown. */
  getSystemOpenAniStatus(id: number): boolean {
    return !!this._baseData.clDBSave?.systemOpen?.[id];
  }
}
