/*
 * Registers the cards with the game: models, servers, screens, the activity page with its red dot,
 * and the street entry for the dividend card. The entry is there while the card can be seen and is
 * not yet taken. A successful activation sets a flag in MonthModel that keeps the entry in place
 * until its picture has flown to the welfare button; `fly` clears it.
 */
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { TweenUtils } from "#uikit/TweenUtils";
import { addPages } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { buttonOf } from "../../shell/unlocks/tellNews";
import { DIVIDEND, MonthState } from "./cardRules";
import { MonthModel } from "./MonthModel";
import { SubscribeServer } from "./SubscribeServer";

export const models = { MonthModel };
export const servers = { SubscribeServer };
export const views = () => import("./screens");

keepActivities({
  sub: (runs, isUpdate) => {
    // Updates and empty lists are passed over, so the runs that came first stay.
    if (!isUpdate && runs.length) getModel("MonthModel").setActData(runs);
  },
});
addPages({
  4: { layer: "ActMonthLayer", red: () => getModel("MonthModel").getMainRed(), models: ["MonthModel"] },
});
const model = () => getModel("MonthModel");
/**
 * Strictly greater: reaching the number in the card's condition is not enough.
 */
const canActivate = (): boolean =>
  tab.stage[getModel("BattleModel").getStageId()]!.ib > tab.monthCard[DIVIDEND]!.active![0]![1];
/** The dividend card can be seen, and nobody has taken it yet. */
const isWaiting = (): boolean =>
  getModel("BattleModel").getStageId() >= (tab.monthCard[DIVIDEND]!.stageVis ?? 0) &&
  model().getCardStateByID(DIVIDEND) === MonthState.No;
/** Once it is taken it flies to where it is kept. */
function fly(): void {
  // Both buttons are looked up before the flag is cleared, since the entry no longer has a reason
  // to stay after that. If either is missing nothing flies, but the flag is cleared all the same.
  const [from, to] = [buttonOf("dividendCard"), buttonOf("welfareActivity")];
  model().setDividendCardClaim();
  if (from && to) TweenUtils.flyEffect(to, "tex/cards/crate", to.toWorld(), from.toWorld(), 1);
}

feature({
  models,
  servers,
  views,
  data: { sub: ["MonthModel", "setData", "updateData"] },
  doors: {
    dividendCard: {
      open: () =>
        ShowDialog("activity", "ActDividenCardDialog", undefined, undefined, () => {
          // Closed without taking the card, the flag is unset and the entry remains as it was.
          if (model().getDividendCardClaim()) fly();
        }),
      entry: {
        // It stays until it has flown.
        opens: () => isWaiting() || model().getDividendCardClaim(),
        side: "right",
        icon: () => "tex/cards/crate",
        disc: "blue",
        name: () => I18N("分红"),
      },
      redDot: {
        changeModels: ["MonthModel", "BattleModel"],
        // The dot needs more than a visible card: it must also be possible to activate it now.
        detectFuc: () => isWaiting() && canActivate(),
      },
    },
  },
});

// Its picture stands on the street, too.
ui_pre_download("activity", "ActDividenCardDialog");
