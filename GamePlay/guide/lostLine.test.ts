/*
 * Taps a player's talk on the main screen through to its end, sends the same data again and
 * expects silence.
 */
import { expect, test } from "vitest";
import { GOLD } from "#content/items";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until } from "#testing";
import { grant } from "../../server/features/items";
import { play } from "../../server/testing/play";

const views = ViewManager.Instance();
const speaks = () => views.getCurDialogName() === "TalkDialog" && !views.lockedBy.length;

test("whoever was away from the line for a moment is not told again what they have heard", async () => {
  const game = play((call) => {
    call.player.guide = 1;
    call.player.battle.stageId = 70102;
    grant(call, [[GOLD, 5000]]);
  });
  await openScreen("MainView", {});
  await until(speaks);
  // Nine taps at most, so a dialogue that stays open fails the check below instead of looping for
  // ever.
  for (let taps = 0; taps < 9 && speaks(); taps++) {
    tap(views.getCurDialog()!.node);
    await until(() => !views.lockedBy.length);
  }
  expect(views.getCurDialogName()).toBe("");
  // The player's data come once more.
  game.change(() => {});
  // Passes only if the wait gives up: no talk may open.
  await expect(until(speaks)).rejects.toThrow("in vain");
});
