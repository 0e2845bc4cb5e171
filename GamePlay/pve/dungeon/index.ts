/*
 * Registers the dungeons with the rest of the game: their model, their screens, the data they
 * receive and the doors that lead to them. The resources door also describes its room in the hub,
 * whose lines and notice are worked out from sweeps and events when called.
 */
import { GOLD, PRAISE } from "#content/items";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { feature } from "../../feature";
import type { Line } from "../../shell/hub/rooms";
import { dungeonNames } from "./dungeonRules";
import { bonusAt, dropsAt } from "./eventsAt";
import { StageModel } from "./StageModel";
import { sweepsOf } from "./sweeps";

export const models = { StageModel };
export const views = () => import("./screens");

/**
 * Returns a function to be called later. Without a dungeon, the view chooses one itself.
 */
const open = (dungeon?: "gold" | "performance") => () => ShowView("dungeon", "DungeonView", { dungeon });
const prizes = { gold: GOLD, performance: PRAISE };

feature({
  models,
  views,
  data: { stageRes: "StageModel" },
  doors: {
    resources: {
      open: open(),
      room: {
        tab: "game",
        scene: "tex/hub/vault",
        frame: "gold",
        lines: () =>
          dungeonNames.map(
            (name): Line => ({
              icon: itemPicture(prizes[name]),
              text: `×${sweepsOf(name).uses}`,
              hot: !!bonusAt(name),
            }),
          ),
        now() {
          // An event that raises the pay goes before extra drops; with neither, there is no
          // notice.
          if (dungeonNames.some(bonusAt)) return I18N("丰产加成");
          return dungeonNames.some((name) => dropsAt(name).length) ? I18N("额外掉落") : undefined;
        },
      },
      redDot: {
        changeModels: ["StageModel", "RefreshModel", "BattleModel"],
        detectFuc: () => getModel("StageModel").getMainRed(),
      },
    },
    gold: { open: open("gold") },
    performance: { open: open("performance") },
  },
});
