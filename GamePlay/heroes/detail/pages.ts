import { getModel } from "#main/ModelManager";
import { ownedInOrder } from "../list/roster";

/** Who can be turned to: the heroes of the list from which the player comes, or all who are owned; then the others. */
export function heroPages(useListData?: boolean): number[] {
  const heroes = getModel("HeroesModel");
  const { chipIds, notHaveIds } = heroes.getHeroesChips();
  const first = (useListData && heroes.getHeroListLayerData()) || ownedInOrder();
  return [...new Set([...first, ...[...chipIds, ...notHaveIds].map(([id]) => id)])];
}
