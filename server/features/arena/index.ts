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
import { type Price, purchaseCost } from "../../../GamePlay/uikit/itemRules";
import { type Call, daily, everybody, type Feature, type Keeps, Refusal, type Start, weekly } from "../../Feature";
import { wholeCount } from "../../limits";
import { isOpen, mustBeOpen } from "../../unlocks";
import { ended } from "../battles";
import { pay, take } from "../items";
import { sendMail } from "../mail";
import * as city from "./city";
import { payday } from "./payday";
import type { Report } from "./reports";
import { arenaOf, freshDay, freshSeason, mustBeInCity, seasonTime, signUp } from "./seasons";
import * as street from "./street";
import { group, streets } from "./streets";

const TREAT = 15;
/** Seconds after which nobody can still be watching a battle. */
const LONGEST = 300;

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
export const own = () => ({
  arenaReports: { street: [] as Report[], city: [] as Report[] },
  /** Rivals in the street's cup whom the player may fight. */
  streetOffer: [] as number[],
  /** Places in the city's cup that the player may fight for, from this one. */
  cityOffer: { own: 0, places: [] as number[] },
});

function payFor(call: Call, [item, count]: Price): void {
  if (count) pay(call, item, count);
}

export default {
  whole: ["arena"],
  newDay: ({ player }) => void Object.assign(player.arena, freshDay()),
  login: (call) => void arenaOf(call),
  deleted(call) {
    city.leaveCup(call);
    const treats = everybody(call).flatMap(({ own }) => own.mails.filter(({ id }) => id === TREAT));
    for (const { param } of treats) if (param[0] === call.player.user.name) param[0] = "";
  },
  happenings: {
    newSeason: { when: weekly("Mon 06:00"), run: (world) => everybody(world).forEach(arenaOf) },
    cityOpens: {
      when: weekly("Thu 06:00"),
      run: (world) => everybody(world).forEach(signUp),
      before: "arena.newSeason",
    },
    payday: { when: daily("22:00"), run: payday, before: "arena.newSeason" },
  },
  http: { "server/best": ({ world, query }) => ({ data: { servers: streets(world, query) } }) },

  services: {
    Arena: {
      /** Also asked by whoever can't come yet, when a season begins. */
      Enter(call) {
        arenaOf(call);
        street.leave(call, LONGEST);
        if (isOpen(call, "arena")) street.climb(call);
        const { peakArena } = call.player;
        peakArena.oldRank = peakArena.newRank;
        return { ranks: street.streetRanks(call) };
      },
      GetRank: (call, { begin, count }) => ({ rank: street.streetRanks(call, begin, count) }),
      Chap: (call) => ({ chaps: street.rivals(call) }),
      Refresh(call) {
        const arena = arenaOf(call);
        payFor(call, freshRivalsCost(STREET_RIVALS, arena.rfTimes++));
        return { chaps: street.rivals(call, true) };
      },
      Begin(call, { id }) {
        mustBeOpen(call, "arena");
        return street.begin(call, id);
      },
      End: (call, report) => ended(call, BattleMode.Arena, report, street.book),
      TakeDayReward(call, { ids = [] }) {
        const { dayIds, battleTimes } = arenaOf(call);
        take(call, dayIds, ids, (id) => {
          const row = tab.arenaDayReward[id];
          return row && battleTimes >= row.num ? row.reward : undefined;
        });
      },
      TakeStageReward(call, { ids = [] }) {
        const { stageIds, maxStage } = arenaOf(call);
        take(call, stageIds, ids, (id) => (id <= maxStage ? tab.arenaStage[id]?.rd : undefined));
      },
      GetBattleLog(call) {
        street.leave(call, LONGEST);
        return { logs: call.own.arenaReports.street };
      },

      EnterPeak(call) {
        mustBeInCity(call);
        city.leave(call, LONGEST);
        return city.city(call);
      },
      GetPeakRank: (call, { begin, count }) => ({ rank: city.cityRanks(call, begin, count) }),
      PeakRefresh(call) {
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
        if (arena.peakBuyTimes + wholeCount(count) > time) throw new Refusal(RET.BattleBuyTimesLimit);
        const [total, item] = purchaseCost(cost, arena.peakBuyTimes, count);
        pay(call, item, total);
        arena.peakBuyTimes += count;
        arena.peakMaxTimes += count;
      },
      PeakGetBattleLog: (call) => ({ logs: call.own.arenaReports.city }),
      LeavePeak: () => undefined,
      /** The champion of the last cup treats the whole street. */
      EarlyGetReward(call) {
        const { top3, hasSend } = arenaOf(call);
        const runs = call.now >= seasonTime(call, "ot1") && call.now <= seasonTime(call, "ft") + TREAT_AFTER;
        if (top3[0]?.id !== call.id || hasSend || runs) throw new Refusal(RET.Refused);
        call.player.arena.hasSend = true;
        for (const other of everybody(call))
          sendMail(other, TREAT, { param: [call.player.user.name] }, tab.arenaNBase[1]!.sr);
      },
      GetServerGroup: (call) => group(call),
    },
  },
} satisfies Feature;
