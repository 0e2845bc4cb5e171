// The leaderboards of the duels.
import { ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { RankPage } from "#proto/gen/messages";
import { introduce, PAGE } from "#uikit/readBoard";
import { Rank_Type } from "../../social/ranks/rankTypes";

/**
 * The city board is rollMy and the street board rollCross; use these two names, since the request
 * depends on them.
 */
export const [CITY, STREET] = [Rank_Type.rollMy, Rank_Type.rollCross] as const;

/** Its first page. */
export function readDuelBoard(type: number, told: () => void): void {
  const keep = ({ rank }: { rank?: Partial<RankPage> }) =>
    introduce(rank, (page) => {
      // Stored before told runs, because that callback may open the board's screen.
      getModel("RankModel").setRankData(type, page);
      told();
    });
  const first = { begin: 1, count: PAGE, type };
  // Only STREET goes to GetRank; any other type is sent to GetCrossRank.
  if (type === STREET) ask("DuelServer", "GetRank", first, keep);
  else ask("DuelServer", "GetCrossRank", first, keep);
}
export const showDuelBoard = (rankId: number = CITY): void =>
  readDuelBoard(
    rankId,
    lastDoor(() => ShowView("rollArena", "RollArenaRank", { rankId })),
  );
