// What the street tells and where it leads: boards, and the doors behind its tabs.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { AdShowModel } from "./boards/AdShowModel";
import { tellNews } from "./unlocks/tellNews";

export const models = { AdShowModel };
/**
 * A function, so the screens are loaded only when somebody calls it.
 */
export const views = () => import("./screens");

feature({
  models,
  views,
  doors: {
    adShow: {
      board: {
        order: 50,
        when: ["login"],
        show(next, leave) {
          const adShowData = getModel("AdShowModel").getAdShowData();
          // With nothing to show, the turn is passed on at once; otherwise the dialog is handed
          // both callbacks.
          if (!adShowData.length) return next();
          ShowDialog("activity", "AdShowDialog", { adShowData, callNextBack: leave }, undefined, next);
        },
      },
    },
    news: {
      board: {
        order: 100,
        when: ["login", "street"],
        show(next) {
          // `tellNews` gets `next` for itself; it is called here only on a falsy answer, so that
          // the turn isn't passed on twice.
          if (!tellNews(next)) next();
        },
      },
    },
  },
});
