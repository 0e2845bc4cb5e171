import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { AfkDialog } from "./AfkDialog";
import { AfkModel } from "./AfkModel";
import { AfkRewardDialog } from "./AfkRewardDialog";
import "./entries";
import "./pieces";
import { AfkServer, TaskServer } from "./servers";
import { TaskDialog } from "./TaskDialog";
import { TaskModel } from "./TaskModel";
import { TaskTipLayer } from "./TaskTipLayer";

const { models, servers, views } = register({
  models: { AfkModel, TaskModel },
  servers: { AfkServer, TaskServer },
  views: { AfkDialog, AfkRewardDialog, TaskDialog, TaskTipLayer },
});
type M = typeof models;
type S = typeof servers;
type V = typeof views;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
  interface Views extends V {}
}

keepData("afk", "AfkModel", "setData", "updateData");
keepData("day", "TaskModel", "setDayData", "updateDayData");
keepData("achieve", "TaskModel", "setAchieveData", "updateAchieveData");
keepData("major", "TaskModel", "setMajorData", "updateMajorData");
keepData("cityAchieve", "TaskModel", "setCityAchieveData", "updateCityAchieveData");
