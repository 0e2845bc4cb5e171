// The piggy bank: what members give in a day fills boxes for all of them.
import { GUILD_COINS } from "#content/items";
import { tab } from "#content/tab";
import type { Donation, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { boxState, levelRow, UnionDonateRState } from "../../../GamePlay/union/donations";
import { cards } from "../../cards";
import { type Call, type Feature, Refusal, sharedMap, type World } from "../../Feature";
import { countVideo } from "../ads";
import { grant, pay } from "../items";
import { sendLeftBehind } from "../mail";
import { addFund, ownUnion, type Union } from "./unions";

interface Gift {
  time: number;
  /** A row of unionDonate. */
  id: number;
  player: number;
}
interface Pot {
  log: Gift[];
  /** The day whose givers these are, and what each of them gave. */
  day: number;
  given: { [player: number]: number };
}
const pots = sharedMap<Pot>("guildPot");
/** Gifts that are remembered. */
const LOG = 50;
/**
 * Rolls the pot over lazily: the first call on a new day stores a pot with an empty `given`, while
 * `log` is carried across. Even callers that just read, such as GetLog, can therefore write.
 * Change the returned object itself, since it is the stored one.
 */
function potOf(at: World | Call, { guildId }: Union): Pot {
  const day = at.clock.day();
  const pot = pots(at).get(guildId);
  if (pot?.day === day) return pot;
  const fresh = { log: pot?.log ?? [], day, given: {} };
  pots(at).set(guildId, fresh);
  return fresh;
}

/** The boxes of a day that are full, and that the player has not taken. */
const boxesLeft = ({ player }: Call, { level, donated }: Union, day: number) => {
  // Uses the row of the union's present level, also when `day` lies in the past.
  const row = levelRow(level);
  const { donateReward } = player.guildP;
  // `boxState` counts boxes from one, hence `i + 1`. What is kept is a list of boxes, each a list
  // of prices, so callers flatten it before sending.
  return row.sectionAward1.filter(
    (_, i) => boxState(i + 1, donated[day] ?? 0, donateReward, row) === UnionDonateRState.Available,
  );
};

/** The last day whose boxes have been sent after the player. */
export const own = () => ({ guildBoxesSent: 0 });

/**
 * Books a gift in four places: log, the day's sum, the member's contribution and the union's fund.
 * The giver must still be in `members`, and nothing is charged here.
 */
function throwIn(at: World | Call, union: Union, gift: Gift): void {
  const { exp } = tab.unionDonate[gift.id]!;
  const pot = potOf(at, union);
  pot.log = [...pot.log, gift].slice(-LOG);
  pot.given[gift.player] = (pot.given[gift.player] ?? 0) + exp;
  union.members[gift.player]!.contribution += exp;
  addFund(at, union, exp);
}
function give(call: Call, id: number): { log: Init<Donation> } {
  throwIn(call, ownUnion(call), { time: call.now, id, player: call.id });
  grant(call, [[GUILD_COINS, tab.unionDonate[id]!.contribute]]);
  return { log: { time: call.now, id, name: call.player.user.name, count: tab.unionDonate[id]!.exp } };
}

const counters = { 1: "freeDonate", 2: "coinDonate", 3: "diamondDonate" } as const;
const isKind = (id: number): id is keyof typeof counters => id in counters;
const [SNACK, LUNCH] = [1, 2];
/** A row of advertiseAdd, and one of mail. */
const [VIDEO, LEFT_CLOSED] = [17, 32];

export default {
  guild: {
    /** Each gives as much a day as costs no diamonds, save for one lunch. */
    anHour(at, union, here, now) {
      // With 20 for a snack and two a day, the bound is 40: sums of 0 and 20 lead to a snack,
      // exactly 40 to a lunch, and at 60 the giver stops until the next day.
      for (const player of here) {
        const given = potOf(at, union).given[player] ?? 0;
        const { exp, max } = tab.unionDonate[SNACK]!;
        const id = given < exp * max ? SNACK : LUNCH;
        if (given <= exp * max) throwIn(at, union, { time: now, id, player });
      }
    },
    dayOver(member, union) {
      const { own } = member;
      const joined = member.clock.day(union.members[member.id]!.enterTime);
      // Nothing is sent if that day has been dealt with, or if the member joined after it and so
      // had no part in its boxes.
      if (own.guildBoxesSent >= own.dayHere || joined > own.dayHere) return;
      own.guildBoxesSent = own.dayHere;
      // Relies on `donateReward` still holding that day's count; were it reset before, boxes
      // already taken would be sent again.
      sendLeftBehind(member, boxesLeft(member, union, own.dayHere).flat(), LEFT_CLOSED);
    },
    owed(member, union) {
      const left = boxesLeft(member, union, member.clock.day());
      // Marks the boxes as taken while handing them out, so that joining another union on the same
      // day does not open them a second time.
      member.player.guildP.donateReward += left.length;
      return left.flat();
    },
    left(call, union, player) {
      const pot = potOf(call, union);
      pot.log = pot.log.filter((gift) => gift.player !== player);
      delete pot.given[player];
    },
    closed: (call, { guildId }) => pots(call).delete(guildId),
  },
  services: {
    Guild: {
      GetLog(call) {
        const { get } = cards(call);
        const { log } = potOf(call, ownUnion(call));
        return {
          logs: log.map(({ time, id, player }) => ({
            time,
            id,
            name: get(player)?.name,
            count: tab.unionDonate[id]!.exp,
          })),
        };
      },
      Donate(call, { id }) {
        const { guildP } = call.player;
        // Asked for before `pay`, so that a refusal from it comes before any cost.
        ownUnion(call);
        // `isKind` must come first, because the lookup in `counters` is valid just for its three
        // ids.
        if (!isKind(id) || guildP[counters[id]] >= tab.unionDonate[id]!.max) throw new Refusal(RET.Refused);
        pay(call, ...tab.unionDonate[id]!.cost);
        guildP[counters[id]]++;
        return give(call, id);
      },
      FreeDonateByAD(call) {
        // Goes before the gift, and leaves `freeDonate` alone: a snack for a video does not use up
        // the free ones.
        countVideo(call, VIDEO);
        return give(call, SNACK);
      },
      DonateReward(call) {
        const { guildP } = call.player;
        const { level, donated } = ownUnion(call);
        const row = levelRow(level);
        // The number of boxes taken doubles as the index of the next, which forces their order.
        // Past the last box the lookup is undefined, and that means all are taken.
        const box = row.sectionAward1[guildP.donateReward];
        if (!box) throw new Refusal(RET.GuildDonateRewardRepeated);
        const state = boxState(guildP.donateReward + 1, donated[call.clock.day()] ?? 0, guildP.donateReward, row);
        if (state !== UnionDonateRState.Available) throw new Refusal(RET.GuildDonateRewardNotEnough);
        guildP.donateReward++;
        grant(call, box);
        return undefined;
      },
      GetDonate(call) {
        const { get } = cards(call);
        const { given } = potOf(call, ownUnion(call));
        // Keys come back from `Object.entries` as strings, hence the `Number` calls below. Whoever
        // gave nothing is not found, so -1 + 1 makes rank 0.
        const best = Object.entries(given).sort(([, a], [, b]) => b - a);
        return {
          donate: best.slice(0, 3).map(([player, value]) => ({ name: get(Number(player))?.name, value })),
          myDonate: given[call.id],
          myRank: best.findIndex(([player]) => Number(player) === call.id) + 1,
        };
      },
    },
  },
} satisfies Feature;
