/*
 * Registers Boss Street with the game: its model, its screens, which load on demand, and the entry
 * on the left that opens it.
 */
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { format, I18N } from "#main/text";
import { feature } from "../../feature";
import { MainBossModel } from "./MainBossModel";

export const models = { MainBossModel };
export const views = () => import("./screens");

const model = () => getModel("MainBossModel");

feature({
  models,
  views,
  data: { mainBoss: "MainBossModel" },
  doors: {
    mainBoss: {
      open: () => ShowView("mainBoss", "MainBossView"),
      entry: {
        side: "left",
        icon: () => "tex/ui/icon/boss",
        disc: "red",
        name: () => I18N("首领"),
        // A full jar is announced before a waiting boss, as there is room for one message; with
        // neither, the entry says nothing.
        says: () =>
          model().checkMainBossPieceFill()
            ? I18N("首领的小费满啦！")
            : model().checkLightEffShow()
              ? format(I18N("{0}在等您"), model().getCurChapterData().name)
              : undefined,
      },
      redDot: {
        changeModels: ["MainBossModel", "BattleModel"],
        detectFuc: () => model().getMainRedPoint(),
      },
    },
  },
});

ui_pre_download("mainBoss", "MainBossView");
