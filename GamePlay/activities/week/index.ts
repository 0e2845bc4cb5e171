// The first week: a slice of pizza for each day on which the player comes by.
import { log } from "#engine/log";
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { feature } from "../../feature";
import { GameSdkManager } from "../../sdk/GameSdkManager";
import { ActivityStatus } from "../ActivityModel";
import { keepActivities } from "../parts";
import { ActivityLoginAwardModel, WEEK } from "./ActivityLoginAwardModel";
import { DAYS } from "./weekRules";

export const models = { ActivityLoginAwardModel };
export const views = () => import("./screens");

const OVER = "CHAT_TIPS_ACTSTATUS_3";
const model = () => getModel("ActivityLoginAwardModel");
/**
 * Two conditions must hold: the activity counts as open, and the fifth value of the icon data is
 * still below 7. Once it reaches 7 the entry closes, even while the activity itself runs on.
 */
const isOpen = (): boolean =>
  getModel("ActivityModel").getActivtyOpen(WEEK) === ActivityStatus.Open &&
  model().getLoginRewardIconShowTabData()[4] < DAYS;

/** The days of the week on which a platform's reminder is offered, once each. */
const REMINDERS = [1, 3, 6];
const ASKED = "1LoginRewardSubMsg";
/**
 * The mark is written before the platform is asked, so a refusal is only logged and not tried
 * again for that count of days. At login 3 the key ends in 3; days 1 and 6 have marks of their
 * own.
 */
function offerReminder(): void {
  const { login = 0 } = model().getData() ?? {};
  if (!REMINDERS.includes(login) || getLoaclDataWithUId(ASKED + login)) return;
  setLoaclDataWithUId(ASKED + login, true);
  GameSdkManager.Instance()
    .subscribeMessage("LoginReward")
    .catch((e) => log("no reminder of the gifts", e));
}

/** Below its picture: what to do, or how long until whoever is shown there can come. */
function caption(): string {
  const [, name, days, claimable] = model().getLoginRewardIconShowTabData();
  // A slice that can be taken, or a missing name, gives the general word for pizza; with nothing
  // to take and no day to wait, the name itself is shown.
  if (claimable || days < 1) return claimable || !name ? I18N("披萨") : Lang(name);
  // A wait of one day is shown as a countdown, a longer one as a number: 3 gives 3天.
  const left = DateTool.secondsTo(DateTool.getTime24());
  return days === 1 ? DateTool.getTiming(left) : format(I18N("{0}天"), days);
}

keepActivities({ login: (all) => model().setData(all) });
feature({
  models,
  views,
  doors: {
    loginAwardBtn: {
      open() {
        if (!isOpen()) return ShowTips(Lang(OVER));
        ShowView("activity", "SevenLoginView");
        offerReminder();
      },
      entry: {
        opens: isOpen,
        side: "right",
        icon: () => model().getLoginRewardIconShowTabData()[0],
        disc: "gold",
        name: caption,
        says: () => (model().getLoginRewardIconShowTabData()[3] ? I18N("刚出炉的一片！") : undefined),
      },
      redDot: {
        changeModels: ["ActivityLoginAwardModel"],
        // The same flag as for the words at the entry, so both agree.
        detectFuc: () => model().getLoginRewardIconShowTabData()[3],
      },
    },
  },
});

ui_pre_download("activity", "SevenLoginView");
