// What the officers of a union decide: titles, its name, notice, badge and area, who may join.
import { GUILD_COINS } from "#content/items";
import {
  FOUNDING_PRICE,
  FOUNDING_VIP,
  GUILD_NAME_LETTERS,
  GUILD_NOTICE_LETTERS,
  MOVING_DAYS,
  MOVING_PRICE,
} from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { UnionRight } from "#content/tables/union/unionLimit";
import type { CS_CreateGuild, CS_OpGuildInfo, CS_Recruit } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { summed } from "../../../GamePlay/shared/itemRules";
import { checkInputValid, isName } from "../../../GamePlay/shared/names";
import { levelRow } from "../../../GamePlay/union/donations";
import { leavingCost, postPrice } from "../../../GamePlay/union/recruiting";
import { mayDo, UnionLevel } from "../../../GamePlay/union/titles";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { companyLeft } from "../../company/presence";
import { type Call, Refusal } from "../../Feature";
import { countOf, pay } from "../items";
import { sendMail } from "../mail";
import { curious } from "./company";
import { admit, found, leave, remove } from "./members";
import { unionBy, wait } from "./requests";
import { guildParts, memberIds, ownUnion, rankOf, tellUnion, type Union, unionCards, unionFor } from "./unions";

/** Seconds until the same can be done again. */
const [MINUTE, DAY] = [60, 86_400];
/**
 * Waits in seconds, keyed by the field of opInfo that holds when each one ends. They are
 * functions, so the days for moving are looked up in Setting when a wait begins: 3 days there
 * would give 3 * 86,400 = 259,200.
 */
const pauses = {
  nameCD: () => DAY,
  avatarCD: () => DAY,
  announceCD: () => 10 * MINUTE,
  areaCD: () => Setting[MOVING_DAYS] * DAY,
};
/**
 * Unlike the waits above, these two are kept with the player (recruitCD, base.transCD) and not
 * with the union, so post and changeTitle check them themselves.
 */
const [NEXT_POST, NEXT_LEADER] = [10 * MINUTE, DAY];

// ---- what may be written
function soundName(call: Call, text = ""): string {
  // Trimmed first, so spaces at the ends neither count towards the limit nor make a name
  // different. An empty text passes the length check and is caught below, as is a name of digits
  // only, such as "12345".
  const name = text.trim();
  if (name.length > Setting[GUILD_NAME_LETTERS]) throw new Refusal(RET.GuildNameOverLimit);
  if (!name || !isName(name) || /^\d+$/.test(name)) throw new Refusal(RET.GuildContendIllegal);
  // Whatever named() finds is compared again as a whole and without regard to case, so "Foxes"
  // clashes with "foxes" but not with "Foxes2". The endless limit keeps a clash from being cut off
  // the result.
  const isSame = (other: string) => other.toLowerCase() === name.toLowerCase();
  if (
    unionCards(call)
      .named(name, Number.POSITIVE_INFINITY)
      .some((union) => isSame(union.name))
  )
    throw new Refusal(RET.GuildNameUsed);
  return name;
}
function soundNotice(text = ""): string {
  // The same order as for names: trim, length, then content. A notice may be the same as another
  // union's.
  const notice = text.trim();
  if (notice.length > Setting[GUILD_NOTICE_LETTERS]) throw new Refusal(RET.GuildAnnounceOverLimit);
  if (!notice || !checkInputValid(notice)) throw new Refusal(RET.GuildContendIllegal);
  return notice;
}
function soundArea(area: number): number {
  // Also catches what operate makes of a text that is no number: Number("abc") is NaN, which finds
  // no row.
  if (!tab.unionArea[area]) throw new Refusal(RET.GuildAreaInvalid);
  return area;
}
type Badge = Pick<Union, "avatar" | "flag">;
/** Its parts belong to the union's area or to all; what it bears already may come from where it was before. */
function soundBadge(area: number, avatar: number, flag: number, own?: Badge): Badge {
  const [head, cap] = [tab.unionHead[avatar], tab.unionHead[flag]];
  // At the founding there is no `own`, so nothing equals undefined and the exception for parts
  // already borne doesn't apply.
  const isOwn = (id: number) => id === own?.avatar || id === own?.flag;
  // A missing row fails here, which is why the next line may use head and cap without asking
  // again. For area 2, a part with area 0 or 2 fits; one of area 3 fits only if the union bears it
  // already.
  const fits = [head, cap].every((part) => part && (!part.area || part.area === area || isOwn(part.id)));
  // The avatar has to be of type 2 and the flag of another type, so the two can't be swapped.
  if (!fits || head!.type !== 2 || cap!.type === 2) throw new Refusal(RET.GuildAvatarInvalid);
  return { avatar, flag };
}
function soundLimit(confirm: boolean, powerLimit: number): Union["limit"] {
  if (powerLimit < 0) throw new Refusal(RET.Refused);
  return { confirm, powerLimit };
}

