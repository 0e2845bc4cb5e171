// Heroes and main guns by their faces.

import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { stageColors } from "../../heroes/rules/awakening";
import { MAIN_GUN } from "../../heroes/rules/mainGun";
import type { FaceLook } from "../pieces/cells";
import type { IconData } from "./IconData";

/** The face of a hero, main gun or enemy by its art. */
export const facePath = (art: number | undefined): string =>
  `tex/ui/heroIcon/${tab.heroArt[art ?? 0]?.art ?? "missing"}`;
/**
 * A skin without a row or without art falls back to the hero's own art, and a hero without art
 * ends at the "missing" picture.
 */
export const heroFacePath = (hero: number, skin = 0): string =>
  facePath(tab.skin[skin]?.heroArt ?? tab.heroBase[hero]?.art);

/** What can be done with the hero now. */
const wordOf = ({ isChips, showHang, showUpStar }: IconData): string | undefined =>
  isChips ? I18N("可合成") : showHang ? I18N("可开挂") : showUpStar ? I18N("可升星") : undefined;

/**
 * Stages count from 1 and `stageColors` from 0, hence the `- 1`. The colour loses its "#" and is
 * read as hexadecimal: "#f83cff" becomes 0xf83cff. Stage 0 gives no colour.
 */
function awakeningOf({ itemId, hangCode, otherPlayer }: IconData): number | undefined {
  if (!hangCode) return undefined;
  const heroes = getModel("HeroesModel");
  const stage = otherPlayer ? heroes.getOtherHeroHangStage(itemId, hangCode) : heroes.getHeroHangStage(itemId);
  return stage ? Number.parseInt(stageColors[stage - 1]!.slice(1), 16) : undefined;
}

export function faceLook(data: IconData): FaceLook {
  const { itemId, skinId, hideLevel, level, star, count, darkF } = data;
  const row = tab.heroBase[itemId];
  const own = {
    face: heroFacePath(itemId, skinId),
    quality: row?.qu ?? 1,
    level: hideLevel ? undefined : level,
    tag: wordOf(data),
    dark: darkF,
  };
  // Main guns and ids without a row in heroBase stop here, so the lines below can rely on `row`.
  if (!row || row.type === MAIN_GUN) return own;
  // Without `star` the count is taken for the stars, so `count: 7` shows seven; a `star` of 0
  // stays 0.
  return {
    ...own,
    stars: star ?? count,
    camp: HeroesUtils.getHeroCampPath(itemId),
    job: HeroesUtils.getHeroJobPath(row.lb1),
    awake: awakeningOf(data),
  };
}
