import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

/** Whoever is free and good at it teaches; spare wood makes them wiser. */
export default {
  door: "camp",
  visit() {
    const model = getModel("CampModel");
    for (const { id } of model.getOpenCampList()) if (model.getCampRedById(id)) ask("ArmyServer", "Quick", { id });
    while (model.checkBonusCanUp()) ask("ArmyServer", "Upgrade", { count: 1 });
  },
} satisfies Habit;
