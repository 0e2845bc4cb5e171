// What stands behind the main screen's tab of the chests: the chests and the draws.
import type { Picture } from "#content/pictures.gen";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import type { LayerTab } from "#uikit/TabLayers";

export interface SubTab extends LayerTab {
  /** Its row of systemOpen. */
  key: string;
  name: string;
  icon: Picture;
}

export const subTabs: readonly SubTab[] = [
  {
    key: "chest",
    name: "宝箱",
    icon: "tex/ui/icon/box",
    group: "boxView",
    layer: "BoxMainView",
    red: () => getModel("ChestModel").bottomBoxBtnRedTab(),
  },
  {
    key: "card",
    name: "招聘会",
    icon: "tex/ui/chests/jobs",
    group: "drawCardView",
    layer: "DrawCardDialog",
    red: () => getModel("DrawModel").showRedDot(),
  },
  {
    key: "treasureConfig",
    name: "寻宝",
    icon: "tex/ui/chests/wonders",
    group: "drawCardView",
    layer: "DrawTreasureDialog",
    red: () => getModel("DrawTreasureModel").showRedDot(),
  },
  {
    key: "weaponYCard",
    name: "座驾",
    icon: "tex/ui/chests/rides",
    group: "drawCardView",
    layer: "DrawBookView",
    red: () => getModel("DrawBookModel").showRedDot(),
  },
];

/** The server's switch for the draw of vehicles. */
const VEHICLES = 6;
/** Its row of systemOpen: without vehicles, treasures are drawn as soon as there are treasures. */
export const doorOf = ({ key }: SubTab): string =>
  key === "treasureConfig" && !SystemUtils.systemSwitch(VEHICLES) ? "treasure" : key;

/** Whether the player sees the tab, though it may still be locked. */
export function isThere(tab: SubTab): boolean {
  if (tab.key === "weaponYCard" && !SystemUtils.systemSwitch(VEHICLES)) return false;
  const [open, , row] = SystemUtils.checkSystemOpen(doorOf(tab));
  return open || !row || SystemUtils.isSeen(row);
}
