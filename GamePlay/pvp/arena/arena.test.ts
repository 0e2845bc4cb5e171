/*
 * Plays the arena's two cups through its screens and its model, against a game that `begin` sets
 * up afresh before each test. The tests share `game`, the spy on tips and the list of sent
 * requests. A test first changes the player or the clock, then opens a screen or starts a fight,
 * taps, and waits with `until` for the next view or dialog. What is compared before and after a
 * fight has to be read before the fight ends, because the answer overwrites the model.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ScheduleManager } from "#main/ScheduleManager";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import type { PlayerCard } from "#net/HttpUtils";
import type { RankEntry } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { openScreen, speak, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { type Play, play } from "../../../server/testing/play";
import { BattleReplayManager } from "../../battle/flow/BattleReplayManager";
import type { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../../samplePlayer";
import type { ArenaChallengeDialog } from "./ArenaChallengeDialog";
import { ArenaPeakFirstRState, ArenaRState } from "./ArenaModel";
import type { ArenaView } from "./ArenaView";
import { enterArena } from "./arenaDoor";
import { fightForPlace, fightRival, findRival } from "./fightArena";
import type { PVPBattleView } from "./PVPBattleView";
import { nameOf } from "./playerNames";

const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const battle = () => views.getCurView() as unknown as PVPBattleView;
const dialog = <D = BattleWinDialog>() => views.getCurDialog() as unknown as D;
const arena = () => getModel("ArenaModel");
/**
 * The view can be the current one before its battle is ready, so both are awaited; a tap on skip
 * needs the battle.
 */
const begun = () => until(() => views.getCurViewName() === "PVPBattleView" && battle().battleInstance?.inited);
const sent = (method: string) => net.sent.filter(([service, name]) => service === "ArenaServer" && name === method);
let game: Play;

/** A Wednesday; the city's cup opens on Thursday at six. */
const begin = (change: (call: Call) => void = () => {}, time = "2027-03-10 12:00") => {
  game = play(
    (call) => {
      // The sample comes first, so that `change` can overwrite what it has set.
      samplePlayer(call);
      change(call);
    },
    7,
    time,
  );
};
beforeEach(async () => {
  // The views, the spy and the list of requests outlive a single test. They are emptied before
  // `begin`, so nothing from the test before is counted in this one.
  views.returnLogin();
  tips.mockClear();
  net.sent.length = 0;
  begin();
  await openScreen("CounterView");
});
const enter = async (): Promise<ArenaView> => {
  enterArena();
  await until(() => views.getCurViewName() === "ArenaView");
  return views.getCurView() as unknown as ArenaView;
};

/** Without the arena's screen: somebody about as strong, or a place above the player's. */
const fightInStreet = () =>
  ask("ArenaServer", "Enter", {}, (entered) => {
    // The model takes the answer before a rival is looked for, in the same order as at the arena's
    // door.
    arena().setEnterData(entered);
    findRival((id) => fightRival(id));
  });
const fightInCity = () =>
  ask("ArenaServer", "EnterPeak", {}, (entered) => {
    arena().setPeakEnterData(entered);
    // The fight is for the place of the first in the list that the server has just sent.
    fightForPlace(entered.chaps[0]!.rank!);
  });

test("a battle in the street moves points and places, and who has seen it is back where they came from", async () => {
  fightInStreet();
  await begun();
  // Both are read before the skip, since the end of the battle moves them.
  const [before, points] = [arena().getCurRank(), arena().getData().score!];
  // Whoever falls is still counted.
  const whole = () => [battle().ui.own, battle().ui.enemy].map(({ ui }) => ui.hpText.text.split("/")[1]);
  const came = whole();
  tap(battle().ui.skip);
  await until(() => views.getCurDialogName());
  wait(2500);
  // The text reads as current/full, and `whole` takes the part after the slash, so damage does not
  // matter here, but a lost or changed fighter would.
  expect(whole()).toEqual(came);
  const { ownPoints, enemyPoints, place } = dialog().ui.match.ui;
  const won = views.getCurDialogName() === "BattleWinDialog";
  // `Number` also reads a signed text: +12 for the player must stand against -12 for the enemy,
  // and a gain must go with a victory.
  const moved = Number(ownPoints.text);
  expect([moved > 0, Number(enemyPoints.text)]).toEqual([won, -moved]);
  expect([arena().getData().score, place.text]).toEqual([points + moved, `第${arena().getCurRank()}名`]);
  // A smaller number is a better place. Equality is allowed both ways, because a fight need not
  // move the place.
  expect(won ? arena().getCurRank() <= before : arena().getCurRank() >= before).toBe(true);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");
});

