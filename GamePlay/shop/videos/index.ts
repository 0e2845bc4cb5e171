// Videos that pay, and the cinema in the shop that lists them. Where the server shows none, neither is there.
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { showDiamondShopDialog } from "#uikit/openPopups";
import { feature } from "../../feature";
import { addShopTab, ShopPlace } from "../../shell/topBar/shopTabs";
import { AdvertiseModel } from "./AdvertiseModel";

export const models = { AdvertiseModel };
export const views = () => import("./screens");

/** The server's switch for it. */
const CINEMA = 12;
addShopTab(ShopPlace.Videos, {
  layer: "DiamondShopView_Ad",
  name: () => I18N("影院"),
  icon: () => "tex/cinema/tab",
  isOpen: () => SystemUtils.systemSwitch(CINEMA) && SystemUtils.isOpen("advertiseStore"),
  red: () => getModel("UserModel").getWatchAdvInfoTimesRRed(),
  models: ["UserModel", "MonthModel"],
});

feature({
  models,
  views,
  doors: { advertiseStore: { open: () => showDiamondShopDialog(ShopPlace.Videos) } },
});
