/*
 * Opens the bar with an empty record, then gives it a long and a short one, to check that slots
 * are reused and left-out fields reset.
 */
import { expect, test } from "vitest";
import { DIAMONDS, GOLD, PRAISE } from "#content/items";
import { openScreen } from "#testing";
import { play } from "../../../server/testing/play";

test("the bar shows as many entries as its record names, and forgets those of the last one", async () => {
  play();
  const bar = await openScreen("TopUserInfo", {});
  // Looks at visible slots only, since those of a longer record stay among the children, hidden.
  const read = () =>
    bar.ui.entries.node.kids
      .filter((kid) => kid.visible)
      .map(
        (kid) => (kid.comp as unknown as { ui: { chip: { ui: { value: { text: string } } } } }).ui.chip.ui.value.text,
      );
  expect(read()).toEqual([]);
  bar.updateView({
    titleDes: "Mine",
    showNode: [
      { type: 1, id: "power" },
      { type: 2, id: GOLD },
      { type: 3, id: DIAMONDS, hideAdd: true },
      { type: 1, id: PRAISE, numFunc: () => "4/9" },
    ],
  });
  expect([read().length, read()[3], bar.ui.heading.text]).toEqual([4, "4/9", "Mine"]);
  // One entry after four leaves three hidden slots, and the missing `titleDes` hides the heading.
  bar.updateView({ showNode: [{ type: 1, id: DIAMONDS }] });
  expect([read().length, bar.ui.heading.visible]).toEqual([1, false]);
});
