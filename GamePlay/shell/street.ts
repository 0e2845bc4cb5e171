// What the street tells and where it leads: boards, and the doors behind its tabs.
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { AdShowModel } from "./boards/AdShowModel";
import { addBoard } from "./boards/boards";
import { tellNews } from "./unlocks/tellNews";

export const models = { AdShowModel };
export const views = () => import("./screens");

feature({ models, views });

addBoard("adShow", {
  order: 50,
  when: ["login"],
  show(next, leave) {
    const adShowData = getModel("AdShowModel").getAdShowData();
    if (adShowData.length) ShowDialog("activity", "AdShowDialog", { adShowData, callNextBack: leave }, undefined, next);
    else next();
  },
});
addBoard("news", {
  order: 100,
  when: ["login", "street"],
  show(next) {
    if (!tellNews(next)) next();
  },
});
