/*
 * Hands the battle's model, server and data route to feature(), and loads the modes.
 */
import { feature } from "../../feature";
import { BattleModel } from "./BattleModel";
import { BattleServer } from "./BattleServer";
import "./modes";

export const models = { BattleModel };

feature({ models, servers: { BattleServer }, data: { battle: ["BattleModel", "setData", "updateData"] } });
