import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { askForPlace, duelLines, enterDuels } from "./duelDoor";
import { RollArenaModel } from "./RollArenaModel";

export const models = { RollArenaModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { duel: ["RollArenaModel", "setData", "updateData"] },
  doors: {
    rollArena: {
      open: enterDuels,
      room: { tab: "game", scene: "tex/hub/duel", frame: "blue", half: true, lines: duelLines, ask: askForPlace },
      redDot: {
        changeModels: ["RollArenaModel", "RefreshModel", "BattleModel"],
        detectFuc: () => getModel("RollArenaModel").getMainRed(),
      },
    },
  },
});
