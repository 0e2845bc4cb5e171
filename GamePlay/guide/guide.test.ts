/*
 * Plays the guide from login to free play against a server in the same process, with time moved by
 * hand. `enter` sets up a player and opens the main screen, `reload` logs the same player in
 * again, and the helpers wait for a state before they tap. `lessons` holds what a player does in
 * each step, so its order must be that of the steps. The other tests cover idle players, returning
 * ones, interruptions and the talk dialogue by itself. `game` and `main` are shared and belong to
 * whoever entered last.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GOLD, MEDALS } from "#content/items";
import { Setting, tab } from "#content/tab";
import { runFrame } from "#engine/frames";
import { touchEnd, touchStart } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { HeroesUtils } from "#shared/HeroesUtils";
import { errors, openScreen, tap, wait } from "#testing";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { wholeCrew } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { readySkill } from "../shell/hud/pointed";
import type { MainView } from "../shell/main/MainView";
import { type ButtonName, buttonNamed } from "./buttons";

const views = ViewManager.Instance();
const step = () => getModel("GuideModel").getCurGuideIndex();
let game: Play;
let main: MainView;

const stages = tab.stage;
/** Whatever their enemies bear: the next one to fight wins. */
const easy = Object.fromEntries(Object.entries(stages).map(([id, row]) => [id, { ...row!, morale: 0.1 }]));
/** A new player walks in; or somebody whom `as` describes. */
const enter = async (as: (call: Call) => void = () => {}, stage: typeof stages = easy) => {
  // The guide's step is set before `as` runs, so that `as` can overwrite it, which `arrives` does.
  game = play((call) => {
    call.player.guide = 1;
    as(call);
  });
  // The table is shared by all tests, so each entry puts in the rows it wants; `stages` keeps the
  // real ones.
  Object.assign(tab, { stage });
  setLoaclDataWithUId("autoBattle", false);
  main = await openScreen("MainView", {});
};
/** The game is started again. */
const reload = async () => {
  views.returnLogin();
  // The client gets a clone: what it changes in its models must not reach the server's data by
  // itself.
  getModel("GlobalModel").handLoginServerData(structuredClone(game.game.read(game.id).data) as never);
  main = await openScreen("MainView", {});
};
/**
 * Asked anew each time, because `main` is replaced by a reload and its battle by the next one.
 */
const battle = () => main.battleInstance!;
const begun = () => battle()?.inited && !battle().over;
/**
 * At most 400 rounds of 100 ms, so 40 s of game time. The real timeout in each round lets pending
 * promises go on. `done` is called once more after it has held, so a condition that also taps must
 * bear that.
 */
const until = async (done: () => unknown) => {
  for (let i = 0; i < 400 && !done(); i++) {
    wait(100);
    await new Promise((next) => setTimeout(next));
  }
  expect(done()).toBeTruthy();
};
/** The finger points there: a tap beside it does nothing, one on it leads on. */
const follow = async (name: ButtonName) => {
  const { GuideLayer } = views.layers;
  await until(() => {
    const [hand, at] = [GuideLayer.kids[0]?.toWorld(), buttonNamed(name)?.toWorld()];
    // Less than 1 unit between hand and button counts as pointing. No lock may be left either, or
    // the tap could come while something still runs its course.
    return GuideLayer.visible && hand && at && Math.hypot(hand.x - at.x, hand.y - at.y) < 1 && !views.lockedBy.length;
  });
  tap(buttonNamed(name)!);
  wait(300);
};
const listen = async () => {
  await until(() => views.getCurDialogName() === "TalkDialog" && views.getCurDialog()!.node);
  // Time for the dialogue to slide in and for its reading time to pass. One tap is then enough,
  // because the guide hands over a single row.
  wait(3000);
  tap(views.getCurDialog()!.node);
  wait(300);
  expect(views.getCurDialogName()).not.toBe("TalkDialog");
};
const win = async () => {
  wait(500);
  await until(begun);
  // Kept from before the fight is skipped, since only a higher stage id proves that it was won.
  const { curStageID } = battle();
  battle().SetAutoBattle(true);
  battle().Skip();
  await until(() => getModel("BattleModel").getStageId() > curStageID);
};

