import { Const } from "#main/Const";
import { feature } from "../../feature";
import { BattleModel } from "./BattleModel";
import { BattleServer } from "./BattleServer";
import { installDebugTools } from "./debugTools";
import "./modes";

export const models = { BattleModel };

feature({ models, servers: { BattleServer }, data: { battle: ["BattleModel", "setData", "updateData"] } });
if (Const.DEBUG_DEVELOP) installDebugTools();
