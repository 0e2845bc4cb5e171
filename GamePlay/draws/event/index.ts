/*
 * Puts the star's draw into the game: importing this module registers its models, server, screens
 * and door, and has activity data passed on to LimitTimeDrawModel. The door asks that model afresh
 * each time, so it follows the data without being registered again.
 */
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { LimitTimeDrawModel } from "./LimitTimeDrawModel";
import { TimeLimitDrawServer } from "./TimeLimitDrawServer";
import { DrawShowModel } from "./trials/DrawShowModel";

export const models = { DrawShowModel, LimitTimeDrawModel };
export const servers = { TimeLimitDrawServer };
/**
 * Imported on demand, which keeps the screens out of the first load.
 */
export const views = () => import("./screens");

const OVER = "CHAT_TIPS_ACTSTATUS_3";
const model = () => getModel("LimitTimeDrawModel");

keepActivities({ timeLimitDraw: (all, isUpdate) => model().setData(all, isUpdate) });
feature({
  models,
  servers,
  views,
  doors: {
    recruit: {
      open: () => (model().checkMainBtnShow() ? ShowView("activity", "LimitTimeDrawView") : ShowTips(Lang(OVER))),
      entry: {
        opens: () => model().checkMainBtnShow(),
        side: "right",
        icon: () => model().getMainIconRes() ?? "tex/guest/entry",
        disc: "red",
        name: () => I18N("嘉宾"),
        // Without an opening it looks for id 0, and finding nothing gives no end.
        ends: () => getModel("ActivityModel").getOpenByOpenId(model().getOpenId() ?? 0)?.endT,
      },
    },
  },
});
