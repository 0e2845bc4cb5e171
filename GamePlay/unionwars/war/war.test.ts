/*
 * Plays days of the guilds' war against a fake server: tests set a clock, open screens, tap as a
 * player would, and compare the model, the texts on screen and the requests sent. Those that need
 * the war's screens begin with enterAt, which builds a game at a given hour and waits for the home
 * view. The current game, the view manager and the spy on tips are shared by the tests, so
 * beforeEach returns to the login and clears the tips.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { testPlatform } from "#engine/platform/none";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Singletons } from "#main/Singleton";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import { remove } from "../../../server/features/guild/members";
import { unionOf } from "../../../server/features/guild/unions";
import { partOf, placesOf } from "../../../server/features/guild/war/state";
import { hearPushes } from "../../../server/testing/hearPushes";
import { type Play, play } from "../../../server/testing/play";
import { BattleReplayManager } from "../../battle/flow/BattleReplayManager";
import type { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../../samplePlayer";
import { UnionLevel } from "../../union/titles";
import { houseAt, lockOf, numberOf } from "../../union/village/houses";
import { enterWar } from "./enterWar";
import type { UnionGvgView } from "./home/UnionGvgView";
import { periodAt, startOf, UnionGvgPeriod } from "./phases";
import { UnionGvgGridStatus } from "./posts";
import type { UnionGvgDefForDialog } from "./posts/UnionGvgDefForDialog";
import type { UGvgSettlementRDialog } from "./prizes/UGvgSettlementRDialog";
import type { UGvgUnsignUpDialog } from "./prizes/UGvgUnsignUpDialog";
import type { UnionGvgRewardDialog } from "./prizes/UnionGvgRewardDialog";
import { atWar } from "./sampleWar";
import type { UnionGvgSpyDialog } from "./spies/UnionGvgSpyDialog";
import { attackPost } from "./street/attackPost";
import type { OtherPlayerGvGDialog } from "./street/OtherPlayerGvGDialog";
import type { UnionGvgFightView } from "./street/UnionGvgFightView";
import { WarStanding } from "./UnionGvgModel";
import type { WarPost } from "./WarPost";

const { None, Matching, Prepare, Battle, Settlement } = UnionGvgPeriod;
/**
 * In milliseconds, for the platform's clock. The war's own times are in seconds: a later test adds
 * 86_400 to openTime for one day.
 */
const HOUR = 3_600_000;
const views = ViewManager.Instance();
const tips = vi.spyOn(views, "ShowTips");
const model = () => getModel("UnionGvgModel");
/**
 * The type is merely the caller's word for it, so wait with isOpen for the right screen before
 * reading from it.
 */
const view = <V>() => views.getCurView() as unknown as V;
const dialog = <D>() => views.getCurDialog() as unknown as D;
/**
 * Gives back a question rather than an answer, because until has to ask it again and again.
 */
const isOpen = (name: string) => () => views.getCurDialogName() === name || views.getCurViewName() === name;
let game: Play;

/**
 * The hour picks the phase: 10:36 falls into Prepare, 19:36 into Battle and 21:36 into Settlement.
 * A second call replaces game, and with it the world that later changes go to.
 */
async function enterAt(time: string): Promise<UnionGvgView> {
  game = play(
    (call) => {
      samplePlayer(call);
      atWar(call);
    },
    7,
    `2027-03-10 ${time}`,
  );
  hearPushes(game);
  await openScreen("CounterView");
  enterWar();
  await until(isOpen("UnionGvgView"));
  return view<UnionGvgView>();
}
/**
 * Posts count from 1 and cells from 0, so post 2 is cells[1]. The list must have been filled
 * before.
 */
const post = (street: "theirs" | "ours", n: number) =>
  (view<UnionGvgFightView>().ui[street].cells[n - 1]!.ui as unknown as { post: WarPost }).post;

// Views and the spy are made once for the file; without this, screens and tips of one test would
// reach into the next.
beforeEach(() => {
  views.returnLogin();
  tips.mockClear();
});

