import { beforeEach, expect, test, vi } from "vitest";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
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
  play((call) => {
    for (const id of [101, 105, 106, 107]) call.player.clDBSave.systemOpen[id] = true; // old news
  });
});

test("a new hero is greeted, and with the receipt taken the next stage begins", async () => {
  const main = await win();
  expect([views.getCurViewName(), main.battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70101]);
  views.CloseView();
  wait(3000);
  expect([views.getCurDialogName(), main.battleInstance!.curStageID]).toEqual(["GetReward", 70101]);
  tap((views.getCurDialog() as GetReward).ui.back);
  wait(2500);
  expect([views.getCurDialogName(), main.battleInstance!.curStageID]).toEqual(["", 70102]);
  expect(errors).toEqual([]);
});

test("the main line doesn't wait for ever to be greeted, and begins the stage once", async () => {
  const main = await win();
  wait(25_000);
  const { battleInstance } = main;
  expect([views.getCurViewName(), battleInstance!.curStageID]).toEqual(["HeroesShowDialog", 70102]);
  const tick = battleInstance!.GetLogicTick();
  views.CloseView();
  wait(3000);
  tap((views.getCurDialog() as GetReward).ui.back);
  wait(2500);
  expect(battleInstance!.GetLogicTick()).toBeGreaterThan(tick);
});
