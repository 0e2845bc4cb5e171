import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { FormationType } from "#shared/FormationUtils";
import { bestFirst } from "../../heroes/bestFirst";

export interface CampHero {
  id: number;
  level?: number;
  star?: number;
  stage?: number;
  skinId?: number;
}
const NO_SEAT = 9999;

/** Everybody of a camp who fights or could: the player's own by that formation, and those who come from elsewhere. */
export function campCrew(
  camp: number,
  others: readonly CampHero[],
  formation?: FormationType,
): { hero: CampHero; seated: boolean }[] {
  const heroes = getModel("HeroesModel");
  const own = formation === undefined ? [] : heroes.getSortHeroData(formation);
  const known = new Set(own.map(({ id }) => id));
  const more = others
    .filter(({ id }) => !known.has(id))
    .map(({ id, star = 0 }) => {
      const { qu: quality, lb1, lb2 } = tab.heroBase[id]!;
      return { id, star, quality, lb1, lb2, inFormation: 1 };
    });
  return [...own, ...more]
    .filter(({ lb2 }) => lb2 === camp)
    .sort((a, b) => a.inFormation - b.inFormation || bestFirst(a, b))
    .map(({ id, inFormation }) => ({
      hero: known.has(id) ? heroes.getDataById(id, formation)! : others.find((other) => other.id === id)!,
      seated: inFormation !== NO_SEAT,
    }));
}
