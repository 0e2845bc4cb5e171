/*
 * Spends the free draw and the tickets first, ten draws to a request, and claims the task prizes
 * afterwards, so that the count of draws includes those just made. Each loop runs until its red
 * dot goes out, so the model must follow every request.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { APPRAISALS, rooms } from "../../GamePlay/draws/appraisal/appraisalRules";
import type { Habit } from "./playing/Habit";

const draws = () => getModel("DrawTreasureModel");

/** Looks for treasures with every ticket there is, also in the rooms of the gallery. */
export default {
  door: "treasureConfig",
  glows: () => draws().showRedDot(),
  visit() {
    if (draws().isFree(APPRAISALS)) ask("DrawServer", "TreasureFree", { id: APPRAISALS });
    while (draws().showRedDot2()) ask("DrawServer", "Treasure", { id: APPRAISALS, count: 10 });
    for (const { id } of rooms())
      while (draws().showTreasureCollectRedById(id)) ask("DrawServer", "Treasure", { id, count: 10 });
    const { times = 0, takenIds = [] } = draws().getDataById(APPRAISALS);
    // With 30 draws made, a row that asks for 30 is due unless its id was taken before.
    const ids = Object.values(tab.treasureTask).flatMap((task) =>
      task!.times <= times && !takenIds.includes(task!.id) ? task!.id : [],
    );
    if (ids.length) ask("DrawServer", "TreasureTakeAwd", { id: APPRAISALS, ids });
  },
} satisfies Habit;
