// Friends: who asks whom, and the lunch that they bring each other every day.
import { GOLD } from "#content/items";
import { FRIEND_GIFTS_A_DAY, MOST_FRIENDS } from "#content/settings";
import { Setting } from "#content/tab";
import type { Init, S_FriendNotify } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { incomeRow } from "../../GamePlay/pve/incomeRules";
import { type Card, cards } from "../cards";
import { companion } from "../company/company";
import { shuffled } from "../company/steady";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { eachOnce } from "../limits";
import { isOpen } from "../unlocks";
import { grant } from "./items";

/** Friends of the company, those of them who ask whoever opens the feature, and how many are recommended at once. */
const [COMPANY, FIRST, SHOWN] = [20, 2, 10];
/** Among so many who are near in power the recommended ones are chosen. */
const NEAR = 40;
/** So many may wait for an answer, and so many can be asked at once. */
const [WAITING, ASKED] = [50, 20];
/** A lunch is worth so many seconds of idle work. */
const LUNCH = 180;

export const data = (): Keeps<"friend"> => ({ friend: { friends: [], apply: [], sends: {}, receives: {} } });
export const own = () => ({
  /** The first two have asked. */
  hasBeenAsked: false,
  /** How often others were recommended. */
  recommended: 0,
});

const without = (ids: readonly number[], gone: number): number[] => ids.filter((id) => id !== gone);
const isFriend = ({ player }: Call, id: number): boolean => player.friend.friends.includes(id);
const isFull = ({ player }: Call): boolean => player.friend.friends.length >= Setting[MOST_FRIENDS];
/** As many of the company as become anybody's friends. */
const hasCompany = ({ player }: Call): boolean => player.friend.friends.filter((id) => companion(id)).length >= COMPANY;
const tell = (call: Call, what: Init<Omit<S_FriendNotify, "result">>): void => call.push("Friend.Notify", what);

// ---- who is whose friend
function leaveOut(call: Call, id: number): void {
  const { friend } = call.player;
  friend.friends = without(friend.friends, id);
  friend.apply = without(friend.apply, id);
  tell(call, { applyAdd: 0, apply: [id], friendsAdd: 0, friends: [id] });
}
function welcome(call: Call, id: number): void {
  const { friend } = call.player;
  friend.apply = without(friend.apply, id);
  friend.friends.push(id);
  tell(call, { applyAdd: 0, apply: [id], friendsAdd: 1, friends: [id] });
  if (companion(id)) bring(call, id);
}
function befriend(call: Call, id: number): void {
  welcome(call, id);
  const other = call.for(id);
  if (other) welcome(other, call.id);
}
/** Somebody stands behind the hedge. */
function ask(call: Call, ids: number[]): void {
  call.player.friend.apply.push(...ids);
  tell(call, { applyAdd: 1, apply: ids });
}

/** Why these two can't become friends, a result code. */
function obstacle(call: Call, id: number): number | undefined {
  if (id === call.id) return RET.FriendsNoIncludeSelf;
  if (isFriend(call, id)) return RET.FriendsInFriend;
  if (isFull(call)) return RET.FriendsFull;
  if (companion(id)) return hasCompany(call) ? RET.FriendsOtherFull : undefined;
  const other = call.for(id);
  if (!other) return RET.PlayerGone;
  return isFull(other) ? RET.FriendsOtherFull : undefined;
}
/** The same for a request. Two who ask each other are friends, and those of the company say yes at once. */
function request(call: Call, id: number): number | undefined {
  const why = obstacle(call, id);
  if (why) return why;
  const other = call.for(id);
  if (!other || call.player.friend.apply.includes(id)) return void befriend(call, id);
  const { apply } = other.player.friend;
  if (apply.includes(call.id)) return RET.FriendsInApply;
  if (other.player.blacklist.blacklist[call.id]) return RET.Refused;
  if (apply.length >= WAITING) return RET.FriendsApplyFull;
  return void ask(other, [call.id]);
}
/** Does it for all whom it can be done for. With nobody left the player reads why. */
function forThose(ids: readonly number[], run: (id: number) => number | undefined): void {
  const refusals = ids.map(run);
  if (refusals.every((why) => why)) throw new Refusal(refusals[0] ?? RET.FriendsNoInApply);
}

/** Players first, then the company: those who are near in power, and others each time. */
function recommended(call: Call): number[] {
  const { friend, user, blacklist } = call.player;
  const known = new Set([call.id, ...friend.friends, ...friend.apply]);
  const isNew = ({ id }: Card) => !known.has(id) && !blacklist.blacklist[id];
  const turn = ++call.own.recommended;
  const near = (ofCompany: boolean) => {
    const fitting = cards(call).near(user.power, NEAR, (card) => !!companion(card.id) === ofCompany && isNew(card));
    return shuffled(fitting, call.id, turn).map(({ id }) => id);
  };
  return [...near(false), ...(hasCompany(call) ? [] : near(true))].slice(0, SHOWN);
}

