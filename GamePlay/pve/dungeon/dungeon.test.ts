/*
 * Plays both dungeons against a game that runs inside the test, through the real screens and
 * requests. Each test changes the player's record with game.change, acts by tapping or asking, and
 * then reads the models and views. The cases cover battles from tier to tier, what sweeps pay,
 * when the red dot returns, and whether the power shown as enough matches the pace table.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { powerBy } from "#content/enough";
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import type { BattleFailDialog } from "../../battle/screens/results/BattleFailDialog";
import type { DungeonBattleView } from "./DungeonBattleView";
import type { Dungeon } from "./dungeonRules";
import { fightDungeon } from "./fightDungeon";

const views = ViewManager.Instance();
const model = () => getModel("StageModel");
const screen = () => views.getCurView() as unknown as DungeonBattleView;
let game: Play;

/** Strong enough for anything, at the stage at which the second tier is open and the third one is not. */
const strong = (call: Call) => {
  const { bag, battle, heroes } = call.player;
  bag.items = [{ id: GOLD, count: 1 }];
  battle.stageId = 70119;
  wholeCrew(call);
  for (const seat of [heroes.laird, ...Object.values(heroes.grids)]) seat.level = 200;
};
// Every test gets a new game with the strong player. CounterView is opened first because tests
// below expect to land there once a battle screen closes.
beforeEach(async () => {
  views.returnLogin();
  game = play(strong);
  await openScreen("CounterView");
});
/**
 * Skips the running battle and hands back the dialog of the victory. The spy has to be set before
 * the tap, since the call is checked right after it.
 */
async function win(): Promise<BattleFailDialog> {
  const left = vi.spyOn(screen().battleInstance!, "SetAutoBattle");
  tap(screen().ui.skip);
  // Nobody can cast in what is skipped.
  expect(left).toHaveBeenCalledWith(true);
  await until(() => views.getCurDialogName() === "BattleWinDialog");
  wait(600);
  return views.getCurDialog() as unknown as BattleFailDialog;
}

describe("a battle", () => {
  // The second tier is open at this stage, so the first victory offers another fight; the third is
  // closed, so the second victory does not.
  test.each<Dungeon>(["gold", "performance"])("%s: tier follows tier, as far as the main line has come", async (of) => {
    fightDungeon(of);
    await until(() => views.getCurViewName() === "DungeonBattleView");
    const first = screen();
    const won = await win();
    expect([model().passed(of), won.ui.again.visible]).toEqual([1, true]);
    tap(won.ui.again);
    // Waits for both signs: the dialog is gone and the battle is that of tier 2. The next check
    // then proves that the same screen was used again.
    await until(() => !views.getCurDialogName() && first.battleInstance!.GetBattleInfo().stageID === 2);
    expect(screen()).toBe(first);
    const last = await win();
    expect([model().passed(of), last.ui.again.visible]).toEqual([2, false]);
  });

  test("closes when its end is refused, and when there is no next one", async () => {
    fightDungeon("gold");
    await until(() => views.getCurViewName() === "DungeonBattleView");
    // With no battle on record, the server has nothing to end, and the screen must close by
    // itself.
    game.change(({ own }) => {
      own.battles = {};
    });
    tap(screen().ui.skip);
    await until(() => views.getCurViewName() === "CounterView");
    fightDungeon("gold");
    await until(() => views.getCurViewName() === "DungeonBattleView");
    const { ui } = await win();
    // Moves the main line back after the victory, so that no further tier is open when the player
    // asks for one.
    game.change(({ player }) => {
      player.battle.stageId = 70101;
    });
    tap(ui.again);
    await until(() => views.getCurViewName() === "CounterView");
  });

  test("each dungeon remembers who fights, the player or the machine", async () => {
    const begin = async (of: Dungeon) => {
      fightDungeon(of);
      await until(() => views.getCurViewName() === "DungeonBattleView");
      // Read before the tap switches it, so each call returns what the previous one left behind.
      // Gold starts false and then remembers true, while performance still starts false.
      const { autoBattle } = screen();
      tap(screen().ui.auto);
      screen().close();
      return autoBattle;
    };
    expect([await begin("gold"), await begin("gold"), await begin("performance")]).toEqual([false, true, false]);
  });
});

describe("a sweep", () => {
  test("pays the highest tier won, as often as there are tries", () => {
    game.change(({ player }) => {
      player.stageRes.coin.passStage = 2;
      player.refresh.items[500] = { times: 1, buyTimes: 1 };
    });
    const gold = () => getModel("ItemModel").getCoinNum();
    const before = gold();
    // Four requests, but the record leaves only two tries, so the gold must grow by exactly two
    // payments of tier 2.
    for (let i = 0; i < 4; i++) ask("StageServer", "CoinSweep", {});
    wait(100);
    expect(gold() - before).toBe(2 * tab.stageResjb[2]!.rewards[0]![1]);
    // No performance tier has been won here, so the sweep must leave its counter untouched.
    ask("StageServer", "KpiSweep", {});
    wait(100);
    expect(getModel("RefreshModel").getDataByRefreshId(501)).toBeUndefined();
  });
});

test.each([
  ["closed when they looked", 2],
  ["closed behind the one they won since", 1],
])("the dot goes out with a look, and comes back when the main line opens the tier that was %s", (_, won) => {
  game.change(({ player }) => {
    player.stageRes.coin.passStage = won;
  });
  const red = () => model().getRedBySystemId("gold");
  expect(red()).toBe(true);
  // In the first case the third tier is already the next one at this look. In the second the look
  // finds tier 2 open, and only the update below makes the closed tier 3 the next one.
  model().changeEnterView("gold");
  model().baseUpdate({ coin: { passStage: 2 } as never });
  expect(red()).toBe(false);
  // Two neighbouring stages pin the exact edge: the dot stays out at 70120 and returns at 70121.
  for (const [stage, on] of [
    [70120, false],
    [70121, true],
  ] as const) {
    getModel("BattleModel").updateData({ stageId: stage });
    expect([stage, red()]).toEqual([stage, on]);
  }
});

// Builds a player from the pace row of each sampled stage and compares powers as a ratio. A ratio
// of 1.10 passes, while 0.85 is off by 0.15 and fails.
test("the power that is shown as enough is what players have by then", () => {
  for (const n of [17, 30, 45, 59]) {
    const { lord, level, stage, star } = tab.pace[70100 + n]!;
    game.change((call) => {
      const { battle, heroes } = call.player;
      battle.stageId = 70100 + n;
      wholeCrew(call);
      Object.assign(heroes.laird, { level: lord, stage });
      for (const seat of Object.values(heroes.grids)) Object.assign(seat, { level, stage });
      for (const hero of Object.values(heroes.hero)) hero.star = star;
    });
    expect(Math.abs(powerBy(n) / getModel("UserModel").getServerPower() - 1)).toBeLessThan(0.12);
  }
});
