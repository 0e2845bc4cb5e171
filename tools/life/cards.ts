/*
 * Activates the free card when its notice is lit, then claims for all cards with a red dot in one
 * request. Activation goes first so that what the new card brings can be claimed on the same
 * visit.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { redDotOf } from "../../GamePlay/shell/redDots/notices";
import { DIVIDEND } from "../../GamePlay/shop/cards/cardRules";
import type { Habit } from "./playing/Habit";

const cards = () => getModel("MonthModel");

/** The one card that costs nothing, and what it brings every day. */
export default {
  door: "welfareActivity",
  glows: () => !!redDotOf("dividendCard") || cards().getMainRed(),
  visit() {
    if (redDotOf("dividendCard")) ask("SubscribeServer", "ActiveByCond", { cardId: DIVIDEND });
    const ids = Object.keys(tab.monthCard)
      .map(Number)
      .filter((id) => cards().getCardRedByID(id));
    if (ids.length) ask("SubscribeServer", "TakeRwd", { ids });
  },
} satisfies Habit;
