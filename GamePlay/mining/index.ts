/*
 * Registers the mine with the rest of the game: its model, its lazily loaded screens, the server
 * data that feeds the model, and two doors, one into the mine and one to the page of its card.
 */
import { MINING_DRILL } from "#content/items";
import { EnterView, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { itemPicture } from "#uikit/icons/itemLook";
import { feature } from "../feature";
import type { Line } from "../shell/hub/rooms";
import { MINE_CARD } from "../shop/cards/cardRules";
import { MineDigModel } from "./MineDigModel";

export const models = { MineDigModel };
export const views = () => import("./screens");

/**
 * Looked up at each call and not while the module loads, because feature is handed the model only
 * further down.
 */
const model = () => getModel("MineDigModel");
/** Drills, and who is home again or waits. */
function lines(): Line[] {
  // With 0 errands the second line is left out; with 2 it reads 2.
  const errands = model().checkMineEmployeeRed();
  return [
    { icon: itemPicture(MINING_DRILL), text: `${model().getDrillCount()}/${model().getDrillMaxCount()}` },
    ...(errands ? [{ icon: "tex/ui/item/shoe", text: String(errands) } as const] : []),
  ];
}

feature({
  models,
  views,
  data: { miningAdventure: ["MineDigModel", "setData", "updateData"] },
  doors: {
    miner: {
      open: () => EnterView("mineDig", "MineDigView"),
      room: { tab: "game", scene: "tex/hub/dig", frame: "brown", lines },
      redDot: {
        changeModels: ["MineDigModel", "ItemModel", "MonthModel", "BattleModel"],
        detectFuc: () => model().isShowRed,
      },
    },
    /** The page of its card. */
    minerCard: {
      open() {
        getModel("MonthModel").setSelectCardId(MINE_CARD);
        ShowView("activity", "ActivityWelfareView", { actId: 1 });
      },
    },
  },
});
