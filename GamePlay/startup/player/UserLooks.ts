/*
 * Turns the rows of the "show" table and the player's record into sorted lists of looks, and tells
 * what is worn, owned or still new. A row's id decides its kind: titles lie below 1000, frames
 * from 1000, pictures from 2000, rides from 3001. Frames and titles are owned through items that
 * run out by the server's clock, rides through a map of flags, pictures through the table itself
 * or a hero or skin. Taking something off changes the record in place.
 */
import { DEFAULT_PICTURE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Show } from "#content/tables/shell/show";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import { SDKSTORE } from "#main/sdk/SdkStorageManager";
import type { AvatarInfo, Decoration } from "#proto/gen/messages";
import { FIRST_FRAME } from "../../player/looks/kind";
import { titlesNow } from "../strength";
import { UserAds } from "./UserAds";

/** Rows of "show": frames, pictures and rides start here. */
const [FRAME, PICTURE, RIDE] = [1000, 2000, 3001];
const CHECKED = "USER_CHECKEDFRAME";
const FIRST_HERO = 101;

export interface Look {
  id: number;
  own: boolean;
  rank: number;
  /** The item that grants it, and until when; owned frames and titles only. */
  showId?: number;
  endTime?: number;
  /** Seen, for a frame; activated, for the others. */
  active?: boolean;
  platformType?: 1;
}

/**
 * The lower bound belongs to the range and the upper does not, so row 1000 is a frame and never a
 * title. Rows without showopen are left out even if the player owns them.
 */
const rows = (from: number, to: number): [id: number, row: Show][] =>
  Object.entries(tab.show)
    .map(([id, row]): [number, Show] => [Number(id), row!])
    .filter(([id, row]) => id >= from && id < to && row.showopen);

/** What is worn, then what still waits to be activated, then the owned ones by rank, then the rest as the table has them. */
function sorted(looks: Look[], worn: (look: Look) => boolean, inactiveFirst = false): Look[] {
  // Worn gives 3, not owned 0, an owned one 1, or 2 if it is not activated and the caller asked
  // for those first. Worn is tested before ownership.
  const place = (l: Look) => (worn(l) ? 3 : !l.own ? 0 : inactiveFirst && !l.active ? 2 : 1);
  // Rank counts only between two looks at place 1, higher first. Elsewhere the result is 0, and
  // because the sort is stable those looks keep the table's order.
  return looks.sort((a, b) => place(b) - place(a) || (place(a) === 1 ? b.rank - a.rank : 0));
}

/** Pictures, frames, titles and rides: what others see of the player. */
export class UserLooks extends UserAds {
  private get decorations(): { [item: number]: Decoration } {
    return this._baseData.decorations?.decoration ?? {};
  }
  /** What has run out belongs to nobody any more, unpacked or not. */
  private lasts(item: number): boolean {
    // An item without an entry or an end time counts as ended at 0. The comparison is strict, so
    // at the very second of endTime the item is already gone.
    return (this.decorations[item]?.endTime ?? 0) > this.getServerTime();
  }
  /**
   * A key that is present means the ride is owned; its value says whether it is activated.
   */
  private get rides(): { [id: number]: boolean } {
    return this._baseData.decorations?.show ?? {};
  }
  private get checkedFrames(): { [item: number]: boolean } {
    return SDKSTORE.getItem(CHECKED, {});
  }
  /**
   * updateData in UserModel compares this text from before and after a merge. The merge changes
   * avatarInfo in place, so comparing the object itself would show no difference. The ride is not
   * part of it, so changing only that sends no "Personalise".
   */
  protected looksNow(): string {
    const { avatar, avatarUrl, frame, title } = this.getAvatarInfo();
    return [avatar, avatarUrl, frame, title].join();
  }

  // ---- pictures ----
  getHeadPicInfo(): { avatar: number; avatarUrl: string } {
    const { avatar = 0, avatarUrl = "" } = this.getAvatarInfo();
    // Any id below 2000, also the 0 of a missing one, is no picture and gives way to the default
    // from the settings, or to 2000 if that has none.
    return { avatar: avatar < PICTURE ? (Setting[DEFAULT_PICTURE] ?? PICTURE) : avatar, avatarUrl };
  }
  /**
   * The player's id is in the key, so accounts sharing a device keep separate pictures. UserModel
   * writes under the same key.
   */
  protected get avatarKey(): string {
    return `${this.getUserId()}_WECHAT_AVATAR`;
  }
  /** The address of the picture from the messaging app, empty without one. */
  getWechatAvatar(): string {
    return platform.storage.get(this.avatarKey) || this.getAvatarInfo().avatarUrl || "";
  }
  getHaedPicList(): Look[] {
    const heroes = getModel("HeroesModel");
    // Free for everybody, or tied to the first id in showID: type 1 needs that hero, type 3 a skin
    // state above 1.
    const has = ({ own, type, showID = [] }: Show) =>
      !!own || (type === 1 && heroes.ifHaveHero(showID[0]!)) || (type === 3 && heroes.getHeroSkinState(showID[0]!) > 1);
    const { avatar, avatarUrl } = this.getHeadPicInfo();
    const all = rows(PICTURE, RIDE).map(([id, row]): Look => ({ id, own: has(row), rank: row.rank, platformType: 1 }));
    // While a picture from an address is in use, no row counts as worn.
    return sorted(all, (l) => !avatarUrl && l.id === avatar);
  }
  /** The hero who stands for the player. */
  getHeroIdFormHaedPic(): number {
    const { avatar = 0, avatarUrl } = this.getAvatarInfo();
    // A picture from an address names no hero, so the formation's strongest one stands in, or 101
    // if there is none.
    if (avatarUrl) return getModel("FormationModel").getPowerMaxHeroIdByFormationType() ?? FIRST_HERO;
    return (avatar >= PICTURE && tab.show[avatar]?.showID?.[0]) || FIRST_HERO;
  }
  /** The same for another player's card. */
  getPlayerHeroId(card: { hero_id: number; avatar: number; avatarUrl: string }): number {
    return card.avatarUrl ? card.hero_id : (tab.show[card.avatar]?.showID?.[0] ?? card.hero_id);
  }

