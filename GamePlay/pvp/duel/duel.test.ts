/*
 * Plays whole duels through the real screens against a server run in the test, and compares what
 * the dialogs say with what the ladder has stored. Every test starts from a new game on
 * CounterView, which is also where a closed battle must lead back to. The helpers move time on by
 * small steps, skip each round as it runs and stop at the dialog of victory or defeat. A table at
 * the end checks the borders of the leagues.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { HttpUtils } from "#net/HttpUtils";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import type { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import { samplePlayer } from "../../samplePlayer";
import type { JWKOFBattleView } from "../championship/JWKOFBattleView";
import { storedMatch } from "../championship/watchMatch";
import { fightDuel } from "./fightDuel";
import type { JWDuelBattleView } from "./JWDuelBattleView";
import { leagueOf } from "./leagues";

const views = ViewManager.Instance();
const screen = <V = JWDuelBattleView>() => views.getCurView() as unknown as V;
const dialog = () => views.getCurDialog() as unknown as BattleWinDialog;
const ladder = () => getModel("RollArenaModel");
let game: Play;

beforeEach(async () => {
  views.returnLogin();
  game = play(samplePlayer, 7, "2027-03-10 12:00");
  await openScreen("CounterView");
});

/** Screens open between two frames. */
async function until(there: () => boolean): Promise<void> {
  // Each turn lets waiting promises settle, then moves on by 50. After 100 turns the check below
  // fails the test, so a screen that stays away cannot hang it.
  for (let i = 0; i < 100 && !there(); i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  expect(there()).toBe(true);
}
/**
 * Gives back a function, so until looks up the current view anew on each turn.
 */
const fighting = (name: string) => () => views.getCurViewName() === name && !!screen().battleInstance?.running;
const told = () => ["BattleWinDialog", "BattleFailDialog"].includes(views.getCurDialogName());
/** To the end, round by round; what the screen called each of them. */
async function skipped(view: { ui: JWDuelBattleView["ui"]; battleInstance?: JWDuelBattleView["battleInstance"] }) {
  const rounds: string[] = [];
  while (!told()) {
    await until(() => told() || !!view.battleInstance?.running);
    // The wait above also ends when the dialog has come, and then there is no further round to
    // note or skip.
    if (told()) break;
    rounds.push(view.ui.rounds.ui.round.text);
    // The skip has to stop the running battle before the next pass, or the same round would be
    // listed twice.
    tap(view.ui.skip);
  }
  wait(600);
  return rounds;
}

/** On the screen of the championship, from the log. */
function watchLast(closeBattleCall?: () => void): void {
  ask("DuelServer", "GetBattleLog", {}, ({ logs }) => {
    const duel = logs.at(-1)!;
    HttpUtils.getBattleReplay(duel.battleId, ({ battleReplay }) =>
      ShowView("battleView", "JWKOFBattleView", { ...storedMatch(battleReplay, duel), closeBattleCall }),
    );
  });
}

test("a duel goes over two or three rounds, moves the ladder, and can be watched again", async () => {
  fightDuel();
  await until(fighting("JWDuelBattleView"));
  const rounds = await skipped(screen());
  // Cutting the list to the rounds played accepts two as well as three, but still checks their
  // order.
  expect(rounds).toEqual(["第一回合", "第二回合", "第三回合"].slice(0, rounds.length));
  // Read before the tap on back, which closes the dialog.
  const { ownScore, ...shown } = {
    ownScore: dialog().ui.match.ui.ownPoints.text,
    score: dialog().ui.match.ui.score.text,
  };
  const won = views.getCurDialogName() === "BattleWinDialog";
  const { score, winTimes } = ladder().getData();
  // The player starts with 1000 points, so the difference must be what the dialog shows as won; a
  // victory also counts as 1 in winTimes, a defeat as 0.
  expect([score - 1000, winTimes]).toEqual([Number(ownScore), Number(won)]);
  // A score of 2 : 1 adds up to 3, the number of rounds seen.
  expect(
    shown.score
      .split(" : ")
      .map(Number)
      .reduce((a, b) => a + b),
  ).toBe(rounds.length);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");

  const closed = vi.fn();
  watchLast(closed);
  await until(fighting("JWKOFBattleView"));
  // The replay must name the same rounds as the live duel, and below it must end with the same
  // dialog and points.
  expect(await skipped(screen<JWKOFBattleView>() as never)).toEqual(rounds);
  expect([views.getCurDialogName() === "BattleWinDialog", dialog().ui.match.ui.ownPoints.text]).toEqual([
    won,
    ownScore,
  ]);
  tap(dialog().ui.back);
  await until(() => views.getCurViewName() === "CounterView");
  expect(closed).toHaveBeenCalledOnce();
});

test("however a stored match goes on the screen, it ends as it did on the server", async () => {
  fightDuel();
  await until(fighting("JWDuelBattleView"));
  await skipped(screen());
  tap(dialog().ui.back);
  // The first round is won here, the second lost, for nobody is on that team; stored are two defeats.
  const fetch = HttpUtils.getBattleReplay;
  vi.spyOn(HttpUtils, "getBattleReplay").mockImplementationOnce((id, onOk) =>
    fetch(id, (match) => {
      const { result } = match.battleReplay;
      // Both the match and each of its rounds are turned into defeats, so the stored record agrees
      // with itself.
      for (const end of [result!, ...result!.rounds]) end.win = false;
      onOk(match);
    }),
  );
  watchLast();
  await until(fighting("JWKOFBattleView"));
  const { ui } = screen();
  await skipped(screen());
  // Two stored defeats decide the match, so it stops in the second round although the first was
  // won on the screen.
  expect([ui.rounds.ui.round.text, views.getCurDialogName()]).toEqual(["第二回合", "BattleFailDialog"]);
});

test("an end that the server refuses closes the screen", async () => {
  fightDuel();
  await until(fighting("JWDuelBattleView"));
  // With its battles emptied the server no longer knows this duel and refuses the end.
  game.game.change(game.id, ({ own }) => void (own.battles = {}));
  // No dialog will come here, so skipped cannot be used; the loop runs until the view has closed.
  while (views.getCurViewName() !== "CounterView") {
    if (screen().battleInstance?.running) tap(screen().ui.skip);
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  expect([told(), ladder().getData().score]).toEqual([false, 1000]);
});

// The lower border belongs to the league: 1060 is already league 2. In the top league from and
// next are both 2800, however many points there are.
test.each([
  [0, 1, 0, 1060],
  [1060, 2, 1060, 1130],
  [9000, 20, 2800, 2800],
])("%i points belong to league %i", (points, stage, from, next) => {
  expect(leagueOf(points)).toEqual({ stage, from, next });
});
