/*
 * Drives BattleView through a small mode of its own: it opens the screen with a recorded battle,
 * taps buttons, lets time pass, and looks at the buttons, the battle and the tips shown. The mode
 * view is registered under the replay screen's name, since that screen's prefab is used. One spy
 * counts tips for all tests, so it is cleared before each, and the open view is closed after each.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { record } from "../../../tools/battles/cases";
import type { ServerBattleInfo } from "../fighters/server";
import type { BattleMode } from "../sim/enums";
import type prefab from "./BattleReplayView.prefab";
import { BattleView } from "./BattleView";

/** As the modes have them. */
class ModeView extends BattleView<typeof prefab, ServerBattleInfo> {
  protected override readonly speedKey = "modeBattleSpeed";
  /**
   * Battle time, not waiting time: at double speed it passes in half as long.
   */
  protected override get skipFrom(): number {
    return 2000;
  }
  readonly wins: boolean[] = [];

  protected override get mode(): BattleMode {
    return this.inData.typeId!;
  }
  override oninit(): void {
    super.oninit();
    this.begin(this.inData);
  }
  begin(info: ServerBattleInfo): void {
    // The last argument shows the skip button even where the mode's row has none.
    this.InitBattle(info, undefined, true);
  }
  /**
   * Doesn't close the screen, so that a test can begin another battle on it.
   */
  protected override onBattleEnd(win: boolean): void {
    this.wins.push(win);
  }
}

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips").mockImplementation(() => {});
let view: ModeView;
const open = async (name: string) => {
  // Takes the place of the one screen that has this prefab.
  Class.set("BattleReplayView", ModeView);
  view = (await openScreen("BattleReplayView", record(name, 1))) as unknown as ModeView;
  return { ui: view.ui, battle: view.battleInstance! };
};
beforeEach(() => tips.mockClear());
afterEach(() => view.close());

test("players who meet see each other; a battle that plays itself stays so, and says it", async () => {
  const { ui, battle } = await open("arena");
  const [own, enemy] = battle.GetBattleInfo().fighters;
  expect([ui.own.ui.name.text, ui.enemy.ui.name.text]).toEqual([own!.name ?? "", enemy!.name ?? ""]);
  const { surrender, speed, auto, skip } = ui;
  expect([surrender, speed, auto, skip].map((button) => button.visible)).toEqual([false, true, true, true]);
  tap(auto);
  // Automatic battle is locked here: the tap changes nothing and brings one tip.
  expect([battle.GetAutoBattle(), tips.mock.calls.length]).toEqual([true, 1]);
});

test("a battle can be skipped once its countdown is over; before that a tap says when", async () => {
  const { ui, battle } = await open("tower");
  const tapped = () => {
    tap(ui.skip);
    wait(50);
    return [ui.skip.pic, ui.skip.ui.state.text, tips.mock.calls.length, battle.over];
  };
  // Seconds are rounded up: at tick 100, 1900 ms are left, which reads as 2.
  expect(tapped()).toEqual(["tex/ui/btn/sq/off", "2", 1, false]);
  wait(2000);
  // The tip count stays at 1, because this tap skips instead of explaining.
  expect(tapped()).toEqual(["tex/ui/btn/sq/second", "", 1, true]);
});

test("the player's hand and speed: one may change at any time, the other is kept for the battles to come", async () => {
  const first = await open("tower");
  expect([first.ui.own.visible, first.battle.GetAutoBattle(), first.battle.GetBattleSpeed()]).toEqual([
    false,
    false,
    2,
  ]);
  tap(first.ui.auto);
  tap(first.ui.speed);
  // The speed goes from 2 to 1 and is stored under speedKey; the automatic choice isn't, as this
  // mode has no autoKey.
  expect([first.battle.GetAutoBattle(), first.battle.GetBattleSpeed()]).toEqual([true, 1]);

  first.battle.Skip();
  wait(100);
  first.battle.NextAfterClear(10, () => view.begin(record("tower", 2)));
  wait(200);
  // One end was heard and the second battle runs. Automatic battle is back to the mode's rule,
  // while the speed is read from storage again.
  expect([view.wins.length, first.battle.over, view.autoBattle, first.battle.GetBattleSpeed()]).toEqual([
    1,
    false,
    false,
    1,
  ]);
  // Opening again replaces view, and afterEach closes just the newest one.
  view.close();
  expect((await open("tower")).battle.GetBattleSpeed()).toBe(1);
});

test("a battle that a fault holds goes on with any tap; after another one the screen closes and says why", async () => {
  const { ui, battle } = await open("tower");
  const fault = () => {
    vi.spyOn(console, "error").mockImplementationOnce(() => {});
    // Throws a single time; the next Update is the real one, so the battle can go on.
    vi.spyOn(battle.logic, "Update").mockImplementationOnce(() => {
      throw new Error("a fault");
    });
    wait(200);
  };
  fault();
  const held = battle.GetLogicTick();
  // Which button is hit doesn't matter: the root node hears the tap and resumes the battle.
  tap(ui.auto);
  wait(100);
  expect([battle.GetLogicTick() > held, view._closeFlag]).toEqual([true, false]);
  fault();
  // Closing destroys the battle, and the one tip is the reason given on leaving.
  expect([view._closeFlag, battle.destroyed, tips.mock.calls.length]).toEqual([true, true, 1]);
});