/** Begins the wait until the same can be done again. */
function begin(call: Call, { opInfo }: Union, what: keyof typeof pauses): void {
  // The field holds the end of the wait, and the end itself is free again. A notice at 1,000 sets
  // announceCD to 1,600: at 1,599 the next is refused, at 1,600 it passes.
  if (opInfo[what] > call.now) throw new Refusal(RET.GuildOpInCD);
  opInfo[what] = call.now + pauses[what]();
}

export function create(call: Call, asked: CS_CreateGuild): void {
  if (call.player.guildP.base.guildId) throw new Refusal(RET.GuildRepeatedRequest);
  if (call.player.vip.level < Setting[FOUNDING_VIP]) throw new Refusal(RET.GuildCreatVipNoEnough);
  // Checked before the rest, since the badge is judged by the area.
  const area = soundArea(asked.area);
  const about = {
    name: soundName(call, asked.name),
    announce: soundNotice(asked.announce),
    area,
    ...soundBadge(area, asked.avatar, asked.flag),
    limit: soundLimit(asked.confirm, asked.joinPower),
  };
  // Paid only after every field has been checked, so a refused name or badge costs nothing.
  pay(call, ...Setting[FOUNDING_PRICE]);
  found(call, about);
}

// ---- changes
const operations: { [type: number]: (call: Call, info: string) => void } = {
  2(call, info) {
    const union = unionFor(call, "set1");
    // Sending the present name again ends quietly. Further on it would begin the day's wait, and
    // soundName would find the name in use by the union itself.
    if (info.trim() === union.name) return;
    begin(call, union, "nameCD");
    union.name = soundName(call, info);
    tellUnion(call, union);
  },
  3(call, info) {
    const union = unionFor(call, "set2");
    begin(call, union, "announceCD");
    union.announce = soundNotice(info);
    tellUnion(call, union);
  },
  4(call, info) {
    const union = unionFor(call, "set15");
    const area = soundArea(Number(info));
    // Staying where one is gets refused before the wait begins and the price is paid.
    if (area === union.area) throw new Refusal(RET.GuildAreaInvalid);
    begin(call, union, "areaCD");
    pay(call, ...Setting[MOVING_PRICE]);
    union.area = area;
    tellUnion(call, union);
  },
};
export function operate(call: Call, { opType, info = "" }: CS_OpGuildInfo): void {
  const run = operations[opType];
  // The type comes from the client; a number without an entry gives undefined and is refused.
  if (!run) throw new Refusal(RET.Refused);
  run(call, info);
}
export function setBadge(call: Call, avatar: number, flag: number): void {
  const union = unionFor(call, "set1");
  begin(call, union, "avatarCD");
  // The union goes in as `own`, too: after a move to another area it may keep one part from the
  // old area and change just the other.
  Object.assign(union, soundBadge(union.area, avatar, flag, union));
  tellUnion(call, union);
}
export function setLimit(call: Call, { confirm, power }: Pick<CS_Recruit, "confirm" | "power">): Union {
  const union = unionFor(call, "set12");
  union.limit = soundLimit(confirm, power);
  tellUnion(call, union);
  return union;
}
/** A post to the world. It stores the limits, too, else its own card would be refused. */
export function post(call: Call, limits: CS_Recruit): void {
  const union = setLimit(call, limits);
  const { guildP, user } = call.player;
  const price = postPrice(guildP.recruitNum);
  // No price means no more posts today. The count goes back to 0 with the new day, and each post
  // raises it, so the next one is priced by its place in the day.
  if (!price) throw new Refusal(RET.GuildRecruitFull);
  if (guildP.recruitCD > call.now) throw new Refusal(RET.GuildRecruitCD);
  pay(call, ...price);
  guildP.recruitNum++;
  guildP.recruitCD = call.now + NEXT_POST;
  // With confirmation on, they only wait for an answer. Otherwise they come in while there are
  // seats; the length is taken anew each time because admit adds a member, and admit would refuse
  // the whole call once the union is full.
  for (const id of curious(call, user.power)) {
    if (union.limit.confirm) wait(call, union, id);
    else if (memberIds(union).length < levelRow(union.level).numA) admit(call, union, id);
  }
}

// ---- members
const { HUIZHANG, FUHUIZHANG, ZHUREN, HUIYUAN, SHIXI } = UnionLevel;
/** What it takes to give a title or to take it, and to send away whoever has it. */
const naming: { [title: number]: UnionRight } = { [HUIZHANG]: "set3", [FUHUIZHANG]: "set4", [ZHUREN]: "set5" };
/**
 * Kick looks up the rank that rankOf gives, while changeTitle looks up `naming` by the title
 * stored with the member.
 */
