import { getModel } from "#main/ModelManager";

/** Who can be turned to from a hero: all who are owned, or all who are not; whoever can take a star comes first. */
export function pagesAround(heroId: number): number[] {
  const heroes = getModel("HeroesModel");
  if (!heroes.ifHaveHero(heroId)) {
    const { chipIds, notHaveIds } = heroes.getHeroesChips();
    return [...chipIds, ...notHaveIds].map(([id]) => id);
  }
  return heroes
    .getSortHeroData()
    .sort(
      (a, b) =>
        b.canHangUp - a.canHangUp ||
        b.canLevelStar - a.canLevelStar ||
        b.showHandbook - a.showHandbook ||
        a.formationCode - b.formationCode ||
        b.quality - a.quality ||
        b.star - a.star ||
        a.lb2 - b.lb2 ||
        a.lb1 - b.lb1 ||
        a.id - b.id,
    )
    .map(({ id }) => id);
}