/** Whoever opens the feature finds somebody waiting. */
function firstRequests(call: Call): void {
  const { own, player } = call;
  if (own.hasBeenAsked || !isOpen(call, "friend")) return;
  own.hasBeenAsked = true;
  const near = cards(call).near(player.user.power, SHOWN, ({ id }) => !!companion(id) && !isFriend(call, id));
  ask(
    call,
    shuffled(near, call.id)
      .slice(0, FIRST)
      .map(({ id }) => id),
  );
}

// ---- lunch
/** It waits until it is claimed, and nobody brings a second one on a day. */
function bring(call: Call, from: number): void {
  const { receives } = call.player.friend;
  if (receives[from] !== undefined) return;
  receives[from] = false;
  tell(call, { sendFrom: from });
}
function send(call: Call, id: number): void {
  call.player.friend.sends[id] = true;
  const other = call.for(id);
  if (other) bring(other, call.id);
}
const claimed = ({ player }: Call): number => Object.values(player.friend.receives).filter((done) => done).length;
/** Whoever eats sends one back. */
function eat(call: Call, ids: readonly number[]): void {
  const { friend, battle } = call.player;
  for (const id of ids) {
    friend.receives[id] = true;
    if (!friend.sends[id]) send(call, id);
  }
  const { gold, time1 } = incomeRow(battle.stageId)!;
  if (ids.length) grant(call, [[GOLD, ids.length * Math.floor((gold * LUNCH) / time1)]]);
}

export default {
  /** What was not claimed waits, and the company brings more. */
  newDay({ player: { friend } }) {
    friend.sends = {};
    const waiting = friend.friends.filter((id) => friend.receives[id] === false || companion(id));
    friend.receives = Object.fromEntries(waiting.map((id) => [id, false]));
  },
  login: firstRequests,
  changed(call, keys) {
    if (keys.has("battle")) firstRequests(call);
  },
  forget(call, { id }) {
    const { friends, apply, sends, receives } = call.player.friend;
    if (friends.includes(id) || apply.includes(id)) leaveOut(call, id);
    delete sends[id];
    delete receives[id];
  },

  services: {
    Friend: {
      Recommend: (call) => ({ friendIds: recommended(call) }),
      Apply(call, { ids = [] }) {
        if (ids.length > ASKED) throw new Refusal(RET.Refused);
        forThose(eachOnce(ids), (id) => request(call, id));
      },
      Agree(call, { id }) {
        if (!call.player.friend.apply.includes(id)) throw new Refusal(RET.FriendsNoInApply);
        forThose([id], () => obstacle(call, id) ?? void befriend(call, id));
      },
      AgreeAll(call) {
        forThose([...call.player.friend.apply], (id) => obstacle(call, id) ?? void befriend(call, id));
      },
      Refuse(call, { id }) {
        const { friend } = call.player;
        if (!friend.apply.includes(id)) throw new Refusal(RET.FriendsNoInApply);
        friend.apply = without(friend.apply, id);
        tell(call, { applyAdd: 0, apply: [id] });
      },
      RefuseAll(call) {
        const { friend } = call.player;
        tell(call, { applyAdd: 0, apply: friend.apply });
        friend.apply = [];
      },
      Delete(call, { id }) {
        if (!isFriend(call, id)) throw new Refusal(RET.FriendsNoInFriend);
        leaveOut(call, id);
        const other = call.for(id);
        if (other) leaveOut(other, call.id);
      },

      Send(call, { id }) {
        if (!isFriend(call, id)) throw new Refusal(RET.FriendsNoInFriend);
        if (call.player.friend.sends[id]) throw new Refusal(RET.FriendsHasSend);
        send(call, id);
      },
      Receive(call, { id }) {
        const gift = call.player.friend.receives[id];
        if (!isFriend(call, id)) throw new Refusal(RET.FriendsNoInFriend);
        if (gift) throw new Refusal(RET.FriendsHasCollect);
        if (gift === undefined) throw new Refusal(RET.FriendsNoReceive);
        if (claimed(call) >= Setting[FRIEND_GIFTS_A_DAY]) throw new Refusal(RET.FriendsReceiveOverLimit);
        eat(call, [id]);
      },
      SendAndReceiveAll(call) {
        const { friends, sends, receives } = call.player.friend;
        if (!friends.length) throw new Refusal(RET.FriendsZero);
        const left = Math.max(Setting[FRIEND_GIFTS_A_DAY] - claimed(call), 0);
        const waiting = friends.filter((id) => receives[id] === false).slice(0, left);
        const open = friends.filter((id) => !sends[id]);
        if (!waiting.length && !open.length) throw new Refusal(RET.FriendsNoSendAndReceive);
        eat(call, waiting);
        for (const id of open) if (!sends[id]) send(call, id);
      },
    },
  },
} satisfies Feature;
