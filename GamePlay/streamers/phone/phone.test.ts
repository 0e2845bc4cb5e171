/*
 * Plays one letter through the real dialog on the fake clock, against the server's test game. The
 * letter is opened twice: the first time it is left halfway, the second time it is read to its end
 * and paid. What was said is read from the list's own items, so the order of waits and taps
 * decides every count.
 */
import { expect, test } from "vitest";
import { MAX } from "#content/streamers";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, until, wait } from "#testing";
import { joins } from "../../../server/features/vtuber";
import { playAnew } from "../../../server/testing/play";
import { beginner } from "../samples";
import { VtuberUtils } from "../VtuberUtils";

/**
 * Has to match the dialog's pause between two lines.
 */
const LINE = 1000;
const views = ViewManager.Instance();

/**
 * The name alone is not enough: `ui` may still be missing when the dialog is already the current
 * one.
 */
async function letter(): Promise<View<"VtuberChatDialog">["ui"]> {
  VtuberUtils.showVtuberChat(MAX);
  await until(() => views.getCurDialogName() === "VtuberChatDialog" && views.getCurDialog()?.ui);
  return (views.getCurDialog() as unknown as View<"VtuberChatDialog">).ui;
}

test("a letter goes on by itself or by a tap, waits for an answer, pays at its end, and begins anew when it was left", async () => {
  playAnew((call) => {
    beginner(call);
    joins(call, MAX).level = 4;
  });
  await openScreen("VtuberDetailView", { selvtuberId: MAX });
  const first = await letter();
  wait(LINE + 100);
  tap(first.talk);
  tap(first.close);
  // Long enough for a timer of the closed letter to fire, if one were left.
  wait(LINE);

  const ui = await letter();
  const said = () => (ui.talk.modelController.items as { content: string }[]).map(({ content }) => content);
  expect(said()).toEqual([]);
  wait(500);
  // At 500 ms the timer has not fired yet, so three taps bring rows 10001 to 10003. The third
  // asks, and the other two taps do nothing.
  for (let i = 0; i < 5; i++) tap(ui.talk);
  // Three lines; the answers are the player's to give.
  const { left, des2, select2 } = tab.vtuberRe[10_003]!;
  expect([said().length, said().at(-1), ui.answers.visible]).toEqual([3, left, true]);
  wait(5 * LINE);
  expect(said().length).toBe(3);
  tap(ui.lower);
  wait(LINE + 100);
  expect(said().slice(3)).toEqual([des2, tab.vtuberRe[select2!]!.left]);
  // The first tap brings the sixth line, which is the end; the second must not bring the gifts
  // early.
  tap(ui.talk);
  tap(ui.talk);
  expect([said().length, ui.enclosed.visible]).toEqual([6, false]);
  wait(LINE + 500);
  expect([ui.enclosed.visible, said().length]).toEqual([true, 6]);
  tap(ui.take);
  await until(() => views.getCurDialogName() === "GetReward");
  wait(500);
  (views.getCurDialog() as unknown as View<"GetReward">).closeAni();
  wait(500);
  expect([views.getCurDialogName(), getModel("VtuberModel").getVtuberChatRedPoint(MAX), errors]).toEqual([
    "",
    false,
    [],
  ]);
});
