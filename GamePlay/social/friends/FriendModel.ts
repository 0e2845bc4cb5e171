import { FRIEND_GIFTS_A_DAY, MOST_FRIENDS } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { PlayerCard } from "#net/HttpUtils";
import type { Friends, S_FriendNotify } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { SendType } from "./friendTypes";

type Seen = Pick<PlayerCard, "lastLogin" | "lastLogout" | "power">;
const longAway = (a: Seen, b: Seen): number => a.lastLogout - b.lastLogout;
const strong = (a: Seen, b: Seen): number => b.power - a.power;

/** Friends, who would like to be one, and the lunch that they bring each other. */
export class FriendModel extends BaseModel<undefined> {
  /** Whoever is removed is removed without a question. */
  refreshFlag = false;
  private allFriendData: Friends = { friends: [], apply: [], sends: {}, receives: {} };

  setData({ friends, apply, sends, receives }: Friends): void {
    this.allFriendData = { friends: [...friends], apply: [...apply], sends: { ...sends }, receives: { ...receives } };
    this.reflashData();
  }
  /** What changes is told by `Notify`: an answer says only that something did. */
  updateData(_changes: Partial<Friends>): void {
    this.reflashData();
  }
  override getDataByKey(): Friends {
    return this.allFriendData;
  }
  Notify({ applyAdd, apply, friendsAdd, friends, sendFrom }: S_FriendNotify): void {
    const all = this.allFriendData;
    all.apply = listed(all.apply, apply, applyAdd === ADD);
    all.friends = listed(all.friends, friends, friendsAdd === ADD);
    if (sendFrom) all.receives[sendFrom] = false;
    this.reflashData();
  }

  // ---- people
  getAllFriendData(): Friends {
    return this.allFriendData;
  }
  getAllFriendCount(): number {
    return this.allFriendData.friends.length;
  }
  get isFull(): boolean {
    return this.getAllFriendCount() >= Setting[MOST_FRIENDS];
  }
  isFriend(uid: number): boolean {
    return this.allFriendData.friends.includes(uid);
  }
  /** These players have an answer, or are gone. */
  leaveOut(uids: readonly number[], from: "friends" | "apply"): void {
    this.allFriendData[from] = listed(this.allFriendData[from], uids, false);
    this.reflashData();
  }

  // ---- lunch
  getSendType(uid: number): SendType {
    const { sends, receives } = this.allFriendData;
    if (receives[uid] === false) return SendType.KELINGQU;
    if (sends[uid]) return receives[uid] ? SendType.YILINGQU : SendType.YIZENGSONG;
    return receives[uid] ? SendType.None : SendType.KEZENGSONG;
  }
  getSendFriendCount(): number {
    return Object.values(this.allFriendData.receives).filter((claimed) => claimed).length;
  }
  /** Whoever is sent something; `claimed`: whose gifts are eaten. */
  exchanged(sent: readonly number[], claimed: readonly number[]): void {
    const { sends, receives } = this.allFriendData;
    for (const uid of sent) sends[uid] = true;
    for (const uid of claimed) receives[uid] = true;
    this.reflashData();
  }

  // ---- red dots
  getApplyRed(): number {
    return this.allFriendData.apply.length;
  }
  getGetRed(): number {
    if (this.getSendFriendCount() >= Setting[FRIEND_GIFTS_A_DAY]) return 0;
    return this.allFriendData.friends.filter((uid) => this.allFriendData.receives[uid] === false).length;
  }
  getMainRed(): number | false {
    if (!SystemUtils.isOpen("friend")) return false;
    return this.getApplyRed() || this.getGetRed() || getModel("EmployModel").getMainRed();
  }

  // ---- orders
  /** Whoever was here last comes first. */
  sortFriends<F extends Seen>(list: F[]): F[] {
    return list.sort((a, b) => longAway(b, a) || strong(a, b));
  }
  /** Whoever has been away longest comes first; those who are here stand behind all others. */
  sortDeleteFriends<F extends Seen>(list: F[]): F[] {
    const isHere = ({ lastLogin, lastLogout }: Seen) => Number(lastLogout < lastLogin);
    const away = (a: F, b: F) => (isHere(a) ? 0 : longAway(a, b) || strong(a, b));
    return list.sort((a, b) => isHere(a) - isHere(b) || away(a, b));
  }
  sortBlackFriends<F extends Seen>(list: F[]): F[] {
    return list.sort(longAway);
  }
}

const ADD = 1;
/** Nobody stands in a list twice. */
function listed(list: readonly number[], uids: readonly number[], isNew: boolean): number[] {
  const others = list.filter((uid) => !uids.includes(uid));
  return isNew ? [...others, ...uids] : others;
}
