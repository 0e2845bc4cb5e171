/*
 * Registers the adventure with the rest of the game: its model, its screens, which are imported
 * only when asked for, the model methods that take the `rogue` data, and the door with its status
 * lines and red dot.
 */
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { feature } from "../feature";
import type { Line } from "../shell/hub/rooms";
import { ExplorationModel } from "./ExplorationModel";
import { enterAdventure, meetSeason } from "./enterAdventure";

export const models = { ExplorationModel };
export const views = () => import("./screens");

/**
 * Looked up at each call, because `feature` below registers the model only after this line has
 * run.
 */
const model = () => getModel("ExplorationModel");
/** How far the chapter is, and how long it lasts. */
function lines(): Line[] {
  const { chapter } = model();
  if (!chapter) return [];
  const { progress = 0 } = model().getData();
  // Is 0 once the chapter's time is up and undefined without a season; both show the fixed text
  // instead of a countdown.
  const left = model().getRawardTime();
  return [
    { text: format(I18N("第{0}/{1}关"), progress, chapter.num) },
    { icon: "tex/ui/icon/clock", text: left ? String(left) : Lang("ROGUE_TEXT_89") },
  ];
}

feature({
  models,
  views,
  data: { rogue: ["ExplorationModel", "setData", "updateData"] },
  doors: {
    rogue: {
      open: enterAdventure,
      room: { tab: "game", scene: "tex/hub/adventure", frame: "gold", lines, ask: () => meetSeason() },
      redDot: {
        changeModels: ["ExplorationModel", "ItemModel", "BattleModel"],
        detectFuc: () => model().getMainRed(),
      },
    },
  },
});
