/*
 * Checks when the pack for a first purchase follows a first defeat: it comes when the dialog is
 * left by its back button, but not when its own offer button was used before or when the next
 * fight begins. Each case opens the defeat over the main view, leaves it in its own way and then
 * looks at which dialog is on top.
 */
import { expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until, wait } from "#testing";
import { play } from "../../../../server/testing/play";
import { keepSeen } from "../../../shop/starter/seen";

type Fail = View<"BattleFailDialog">;

test.each<[string, (ui: Fail["ui"], dialog: Fail) => void, boolean]>([
  ["its end", (ui) => tap(ui.back), true],
  [
    "its own button has shown it",
    (ui, dialog) => {
      tap(ui.offer);
      wait(300);
      // Closes what the offer button opened, then the defeat itself, after which the pack must not
      // come again.
      ViewManager.Instance().getCurDialog()!.close();
      dialog.close();
    },
    false,
  ],
  ["the next fight begins", (ui) => tap(ui.again), false],
])("the pack for a first purchase waits until a first defeat has been read: %s", async (_, leave, comes) => {
  const views = ViewManager.Instance();
  views.returnLogin();
  play((call) => {
    call.player.battle.stageId = 70120;
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  keepSeen();
  await openScreen("MainView", {});
  wait(500);
  const dialog = await openScreen("BattleFailDialog", { back: vi.fn(), again: { word: "", run: vi.fn() } });
  wait(2000);
  expect(views.getCurDialogName()).toBe("BattleFailDialog");
  leave(dialog.ui, dialog);
  // An absence can't be waited for, so the other cases let two seconds pass in which the pack
  // could still turn up.
  if (comes) await until(() => views.getCurDialogName() === "FirstRcgView");
  else wait(2000);
  expect(views.getCurDialogName()).toBe(comes ? "FirstRcgView" : "");
});
