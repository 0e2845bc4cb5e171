/*
 * Tests the main screen as a player meets it: the battle on the street, the tabs, the top bar,
 * news and hints. A server inside the test answers, and `wait` lets the game's time pass. Many
 * tests begin with `enter`, which prepares a player at a stage and opens the screen; `game` then
 * holds that player, so that a test can change the server's data halfway. Views, models and the
 * list of errors are shared by the tests, which is why each begins at the login with an empty
 * list.
 */
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { setJson } from "#engine/assets";
import { prefabPath } from "#engine/data";
import type { Node } from "#engine/Node";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { errors, openScreen, reconnect, speak, tap, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { employ } from "../../../server/welcome";
import { BattleInstance } from "../../battle/flow/BattleInstance";
import { mainLine } from "../../battle/render/mainLine";
import { BattleMode } from "../../battle/sim/enums";
import lobby from "../../union/lobby/UnionCreateTabView.prefab";
import type { MainView } from "./MainView";

const views = ViewManager.Instance();
const PAPER_CHEST = 11001;
let game: Play;

const enter = (stageId: number, more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = stageId;
    // Runs before the features are marked as told, so a mark that is deleted in `more` would be
    // set again. Tests that want news delete the mark later, through `game.change`.
    more(call);
    // Old news.
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  return openScreen("MainView", {});
};
const begun = (main: MainView) => main.battleInstance?.inited === true && !main.battleInstance.over;
/**
 * Skips the running stage and leaves time for the result and the start of the next one. The win
 * itself depends on stage and player: at 70110, further down, the same skip ends in a loss.
 */
const win = (main: MainView) => {
  main.battleInstance!.SetAutoBattle(true);
  main.battleInstance!.Skip();
  wait(2500);
};

beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
});

test("a won stage is counted and the next one begins, whatever tab is chosen", async () => {
  const main = await enter(70102);
  expect(begun(main)).toBe(true);
  tap(main.bottomUiNode.ui.tab2);
  expect([main.viewIsShow, main.ui.field.visible]).toEqual([false, false]);
  win(main);
  // The battle goes on unseen: 70102 is won and 70103 already runs while its field stays hidden.
  expect([main.battleInstance!.curStageID, begun(main), main.ui.field.visible]).toEqual([70103, true, false]);
  expect(getModel("ItemModel").getCoinNum()).toBeGreaterThan(0);
  tap(main.bottomUiNode.ui.tab1);
  expect(main.ui.field.visible).toBe(true);
  tap(main.topUserInfo!.ui.report);
  wait(300);
  expect(views.getCurDialogName()).toBe("CommonBattleCountDialog");
  expect(errors).toEqual([]);
});

// The main line's own mode is tried as well, because a second battle of that mode must also push
// out the running one.
test.each([BattleMode.Tower, BattleMode.Mainline])(
  "only one battle runs: the main line makes room for another and begins anew after it (%i)",
  async (mode) => {
    const main = await enter(70102);
    const first = main.battleInstance!;
    const other = BattleInstance.Create(mode);
    wait(500);
    expect([first.destroyed, main.battleInstance]).toEqual([true, undefined]);
    other.destroy();
    // With no battle of its own, the main line looks at this flag and not at whether the street is
    // seen. Without it the field would stay empty after the other battle is gone.
    getModel("BattleModel").setBeginMainBattle(true);
    wait(500);
    const second = main.battleInstance!;
    wait(100);
    // The battle must still be `second` after another 100 ms: the restart clears its flags, so it
    // happens once and not on every frame.
    expect([begun(main), second.curStageID, main.battleInstance]).toEqual([true, 70102, second]);
  },
);

test("a boss is announced in time, and what he asks stays instead of task and chat until the fight is over", async () => {
  play();
  // A stage that is handed over runs in place of the one the server would give, so the test knows
  // which boss will come.
  const main = await openScreen("MainView", { stage: mainLine(70140) });
  const battle = main.battleInstance!;
  battle.SetAutoBattle(true);
  const { boss, task, ticker } = main.battleUiView.ui;
  const isThere = () => [...battle.logic.pawns.values()].some((pawn) => pawn.boss);
  // Lets up to 100 s pass in steps of one second until `happens` is true. It returns the logic
  // tick even when the time runs out, so the expectations must show whether it happened.
  const until = (happens: () => boolean) => {
    for (let s = 0; s < 100 && !happens(); s++) wait(1000);
    return battle.logic.tick;
  };
  const announced = until(() => boss.visible);
  expect([isThere(), boss.ui.who.text, boss.ui.ask.text]).toEqual([false, tab.prompt[313]!.name, tab.prompt[313]!.ask]);
  // Both values are logic ticks: the line about the boss shows more than 4000 ticks before his
  // pawn is on the field.
  expect(until(isThere) - announced).toBeGreaterThan(4000);
  expect([boss.visible, task.visible, ticker.visible]).toEqual([true, false, false]);
  until(() => battle.over);
  expect(boss.visible).toBe(false);
  expect(errors).toEqual([]);
});

