/*
 * Plays through presses of the back button on real screens and compares which screen is on top
 * after each. Both tests share `views` and the mock `leave`; the player starts anew before each.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { HintSide, ShowDialog, ShowHintView, ShowView } from "#main/BaseView";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, until, wait } from "#testing";
import { playAnew } from "../../server/testing/play";
import { samplePlayer } from "../samplePlayer";
import { goBack } from "./goBack";
import type { NetworkDialog } from "./login/NetworkDialog";

const views = ViewManager.Instance();
const leave = vi.fn();
/**
 * goBack isn't awaited: up to its question it runs without a pause, so the wait covers the closing
 * and the new top can be read at once.
 */
const press = () => {
  void goBack(leave);
  wait(700);
  return views.top!.className;
};

beforeEach(() => {
  playAnew(samplePlayer);
  leave.mockClear();
});

test("the phone's back button closes the hint, the dialog, then the screen; on the street it asks", async () => {
  const main = await openScreen("MainView");
  // Away from layer 1, so that a later press on the main screen has a layer to return from.
  main.bottomUiNode.gotoLayer(2);
  ShowView("mail", "MailView");
  await until(() => views.top?.className === "MailView");
  ShowDialog("container", "CreditsDialog", undefined);
  await until(() => views.top?.className === "CreditsDialog");
  // It has no ×: a tap beside it closes it.
  ShowDialog("common", "ComItemDetailHint", { data: { itemId: GOLD } });
  await until(() => views.top?.className === "ComItemDetailHint");
  expect(press()).toBe("CreditsDialog");
  ShowHintView("globalPrefab", "Wd5_7", undefined, HintSide.Below, { desc: "…" });
  await until(() => views.explains);
  // The hint goes first and the dialog below it stays, so the top is the same as before.
  expect([press(), views.explains]).toEqual(["CreditsDialog", false]);
  // Entries are evaluated from left to right: two presses close dialog and mail, and only then is
  // `viewIsShow` read, still false because layer 2 is open.
  expect([press(), press(), main.viewIsShow]).toEqual(["MailView", "MainView", false]);
  expect([press(), main.viewIsShow]).toEqual(["MainView", true]);
  // The first press asks whether to go; the second leaves the question standing.
  expect([press(), press()]).toEqual(["NetworkDialog", "NetworkDialog"]);
  const answer = (name: "first" | "second") => tap((views.top as unknown as NetworkDialog).ui[name]);
  answer("first");
  // Lets the answer's promise run on first; otherwise the next line would pass even if `leave`
  // were called a moment later.
  await new Promise((done) => setTimeout(done));
  expect(leave).not.toHaveBeenCalled();
  press();
  answer("second");
  await vi.waitFor(() => expect(leave).toHaveBeenCalledOnce());
});

test("it does nothing while something locks the screen, points at it or has no way out", async () => {
  ShowView("mail", "MailView");
  await until(() => views.top?.className === "MailView");
  views.lock("a letter opens");
  expect(press()).toBe("MailView");
  views.unlock("a letter opens");
  views.setGuideLayerVisible(true);
  expect(press()).toBe("MailView");
  views.setGuideLayerVisible(false);
  const { ui } = (await openScreen("ConsentDialog")) as unknown as View<"ConsentDialog">;
  expect(press()).toBe("ConsentDialog");
  tap(ui.no);
});
