// Letters to players. What somebody wins or is given while away waits in them.
import { DIAMONDS, GOLD, LUNCH, TEA } from "#content/items";
import { tab } from "#content/tab";
import type { MailItem } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { DAY_SECS } from "#shared/dates/days";
import { type Price, summed } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { isOpen, mustBeOpen } from "../unlocks";
import { grant } from "./items";

type Letter = Whole<MailItem>;

/** Not read; read, but what lies in it is not taken; done. */
const [NEW, READ, DONE] = [0, 1, 2];
/** Rows of the table "mail". */
const [WELCOME, PIGEONS, COME_BACK, KEPT, LEFT_BEHIND] = [1, 2, 4, 5, 22];
const present: Price[] = [
  [GOLD, 1000],
  [DIAMONDS, 100],
];

/** Who has been away for so many days is missed, and finds this. */
const MISSED = 7;
const missed: Price[] = [
  [DIAMONDS, 100],
  [TEA, 3],
  [LUNCH, 4],
];

export const data = (): Keeps<"mail"> => ({ mail: { unread: 0, total: 0, add: [], del: [], read: [], reward: [] } });
export const own = () => ({ mails: [] as Letter[], lastMail: 0, mailWelcome: false });

/** `id`: a row of the table "mail", or 0 for words of one's own. */
export function sendMail(call: Call, id: number, letter: Partial<Letter> = {}, gifts: readonly Price[] = []): void {
  const { own, now } = call;
  const { type = 1, duration = 30 } = tab.mail[id] ?? {};
  const mail: Letter = {
    uid: ++own.lastMail,
    id,
    type,
    status: NEW,
    sendTime: now,
    expire: now + DAY_SECS * duration,
    top: 0,
    duration,
    attach: gifts.map(([item, count]) => ({ id: item, count })),
    title: "",
    content: "",
    sender: "",
    param: [],
    ...letter,
  };
  own.mails.push(mail);
  call.tell({ mail: { add: [mail] } });
  count(call);
}
/** What was earned and not taken in time, if there is any. */
export function sendLeftBehind(call: Call, gifts: readonly Price[], letter = LEFT_BEHIND): void {
  const left = summed(gifts);
  if (left.length) sendMail(call, letter, {}, left);
}

function count({ player: { mail }, own: { mails } }: Call): void {
  mail.unread = mails.filter(({ status }) => status === NEW).length;
  mail.total = mails.length;
}
function throwAway(call: Call, which: (mail: Letter) => boolean): void {
  const del = call.own.mails.filter(which).map(({ uid }) => uid);
  if (!del.length) return;
  call.own.mails = call.own.mails.filter(({ uid }) => !del.includes(uid));
  call.tell({ mail: { del } });
  count(call);
}
const holds = ({ attach, status }: Letter): boolean => attach.length > 0 && status !== DONE;
const inside = (mails: readonly Letter[]): Price[] =>
  summed(mails.flatMap(({ attach }) => attach.map(({ id, count }): Price => [id, count])));

/** What still lies in old letters is the player's all the same; one letter says what it was. */
function throwOldAway(call: Call): void {
  const old = call.own.mails.filter(({ expire }) => expire <= call.now);
  const left = inside(old.filter(holds));
  throwAway(call, (mail) => old.includes(mail));
  if (!left.length) return;
  const shown = call.show.length;
  grant(call, left);
  call.show.length = shown;
  sendMail(call, KEPT, { param: [left.map((gift) => gift.join("×")).join()] });
}

/** One letter, or those of a type that `fits`. */
function asked(call: Call, { uid, type }: { uid?: number; type?: number }, fits: (mail: Letter) => boolean): Letter[] {
  if (!uid) return call.own.mails.filter((mail) => mail.type === type && fits(mail));
  const mail = call.own.mails.find((mail) => mail.uid === uid);
  if (!mail) throw new Refusal(RET.MailNoExist);
  return [mail];
}

export default {
  whole: ["mail"],
  newDay: throwOldAway,
  login: throwOldAway,
  firstVisit(call) {
    const { player, own, now } = call;
    const lastSeen = Math.max(player.user.loginTime, own.logoutTime);
    if (lastSeen && now - lastSeen >= MISSED * DAY_SECS && isOpen(call, "mail"))
      sendMail(call, COME_BACK, { param: [player.user.name] }, missed);
  },
  /** The first letters come with the box. */
  changed(call) {
    if (call.own.mailWelcome || !isOpen(call, "mail")) return;
    call.own.mailWelcome = true;
    sendMail(call, PIGEONS);
    sendMail(call, WELCOME, { param: [call.player.user.name] }, present);
  },

  services: {
    Mail: {
      GetAll(call) {
        mustBeOpen(call, "mail");
        throwOldAway(call);
        return { mails: call.own.mails };
      },
      Read(call, request) {
        const mails = asked(call, request, ({ status }) => status === NEW);
        if (!mails.length) throw new Refusal(RET.MailNoUnRead);
        if (mails.some(({ status }) => status !== NEW)) throw new Refusal(RET.MailAlreadyRead);
        for (const mail of mails) mail.status = mail.attach.length ? READ : DONE;
        call.tell({ mail: { read: mails.map(({ uid }) => uid) } });
        count(call);
      },
      Take(call, request) {
        const mails = asked(call, request, holds);
        if (!mails.length || !mails.every(holds)) throw new Refusal(RET.MailNoExist);
        for (const mail of mails) mail.status = DONE;
        grant(call, inside(mails));
        call.tell({ mail: { reward: mails.map(({ uid }) => uid) } });
        count(call);
      },
      Del(call, request) {
        const mails = asked(call, request, ({ status }) => status === DONE);
        if (mails.some(holds)) throw new Refusal(RET.MailHasReward);
        throwAway(call, (mail) => mails.includes(mail));
      },
    },
  },
} satisfies Feature;
