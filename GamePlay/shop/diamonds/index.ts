import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { feature } from "../../feature";
import { addShopTab, type ShopData, ShopPlace } from "../../shell/topBar/shopTabs";

export const views = () => import("./screens");

addShopTab(ShopPlace.Diamonds, {
  layer: "DiamondShopView_Diamond",
  name: () => I18N("钻石"),
  icon: () => "tex/ui/icon/diamond",
  red: () => getModel("MonthModel").getMonthMainRed(),
  models: ["MonthModel"],
});

feature({
  views,
  doors: {
    diamondShop: { open: (_row, data) => ShowView("recharge", "DiamondShopView", { ...(data as ShopData) }) },
  },
});

ui_pre_download("recharge", "DiamondShopView");
