/*
 * Raises the lord and the heroes of the formation as far as their means go. Merging chips, stars
 * and awakening come first; then rounds of single growth steps run until nobody can take another.
 * Each step goes through grow, which other habits can call for one hero as well.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const heroes = () => getModel("HeroesModel");
/** The lord, and the heroes in the street. */
const rows = (): (number | null)[] => [null, ...getModel("FormationModel").getHeroArrayByFormationType()];

/**
 * Takes the one step that getGrowthStep names: a new stage, or as many levels as it says. Null
 * stands for the lord, who has requests of his own; a hero must stand in the formation, since
 * requests name him by his grid place.
 */
export function grow(who: number | null): void {
  const { kind, levels } = heroes().getGrowthStep(who);
  const gridId = who === null ? 0 : getModel("FormationModel").getPVEGridIdByHeroId(who)!;
  if (kind === "stage") ask("HeroesServer", who === null ? "LairdAdv" : "HeroAdv", { gridId });
  else if (who === null) ask("HeroesServer", "LairdUp", { count: levels });
  else ask("HeroesServer", "HeroUp", { count: levels, gridId });
}

/** Most tap every button that glows, from the top, until none does. Better players first help whoever has fallen behind. */
export default {
  door: "player",
  visit(well) {
    for (const [id] of heroes().getHeroesChips().chipIds) ask("HeroesServer", "Merge", { id });
    ask("HeroesServer", "HeroOneKeyUpStar", { auto: false });
    for (const { id } of Object.values(heroes().getHeroData()))
      while (heroes().checkUpHang(id)) ask("HeroesServer", "HeroAwaken", { id });
    const step = (who: number | null) => heroes().getGrowthStep(who);
    for (;;) {
      const able = rows().filter((who) => step(who).possible);
      if (!able.length) return;
      // Keeps only whoever has the lowest level: of levels 12, 9 and 15, just the 9 grows before
      // the next round compares again.
      if (well) able.sort((a, b) => step(a).level - step(b).level).splice(1);
      // Checked again for each, because the step before may have spent what this one needs.
      for (const who of able) if (step(who).possible) grow(who);
    }
  },
} satisfies Habit;
