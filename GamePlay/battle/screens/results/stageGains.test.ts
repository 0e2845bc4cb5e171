import { beforeEach, expect, test, vi } from "vitest";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, wait } from "#testing";
import { play } from "../../../../server/testing/play";

const views = ViewManager.Instance();

/** Wins the first stage, which brings a hero. */
const win = async () => {
  const main = await openScreen("MainView", {});
  main.battleInstance!.SetAutoBattle(true);
  main.battleInstance!.Skip();
  wait(1500);
  await vi.waitFor(() => expect(views.getCurView()!.node).toBeDefined()); // the hero's picture has come
  return main;
};

beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
  play();
});

test("a new hero is greeted, and then the next stage begins without another word", async () => {
  const main = await win();
  expect([views.getCurViewName(), main.battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70101]);
  views.CloseView();
  wait(3000);
  const battle = main.battleInstance!;
  expect([views.getCurDialogName(), battle.curStageID, battle.GetLogicTick() > 0]).toEqual(["", 70102, true]);
  expect(errors).toEqual([]);
});

test("without a new hero, what has opened is told instead, and the stage waits for it", async () => {
  play((call) => {
    call.player.battle.stageId = 70103;
  });
  const { battleInstance } = await openScreen("MainView", {});
  const battle = battleInstance!;
  wait(9000); // What opened before.
  battle.SetAutoBattle(true);
  battle.Skip();
  wait(2500);
  const tick = battle.GetLogicTick();
  expect([views.getCurDialogName(), battle.curStageID]).toEqual(["SystemOpenView", 70104]);
  wait(1000);
  expect(battle.GetLogicTick()).toBe(tick);
  wait(9000);
  expect([views.getCurDialogName(), battle.GetLogicTick() > tick]).toEqual(["", true]);
});

test("the main line doesn't wait for ever to be greeted, and begins the stage once", async () => {
  const main = await win();
  wait(25_000);
  const { battleInstance } = main;
  expect([views.getCurViewName(), battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70102]);
  const tick = battleInstance!.GetLogicTick();
  views.CloseView();
  wait(3000);
  expect(battleInstance!.GetLogicTick()).toBeGreaterThan(tick);
});
