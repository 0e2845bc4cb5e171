// The unions of this server and who is in them. What members see of their union is worked out here and told to all of them.
import { tab } from "#content/tab";
import type { UnionRight } from "#content/tables/union/unionLimit";
import type { Guild, GuildShow, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { sum } from "../../../GamePlay/heroes/power/sum";
import type { Price } from "../../../GamePlay/shared/itemRules";
import { levelRow } from "../../../GamePlay/union/donations";
import { mayDo, titleOf, UnionLevel } from "../../../GamePlay/union/titles";
import { type Board, type Card, cards, cardsOf } from "../../cards";
import { type Call, Refusal, shared, sharedMap, type Whole, type World } from "../../Feature";
import { features } from "../../player";

export interface Member {
  title: UnionLevel;
  enterTime: number;
  contribution: number;
  /** As it is now: the feature's changed() keeps it so. */
  power: number;
}
export interface Union extends Omit<Whole<Guild>, "memCount" | "power" | "show"> {
  members: { [player: number]: Member };
  /** Who wants to join, and since when. */
  requests: { [player: number]: number };
  /** What was donated, by the server's day. */
  donated: { [day: number]: number };
  /** Was here before anybody came, and stays when nobody is left but the company. */
  builtIn: boolean;
}

/** A house of the guild adds its part to a feature of the server. */
export interface GuildPart {
  /** Writes what the guild means for a member into their own data: before they hear of it, when they come, and at midnight. */
  follow?(member: Call, union: Union): void;
  /** What those of the company do in it who are `here`, once an hour; `now` is in seconds. */
  anHour?(at: World | Call, union: Union, here: readonly number[], now: number): void;
  /** A member's day is over, its counters still stand: what they earned and did not take comes by letter. */
  dayOver?(member: Call, union: Union): void;
  /** A member is about to be sent away: what they earned and did not take comes with the letter about it. It counts as taken. */
  owed?(member: Call, union: Union): readonly Price[];
  /** Somebody is no longer in it, whoever decided that. */
  left?(call: Call, union: Union, player: number): void;
  /** It has ended: what is kept beside it goes. */
  closed?(call: Call, union: Union): void;
}
export const guildParts = (): GuildPart[] => features().flatMap(([, { guild }]) => guild ?? []);

export const unions = sharedMap<Union>("guild");
const last = shared("lastGuild", () => ({ id: 0 }));

/** What a founder decides. */
export type Founding = Pick<Union, "name" | "announce" | "area" | "avatar" | "flag" | "limit">;
/** Nobody is in it yet. */
export function newUnion(at: Parameters<typeof unions>[0], about: Founding): Union {
  const id = ++last(at).id;
  const union: Union = {
    ...about,
    guildId: id,
    level: 1,
    fund: 0,
    dismissTime: 0,
    opInfo: { nameCD: 0, avatarCD: 0, announceCD: 0, areaCD: 0 },
    needHelpInfo: { needHelpInfo: {} },
    hasBeHelpedNum: { hasBeHelpedNum: {} },
    members: {},
    requests: {},
    donated: {},
    builtIn: false,
  };
  unions(at).set(id, union);
  return union;
}

export const memberIds = ({ members }: Union): number[] => Object.keys(members).map(Number);
export const leaderOf = (union: Union): number =>
  memberIds(union).find((id) => union.members[id]!.title === UnionLevel.HUIZHANG) ?? 0;
export const isFull = (union: Union): boolean => memberIds(union).length >= levelRow(union.level).numA;
/** In seconds. */
const DAY = 86_400;
/** Requests to join lapse after a day. */
export const isWaiting = ({ requests }: Pick<Union, "requests">, player: number, now: number): boolean =>
  requests[player] !== undefined && requests[player] > now - DAY;
export const waitingAt = (union: Union, now: number): number[] =>
  Object.keys(union.requests)
    .map(Number)
    .filter((id) => isWaiting(union, id, now));
export const powerOf = ({ members }: Union): number => sum(Object.values(members).map(({ power }) => power));

/** A union as lists, searches, streets and leaderboards know it. */
export const unionCards = cardsOf(unions, (union, id) => ({
  id,
  name: union.name,
  power: powerOf(union),
  level: union.level,
  area: union.area,
  avatar: union.avatar,
  flag: union.flag,
  limit: union.limit,
  memCount: memberIds(union).length,
  leader: leaderOf(union),
  requests: union.requests,
}));
export type UnionCard = NonNullable<ReturnType<ReturnType<typeof unionCards>["get"]>>;
export const BY_POWER: Board<UnionCard> = { score: ({ power }) => power };

// ---- a player's own
/** Nothing without one. */
export const unionOf = (call: Call): Union | undefined => unions(call).get(call.player.guildP.base.guildId);
export function ownUnion(call: Call): Union {
  const union = unionOf(call);
  if (!union) throw new Refusal(RET.GuildNotExist);
  return union;
}
/** That of a player who may do it; everybody else is refused. */
export function unionFor(call: Call, right: UnionRight): Union {
  const union = ownUnion(call);
  if (!mayDo(rankOf(call, union), right)) throw new Refusal(RET.GuildNoPrivilege);
  return union;
}
/** With probation. */
export const rankOf = (call: Call, { members }: Union, player = call.id): UnionLevel =>
  members[player] ? titleOf(members[player], call.now) : UnionLevel.None;

// ---- what members hear
/** As its members have it. */
function guildOf(union: Union): Init<Guild> {
  const { members, requests, donated, builtIn, ...guild } = union;
  return { ...guild, memCount: memberIds(union).length, power: powerOf(union) };
}
/** A portrait that comes with a skin, not with a hero. */
const SKIN = 3;
/** The hero on somebody's portrait. Whoever shows none there comes as their strongest one. */
export function shownHero({ avatarInfo, heroId }: Pick<Card, "avatarInfo" | "heroId">): number {
  const { type, showID: [shown = 0] = [] } = (!avatarInfo.avatarUrl && tab.show[avatarInfo.avatar]) || {};
  return (type === SKIN ? tab.skin[shown]?.heroID : shown) || heroId;
}
/** Who stands around the pot beside the player: first those who are here. */
function around(call: World | Call, union: Union): (viewer: number) => Init<GuildShow>[] {
  const { get } = cards(call);
  const here = call.here();
  const people = memberIds(union)
    .sort((a, b) => Number(here.has(b)) - Number(here.has(a)) || union.members[a]!.title - union.members[b]!.title)
    .slice(0, levelRow(union.level).scenesPeople)
    .flatMap((id) => get(id) ?? []);
  return (viewer) =>
    people
      .filter(({ id }) => id !== viewer)
      .map((card) => ({ name: card.name, heroId: shownHero(card) || undefined, avatarInfo: card.avatarInfo }));
}
/**
 * Whoever changes a union tells it, as often as they like: each member who is here hears it once, as it was the last time.
 * Nobody else is woken for it: they hear all of it when they come.
 */
export function tellUnion(call: World | Call, union: Union, to = memberIds(union)): void {
  const here = call.here();
  const asks = "id" in call ? call.id : undefined;
  const hearing = to.flatMap((id) => (here.has(id) || id === asks ? (call.for(id) ?? []) : []));
  if (!hearing.length) return;
  const guild = guildOf(union);
  const others = around(call, union);
  for (const member of hearing) {
    follow(member, union);
    member.once = { ...member.once, guild: { ...guild, show: others(member.id) } };
  }
}
/** Brings up to date what stands of the union in a member's own data. */
export function follow(member: Call, union = unionOf(member)): void {
  const { guildP } = member.player;
  guildP.today.donateFund = union?.donated[member.clock.day()] ?? 0;
  const mayAnswer = union && mayDo(rankOf(member, union), "set11");
  guildP.req.num = mayAnswer ? waitingAt(union, member.now).length : 0;
  if (union) for (const part of guildParts()) part.follow?.(member, union);
}

// ---- its fund
/** Days for which is known what was donated. */
const REMEMBERED = 14;
/** Members have given something: the boxes of the day fill, and the union grows. */
export function addFund(call: World | Call, union: Union, fund: number): void {
  const today = call.clock.day();
  union.donated[today] = (union.donated[today] ?? 0) + fund;
  for (const day of Object.keys(union.donated).map(Number)) if (day < today - REMEMBERED) delete union.donated[day];
  const next = tab.unionConfig[union.level + 1];
  union.fund += fund;
  if (next && union.fund >= next.exp) Object.assign(union, { level: union.level + 1, fund: 0 });
  tellUnion(call, union);
}
