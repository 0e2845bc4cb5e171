/*
 * Fills the list of odds with a cell for each group, made of its name, its chances and its things.
 * The rows of showP and showT belong together by index, so both must keep the same order.
 */
import type { Ui } from "#engine/prefab";
import { format, Lang } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { written } from "#uikit/numbers";
import type { Odds } from "../chance";
import type prefab from "./DrawShowPercentDialog.prefab";

/** What players call a group, and the quality whose colour it has: its own number when nothing else is said. */
export interface Groups {
  name: (group: number) => string;
  quality?: (group: number) => number;
}

export function showOdds(
  { odds }: Pick<Ui<typeof prefab>, "odds">,
  { showP, showT }: Odds,
  { name, quality = (group) => group }: Groups,
): void {
  odds.show(showP, (cell, [group, whole, pieces], i) => {
    cell.group.text = name(group);
    // The cast merely satisfies the style's type; the name is built from the real number, so
    // quality 4 gives q4.
    cell.group.style = `q${quality(group) as 1}`;
    cell.whole.text = whole > 0 ? format(Lang("ODDS_WHOLE"), written(whole)) : "";
    cell.bits.visible = pieces > 0;
    cell.pieces.text = pieces > 0 ? format(Lang("ODDS_PIECES"), written(pieces)) : "";
    cell.things.show(showT[i]!, ({ thing, thingName }, itemId) => {
      updateItem(thing, { itemId, notShowCount: true, hideLevel: true, hideNewSp: true, click: 2 });
      thingName.text = itemName(itemId);
    });
  });
  // Tabs share this list, so a new page must not start where the last one was scrolled to.
  odds.scrollTo(0);
}
