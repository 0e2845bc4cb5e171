/*
 * Plays a replay to its end and checks that the power-saving screen waits for it, whether opened
 * directly or by the timer.
 */
import { expect, test } from "vitest";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { openScreen, wait } from "#testing";
import { playAnew } from "../../../server/testing/play";
import { BattleView } from "../../battle/screens/BattleView";
import { samplePlayer } from "../../samplePlayer";
import { battleViewTab, checkSavePowerShow, showSavepowerView } from "./savePower";

const views = ViewManager.Instance();
const REST = 181_000;

test("the screen never goes dark over a fight that somebody watches, and does so when it is over", async () => {
  // A battle screen registered without an entry in battleViewTab is listed here by name.
  expect(Class.names(BattleView).filter((name) => !battleViewTab.has(name))).toEqual([]);
  playAnew(samplePlayer);
  await openScreen("ShowcaseView");
  const fight = await openScreen("BattleReplayView");
  fight.battleInstance!.SetPauseBattle(true);
  showSavepowerView();
  checkSavePowerShow();
  wait(REST);
  expect(views.getCurViewName()).toBe("BattleReplayView");
  fight.close();
  // No touch is needed: while the fight was watched, the timer kept starting itself anew.
  wait(REST);
  expect(views.getCurViewName()).toBe("SavePowerView");
});
