// What most screens show in the top bar.
import { DIAMONDS, GOLD } from "#content/items";
import { SystemUtils } from "#shared/SystemUtils";
import { showDiamondShopDialog } from "#uikit/openPopups";
import type { TopEntryRecord } from "./record";

export const power: TopEntryRecord = { type: 1, id: "power" };
export const gold: TopEntryRecord = { type: 1, id: GOLD };
/** With what the running stage has brought so far. */
export const goldAndGain: TopEntryRecord = { type: 2, id: GOLD };
/** With a plus from the day on which somebody sells them. */
export const diamonds: TopEntryRecord = {
  type: 3,
  id: DIAMONDS,
  callBack: () => showDiamondShopDialog(),
  get hideAdd() {
    return !SystemUtils.checkSystemOpen("diamondShop")[0];
  },
};
