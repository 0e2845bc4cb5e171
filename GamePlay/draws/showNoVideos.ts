import type { Box } from "#engine/Sprite";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";

const CINEMA = 183;

/** Nobody needs it who has the card, or where there are no videos. */
export function showNoVideos(link: Box, ad: number): void {
  link.visible = getModel("AdvertiseModel").isOffered(ad) && !getModel("MonthModel").getBuyMonthCardCanFreeAd();
  link.onTap(() => SystemUtils.systemJump(CINEMA, undefined, true));
}
