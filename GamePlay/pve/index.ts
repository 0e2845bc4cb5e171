import { feature } from "../feature";
import { AfkDialog } from "./AfkDialog";
import { AfkModel } from "./AfkModel";
import { AfkRewardDialog } from "./AfkRewardDialog";
import { doors } from "./doors";
import "./pieces";
import { TaskDialog } from "./TaskDialog";
import { TaskModel } from "./TaskModel";
import { TaskTipLayer } from "./TaskTipLayer";

export const models = { AfkModel, TaskModel };
export const views = { AfkDialog, AfkRewardDialog, TaskDialog, TaskTipLayer };

feature({
  models,
  views,
  data: {
    afk: ["AfkModel", "setData", "updateData"],
    day: ["TaskModel", "setDayData", "updateDayData"],
    achieve: ["TaskModel", "setAchieveData", "updateAchieveData"],
    major: ["TaskModel", "setMajorData", "updateMajorData"],
    cityAchieve: ["TaskModel", "setCityAchieveData", "updateCityAchieveData"],
  },
  doors,
});
