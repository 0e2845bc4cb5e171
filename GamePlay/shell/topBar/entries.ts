// What most screens show in the top bar.
import { DIAMONDS, GOLD } from "#content/items";
import { SystemUtils } from "#shared/SystemUtils";
import { showDiamondShopDialog, showGoldTouch } from "#uikit/openPopups";
import type { TopEntryRecord } from "./record";

export const power: TopEntryRecord = { type: 1, id: "power" };
const isClosed = (feature: string): boolean => !SystemUtils.isOpen(feature);
/** With a plus from the day on which Old Pop pops some. */
export const gold: TopEntryRecord = {
  type: 3,
  id: GOLD,
  callBack: showGoldTouch,
  get hideAdd() {
    return isClosed("midas");
  },
};
/** With what the running stage has brought so far. */
export const goldAndGain: TopEntryRecord = {
  type: 2,
  id: GOLD,
  callBack: showGoldTouch,
  get hideAdd() {
    return isClosed("midas");
  },
};
/** With a plus from the day on which somebody sells them. */
export const diamonds: TopEntryRecord = {
  type: 3,
  id: DIAMONDS,
  callBack: () => showDiamondShopDialog(),
  get hideAdd() {
    return isClosed("diamondShop");
  },
};
