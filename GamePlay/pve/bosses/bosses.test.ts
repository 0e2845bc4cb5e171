/*
 * Plays Boss Street through its screens, its model and the server's answers, with a fresh game
 * before each test. `beat` sets how far the player has come, so that a test can start just before
 * the point it is about. Some tests tap their way through real fights and wait for the next view
 * or dialog; others compare the rules and the model with worked numbers. Where time matters, they
 * shift the game's clock or set back a stored time instead of waiting.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { MEDALS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { MainBossRecord } from "#proto/gen/messages";
import { openScreen, tap, until, wait } from "#testing";
import { wholeCrew } from "../../../server/rich";
import { type Play, play } from "../../../server/testing/play";
import type { BattleFailDialog } from "../../battle/screens/results/BattleFailDialog";
import { TaskStateType } from "../taskState";
import { jarAt, nextRival } from "./bossRules";
import { fightRival } from "./fightRival";
import type { MBossBattleView } from "./MBossBattleView";

const views = ViewManager.Instance();
const model = () => getModel("MainBossModel");
const screen = () => views.getCurView() as unknown as MBossBattleView;
const HOUR = 3600;
/** The daily task of the jar. */
const TIPS = 1014;
const medals = () => getModel("ItemModel").getCountByItemId(MEDALS);
let game: Play;

// The main line stands at 70120, beyond the 70119 at which the second chapter opens, and the seats
// are at level 200, so that the fights below end in victory. A test that needs an earlier stage
// sets it itself.
beforeEach(async () => {
  views.returnLogin();
  game = play((call) => {
    const { bag, battle, heroes } = call.player;
    bag.items = [{ id: MEDALS, count: 1 }];
    battle.stageId = 70120;
    wholeCrew(call);
    for (const seat of [heroes.laird, ...Object.values(heroes.grids)]) seat.level = 200;
  });
  await openScreen("CounterView");
});
/**
 * Puts the last beaten rival straight into the player's record, without a fight.
 */
const beat = (rival: number) =>
  game.change(({ player }) => {
    player.mainBoss.stage.stageId = rival;
  });

test("rival follows rival on the same field, up to the boss", async () => {
  // Two fights remain in the chapter: 1009, an ordinary rival, and 1010, its boss.
  beat(1008);
  fightRival();
  await until(() => views.getCurViewName() === "MBossBattleView");
  const first = screen();
  // Skips the fight and returns the parts of the victory dialog. The further wait lets it settle
  // before anything in it is read or tapped.
  const win = async () => {
    tap(first.ui.skip);
    await until(() => views.getCurDialogName() === "BattleWinDialog");
    wait(600);
    return (views.getCurDialog() as unknown as BattleFailDialog).ui;
  };
  const ui = await win();
  expect([model().last, ui.again.visible]).toEqual([1009, true]);
  tap(ui.again);
  // The old `first` is asked on purpose: the next fight has to start in the same view, not in a
  // new one.
  await until(() => !views.getCurDialogName() && first.battleInstance!.GetBattleInfo().stageID === 1010);
  // After the boss there is no button for another fight, and the chapter counts as beaten.
  expect([(await win()).again.visible, model().getCurUnLockChapter()]).toEqual([false, 1]);
});

test("from their list to the fight; once the boss is beaten, they wash up", async () => {
  beat(1009);
  const list = await openScreen("MainBossChapterDialog", { id: 1 });
  // Finds the rival who can be fought now by the visible button; here that is 1010.
  tap(list.ui.rivals.cells.find(({ ui }) => ui.fight.visible)!.ui.fight);
  await until(() => views.getCurViewName() === "FormationDialog");
  const { layers } = views.getCurView() as unknown as { layers: View<"Formation_MainBoss">[] };
  // The view can be current before its layer has loaded its parts.
  await until(() => layers[0]?.ui);
  wait(400);
  tap(layers[0]!.ui.start);
  await until(() => views.getCurViewName() === "MBossBattleView");
  tap(screen().ui.skip);
  await until(() => views.getCurDialogName() === "BattleWinDialog");
  wait(600);
  tap((views.getCurDialog() as unknown as BattleFailDialog).ui.back);
  await until(() => views.getCurDialogName() === "MainBossUnlockDialog");
  const { ui } = views.getCurDialog() as unknown as View<"MainBossUnlockDialog">;
  expect(ui.says.text).toContain(tab.mainBossChapter[1]!.name);
  tap(ui.ok);
  wait(600);
  expect(views.getCurDialogName()).toBe("");
});

