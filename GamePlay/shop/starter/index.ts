/*
 * Ties the Starter into the game: its model, its screens, the button at the side of the street,
 * the red dot, and the dialog that comes up by itself. The server's records enter through
 * `keepActivities`; `isOffered` then decides from the model and the stage. Button and dialog wait
 * for different stages.
 */
import { LUNCH } from "#content/items";
import { FIRST_PACK_ABOVE, GUIDED_UNTIL } from "#content/settings";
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
// An empty list is passed over, so the model keeps the record it had.
keepActivities({ first: (runs) => void (runs.length && model().setData(runs)) });

const isOffered = (above: typeof FIRST_PACK_ABOVE | typeof GUIDED_UNTIL): boolean =>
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
      // Wrapped, so that nothing the caller passes is taken for `next`.
      open: () => show(),
      entry: {
        opens: () => isOffered(FIRST_PACK_ABOVE),
        side: "right",
        icon: () => itemPicture(LUNCH),
        disc: "red",
        name: () => I18N("首充礼包"),
        // Calls out only until the purchase, and only up to a certain stage.
        says: () => (model().checkFirCanBuy() && !model().checkHasRced() ? I18N("午饭盒里有人！") : undefined),
      },
      redDot: { changeModels: ["ActivityFirstRcgModel"], detectFuc: () => model().checkCanGetRed() },
      // Once, and then when a day's gifts wait.
      board: {
        order: 10,
        when: ["login", "street"],
        sells: true,
        show(next) {
          // Must be read before the dialog opens, since opening marks it as seen; the callback
          // below still needs the old answer.
          const isFirst = !isSeen();
          const isNews = isFirst || model().checkCanGetRed();
          // With nothing to show, the turn passes on at once.
          if (!isOffered(GUIDED_UNTIL) || model().getShowIngView() || !isNews) return next();
          const offer = () => {
            // Asked when the offer is due, as the player may have left the street during the
            // pause.
            if (!inStreet()) return next();
            show(() => {
              if (isFirst) fly();
              next();
            });
          };
          // Whoever has just beaten their first boss sees that first.
          const hasJustWon = getModel("BattleModel").getStageId() === Setting[GUIDED_UNTIL] + 1;
          if (isFirst && hasJustWon) street()?.delayCall(BREATH, offer, 1, "first offer");
          else offer();
        },
      },
    },
  },
});
