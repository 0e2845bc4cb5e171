import type { Place } from "#engine/data";
import { box, list, piece, sprite } from "#engine/prefab";
import { itemCell } from "./cells";

/** Badges and dots reach over the corners of their cells. */
export const stripPad = 14;
export const stripGap = (size: number): number => Math.round(size * 0.15);

export const rewardStripKids = (size: number, plates = false) => ({
  items: list(
    { w: "fill", h: "fill", dir: "row", gap: stripGap(size), pad: stripPad },
    box(
      { w: size, h: size },
      {
        ...(plates && { _plate: sprite("tex/ui/host/plate", { w: 1.24 * size, h: 36, bottom: -24 }) }),
        item: itemCell({ w: size, h: size }),
      },
    ),
  ),
});
/** Items side by side, as wide as they need. Of more than fit, a piece of the next one says that there are more. */
export const rewardStrip = ({ size = 96, most = 5.4, ...o }: Place & { size?: number; most?: number } = {}) =>
  piece("RewardStrip", { h: size + 2 * stripPad, size, most, ...o } as Place, rewardStripKids(size));

/** Items that come by on the belt of a dialog: up to four, or a piece of the fifth. */
export const plates = (size = 100, most = 4) =>
  piece("RewardStrip", { top: 182 - size, h: size + 42, size, most } as Place, rewardStripKids(size, true));