  // ---- frames and titles: granted by items, some for a time ----
  private granted(from: number, to: number, active: (item: number, d: Decoration) => boolean): Look[] {
    return rows(from, to).map(([id, { rank, showID = [] }]): Look => {
      // Several items may grant the same look. The first in the table's order that still lasts
      // supplies the end time and the active flag, even if a later one would last longer.
      const showId = showID.find((item) => this.lasts(item));
      if (!showId) return { id, own: false, rank };
      const d = this.decorations[showId]!;
      return { id, own: true, rank, showId, endTime: d.endTime, active: active(showId, d) };
    });
  }
  getHaedFrameList(): Look[] {
    const checked = this.checkedFrames;
    // For a frame, active comes from the stored marks of setCheckedFrame, not from the server's
    // flag that titles use.
    const all = this.granted(FRAME, PICTURE, (item) => !!checked[item]);
    // The record names the worn frame by its item, not by its row, hence showId here and not id.
    return sorted(all, (l) => !!l.showId && l.showId === this.getAvatarInfo().frame);
  }
  getTitleList(): Look[] {
    const all = this.granted(0, FRAME, (_, d) => d.active);
    return sorted(all, (l) => !!l.showId && l.showId === this.getAvatarInfo().title, true);
  }
  /**
   * Nothing worn and something run out give the same zeros, so a caller need not check the end
   * time again.
   */
  private worn(item = 0): { showId: number; endTime: number } {
    return this.lasts(item) ? { showId: item, endTime: this.decorations[item]!.endTime } : { showId: 0, endTime: 0 };
  }
  getCurrentHeadFrameId(): { showId: number; endTime: number } {
    return this.worn(this.getAvatarInfo().frame);
  }
  getCurrentTitleId(): { showId: number; endTime: number } {
    return this.worn(this.getAvatarInfo().title);
  }
  /** What the active titles add, as long as they last. */
  getTitleAttrAndPower(): { power: number; attrArray: number[] } {
    const titles = titlesNow(this._baseData, this.getServerTime());
    // Indexed by attribute number, so it may have holes: [3, 10] and [3, 5] leave just index 3,
    // holding 15.
    const attrArray: number[] = [];
    for (const [attribute, value] of titles.flatMap(({ attr = [] }) => attr))
      attrArray[attribute] = (attrArray[attribute] ?? 0) + value;
    return { power: titles.reduce((sum, { sNum = 0 }) => sum + sNum, 0), attrArray };
  }

  // ---- rides ----
  getBookList(): Look[] {
    const all = rows(RIDE, Number.POSITIVE_INFINITY).map(
      ([id, { rank }]): Look => ({ id, own: this.checkHaveBook(id), rank, active: !!this.rides[id] }),
    );
    // Rides are compared by row id, as no item stands between. A missing book reads as 0, which
    // matches no row.
    return sorted(all, (l) => l.id === this.getCurrentBookId());
  }
  getCurrentBookId(): number {
    return this.getAvatarInfo().book ?? 0;
  }
  checkHaveBook(id: number): boolean {
    // Asks for the key and not the value, since an owned ride that is not activated holds false.
    return id in this.rides;
  }

  // ---- what is new ----
  private unseen(isNew: (item: number, d: Decoration) => boolean): boolean {
    return Object.entries(this.decorations).some(([item, d]) => this.lasts(Number(item)) && isNew(Number(item), d));
  }
  getTitleUnActivateRed(): boolean {
    // Item numbers are compared here, not row ids: titles lie below FIRST_FRAME, frames from it
    // on.
    return this.unseen((item, { active }) => item < FIRST_FRAME && !active);
  }
  ifHaveUnActivateFrame(): boolean {
    const checked = this.checkedFrames;
    return this.unseen((item) => item >= FIRST_FRAME && !checked[item]);
  }
  ifHaveUnActivateBook(): boolean {
    return Object.entries(this.rides).some(([id, active]) => Number(id) >= RIDE - 1 && !active);
  }
  getUnActivateRed(): boolean {
    return this.getTitleUnActivateRed() || this.ifHaveUnActivateFrame() || this.ifHaveUnActivateBook();
  }
  setCheckedFrame(item: number): void {
    // Writes a new object with the older marks copied in, so marking one frame keeps the rest.
    SDKSTORE.setItem(CHECKED, { ...this.checkedFrames, [item]: true });
    this.reflashData("activeFrame");
  }

  // ---- taken off: the server's answer carries no data ----
  private takeOff(what: keyof AvatarInfo & ("frame" | "title" | "book")): void {
    // Zero means nothing worn. No listener is called from here.
    const { avatarInfo } = this._baseData;
    if (avatarInfo) avatarInfo[what] = 0;
  }
  unLoadAvatarFrame(): void {
    this.takeOff("frame");
  }
  unLoadTitle(): void {
    this.takeOff("title");
  }
  unLoadBook(): void {
    this.takeOff("book");
  }
}