test.each(["Chinese", "English"] as const)("in %s of Shutters hears only who has them", async (language) => {
  speak(language);
  onTestFinished(() => speak("Chinese"));
  play();
  const main = await openScreen("MainView", {});
  const { boss } = main.battleUiView.ui;
  const { sp1, sp2 } = tab.prompt[221]!;
  // Holds just enough of a battle for `watch`: one totem of camp 2 with `fills` at 1. The cast
  // below is needed because it is no full battle.
  const circle = {
    checkPawnReplay: Number,
    spawnPawnInfo: new Map(),
    totems: new Map([[1, { camp: 2, D: { fills: 1 } }]]),
  };
  // The text is read before and after `watch`, so a change made by it would show. With shutters
  // the first wording stays and `watch` gives true; without them the second wording is there from
  // the start and it gives false.
  const said = [true, false].map((hasShutters) => {
    boss.announce(221, hasShutters);
    const before = boss.ui.ask.text;
    return [before, boss.watch(circle as never), boss.ui.ask.text];
  });
  expect(said).toEqual([
    [sp1, true, sp1],
    [sp2, false, sp2],
  ]);
});

test("a fault holds the battle until any tap, be it on another tab", async () => {
  const main = await enter(70102);
  const battle = main.battleInstance!;
  // Throws on a single update, and later calls run the real code. If the tick still stands after
  // that, the fault holds the battle and not the mock.
  vi.spyOn(battle.logic, "Update").mockImplementationOnce(() => {
    throw new Error("a fault");
  });
  wait(200);
  const held = battle.GetLogicTick();
  wait(200);
  expect([battle.GetLogicTick(), errors.length]).toEqual([held, 1]);
  tap(main.bottomUiNode.ui.tab2);
  wait(200);
  expect(battle.GetLogicTick()).toBeGreaterThan(held);
});

test("a changed line-up fights at once, but only where the player can see it", async () => {
  const main = await enter(70108, (call) => employ(call, 101));
  tap(main.bottomUiNode.ui.tab2);
  const first = main.battleInstance!;
  const form = game.game.read(game.id).data.forms!.forms[0]!;
  // An empty grid takes everybody out of the line-up. Somebody who leaves is a reason to begin
  // anew, while one who merely joins is not.
  const grid = {};
  send("FormationServer", "Save", { form: { type: 0, team: [{ ...form.team[0]!, grid }] } });
  wait(500);
  // Behind another tab the wish for a new battle is only noted; it is carried out once the street
  // is seen again.
  expect(first.destroyed).toBe(false);
  tap(main.bottomUiNode.ui.tab1);
  wait(500);
  expect([first.destroyed, begun(main)]).toEqual([true, true]);
  const second = main.battleInstance!;
  expect(second.GetBattleInfo().fighters[0]!.hero).toHaveLength(0);
  // So does a new helper, and nothing else that the server says of the battle.
  const battle = getModel("BattleModel");
  battle.updateData({ morale: 1 });
  wait(100);
  expect(second.destroyed).toBe(false);
  // Only news tagged as help makes the main line begin anew, which is why the morale above left
  // the battle alone.
  battle.updateData({ help: { using: { id: 101, level: 5, star: 1, stage: 0, name: "", endTime: 0 }, usingBegin: 1 } });
  wait(100);
  expect(second.destroyed).toBe(true);
});

test("whoever comes out of a chest fights from the next stage on, and the running one goes on", async () => {
  const main = await enter(70103, (call) => {
    Object.assign(call.player.heroes.laird, { level: 60, stage: 5 });
    grant(call, [[PAPER_CHEST, 1]]);
  });
  const battle = main.battleInstance!;
  const fighting = () => battle.GetBattleInfo()!.fighters[0]!.hero!.map(({ id }) => id);
  wait(3000);
  expect(fighting()).toEqual([]);
  // The tick is kept to show later that the battle moved on. The hero to expect is the first one
  // in the stage's own row.
  const [tick, [next]] = [battle.GetLogicTick(), tab.pace[70103]!.heroes];
  send("ChestServer", "Open", { id: PAPER_CHEST, count: 1 });
  wait(500);
  expect(getModel("FormationModel").getHeroArrayByFormationType()).toEqual([next]);
  // The same battle with a higher tick: the hero is in the line-up already, but her joining did
  // not cost the running stage.
  expect([main.battleInstance, battle.GetLogicTick() > tick]).toEqual([battle, true]);
  win(main);
  expect([battle.curStageID, fighting()]).toEqual([70104, [next]]);
});

