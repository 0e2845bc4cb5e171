import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { shownGuns } from "../../GamePlay/heroes/list/roster";
import type { Habit } from "./playing/Habit";

/** Makes every main gun that can be made, gives them their stars, and looks at what is new. */
export default {
  door: "player",
  glows: () => getModel("HeroesModel").getGunRed_Gun() || getModel("HeroesModel").formationPveNewGun,
  visit() {
    const heroes = getModel("HeroesModel");
    for (const { id, canMerge } of shownGuns()) if (canMerge) ask("HeroesServer", "GunMerge", { id });
    for (const { id } of heroes.getOwnerGun())
      while (heroes.getWearGunRed_Gun(id)) ask("HeroesServer", "GunUpStar", { id });
    heroes.formationPveNewGun = false;
  },
} satisfies Habit;
