// Leaderboards: where players stand among each other and the company.
import { tab } from "#content/tab";
import type { RankGoal } from "#content/tables/ranks/rankTask";
import type { Init, RankEntry, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { CAMP_TOWERS, firstOf, TOWER_MAIN } from "../../GamePlay/pve/tower/towerRules";
import { Rank_Type } from "../../GamePlay/social/ranks/rankTypes";
import { type Board, cards, type Placed } from "../cards";
import { companion, company } from "../company/company";
import { type Call, type Feature, Refusal, type Somebody, sharedMap } from "../Feature";
import { eachOnce, wholeCount } from "../limits";
import type { Player } from "../player";
import { orderOf } from "./arena/city";
import { STREET_CUP } from "./arena/standing";
import { CITY_LADDER, STREET_LADDER } from "./duel/standing";
import { guildPage, guildPlace } from "./guild/ranking";
import { take } from "./items";
import { rankEntry } from "./others";
import { floorsOf } from "./tower";
import { racers } from "./warRoll/state";

/**
 * The empty list gives 0, so a player without heroes or treasures simply scores nothing.
 */
const sum = (values: readonly number[]): number => values.reduce((all, value) => all + value, 0);
/** The last floor that was passed. */
const inTower =
  (towerId: number) =>
  (player: Player): number => {
    // No floors passed stays 0 and never turns into a floor's id. Otherwise the count becomes an
    // id: if a tower began at 101, three floors passed would give 101 + 3 - 1 = 103.
    const floors = floorsOf(player, towerId);
    return floors && firstOf(towerId) + floors - 1;
  };
/** What counts on a board, of anybody. */
const scores: { [type: number]: (player: Player) => number } = {
  [Rank_Type.battle]: ({ battle }) => battle.stageId,
  [Rank_Type.tower]: inTower(TOWER_MAIN),
  [Rank_Type.power]: ({ user }) => user.power,
  // Adds up every value under `powers`, so this board ranks the whole collection and not the
  // strongest hero.
  [Rank_Type.handbook]: ({ heroPowers }) => sum(Object.values(heroPowers.powers)),
  [Rank_Type.treasur]: ({ Treasures }) => sum(Object.values(Treasures.treasure).map(({ star }) => star)),
  [Rank_Type.street]: ({ street }) => street.pop.value,
  ...Object.fromEntries(CAMP_TOWERS.map((id) => [Rank_Type.campTower1 + id - 1, inTower(id)])),
};
/** Where all of it stands. */
const SCORED = ["battle", "tower", "campTower", "user", "heroPowers", "Treasures", "street"] as const;
/**
 * Object keys come back as strings, hence the conversion. Has to stand after `scores`, with the
 * camp towers already spread into it, since both the cards and the boards are built from this
 * list.
 */
const types = Object.keys(scores).map(Number);
/** Of the boards above. */
export const card = ({ player }: Somebody) => ({
  scores: Object.fromEntries(types.map((type) => [type, scores[type]!(player)])),
});
/**
 * These boards read the scores kept on the card, not the player. A score of 0 is passed on as
 * undefined, so having nothing and having no score look the same to a board.
 */
const ofScores = new Map(
  types.map((type): [number, Board] => [type, { score: ({ scores }) => scores[type] || undefined }]),
);
/**
 * Undefined means that the type is no order of points; `standing` then asks `ladderOf`.
 */
function boardOf(type: number): Board | undefined {
  if (type === Rank_Type.arena) return STREET_CUP;
  if (type === Rank_Type.rollMy) return CITY_LADDER;
  if (type === Rank_Type.rollCross) return STREET_LADDER;
  return ofScores.get(type);
}

/** Boards that are no order of points: ids by their places, and points where there are any. */
function ladderOf(call: Call, type: number): { order: number[]; points: { [id: number]: number } } {
  if (type === Rank_Type.topArena) return { order: orderOf(call), points: {} };
  // A type that nobody knows ends here with an empty order: its page is empty and everybody's
  // place is 0, without a refusal.
  return type === Rank_Type.rollWar ? racers(call) : { order: [], points: {} };
}

/** Players and the company, by their places. */
function standing(call: Call, type: number) {
  // Both branches return the same pair, a place and a function that cuts out a page, so callers
  // need not know which kind of board it is.
  const board = boardOf(type);
  const { get, page, place } = cards(call);
  if (board) return { place: place(board, call.id), page: (from?: number, count?: number) => page(board, from, count) };
  const { order, points } = ladderOf(call, type);
  // indexOf gives -1 for whoever is missing, which becomes the 0 that stands for no place.
  return {
    place: order.indexOf(call.id) + 1,
    // Places count from 1 and the list from 0: from 11 with a count of 10 cuts indexes 10 to 19,
    // and the first of them gets place 11.
    page: (from = 1, count = order.length): Placed[] =>
      order.slice(from - 1, from - 1 + count).flatMap((id, i) => {
        // An id without a card drops out, but those after it keep their places, so a page can have
        // a gap and be shorter than asked. Without points the score is 0.
        const card = get(id);
        return card ? { card, score: points[id] ?? 0, place: from + i } : [];
      }),
  };
}
/** From 1; 0 for whoever is not on a board. */
export const placeOn = (call: Call, type: number): number =>
  type === Rank_Type.union ? guildPlace(call) : standing(call, type).place;
const entry = ({ card, place, score }: Placed): Init<RankEntry> => rankEntry(card, place, score);

const BEST = 3;
/** More than anybody reads at once. */
const MOST = 100;
/**
 * The best three are split off only if the page asked for contains them: places 1 to 10 give three
 * in `top` and seven in `ranks`, while a page from 11 on has an empty `top`.
 */
export function page(call: Call, type: number, begin: number, count: number): Init<RankPage> {
  // Refuses before a board is built, guilds included. Exactly 100 still passes.
  if (wholeCount(count) > MOST) throw new Refusal(RET.Refused);
  if (type === Rank_Type.union) return guildPage(call, wholeCount(begin), count);
  const { place, page } = standing(call, type);
  const entries = page(wholeCount(begin), count).map(entry);
  const top = entries.filter(({ rank }) => rank! <= BEST);
  // Cutting by the length of `top` works because entries come in the order of their places. The
  // player's own entry is fetched as a page of one and is left out when the place is 0.
  return { top, ranks: entries.slice(top.length), me: place ? page(place, 1).map(entry)[0] : undefined };
}

// ---- who gets somewhere first treats everybody
/** The id is 0 after the player has gone: what they treat everybody to stays, until somebody else is there. */
const firsts = sharedMap<{ id: number; time: number }>("boardFirsts");
/** Goals that the company has reached before anybody came. */
const isOld = ({ list, need }: RankGoal): boolean => company().some((player) => scores[list]!(player) >= need);
const goals = (): RankGoal[] => Object.values(tab.rankTask).map((row) => row!);

/**
 * Undefined as long as nobody has reached the goal. The company goes before whatever the shared
 * map holds, and a known goal may come without a player, when that one has gone.
 */
function firstOn(call: Call, goal: RankGoal): { player: Player | undefined; time: number } | undefined {
  if (isOld(goal)) {
    // Walks down the whole board to the highest companion, passing over players who stand above.
    // One is expected there because `isOld` has just found somebody of the company who meets the
    // goal.
    const best = standing(call, goal.list)
      .page()
      .find(({ card }) => companion(card.id))!;
    return { player: companion(best.card.id), time: call.openTime };
  }
  const known = firsts(call).get(goal.id);
  return known && { player: call.for(known.id)?.player, time: known.time };
}
export const own = () => ({ treatsTaken: [] as number[] });

export default {
  changed(call, keys) {
    // Runs on changes of a player's data, so it stops early unless something that a board counts
    // was touched.
    if (!SCORED.some((key) => keys.has(key))) return;
    for (const goal of goals())
      if (scores[goal.list]!(call.player) >= goal.need && !firsts(call).get(goal.id)?.id)
        firsts(call).set(goal.id, { id: call.id, time: call.now });
  },
  deleted(call) {
    for (const goal of goals()) {
      // The entry is changed in place and keeps its time. With id 0 the goal still counts as
      // reached, and `changed` lets the next player who meets it take the entry over.
      const first = firsts(call).get(goal.id);
      if (first?.id === call.id) first.id = 0;
    }
  },

  services: {
    Rank: {
      GetRank: (call, { type = 0, begin, count }) => ({ rank: page(call, type, begin, count) }),
      GetSelfRank: (call, { type = [] }) => ({
        rank: eachOnce(type).map((board) => placeOn(call, board)),
      }),
      GetFirstReward: (call, { type }) => ({
        firstPlayer: goals().flatMap((goal) => {
          // Goals of other boards and goals not yet reached are both left out of the answer.
          const first = goal.list === type ? firstOn(call, goal) : undefined;
          if (!first) return [];
          const { user, avatarInfo } = first.player ?? {};
          const hasTaken = call.own.treatsTaken.includes(goal.id);
          return [{ id: goal.id, hasTaken, name: user?.name, avatarInfo, upTime: first.time }];
        }),
      }),
      TakeReward(call, { ids = [] }) {
        // It is enough that somebody has reached the goal; the caller need not be that one. An
        // unknown id or an open goal yields undefined instead of a reward.
        take(call, call.own.treatsTaken, ids, (id) => {
          const goal = tab.rankTask[id];
          return goal && firstOn(call, goal) ? goal.reward : undefined;
        });
      },
      /** Who is the first on each of these. */
      Enter: (call, { types = [] }) => ({
        firsts: Object.fromEntries(
          eachOnce(types).flatMap((type) => {
            // A page of one from place 1 can only land in `top`. A board without anybody gets no
            // key in the answer.
            const [first] = page(call, type, 1, 1).top!;
            return first ? [[type, { first }]] : [];
          }),
        ),
      }),
    },
  },
} satisfies Feature;
