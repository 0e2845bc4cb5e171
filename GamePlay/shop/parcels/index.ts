/*
 * Registers the parcels: their model, the server data that feeds it, the street button with its
 * countdown, and the turn on the board at login or in the street. Button and board both go through
 * open.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { feature } from "../../feature";
import { ActivityTiggerGiftModel } from "./ActivityTiggerGiftModel";

export const models = { ActivityTiggerGiftModel };
export const views = () => import("./screens");

const model = () => getModel("ActivityTiggerGiftModel");
const CLOCK = 1;

/** One that has come again begins to run out only now. */
function open(next?: () => void): void {
  // Mode 2 only looks: mode 1 would record the new parcels as shown, which the dialog does itself
  // when it reads its pages.
  const [first] = model().getSortTiggerId(2);
  if (first === undefined) return next?.();
  const show = () => ShowDialog("activity", "ActTiggerGiftDialog", undefined, undefined, next);
  if (!model().isWaiting(first)) return show();
  ask("DynamicServer", "Revive", { id: first }, () => {
    model().keepOpened(first);
    show();
  });
}

feature({
  models,
  views,
  data: { dynamic: ["ActivityTiggerGiftModel", "setData", "updateData"] },
  doors: {
    tiggerGift: {
      open: () => open(),
      entry: {
        opens: () => model().getTiggerBtnShow(),
        side: "right",
        icon: () => "tex/ui/icon/box",
        disc: "gold",
        name() {
          const end = model().getGiftIdMinTime();
          return end ? DateTool.timeTo(end, CLOCK) : I18N("惊喜包裹");
        },
        // The model's 0 stands for no end, and is passed on as undefined.
        ends: () => model().getGiftIdMinTime() || undefined,
      },
      // Each once.
      board: {
        order: 20,
        when: ["login", "street"],
        sells: true,
        show(next) {
          if (model().checkShowTiggerGift().isShow) open(next);
          else next();
        },
      },
    },
  },
});
