import "./textStyles";
import { registerKinds } from "#engine/build";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { MarketType } from "#shared/ConstUtils";
import type { Jump } from "#shared/jumps";
import { enterShop } from "#uikit/enterShop";
import { feature } from "../feature";
import { GoodsCard } from "./GoodsCard";
import { MarketModel } from "./MarketModel";
import { MarketServer } from "./MarketServer";

const pieces = { GoodsCard };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);

export const models = { MarketModel };
export const servers = { MarketServer };
export const views = () => import("./screens");

/** Jumps may say which item is wanted. */
const to =
  (shop: MarketType): Jump =>
  (_row, item) =>
    enterShop(shop, typeof item === "number" ? item : undefined);

feature({
  models,
  servers,
  views,
  data: { market: ["MarketModel", "setData", "updateData"] },
  doors: {
    // All of them, from the phone.
    shop: {
      open: to(MarketType.Common),
      app: { order: 25, icon: "tex/ui/icon/shop", tile: "tex/ui/btn/sq/good", name: () => I18N("商店") },
      redDot: { changeModels: ["MarketModel", "ItemModel"], detectFuc: () => getModel("MarketModel").shopRed() },
    },
    arenaStore: { open: to(MarketType.Arena) },
    rogueShop: { open: to(MarketType.Rogue) },
    rollStore: { open: to(MarketType.RollWar) },
  },
});

ui_pre_download("container", "ShopView");
