import { ShowDialog } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import { feature } from "../../feature";
import { MidasModel } from "./MidasModel";

export const models = { MidasModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { midas: "MidasModel" },
  doors: {
    midas: {
      // Explanations of gold lead here from within it.
      open: () => {
        if (!ViewManager.Instance().returnToDialog("MidasDialog")) ShowDialog("midas", "MidasDialog");
      },
    },
  },
});
