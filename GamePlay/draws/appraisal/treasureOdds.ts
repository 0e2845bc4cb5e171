import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { Page } from "../odds/DrawShowPercentDialog";
import type { Groups } from "../odds/showOdds";

/** What a try in the pool can bring the player now. */
export const treasureOdds = (pool: number): { groups: Groups; pages: [Page] } => ({
  groups: { name: (quality) => Lang(`TREAQU_${quality}`) },
  pages: [{ name: I18N("鉴宝预览"), odds: getModel("DrawTreasureModel").odds(pool) }],
});
