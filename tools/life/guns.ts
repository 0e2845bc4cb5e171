import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { shownGuns } from "../../GamePlay/heroes/list/roster";
import type { Habit } from "./playing/Habit";

/** Makes every main gun that can be made, and gives stars to the one in use. */
export default {
  door: "player",
  glows: () => getModel("HeroesModel").getGunRed_Gun(),
  visit() {
    const heroes = getModel("HeroesModel");
    const { mainGunId } = heroes;
    for (const { id, canMerge } of shownGuns()) if (canMerge) ask("HeroesServer", "GunMerge", { id });
    while (heroes.getWearGunRed_Gun()) ask("HeroesServer", "GunUpStar", { id: mainGunId });
  },
} satisfies Habit;
