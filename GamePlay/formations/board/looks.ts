// What the board says about a team, as things stand now.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { FormationGrid } from "#proto/gen/messages";
import { type FormationType, FormationUtils } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { seatsOf } from "#shared/teams";
import { bestFirst } from "../../heroes/bestFirst";
import { shotOf } from "../guns/guns";
import type { SeatHero } from "./BoardSeat";
import type { GunLook } from "./BoardStage";

export const levelText = (level: number): string => format(I18N("等级 {0}"), level);
const artOf = (id: number): string => getModel("HeroesModel").getHeroArtByHeroId(id, 1)!.art;
/** The picture of a hero or gun on the team's cart. */
export const standing = (id: number): string => `tex/ui/formation/stand/${artOf(id)}`;

/** With the growth of the place. */
export function heroLook({ heroId: id, heroGridId }: FormationGrid): SeatHero {
  // Level and stage are read by the place's id, not the hero's, so a hero moved to another place
  // takes on the level shown there and the name for that stage.
  const heroes = getModel("HeroesModel");
  return grownLook(id, heroes.getGridLevelByGridId(heroGridId), heroes.getGridStageByGridId(heroGridId));
}
/**
 * For a level and stage that don't come from a place of the player's own. The id needs both an art
 * entry and a row in `tab.heroBase`; one without them throws.
 */
export const grownLook = (id: number, level: number, stage: number): SeatHero => ({
  id,
  art: artOf(id),
  name: HeroesUtils.nameOf(id, stage),
  level: levelText(level),
  camp: HeroesUtils.getHeroCampPath(id),
  job: HeroesUtils.getHeroJobPath(tab.heroBase[id]!.lb1),
});
export function gunLook(id: number, level = getModel("HeroesModel").getLairdData().level): GunLook | undefined {
  // Id 0 means no gun is set, so this leaves before the lookups by id.
  if (!id) return undefined;
  const shot = shotOf(id, getModel("HeroesModel").getGunDataById(id).star);
  return { id, art: artOf(id), shot, name: HeroesUtils.nameOf(id), level: levelText(level) };
}

/**
 * Must stay above every code in `posSort`, or heroes off the team would sort in among those on it.
 */
const NO_SEAT = 9999;
/** Everybody who is owned: the team of a type first, then by the lowest `rank`, then the best. */
export function heroesInOrder(type?: FormationType, rank: (heroId: number) => number = () => 0): number[] {
  const teams = type === undefined ? [] : (getModel("FormationModel").getDataByType(type) ?? []);
  // Seats count from 1 and `posSort` from 0, so seat 3 reads entry 2. A hero found in several
  // teams keeps the code of the last one.
  const codes = new Map(
    teams.flatMap(seatsOf).map(([seat, { heroId }]) => [heroId, FormationUtils.posSort[seat - 1]!] as const),
  );
  return Object.values(getModel("HeroesModel").getData().hero)
    .map(({ id, star }) => {
      const { qu: quality, lb1, lb2 } = tab.heroBase[id]!;
      // The rank is taken once per hero here, not at each comparison. Two heroes off the team both
      // have 9999, the difference is 0, and the rank decides.
      return { id, star, quality, lb1, lb2, seat: codes.get(id) ?? NO_SEAT, rank: rank(id) };
    })
    .sort((a, b) => a.seat - b.seat || a.rank - b.rank || bestFirst(a, b))
    .map(({ id }) => id);
}
