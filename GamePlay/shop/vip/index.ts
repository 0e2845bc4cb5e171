/*
 * Adds the VIP tab to the diamond shop and a VIP door whose entry opens the shop on that tab.
 * Name, red dot and jump level are asked of UserModel through functions, so they are read when
 * needed and not once at load.
 */
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { showDiamondShopDialog } from "#uikit/openPopups";
import { feature } from "../../feature";
import { addShopTab, type ShopData, ShopPlace } from "../../shell/topBar/shopTabs";

/**
 * Imported on demand, so registering the tab doesn't load its screens.
 */
export const views = () => import("./screens");

addShopTab(ShopPlace.Vip, {
  layer: "DiamondShopView_Vip",
  name: () => I18N("贵宾"),
  icon: () => "tex/vip/tab",
  red: () => getModel("UserModel").getVipRed(),
  models: ["UserModel"],
});

feature({
  views,
  doors: {
    VIP: {
      open: (_row, data) => showDiamondShopDialog(ShopPlace.Vip, data as ShopData | undefined),
      entry: {
        side: "right",
        icon: () => "tex/vip/tab",
        disc: "purple",
        name: () => format(I18N("贵宾{0}"), getModel("UserModel").getViplevel()),
        hidden: () => !getModel("ActivityFirstRcgModel").isOver(),
        open: () => showDiamondShopDialog(ShopPlace.Vip, { jumpLevel: getModel("UserModel").getVipJumpLevel() }),
      },
      redDot: { changeModels: ["UserModel"], detectFuc: () => getModel("UserModel").getVipRed() },
    },
  },
});
