import { expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, wait } from "#testing";
import { trialBattle } from "#uikit/trialBattle";
import { play } from "../../../../server/testing/play";
import { samplePlayer } from "../../../samplePlayer";

const views = ViewManager.Instance();

test("a trial begins where it gets interesting, begins anew at its end, and leaves the main line alone", async () => {
  views.returnLogin();
  play(samplePlayer);
  const main = await openScreen("MainView", {});
  const street = main.battleInstance;
  const [jssyId] = Object.entries(tab.jssy).find(([, row]) => row!.bsj)!;
  const data = { battleData: trialBattle(Number(jssyId))!, jssyId: Number(jssyId) };
  const dialog = await openScreen("CustomCenterBattleDialog", data);
  const { battle } = dialog;
  const begun = vi.spyOn(battle, "Init");
  expect(battle.GetLogicTick()).toBeGreaterThan(tab.jssy[jssyId]!.bsj!);
  for (let s = 0; s < 120 && !begun.mock.calls.length; s++) wait(1000);
  wait(100);
  expect([battle.running, battle.GetLogicTick() >= tab.jssy[jssyId]!.bsj!]).toEqual([true, true]);

  // A skill explains itself; everything else closes.
  tap(dialog.ui.skills.ui.skill1);
  expect([dialog._closeFlag, battle.GetAutoCastSkill()[1]]).toEqual([false, true]);
  views.CloseAllHintView();
  tap(dialog.ui.caption);
  expect([dialog._closeFlag, battle.destroyed, main.battleInstance === street]).toEqual([true, true, true]);
  expect(errors).toEqual([]);
});

test("every trial of the table can be played", () => {
  for (const id of Object.keys(tab.jssy).map(Number)) expect(trialBattle(id)!.fighters[0]!.hero[1]).toBeDefined();
});
