// What players own: counting, paying and granting, buying and opening.
import { isDeepStrictEqual } from "node:util";
import { tab } from "#content/tab";
import { TalentType } from "#content/talents";
import { RET } from "#proto/RET";
import { paidOut } from "../../GamePlay/pve/incomeRules";
import { getItemType } from "../../GamePlay/shared/itemRows";
import { type Price, purchaseCost, recovered, recoveringAfter } from "../../GamePlay/shared/itemRules";
import { type Recovery, recoveryOf } from "../../GamePlay/shared/recovery";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { keep } from "../belongings";
import { type Call, type Feature, type Keeps, Refusal, type Start } from "../Feature";
import { wholeCount } from "../limits";
import { tellOfHero } from "../notices";
import { seatNewcomer } from "../welcome";
import { join } from "./heroes";
import { collect } from "./treasure";

/**
 * Counts, takes and gives whatever a player owns, for the requests here and for other features.
 * Depending on its id a thing lies in the bag, among the chests or, if it comes back with time, in
 * player.recover. Both pay and grant end in change, which alone adds to or takes from these
 * counts; pay checks first that there is enough. Heroes and treasures take a way of their own
 * through welcome, which turns doubles into fragments. What grant gives is added to call.show,
 * what credit gives is not.
 */
const [HERO, CHEST, TREASURE] = [2, 3, 108];
/** Kinds of gifts: hours of idle work, and one thing of several. */
const [WORK, CHOICE] = [2, 3];

/** Talents that allow more purchases, by the row of reflashBuy: tries in both dungeons. */
const purchaseTalent: { [id: number]: number } = { 500: TalentType.GoldTries, 501: TalentType.PraiseTries };

/**
 * Things that come back with time start with the count from their table, and their clock starts
 * now.
 */
export const data = ({ now }: Start): Keeps<"bag" | "recover" | "buy" | "refresh"> => ({
  bag: { items: [] },
  recover: {
    items: Object.entries(tab.itemTime).map(([item, row]) => ({ id: Number(item), count: row!.cc, lastTime: now })),
  },
  buy: { items: [] },
  refresh: { items: {} },
});

/** How tickets came back when that was last looked at, by ticket. */
export const own = () => ({ recovery: {} as { [ticket: number]: Recovery } });

/** What has come back until now stays when it goes on in another way. */
function writeDown({ player, own, now }: Call): void {
  // Time that has passed must be settled by the rule that held during it. When a rule changes, the
  // old one is applied up to now with a change of 0, and only then is the new one remembered.
  // Otherwise the new rule would also count for the time before it. On the first look there is no
  // old rule, so it is only noted.
  for (const entry of player.recover.items) {
    const row = recoveryOf(entry.id, player);
    const before = own.recovery[entry.id];
    if (isDeepStrictEqual(row, before)) continue;
    if (before) Object.assign(entry, recoveringAfter(entry, before, now, 0));
    own.recovery[entry.id] = row;
  }
}

/** Where such a thing lies: chests have a place of their own. */
const placeOf = ({ bag, chest }: Call["player"], id: number) => (getItemType(id) === CHEST ? chest.box : bag.items);

export function countOf({ player, now }: Call, item: number): number {
  const of = (items: { id: number; count: number }[]) => items.find(({ id }) => id === item);
  // These simply have a stored count; the others must be worked out for this moment, since their
  // entry only holds the state at its last change.
  if (!tab.itemTime[item]) return of(placeOf(player, item))?.count ?? 0;
  return recovered(of(player.recover.items) ?? {}, recoveryOf(item, player), now).count;
}

/** Takes it away, or refuses the whole request. */
export function pay(call: Call, item: number, count: number): void {
  // Written this way round it also refuses NaN, which a test for less than 0 would let through.
  if (!(count >= 0)) throw new Refusal(RET.Refused);
  if (countOf(call, item) < count) throw new Refusal(RET.ItemNotEnough);
  change(call, item, -count);
}

/** Gives it, and has the reply show it. */
export function grant(call: Call, rewards: readonly Price[]): void {
  for (const [id, count] of rewards) {
    const kind = getItemType(id);
    // These add their own lines to the reply, so the rest of the loop is skipped for them.
    if (kind === HERO || kind === TREASURE) {
      welcome(call, id, count);
      continue;
    }
    // If keep takes the thing in, its details go into the reply and the bag must not count it a
    // second time.
    const kept = keep(call, id, count);
    if (!kept) change(call, id, count);
    call.show.push({ id, count, ...kept });
  }
}
/** Heroes and treasures: who is here already brings the fragments that would have made them. */
function welcome(call: Call, id: number, count: number): void {
  const treasure = tab.treasure[id];
  const comes = treasure ? collect(call, id) : join(call, id);
  if (comes) {
    call.show.push({ id, count: 1 });
    if (!treasure) {
      seatNewcomer(call, id);
      tellOfHero(call, id);
    }
  }
  // With 10 fragments to a whole, 3 of a new hero bring the hero and 20 fragments; 3 of one
  // already here bring 30. The reply names the doubles under old.
  const again = comes ? count - 1 : count;
  if (!again) return;
  const [fragment, whole] = treasure ? [treasure.fr, treasure.cn3] : [tab.heroBase[id]!.fr!, tab.heroBase[id]!.cn!];
  change(call, fragment, again * whole);
  call.show.push({ id: fragment, count: again * whole, old: { id, count: again } });
}

