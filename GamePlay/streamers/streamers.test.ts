/*
 * Tests the streamers against a fake server: first the rules, through requests and the model, then
 * the screens, through taps. A test calls `enter` to make a player and may later change the
 * server's state with `game.change` or the clock with `pass`. `asked` gives the answer at once,
 * while screens need `layer`, `open` or `until` before they can be tapped. The views, models,
 * mocks and errors are shared, and `beforeEach` resets them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BEAR, FLOWERS, GOLD_DRILL, HOUSE, LIVE_CARD, PLANE, PRAISE } from "#content/items";
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, pieceOf, SID, stepOf } from "#content/streamers";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import type { Vtuber } from "#content/tables/streamers/vtuber";
import { getModel, ModelManager } from "#main/ModelManager";
import type { View, Views } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import type { Answer, Of } from "#net/ServerManager";
import type { Requests } from "#proto/gen/messages";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { did } from "../../server/features/tasks";
import { joins } from "../../server/features/vtuber";
import { type Play, play } from "../../server/testing/play";
import { entryState } from "../bag/boxEntry";
import { expBetween, expOf } from "./rules/growth";
import { beginner } from "./samples";

const views = ViewManager.Instance();
/**
 * Looked up at each use and not kept, because the models are reset before each test.
 */
const model = () => getModel("VtuberModel");
const held = (item: number) => getModel("ItemModel").getCountByItemId(item);
/**
 * In seconds, as `pass` takes them; the clock itself is shifted in milliseconds.
 */
const DAY = 86_400;
/**
 * Set by `enter`, so a test must call that before it uses `pass`, `power` or `game` itself.
 */
let game: Play;
/**
 * `more` runs after `beginner` and can therefore override its stage.
 */
const enter = (more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    beginner(call);
    more(call);
  });
};
const pass = (seconds: number) => {
  game.game.clock.shift(1000 * seconds);
  game.change(() => {});
};
type Service = Requests["VtuberServer"];
/** The answer, or nothing when it was refused. */
function asked<M extends keyof Service & string>(
  method: M,
  request: Omit<Of<"VtuberServer", M, 0>, "head">,
): Answer<Of<"VtuberServer", M, 1>> | undefined {
  let answer: Answer<Of<"VtuberServer", M, 1>> | undefined;
  ask("VtuberServer", method, request as never, (reply) => {
    answer = reply;
  });
  // Read right after the request, so this relies on the fake server replying within the call. It
  // does not work while the line is cut.
  return answer;
}
/**
 * A refusal stays undefined, while an accepted request that brings nothing gives an empty list.
 * The tests tell the two apart.
 */
const shown = (answer: { show: readonly { id: number; count: number }[] } | undefined) =>
  answer?.show.map(({ id, count }) => [id, count]);
/**
 * Stays fixed until it is set again or `beforeEach` restores the mocks.
 */
const luck = (value: number) => vi.spyOn(Math, "random").mockReturnValue(value);
/**
 * Read from the server's data, not from the client's model.
 */
const power = () => game.game.read(game.id).data.user.power;
/**
 * Takes the call separately, so the result can be handed to `enter` or `game.change` as it is. It
 * returns the streamer's entry, to which a test can assign more.
 */
const has =
  (id: number, level: number, steps = 0) =>
  (call: Call) =>
    Object.assign(joins(call, id), { level, lastBreakPoint: steps && stepOf(id, steps) });

/** A layer of the screen on top, once it is there. */
async function layer<K extends keyof Views>(name: K): Promise<View<K>> {
  // Looked up anew at each poll, since the current view may still change while waiting.
  const made = () =>
    (views.getCurView() as unknown as { layers?: { className: string }[] } | undefined)?.layers?.find(
      ({ className }) => className === name,
    );
  await until(made);
  return made() as unknown as View<K>;
}

beforeEach(() => {
  vi.restoreAllMocks();
  views.returnLogin();
  ModelManager.reset();
  // The imported array is shared with the code that reports errors, so it is emptied in place.
  errors.length = 0;
});

