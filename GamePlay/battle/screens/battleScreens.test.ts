/*
 * Opens the battle's screens and dialogs as a player would, with timed presses and waits, and
 * checks what they show and what reaches the battle behind them. Replays are fed with recorded
 * battles, and their end is compared with the recorded result, so a screen that disturbs the
 * simulation is noticed. The dialogs for the end of a battle and its statistics get samples or
 * small hand-made results. The view manager and the models are shared by the tests, which is why
 * views are closed, and mocks on shared objects restored, before the next one starts.
 */
import { describe, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { touchEnd, touchStart } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { decode, encode } from "#proto/codec";
import { openScreen, tap, wait } from "#testing";
import { heroPicture } from "#uikit/icons/heroPicture";
import { mainLine, record } from "../../../tools/battles/cases";
import { playRecorded } from "../../../tools/battles/live";
import { BattleInstance } from "../flow/BattleInstance";
import { writeFrames } from "../replay/frames";
import { BattleEvent, BattleMode } from "../sim/enums";
import type { BattleResultRecord } from "../sim/types";
import type { BattleReplayView } from "./BattleReplayView";
import { cellAt } from "./pieces/BattleField";
import samples from "./samples";
import { LONGEST } from "./statistics/parts";
import { bestOf, type Deed, linesOf } from "./statistics/rows";
import { verdict } from "./statistics/verdict";

const views = ViewManager.Instance();

test.each([1366, 1560, 1624])("a finger aims at the cell that is drawn under it, on a canvas %i high", (height) => {
  screen.h = height;
  const battle = BattleInstance.Create(BattleMode.Mainline);
  battle.Init(mainLine(70115));
  const picture = battle.GetRenderNode()!;
  const field = picture.getChildByPath("shake/node")!;
  // The moves add up: the first leaves the picture where it was built, the second shifts it by
  // (-100, -280). An aim worked out from a fixed origin would pass the first round and fail the
  // second.
  for (const [dx, dy] of [
    [0, 0],
    [-100, -280],
  ] as const) {
    picture.setPositionXY(picture.x + dx, picture.y + dy);
    for (const at of [
      { x: 0, y: 0 },
      { x: -300, y: 500 },
      { x: 222, y: -333 },
    ]) {
      const [x, y] = cellAt(battle, at);
      // A cell is 40 units wide in the field's own coordinates, so a local x of 80 is cell 2. The
      // tolerance of 0.1 allows an error of 4 units.
      const real = field.toLocal(at.x, at.y);
      expect(Math.abs(x - real.x / 40)).toBeLessThan(0.1);
      expect(Math.abs(y - real.y / 40)).toBeLessThan(0.1);
    }
  }
  battle.destroy();
});

describe("a battle's screen", () => {
  const replay = async () => {
    const view = await openScreen("BattleReplayView");
    return { view, battle: view.battleInstance!, ui: view.ui };
  };
  // Holds a finger on the node for the given time. The length decides what a button makes of it,
  // so it is passed in; the last 20 ms give the release time to take effect before anything is
  // checked.
  const press = (node: Node, ms: number) => {
    const { x, y } = node.toWorld();
    touchStart(views.canvas, 1, x, y, platform.now());
    wait(ms);
    touchEnd(1, x, y);
    wait(20);
  };

  // With casts, aims and changes of the speed.
  test.each([1, 2, 5, 7])(
    "a battle of the past ends as it did, watched or skipped, and closes the screen: %i",
    async (seed) => {
      const { result, frames } = playRecorded("main", seed);
      // The orders given in the recorded battle travel as written frames, so the replay has to
      // read them back and apply them at the same moments to reach the same end.
      const battleData = { info: record("main", seed) as object, frames: writeFrames(frames) };
      for (const skips of [false, true]) {
        const view = await openScreen("BattleReplayView", { battleData });
        const battle = view.battleInstance!;
        if (skips) tap(view.ui.skip);
        // Nobody closes the view here: it has to do so itself. The limit of 300 waits turns a
        // replay that never ends into a failed expectation instead of an endless loop.
        for (let s = 0; s < 300 && !view._closeFlag; s++) wait(1000);
        // The check value of the replayed battle must equal the recorded one, so a skipped battle
        // has to be worked out to the same end as a watched one.
        expect([view._closeFlag, battle.destroyed, battle.logic.battleResult?.check]).toEqual([
          true,
          true,
          result.check,
        ]);
      }
    },
  );

  test("a match of the past goes on round after round, each as the server has stored it", async () => {
    const { result } = playRecorded("oldDuel", 1);
    // The stored result is handed over here instead of frames.
    const view = await openScreen("BattleReplayView", { battleData: { info: record("oldDuel", 1) as object, result } });
    const battle = view.battleInstance!;
    const { logic } = battle;
    const { skills } = view.ui;
    const rounds = new Set<number | undefined>();
    for (let s = 0; s < 300 && !view._closeFlag; s++) {
      wait(1000);
      // Between two rounds the battle may not be set up yet, and its server info is read without a
      // check below.
      if (!battle.inited) continue;
      rounds.add(battle.GetBattleInfo().serverInfo!.battleRound);
      // Each line-up has its own.
      for (const n of [1, 2, 3, 4] as const) {
        const skill = battle.getPlayerSkills()[n - 1];
        if (skill) expect(skills.ui[`skill${n}`].ui.icon.pic).toBe(`tex/ui/iconSkill/${skill.id}`);
      }
    }
    // Without this the test would also pass on a match that ended in its first round and never
    // changed its line-up.
    expect(rounds.size).toBeGreaterThan(1);
    expect(view._closeFlag).toBe(true);
    expect(logic.GetDamageString(logic.battleResult!)).toBe(logic.GetDamageString(result));
  });

  test("a replay takes no orders", async () => {
    const { view, battle, ui } = await replay();
    // Both spies let the real methods run, so the test sees whether a press gets as far as the
    // logic, not what the logic makes of it.
    const cast = vi.spyOn(battle.logic, "addCastPlayerSkill");
    const aim = vi.spyOn(battle.logic, "OnTouchStart");
    press(ui.field.node, 50);
    press(ui.skills.ui.skill1.node, 50);
    expect([cast.mock.calls, aim.mock.calls]).toEqual([[], []]);
    views.CloseAllHintView();
    view.close();
  });

  test("a longer press on a skill explains it, a short one casts it once it is ready", async () => {
    const { view, battle, ui } = await replay();
    const { skills } = ui;
    // These two flags are what keeps a replay from taking orders. With both off, the same screen
    // behaves like a battle that the player fights.
    skills.past = skills.watched = false;
    const cast = vi.spyOn(battle.logic, "addCastPlayerSkill").mockReturnValue(1);
    const show = vi.spyOn(views, "ShowHintView");
    // 700 ms is long enough for the explanation, and letting go afterwards must not cast as well.
    // The 100 ms below cast once and add no second hint.
    press(skills.ui.skill1.node, 700);
    expect([show.mock.calls.length, cast.mock.calls.length]).toEqual([1, 0]);
    press(skills.ui.skill2.node, 100);
    expect([show.mock.calls.length, cast.mock.calls]).toEqual([1, [[1, 1]]]);
    view.close();
  });

  test("a skill's cooldown counts the second that has begun", async () => {
    const { view, battle, ui } = await replay();
    const { skill1 } = ui.skills.ui;
    // The skill is free from tick 3000 on. What is shown is the whole seconds left plus one: 3000
    // left give 4, 2999 give 3, 1 gives 1, and with nothing left the text is empty.
    Object.assign(battle.getPlayerSkills()[0]!, { unLock: true, cdPre: 3000 });
    const seconds = [0, 1, 2999, 3000].map((tick) => {
      battle.logic.tick = tick;
      ui.skills.update();
      return skill1.ui.seconds.text;
    });
    expect(seconds).toEqual(["4", "3", "1", ""]);
    view.close();
  });

  test("a place without a skill says why, each time; a skill that isn't ready says so once a second", async () => {
    const { view, battle, ui } = await replay();
    const { skills } = ui;
    const tips = vi.spyOn(views, "ShowTips").mockImplementation(() => {});
    skills.past = skills.watched = false;
    skills.show(battle);
    const { place3, place4 } = skills.ui;
    expect(place3.visible, "of an album that players don't know yet").toBe(false);
    // From this stage on the first empty place is shown; the screen reads it in show, so that has
    // to be called again after the mock.
    const stage = vi.spyOn(getModel("BattleModel"), "getStageId").mockReturnValue(firstStage + 11);
    skills.show(battle);
    // The answer 4 makes the screen say that the skill is still cooling down.
    vi.spyOn(battle.logic, "addCastPlayerSkill").mockReturnValue(4);
    const { skill1, skill3 } = skills.ui;
    wait(20);
    // The two presses on each button start 70 ms apart, well within one second. So the empty place
    // speaks twice and the cooling skill once: three tips for four presses.
    for (const { node } of [skill3, skill3, skill1, skill1]) press(node, 50);
    const why = "宝物图鉴到7级，就多带一个技能";
    expect([place3.visible, place4.visible], "the next one only").toEqual([true, false]);
    expect(tips.mock.calls.map(([text]) => text)).toEqual([why, why, "冷却中"]);
    tips.mockRestore();
    stage.mockRestore();
    view.close();
  });

  // Tiers at 2, 4 and 6 heroes.
  test.each([
    [1, 3, "1/2", "label"],
    [3, 3, "3/4", "green"],
    [7, 3, "7/6", "purple"],
    [7, 2, "7/4", "purple"],
  ])("%i heroes of a camp, of whom %i tiers count", async (heroes, tiers, text, pill) => {
    const { view, ui } = await replay();
    const { camp1 } = ui.ownCamps.ui;
    // The number after the slash is the next tier to reach: 3 heroes have passed 2 and head for 4.
    // Beyond the last tier that counts it stays there, so 7 heroes show 7/6 with three tiers and
    // 7/4 with two.
    camp1.show(1, heroes, tiers);
    expect([camp1.ui.count.text, camp1.ui.pill.pic]).toEqual([text, `tex/ui/pill/${pill}`]);
    view.close();
  });

  test("giving up waits for the player's answer", async () => {
    const { view, battle } = await replay();
    const answer = async (button: "ok" | "cancel") => {
      view.onSurrenderBtnClick();
      wait(700);
      // The question is open by now, and the battle must stand still behind it: 300 ms later the
      // tick has to be the same.
      const held = battle.GetLogicTick();
      wait(300);
      expect(battle.GetLogicTick()).toBe(held);
      tap((views.getCurDialog()!.ui as Record<typeof button, { node: Node }>)[button].node);
      wait(100);
    };
    await answer("cancel");
    expect([battle.over, view.isSurrender]).toEqual([false, false]);
    const ended = vi.fn();
    // Set only after the refusal, so a call can come from nothing but the second answer.
    battle.SetBattleCallback(BattleEvent.END, ended);
    await answer("ok");
    expect(ended).toHaveBeenCalledWith(false, expect.objectContaining({ win: false }));
    view.close();
  });

  // For these modes there is no battle to play again, so the view has to close by itself within
  // 100 ms instead of staying on an empty field.
  test.each([0, 14, 15, 16])("a battle that nobody stores is not opened for long: mode %i", async (typeId) => {
    const view = (await openScreen("BattleReplayView", { battleData: { info: { typeId } } })) as BattleReplayView;
    wait(100);
    expect(view._closeFlag).toBe(true);
  });
});

test("the end of a battle goes back by itself, but waits for whoever looks at the statistics", async () => {
  const back = vi.fn();
  const dialog = await openScreen("BattleWinDialog", { ...samples.BattleWinDialog, back });
  tap(dialog.ui.statistics);
  wait(700);
  expect(views.getCurDialogName()).toBe("CommonBattleCountDialog");
  // 16 seconds are more than the dialog waits before it goes back. With the statistics open that
  // time must pass without effect; once they are closed, the same wait is enough for exactly one
  // call.
  wait(16_000);
  expect(back).not.toHaveBeenCalled();
  views.getCurDialog()!.close();
  wait(16_000);
  expect(back).toHaveBeenCalledOnce();
  expect(views.getCurDialog()).toBeUndefined();
  await openScreen("BattleFailDialog");
  // A second close must not hit whatever lies on top now, which is another dialog.
  dialog.close(); // it is closed already
  expect(views.getCurDialogName()).toBe("BattleFailDialog");
  views.getCurDialog()!.close();
});

test("whoever stood on the right and won sees the own heroes celebrate", async () => {
  const { result } = samples.BattleWinDialog;
  // The side's hero with the most damage. The list is copied first, because sort works in place
  // and the samples are shared with other tests.
  const best = (side: 0 | 1) => [...result.stat![side]!.hero].sort((a, b) => b.damage - a.damage)[0]!.id;
  const { ui } = await openScreen("BattleWinDialog", { ...samples.BattleWinDialog, mine: 1 });
  expect(ui.middle.pic).toBe(heroPicture(best(1)));
  // Proves that the sample can tell the sides apart; with the same hero on both, the check above
  // would say nothing.
  expect(best(1)).not.toBe(best(0));
});

test.each([
  [0.2, "差一点点……"],
  [0.88, "歇口气，再来"],
])("whoever loses with %f left to the others reads no false comfort, nor of what is still closed", async (...row) => {
  // The title follows the share that the enemy has left: 0.2 counts as nearly won, 0.88 does not.
  // The second way to grow stronger stays hidden at the stage set below.
  const [enemyLeft, title] = row;
  getModel("BattleModel").setData({ stageId: 70105 });
  const { result } = samples.BattleFailDialog;
  const { ui } = await openScreen("BattleFailDialog", {
    ...samples.BattleFailDialog,
    result: { ...result, enemyLeft },
  });
  expect(ui.title.text).toBe(title);
  expect([ui.way1, ui.way2, ui.way3].map(({ visible }) => visible)).toEqual([true, false, true]);
  views.getCurDialog()!.close();
});

describe("statistics", () => {
  test("sausages are measured by the most of both sides; who is counted as a skill is one", () => {
    const { result } = samples.BattleWinDialog;
    const lines = linesOf(result);
    expect(lines.filter((line) => line.kind === "head").map((line) => line.kind === "head" && line.won)).toEqual([
      true,
      false,
    ]);
    expect(bestOf(result, "damage")).toMatchObject({ most: 9_870_000, unit: { stat: { id: 103 } } });
    const [side] = result.stat!;
    // No guns and no skills, just one hero whose gridId is 1000. That place alone makes linesOf
    // list it as a skill.
    const seated = { ...side!, gun: [], skill: [], hero: [{ ...side!.hero[0]!, gridId: 1000 }] };
    expect(linesOf({ ...result, stat: [seated] }).map(({ kind }) => kind)).toEqual(["head", "skill"]);
  });

  test("a tap on a small frame makes it the large one, and the sausages show what it is for", async () => {
    // The total for healing includes the shield: 30 + 20 gives 50 for the first hero, 100 + 0
    // gives 100 for the second. By damage, which is shown first, they have 0 and 7.
    const did = { damage: 0, hurt: 0, level: 1, hp: 1 };
    const hero = [
      { ...did, id: 101, gridId: 1, heal: 30, shield: 20 },
      { ...did, id: 102, gridId: 2, heal: 100, shield: 0, damage: 7 },
    ];
    const stat = [{ playerName: "a", playerId: 1, gun: [], hero, skill: [] }];
    const dialog = await openScreen("CommonBattleCountDialog", { win: true, battleTime: 1, totalTime: 1, stat });
    const shown = () => dialog.ui.lines.cells.map(({ ui }) => ui.total.text);
    expect(shown()).toEqual(["0", "7"]);
    tap(dialog.ui.left);
    expect(shown()).toEqual(["50", "100"]);
    // They grow anew, from small.
    const long = () => dialog.ui.lines.cells.map(({ ui }) => ui.sausage.node.place!.w as number);
    // Read straight after the tap, before the growth has got far. A second later the best fills
    // LONGEST, and the other, with 50 of 100, half of it.
    expect(Math.max(...long())).toBeLessThan(LONGEST / 4);
    wait(1000);
    expect(long()).toEqual([LONGEST / 2, LONGEST]);
    // Nobody took any damage: nothing to see there.
    expect(dialog.ui.right.node.tap).toBeUndefined();
    dialog.close();
  });

  // The amounts of each case add up to 100, so they read as percentages. 50 is half and 33 passes
  // for a third; 48 against 47 is too close to name one alone, and five times 20 singles out
  // nobody.
  test.each<[Deed, number[], string]>([
    ["damage", [100, 0, 0], "{0}全包了"],
    ["damage", [50, 30, 20], "{0}一个人干了一半"],
    ["hurt", [33, 25, 22, 20], "{0}扛了三分之一"],
    ["damage", [48, 47, 5], "{0}和{1}不相上下"],
    ["damage", [20, 20, 20, 20, 20], "人人都出了力"],
  ])("one sentence tells whose work it was: %s, %s", (deed, amounts, words) => {
    const nothing = { damage: 0, hurt: 0, heal: 0, shield: 0, level: 1, hp: 1 };
    const hero = amounts.map((n, i) => ({ ...nothing, id: 101 + i, gridId: i + 1, [deed]: n }));
    const result = { win: true, battleTime: 1, totalTime: 1, stat: [{ gun: [], hero, skill: [] }] };
    // The names of the two heroes with the largest amounts, in that order. A sentence with fewer
    // placeholders simply leaves the rest unused.
    const [first, second] = [101, 102].map((id) => Lang(tab.heroBase[id]!.name));
    expect(verdict(deed, bestOf(result as unknown as BattleResultRecord, deed)!)).toBe(format(words, first!, second!));
  });

  // The three stages before the running one can be looked at. With 10 running these are 9, 8 and
  // 7: from 9 there is nothing newer, from 7 nothing older. With 2 running, stage 1 is the only
  // one.
  test.each([
    [10, 9, true, false],
    [10, 8, true, true],
    [10, 7, false, true],
    [2, 1, false, false],
  ])("while stage %i runs, from stage %i one can look at an older one: %s, at a newer one: %s", async (...row) => {
    const [running, shown, older, newer] = row;
    getModel("BattleModel").setData({ stageId: 70100 + running });
    const { stat } = samples.BattleWinDialog.result;
    const dialog = await openScreen("CommonBattleCountDialog", { win: true, stat, curPassId: 70100 + shown });
    expect([dialog.ui.older.visible, dialog.ui.newer.visible]).toEqual([older, newer]);
    dialog.close();
  });

  test("a lost battle from the server shows as lost, though messages leave out what is false", () => {
    const stat = [{ playerName: "a", hero: [{ id: 101, damage: 5 }] }, { playerName: "b" }];
    // The trip through the codec drops win, since false is not sent. A missing win has to count as
    // lost, and a side without a list of heroes as an empty one.
    const sent = decode("BattleResultRecord", encode("BattleResultRecord", { win: false, stat }));
    expect(linesOf(sent as BattleResultRecord)).toMatchObject([
      { won: false },
      { kind: "hero" },
      { kind: "versus" },
      { won: true },
    ]);
    expect(bestOf(sent as BattleResultRecord, "damage")?.most).toBe(5);
    // Where nobody has any of a deed there is no best, rather than a best with 0.
    expect(bestOf(sent as BattleResultRecord, "hurt")).toBeUndefined();
  });
});
