import { platform } from "#engine/platform";
import { readHoursBy } from "#main/hours";
import { getModel, ModelManager } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { UserInfo } from "#main/sdk/records";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { ClientSave, UserData } from "#proto/gen/messages";
import { mergeChanges } from "./mergeChanges";
import { UserLooks } from "./UserLooks";

/** The parts of the player's data that this model keeps itself. */
const own = [
  "user",
  "serverInfo",
  "avatarInfo",
  "decorations",
  "rename",
  "switch",
  "clDBSave",
  "formationRecommend",
  "vip",
  "adRI",
] as const satisfies (keyof UserData)[];

/** Seconds after midnight: by then the server has started the new day. */
const NEW_DAY = 3;
/** When the unions' war starts its day. */
const WAR_DAY = 5 * 3600 + 3;

/** The player's record: who they are, how they look, and what time it is at their server. */
export class UserModel extends UserLooks {
  /** Before and after the last rise. */
  private power: [before: number, now: number] = [0, 0];
  /** The boss's own level: it is the player's. */
  private level = 1;
  private readonly buyItemSetting = new Set<number>();

  /** The whole record, at each login and after each midnight. */
  setData(data: UserData): void {
    this._baseData = Object.fromEntries(own.filter((key) => data[key]).map((key) => [key, data[key]]));
    const { timeZone } = data.serverInfo ?? {};
    if (timeZone !== undefined) this.clock.zone = timeZone;
    readHoursBy(this.clock);
    this.power = [this.getServerPower(), this.getServerPower()];
    this.level = data.heroes?.laird?.level ?? this.level;
    this.setSDKUserInfo();
    this.awaitNewDay();
  }

  /** What an answer says has changed. */
  updateData(data: UserData): void {
    const looks = this.looksNow();
    const [power, vip] = [this.getServerPower(), this.getViplevel()];
    const changed = own.filter((key) => Object.hasOwn(data, key) && data[key] && key !== "clDBSave");
    for (const key of changed) (this._baseData as any)[key] = mergeChanges(this._baseData[key], data[key] as object);
    this.level = data.heroes?.laird?.level ?? this.level;
    if (data.clDBSave) this.updateCLDBData(data.clDBSave);
    if (data.adRi) this.updateAdvTimes(data.adRi);
    if (this.getServerPower() > power) this.power = [power, this.getServerPower()];
    if (this.looksNow() !== looks) this.reflashData("Personalise");
    if (data.vip) this.reflashData("vip");
    if (this.getViplevel() > vip) this.reflashData("vipLevelUp");
    if (changed.length) this.reflashData();
  }
  updateCLDBData(changes: ClientSave): void {
    this._baseData.clDBSave = mergeChanges(this._baseData.clDBSave, changes);
  }

  /** The new day's counters and offers come with the player's whole data. */
  private awaitNewDay(): void {
    const schedule = ScheduleManager.Instance();
    schedule.serverTime = () => this.getServerTime();
    schedule.CleanTimers(this);
    schedule.AddTimer(this.clock.next(NEW_DAY), this, () =>
      send("PlayerServer", "GetUserData", {}, ({ code }) => {
        if (code === 1) this.reflashData("ZERO_REFRESH");
        else this.awaitNewDay();
      }),
    );
    schedule.AddTimer(this.clock.next(WAR_DAY), this, () => ModelManager.callListenerFunc("UnionGvgModel"));
  }

  // ---- power ----
  getPowerData(): readonly [before: number, now: number] {
    return this.power;
  }
  clearPowerData(): void {
    this.power = [0, 0];
  }

  // ---- "don't ask again", until the game ends ----
  setBuyItemSetting(itemId: number): void {
    this.buyItemSetting.add(itemId);
  }
  clearBuyItemSetting(itemId: number): void {
    this.buyItemSetting.delete(itemId);
  }
  checkBuyItemSetting(itemId: number): boolean {
    return this.buyItemSetting.has(itemId);
  }

  // ---- the platform's side ----
  setSDKUserInfo(): void {
    UserInfo.roleId = this.getUserId() ?? 0;
    UserInfo.serverId = this.getServerId();
  }
  getSdkUserData(): object {
    if (this.getUserId() === null) return {};
    return {
      roleId: this.getUserId(),
      serverId: this.getServerId(),
      roleName: this.getUserName(),
      roleLevel: this.level,
      roleVipLevel: this.getViplevel(),
      roleRegisterTime: this.getUserCreateTime(),
      rolePower: this.getServerPower(),
      roleType: 1,
    };
  }
  /** Tells the server who invited this player. */
  setInviteInfo(): void {
    const { inviteOpenId, invite_id } = UserInfo;
    if (inviteOpenId && invite_id) send("PlayerServer", "SyncInvite", { openId: inviteOpenId, id: String(invite_id) });
  }
  /** Takes over the picture of the player's account in the messaging app. */
  setPlatFormInfo(agreed: boolean): void {
    const { avatarUrl } = UserInfo;
    if (!agreed || !avatarUrl) return;
    ask("PlayerServer", "ChangeAvatar", { url: avatarUrl }, () => {
      platform.storage.set(this.avatarKey, avatarUrl);
      this.reflashData("syncWechatAvatar");
      getModel("ChatModel").updateUserInfo();
    });
  }
}