const sending: { [title: number]: UnionRight } = {
  [FUHUIZHANG]: "set6",
  [ZHUREN]: "set7",
  [HUIYUAN]: "set8",
  [SHIXI]: "set9",
};
/** A member of the player's union who stands below them. */
function subordinate(call: Call, target: number) {
  const union = ownUnion(call);
  const member = union.members[target];
  if (!member) throw new Refusal(RET.GuildNoMember);
  const [own, rank] = [rankOf(call, union), rankOf(call, union, target)];
  // A smaller number stands higher, so equals are turned away as well as superiors.
  if (rank <= own) throw new Refusal(RET.GuildNoPrivilege);
  // Left to the caller, since the right depends on what is to be done. A title without an entry
  // asks for none.
  const must = (right: UnionRight | undefined) => {
    if (right && !mayDo(own, right)) throw new Refusal(RET.GuildNoPrivilege);
  };
  return { union, member, rank, must };
}

export function changeTitle(call: Call, target: number, title: number): void {
  const { union, member, must } = subordinate(call, target);
  // Written as "not within the range", so that NaN or a missing title is refused, too.
  if (!(title >= HUIZHANG && title <= HUIYUAN)) throw new Refusal(RET.Refused);
  if (member.title === title) throw new Refusal(RET.GuildSameTitle);
  must(naming[title]);
  // Raising a ZHUREN to FUHUIZHANG takes set4 for the new title and set5 for the old one. Handing
  // over the lead takes set3 alone.
  if (title !== HUIZHANG) must(naming[member.title]);
  const { numF, numZ } = levelRow(union.level);
  // Titles without an entry have no limit. If numF is 2 and two members hold the title already, 2
  // >= 2 refuses a third.
  const most = { [FUHUIZHANG]: numF, [ZHUREN]: numZ }[title] ?? Number.POSITIVE_INFINITY;
  if (Object.values(union.members).filter((other) => other.title === title).length >= most)
    throw new Refusal(RET.GuildOverLimitPersonNum);
  if (title === HUIZHANG) {
    const { base } = call.player.guildP;
    if (base.transCD > call.now) throw new Refusal(RET.GuildTransPresentCD);
    base.transCD = call.now + NEXT_LEADER;
    // The giver steps down to HUIYUAN in the same call, so that one head is left. The wait for the
    // next handover is the giver's own.
    union.members[call.id]!.title = HUIYUAN;
  }
  member.title = title;
  tellUnion(call, union);
}

/** A row of mail. */
const OUT = 31;
export function kick(call: Call, target: number): void {
  const { union, rank, must } = subordinate(call, target);
  must(sending[rank]);
  const gone = call.for(target);
  // Gathered before remove, which deletes the member's wish: afterwards the reward of a wish that
  // came true could no longer be found. The company has no data to ask and gets no mail.
  const owed = gone ? guildParts().flatMap((part) => part.owed?.(gone, union) ?? []) : [];
  remove(call, union, target);
  if (gone) sendMail(gone, OUT, { param: [union.name] }, summed(owed));
}

/** Some of the union's coins stay behind, and from the second time on one has to wait. */
export function quit(call: Call): void {
  const union = ownUnion(call);
  // A head with others around has to hand over the title first; alone they may go.
  if (rankOf(call, union) === HUIZHANG && memberIds(union).length > 1) throw new Refusal(RET.GuildPresidentNoLeave);
  const { guildP } = call.player;
  const { coins, minutes } = leavingCost(guildP.leaveNum);
  // The share is in thousandths and rounded down: of 1,234 coins at 200, it takes 246.
  pay(call, GUILD_COINS, Math.floor((countOf(call, GUILD_COINS) * coins) / 1000));
  guildP.base.cd = call.now + MINUTE * minutes;
  guildP.leaveNum++;
  leave(call);
}

/** Everybody in a union, as anybody may see them. */
export function people(call: Call, id: number | undefined) {
  const union = unionBy(call, id);
  const { get } = cards(call);
  const here = call.here();
  const { name, level, fund, announce, area, avatar, flag } = union;
  return {
    guildInfo: { name, level, fund, announce, area, avatar, flag, memCount: memberIds(union).length },
    members: memberIds(union).flatMap((uid) => {
      const card = get(uid);
      if (!card) return [];
      const { title, contribution, enterTime } = union.members[uid]!;
      // The company never logs in or out, so its times come from companyLeft, and no time there
      // means being online. For players the card has the last logout, and `here` tells who is
      // online.
      const lastLoginOut = companion(uid) ? companyLeft(uid, call.now) : card.logoutTime;
      const online = companion(uid) ? !lastLoginOut : here.has(uid);
      const { name, power, avatarInfo, heroId } = card;
      return {
        uid,
        name,
        power,
        avatarInfo,
        heroId: heroId || undefined,
        title,
        contribution,
        enterTime,
        online,
        lastLoginOut,
      };
    }),
  };
}
