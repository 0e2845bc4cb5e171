// What runs for a while: the events and the treats, each behind its button on the street.
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N, Lang } from "#main/text";
import { type Door, feature } from "../feature";
import { ActivityModel } from "./ActivityModel";
import { addPages, pageModels } from "./pages";
import { keepActivities } from "./parts";
import { ActivityNormalActModel } from "./tasks/ActivityNormalActModel";

export const models = { ActivityModel, ActivityNormalActModel };
/**
 * The text for opening a door whose list is empty.
 */
const OVER = "CHAT_TIPS_ACTSTATUS_3";
/**
 * What a caller may hand to a door; it goes on to the view as it is.
 */
type Asked = { actId?: number } | undefined;

export const views = () => import("./screens");

keepActivities({
  // The list and the flag go on unchanged, so the model alone decides how an update differs from a
  // full list.
  normal: (all, isUpdate) => getModel("ActivityNormalActModel").setData(all, isUpdate),
  // A new record replaces the one before; nothing is merged.
  addMiniProgram(record) {
    getModel("ActivityModel").ActAddMiniProgramData = record;
  },
});
addPages({
  1: {
    layer: "ExchangeActDialog",
    red: (run) => getModel("ActivityNormalActModel").checkSingleRedPoint(run),
    models: ["ActivityNormalActModel"],
  },
  17: {
    layer: "LimitRechargeLayer",
    red: (run) => getModel("ActivityNormalActModel").checkLimitRechargeRed(run),
    models: ["ActivityNormalActModel", "ItemModel"],
  },
});

/**
 * Looks the model up at each call, so this module holds no instance of its own.
 */
const activities = () => getModel("ActivityModel");
const eventsDoor: Door = {
  open(_, data) {
    // `hidden` takes away only the button. The door checks the list itself, so opening it with no
    // events gives a tip instead of an empty view.
    if (activities().getEvents().length) ShowView("activity", "NormalActView", data as Asked);
    else ShowTips(Lang(OVER));
  },
  entry: {
    side: "right",
    icon: () => "tex/ui/item/lantern",
    disc: "purple",
    // A function, so the text is looked up at each call rather than once at loading.
    name: () => I18N("活动"),
    hidden: () => !activities().getEvents().length,
  },
  redDot: {
    changeModels: pageModels,
    detectFuc: () => activities().getActivtyRed(),
    isShowNew: () => activities().getActivtyRedNewFlag(),
  },
};
/**
 * Built like the door for events, but list, view, dot and new flag are those of the treats.
 */
const treatsDoor: Door = {
  open(_, data) {
    if (activities().getTreats().length) ShowView("activity", "ActivityWelfareView", data as Asked);
    else ShowTips(Lang(OVER));
  },
  entry: {
    side: "right",
    icon: () => "tex/ui/item/cookie",
    disc: "gold",
    name: () => I18N("福利"),
    hidden: () => !activities().getTreats().length,
  },
  redDot: {
    changeModels: pageModels,
    detectFuc: () => activities().getFuLiRed(),
    isShowNew: () => activities().getFuliRedNewFlag(),
  },
};

// The methods in `data` are given by name, so they must match those of ActivityModel.
feature({
  models,
  views,
  data: { act: ["ActivityModel", "setData", "updateData"] },
  doors: { normalActivity: eventsDoor, welfareActivity: treatsDoor },
});

// Runs once, as this module loads.
ui_pre_download("activity", "NormalActView");