test("the first one joins at once, is given flowers, and everybody is stronger", () => {
  enter();
  const before = power();
  expect([model().getUnlockVtubers(), model().vtuberRedPoint]).toEqual([{ [MAX]: true }, 1]);
  // The second request is refused because MAX is already here.
  expect([!!asked("ActiveVtuber", { id: MAX }), asked("ActiveVtuber", { id: MAX })]).toEqual([true, undefined]);
  expect(power()).toBeGreaterThan(before);
  // The first gift waits from the start; it comes once.
  expect([shown(asked("GetVtuberLevelGift", { id: MAX })), asked("GetVtuberLevelGift", { id: MAX })]).toEqual([
    [[FLOWERS, 10]],
    undefined,
  ]);
  asked("SendGift", { id: MAX, itemId: 1, num: 4 });
  const { level, extraExp } = model().getVtuberById(MAX)!;
  // Four flowers bring 40 exp. That ends level 1, whose cost is taken off, and 10 - 4 = 6 flowers
  // are left.
  expect([level, extraExp, held(FLOWERS)]).toEqual([2, 40 - expOf(MAX, 1), 6]);
  // More than there is, more than ten, none of it.
  expect([7, 11, 0].map((num) => asked("SendGift", { id: MAX, itemId: 1, num }))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test("whom the player may know of: by VIP level, by the clock, by the day of the server; and in which order", () => {
  enter((call) => {
    has(NATE, 1)(call);
    has(FLOSSIE, 1)(call);
    grant(call, [[pieceOf(BEA), 20]]);
  });
  // Who can join, who is here, who comes last: of these the easiest first.
  expect(model().getRoster()).toEqual([BEA, MAX, NATE, FLOSSIE, PETE, SID, GRAN, LILLY, FOX]);
  const rows = tab.vtuber as { [id: number]: Partial<Vtuber> };
  // Days from the game's clock as a date, such as -2 for the day before yesterday. The time of day
  // is cut off.
  const day = (days: number) => new Date(game.game.clock.ms + DAY * 1000 * days).toISOString().slice(0, 10);
  // Changes the shared table for a single look. The model must be asked before the row is put
  // back, and later tests rely on its being put back.
  const listed = (rule: Partial<Vtuber>) => {
    const before = rows[FOX]!;
    rows[FOX] = { ...before, ...rule };
    const all = model().getShowAllVtuberId();
    rows[FOX] = before;
    return all.includes(FOX);
  };
  expect([listed({ showVip: 1 }), listed({ showVip: 0 })]).toEqual([false, true]);
  expect([listed({ showTime: [1, day(-2), day(2)] }), listed({ showTime: [1, day(2), day(3)] })]).toEqual([
    true,
    false,
  ]);
  // The end does not count.
  expect([listed({ showTime: [2, 1, 2] }), listed({ showTime: [2, 0, 1] })]).toEqual([true, false]);
  // Both rules have to hold: the day of the server fits here, but the VIP level does not.
  expect(listed({ showTime: [2, 1, 2], showVip: 1 })).toBe(false);
});

test("closed before its stage; some come for pieces, some for tasks that count from the start", () => {
  enter((call) => {
    // Replaces the stage that `beginner` has set, so the feature is still closed while the tasks
    // below are counted.
    call.player.battle.stageId = firstStage + 74;
    did(call, TaskCond.Dig, 799);
    did(call, TaskCond.WinStage, 100);
  });
  expect([asked("ActiveVtuber", { id: MAX }), model().vtuberRedPoint]).toEqual([undefined, 0]);
  game.change((call) => {
    beginner(call);
    grant(call, [[pieceOf(FLOSSIE), 12]]);
  });
  // Object keys are strings, and those that are whole numbers come in rising order.
  expect(Object.keys(model().getUnlockVtubers()).map(Number)).toEqual([MAX, FLOSSIE]);
  // Joining costs 10 of the 12 pieces.
  expect([!!asked("ActiveVtuber", { id: FLOSSIE }), held(pieceOf(FLOSSIE))]).toEqual([true, 2]);
  expect([model().getVtuberTaskById(GRAN), asked("ActiveVtuber", { id: GRAN })]).toEqual([
    { [TaskCond.Dig]: 799, [TaskCond.WinStage]: 100 },
    undefined,
  ]);
  // The 800th time completes the task; the 799 from before the opening have been kept.
  game.change((call) => did(call, TaskCond.Dig));
  expect(!!asked("ActiveVtuber", { id: GRAN })).toBe(true);
});

test("what is beyond a breakthrough waits and counts after it; what is beyond the top is lost, and both are told", () => {
  enter((call) => {
    has(MAX, 4)(call);
    grant(call, [
      [HOUSE, 20],
      [pieceOf(MAX), 60],
      [BEAR, 10],
      [PLANE, 5],
    ]);
  });
  const give = (num = 1) => !!asked("SendGift", { id: MAX, itemId: 4, num });
  // Both ends are included: what ends level 4 and what ends level 5, where the first breakthrough
  // stands.
  const room = expBetween(MAX, 4, 5);
  // Asked before the gift is given, as the forecast starts from the present level. One such gift
  // is worth 2000, and `leftExp` is what goes beyond the breakthrough.
  const says = model().getVtuberGiftCanUpLevel(MAX, 4, 1);
  expect([says.canLvStatus, says.leftExp]).toEqual([2, 2000 - room]);
  give();
  // The level stops at 5 although the exp would reach further; the rest waits in `extraExp`.
  expect([model().getVtuberById(MAX)!.level, model().getVtuberIsBreak(MAX), model().getVtuberIsBreakById(MAX)]).toEqual(
    [5, true, true],
  );
  // Gifts are there, but no dot asks for them now.
  expect([held(HOUSE) > 0, model().getVtuberCanUpgrade(MAX)]).toEqual([true, false]);
  asked("Break", { id: MAX });
  const { level, extraExp } = model().getVtuberById(MAX)!;
  // The forecast level is reached now. What remains is the rest after the room and after all
  // levels from 6 up to the one before it. The breakthrough costs 3 of 60 pieces.
  expect([level, extraExp, held(pieceOf(MAX))]).toEqual([
    says.targetLv,
    2000 - room - expBetween(MAX, 6, says.targetLv! - 1),
    57,
  ]);
  expect(asked("Break", { id: MAX })).toBeUndefined();

  // The top level, with its last breakthrough still to be done.
  game.change(has(MAX, 30, 3));
  expect(model().getVtuberGiftCanUpLevel(MAX, 4, 10).canLvStatus).toBe(3);
  // The entries are evaluated in order. The first gift fills the bar and is cut off at what the
  // top level asks; with the bar full, the next one is refused.
  expect([give(10), give(), model().getVtuberById(MAX)!.extraExp]).toEqual([true, false, expOf(MAX, 30)]);
  // The last breakthrough can still be done at the top, and it does not make room for more gifts.
  expect([!!asked("Break", { id: MAX }), model().getVtuberIsBreak(MAX), give()]).toEqual([true, false, false]);
});

test("the gift of the day: what is due, once, from whom it comes; and again tomorrow", () => {
  enter((call) => {
    has(MAX, 6, 1)(call);
    has(FLOSSIE, 3)(call);
  });
  expect(model().getRewardVtuberIds()).toEqual([MAX]);
  // FLOSSIE has no breakthrough yet and so has nothing to give, and MAX is named twice: one drill
  // comes all the same.
  const first = asked("GetDailyPrivilege", { ids: [FLOSSIE, MAX, MAX] });
  expect(first?.show.map(({ id, count, showType, ext }) => [id, count, showType, ext?.id])).toEqual([
    [GOLD_DRILL, 1, 9, MAX],
  ]);
  // Asking again is answered with an empty list, not refused.
  expect([shown(asked("GetDailyPrivilege", { ids: [MAX] })), model().getRewardVtuberIds()]).toEqual([[], []]);
  pass(DAY);
  expect(model().getRewardVtuberIds()).toEqual([MAX]);
});

test("all gifts due come at once; a letter pays once, for an end of its own talk", () => {
  enter(has(MAX, 12, 2));
  expect([model().getVtuberLevelReward(MAX), model().getMaxLevelRewardIndex(MAX)]).toEqual([true, 5]);
  // One request takes every gift up to level 12.
  asked("GetVtuberLevelGift", { id: MAX });
  expect([model().getVtuberLevelReward(MAX), held(pieceOf(FLOSSIE))]).toEqual([false, 20]);

  const awardId = model().getVtuberChatAwardId(MAX)!;
  // Rows whose first entry is 3 are the ends. Their ids come in rising order, so the ends of the
  // first talk stand in front.
  const ends = Object.keys(tab.vtuberRe)
    .map(Number)
    .filter((id) => tab.vtuberRe[id]!.re[0] === 3);
  const answer = (reId: number) => shown(asked("ChatReward", { id: MAX, awardId, reId }));
  // The first line, the end of another talk, the other end of this one.
  expect([answer(10_001), answer(ends[2]!)]).toEqual([undefined, undefined]);
  // Either end pays the same award. The first one taken settles the letter, so the other end is
  // refused afterwards.
  expect([answer(ends[1]!), answer(ends[0]!)]).toEqual([tab.vtuberAward[awardId]!.reAward, undefined]);
  expect([model().getVtuberChatRedPoint(MAX), model().getVtuberChatRewardStatus(MAX, awardId)]).toEqual([false, true]);
});

test("a show: only who is here, each once, on open seats; it pays by its level, and surprises are claimed one by one", () => {
  enter((call) => {
    has(MAX, 1)(call);
    has(FLOSSIE, 1)(call);
    has(NATE, 10, 1)(call);
  });
  const live = (ids: number[], time = 1) => shown(asked("Live", { ids, time }));
  // Three seats are open and 20 cards are held; the checks below count from these.
  expect([model().getMaxLiveEffectUnLockCount(), held(LIVE_CARD)]).toEqual([3, 20]);
  // Refused are an empty show, a streamer who has not joined, the same one twice, more than ten
  // rounds, none at all, and a fraction.
  const refused = [live([]), live([BEA]), live([MAX, MAX]), live([MAX], 11), live([MAX], 0), live([MAX], 1.5)];
  expect(refused.every((answer) => !answer)).toBe(true);
  // High enough for no surprise to come, so the show pays just its award.
  luck(0.9);
  const best = model().getMaxLiveEffectFormations();
  const { currentLevel } = model().getCurrentLiveLevelProcessByArr(best);
  // Three rounds pay the award of one three times and cost three cards, which leaves 17.
  const award = tab.vtuberLiveAward[currentLevel]!.award.map(([item, count]) => [item, 3 * count]);
  expect([
    live(
      best.flatMap(({ vtuber }) => vtuber?.id ?? []),
      3,
    ),
    held(LIVE_CARD),
  ]).toEqual([award, 17]);
  expect(model().isBestFormation(model().getDefaultLiveFormation())).toBe(true);

  // Low enough for a surprise in each of the two rounds, both with id 1.
  luck(0.1);
  live([FLOSSIE], 2);
  const claim = (id: number) => shown(asked("RandomEventAward", { id }));
  // Id 2 was not drawn and is refused. Id 1 can be claimed twice, once for each round, and the
  // third claim finds nothing.
  expect([claim(2), claim(1), claim(1), claim(1)]).toEqual([undefined, [[BEAR, 1]], [[BEAR, 1]], undefined]);
  // Nothing is left to open.
  model().checkShowSpecialEventDialog();
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
});

test("a box with pieces says how far they lead: to whoever is to join, then to the next breakthrough, then nowhere", () => {
  enter((call) => {
    has(FLOSSIE, 12, 2)(call);
    has(MAX, 30, 4)(call);
    grant(call, [[pieceOf(BEA), 5]]);
  });
  // Gran comes for tasks, and needs them only later.
  expect([BEA, FLOSSIE, GRAN, MAX].map((id) => entryState(pieceOf(id)))).toEqual([
    { progress: [5, 20] },
    { progress: [0, 15] },
    { progress: [0, 3] },
    { word: "已满" },
  ]);
});

test("topics are the same for everybody, three a day, and other ones tomorrow", () => {
  enter();
  const today = model().getTodayTags();
  // A second player in the same game, whose topics are read from the server and must equal those
  // of the first.
  const other = game.game.enter("neighbor");
  expect([today.length, game.game.read(other).data.live.tags.tags]).toEqual([3, today]);
  pass(DAY);
  expect(model().getTodayTags()).not.toEqual(today);
});

test("cards come back faster with the right breakthroughs, and nothing that has come back is lost", () => {
  enter((call) => {
    has(BEA, 5)(call);
    has(MAX, 1)(call);
    grant(call, [[pieceOf(BEA), 3]]);
  });
  luck(0.9);
  // A show takes ten rounds at most, so two requests are needed to use up all 20 cards.
  asked("Live", { ids: [MAX], time: 10 });
  asked("Live", { ids: [MAX], time: 10 });
  expect([model().getLiveCount(), model().getCurrentCd()]).toEqual([{ itemCount: 0, leftTime: 3600 }, 3600]);
  // One card has come back after 3600 seconds, and 100 seconds already count towards the next.
  pass(3700);
  game.change(({ player }) => {
    // A full bar at level 5 is what the breakthrough needs, besides the pieces granted above.
    player.live.vtubers[BEA]!.extraExp = expOf(BEA, 5);
  });
  asked("Break", { id: BEA });
  // The card that came back before the breakthrough stays, and from now on one takes 3273 seconds.
  expect([model().getLiveCount().itemCount, model().getCurrentCd()]).toEqual([1, 3273]);
  // The 100 seconds from before still count, so the second card needs only 3173 more.
  pass(3273 - 100);
  expect(model().getLiveCount().itemCount).toBe(2);
});

/** A screen comes once its pictures are there, or no longer awaited. */
const open = (name: string) =>
  until(() => {
    // The class name shows that the right view is on top, and `ui` that it can be tapped.
    const view = views.getCurView() as unknown as { className: string; ui?: object } | undefined;
    return view?.className === name && view.ui;
  });
test("from the window: the first one comes in, is thanked for joining, gets flowers and grows", async () => {
  enter();
  const { ui } = await openScreen("VtuberMainView", {});
  // No show without anybody on air.
  tap(ui.shows);
  // Found only if the tap on the shows has opened nothing in its place.
  const roster = await layer("VtuberLayer");
  tap(roster.ui.front);
  await open("VtuberDetailView");
  const page = views.getCurView() as unknown as View<"VtuberDetailView">;
  const panel = await layer("VtuberDetailView_Level");
  tap(panel.ui.join1);
  await open("VtuberShowView");
  wait(500);
  // A tap on the ground ends the feast and leads back to the page beneath, whose panel is still
  // the same object.
  tap((views.getCurView() as unknown as View<"VtuberShowView">).ui.ground);
  wait(500);
  // State 2 is that of a streamer who is here and can be given gifts.
  expect([views.getCurView()!.className, panel.getVtuberState(), page.ui.level.text]).toEqual([
    "VtuberDetailView",
    2,
    "1",
  ]);

  tap(page.ui.reward);
  await until(() => views.getCurDialogName() === "VtuberLevelRewardDialog");
  const thanks = views.getCurDialog() as unknown as View<"VtuberLevelRewardDialog">;
  tap(thanks.ui.rows.cells[0]!.ui.take);
  wait(500);
  thanks.close();
  expect(held(FLOWERS)).toBe(10);
  // Once by one, once by ten: as many as there are.
  tap(panel.ui.send);
  wait(500);
  // One flower of ten is gone and has brought 10 exp.
  expect([held(FLOWERS), model().getVtuberById(MAX)!.extraExp]).toEqual([9, 10]);
  panel.ui.ten.on = true;
  tap(panel.ui.send);
  wait(500);
  // With ten switched on, the nine that are left are sent together. The exp now comes to 100 in
  // all, which is enough for level 2.
  expect([held(FLOWERS), page.ui.level.text]).toEqual([0, "2"]);
  // Nothing is left to send: the tap must neither change the level nor raise an error.
  tap(panel.ui.send);
  expect([model().getVtuberById(MAX)!.level, errors]).toEqual([2, []]);
});

test("one, then ten while the line is down: only the first is given", async () => {
  enter((call) => {
    has(MAX, 1)(call);
    grant(call, [[FLOWERS, 30]]);
  });
  await openScreen("VtuberDetailView", { selvtuberId: MAX });
  const { send, ten } = (await layer("VtuberDetailView_Level")).ui;
  // From here on requests wait for the connection, so the second tap comes while the first gift is
  // still unanswered.
  net.cut(true);
  tap(send);
  wait(500);
  ten.on = true;
  tap(send);
  wait(500);
  await reconnect();
  // Only the single flower is taken from the 30; the ten are not sent later.
  expect(held(FLOWERS)).toBe(29);
});

test("a breakthrough is paid for, celebrated, and its gift of the day comes at once", async () => {
  enter((call) => {
    // The bar is exactly full at level 5, so the breakthrough leads to level 6 with nothing left
    // over.
    Object.assign(has(MAX, 5)(call), { extraExp: expOf(MAX, 5) });
    grant(call, [[pieceOf(MAX), 3]]);
  });
  await openScreen("VtuberDetailView", { selvtuberId: MAX });
  const panel = await layer("VtuberDetailView_Level");
  // State 3 is that of a streamer who waits for a breakthrough.
  expect(panel.getVtuberState()).toBe(3);
  tap(panel.ui.through);
  await open("VtuberBreakView");
  const feast = views.getCurView() as unknown as View<"VtuberBreakView">;
  wait(500);
  tap(feast.ui.ground);
  await until(() => views.getCurDialogName() === "GetReward");
  expect([held(GOLD_DRILL), model().getVtuberById(MAX)!.level, errors]).toEqual([1, 6, []]);
});

test("behind the gift of the day the window is full already", async () => {
  enter((call) => {
    has(MAX, 6, 1)(call);
  });
  const { ui } = await openScreen("VtuberMainView", {});
  await until(() => views.getCurDialogName() === "GetReward");
  // The streamers must stand in the window while the reward dialog is still open, not only after
  // it closes.
  expect([ui.place.node.kids.length > 0, errors]).toEqual([true, []]);
});

test("who has left the mine before its gift of the day came gets the gift, and nothing else of the mine", async () => {
  enter((call) => {
    has(MAX, 6, 1)(call);
    const prize = { id: FLOWERS, count: 1 };
    const { miningAdventure: mine } = call.player;
    mine.initReward = true;
    // A box that is still to be opened would show up in the mine, so a wrong follow-up has
    // something to show.
    mine.boxes[1] = { id: 1, normalIndex: 0, getSuper: false, normal: [prize, prize], superRe: prize };
  });
  await openScreen("MailView");
  // Holds back the answer for the gift of the day until the mine has been closed again.
  net.cut(true);
  const view = await openScreen("MineDigView");
  view.close();
  await reconnect(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  // What would open takes its time.
  let looks = 0;
  // Polls ten times before looking, so a dialog that opens late would still be noticed.
  await until(() => ++looks > 9);
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
});

test("who goes to the dungeons finds what a streamer has left there, once a day; the others keep theirs", async () => {
  enter((call) => {
    has(MAX, 6, 1)(call);
    has(FLOSSIE, 12, 2)(call);
  });
  // Only the difference is checked, so praise held from the start does not matter.
  const before = held(PRAISE);
  let view = await openScreen("DungeonView", undefined);
  await until(() => views.getCurDialogName() === "GetReward");
  views.getCurDialog()!.close();
  // FLOSSIE's 20 have come, while the gift of MAX is still due.
  expect([held(PRAISE) - before, model().getRewardVtuberIds()]).toEqual([20, [MAX]]);
  view.close();
  // The same day goes on, so the second visit must open no dialog.
  view = await openScreen("DungeonView", undefined);
  expect([views.getCurDialogName(), errors]).toEqual(["", []]);
});
