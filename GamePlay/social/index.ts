import "./card/pieces";
import "./ranks/pieces";
import { I18N } from "#main/text";
import { showBoards } from "#uikit/readBoard";
import { feature } from "../feature";
import { BlackListModel } from "./blacklist/BlackListModel";
import { RankModel } from "./ranks/RankModel";
import { RankServer } from "./ranks/RankServer";

export const models = { BlackListModel, RankModel };
export const servers = { RankServer };
export const views = () => import("./screens");

feature({
  models,
  servers,
  views,
  data: { blacklist: ["BlackListModel", "setData", "updateData"] },
  doors: {
    rank: {
      open: showBoards,
      app: { order: 30, icon: "tex/ui/icon/rank", tile: "tex/ui/player/purple", name: () => I18N("排行榜") },
    },
  },
});
