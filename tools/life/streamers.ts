import { LIVE_CARD } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ask } from "#net/ask";
import { isComplete, stepRow } from "../../GamePlay/streamers/rules/growth";
import type { Habit } from "./playing/Habit";

const model = () => getModel("VtuberModel");
const held = (item: number) => getModel("ItemModel").getItemNumById(item);
const MOST = 10;

/** All cards for the best that there are, and whatever nobody had planned. */
function shows(): void {
  const ids = model()
    .getMaxLiveEffectFormations()
    .flatMap(({ vtuber }) => vtuber?.id ?? []);
  for (let cards = held(LIVE_CARD); ids.length && cards > 0; cards -= MOST)
    ask("VtuberServer", "Live", { ids, time: Math.min(cards, MOST) });
  const surprises = [...(model()._baseData.speTrigger?.speTrigger ?? [])];
  for (const id of surprises) ask("VtuberServer", "RandomEventAward", { id });
}
/** Somebody who wrote gets an answer: the first end of the talk. */
function answer(id: number, awardId: number): void {
  const first = 10_001 + 100 * (tab.vtuberAward[awardId]!.re! - 1);
  const reId = Object.keys(tab.vtuberRe)
    .map(Number)
    .find((row) => row >= first && tab.vtuberRe[row]!.re[0] === 3)!;
  ask("VtuberServer", "ChatReward", { id, awardId, reId });
}
/** Gifts until they are gone, breakthroughs as soon as they can be paid. */
function care(id: number): void {
  if (model().getVtuberLevelReward(id)) ask("VtuberServer", "GetVtuberLevelGift", { id });
  const letter = model().getVtuberChatAwardId(id);
  if (letter) answer(id, letter);
  for (const itemId of tab.vtuber[id]!.gift) {
    const { item } = tab.vtuberGift[itemId]!;
    for (let count = held(item); count > 0; count = held(item)) {
      if (model().getVtuberIsBreak(id)) {
        const { cost } = stepRow(model().getVtuberNextBreakId(id)!);
        if (cost.some(([item, count]) => held(item) < count)) return;
        ask("VtuberServer", "Break", { id });
        continue;
      }
      if (isComplete(id, model().getVtuberById(id)!)) return;
      ask("VtuberServer", "SendGift", { id, itemId, num: Math.min(count, MOST) });
    }
  }
}

/** Whoever can join does, and goes on air with all the others. */
export default {
  door: "vtuber",
  visit() {
    for (const id of Object.keys(model().getUnlockVtubers()).map(Number))
      if (!model().getVtuberById(id)) ask("VtuberServer", "ActiveVtuber", { id });
    const due = model().getRewardVtuberIds();
    if (due.length) ask("VtuberServer", "GetDailyPrivilege", { ids: due });
    shows();
    for (const id of model().getMyVtuberIdList()) care(id);
  },
  news: () =>
    Object.values(model().getVtubers()).map(
      ({ id, level }) => `${Lang(tab.vtuber[id]!.name)} ${5 * Math.floor(level / 5) || 1}`,
    ),
} satisfies Habit;
