/*
 * Sets the bosses to leave scraps, then raises the own items of the heroes in the formation, each
 * until its red dot goes out.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { nextStep } from "../../GamePlay/gear/exclusive/itemRules";
import { chapterOfTip } from "../../GamePlay/pve/bosses/bossRules";
import type { Habit } from "./playing/Habit";

const SCRAPS = 2;
const items = () => getModel("ExclusiveModel");

/** Bosses leave scraps in the jar from now on; whatever can be woken up or raised is. */
export default {
  door: "exclusive",
  glows: () => team().some((id) => items().red(id)),
  visit() {
    const street = getModel("MainBossModel");
    const chapter = chapterOfTip(SCRAPS)!;
    // The choice is sent only if it isn't made yet and its chapter is unlocked.
    if (street.tip.id !== SCRAPS && chapter <= street.getCurUnLockChapter())
      ask("MainBossServer", "SetAfk", { id: SCRAPS });
    for (const id of team())
      while (items().red(id)) {
        const { cost, debris } = nextStep(id, getModel("HeroesModel").getDataById(id)!)!;
        // Composes just the shortfall before the upgrade, which needs the full cost: with 7 of 20
        // held, 13 are made. With enough held, debris isn't touched.
        const missing = cost[1] - getModel("ItemModel").getCountByItemId(cost[0]);
        if (missing > 0) ask("ItemServer", "Compose", { id: debris!, num: missing });
        ask("HeroesServer", "HeroExclusive", { id });
      }
  },
} satisfies Habit;
/**
 * Stands below its users, which works because they call it only after the module has loaded.
 */
const team = () => getModel("FormationModel").getHeroArrayByFormationType();