describe("the street", () => {
  // Once 2010 is beaten there is no 2011, so the next is 1000 * (2 + 1) + 1 = 3001. After 6010
  // neither exists: nobody is next, six chapters are beaten, and the sixth stays the current one.
  test.each([
    [1000, 1001, 0, 1],
    [2004, 2005, 1, 2],
    [2010, 3001, 2, 3],
    [6010, undefined, 6, 6],
  ])("after %i comes %s, %i chapters are beaten, and one looks at chapter %i", (last, next, beaten, current) => {
    beat(last);
    expect([nextRival(last)?.id, model().getCurUnLockChapter(), model().getCurChapterData().id]).toEqual([
      next,
      beaten,
      current,
    ]);
  });

  test("a prize is claimed once; the dot shows who can be fought, until the player has seen them today", () => {
    beat(1010);
    getModel("BattleModel").updateData({ stageId: 70118 });
    // The next chapter waits for the main line.
    expect([model().isDue(1), model().mayFight, model().checkStageRedPoint()]).toEqual([true, false, false]);
    getModel("BattleModel").updateData({ stageId: 70119 });
    expect(model().checkStageRedPoint()).toBe(true);
    model().meetNext();
    expect(model().checkStageRedPoint()).toBe(false);
    const before = medals();
    // The second request must pay nothing: the 40 medals come once.
    for (let i = 0; i < 2; i++) ask("MainBossServer", "TakeChapterReward", { ids: [1] });
    wait(100);
    expect([medals() - before, model().isDue(1)]).toEqual([40, false]);
  });

  test("the beaten chip in to the idle income", () => {
    beat(3010);
    game.change(({ player, now }) => {
      player.afk.takeTime = now - 6 * HOUR;
    });
    const { gold, time1, award } = tab.afk[7]!;
    const before = medals();
    let shown: { id: number; count: number }[] = [];
    ask("AfkServer", "TakeReward", {}, ({ show }) => {
      shown = show;
    });
    wait(100);
    const counts = Object.fromEntries(shown.map(({ id, count }) => [id, count]));
    // Three beaten chapters add 2 medals an hour each, which makes the 6 on top of the usual
    // hourly award.
    expect(medals() - before).toBe(6 * (award[0][1] + 6));
    // Likewise 20 thousandths of gold for each of the three chapters: 1.06 times the usual sum,
    // rounded down at the end.
    expect(counts[1]).toBe(Math.floor(((6 * HOUR * gold) / time1) * 1.06));
    // One of each in six hours, and none from who is not beaten.
    const drops = model()
      .getRwChapterData()
      .map(({ item }) => counts[item]);
    expect(drops).toEqual([1, 1, 1, undefined, undefined, undefined]);
  });
});

describe("the jar", () => {
  // A jar of kind 1, begun so many hours before the moment 1,000,000 that is passed as now. This
  // kind takes an hour a tip and twelve fill the jar: 2.5 hours give 2 tips, half an hour to the
  // next and 9.5 hours until it is full.
  const since = (hours: number) => ({ id: 1, time: 1_000_000 - hours * HOUR });
  test.each([
    [
      { id: 0, time: -1 },
      { tips: 0, next: 0, full: 0 },
    ],
    [since(0), { tips: 0, next: HOUR, full: 12 * HOUR }],
    [since(2.5), { tips: 2, next: HOUR / 2, full: 9.5 * HOUR }],
    [since(12), { tips: 12, next: 0, full: 0 }],
    [since(99), { tips: 12, next: 0, full: 0 }],
    // The clock was set back.
    [since(-3), { tips: 0, next: HOUR, full: 12 * HOUR }],
  ])("%o", (afk, jar) => {
    expect(jarAt(afk, 1_000_000)).toEqual(jar);
  });

  test("what has begun goes on when it is emptied; another kind takes what is in it", () => {
    beat(2010);
    // The clock is shifted in milliseconds, hence the 1000 on top of the seconds in an hour.
    const later = (hours: number) => {
      game.game.clock.shift(1000 * HOUR * hours);
      game.change(() => {});
    };
    ask("MainBossServer", "SetAfk", { id: 1 });
    later(2.5);
    const before = medals();
    // Two tips of 3 medals each are paid by the first request; the second finds an empty jar.
    for (let i = 0; i < 2; i++) ask("MainBossServer", "TakeAfkReward", {});
    wait(100);
    expect(getModel("TaskModel").getTaskState(tab.taskContent[TIPS]!)).toBe(TaskStateType.Available);
    expect([medals() - before, model().jar().tips]).toEqual([6, 0]);
    // The half hour already worked is kept. A few seconds are allowed for the time that the test
    // itself takes.
    expect(Math.abs(model().jar().next - HOUR / 2)).toBeLessThan(5);
    // The half hour left over and these 3.6 make 4.1 hours: 4 tips or 12 medals, paid out when the
    // kind changes. With the 6 from before that is 18.
    later(3.6);
    // It comes no quicker: medals are paid.
    ask("MainBossServer", "SetAfk", { id: 2 });
    wait(100);
    expect([medals() - before, model().tip.id, model().jar().tips]).toEqual([18, 2, 0]);
    // And nobody leaves that yet.
    ask("MainBossServer", "SetAfk", { id: 4 });
    wait(100);
    expect(model().tip.id).toBe(2);
  });
});

test("how others have won can be looked at, and a faster player takes their place", async () => {
  const asked = () =>
    new Promise<MainBossRecord>((done) => ask("MainBossServer", "GetStage", { id: 1001 }, ({ stage }) => done(stage!)));
  const { power, time, first } = await asked();
  const dialog = await openScreen("MainBossTeamDialog", { stage: await asked(), rival: 1001 });
  const [weakest] = dialog.ui.records.cells;
  expect([weakest!.name.text !== "", weakest!.crew.cells.length > 0]).toEqual([true, true]);
  // Whoever is the best in several ways has one card, with a line for each.
  const ways = dialog.ui.records.cells.map(({ what }) => what.text.split("\n").length);
  // There are three ways to be the best. If one player holds two of them, there are two cards,
  // with two lines and one, and the sum is still 3.
  expect([ways.length, ways.reduce((sum, n) => sum + n)]).toEqual([new Set([power, time, first]).size, 3]);
  // A kept battle has only what was not empty in it.
  tap(weakest!.report);
  await until(() => views.getCurDialogName() === "CommonBattleCountDialog");
  const statistics = views.getCurDialog() as unknown as View<"CommonBattleCountDialog">;
  expect(statistics.ui.lines.cells.length).toBeGreaterThan(1);
  statistics.close();
  dialog.close();
  fightRival();
  await until(() => views.getCurViewName() === "MBossBattleView");
  tap(screen().ui.skip);
  await until(() => views.getCurDialogName() === "BattleWinDialog");
  // Asked anew, since the answer from before the fight still holds the old record.
  expect((await asked()).time).not.toBe(time);
});
