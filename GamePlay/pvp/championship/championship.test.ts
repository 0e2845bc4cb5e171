/*
 * Plays the championship through its real screens on a faked server, with a clock that the tests
 * move by hand, and checks its calendar and sums at the end without any screen. A screen test
 * calls `begin` first, which logs out, builds a fresh `game` and opens the counter; `enter` or
 * `rounds` then leads to the championship. Battles are not pushed on their own: a test moves the
 * clock with `wait` and calls `tellBattle`. The spy on tips and the list of sent requests are
 * shared by all tests and emptied before each.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { BUN_CHIPS } from "#content/items";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import { state } from "../../../server/features/warRoll/state";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { payout, shares } from "./bets";
import type { BettingDialog } from "./bets/BettingDialog";
import type { RollWarJingCaiResultDialog } from "./bets/RollWarJingCaiResultDialog";
import type { JWKOFBattleView } from "./JWKOFBattleView";
import type { RollWarJinCaiDialog } from "./news/RollWarJinCaiDialog";
import { tellNewBets } from "./news/tellNewBets";
import { isPlaying, phaseAt, Roll_Battle_Stage, Roll_Wall_Status, stageAt } from "./phases";
import type { RollWarLayer2 } from "./RollWarLayer2";
import type { RollWarLayer3 } from "./RollWarLayer3";
import type { RollWarLayer4 } from "./RollWarLayer4";
import type { RollWarMainView } from "./RollWarMainView";
import { seasonTimes } from "./schedule";
import { editTeams, enterChampionship } from "./ways";

const views = ViewManager.Instance();
/**
 * Only watches: without a replacement the real `ShowTips` still runs, so tests can read the text
 * of the last tip.
 */
const tips = vi.spyOn(views, "ShowTips");
const model = () => getModel("RollWarModel");
const view = <V = RollWarMainView>() => views.getCurView() as unknown as V;
const dialog = <D>() => views.getCurDialog() as unknown as D;
/**
 * Gives undefined while the layer is not there, whatever the cast says; that is why the waits
 * below use `?.`.
 */
const layer = <L = RollWarLayer2>(name = "RollWarLayer2") =>
  view().layers.find(({ className }) => className === name) as unknown as L;
/**
 * Counts since the test began, so callers compare with an earlier count instead of a fixed number.
 */
const sent = (method: string) => net.sent.filter(([, name]) => name === method).length;
let game: Play;

const begin = async (time: string) => {
  views.returnLogin();
  game = play(
    (call) => {
      // The sample comes first, so the score set after it is the one that stays.
      samplePlayer(call);
      call.player.duel.score = 3000;
    },
    7,
    time,
  );
  await openScreen("CounterView");
};
const enter = async () => {
  enterChampionship();
  await until(() => views.getCurViewName() === "RollWarMainView");
};
/** As the server tells everybody who is here. */
const tellBattle = () => {
  // The server has to reach the present before its newest bet is read, or `at(-1)` could still be
  // without a winner.
  game.game.catchUp();
  const { winnerId, battleId, round, opposingSides } = game.game.look(state).bets.at(-1)!;
  model().notifyGuessData({ opposingSides });
  model().notifyBeginBattle({ winner: winnerId, battleId, round });
};
beforeEach(() => {
  tips.mockClear();
  // Emptied in place, because the fake server keeps writing to this same array.
  net.sent.length = 0;
});

