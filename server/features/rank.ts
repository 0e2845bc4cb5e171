// Leaderboards: where players stand among each other and the company.
import { tab } from "#content/tab";
import type { RankGoal } from "#content/tables/ranks/rankTask";
import type { Init, RankPage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { CAMP_TOWERS, firstOf, TOWER_MAIN } from "../../GamePlay/pve/tower/towerRules";
import { Rank_Type } from "../../GamePlay/social/ranks/rankTypes";
import { companion, company, peopleOf } from "../company/company";
import { type Call, everybody, type Feature, Refusal, sharedMap } from "../Feature";
import { wholeCount } from "../limits";
import type { Player } from "../player";
import { orderOf } from "./arena/city";
import { entry, type Placed, standing } from "./arena/street";
import { duelists } from "./duel/standing";
import { take } from "./items";
import { floorsOf } from "./tower";
import { racers } from "./warRoll/state";

const sum = (values: readonly number[]): number => values.reduce((all, value) => all + value, 0);
/** The last floor that was passed. */
const inTower =
  (towerId: number) =>
  (player: Player): number => {
    const floors = floorsOf(player, towerId);
    return floors && firstOf(towerId) + floors - 1;
  };
/** What counts on a board, of anybody. */
const scores: { [type: number]: (player: Player) => number } = {
  [Rank_Type.battle]: ({ battle }) => battle.stageId,
  [Rank_Type.tower]: inTower(TOWER_MAIN),
  [Rank_Type.power]: ({ user }) => user.power,
  [Rank_Type.handbook]: ({ heroPowers }) => sum(Object.values(heroPowers.powers)),
  [Rank_Type.treasur]: ({ Treasures }) => sum(Object.values(Treasures.treasure).map(({ star }) => star)),
  ...Object.fromEntries(CAMP_TOWERS.map((id) => [Rank_Type.campTower1 + id - 1, inTower(id)])),
};
/** Players and the company, the best first; of equals the stronger one. */
function placed(call: Call, type: number): readonly Placed[] {
  if (type === Rank_Type.arena) return standing(call);
  if (type === Rank_Type.rollMy || type === Rank_Type.rollCross) return duelists(call, type === Rank_Type.rollCross);
  if (type === Rank_Type.topArena) return peopleOf(call, orderOf(call)).map((player) => ({ player, score: 0 }));
  if (type === Rank_Type.rollWar) return racers(call);
  const scoreOf = scores[type];
  if (!scoreOf) return [];
  return [...everybody(call).map(({ player }) => player), ...company()]
    .map((player) => ({ player, score: scoreOf(player) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || b.player.user.power - a.player.user.power);
}

const placeOn = (call: Call, all: readonly Placed[]): number =>
  all.findIndex(({ player }) => player.user.id === call.id);

const BEST = 3;
/** More than anybody reads at once. */
const MOST = 100;
export function page(call: Call, type: number, begin: number, count: number): Init<RankPage> {
  if (wholeCount(count) > MOST) throw new Refusal(RET.Refused);
  const all = placed(call, type);
  const own = placeOn(call, all);
  const from = wholeCount(begin) - 1;
  const entries = all.slice(from, from + count).map((one, i) => entry(one, from + i));
  const top = entries.filter(({ rank }) => rank! <= BEST);
  return { top, ranks: entries.slice(top.length), me: own < 0 ? undefined : entry(all[own]!, own) };
}

// ---- who gets somewhere first treats everybody
/** The id is 0 after the player has gone: what they treat everybody to stays, until somebody else is there. */
const firsts = sharedMap<{ id: number; time: number }>("boardFirsts");
/** Goals that the company has reached before anybody came. */
const isOld = ({ list, need }: RankGoal): boolean => company().some((player) => scores[list]!(player) >= need);
const goals = (): RankGoal[] => Object.values(tab.rankTask).map((row) => row!);

function firstOn(call: Call, goal: RankGoal): { player: Player | undefined; time: number } | undefined {
  if (isOld(goal)) {
    const best = placed(call, goal.list).find(({ player }) => companion(player.user.id))!;
    return { player: best.player, time: call.openTime };
  }
  const known = firsts(call).get(goal.id);
  return known && { player: call.for(known.id)?.player, time: known.time };
}
export const own = () => ({ treatsTaken: [] as number[] });

export default {
  changed(call) {
    for (const goal of goals())
      if (scores[goal.list]!(call.player) >= goal.need && !firsts(call).get(goal.id)?.id)
        firsts(call).set(goal.id, { id: call.id, time: call.now });
  },
  deleted(call) {
    for (const goal of goals()) {
      const first = firsts(call).get(goal.id);
      if (first?.id === call.id) first.id = 0;
    }
  },

  services: {
    Rank: {
      GetRank: (call, { type = 0, begin, count }) => ({ rank: page(call, type, begin, count) }),
      GetSelfRank: (call, { type = [] }) => ({
        rank: type.map((board) => 1 + placeOn(call, placed(call, board))),
      }),
      GetFirstReward: (call, { type }) => ({
        firstPlayer: goals().flatMap((goal) => {
          const first = goal.list === type ? firstOn(call, goal) : undefined;
          if (!first) return [];
          const { user, avatarInfo } = first.player ?? {};
          const hasTaken = call.own.treatsTaken.includes(goal.id);
          return [{ id: goal.id, hasTaken, name: user?.name, avatarInfo, upTime: first.time }];
        }),
      }),
      TakeReward(call, { ids = [] }) {
        take(call, call.own.treatsTaken, ids, (id) => {
          const goal = tab.rankTask[id];
          return goal && firstOn(call, goal) ? goal.reward : undefined;
        });
      },
      /** Who is the first on each of these. */
      Enter: (call, { types = [] }) => ({
        firsts: Object.fromEntries(
          types.flatMap((type) => {
            const [best] = placed(call, type);
            return best ? [[type, { first: entry(best, 0) }]] : [];
          }),
        ),
      }),
    },
  },
} satisfies Feature;
