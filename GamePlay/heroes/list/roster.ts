// Who stands in the list of heroes, and in which order.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { bestFirst } from "../bestFirst";
import { isOfCamp } from "../campTabs";
import { MAIN_GUN } from "../rules/mainGun";

/** After everybody and the camps. */
export const GUNS = 5;

/** Owned heroes: whoever can awake or take a star comes first, then those with news for the handbook, then the team. */
export function ownedInOrder(): number[] {
  return getModel("HeroesModel")
    .getSortHeroData()
    .sort(
      (a, b) =>
        b.canHangUp - a.canHangUp ||
        b.canLevelStar - a.canLevelStar ||
        b.showHandbook - a.showHandbook ||
        a.formationCode - b.formationCode ||
        bestFirst(a, b),
    )
    .map(({ id }) => id);
}

export interface Roster {
  /** Those who only wait to be hired, then the crew. */
  here: number[];
  /** Whoever lacks the fewest fragments comes first. */
  away: number[];
}
export function rosterOf(camp: number, owned: readonly number[]): Roster {
  const { chipIds, notHaveIds } = getModel("HeroesModel").getHeroesChips();
  const ofCamp = (ids: readonly number[]) => ids.filter((id) => isOfCamp(camp, id));
  const nearest = [...notHaveIds].sort(([, a, of], [, b, needed]) => b / needed - a / of);
  return {
    here: ofCamp([...chipIds.map(([id]) => id), ...owned]),
    away: ofCamp(nearest.map(([id]) => id)),
  };
}

export interface GunEntry {
  id: number;
  star: number;
  have: number;
  cost: number;
  canMerge: boolean;
  canUp: boolean;
}
export function gunEntry(id: number): GunEntry {
  const { cn } = tab.heroBase[id]!;
  const heroes = getModel("HeroesModel");
  const { star } = heroes.getGunDataById(id);
  const have = heroes.countChips(id);
  const top = heroes.HeroMaxStar;
  const cost = (star && tab.heroStar[Math.min(star, top - 1)]?.cost) || cn!;
  const enough = have >= cost;
  const canUp = enough && star > 0 && star < top;
  return { id, star, have, cost, canMerge: enough && !star, canUp };
}
/** Those that the player has, could make, or may already know of. */
export const shownGuns = (): GunEntry[] =>
  Object.values(tab.heroBase)
    .filter((row) => row!.type === MAIN_GUN && row!.is)
    .map((row) => gunEntry(row!.id))
    .filter(({ id, star, canMerge }) =>
      getModel("FormationModel").isShowGunInList({ config: tab.heroBase[id]!, lock: star, canMerge: Number(canMerge) }),
    );
/** What can be done comes first, then the player's own, then the best. */
export function gunsInOrder(): GunEntry[] {
  const first = (key: (gun: GunEntry) => boolean | number) => (a: GunEntry, b: GunEntry) =>
    Number(key(b)) - Number(key(a));
  const orders = [
    first(({ canMerge }) => canMerge),
    first(({ canUp }) => canUp),
    first(({ star }) => star > 0),
    first(({ id }) => tab.heroBase[id]!.qu),
    first(({ star }) => star),
  ];
  return shownGuns().sort((a, b) => orders.reduce((found, order) => found || order(a, b), 0));
}
