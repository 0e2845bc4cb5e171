import type { Place } from "#engine/data";
import { list, piece, row } from "#engine/prefab";
import { itemCell } from "./cells";

/** Badges and dots reach over the corners of their cells. */
export const stripPad = 14;
export const stripGap = (size: number): number => Math.round(size * 0.15);

export const rewardStripKids = (size: number) => ({
  items: list(
    { w: "fill", h: "fill", dir: "row", gap: stripGap(size), pad: stripPad },
    row({ w: size, h: size }, { item: itemCell({ w: size, h: size }) }),
  ),
});
/** Items side by side, as wide as they need. Of more than fit, a piece of the next one says that there are more. */
export const rewardStrip = ({ size = 96, most = 5.4, ...o }: Place & { size?: number; most?: number } = {}) =>
  piece("RewardStrip", { h: size + 2 * stripPad, size, most, ...o } as Place, rewardStripKids(size));
