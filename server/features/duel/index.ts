// The ladder of duels: two teams against two, from Monday to Friday, and points for whoever wins.
import { tab } from "#content/tab";
import type { DuelBattleLog, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { seasonAt } from "../../../GamePlay/pvp/seasons";
import { cards, toThoseOn } from "../../cards";
import { companion } from "../../company/company";
import {
  type Call,
  daily,
  type Feature,
  type Keeps,
  Refusal,
  type Start,
  toThoseHere,
  type World,
  weekly,
} from "../../Feature";
import { mustBeOpen } from "../../unlocks";
import { reward } from "../arena/payday";
import { group } from "../arena/streets";
import { ended } from "../battles";
import { take } from "../items";
import { page } from "../rank";
import * as matches from "./matches";
import { CITY, placeOn, ranking, STREET } from "./ranking";
import { duelOf, duelSeason, freshDay, freshSeason, seasonRuns } from "./seasons";
import { CITY_LADDER, DUELLING, STREET_LADDER } from "./standing";

export { card } from "./standing";

/** Seconds after which nobody can still be watching a duel of three rounds. */
const LONGEST = 600;
/** Rows of the table "mail". */
const [DAY, SEASON] = [16, 17];

export const data = ({ now, timeZone }: Start): Keeps<"duel"> => ({
  duel: { ...freshSeason(seasonAt(tab.rollArenaTime, now, timeZone)), ...freshDay() },
});
export const own = () => ({
  duelLogs: [] as Init<DuelBattleLog>[],
  /** Of the season before. */
  lastDuel: { seasonId: 0, score: 0 },
});

/** Places of the evening, and those in the city when the season has ended. */
interface Evening {
  street: number;
  city: number;
}
/** Every evening of the season the street pays, and on Friday the city. */
function evening(world: World): { [id: number]: Evening } {
  if (!seasonRuns(world)) return {};
  const isLast = !seasonRuns({ now: world.now + 1, clock: world.clock });
  const { page, place } = cards(world);
  const players = page(STREET_LADDER).filter(({ card }) => !companion(card.id));
  return Object.fromEntries(
    players.map(({ card: { id }, place: street }) => [id, { street, city: isLast ? place(CITY_LADDER, id) : 0 }]),
  );
}
/** Not any more for whoever plays the next season already. */
function endLast(call: Call): void {
  if (call.player.duel.seasonId === duelSeason(call)) matches.leave(call);
}
function pay(call: Call, { street, city }: Evening): void {
  reward(call, DAY, tab.rollArenaBRankReward, street);
  if (city) reward(call, SEASON, tab.rollArenaKRankReward, city);
}

export default {
  whole: ["duel"],
  newDay: ({ player }) => void Object.assign(player.duel, freshDay()),
  login: (call) => void duelOf(call),
  happenings: {
    newSeason: { when: weekly("Mon 06:00"), run: toThoseHere, each: duelOf },
    lastDuels: { when: daily("22:00"), run: (world) => toThoseOn(world, DUELLING), each: endLast },
    payday: { when: daily("22:00"), run: evening, each: pay },
  },

  services: {
    Duel: {
      /** Also asked by whoever can't come yet, when a season begins. */
      Enter(call) {
        duelOf(call);
        matches.leave(call, LONGEST);
        // Changed or not: by this the client knows what it has seen.
        call.tell({ duel: {} });
        return { duelGame: { rank: ranking(call) } };
      },
      Begin(call) {
        mustBeOpen(call, "rollArena");
        if (!seasonRuns(call)) throw new Refusal(RET.DuelSeasonEnd);
        return matches.begin(call);
      },
      End: (call, report) => ended(call, BattleMode.JWDuel, report, matches.book),

      TakeDayReward(call, { ids = [] }) {
        const { takenDayIds, winTimes, failTimes } = duelOf(call);
        take(call, takenDayIds, ids, (id) => {
          const row = tab.rollArenaDayReward[id];
          return row && winTimes + (row.type === 1 ? failTimes : 0) >= row.num ? row.reward : undefined;
        });
      },
      TakeStageReward(call, { ids = [] }) {
        const { takenStageIds, maxStage } = duelOf(call);
        take(call, takenStageIds, ids, (id) => (id <= maxStage ? tab.rollArenaStage[id]?.rr : undefined));
      },

      GetBattleLog(call) {
        matches.leave(call, LONGEST);
        return { logs: call.own.duelLogs };
      },
      /** Further pages of both boards are asked for here. */
      GetCrossRank: (call, { type = CITY, begin, count }) => ({ rank: page(call, type, begin, count) }),
      GetRank: (call, { begin, count }) => ({ rank: page(call, STREET, begin, count) }),
      GetSelfRank: (call: Call) => ({ myRank: placeOn(call, STREET) }),
      GetCrossSelfRank: (call: Call) => ({ myRank: placeOn(call, CITY) }),
      GetServerGroup: (call) => group(call),
    },
  },
} satisfies Feature;