/** A finger rests on the street for so long. */
const hold = (ms: number) => {
  const { x, y } = main.ui.field.node.toWorld(0, 200);
  touchStart(views.canvas, 1, x, y, platform.now());
  wait(ms);
  touchEnd(1, x, y);
};
/**
 * 100 ms down and 900 ms up make one tap a second, the pace for which LINGERS in the guide keeps a
 * lifted finger firing.
 */
const tapOnce = () => {
  hold(100);
  wait(900);
};

beforeEach(() => {
  views.returnLogin();
  // Emptied in place, as the array is shared with the testing module.
  errors.length = 0;
});

/** What the player does in each step, in their order. */
const lessons: (() => Promise<void>)[] = [
  win,
  async () => {
    await listen();
    await follow("player");
    await follow("lord");
    await follow("lord");
    // The new stage is celebrated until the next tap.
    await until(() => views.getCurDialog()?.node);
    wait(500);
    tap(views.getCurDialog()!.node);
    await follow("fight");
  },
  async () => {
    await until(() => {
      if (begun()) tapOnce();
      // Compared with 0 and not just for truth, since 0 is the very answer waited for.
      return begun() && readySkill(battle()) === 0 && !views.lockedBy.length;
    });
    wait(1000);
    tap(buttonNamed("skill")!);
    // A cast time above 0 shows that the tap has set off the skill.
    await until(() => battle().getPlayerSkills()[0]!.castT > 0);
    await win();
  },
  async () => {
    await listen();
    await follow("chest");
    // Whoever tapped the dialogue away still reads what to do.
    await until(() => said().includes(Lang(tab.talk[26]!.cn)));
    await follow("openChest");
    // Nobody is sent away while the chest still sneezes.
    let strays = false;
    await until(() => {
      const greeted = !!buttonNamed("goOn");
      // Once true it stays true, so a finger that shows for a single round is noticed after the
      // loop as well.
      strays ||= !greeted && views.layers.GuideLayer.visible;
      return greeted;
    });
    expect(strays).toBe(false);
    await follow("goOn");
    await follow("fight");
  },
  async () => {
    await listen();
    await win();
    await listen();
    await follow("chest");
    await follow("card");
    await follow("hire");
    await follow("goOn"); // greets the second hero
    await listen();
  },
  async () => {
    await follow("player");
    await follow("hero1");
    await follow("hero2");
    await until(() => views.layers.GuideLayer.visible && !views.lockedBy.length);
    // The street calls, and yet the gold that is left can be spent first.
    const level = () => getModel("HeroesModel").getLairdData().level;
    const before = level();
    // Tapped directly, without `follow`, because the finger is elsewhere. It gets through because
    // the guide leaves everything open while it points at the way to the fight.
    tap(buttonNamed("lord")!);
    await until(() => level() > before);
    await follow("fight");
    // Nobody fights while they read that the street is theirs.
    await until(() => views.getCurDialogName() === "TalkDialog");
    wait(200);
    const since = battle().GetLogicTick();
    wait(5000);
    // The same tick after 5 s means that the battle stood still behind the dialogue.
    expect(battle().GetLogicTick()).toBe(since);
    await listen();
  },
  async () => {
    // The great wave waits for whoever reads about heroes.
    await until(() => {
      if (main.viewIsShow) tap(main.bottomUiNode.ui.tab2);
      return !main.viewIsShow;
    });
    await win();
    wait(3000);
    // 3 s after the win the step is still 7 and no dialogue has opened, because the street is not
    // in view. It comes only after the return to the first tab.
    expect([step(), views.getCurDialogName()]).toEqual([7, ""]);
    tap(main.bottomUiNode.ui.tab1);
  },
  async () => {
    await until(() => views.getCurDialogName() === "BigWaveDialog");
    await listen();
    await follow("auto");
    // Praise is heard once, and not again after each touch.
    const praised = () => said().includes(Lang(tab.talk[24]!.cn));
    await until(praised);
    // As long as READ in the guide, after which a brief word is no longer shown.
    wait(6000);
    const after = praised();
    tapOnce();
    wait(6000);
    // In this order: silent once the time is up, silent after another touch, and still in step 8.
    expect([after, praised(), step()]).toEqual([false, false, 8]);
    // Nor is it when Auto is switched off and on.
    for (const on of [false, true]) {
      tap(buttonNamed("auto")!);
      wait(500);
      expect([battle().GetAutoBattle(), praised()]).toEqual([on, false]);
    }
    await win();
  },
];

