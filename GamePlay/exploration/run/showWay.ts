/*
 * Draws a chapter's progress bar with a prize at the end of each story, and answers taps on the
 * prizes. Progress, story ends and prize states come from the model; a tap asks for the state
 * again, so it acts on what holds then and not on what was drawn.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { ExplorationRState } from "../models/RunRecord";
import type { way } from "../parts";

/** Where the prizes stand on the bar. */
const STOPS = [0.28, 0.63, 0.98] as const;

/** Each story fills its own part of the bar, however many stages it has. */
function partDone(ends: readonly number[], done: number): number {
  // If the ends were 4, 8 and 12, 6 stages done would fall in the second part: 0.28 + 0.35 * 2 / 4
  // = 0.455. Progress equal to an end already belongs to the next part, and from the last end on
  // the bar is full.
  const next = ends.findIndex((end) => done < end);
  if (next < 0) return 1;
  const [from, since] = [STOPS[next - 1] ?? 0, ends[next - 1] ?? 0];
  return from + ((STOPS[next]! - from) * (done - since)) / (ends[next]! - since);
}

export function showWay(ui: Ui<ReturnType<typeof way>>): void {
  const model = getModel("ExplorationModel");
  const { maxProgress = 0 } = model.getData();
  const { chapter } = model;
  if (!chapter) return;
  const ends = model.getProgressRewardNums();
  ui.far.show(partDone(ends, maxProgress), 1, "");
  ui.best.text = format(I18N("最远{0}/{1}"), maxProgress, chapter.num);
  ui.ends.show(
    chapter.story,
    (cell, story, i) => {
      const [itemId, count] = tab.rogueStory[story]!.schedule;
      // The model counts prizes from 1, the list from 0.
      const state = model.getProgressRewardState(i + 1);
      const look = IconUtils.itemLook({ itemId, count });
      const states = { [ExplorationRState.Available]: "claim", [ExplorationRState.Received]: "taken" } as const;
      cell.item.show({ ...look, count: "", state: states[state as 1 | 2], claim: I18N("领取") });
      cell.at.text = ends[i]!;
    },
    {
      item(story, i) {
        const [itemId, count] = tab.rogueStory[story]!.schedule;
        const state = model.getProgressRewardState(i + 1);
        // Before the prize is reached a tap just explains the item. The claim names the story's
        // id, not its place in the chapter.
        if (state === ExplorationRState.None) globalShowItemDetailHint({ itemId, count });
        else if (state === ExplorationRState.Received) ShowTips(I18N("奖励已领取"));
        else claim("RogueServer", "TakeProgress", { id: story }, undefined, { type: 2 });
      },
    },
  );
}
