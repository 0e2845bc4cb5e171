import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download, type View } from "#main/registry";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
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
    diamondShop: {
      open(_row, data) {
        const shown = ViewManager.Instance().getCurView();
        const wanted = { ...(data as ShopData) };
        if (shown?.className === "DiamondShopView") (shown as View<"DiamondShopView">).goTo(wanted);
        else ShowView("recharge", "DiamondShopView", wanted);
      },
    },
  },
});

ui_pre_download("recharge", "DiamondShopView");
