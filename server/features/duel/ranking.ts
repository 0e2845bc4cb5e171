// What duelists hear of their places.
import type { Init, RankPage } from "#proto/gen/messages";
import { Rank_Type } from "../../../GamePlay/social/ranks/rankTypes";
import type { Call } from "../../Feature";
import { page } from "../rank";

export const [CITY, STREET] = [Rank_Type.rollMy, Rank_Type.rollCross];
const BEST = 3;

/** The player's own place in the city, and the best there. */
export function ranking(call: Call): Init<RankPage> {
  const { me, top } = page(call, CITY, 1, BEST);
  return { me, ranks: top };
}
/** 0 without one. */
export const placeOn = (call: Call, board: number): number => page(call, board, 1, 1).me?.rank ?? 0;
