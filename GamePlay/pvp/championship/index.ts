import { ui_pre_download } from "#main/registry";
import { registerJumps } from "#shared/jumps";
import { feature } from "../../feature";
import { door } from "./door";
import { tellNewBets } from "./news/tellNewBets";
import { RollWarModel } from "./RollWarModel";
import { WarRollServer } from "./WarRollServer";

export const models = { RollWarModel };
export const servers = { WarRollServer };
export const views = () => import("./screens");

feature({
  models,
  servers,
  views,
  data: { warRoll: "RollWarModel" },
  doors: { rollWar: door },
});
registerJumps({ newBets: tellNewBets });

ui_pre_download("rollWar", "RollWarMainView");