test("a war's phases follow each other through its day", () => {
  // Phases are counted from this start, in seconds: hours(5) is T + 18,000.
  const T = 1_800_000_000;
  const hours = (n: number) => T + 3600 * n;
  const at = (now: number) => periodAt(T, now);
  // One second before the start is Matching already. The end of a phase belongs to the next one: a
  // second before hour 5 is still Matching, hour 5 itself is Prepare.
  expect([at(T - 1), at(T), at(hours(5) - 1), at(hours(5))]).toEqual([
    [Matching, hours(5)],
    [Matching, hours(5)],
    [Matching, hours(5)],
    [Prepare, hours(12)],
  ]);
  // At hour 24 the war is over and there is no end left to count to, hence 0. A start of 0 gives
  // the same.
  expect([at(hours(12)), at(hours(24) - 1), at(hours(24)), periodAt(0, T)]).toEqual([
    [Battle, hours(21)],
    [Settlement, hours(24)],
    [None, 0],
    [None, 0],
  ]);
  expect([Matching, Prepare, Battle, Settlement].map((phase) => startOf(T, phase))).toEqual([0, 5, 12, 21].map(hours));
});

test("before a guild's first clash its door names the hour: on Mondays prizes are counted first", () => {
  const lockAt = (time: string) => {
    play(({ player }) => void (player.battle.stageId = 70150), 7, time);
    // An empty model has no clash in it, which is the case the door's text is about.
    model().setData({});
    return lockOf(numberOf("war"));
  };
  // The first day is a Saturday, so the next clash starts on Sunday at 00:00. The second is a
  // Sunday, and Monday's clash starts at 05:00.
  expect(["2027-03-13 12:00", "2027-03-14 12:00"].map(lockAt)).toEqual([
    I18N("商会战{00:00}开始"),
    I18N("商会战{05:00}开始"),
  ]);
});

test("from the village to a post, through a fight and back: points, stamp and log are there", async () => {
  const home = await enterAt("19:36");
  // attackPost takes the manager from Instance(), so it is registered before the first fight.
  Singletons.AddSingleton(BattleReplayManager.Create());
  expect([lockOf(numberOf("war")), houseAt(numberOf("war"))!.says!()]).toEqual([undefined, "正在开打！"]);
  tap(home.ui.fight);
  await until(isOpen("UnionGvgFightView"));
  await until(() => view<UnionGvgFightView>().ui.theirs.cells.length > 3);
  // This is the first visit in this battle, so the street rides by under a lock; the wait lets
  // that pass before the tap.
  wait(5000);
  // The second post is dark: nobody is named, and one can fight there all the same.
  tap(post("theirs", 2));
  await until(isOpen("OtherPlayerGvGDialog"));
  const { title, spar, fight, win } = dialog<OtherPlayerGvGDialog>().ui;
  expect([title.text, spar.visible, fight.visible, win.text]).toEqual(["谁在那儿？", false, true, "+20"]);
  views.getCurDialog()!.close();
  // Kept as a number, since the fight's end changes the score in the model.
  const before = model().getEnterData().player!.score!.score!;
  // Called directly, which leaves out the formation screen that lies between the card and the
  // fight.
  attackPost(2);
  await until(isOpen("UGvgBattleView"));
  const fought = view<{ ui: { skip: never }; battleInstance?: { inited: boolean } }>();
  // Skipping has to wait until the battle itself is set up, which comes later than its view.
  await until(() => fought.battleInstance?.inited);
  tap(fought.ui.skip);
  await until(() => views.getCurDialogName());
  wait(100);
  tap(dialog<BattleWinDialog>().ui.back);
  await until(isOpen("UnionGvgFightView"));
  wait(300);
  expect(model().getEnterData().player!.score!.score).toBeGreaterThan(before);
  expect([model().attacksLeft, post("theirs", 2).ui.word.text]).toEqual([2, "尝过了"]);
  tips.mockClear();
  // whyNot stops both taps. Post 1 has had its full number of attacks, none of them the player's;
  // post 2 has the player's own.
  for (const n of [1, 2]) tap(post("theirs", n));
  expect(tips.mock.calls.map(([text]) => text)).toEqual(["卖完了，别家看看", "这一家您已经尝过了"]);
});

