/*
 * Checks the trial version in two ways. The first test runs the battle logic alone for ten run
 * numbers and compares outcomes, pictures and length; the second opens the real screen and lets
 * simulated time pass until the end dialog appears. The spies are set before the screen opens, so
 * that they count whatever its start asks or stores.
 */
import { expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { platform } from "#engine/platform";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { errors, openScreen, speak, tap, wait } from "#testing";
import { playLive } from "../../tools/battles/live";
import { notInDemo } from "../../tools/delivery";
import { enterBattle } from "../battle/fighters/enterBattle";
import { BattleMode } from "../battle/sim/enums";
import { crowd } from "./BattleLogic_Tishen_Creater";
import { demoBattle } from "./crew";
import type { DemoEndDialog } from "./DemoEndDialog";

fillTab(tables);

test("each run brings others, the same run the same ones, all with their pictures, and the crew wins within a minute", () => {
  const fight = (run: number) => {
    const logic = enterBattle(demoBattle(run), BattleMode.Tishen, { BattleBegin: (info) => playLive(info) });
    return { win: logic.win, tick: logic.tick, check: logic.battleResult!.check };
  };
  const runs = Array.from({ length: 10 }, (_, run) => fight(run));
  // Run 3 is fought a second time: equal win, tick and check show that the run number alone
  // decides the battle.
  expect(fight(3)).toEqual(runs[3]);
  expect(new Set(runs.map(({ check }) => check)).size).toBe(runs.length);
  const art = crowd.map((pawn) => tab.heroArt[tab.pawn[pawn]!.heroA]!.art);
  expect(art.filter((name) => notInDemo(`res/role_${name}-1.webp`))).toEqual([]);
  // At least eight of the ten runs must be won, after more than 20,000 and before 60,000 ticks.
  expect(runs.filter(({ win, tick }) => win && tick > 20_000 && tick < 60_000).length).toBeGreaterThan(7);
});

test("three victories empty the tray; then it says that the trial is over, and begins again", async () => {
  speak("English");
  const asked = vi.spyOn(net, "answer");
  const kept = vi.spyOn(platform.storage, "set");
  const view = await openScreen("TishenView", undefined);
  const { sample1, sample2, sample3, stage } = view.ui;
  const left = () => [sample1, sample2, sample3].filter((sample) => sample.visible).length;
  const over = () => ViewManager.Instance().getCurDialog() as DemoEndDialog | undefined;
  const seen = new Set([left()]);
  // The cap of 400 steps ends the loop even if no dialog comes; the comparison after it then
  // fails.
  for (let s = 0; s < 400 && !over(); s++) {
    wait(1000);
    // Gives pending promise callbacks a turn before the tray is counted.
    await new Promise((done) => setTimeout(done));
    seen.add(left());
  }
  // A Set keeps the order of first sight, so [3, 2, 1] means that the samples went one at a time
  // and that an empty tray was never seen.
  expect([[...seen], stage.text]).toEqual([[3, 2, 1], "Stage 3"]);
  wait(1000);
  tap(over()!.ui.again);
  wait(1000);
  expect([left(), stage.text, view.battle.running]).toEqual([3, "Stage 1", true]);
  view.close();
  expect([asked.mock.calls, kept.mock.calls, errors]).toEqual([[], [], []]);
  vi.restoreAllMocks();
});
