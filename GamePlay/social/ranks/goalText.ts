import { tab } from "#content/tab";
import type { RankGoal } from "#content/tables/ranks/rankTask";
import { LangWithParam } from "#main/text";
import { setPowerNumberShow } from "#uikit/numbers";
import { Rank_Type } from "./rankTypes";

/** What somebody has to reach first. */
export const goalText = ({ list, need }: RankGoal): string =>
  LangWithParam(`RANK_GOAL_${list}`, [
    list === Rank_Type.battle ? (tab.stage[need]?.ib ?? 0) : setPowerNumberShow(need),
  ]);