// Lesson i belongs to step i + 1, so the eight lessons end at step 9. With reloads every lesson
// starts from a fresh login, and the step found from the saved data must be the one just reached.
test.each([false, true])("a new player is led to free play and through a great wave (reloads: %s)", async (reloads) => {
  await enter();
  for (const [i, lesson] of lessons.entries()) {
    if (reloads) await reload();
    await until(() => step() === i + 1);
    await lesson();
    await until(() => step() > i + 1);
  }
  expect([step(), views.lockedBy, errors]).toEqual([9, [], []]);
});

test.each<[string, () => void]>([
  ["tap once a second", tapOnce],
  [
    "come late, then rest",
    () => {
      // Only a fight that has just begun is left alone for 30 s; later rounds go straight to
      // holding for 5 s.
      if (battle().GetLogicTick() < 5000) wait(30_000);
      hold(5000);
    },
  ],
])("hands that %s win the first two stages", async (_, play) => {
  // The real rows, not the easy ones: these hands have to win by themselves.
  await enter(undefined, stages);
  const ends = vi.spyOn(main, "onBattleEnd");
  for (const [i, lesson] of lessons.slice(0, 3).entries())
    if (i === 1) await lesson();
    else await until(() => step() > i + 1 || void (begun() && play()));
  // Two battles ended and both were won; a lost try would add a call with false.
  expect([ends.mock.calls, errors]).toEqual([[[true], [true]], []]);
});

/** What stands over the street. */
const said = (node: Node = views.layers.GuideTipLayer): string[] =>
  node.shown
    ? [(node.comp as { text?: string } | undefined)?.text ?? "", ...node.kids.flatMap((kid) => said(kid))]
    : [];
test.each([
  ["quick", 60],
  ["slow", 12],
])("on a %s machine new players who touch nothing read what to do, and the fight waits", async (_, rate) => {
  const hint = Lang(tab.talk[20]!.cn);
  // No two fights are alike: some of them would hide a mistake.
  for (let players = 0; players < 4; players++) {
    // `beforeEach` runs once for the whole test, so each further player needs a logout here.
    views.returnLogin();
    await enter(undefined, stages);
    for (let frames = 0; frames < 400 && !said().includes(hint); frames++) {
      // The clock takes milliseconds and the frame seconds: at rate 12 that is about 83.3 ms and
      // 0.083 s. 400 frames then last some 33 s, at rate 60 under 7 s.
      testPlatform().pass(1000 / rate);
      runFrame(views.canvas, 1 / rate);
      await new Promise((next) => setTimeout(next));
    }
    wait(5000);
    const since = battle().GetLogicTick();
    wait(10_000);
    // The hint still stands there and the tick has not moved in 10 s: the fight is held until
    // somebody touches the street.
    expect([said().includes(hint), battle().GetLogicTick()]).toEqual([true, since]);
  }
});

/** Where somebody is whom the server knows like this. */
const arrives = async (stageId: number, saved: number, more: (call: Call) => void = () => {}) => {
  // `more` comes last, when stage and step are set. The step is read as soon as the screen is
  // open, before anything is played.
  await enter((call) => {
    call.player.guide = saved;
    call.player.battle.stageId = stageId;
    more(call);
  });
  return step();
};

