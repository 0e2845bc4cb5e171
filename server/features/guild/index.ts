// The player in a union. The unions themselves stand in unions.ts, and each house of the village in a file of its own.

import { Setting } from "#content/tab";
import type { GuildListEntry, Init } from "#proto/gen/messages";
import { levelRow } from "../../../GamePlay/union/donations";
import { type Board, cards } from "../../cards";
import type { Call, Feature, Keeps } from "../../Feature";
import { idsIn } from "../../limits";
import { mustBeOpen } from "../../unlocks";
import { settle, takeTurn, turns } from "./company";
import { changeTitle, create, kick, operate, people, post, quit, setBadge, setLimit } from "./hall";
import { leave, withdraw } from "./members";
import { answer, ask, unionBy, waiting } from "./requests";
import {
  BY_POWER,
  follow,
  guildParts,
  isWaiting,
  ownUnion,
  tellUnion,
  type UnionCard,
  unionCards,
  unionOf,
} from "./unions";

/** The day's share of it. */
const freshDay = () => ({
  donateReward: 0,
  freeDonate: 0,
  coinDonate: 0,
  diamondDonate: 0,
  recruitNum: 0,
  hasHelp: {},
  sendThanks: [],
  task: { jobs: [] },
});
/**
 * A guildId of 0 means no union, and a time of 0 means no wait. What stands outside freshDay, such
 * as leaveNum and recruitCD, outlasts the day.
 */
export const data = (): Keeps<"guildP"> => ({
  guildP: {
    ...freshDay(),
    base: { guildId: 0, transCD: 0, cd: 0 },
    today: { donateFund: 0 },
    recruitCD: 0,
    leaveNum: 0,
    redEnvelope: { grabRedEnvelope: 0, redEnvCount: 0 },
    req: { num: 0 },
    // The help board travels with the union itself.
    needHelpInfo: { needHelpInfo: {} },
    hasBeHelpedNum: { hasBeHelpedNum: {} },
  },
});
/** Unions that the player has asked to be let in. */
export const own = () => ({ guildsAsked: [] as number[] });

/** Unions on a page of the list, a row of Setting. */
const PAGE = 26001;
const MOST_FOUND = 50;
/** Above all powers. */
const FAR = 1e15;
/**
 * Unions that take people without asking come before all others, each group by power: an open one
 * of 2,000 scores 1,000,000,000,002,000 and beats any that wants to confirm. The sum is still well
 * within the whole numbers that a double holds exactly.
 */
const OPEN_FIRST: Board<UnionCard> = { score: ({ power, limit }) => (limit.confirm ? power : power + FAR) };
/**
 * The row as this player sees it: hasRequest tells whether they themselves are waiting there. A
 * head without a card leaves presidentName undefined.
 */
function entry(call: Call, union: UnionCard): Init<GuildListEntry> {
  const { id, name, area, level, power, memCount, avatar, flag, limit, leader } = union;
  return {
    guildId: id,
    name,
    area,
    level,
    power,
    memCount,
    avatar,
    flag,
    powerLimit: limit.powerLimit,
    confirm: limit.confirm,
    presidentName: cards(call).get(leader)?.name,
    hasRequest: isWaiting(union, call.id, call.now),
  };
}
/** Whoever looks for one sees those with room for them; a member sees all. */
function list(call: Call, from: number, canJoin: boolean) {
  const { power } = call.player.user;
  // There has to be a free seat at the union's level, and the player's power has to reach its
  // limit; equal is enough.
  const suits = ({ level, memCount, limit }: UnionCard) => memCount < levelRow(level).numA && power >= limit.powerLimit;
  // Members get the plain order by power even if they ask for unions to join.
  const looks = canJoin && !unionOf(call);
  const order = looks ? OPEN_FIRST : BY_POWER;
  const found: UnionCard[] = [];
  const size = Setting[PAGE];
  // Counts the places looked at, not the unions found, so the client can send it back to go on
  // from there. A negative start becomes 0.
  let next = Math.max(from, 0);
  while (found.length < size) {
    // Places on the board begin at 1. Since suits may drop some, one page may not fill the list.
    // With a size of 10 and 4 that suit among the first 10, the search goes on at 11; if the
    // eighth card there is the sixth to suit, nextIndex is 18.
    const page = unionCards(call).page(order, next + 1, size);
    for (const { card } of page) {
      // Before the count goes up, so a card that wasn't looked at is the first of the next
      // request.
      if (found.length === size) break;
      next++;
      if (!looks || suits(card)) found.push(card);
    }
    // A short page is the end of the board; without this a search that finds too few would never
    // stop.
    if (page.length < size) break;
  }
  return { guilds: found.map((union) => entry(call, union)), nextIndex: next };
}

