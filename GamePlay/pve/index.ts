/*
 * Registers this folder's models, screens and doors as one feature. Each row of `data` ties a kind
 * of server data to a model and two of its methods.
 */
import { ui_pre_download } from "#main/registry";
import { feature } from "../feature";
import { AfkModel } from "./AfkModel";
import { doors } from "./doors";
import "./pieces";
import { TaskModel } from "./TaskModel";

export const models = { AfkModel, TaskModel };
/**
 * The import runs when this is called, not when the module loads.
 */
export const views = () => import("./screens");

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

ui_pre_download("afkDialog", "AfkDialog");
