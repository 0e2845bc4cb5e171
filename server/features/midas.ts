// Old Pop pops gold: once a day for nothing, then for diamonds.
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { TalentType } from "#content/talents";
import { RET } from "#proto/RET";
import { S_itemShowType } from "../../GamePlay/shared/ConstUtils";
import { FOR_DIAMONDS, FREE, goldOf, MIDAS, priceOf, touchesADay } from "../../GamePlay/shop/midas/midasRules";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { credit, pay } from "./items";

/**
 * Gold is rolled and credited here, while counters in the player's record hold how many touches of
 * each kind the day has seen. A touch request is first held against the limit for its kind of
 * payment, then counted and, for diamonds, paid, and only then rolled. A video shares the same
 * rolling code but has its own counter. The free limit is copied from the table into the record,
 * and newDay refreshes it along with the counters.
 */
export const data = (): Keeps<"midas"> => ({
  midas: { freeTimesLimit: tab.reflashBuy[MIDAS]!.time_free, freeTimes: 0, adTimes: 0, diamondTimes: 0 },
});

/** A row of midasRandom. */
function luck(): number {
  // Each row takes its chance off the roll until it drops below zero. With chances of 60 and 40, a
  // roll of 75 leaves 15, then -25, so the second row is drawn. If the chances add up to less than
  // the roll, the first row is used.
  let left = 100 * Math.random();
  const rows = Object.entries(tab.midasRandom);
  return Number((rows.find(([, row]) => (left -= row!.chance) < 0) ?? rows[0]!)[0]);
}
function pop(call: Call, times: number): void {
  const least = goldOf(call.player.battle.stageId) ?? 0;
  for (let n = 0; n < times; n++) {
    const id = luck();
    // Each roll is rounded down by itself: 101 times 1.5 gives 151, so two such rolls give 302 and
    // not 303.
    const count = Math.floor(least * tab.midasRandom[id]!.random);
    credit(call, GOLD, count);
    call.show.push({ id: GOLD, count, showType: S_itemShowType.MidasTouch, ext: { id } });
  }
}
/** What a video pays with. */
export function popByVideo(call: Call): void {
  mustBeOpen(call, "midas");
  call.player.midas.adTimes++;
  pop(call, 1);
}

export default {
  newDay({ player: { midas } }) {
    const { time_free } = tab.reflashBuy[MIDAS]!;
    Object.assign(midas, { freeTimesLimit: time_free, freeTimes: 0, adTimes: 0, diamondTimes: 0 });
  },

  services: {
    Midas: {
      Touch(call, { costType, times }) {
        mustBeOpen(call, "midas");
        const { midas } = call.player;
        wholeCount(times);
        if (costType === FREE) {
          // A batch is taken whole or not at all: with a limit of 3 and 2 used, asking for 2 is
          // refused, not cut to 1.
          if (midas.freeTimes + times > midas.freeTimesLimit) throw new Refusal(RET.MidasTouchOverTimes);
          midas.freeTimes += times;
        } else if (costType === FOR_DIAMONDS) {
          const most = touchesADay(talentSum(call.player, TalentType.GoldTouches));
          if (midas.diamondTimes + times > most) throw new Refusal(RET.MidasTouchOverTimes);
          // The price is asked for while the record still shows the touches before this batch;
          // counting first would hand priceOf other numbers.
          pay(call, ...priceOf(midas, times));
          midas.diamondTimes += times;
        } else throw new Refusal(RET.Refused);
        pop(call, times);
      },
    },
  },
} satisfies Feature;
