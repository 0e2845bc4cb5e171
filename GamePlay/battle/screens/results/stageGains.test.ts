/*
 * Wins stages of the main line in the real main view and checks what comes between one stage and
 * the next: a greeting for a new hero, a word on what has opened, or nothing more. The player's
 * stage is set first, then the main view is entered and its opening dialogs are waited out, and
 * only then is the battle skipped to its end.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, wait } from "#testing";
import { wholeCrew } from "../../../../server/rich";
import { play } from "../../../../server/testing/play";

const views = ViewManager.Instance();

/** Whoever can be here has come, and the lord has grown. */
const at = (stageId: number) =>
  play((call) => {
    call.player.battle.stageId = stageId;
    wholeCrew(call);
    Object.assign(call.player.heroes.laird, { level: 10, stage: 1 });
  });
/** Until all is told that has opened. */
const listen = () => {
  // An empty name means that no dialog is open. The limit of 30 rounds keeps a dialog that stays
  // from hanging the test.
  for (let s = 0; s < 30 && views.getCurDialogName(); s++) wait(1000);
};
const enter = async () => {
  const main = await openScreen("MainView", {});
  listen();
  return main;
};
/** Wins a stage that brings a hero. */
const win = async () => {
  // Only stage 70103 gets another award, in a copy of the stage table; `tab` keeps that copy for
  // the tests after it.
  Object.assign(tab, { stage: { ...tab.stage, 70103: { ...tab.stage[70103], award: [[112, 1]] } } });
  const main = await enter();
  main.battleInstance!.SetAutoBattle(true);
  main.battleInstance!.Skip();
  wait(1500);
  await vi.waitFor(() => expect(views.getCurView()!.node).toBeDefined()); // the hero's picture has come
  return main;
};

beforeEach(() => {
  views.returnLogin();
  // Emptied in place, because an imported binding can't be assigned anew.
  errors.length = 0;
  at(70103);
});

test("a new hero is greeted, and then the next stage begins without another word", async () => {
  const main = await win();
  // Still the won stage: the next one has to wait for the greeting to be closed.
  expect([views.getCurViewName(), main.battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70103]);
  views.CloseView();
  wait(3000);
  const battle = main.battleInstance!;
  expect([views.getCurDialogName(), battle.curStageID, battle.GetLogicTick() > 0]).toEqual(["", 70104, true]);
  expect(errors).toEqual([]);
});

test("without a new hero, what has opened is told instead, and the stage waits for it", async () => {
  at(70105);
  const battle = (await enter()).battleInstance!;
  battle.SetAutoBattle(true);
  battle.Skip();
  wait(2500);
  // The stage number has moved on already, so only an unchanged tick a second later shows that the
  // fight is being held back.
  const tick = battle.GetLogicTick();
  expect([views.getCurDialogName(), battle.curStageID]).toEqual(["SystemOpenView", 70106]);
  wait(1000);
  expect(battle.GetLogicTick()).toBe(tick);
  listen();
  wait(1000);
  expect([views.getCurDialogName(), battle.GetLogicTick() > tick]).toEqual(["", true]);
});

test("the main line doesn't wait for ever to be greeted, and begins the stage once", async () => {
  const main = await win();
  // Longer than the 800 ms before the greeting and the 20 s of patience together, so the stage
  // begins with the greeting still open.
  wait(25_000);
  const { battleInstance } = main;
  expect([views.getCurViewName(), battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70104]);
  // Closing the greeting late must not begin the stage again, so the tick has to go on from here.
  const tick = battleInstance!.GetLogicTick();
  views.CloseView();
  wait(3000);
  expect(battleInstance!.GetLogicTick()).toBeGreaterThan(tick);
});