export default {
  login(call) {
    settle(call);
    follow(call);
  },
  newDay(call) {
    const { guildP } = call.player;
    const union = unionOf(call);
    // Before freshDay, so that the parts can still read what the player did during the day.
    if (union) for (const part of guildParts()) part.dayOver?.(call, union);
    Object.assign(guildP, freshDay());
    // Reset by itself, since redEnvCount beside it has to stay.
    guildP.redEnvelope.grabRedEnvelope = 0;
    follow(call);
  },
  deleted(call) {
    // Requests may stand in unions the player never joined, so this is done with or without a
    // union of their own.
    withdraw(call);
    if (unionOf(call)) leave(call);
  },
  /** As it is now: else the old one would take the place of what the client has heard since. */
  toldAgain(call, once) {
    if (!once.guild) return;
    const union = unionOf(call);
    if (union) tellUnion(call, union, [call.id]);
    // Takes over what tellUnion has just left in call.once, in place of the stored state.
    once.guild = call.once.guild;
  },
  changed(call, keys) {
    // The union keeps its own copy of each member's power, which is brought up to date here. Other
    // changes, or a player without a union, leave `own` false or undefined.
    const own = keys.has("user") && unionOf(call)?.members[call.id];
    if (own) own.power = call.player.user.power;
  },

  happenings: {
    company: { when: turns, run: takeTurn },
  },
  http: {
    "guild/ids"({ world, query }) {
      const { get } = unionCards(world);
      // Ids without a union drop out, so the answer may be shorter than the question.
      const some = idsIn(query, "ids").flatMap((id) => get(id) ?? []);
      return { data: some.map(({ id, name, avatar, flag }) => ({ uid: id, name, avatar, flag })) };
    },
  },
  services: {
    Guild: {
      Create(call, asked) {
        mustBeOpen(call, "union");
        create(call, asked);
      },
      List(call, { index, canJoin }) {
        settle(call);
        return list(call, index, canJoin);
      },
      Search(call, { name }) {
        // Trimmed like the names themselves, and cut off at MOST_FOUND.
        const found = unionCards(call).named(name.trim(), MOST_FOUND);
        return { guilds: found.map((union) => entry(call, union)) };
      },
      GetMembers: (call, { id }) => people(call, id),
      /** Also asked at each login: of what happened meanwhile the player has heard nothing. */
      GetInfo(call) {
        const union = ownUnion(call);
        tellUnion(call, union, [call.id]);
        return { title: union.members[call.id]?.title };
      },

      ReqJoin(call, { id }) {
        mustBeOpen(call, "union");
        ask(call, id);
      },
      JoinLimit(call, { id }) {
        const { powerLimit, confirm } = unionBy(call, id).limit;
        return { power: powerLimit, confirm };
      },
      GetRequests(call) {
        const { union, players } = waiting(call);
        // Just these four fields, so nothing else about the players reaches the client.
        return {
          players: players.map(({ id, name, avatarInfo, power }) => ({ id, name, avatarInfo, power })),
          guildInfo: { level: union.level, memCount: Object.keys(union.members).length },
        };
      },
      // `void` drops what the functions return, so the client gets an empty answer. For SetRecruit
      // this matters: setLimit returns the whole union for the use of post.
      AgreeJoin: (call, whom) => void answer(call, whom, true),
      RefuseJoin: (call, whom) => void answer(call, whom, false),
      Leave: (call) => void quit(call),

      KickMember: (call, { targetId }) => void kick(call, targetId),
      ChangeTitle: (call, { target, title }) => void changeTitle(call, target, title),
      OpGuildInfo: (call, asked) => void operate(call, asked),
      // Made numbers here because soundBadge compares ids with === and hands them back to be
      // stored as they came.
      SetAvatar: (call, { avatar, flag }) => void setBadge(call, Number(avatar), Number(flag)),
      SetRecruit: (call, limits) => void setLimit(call, limits),
      PubRecruit: (call, limits) => void post(call, limits),
    },
  },
} satisfies Feature;