test("in the morning leaders place people and spies look into stalls; in the evening neither", async () => {
  await enterAt("10:36");
  await until(isOpen("UnionGvgDefForDialog"));
  const posts = dialog<UnionGvgDefForDialog>();
  await until(() => posts.ui.posts.cells.length === 6);
  const [first, second] = [1, 2].map((n) => model().getEnterMe().grids![n]!.playerId);
  // The strongest one is chosen, and stands on the first post.
  tap(posts.ui.posts.cells[1]!.place);
  // Placing swaps the two: whoever held the second post now holds the first, and the other way
  // round.
  expect([1, 2].map((n) => model().getEnterMe().grids![n]!.playerId)).toEqual([second, first]);
  posts.close();

  expect(model().getSpyRed()).toBe(true);
  tap(view<UnionGvgView>().ui.help);
  await until(isOpen("UnionGvgSpyDialog"));
  const hidden = () =>
    Object.values(model().getEnterEnemy().grids!).filter(({ status }) => status === UnionGvgGridStatus.Lock).length;
  // Both numbers are read before the spy leaves, as the check below counts from them.
  const [dark, sent] = [hidden(), model().getEnterMe().info!.dispTimes!];
  tap(dialog<UnionGvgSpyDialog>().ui.send);
  await until(isOpen("UnionGvgSpyTVDialog"));
  // One spy uncovers one post, adds one to dispTimes and puts out the red dot.
  expect([hidden(), model().getEnterMe().info!.dispTimes, model().getSpyRed()]).toEqual([dark - 1, sent + 1, false]);

  // enterAt waits for a view by name, and the one still open from the morning would satisfy it at
  // once.
  views.returnLogin();
  await enterAt("19:36");
  ShowDialog("unionGvg", "UnionGvgSpyDialog");
  await until(isOpen("UnionGvgSpyDialog"));
  tips.mockClear();
  // Emptied so that the count shows what this tap sends: the refusal is the client's own and costs
  // no request.
  net.sent.length = 0;
  tap(dialog<UnionGvgSpyDialog>().ui.send);
  expect([tips.mock.lastCall?.[0], net.sent.length]).toEqual([I18N("{05:00}到{12:00}能派"), 0]);
});

test("whoever became an officer this morning may place people, too", async () => {
  const home = await enterAt("10:36");
  // Leaders are shown the posts once a day.
  views.getCurDialog()?.close();
  // Changes the title in the server's world. The client hears of it when openPosts asks for the
  // guild's info.
  const nameMe = (title: UnionLevel) =>
    game.game.change(game.id, (call) => void (unionOf(call)!.members[call.id]!.title = title));
  // The first title may not place people, the second may; opening the dialog after each change
  // shows that the answer is not kept from the time before.
  for (const title of [UnionLevel.HUIYUAN, UnionLevel.FUHUIZHANG]) {
    nameMe(title);
    tap(home.ui.office);
    tap(home.ui.ways.cells[0]!.go);
    await until(isOpen("UnionGvgDefForDialog"));
    expect(dialog<UnionGvgDefForDialog>().inData.canOprate).toBe(title === UnionLevel.FUHUIZHANG);
    views.getCurDialog()!.close();
  }
});

test("prizes of the day are taken once; a box is opened, and others' boxes open before one's eyes", async () => {
  const home = await enterAt("21:36");
  tap(home.ui.help);
  await until(isOpen("UnionGvgRewardDialog"));
  const prizes = dialog<UnionGvgRewardDialog>();
  await until(() => prizes.ui.tasks.cells.length);
  // Counted before a prize is taken; the numbers further down are measured against it.
  const ready = model().tasks.filter(({ progress, param }) => progress >= param).length;
  tap((prizes.ui.tasks.cells[0]!.ui as unknown as { card: never }).card);
  wait(300);
  // More than one has to be ready, or nothing would be left for the button that takes the rest,
  // and the red dot would be out already.
  expect([model().getData().ids, ready > 1, model().checkRewardRed()]).toEqual([[1], true, true]);
  // One request for each that is left, and one receipt.
  net.sent.length = 0;
  // Two taps in a row must not ask twice: with 4 ready and 1 taken, 3 requests go out, not 6.
  for (const _ of [1, 2]) tap(prizes.ui.all);
  await until(isOpen("GetReward"));
  const asked = net.sent.filter(([, method]) => method === "TakeRewards").length;
  expect([asked, model().getData().ids!.length, model().checkRewardRed()]).toEqual([ready - 1, ready, false]);
  views.getCurDialog()!.close();
  wait(600);
  prizes.close();
  wait(1000);

  expect(model().getSettlementRed()).toBe(true);
  tap(home.ui.fight);
  await until(isOpen("UGvgSettlementRDialog"));
  const boxes = dialog<UGvgSettlementRDialog>();
  await until(() => boxes.ui.boxes.cells.length);
  tap((boxes.ui.boxes.cells[2]!.ui as unknown as { closed: never }).closed);
  wait(300);
  // The third cell was tapped, hence gridId 3. Opening it also puts out the red dot.
  expect([model().boxes[game.id]!.gridId, model().getSettlementRed(), boxes.ui.opened.text]).toEqual([
    3,
    false,
    "已开 1/9",
  ]);
  // This box is opened under another player's id, yet the open dialog has to count it without a
  // tap.
  net.push("Clash.Notify", { settle: { takenInfos: { 1100: { gridId: 1, tbId: 8 } } } });
  wait(300);
  expect(boxes.ui.opened.text).toBe("已开 2/9");
});

