/*
 * Draws another player's first team into a prefab: one pass over `SEATS` fills or clears the
 * seats, then the gun gets its own corner. It keeps no state and hands back the occupied seats for
 * the caller to use.
 */
import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { textStyle } from "#engine/textStyles";
import { getModel } from "#main/ModelManager";
import type { OtherUserInfo } from "#proto/gen/messages";
import { SEATS } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { levelText } from "../../formations/board/looks";
import type { crewKids } from "./crewParts";

export type Seat = (typeof SEATS)[number];

/** Fills their window; seats that somebody has come back. `tapped`: on one of them. */
export function showCrew(
  ui: Names<typeof crewKids>,
  { formation, hero, grids, laird }: OtherUserInfo,
  tapped?: (seat: Seat, hero: number) => void,
): Seat[] {
  // Without a formation the grid is empty and the gun 0, so the seats are all cleared and the
  // result is an empty list.
  const { grid = {}, gunId = 0 } = formation?.team[0] ?? {};
  const heroes = getModel("HeroesModel");
  const artOf = (id: number, skin = 0) => heroes.getHeroArtByHeroId(id, 2, skin)!.art;
  for (const n of SEATS) {
    const place = grid[n];
    const seat = ui[`seat${n}`];
    if (!place?.heroId) {
      seat.show({});
      continue;
    }
    const id = place.heroId;
    // A seat whose grid has no entry counts as level 1, stage 0.
    const { level = 1, stage = 0 } = grids[place.heroGridId ?? 0] ?? {};
    const look = {
      id,
      art: artOf(id, hero[id]?.skinId),
      name: HeroesUtils.nameOf(id, stage),
      level: levelText(level),
      camp: HeroesUtils.getHeroCampPath(id),
      job: HeroesUtils.getHeroJobPath(tab.heroBase[id]!.lb1),
    };
    seat.show({ hero: look });
    if (tapped) seat.onTap(() => tapped(n, id));
  }
  // Gun id 0 means none: picture and card are hidden, and their texts stay untouched.
  ui.gun.visible = ui.gunCard.visible = !!gunId;
  if (gunId) {
    ui.gun.pic = `tex/ui/formation/stand/${artOf(gunId)}`;
    ui.gunName.text = HeroesUtils.nameOf(gunId);
    ui.gunName.color = textStyle(HeroesUtils.nameStyle(gunId)).fill;
    ui.gunLevel.text = levelText(laird?.level ?? 1);
  }
  return SEATS.filter((n) => grid[n]?.heroId);
}