/** The server refuses every stage until `give` is called. */
const enterInVain = async () => {
  game = play((call) => {
    call.player.battle.stageId = 70102;
  });
  const { answer } = net;
  // Only the request for a stage is refused; everything else still reaches the real answer, so
  // that the rest of the screen can work.
  net.answer = (service, method, request) =>
    method === "StageBegin" ? { result: { code: RET.Refused } } : answer(service, method, request);
  const give = () => {
    net.answer = answer;
  };
  return { main: await openScreen("MainView", {}), give };
};

test("while the server gives no stage, everything else works; the stage comes later", async () => {
  const { main, give } = await enterInVain();
  tap(main.bottomUiNode.ui.tab2);
  expect(main.bottomUiNode.getCurrentView()).toBe("player");
  tap(main.bottomUiNode.ui.tab1);
  give();
  // The test does nothing more than wait here: the main line has to ask for its stage again by
  // itself.
  wait(3500);
  expect(begun(main)).toBe(true);
});

test("another battle stays the only one, also when the main line was waiting for its stage", async () => {
  const { main, give } = await enterInVain();
  // The tower takes the field while the main line has no stage yet. Should an answer for the old
  // battle still come, `begin` drops it, because that battle is no longer the current one.
  const other = BattleInstance.Create(BattleMode.Tower);
  give();
  wait(3500);
  expect(main.battleInstance).toBeUndefined();
  other.destroy();
  getModel("BattleModel").setBeginMainBattle(true);
  wait(100);
  expect(begun(main)).toBe(true);
});

test("a closed tab says why and changes nothing", async () => {
  const main = await enter(70102);
  main.bottomUiNode.gotoLayer(3);
  main.bottomUiNode.gotoLayer(9);
  // Index and view are checked together, since a refused tab must neither be marked as chosen nor
  // hide the street.
  expect([main.bottomUiNode.curIndex, main.viewIsShow]).toEqual([1, true]);
});

test("the union's tab opens with the server's answer: not without it, nor once the player has gone elsewhere", async () => {
  const layer = { bottomServerBackUP: vi.fn(), updateView: vi.fn() };
  const restore = Class.keep();
  const path = prefabPath("union", "UnionCreateTabView");
  onTestFinished(() => {
    restore();
    setJson(path, JSON.parse(JSON.stringify(lobby.d)));
  });
  // A bare box replaces the union's layout, so the test needs nothing of its real screen. The real
  // layout and class come back when the test is finished, even if it fails.
  setJson(path, { t: "box" });
  Class.set(
    "UnionCreateTabView",
    class extends BaseLayer {
      override oninit = () => void Object.assign(this, layer);
      /**
       * Loading takes 50 ms, which leaves room for a second answer to come before the first layer
       * is ready.
       */
      override PreloadRes = (done: () => void) => ScheduleManager.Instance().DelayCall(50, this, done, 1);
    },
  );
  const main = await enter(70130);
  const { answer } = net;
  const bar = main.bottomUiNode;
  net.answer = (service, method, request) =>
    service === "GuildServer" ? { result: { code: RET.Refused } } : answer(service, method, request);
  tap(bar.ui.tab6);
  expect([bar.curIndex, main.viewIsShow, main.ui.field.visible]).toEqual([1, true, true]);

  let tappedMeanwhile: () => void;
  net.answer = (service, method, request) => {
    if (service !== "GuildServer") return answer(service, method, request);
    // Called before the answer is returned, so whatever it does happens while the request is still
    // under way.
    tappedMeanwhile();
    return { guilds: [{ name: "老街联盟" }], nextIndex: 20 };
  };
  tappedMeanwhile = () => bar.gotoLayer(2);
  tap(bar.ui.tab6);
  expect(bar.getCurrentView()).toBe("player");

  // Whoever taps twice on a slow line has two answers.
  tappedMeanwhile = () => {
    // It empties itself before it asks again; otherwise the second request would call it once
    // more, and so on without end.
    tappedMeanwhile = () => {};
    bar.gotoLayer(6);
  };
  tap(bar.ui.tab6);
  wait(100);
  expect(main.layers.filter(({ className }) => className === "UnionCreateTabView")).toHaveLength(1);
  expect([bar.getCurrentView(), main.viewIsShow]).toEqual(["union", false]);
  tap(bar.ui.tab6);
  // The first two calls must bring the layer the same things: the list of guilds and the next
  // index, 20.
  const [first, again] = layer.bottomServerBackUP.mock.calls;
  expect([first![0][0].name, first![1], again]).toEqual(["老街联盟", 20, first]);
  expect(layer.updateView).toHaveBeenCalledOnce();
  net.answer = answer;
});

