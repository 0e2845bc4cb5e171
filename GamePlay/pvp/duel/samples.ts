import type { Samples } from "#main/BaseView";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import { duelFight } from "./fightDuel";
import { leagueLook } from "./leagueLook";

/** Points before and now, and the place on the ladder. */
const ended = (before: number, now: number, places: [before: number, now: number]) => {
  const { result, sides, back } = sampleMatch(now > before, { points: now - before }, { points: before - now });
  const [left, right] = now > before ? [2, 1] : [0, 2];
  const rank = { before: places[0], now: places[1] };
  const league = { before: Math.min(now, before), now, at: leagueLook };
  return {
    result,
    match: { sides, score: [left, right] as const, rank, league },
    about: "双队切磋",
    rewards: [],
    back,
  };
};

export default {
  JWDuelBattleView: async () => duelFight(await sampleFight("DuelServer", "Begin", {})),
  "BattleWinDialog:duel": () => ended(1195, 1218, [262, 257]),
  "BattleFailDialog:duel": () => ended(1218, 1199, [257, 261]),
} satisfies Samples;
