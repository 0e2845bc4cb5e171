/*
 * Plays through the mine in one visit: digging, crates, errands and research, then the score
 * reward. Digging runs until the drills are gone or nothing can be reached; the other parts go
 * once through what the model lists and send a request where one is possible. All share the mine's
 * model, which the answers are expected to have brought up to date before the next step reads it.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { nextPrice, opensOf } from "../../GamePlay/mining/dig/boxRules";
import { Digging } from "../../GamePlay/mining/dig/Digging";
import { DigMode, refusal } from "../../GamePlay/mining/dig/shaft";
import { findNearstTreasure } from "../../GamePlay/mining/dig/wayTo";
import { ErrandState, errandRow, errandState, pickParty } from "../../GamePlay/mining/errands/errandRules";
import { HEARD_OF } from "../../GamePlay/mining/science/MineScienceModel";
import type { Habit } from "./playing/Habit";

const model = () => getModel("MineDigModel");

/** All drills go where something glints; bombs and lasers whenever there is one. */
function dig(): void {
  const digging = new Digging(() => {});
  const drills = () => model().getDrillCount() + model().getGoldDrillCount();
  // Bombs and lasers are used within this loop, so they too need a drill to be left.
  while (drills()) {
    const { mine, light, events } = digging;
    // Cells are numbered row by row, six to a row: row 4, column 3 is 27, and 27 leads back to row
    // 4 and column 3. An event is met once any of its cells is lit.
    for (const event of events.filter(({ cells }) => cells.some(({ row, column }) => light.lit.has(6 * row + column))))
      digging.meet(event, () => {});
    const [next] = findNearstTreasure(mine, light, digging.events);
    // Without a target, or with one that the drill can't dig, nothing would change any more, so
    // digging ends here.
    if (!next || refusal(mine, DigMode.Drill, next, light)) return;
    // A lit place for a bomb, more than 3 rows beyond lowestY: with lowestY at 10, from row 14 on.
    // The laser uses the same place when there is no bomb.
    const free = [...light.lit]
      .map((key) => ({ row: Math.floor(key / 6), column: key % 6 }))
      .find((place) => !refusal(mine, DigMode.Bomb, place, light) && place.row > mine.lowestY + 3);
    if (free && model().getBombCount()) digging.dig(DigMode.Bomb, free, () => {});
    else if (free && model().getLaserCount()) digging.dig(DigMode.Laser, free, () => {});
    else digging.dig(DigMode.Drill, next, () => {});
  }
}
function errands(): void {
  const now = getModel("UserModel").getServerTime();
  for (const task of model().getTaskList()) {
    const taskId = task.Id!;
    const state = errandState(task, now);
    // A finished errand is handed in and left; only waiting ones get a party, and none sets out
    // when pickParty finds nobody.
    if (state === ErrandState.Done)
      ask("MiningAdventureServer", "FinishTask", { taskId }, () => model().setFinishedTask(taskId));
    if (state !== ErrandState.Waiting) continue;
    const heroIds = pickParty(errandRow(task), model().getDigHeros(task)).map(({ hero }) => hero.id);
    if (heroIds.length) ask("MiningAdventureServer", "AcceptTask", { taskId, heroIds });
  }
}
/** The free crate, and no other. */
function crates(): void {
  for (const box of model().getBoxes()) {
    const boxId = box.id!;
    // Opens the crate while that costs nothing, then closes it in any case, which gives up the
    // openings that have a price.
    if (nextPrice(opensOf(box)) === 0) ask("MiningAdventureServer", "OpenBox", { boxId, isEnd: false });
    ask("MiningAdventureServer", "OpenBox", { boxId, isEnd: true }, () => model().setFinishedBlindBox(boxId));
  }
}
function research(): void {
  ask("MiningAdventureServer", "RefreshScience", {});
  if (model().checkShowUpScienceSuccess()) setLoaclDataWithUId(HEARD_OF, model().getResearchEndTime());
  const groups = Object.keys(model().getScienceGropCfg()).map(Number);
  const next = groups.filter((group) => model().canResearch(group));
  // Who plays well takes what makes heroes stronger.
  const stronger = next.find((group) => model().scienceAt(group).sP ?? group > 102);
  // A group counts as stronger by its sP, or, where it has none, by a number above 102: 103 does,
  // 102 doesn't. Failing that, the first group that can be researched is taken.
  const scGroupId = stronger ?? next[0];
  if (scGroupId) ask("MiningAdventureServer", "UpgradeScience", { scGroupId });
}

/** Digs, asks around, and has something on the fire all the time. */
export default {
  door: "miner",
  visit() {
    if (model().firstInView()) {
      ask("MiningAdventureServer", "GetInitItem", {});
    }
    dig();
    crates();
    errands();
    research();
    // The reward is asked for in the answer to the first request, so the score is added before it
    // is taken.
    if (model().checkCreditsRed())
      ask("MiningAdventureServer", "AddScoreReward", {}, () =>
        ask("MiningAdventureServer", "GetScoreReward", { idx: 0 }),
      );
  },
} satisfies Habit;
