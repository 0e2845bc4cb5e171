import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { ask } from "#net/ask";
import type { Mail, MailItem } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";

/** Not read; read, but what lies in it is not taken; done. */
export const MailState = { NRNG: 0, RNG: 1, RG: 2 } as const;
/** What the server tells apart: letters to this player, and news for everybody. */
export type MailType = 1 | 2;

const typeOf = (mail: MailItem): number => mail.type || (tab.mail[mail.id]?.type ?? 0);
const rankOf = (mail: MailItem): number => (mail.id ? (tab.mail[mail.id]?.level ?? 0) : mail.top);
const isOpen = (mail: MailItem): boolean => mail.status !== MailState.RG;
const uids = (mails: readonly MailItem[], holdsItems: boolean): Set<number> =>
  new Set(mails.filter((mail) => isOpen(mail) && !!mail.attach.length === holdsItems).map(({ uid }) => uid));

/** The player's letters. Logins bring only their numbers, `Mail.GetAll` brings the letters; changes follow. */
export class MailModel extends BaseModel {
  unread = 0;
  total = 0;
  /** Sorted: what matters, is new and stays longest is on top. */
  systemData: MailItem[] = [];
  noticeData: MailItem[] = [];
  readonly mailMap = new Map<number, MailItem>();
  /** The letters have been fetched. */
  private isRead = false;

  setData({ unread, total }: Mail): void {
    Object.assign(this, { unread, total });
    this.reflashData();
    // What came while the line was down was told to nobody.
    if (this.isRead)
      ask("MailServer", "GetAll", {}, ({ mails }) => {
        this.setMailData(mails);
        this.reflashData();
      });
  }
  setMailData(mails: readonly MailItem[]): void {
    this.isRead = true;
    this.mailMap.clear();
    for (const mail of mails) this.mailMap.set(mail.uid, mail);
    this.sort();
  }
  updateData({ unread, total, add, del, read, reward }: Mail): void {
    Object.assign(this, { unread, total });
    for (const mail of add) this.mailMap.set(mail.uid, mail);
    for (const uid of del) this.mailMap.delete(uid);
    for (const mail of this.known(read)) mail.status = mail.attach.length ? MailState.RNG : MailState.RG;
    for (const mail of this.known(reward)) mail.status = MailState.RG;
    this.sort();
    this.reflashData();
  }
  private known(uids: readonly number[]): MailItem[] {
    return uids.flatMap((uid) => this.mailMap.get(uid) ?? []);
  }
  private sort(): void {
    const all = [...this.mailMap.values()].sort(
      (a, b) => rankOf(b) - rankOf(a) || a.status - b.status || b.expire - a.expire,
    );
    this.systemData = all.filter((mail) => typeOf(mail) === 1);
    this.noticeData = all.filter((mail) => typeOf(mail) === 2);
  }

  getSystemData = (): readonly MailItem[] => this.systemData;
  getNoticeData = (): readonly MailItem[] => this.noticeData;
  /** Letters without items that are not read; letters whose items are not taken. */
  getNoReadMapS = (): Set<number> => uids(this.systemData, false);
  getNoReadMapN = (): Set<number> => uids(this.noticeData, false);
  getNoGetMapS = (): Set<number> => uids(this.systemData, true);
  getNoGetMapN = (): Set<number> => uids(this.noticeData, true);
  getRedS = (): boolean => this.systemData.some(isOpen);
  getRedN = (): boolean => this.noticeData.some(isOpen);

  getUnreadCount(): number {
    return SystemUtils.isOpen("mail") ? this.unread : 0;
  }
  /** The letters must be fetched before they are shown. */
  isSendGetMsg(): boolean {
    const [letters, news] = [this.systemData.length, this.noticeData.length];
    return !letters || news > 0 || this.total !== letters + news;
  }
}
