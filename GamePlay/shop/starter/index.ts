import { LUNCH } from "#content/items";
import { Setting } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { inStreet, street } from "#shared/guideNow";
import { itemPicture } from "#uikit/icons/itemLook";
import { TweenUtils } from "#uikit/TweenUtils";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { buttonOf } from "../../shell/unlocks/tellNews";
import { ActivityFirstRcgModel } from "./ActivityFirstRcgModel";
import { isSeen } from "./seen";

export const models = { ActivityFirstRcgModel };
export const views = () => import("./screens");

const model = () => getModel("ActivityFirstRcgModel");
keepActivities({ first: (runs) => void (runs.length && model().setData(runs)) });

/** Settings: the last stage without its button, and the last one on which the player is guided. */
const [BUTTON_FROM, GUIDED] = [9001, 9004];
const isOffered = (above: number): boolean =>
  !model().isOver() && getModel("BattleModel").getStageId() > Setting[above];
const show = (next?: () => void): void => ShowDialog("activity", "FirstRcgView", undefined, undefined, next);
/** ms of the street between a victory and the first offer. */
const BREATH = 2500;
/** From the middle of the street, so that everybody knows where it stays. */
function fly(): void {
  const place = buttonOf("firstRechargeGift");
  if (place) TweenUtils.flyEffect(place, itemPicture(LUNCH), place.toWorld(), { x: 0, y: 0 }, 1);
}

feature({
  models,
  views,
  doors: {
    firstRechargeGift: {
      open: () => show(),
      entry: {
        opens: () => isOffered(BUTTON_FROM),
        side: "right",
        icon: () => itemPicture(LUNCH),
        disc: "red",
        name: () => I18N("首充礼包"),
        says: () => (model().checkFirCanBuy() && !model().checkHasRced() ? I18N("午饭盒里有人！") : undefined),
      },
      redDot: { changeModels: ["ActivityFirstRcgModel"], detectFuc: () => model().checkCanGetRed() },
      // Once, and then when a day's gifts wait.
      board: {
        order: 10,
        when: ["login", "street"],
        sells: true,
        show(next) {
          const isFirst = !isSeen();
          const isNews = isFirst || model().checkCanGetRed();
          if (!isOffered(GUIDED) || model().getShowIngView() || !isNews) return next();
          const offer = () => {
            if (!inStreet()) return next();
            show(() => {
              if (isFirst) fly();
              next();
            });
          };
          // Whoever has just beaten their first boss sees that first.
          const hasJustWon = getModel("BattleModel").getStageId() === Setting[GUIDED] + 1;
          if (isFirst && hasJustWon) street()?.delayCall(BREATH, offer, 1, "first offer");
          else offer();
        },
      },
    },
  },
});
