/*
 * Registers the social part of the game: its models, servers, screens, data records and the doors
 * by which other parts open it. The imports without names run for their effect, as hire/pieces
 * makes its counter and cup known to prefabs while loading. Records arrive at the models through
 * the method names given as text under `data`, so renaming such a method means changing it there,
 * too. Hiring has no screen of its own here: its door opens FriendView on another page.
 */
import "./card/pieces";
import "./hire/pieces";
import "./ranks/pieces";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { showBoards } from "#uikit/readBoard";
import { feature } from "../feature";
import { BlackListModel } from "./blacklist/BlackListModel";
import { FriendModel } from "./friends/FriendModel";
import { FriendServer } from "./friends/FriendServer";
import { FriendType } from "./friends/friendTypes";
import { EmployModel } from "./hire/EmployModel";
import { EmployServer } from "./hire/EmployServer";
import { RankModel } from "./ranks/RankModel";
import { RankServer } from "./ranks/RankServer";
import { Rank_Tab } from "./ranks/rankTypes";

export const models = { BlackListModel, EmployModel, FriendModel, RankModel };
export const servers = { EmployServer, FriendServer, RankServer };
/**
 * The screens are imported only when this is called, not together with the models and servers.
 */
export const views = () => import("./screens");

feature({
  models,
  servers,
  views,
  data: {
    blacklist: ["BlackListModel", "setData", "updateData"],
    friend: ["FriendModel", "setData", "updateData"],
    employ: ["EmployModel", "setData", "updateData"],
  },
  doors: {
    friend: {
      open: () => ShowView("friend", "FriendView", {}),
      app: { order: 60, icon: "tex/ui/icon/friends", tile: "tex/ui/btn/sq/good", name: () => I18N("好友") },
      redDot: {
        changeModels: ["FriendModel", "EmployModel"],
        // EmployModel is listed beside FriendModel above, so news about helpers has the dot worked
        // out again as well.
        detectFuc: () => !!getModel("FriendModel").getMainRed(),
      },
    },
    hire: { open: () => ShowView("friend", "FriendView", { page: FriendType.HAOYOUTUIJIAN }) },
    rank: {
      open: showBoards,
      app: { order: 30, icon: "tex/ui/icon/rank", tile: "tex/ui/player/purple", name: () => I18N("排行榜") },
    },
  },
});

/** A picture a board. */
const boards = () => getModel("RankModel").getRankList(Rank_Tab.challenge);
// Given as a function, so the ranking is read when the pictures are wanted, not while this module
// loads.
ui_pre_download("container", "RankView", () => boards().map(({ picture }) => `tex/ranks/card/${picture}`));
ui_pre_download("friend", "FriendView");
