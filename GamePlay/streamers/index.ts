/*
 * Registers the streamers with the game: their model, their views, the live data that feeds the
 * model, and the doors that lead to the main view.
 */
import { EnterView, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { VtuberModel } from "./VtuberModel";
import "./textStyles";

export const models = { VtuberModel };
/**
 * Imported only when called, so the screens are not loaded along with this registration.
 */
export const views = () => import("./screens");

const [ROSTER, SHOWS] = [1, 2];

feature({
  models,
  views,
  data: { live: ["VtuberModel", "setBaseData", "updateData"] },
  doors: {
    vtuber: {
      open: () => EnterView("vtuber", "VtuberMainView", { jumpIndex: ROSTER }),
      room: {
        tab: "improve",
        scene: "tex/improve/studio",
        opens: () => ShowView("vtuber", "VtuberMainView", {}),
      },
      redDot: {
        changeModels: ["VtuberModel", "ItemModel", "BattleModel"],
        // Asked for the dot's state; changeModels names the models it depends on.
        detectFuc: () => getModel("VtuberModel").vtuberRedPoint,
      },
    },
    vtuberLive: { open: () => ShowView("vtuber", "VtuberMainView", { jumpIndex: SHOWS }) },
  },
});
