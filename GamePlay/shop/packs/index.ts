// Lunch packs: on a page of the events, on one of the treats, and in the shop.

import { LUNCH } from "#content/items";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { addPages, type Run } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { addShopTab, ShopPlace } from "../../shell/topBar/shopTabs";
import { ActivityCashGiftModel } from "./ActivityCashGiftModel";
import { PACKS } from "./packRules";

export const models = { ActivityCashGiftModel };
/**
 * Loaded when asked for, so the screens don't come with this module.
 */
export const views = () => import("./screens");

const model = () => getModel("ActivityCashGiftModel");
// Every answer about activities passes its lunch packs on to setData, with the word whether they
// are an update.
keepActivities({ cashGift: (all, isUpdate) => model().setData(all, isUpdate) });

/**
 * New packs come first: their "new" takes the place of the plain dot.
 */
const red = ({ openId }: Run) => (model().getNewCashGiftRedPoint(openId) ? "new" : model().getRedPoint(openId));
addPages({
  [PACKS.page]: { layer: "ActCashGiftDialog", red, models: ["ActivityCashGiftModel"] },
  [PACKS.daily]: { layer: "ActDailyBenefitsLayer", red, models: ["ActivityCashGiftModel"] },
});
addShopTab(ShopPlace.Packs, {
  layer: "ActDiamondShopGiftDialog",
  // A function, so the text is looked up when the tab is drawn and not while modules load.
  name: () => I18N("便当"),
  icon: () => itemPicture(LUNCH),
  // The same run that the dialog's refresh asks for; without one there would be nothing to fill it
  // with.
  isOpen: () => !!getModel("ActivityModel").getDiamondShopGiftData(),
  red: () => model().getDiamondShopRed(),
  models: ["ActivityCashGiftModel"],
});

feature({ models, views });