test("what the game's makers push takes effect: the profiler comes and goes, or the battle races", async () => {
  const main = await enter(70102);
  const { ProfilerLayer } = views.layers;
  const race = vi.spyOn(main.battleInstance!, "SetBattleSpeedLevel");
  // The order matters: the spy keeps its calls, so once level 8 was asked for, the second value
  // would stay true. That is why 2 comes last.
  const seen = [1, 0, 2].map((showFps) => {
    Class.New("SystemServer").NotifyCommon(undefined, { showFps });
    wait(100);
    return [ProfilerLayer.visible, race.mock.calls.some(([level]) => level === 8)];
  });
  expect(seen).toEqual([
    [true, false],
    [false, false],
    [false, true],
  ]);
});

test("the enemies' morale shows for those who want to know it, at its level", async () => {
  const main = await enter(70102);
  const { morale } = main.topUserInfo!.ui;
  expect(morale.visible).toBe(false);
  const battle = getModel("BattleModel");
  battle.setShowMorale(true);
  // The numbers in the texts' names don't rise with the morale: 0 reads SQ_3, 0.5 reads SQ_4, 1.2
  // reads SQ_2 and 2 reads SQ_1.
  const shown = [0, 0.5, 1.2, 2].map((value) => {
    battle.updateData({ morale: value });
    main.topUserInfo!.onTop();
    return morale.ui.level.text;
  });
  expect(shown).toEqual(["SQ_3", "SQ_4", "SQ_2", "SQ_1"].map(Lang));
  tap(main.bottomUiNode.ui.tab2);
  expect(morale.visible).toBe(false);
  battle.setShowMorale(false);
});

test("news of a feature waits until the player looks at the street, and is told once", async () => {
  const main = await enter(70102);
  tap(main.bottomUiNode.ui.tab2);
  win(main);
  expect(views.getCurDialogName()).toBe("");
  tap(main.bottomUiNode.ui.tab1);
  wait(500);
  // Still no news on the street, because `enter` has marked it all as told. Only the emptied marks
  // below make some due.
  expect(views.getCurDialogName()).toBe("");
  game.change((call) => {
    call.player.clDBSave.systemOpen = {};
  });
  // The change above is made on the server's side; the client learns of it when its model is
  // filled with the new data.
  getModel("UserModel").setData({ ...game.game.read(game.id).data } as never);
  tap(main.bottomUiNode.ui.tab1);
  wait(500);
  expect(views.getCurDialogName()).toBe("SystemOpenView");
  wait(30_000);
  expect(views.getCurDialogName()).toBe("");
  expect(getModel("UserModel").getSystemOpenAniStatus(107)).toBe(true);
  tap(main.bottomUiNode.ui.tab1);
  wait(500);
  expect(views.getCurDialogName()).toBe("");
});

test("without a line, too, news of a feature ends, and is told once", async () => {
  const main = await enter(70103);
  // Just one mark is removed, so just one piece of news is due.
  game.change((call) => void delete call.player.clDBSave.systemOpen[107]);
  getModel("UserModel").setData({ ...game.game.read(game.id).data } as never);
  const goToStreet = () => {
    tap(main.bottomUiNode.ui.tab1);
    wait(500);
    return views.getCurDialogName();
  };
  expect(goToStreet()).toBe("SystemOpenView");
  // The line is cut while the news is on screen. The dialog must end all the same, and the client
  // must remember that it was told, though the server can't be reached.
  net.cut(true);
  wait(8000);
  expect([views.getCurDialogName(), goToStreet()]).toEqual(["", ""]);
  await reconnect(() => getModel("UserModel").getSystemOpenAniStatus(107));
});

test("news that came under a dialog is told when it closes", async () => {
  const main = await enter(70102);
  game.change((call) => {
    delete call.player.clDBSave.systemOpen[107];
  });
  // Opened before the win, so that the news falls due while a dialog is on top. The next stage
  // begins beneath it, and the news waits.
  const dialog = await openScreen("BattleAutoDialog", {});
  win(main);
  expect([main.battleInstance!.curStageID, views.getCurDialogName()]).toEqual([70103, "BattleAutoDialog"]);
  dialog.close();
  wait(500);
  expect(views.getCurDialogName()).toBe("SystemOpenView");
});

