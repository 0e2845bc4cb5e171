// The arena: points in the player's own street, and from Thursday on places among the best of the city.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import {
  CITY_FIGHTS,
  CITY_RIVALS,
  freshRivalsCost,
  STREET_RIVALS,
  TREAT_AFTER,
} from "../../../GamePlay/pvp/arena/arenaRules";
import { seasonAt } from "../../../GamePlay/pvp/seasons";
import { type Price, purchaseCost } from "../../../GamePlay/shared/itemRules";
import { cards, toEverybody, toThoseOn } from "../../cards";
import { sendOut } from "../../errands";
import { type Call, daily, type Feature, type Keeps, Refusal, type Start, toThoseHere, weekly } from "../../Feature";
import { wholeCount } from "../../limits";
import { isOpen, mustBeOpen } from "../../unlocks";
import { ended } from "../battles";
import { pay, take } from "../items";
import { sendMail } from "../mail";
import * as city from "./city";
import { champions, crown, evening, pay as payOut } from "./payday";
import type { Report } from "./reports";
import { arenaOf, freshDay, freshSeason, mustBeInCity, seasonNow, seasonTime } from "./seasons";
import { FIGHTING } from "./standing";
import * as street from "./street";
import { group, streets } from "./streets";

/**
 * Wires the arena to the server: starting records, what happens at fixed times, and the answers to
 * each request. Both cups share one record, `player.arena`, and requests reach it through
 * `arenaOf`, which starts it anew once the season has changed. Street requests go on to `street`
 * and the city's to `city`; a battle is booked there whether the player reports its end or leaves
 * it. At 22:00 open battles are booked, places paid and champions named. The champion's treat goes
 * out as an errand and arrives as a letter, whose row is this one.
 */
const TREAT = 15;
/** Seconds after which nobody can still be watching a battle. */
const LONGEST = 300;

/**
 * `totalBTimes`, `hasSend` and `top3` stand outside `freshSeason` and `freshDay`, so neither a new
 * season nor a new day clears them.
 */
export const data = ({ now, timeZone }: Start): Keeps<"arena" | "peakArena"> => ({
  arena: {
    ...freshSeason(seasonAt(tab.arenaTime, now, timeZone)),
    ...freshDay(),
    totalBTimes: 0,
    hasSend: false,
    top3: [],
  },
  peakArena: { oldRank: 0, newRank: 0 },
});
/**
 * `crowned` starts at 0, like the season of the champions in payday, so nobody is told of
 * champions before a cup has had some.
 */
export const own = () => ({
  arenaReports: { street: [] as Report[], city: [] as Report[] },
  /** Rivals in the street's cup whom the player may fight. */
  streetOffer: [] as number[],
  /** Places in the city's cup that the player may fight for, from this one. */
  cityOffer: { own: 0, places: [] as number[] },
  /** Of the season before. */
  lastArena: { seasonId: 0, score: 0, stage: 0 },
  /** The last season whose champions this player knows. */
  crowned: 0,
});

/**
 * A count of 0 means the price is nothing, and then `pay` is not called at all.
 */
function payFor(call: Call, [item, count]: Price): void {
  if (count) pay(call, item, count);
}

export { card } from "./standing";

/** What was left counts for the evening's places; not any more for whoever plays the next season already. */
function leaveAll(call: Call): void {
  // Reads the record directly: `arenaOf` would start the new season here and hide that the two
  // differ. Without this check an old battle would be booked into the wrong season.
  if (call.player.arena.seasonId !== seasonNow(call)) return;
  street.leave(call);
  city.leave(call);
}
/**
 * The name is looked up when the letter is written, and stays empty if the champion has no card
 * any more.
 */
const treat = (call: Call, champion: number): void =>
  sendMail(call, TREAT, { param: [cards(call).get(champion)?.name ?? ""] }, tab.arenaNBase[1]!.sr);