test("whoever comes back goes on where they were, and players past these stages notice nothing", async () => {
  const raised = ({ player }: Call) => void Object.assign(player.heroes.laird, { level: 10, stage: 1 });
  const rich = (call: Call) =>
    grant(call, [
      [GOLD, 5000],
      [MEDALS, 50],
    ]);
  // Entries run one after another, as each replaces the shared game. A saved step below 7 is
  // searched from 1, a later one from itself. So stage 70102 with 1 saved gives 3 without means
  // and 2 with them, and 8 saved gives 8 at stage 70105 but 9 at 70106.
  const steps = [
    await arrives(70101, 1),
    // Who can't pay for growth is not asked for it.
    await arrives(70102, 1),
    await arrives(70102, 1, rich),
    await arrives(70102, 3, raised),
    await arrives(70103, 4, (call) => grant(call, [[11001, 1]])),
    await arrives(70104, 7, wholeCrew),
    await arrives(70105, 8, wholeCrew),
    await arrives(70106, 8, wholeCrew),
    await arrives(70130, 1, wholeCrew),
  ];
  expect(steps).toEqual([1, 3, 2, 3, 4, 7, 8, 9, 9]);
  expect([getModel("GuideModel").isGuiding(), views.getGuideLayerVisible(), views.lockedBy]).toEqual([
    false,
    false,
    [],
  ]);
});

test("each hero asks beside their own button, also when somebody else sits before them", async () => {
  const [first, second] = tab.pace[70104]!.heroes as [number, number];
  // Somebody who is neither of the two speakers, to take the seat before them.
  const other = tab.pace[70108]!.heroes.find((id) => id !== first && id !== second)!;
  await arrives(70104, 5, (call) => {
    for (const id of [first, second, other]) grant(call, [[id, 1]]);
    grant(call, [[GOLD, 5000]]);
    Object.assign(call.player.heroes.laird, { level: 10, stage: 1 });
    call.player.drawHeroes.heroes = [{ drawId: 1, times: 1, free: 1, one: 0, ten: 0, redTimes: 0, exgTimes: 0 }];
  });
  // Makes sure of the seating that the test depends on: a guide that went by seats would point at
  // `other` first.
  expect(HeroesUtils.seated()).toEqual([other, first, second]);
  const levels = () => [first, second, other].map((id) => getModel("HeroesModel").getGrowthStep(id).level);
  await follow("player");
  await follow("hero1");
  await until(() => levels()[0]! > 1);
  await follow("hero2");
  await until(() => levels()[1]! > 1);
  // The third hero has not grown, so neither finger led to the wrong button.
  expect(levels()[2]).toBe(1);
});

test("a lost stage and a dialogue of the system hold nobody up", async () => {
  await enter();
  await until(begun);
  await until(() => views.getGuideLayerVisible());
  const dialog = await openScreen("LanguageDialog");
  // Over a foreign dialogue there is no "goOn" to point at, so the guide takes back both finger
  // and lock.
  await until(() => !views.getGuideLayerVisible() && !views.lockedBy.length);
  dialog.close();
  await until(() => views.getGuideLayerVisible());
  battle().Skip(); // nobody aims
  await until(() => battle().over);
  await until(begun);
  // Nothing was gained by the lost fight: the same step and the same stage begin again.
  expect([step(), battle().curStageID]).toEqual([1, 70101]);
  await until(() => views.getGuideLayerVisible() && !views.lockedBy.length);
});

test("a dialogue speaks a line with each tap, skips those that no table has, and stays until it can be read", async () => {
  play();
  // 999 stands for an id without a row, so two lines remain and the second tap already closes.
  const talk = await openScreen("TalkDialog", { talks: [3, 999, 21] });
  const said = () => [talk._closeFlag, talk.ui.name.text];
  expect(said()).toEqual([false, "包小达"]);
  tap(talk.ui.tap);
  wait(1000);
  expect(said()).toEqual([false, "笼婆婆"]);
  tap(talk.ui.tap);
  expect(talk._closeFlag).toBe(true);

  // The settings are shared, so the old reading time is kept here and put back below.
  const read = Setting[302];
  Setting[302] = 3;
  const slow = await openScreen("TalkDialog", { talks: [3] });
  tap(slow.ui.tap);
  // Too early: the single line has been spoken, but the 3 s are not over, so the tap only makes
  // the bubble pulse.
  expect(slow._closeFlag).toBe(false);
  wait(3000);
  tap(slow.ui.tap);
  expect(slow._closeFlag).toBe(true);
  Setting[302] = read;
  // Nobody is held up by nothing to say.
  const nothing = await openScreen("TalkDialog", { talks: [] });
  // Closed without a tap, and no animation lock is left over.
  expect([nothing._closeFlag, views.lockedBy]).toEqual([true, []]);
});
