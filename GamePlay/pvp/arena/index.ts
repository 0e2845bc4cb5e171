import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { feature } from "../../feature";
import { ArenaModel } from "./ArenaModel";
import { ArenaServer } from "./ArenaServer";
import { arenaLines, enterArena, isOvertaken } from "./arenaDoor";

export const models = { ArenaModel };
export const servers = { ArenaServer };
export const views = () => import("./screens");

const arena = () => getModel("ArenaModel");

feature({
  models,
  servers,
  views,
  data: {
    arena: ["ArenaModel", "setData", "updateData"],
    peakArena: ["ArenaModel", "setPeakArena", "setPeakArena"],
  },
  doors: {
    arena: {
      open: enterArena,
      room: {
        tab: "game",
        scene: "tex/hub/arena",
        frame: "blue",
        lines: arenaLines,
        now: () => (isOvertaken() ? I18N("被超了") : arena().isPeakArenaOpen() ? I18N("巅峰场") : undefined),
      },
      redDot: { changeModels: ["ArenaModel", "BattleModel"], detectFuc: () => arena().getMainRed() },
    },
  },
});
