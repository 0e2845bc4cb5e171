/*
 * Spends a visit on the draw event that is open, if its button shows. Finished tasks are handed in
 * first; then each theme of the event gets its round of buying, drawing and opening boxes, in that
 * order, so that bought tickets are drawn with and the points from drawing count for the boxes.
 * The helpers are functions because each request changes what the next check must see.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { fullBoxes, starOf, ticketPrice, ticketsLeft, ticketsOf } from "../../GamePlay/draws/event/eventRules";
import { eventTasks } from "../../GamePlay/draws/event/eventTasks";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import type { Habit } from "./playing/Habit";

const guest = () => getModel("LimitTimeDrawModel");
/**
 * Takes an item and a count, the shape in which ticket prices come.
 */
const held = ([item, count]: readonly [number, number]): boolean => getModel("ItemModel").getItemNumById(item) >= count;

/** Draws with every ticket while a star is here, and opens what the points have filled. Who plays well buys tickets, too. */
export default {
  door: "card",
  glows: () => guest().checkMainBtnShow(),
  visit(well) {
    const openId = guest().getOpenId();
    if (!openId || !guest().checkMainBtnShow()) return;
    const actId = guest().getActId(openId);
    for (const { row, state } of eventTasks(openId, actId))
      if (state === TaskStateType.Available) ask("TimeLimitDrawServer", "FinishTask", { openId, id: row.id });
    for (const themeId of tab.ssrMain[actId]!.themeId) {
      const { price1, price2 } = ticketsOf(actId, themeId);
      const left = () => ticketsLeft(themeId, guest().getActData(openId)!.hasBoughtTicketNum);
      // Tickets are bought in tens: with 25 left to buy and enough to pay, two rounds leave 5 and
      // the loop ends.
      while (well && left() >= 10 && held(ticketPrice(themeId, 10)))
        ask("TimeLimitDrawServer", "BuyCard", { openId, themeId, count: 10 });
      // Draws ten at once while the price for ten is held, and one by one with the rest, until not
      // even a single draw can be paid.
      while (held(price1)) ask("TimeLimitDrawServer", "DrawCard", { openId, themeId, isTen: held(price2) });
      const full = () => fullBoxes(themeId, guest().themeOf(openId, themeId) ?? {})[0];
      // Asks for the first full box again after each reward, and ends when none is full.
      for (let box = full(); box; box = full())
        ask("TimeLimitDrawServer", "TakeScoreReward", { openId, themeId, id: box.stage });
    }
  },
  news() {
    const openId = guest().getOpenId();
    if (!openId || !guest().checkMainBtnShow()) return [];
    return tab.ssrMain[guest().getActId(openId)]!.themeId.map((id) => `the guest ${tab.heroBase[starOf(id)]!.name}`);
  },
} satisfies Habit;
