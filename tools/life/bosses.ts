/*
 * Fights one boss after another until a fight is not allowed or not won, then claims chapters and
 * the jar. The wins come first because the chapters due are worked out from the model after them.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

const MEDALS = 1;

/** Beats whoever can be beaten, claims the prizes, and takes home what lies in the jar. */
export default {
  door: "mainBoss",
  visit() {
    const street = getModel("MainBossModel");
    // The check of mayFight has to stand before the next boss is read, which is taken to exist.
    const wins = () =>
      street.mayFight &&
      sideFight(
        street.next!.zhanli,
        (begun) => ask("MainBossServer", "Begin", {}, begun),
        (report) => ask("MainBossServer", "End", report),
      );
    // The condition does the fighting, so the body stays empty.
    while (wins());
    const due = Object.keys(tab.mainBossChapter)
      .map(Number)
      .filter((id) => street.isDue(id));
    if (due.length) ask("MainBossServer", "TakeChapterReward", { ids: due });
    if (street.mustChoose) ask("MainBossServer", "SetAfk", { id: MEDALS });
    if (street.jar().tips) ask("MainBossServer", "TakeAfkReward", {});
  },
  news() {
    const boss = tab.mainBossChapter[getModel("MainBossModel").getCurUnLockChapter()];
    return boss ? [`${boss.name} washes up`] : [];
  },
} satisfies Habit;
