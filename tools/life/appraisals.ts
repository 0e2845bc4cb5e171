import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { APPRAISALS } from "../../GamePlay/draws/appraisal/appraisalRules";
import type { Habit } from "./playing/Habit";

const treasures = () => getModel("TreasureModel");
const isFound = (id: number): boolean => !!treasures().getTreasureInfo(id);

/** Looks for treasures with every ticket there is; gives them their stars, and shows them in the album. */
export default {
  door: "treasureConfig",
  glows: () => getModel("DrawTreasureModel").showRedDot() || treasures().treasureRedNum > 0,
  visit() {
    const draws = getModel("DrawTreasureModel");
    if (draws.isFree(APPRAISALS)) ask("DrawServer", "TreasureFree", { id: APPRAISALS });
    while (draws.showRedDot2()) ask("DrawServer", "Treasure", { id: APPRAISALS, count: 10 });
    for (const id of Object.keys(tab.treasure).map(Number)) {
      if (treasures().checkCanCompose(id)) ask("TreasureServer", "Merge", { id });
      while (isFound(id) && treasures().checkTreaCanStarUp(id)) ask("TreasureServer", "UpStar", { id });
      while (isFound(id) && treasures().hasNewStars(id)) ask("TreasureServer", "TakeAlbumExp", { id, count: 1 });
    }
    while (treasures().checkBookReward()) ask("TreasureServer", "TakeAlbumReward", { count: 1 });
  },
} satisfies Habit;