test("whoever is sent away from the guild leaves its clash, whatever is open there", async () => {
  const home = await enterAt("19:36");
  tap(home.ui.score);
  await until(isOpen("UnionGvgBattleLogDialog"));
  // The change happens on the server while a dialog lies open over the war's view, and both have
  // to close.
  game.game.change(game.id, (call) => remove(call, unionOf(call)!, call.id));
  await until(() => !isOpen("UnionGvgBattleLogDialog")() && !isOpen("UnionGvgView")());
  // Its prizes call them no more, and the next login says nothing of it.
  expect(model().checkRedShow()).toBe(false);
  tips.mockClear();
  // Changes nothing itself; it gives a late notice the occasion to show up as a tip.
  game.change(() => {});
  expect(tips.mock.calls).toEqual([]);
});

test("a push changes what it names; a new war forgets the last one's points, spies and prizes", async () => {
  await enterAt("19:36");
  const { grids } = model().getEnterEnemy();
  // Names one post, one score and one job. What it leaves out must survive: dispTimes stays 10,
  // and so does job 3.
  net.push("Clash.Notify", {
    enemyGrids: { 3: { ...grids![3], stats: [{ playerId: 1, win: true }] } },
    meGuild: { score: { score: 9 } },
    guildTask: { jobs: { 4: 9 } },
  });
  const { info } = model().getEnterMe();
  expect([info!.score, info!.dispTimes, model().getEnterEnemy().grids![3]!.stats!.length]).toEqual([9, 10, 1]);
  expect(model().getEnterData().guildTask!.jobs).toMatchObject({ 3: 10, 4: 9 });
  // Another openTime means another war: the guild's info and the taken prizes are gone, and the
  // attacks are back at 3.
  model().updateData({ openTime: model().openTime + 86_400 });
  expect([model().getEnterMe().info, model().getData().ids, model().attacksLeft]).toEqual([undefined, undefined, 3]);
});

test("whoever stays over midnight is in the next clash; after a day's sleep at the same hour its screen shows that one", async () => {
  await enterAt("19:36");
  // 19:36 and 4.5 hours make 00:06, six minutes into the next day's Matching.
  testPlatform().pass(4.5 * HOUR);
  game.game.catchUp();
  expect([model().getPeriod()[0], model().getUPlayerSignUpState()]).toEqual([Matching, WarStanding.In]);

  views.returnLogin();
  const home = await enterAt("19:36");
  // After exactly a day the hour and the phase are the same as before, so a screen that watched
  // the phase alone would miss the new war.
  testPlatform().pass(24 * HOUR);
  game.game.catchUp();
  game.change(() => {});
  wait(2000);
  expect([model().getPeriod()[0], home.ui.fight.ui.name.text, home.ui.fight.ui.gain.text]).toEqual([
    Battle,
    "开打",
    "3",
  ]);
});

test("whose guild is not in it reads what that takes, and no refusal", async () => {
  await enterAt("19:36");
  views.getCurView()!.close();
  // Struck out on the server alone, while the client still has its signUpId and tries to enter.
  game.game.transact((world) => placesOf(world).delete(model().getData().signUpId!));
  tips.mockClear();
  enterWar();
  await until(isOpen("UGvgUnsignUpDialog"));
  const { needs } = dialog<UGvgUnsignUpDialog>().ui;
  // Three conditions are met, and the list of tips stays empty: the dialog takes the place of a
  // refusal.
  expect([needs.cells.map(({ met }) => met.visible), tips.mock.calls]).toEqual([[true, true, true], []]);
});

test("whoever comes in sees that a prize waits, and whose line was down what happened meanwhile", async () => {
  await enterAt("19:36");
  game.game.arrive(game.id);
  // Forgets what entering had loaded, so that the red dot has to come from elsewhere.
  model().setEnterData({});
  game.change(() => {});
  expect([model().getEnterMe().info, model().checkRedShow()]).toEqual([undefined, true]);
  enterWar();
  // Nothing is awaited between entering and the check, so the 7 points must be in the model by the
  // next line.
  game.change((call) => void (partOf(call, model().getData().signUpId!)!.own.points = 7));
  expect(model().getEnterMe().info!.score).toBe(7);
});