/** Gives it without a word. */
export const credit = (call: Call, item: number, count: number): void => change(call, item, count);
function change({ player, now }: Call, id: number, by: number): void {
  // A count that once became NaN or infinite would stay so, hence an error before anything is
  // stored.
  if (!Number.isFinite(by)) throw new Error(`${by} of item ${id}`);
  if (tab.itemTime[id]) {
    const row = recoveryOf(id, player);
    const { items } = player.recover;
    const entry = items.find((item) => item.id === id);
    // What has come back until now is settled in the same step as the change, because both share
    // one entry.
    if (entry) Object.assign(entry, recoveringAfter(entry, row, now, by));
    else items.push({ id, ...recoveringAfter({}, row, now, by) });
    return;
  }
  const items = placeOf(player, id);
  const entry = items.find((item) => item.id === id);
  // An entry that falls to 0 stays in the list.
  if (entry) entry.count += by;
  else items.push({ id, count: by });
}

/** Rewards of these ids, each once. */
export function take(
  call: Call,
  taken: number[],
  ids: readonly number[],
  rewardOf: (id: number) => readonly Price[] | undefined,
) {
  // Each id is noted as soon as it is accepted, so one that stands twice in the same request is
  // refused the second time.
  for (const id of ids) {
    const reward = taken.includes(id) ? undefined : rewardOf(id);
    if (!reward) throw new Refusal(RET.Refused);
    taken.push(id);
    grant(call, reward);
  }
}

export default {
  entries: { bag: "id", recover: "id" },
  changed: writeDown,
  // Purchases are counted by the day; emptying both lists also brings prices that rise with them
  // back to their start.
  newDay({ player }) {
    player.buy.items = [];
    player.refresh.items = {};
  },

  services: {
    Item: {
      UseItem(call, { id, count, indexes = [] }) {
        const box = tab.itemGift[id];
        if (!box || wholeCount(count) > box.useL) throw new Refusal(RET.Refused);
        pay(call, id, count);
        // The worth of idle work depends on how far the player has come in the battles, so it is
        // worked out on opening instead of read from the box.
        if (box.type === WORK)
          return void grant(call, paidOut([[id, count]], call.player.battle.stageId, call.own.begun));
        // Only the first index counts, and one choice holds for all the boxes opened together. A
        // missing or unknown index leaves nothing and is refused.
        const inside = box.type === CHOICE ? box.reward.filter((_, i) => i === indexes[0]) : box.reward;
        if (!inside.length) throw new Refusal(RET.Refused);
        grant(
          call,
          inside.map(([item, each]) => [item, each * count]),
        );
      },

      Buy(call, { id, count }) {
        const row = tab.itemBuy[id];
        const { items } = call.player.buy;
        const before = items.find((entry) => entry.id === id);
        const bought = before?.times ?? 0;
        // Earlier purchases count only against a daily limit: with 5 a day and 3 bought, 2 more
        // pass and 3 do not. A plain limit holds for the single request, and without either there
        // is none.
        if (!row || wholeCount(count) + (row.limitDay ? bought : 0) > (row.limitDay ?? row.limit ?? Infinity))
          throw new Refusal(RET.Refused);
        // The price may depend on how many were bought before, so the old number is passed, and
        // raised only after the payment.
        const [total, currency] = purchaseCost(row.prN, bought, count);
        pay(call, currency, total);
        grant(call, [[id, count]]);
        if (before) before.times += count;
        else items.push({ id, times: count });
      },

      Compose(call, { id, num }) {
        const row = tab.compose[id];
        if (!row || wholeCount(num) > row.max) throw new Refusal(RET.Refused);
        // If one result needs 10 of the material, 3 of them take 30.
        pay(call, row.material, row.num * num);
        grant(call, [[row.result, num]]);
      },
    },

    Refresh: {
      Buy(call, { id, count }) {
        const row = tab.reflashBuy[id];
        const { items } = call.player.refresh;
        const { times = 0, buyTimes = 0 } = items[id] ?? {};
        // Rows without such a talent look up 0.
        const more = talentSum(call.player, purchaseTalent[id] ?? 0);
        if (!row || buyTimes + wholeCount(count) > row.time + more) throw new Refusal(RET.Refused);
        const [total, currency] = purchaseCost(row.cost, buyTimes, count);
        pay(call, currency, total);
        // The entry is replaced as a whole, so times has to be carried over; only the purchases
        // rise.
        items[id] = { times, buyTimes: buyTimes + count };
      },
    },
  },
} satisfies Feature;