test("early on nobody can skip, and a refused end leads back without a result", async () => {
  // The stage is set before the fight begins, since the view gets `showSkip` with its params.
  game.change(({ player }) => {
    player.battle.stageId = 70120;
  });
  fightInStreet();
  await begun();
  tap(battle().ui.skip);
  wait(200);
  expect([tips.mock.lastCall?.[0], battle().battleInstance!.over]).toEqual(["打赢主线第30关，就能跳过", false]);
  // The usual answers are kept for the other requests; just `End` is refused.
  const { answer } = net;
  net.answer = (...request) => (request[1] === "End" ? { result: { code: RET.Refused } } : answer(...request));
  // Goes to the battle itself, past the view's button, which does nothing but show a tip here.
  battle().battleInstance!.Skip();
  await until(() => views.getCurViewName() === "CounterView");
  expect(views.getCurDialogName()).toBe("");
});

test("in the city somebody strong keeps the place, and the player keeps theirs", async () => {
  fightInCity();
  await begun();
  const before = arena().getPeakRank();
  // Others have changed places since the list was opened.
  arena().setPeakEnterData({ ranks: { me: { ...arena().getPeakEnterData().me!, rank: before + 5 } as RankEntry } });
  tap(battle().ui.skip);
  await until(() => views.getCurDialogName());
  wait(2500);
  // The model was made to believe in a place five lower, so this holds only if the end of the
  // fight puts the true one back.
  expect([views.getCurDialogName(), arena().getPeakRank()]).toEqual(["BattleFailDialog", before]);
  const { place, climbed } = dialog().ui.match.ui;
  expect([place.text, climbed.visible]).toEqual([`第${before}名`, false]);
});

test("from the list to a fight unseen: its end shows both places, and the list has new rivals and a bun less", async () => {
  Singletons.AddSingleton(BattleReplayManager.Create());
  const view = await enter();
  tap(view.ui.street.ui.go);
  await until(() => views.getCurDialogName() === "ArenaChallengeDialog");
  const list = dialog<ArenaChallengeDialog>();
  const names = () => list.ui.rivals.cells.map(({ name }) => name.text);
  tap(list.ui.skip);
  // Nought of ten fights: the tap shows the tip and the switch stays off.
  expect([tips.mock.lastCall?.[0], list.ui.skip.on]).toEqual(["打了0场，满10场就能跳过", false]);
  game.change(({ player }) => {
    // Exactly ten is already enough.
    player.arena.totalBTimes = 10;
  });
  tap(list.ui.skip);
  expect(list.ui.skip.on).toBe(true);

  // Taken before the fight, whose end changes the place and brings other rivals.
  const [rank, rivals] = [arena().getCurRank(), names()];
  expect(rivals).toHaveLength(3);
  tap(list.ui.rivals.cells[0]!.fight);
  // Either outcome will do; what counts is that the dialog shows the places as the model has them.
  await until(() => /^Battle(Win|Fail)Dialog$/.test(views.getCurDialogName()));
  expect(dialog().inData.match!.rank).toEqual({ before: rank, now: arena().getCurRank() });
  // One of five free fights is spent. Further down, the row of buns must show the same four.
  expect(arena().freeFights).toBe(4);
  tap(dialog().ui.back);
  await until(() => views.getCurDialogName() === "ArenaChallengeDialog");
  expect(names()).not.toEqual(rivals);
  expect(list.ui.buns.cells.filter(({ bun }) => bun.pic === "tex/ui/arena/bun")).toHaveLength(4);
});

test("without a free fight and without a bun, buns are for sale and nothing begins", async () => {
  game.change(({ player }) => {
    // Uses up the five free fights, so the next one would need a bun.
    player.arena.chapTimes = 5;
  });
  const view = await enter();
  tap(view.ui.street.ui.go);
  await until(() => views.getCurDialogName() === "ArenaChallengeDialog");
  tap(dialog<ArenaChallengeDialog>().ui.rivals.cells[1]!.fight);
  await until(() => views.getCurDialogName() === "Wd2_5");
  // The offer has to come before any request: a `Begin` would mean that a fight had started
  // unpaid.
  expect(sent("Begin")).toEqual([]);
});

