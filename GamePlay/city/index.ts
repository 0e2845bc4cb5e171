/*
 * Makes the city known to the game: its model, its screens, the server data it takes in and the
 * door that leads to it. The door's text lines and its red dot both ask the city model afresh when
 * they are called.
 */
import { BRICKS } from "#content/items";
import { EnterView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { itemPicture } from "#uikit/icons/itemLook";
import { feature } from "../feature";
import type { Line } from "../shell/hub/rooms";
import { CityBuildModel, Street_QiPao_Status } from "./CityBuildModel";
import { allStreets } from "./rules/streetRules";

export const models = { CityBuildModel };
export const views = () => import("./screens");

const model = () => getModel("CityBuildModel");
/** Fans, and the stores that can be emptied. */
function lines(): Line[] {
  // Only streets whose status is hasReward count. Three of them give a second line with "3"; with
  // none, that line is left out.
  const full = allStreets().filter((id) => model().getStreetQipaoStatus(id) === Street_QiPao_Status.hasReward).length;
  return [
    { icon: "tex/ui/icon/fans", text: String(model().peopleLv) },
    ...(full ? [{ icon: itemPicture(BRICKS), text: String(full) }] : []),
  ];
}

feature({
  models,
  views,
  data: { street: ["CityBuildModel", "setData", "updateData"] },
  doors: {
    street1: {
      open: () => EnterView("cityBuild", "CityBuildView", {}),
      room: { tab: "game", scene: "tex/hub/city", frame: "gold", lines },
      redDot: {
        changeModels: ["CityBuildModel", "ItemModel", "HeroesModel", "TaskModel", "BattleModel"],
        detectFuc: () => model().isShowRed,
      },
    },
  },
});
