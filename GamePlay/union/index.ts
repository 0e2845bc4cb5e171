/*
 * Registers the guild's model, server, screens, data updates and tab, then the houses of its
 * village, all as a side effect of being imported. The ways in and the red dot checks are
 * functions, so they fetch their models when called and not while modules load. Houses without
 * `red` simply pass no check.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { enter } from "#net/ask";
import { MarketType } from "#shared/ConstUtils";
import { registerJumps } from "#shared/jumps";
import { enterShop } from "#uikit/enterShop";
import { showBoard } from "#uikit/readBoard";
import { feature } from "../feature";
import { toTab } from "../shell/tabs/toTab";
import { Rank_Type } from "../social/ranks/rankTypes";
import { GuildServer } from "./GuildServer";
import { openHall } from "./hall/openHall";
import { UnionModel } from "./UnionModel";
import { houseModels, openHouse } from "./village/houses";

export const models = { UnionModel };
export const servers = { GuildServer };
export const views = () => import("./screens");

feature({
  models,
  servers,
  views,
  data: {
    guild: ["UnionModel", "updateDataGuild", "updateDataGuild"],
    guildP: ["UnionModel", "setData", "updateDataPlayer"],
  },
  doors: {
    union: {
      open: toTab(6),
      redDot: { changeModels: houseModels, detectFuc: () => getModel("UnionModel").checkRedShowMain() },
    },
  },
});

openHouse("hall", { enter: () => openHall(), red: () => getModel("UnionModel").getRedReq() });
// Reads the list from its start without the `canJoin` filter, and hands the answer to the dialog
// as its data.
openHouse("guilds", {
  enter: () =>
    enter("GuildServer", "List", { index: 0, canJoin: false }, (list) =>
      ShowDialog("union", "UnionSearchDialog", list),
    ),
});
openHouse("ranks", { enter: () => showBoard(Rank_Type.union) });
openHouse("shop", {
  enter: () => enterShop(MarketType.Union),
  red: () => getModel("MarketModel").shopTabRed(MarketType.Union),
  models: ["MarketModel", "ItemModel"],
});
/** Whoever looks for something that is sold there goes straight to its shelf. */
registerJumps({
  // Only a numeric item is passed on; with anything else the shop opens without a chosen item.
  unionStore: (_row, item) => enterShop(MarketType.Union, typeof item === "number" ? item : undefined),
});
