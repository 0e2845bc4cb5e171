import { getModel } from "#main/ModelManager";

/** Owned heroes; whoever can awake or take a star comes first. */
function owned(): number[] {
  return getModel("HeroesModel")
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

/** Who can be turned to: the heroes of the list from which the player comes, or all who are owned; then the others. */
export function heroPages(useListData?: boolean): number[] {
  const heroes = getModel("HeroesModel");
  const { chipIds, notHaveIds } = heroes.getHeroesChips();
  const first = (useListData && heroes.getHeroListLayerData()) || owned();
  return [...new Set([...first, ...[...chipIds, ...notHaveIds].map(([id]) => id)])];
}