test("after a lost stage the finger points once: at a skill that was never cast, else at heroes who can grow", async () => {
  const { AdFingerLayer } = views.layers;
  AdFingerLayer.visible = false;
  const main = await enter(70110);
  game.change((call) => grant(call, [[GOLD, 1e6]]));
  const { auto, skills } = main.battleUiView.ui;
  // Skips to the end of the stage and waits up to 20 s for the finger. It gives whether the finger
  // shows and whether it is less than one unit from its target, both measured in world coordinates
  // because they hang under different parents.
  const afterLoss = (target: Node) => {
    main.battleInstance!.Skip();
    for (let s = 0; s < 20 && !AdFingerLayer.visible; s++) wait(1000);
    const [finger, at] = [AdFingerLayer.kids[0]!.toWorld(), target.toWorld()];
    return [AdFingerLayer.visible, Math.hypot(finger.x - at.x, finger.y - at.y) < 1];
  };
  expect(afterLoss(skills.ui.skill1.node)).toEqual([true, true]);
  wait(5000);
  expect(AdFingerLayer.visible).toBe(false);
  tap(auto);
  expect(afterLoss(main.bottomUiNode.getButton("player")!)).toEqual([true, true]);
  const words = () => views.layers.TipLayer.kids.filter(({ visible }) => visible).length;
  expect(words()).toBe(1);
  tap(main.bottomUiNode.ui.tab2);
  wait(100);
  expect([AdFingerLayer.visible, words()]).toEqual([false, 0]);
  // Nobody who comes back from there is sent there again.
  main.battleInstance!.Skip();
  wait(1000);
  tap(main.bottomUiNode.ui.tab1);
  // Looked at every second for 8 s, since a finger that came and went in between would escape a
  // single look at the end.
  for (let s = 0; s < 8; s++) {
    wait(1000);
    expect([AdFingerLayer.visible, words()]).toEqual([false, 0]);
  }
  tap(auto);
});

test("a speed-up sets the battle's pace while it runs, also from one stage to the next", async () => {
  const main = await enter(70110);
  const endTime = getModel("UserModel").getServerTime() + 3;
  const battle = getModel("BattleModel");
  battle.setBattleSpeed(4); // more than this player may have
  battle.updateData({ auto: { endTime, free: 0, diamond: 0 } });
  wait(1100);
  // A speed of 4 was asked for, but the battle runs at 2, the most this player may have.
  expect(main.battleInstance!.GetBattleSpeed()).toBe(2);
  main.battleInstance!.Skip();
  wait(100);
  // The clock jumps to the end of the speed-up after one battle is over and before the next has
  // begun. The new battle must find that out for itself and start at 1, not go on at 2.
  vi.spyOn(getModel("UserModel"), "getServerTime").mockReturnValue(endTime); // it ends between two battles
  while (!begun(main)) wait(10);
  expect([main.battleInstance!.GetBattleSpeed(), main.battleUiView.ui.speed.ui.word.text]).toEqual([1, "×1"]);
  vi.restoreAllMocks();
  battle.setBattleSpeed(2);
});

test("a higher speed is told until the player has seen where it is chosen", async () => {
  const allowed = vi.spyOn(getModel("TalentModel"), "getTalentValueByType").mockReturnValue(3);
  const main = await enter(70110);
  const { ticker } = main.battleUiView.ui;
  // Both are needed: the ticker has other news to show, and a hidden one may still hold the old
  // text.
  const isTold = () => ticker.ui.news.visible && ticker.ui.news.text === "3倍速开启";
  for (let s = 0; s < 20 && !isTold(); s++) wait(1000);
  expect(isTold()).toBe(true);
  const dialog = await openScreen("BattleAutoDialog", {});
  const { ui } = dialog;
  // The first tap goes up to the new speed, 3; the second goes round to 2 again.
  const speeds = [0, 1].map(() => {
    tap(ui.level);
    return getModel("BattleModel").getBattleSpeed();
  });
  expect(speeds).toEqual([3, 2]);
  dialog.close();
  wait(5000);
  // The ticker changes what it shows, so it is watched for 70 s, second by second, to make sure
  // that the news doesn't come round again.
  for (let s = 0; s < 70; s++) {
    wait(1000);
    expect(isTold()).toBe(false);
  }
  allowed.mockRestore();
});