test("a week begins with news, a new league once, and the city's cup for whoever is in it", async () => {
  await enter();
  expect(views.getCurDialogName()).toBe("");
  // `enterArena` returns at once while the arena is the current view, so the screen has to be left
  // before it can be entered again.
  views.returnLogin();
  await openScreen("CounterView");
  const clock = game.game.clock;
  clock.set(clock.read("2027-03-15 12:00"));
  game.change(() => {});
  let view = await enter();
  await until(() => views.getCurDialogName() === "ArenaNewSeasonDialog");
  // The new week starts from 1000 points, which is still the first league, as the second begins at
  // 1040.
  expect(arena().getData()).toMatchObject({ score: 1000, stage: 1 });
  dialog<{ close(): void }>().close();
  wait(1000);

  // A victory lifts the player; the same league is no news twice.
  const rise = () =>
    game.game.change(game.id, ({ player }) => {
      Object.assign(player.arena, { score: 1230, stage: 5, maxStage: 5 });
    });
  rise();
  // A copy, so that the same values can be sent to the model several times below.
  const record = { ...game.game.read(game.id).data.arena };
  arena().updateData(record);
  await until(() => views.getCurDialogName() === "ArenaNewStageDialog");
  tap(dialog<{ ui: { ok: never } }>().ui.ok);
  await until(() => views.getCurDialogName() === "");
  // Down to league 4 and up to 5 again: `maxStage` stays 5, so the dialog must not come back.
  arena().updateData({ ...record, stage: 4 });
  arena().updateData(record);
  wait(500);
  expect(views.getCurDialogName()).toBe("");

  clock.set(clock.read("2027-03-18 06:00"));
  game.game.catchUp();
  game.change(() => {});
  views.returnLogin();
  await openScreen("CounterView");
  view = await enter();
  await until(() => views.getCurDialogName() === "ArenaSignUpDialog");
  await until(() => view.ui.city.visible);
  // Seen from place 20, 19 can be fought, 20 is the player and 21 can be swept; a place further
  // behind offers nothing.
  const own = arena().getPeakRank();
  expect(
    view.ui.city.ui.places.cells.map(({ fight, self, sweep }) => [fight.visible, self.visible, sweep.visible]),
  ).toEqual(
    arena()
      .getPeakEnterData()
      .chaps!.map(({ rank = 0 }) => [rank < own, rank === own, rank === own + 1]),
  );
});

test("the start of a season asks the server once, however often its answers bring the old one", () => {
  // Replaces the game from `beforeEach` with one in a later week, some days before the season's
  // start on Monday at six.
  begin(undefined, "2027-04-07 12:00");
  const schedule = ScheduleManager.Instance();
  const record = { ...arena().getData() };
  const start = game.game.clock.read("2027-04-12 06:00");
  // The schedule now stands three seconds into the new season, while `record` is still from the
  // old one.
  schedule.serverTime = () => start + 3;
  // Each round brings the old record again and lets a second tick, which must not lead to a second
  // `Enter`.
  for (let i = 0; i < 3; i++) {
    arena().updateData(record);
    schedule.OnUpdate_1s();
  }
  expect(sent("Enter")).toHaveLength(1);
});

test("rewards, red dots and the champion's treat have their times", () => {
  const model = arena();
  const { clock } = game.game;
  // `clock.read` gives seconds and `sync` takes milliseconds; `more` is in seconds. This moves the
  // player's clock and not the game's.
  const at = (time: string, more = 0) => getModel("UserModel").clock.sync(1000 * (clock.read(time) + more));
  expect([1, 3, 6].map((id) => model.getStageRewardState(id))).toEqual([
    ArenaRState.Received,
    ArenaRState.Available,
    ArenaRState.None,
  ]);
  at("2027-03-14 22:00");
  expect(model.getMainRed()).toBe(true);
  // The dot still shows at ten sharp and is gone one second later.
  at("2027-03-14 22:00", 1);
  expect(model.getMainRed()).toBe(false);

  // The opening second itself counts as open.
  at("2027-03-11 06:00", -1);
  expect(model.isPeakArenaOpen()).toBe(false);
  at("2027-03-11 06:00");
  expect(model.isPeakArenaOpen()).toBe(true);

  model.updateData({ ...model.getData(), top3: [{ id: game.id }] as never });
  // 22:06 is 360 seconds after 22:00, the same as `TREAT_AFTER`. At 360 there is nothing yet, at
  // 361 the treat can be taken.
  at("2027-03-14 22:06");
  expect(model.getFirstRewardState()).toBe(ArenaPeakFirstRState.None);
  at("2027-03-14 22:06", 1);
  expect(model.getFirstRewardState()).toBe(ArenaPeakFirstRState.Available);
});

test("leagues by points", () => {
  // A league starts at its own number of points: 1039 is still the first, 1040 the second.
  expect([0, 1039, 1040, 1220, 9999].map((points) => arena().getStageTT(points))).toEqual([1, 1, 2, 5, 10]);
  expect(Object.keys(tab.arenaStage)).toHaveLength(10);
});

test("whoever chose no name has one in the player's language", () => {
  const card = { uid: 1000004, name: "店长1000004", serverName: "" } as PlayerCard;
  // Chinese comes last, so the language is again the one in which the other tests expect their
  // texts.
  const said = ["German", "Chinese"].map((language) => {
    speak(language as "German");
    return nameOf(card);
  });
  expect(said).toEqual(["Chef 1000004", "店长1000004"]);
});