export default {
  whole: ["arena"],
  // Only the day's counts go back; points, league and sign-up stay. Bought city fights end here
  // too, as `peakMaxTimes` returns to the free number.
  newDay: ({ player }) => void Object.assign(player.arena, freshDay()),
  login(call) {
    city.enter(call);
    crown(call);
  },
  deleted: city.leaveCup,
  // The letter and what it brings stay with its owner; only the name in it is blanked. `treat`
  // puts that name first in `param`.
  forget({ own }, { name }) {
    for (const { id, param } of own.mails) if (id === TREAT && param[0] === name) param[0] = "";
  },
  happenings: {
    newSeason: { when: weekly("Mon 06:00"), run: toThoseHere, each: arenaOf },
    cityOpens: {
      when: weekly("Thu 06:00"),
      // `open` fills the shared ladder once, also with players who are away. `enter` then signs up
      // each one who is here and notes their place.
      run(world) {
        city.open(world);
        return toThoseHere(world);
      },
      each: city.enter,
    },
    lastBattles: { when: daily("22:00"), run: (world) => toThoseOn(world, FIGHTING), each: leaveAll },
    payday: { when: daily("22:00"), run: evening, each: payOut },
    champions: { when: daily("22:00"), run: champions, each: crown },
  },
  errands: { treat },
  http: { "server/best": ({ world, query }) => ({ data: { servers: streets(world, query) } }) },

  services: {
    Arena: {
      /** Also asked by whoever can't come yet, when a season begins. */
      Enter(call) {
        // Called for its effect: the record must belong to the running season even if the arena is
        // still locked for this player.
        arenaOf(call);
        street.leave(call, LONGEST);
        // `climb` lifts league 0 to 1, and with that the player appears in the street's ranking. A
        // locked player must not get there.
        if (isOpen(call, "arena")) street.climb(call);
        // Taken only now, because `arenaOf` and `climb` may put a new object in its place. From
        // here on the last move counts as seen: places 5 and 8 become 8 and 8.
        const { peakArena } = call.player;
        peakArena.oldRank = peakArena.newRank;
        return { ranks: street.streetRanks(call) };
      },
      GetRank: (call, { begin, count }) => ({ rank: street.streetRanks(call, begin, count) }),
      Chap: (call) => ({ chaps: street.rivals(call) }),
      Refresh(call) {
        const arena = arenaOf(call);
        // The price goes by the refreshes made before this one, so the day's first is priced at 0.
        // The raised count also goes into the draw of the new rivals, so it has to rise before
        // `rivals` is called.
        payFor(call, freshRivalsCost(STREET_RIVALS, arena.rfTimes++));
        return { chaps: street.rivals(call, true) };
      },
      Begin(call, { id }) {
        // `street.begin` does not ask whether the arena is open, so it is asked here.
        mustBeOpen(call, "arena");
        return street.begin(call, id);
      },
      End: (call, report) => ended(call, BattleMode.Arena, report, street.book),
      TakeDayReward(call, { ids = [] }) {
        const { dayIds, battleTimes } = arenaOf(call);
        // A reward is due from exactly `num` battles on: with 5 asked for, the fifth is enough. An
        // unknown id or too few battles gives undefined.
        take(call, dayIds, ids, (id) => {
          const row = tab.arenaDayReward[id];
          return row && battleTimes >= row.num ? row.reward : undefined;
        });
      },
      TakeStageReward(call, { ids = [] }) {
        const { stageIds, maxStage } = arenaOf(call);
        // Goes by the highest league of the season, so falling back takes nothing away: after
        // league 4, reward 4 stays due in league 3.
        take(call, stageIds, ids, (id) => (id <= maxStage ? tab.arenaStage[id]?.rd : undefined));
      },
      GetBattleLog(call) {
        // First books a battle that was left, so that its report is already among the logs.
        street.leave(call, LONGEST);
        return { logs: call.own.arenaReports.street };
      },

      EnterPeak(call) {
        // Signs the player up if they have come far enough, and refuses otherwise. It comes before
        // `leave`, which books nothing for whoever is not signed up.
        mustBeInCity(call);
        city.leave(call, LONGEST);
        return city.city(call);
      },
      // Open to those outside the cup as well; they see the page with their own place as 0.
      GetPeakRank: (call, { begin, count }) => ({ rank: city.cityRanks(call, begin, count) }),
      PeakRefresh(call) {
        // Before paying, so that whoever is not in the cup is refused and not charged.
        mustBeInCity(call);
        payFor(call, freshRivalsCost(CITY_RIVALS, arenaOf(call).peakRfTimes++));
        return { chaps: city.chaps(call, true) };
      },
      PeakBegin: (call, { rank }) => city.begin(call, rank),
      PeakEnd: (call, report) => ended(call, BattleMode.ArenaPeak, report, city.book),
      PeakSweep: (call, { count }) => void city.sweep(call, wholeCount(count)),
      PeakBuy(call, { count }) {
        const arena = arenaOf(call);
        const { time, cost } = tab.reflashBuy[CITY_FIGHTS]!;
        // The limit is for the whole day: with 5 allowed and 3 bought, 2 more pass and 3 are
        // refused.
        if (arena.peakBuyTimes + wholeCount(count) > time) throw new Refusal(RET.BattleBuyTimesLimit);
        // Priced from the number bought so far, so it must come before `count` is added to it.
        const [total, item] = purchaseCost(cost, arena.peakBuyTimes, count);
        pay(call, item, total);
        arena.peakBuyTimes += count;
        // This is the limit that fights and sweeps in the city are counted against.
        arena.peakMaxTimes += count;
      },
      PeakGetBattleLog: (call) => ({ logs: call.own.arenaReports.city }),
      LeavePeak: () => undefined,
      /** The champion of the last cup treats the whole street. */
      EarlyGetReward(call) {
        const { top3, hasSend } = arenaOf(call);
        // True from the opening of the city's cup until `TREAT_AFTER` past its end. The treat is
        // refused during that time, both ends included.
        const runs = call.now >= seasonTime(call, "ot1") && call.now <= seasonTime(call, "ft") + TREAT_AFTER;
        if (top3[0]?.id !== call.id || hasSend || runs) throw new Refusal(RET.Refused);
        // Stays set through a new season; only `crown` clears it, when other champions are known.
        call.player.arena.hasSend = true;
        // Everybody's share is the champion's id, which `treat` receives as its second argument.
        sendOut(call, "arena.treat", toEverybody(call, call.id));
      },
      GetServerGroup: (call) => group(call),
    },
  },
} satisfies Feature;
