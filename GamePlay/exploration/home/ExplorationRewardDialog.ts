/*
 * Shows what the fights of a chapter yield: all awards in one list, then a row for each kind of
 * fight with its count so far, the total and the first few awards. Without a chapter both lists
 * stay empty.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./ExplorationRewardDialog.prefab";

const MOST = 3;
const kinds = [
  ["award1", "normalRewardCount", "ROGUE_TEXT_66"],
  ["award2", "eliteRewardCount", "ROGUE_TEXT_67"],
  ["award3", "bossRewardCount", "ROGUE_TEXT_68"],
] as const;

/** What the fights of this chapter bring, and how many of them have done so. */
export class ExplorationRewardDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.keepDrawn(() => this.draw(), "ExplorationModel");
  }
  private draw(): void {
    const { ui } = this;
    const model = getModel("ExplorationModel");
    const { chapter } = model;
    const { battleInfo } = model.getData();
    ui.title.text = Lang("ROGUE_TEXT_10");
    ui.wares.show(chapter ? kinds.flatMap(([award]) => chapter[award]) : []);
    ui.kinds.show(chapter ? kinds : [], (cell, [award, count, name], i) => {
      // Position `i` in `kinds` picks the same position in each story's `stage`, so both orders
      // must agree. Stories with 5, 6 and 7 at position 0 give the first row a total of 18.
      const all = chapter!.story.reduce((sum, id) => sum + tab.rogueStory[id]!.stage[i]!, 0);
      cell.what.text = Lang(name);
      cell.times.text = `${battleInfo?.[count] ?? 0}/${all}`;
      cell.items.show(chapter![award].slice(0, MOST), ({ item }, [itemId, count]) =>
        IconUtils.updateItem(item, { itemId, count, click: 4 }),
      );
    });
  }
}