test("from the bet over the battle to the chips", async () => {
  await begin("2027-03-13 19:59");
  // One second past 20:00: 19:59 and 61 seconds.
  wait(61_000);
  await enter();
  await until(() => !!layer()?.ui.red.captain);
  const { ui } = layer();
  // Nobody has bet yet, so the shares are even, as `shares` gives them for a sum of 0.
  expect([ui.bettingHasStart.visible, ui.share1.text, ui.red.ui.odds.ui.ones.text]).toEqual([true, "50%", "1"]);
  tap(ui.watch);
  expect(tips.mock.lastCall?.[0]).toBe("战斗尚未开始");
  tap(ui.betRed);
  await until(() => views.getCurDialogName() === "BettingDialog");
  // One is as strong there as on the board.
  expect(dialog<BettingDialog>().ui.street.text).toBe(`战力 ${ui.red.ui.power.text}`);
  tap(dialog<BettingDialog>().ui.confirm);
  await until(() => !views.getCurDialogName());
  wait(100);
  // Confirming without touching the amount bets 100, and only the red side is marked.
  expect([model().getGuess()?.myBetNum, ui.red.ui.bet.visible, ui.blue.ui.bet.visible]).toEqual([100, true, false]);
  tap(ui.betBlue);
  expect(tips.mock.lastCall?.[0]).toBe("这一轮已经押过了");

  // Moves the clock to about 20:02, when the match has a winner to tell.
  wait(120_000);
  tellBattle();
  await until(() => views.getCurViewName() === "JWKOFBattleView");
  // At most 200 turns of 50 ms, so ten seconds on the moved clock. Each turn looks the view up
  // anew, since the battle may not exist yet or may be over.
  for (let i = 0; i < 200 && views.getCurDialogName() !== "RollWarJingCaiResultDialog"; i++) {
    const { battleInstance, ui } = view<JWKOFBattleView>();
    if (battleInstance?.running) tap(ui.skip);
    // A real timer, which lets pending promises go on before the clock moves again.
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  const result = dialog<RollWarJingCaiResultDialog>();
  // Worked out from the model, so the test holds whichever side has won.
  const won = payout(model().getGuessDataForBattle()!);
  expect(result.ui.won.text).toBe(`+${won}`);
  wait(500);
  tap(result.ui.take);
  // An exact count: chips handed out twice would never satisfy it.
  await until(() => getModel("ItemModel").getCountByItemId(BUN_CHIPS) === won);
});

test("a player of the race sees the own match; before a stage teams are locked, and no bracket is there", async () => {
  await begin("2027-03-13 19:59");
  // One minute before the start the teams are already closed.
  editTeams();
  expect(tips.mock.lastCall?.[0]).toBe("开赛了，阵容先锁上");
  wait(61_000);
  await enter();
  tap(view().ui.tabs.tabNode(3)!);
  // The refused tab leaves the first one chosen.
  expect([tips.mock.lastCall?.[0], view().ui.tabs.chosen]).toEqual([Lang("ROLL_WAR_ME_17"), 1]);
  tap(view().ui.tabs.tabNode(2)!);
  await until(() => !!layer<RollWarLayer3>("RollWarLayer3")?.ui.race.visible);
  const me = getModel("UserModel").getUserId();
  expect(model().getMyBattleInfo()?.opposingSideIds).toContain(me);
  // News of a battle come late, after another screen: the one to come is not fought yet.
  const asked = sent("GetMyBattleInfo");
  model().reflashData("startBattle");
  // Waits for a request newer than `asked`; those sent on entering would otherwise pass for it.
  await until(() => sent("GetMyBattleInfo") > asked);
  // Time for a wrong tip to turn up; the last one must still be that of the refused tab.
  wait(500);
  expect(tips.mock.lastCall?.[0]).toBe(Lang("ROLL_WAR_ME_17"));
  const paid = sent("TakeGuessCoinAuto");
  // This tab is already chosen, so tapping it again must not ask for the coins once more.
  tap(view().ui.tabs.tabNode(2)!);
  expect(sent("TakeGuessCoinAuto")).toBe(paid);
});

/**
 * Brings a test to the third tab and gives its parts once the title is filled, which means the
 * data has come.
 */
const rounds = async (time: string) => {
  await begin(time);
  await enter();
  tap(view().ui.tabs.tabNode(3)!);
  const shown = () => layer<RollWarLayer4>("RollWarLayer4");
  await until(() => !!shown()?.ui.title.text);
  wait(500);
  return shown().ui;
};
test("a bracket opens where the next match is; its bowl leads to the round before and back", async () => {
  const ui = await rounds("2027-03-14 20:09");
  const { rounds: way, soup, m5, m7 } = ui.tree.ui;
  // Half a second outlasts the turn of 0.35 seconds. An offset above 0 is the later round.
  const seen = () => {
    wait(500);
    return way.offset > 0;
  };
  // `seen` has to stay first: it moves the clock before the other two are read. The semifinal
  // knows its first player, the last match is still to come.
  expect([seen(), m5.ui.first.ui.name.text === "?", m7.ui.state.pic]).toEqual([
    true,
    false,
    "tex/ui/championship/soon",
  ]);
  tap(soup);
  expect(seen()).toBe(false);
  tap(soup);
  expect(seen()).toBe(true);
  tap(ui.right);
  expect([ui.title.text, ui.left.visible]).toEqual(["第2组", true]);
  // The next round shows the player's own group again.
  model().reflashData("startBattle");
  await until(() => ui.title.text === "第1组");
});

test("the final leads to its bets, and once it is over to how it went", async () => {
  const ui = await rounds("2027-03-14 20:24");
  const { go, red, time } = ui.finals.ui;
  expect([go.text, red.ui.odds.visible, time.visible]).toEqual(["去押注", true, true]);
  // With bets open the button leads to the first tab; after the match the same button shows the
  // battle.
  tap(go);
  await until(() => view().ui.tabs.chosen === 1);

  tap(view().ui.tabs.tabNode(3)!);
  wait(120_000);
  tellBattle();
  // The winner wears the wok.
  const { bather } = ui.finals.ui.wok.ui;
  // The bather leaves the wok when it goes to the winner's head.
  await until(() => !bather.visible);
  expect([go.text, red.ui.odds.visible]).toEqual(["看看经过", false]);
  tap(go);
  // Nobody has bet on it, so nobody had to fight.
  expect(tips.mock.lastCall?.[0]).toBe("没打就赢了，没有战报");
});

test("a new round is announced once, while bets are taken, and a server that is too new takes no part", async () => {
  await begin("2027-03-13 19:59");
  wait(61_000);
  // No championship screen is open here, so the data is fetched by hand before `getGuess` is read.
  await new Promise<void>((done) => model().getPlayerData(done));
  const round = model().getGuess()!;
  const { beginTime } = round;
  // Two minutes earlier the bets count as closed. This call must neither open a dialog nor mark
  // the round as told, or the two calls after it would not end in exactly one.
  round.beginTime = beginTime! - 120;
  tellNewBets();
  round.beginTime = beginTime;
  for (let i = 0; i < 2; i++) tellNewBets();
  await until(() => views.getCurDialogName() === "RollWarJinCaiDialog");
  expect(view().dialogArr).toHaveLength(1);
  // Also for whoever has just come, and knows nobody who plays.
  const { red, blue } = (views.getCurDialog() as RollWarJinCaiDialog).ui;
  await until(() => !!red.ui.name.text && !!blue.ui.name.text);

  const times = model().getRollWarTimes()!;
  // A server opened at the very `ot` of this season is too new for it.
  vi.spyOn(getModel("UserModel"), "serverOpenTime").mockReturnValue(times.ot);
  enterChampionship();
  expect([model().checkIsOpen(), model().rollWarRed, tips.mock.lastCall?.[0]]).toEqual([
    false,
    false,
    "这条街刚开张，下一届再来",
  ]);
});

const { None, ScorePre, Score, FinalPre, Final } = Roll_Wall_Status;
const Stage = Roll_Battle_Stage;
// Each row is a moment of the season and seconds added to it. A start belongs to what begins, an
// end no longer to what ends: `killEndT` less one second is round 7, `killEndT` itself is nothing.
// The second round of the race begins 240 seconds after `sot`.
test.each([
  ["spt", -1, None, Stage.None, 0],
  ["spt", 0, ScorePre, Stage.None, 0],
  ["sot", 0, Score, Stage.Score, 1],
  ["sot", 240, Score, Stage.Score, 2],
  ["scoreEndT", 0, None, Stage.ScoreToGroup, 0],
  ["kpt", 0, FinalPre, Stage.ScoreToGroup, 0],
  ["kot", 0, Final, Stage.Final, 1],
  ["killEndT", -1, Final, Stage.Final, 7],
  ["killEndT", 0, None, Stage.None, 0],
] as const)("%s %i: phase %i, stage %i, round %i", (moment, later, phase, status, currentBattleRound) => {
  const times = seasonTimes(100, 8 * 3600)!;
  const now = times[moment] + later;
  expect([phaseAt(times, now), stageAt(times, now)]).toEqual([phase, { status, currentBattleRound }]);
});

test("so many are still in the race, and a bet is worth whole chips", () => {
  // Counts the ranks from 1 to 100 still playing in each knockout round. Four remain in both round
  // 5 and round 6, two in round 7, and nobody after it.
  const last = [1, 2, 3, 4, 5, 6, 7, 8].map((currentBattleRound) => {
    const stage = { status: Stage.Final, currentBattleRound };
    return Array.from({ length: 100 }, (_, i) => i + 1).filter((rank) => isPlaying(rank, stage)).length;
  });
  expect(last).toEqual([64, 32, 16, 8, 4, 4, 2, 0]);
  const bet = { opposingSides: [{ id: 1, odds: 1150 }, { id: 2 }], myBetId: 1, winnerId: 1 };
  // Odds are in thousandths: 100 at 1150 gives 115, and 7 gives 8.05, cut to 8.
  expect([100, 7].map((myBetNum) => payout({ ...bet, myBetNum }))).toEqual([115, 8]);
  // A lost bet gives half back, rounded down: 50 of 101.
  expect(payout({ ...bet, winnerId: 2, myBetNum: 101 })).toBe(50);
  expect(shares([{}, {}], 0)).toEqual([0.5, 0.5]);
});
