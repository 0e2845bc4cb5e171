/*
 * Tests the boards from the inside out: isDue and inTurn on plain data, MainViewAdBoard over a
 * fake street, then whole logins through MainView with a played server. The tests of the middle
 * part share `shows`, whose entries the registered boards look up only when they are shown, so a
 * test changes what a board does by replacing an entry.
 */
import { afterEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import type { AdShow } from "#content/tables/shell/adShow";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, openScreen, tap, wait } from "#testing";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Call } from "../../../server/Feature";
import { offer } from "../../../server/features/dynamic";
import { play, playAnew } from "../../../server/testing/play";
import type { MainView } from "../main/MainView";
import { inTurn, isDue, type Visitor } from "./adRules";
import { addBoard, type Board } from "./boards";
import { MainViewAdBoard } from "./MainViewAdBoard";

type Show = Board["show"];
/**
 * Hands on at once, before any update could mark it as seen, so it does not count towards the
 * three boards of a round.
 */
const silent: Show = (next) => next();
let shows: Show[] = [silent, silent, silent];
for (const i of [0, 1, 2])
  addBoard(`test ${i}`, { order: i - 10, when: ["street"], show: (...how) => shows[i]!(...how) });
// The boards stay registered for the whole file, so what a test put into them must not reach the
// next one.
afterEach(() => {
  shows = [silent, silent, silent];
});

/** A street on which the player looks; the first round, after the login, is over. */
function street() {
  play();
  const place = { free: true, hold: vi.fn() };
  const boards = new MainViewAdBoard(place);
  // This run uses up the "login" round; later runs ask for "street", the only occasion for which
  // the test boards are registered.
  boards.run();
  ViewManager.Instance().returnLogin();
  // One update after the whole wait, not one per frame: the board row sees only how things stand
  // at the end.
  const pass = (ms: number) => {
    wait(ms);
    boards.update();
  };
  return { place, boards, pass };
}

test("one board after the other, and the battle waits for them", () => {
  const { place, boards } = street();
  const told: string[] = [];
  let close = () => {};
  shows[0] = (next) => {
    told.push("first");
    close = next;
  };
  shows[1] = () => {
    throw new Error("broken");
  };
  shows[2] = (next) => {
    told.push("third");
    next();
  };
  boards.run();
  // Ignored, since the first board is still shown; otherwise "first" would be told twice.
  boards.run();
  expect([told, place.hold.mock.calls]).toEqual([["first"], [[true]]]);
  close();
  // A second call from a board that is already over changes nothing, because over() compares it
  // with the one shown now.
  close();
  // The street is held once and let go once: passing from board to board, even past the broken
  // one, does not release the battle in between.
  expect([told, place.hold.mock.calls]).toEqual([
    ["first", "third"],
    [[true], [false]],
  ]);
  // The second board's error was logged on purpose, so it is taken out again.
  errors.length = 0;
});

test.each([
  ["that never appears, the next one comes", false, 1],
  ["that goes without a word, for the player was led elsewhere, the others wait for another time", true, 0],
])("after a board %s", (_, appears, others) => {
  const { place, boards, pass } = street();
  const third = vi.fn(silent);
  shows = [() => {}, silent, third];
  boards.run();
  // With the street covered, the update at 100 ms marks the board as seen, and the next one,
  // finding the street free, takes it as left and drops the rest. Never covered, it is given up
  // once more than 5000 ms have passed, and the next board follows.
  place.free = !appears;
  pass(100);
  place.free = true;
  pass(6000);
  expect(third).toHaveBeenCalledTimes(others);
  // Whatever happened: later ones come again.
  shows[0] = silent;
  boards.run();
  expect(third).toHaveBeenCalledTimes(others + 1);
});

const DAY = 86_400;
/** A row of systemOpen. */
const CASH_BOX = 105;
/**
 * The days agree with each other: day 10 is the fourth for a server opened on day 7 and the third
 * for an account made on day 8. readTime takes a plain day number, so "9" is yesterday.
 */
const visitor: Visitor = {
  now: 10 * DAY,
  stage: 70120,
  vip: 0,
  server: 3,
  serverDay: 4,
  opened: 7 * DAY,
  made: 8 * DAY,
  accountDay: 3,
  isOpen: (id) => id < 200,
  shown: () => 1,
  readTime: (text) => Number(text) * DAY,
};
const row: AdShow = { id: 1, priority: 1, open: 1, showType: 1, modeType: 1, imgResource: "" };
// sVis must be exceeded while cVis need only be reached: server day 4 passes 3 but not 4. For the
// last two rows the end is 7 + 3 days and 10 seconds, or 8 + 2 days and 9 seconds, against a now
// of 10 days; 10 seconds left are just enough.
test.each<[string, Partial<AdShow>, boolean]>([
  ["for everybody", {}, true],
  ["not in use", { open: undefined }, false],
  ["from a later stage on", { stageVis: 70121 }, false],
  ["from the server's fourth day on", { sVis: 3 }, true],
  ["from its fifth on", { sVis: 4 }, false],
  ["from the account's fourth day on", { cVis: 4 }, false],
  ["of features that are all open", { systemVis: [101, 102] }, true],
  ["of one that is closed", { systemVis: [101, 202] }, false],
  ["for this server", { serverID: [3] }, true],
  ["for others", { exceptID: [3] }, false],
  ["once a day, shown today", { showType: 2, times: 1 }, false],
  ["twice a day, shown once", { showType: 2, times: 2 }, true],
  ["in these days", { openType: 1, startTime: "9", stopTime: "11" }, true],
  ["from tomorrow on", { openType: 1, startTime: "11", stopTime: "12" }, false],
  ["ten seconds before its end", { openType: 2, stopTime: 3 + 10 / DAY }, true],
  ["nine seconds before it", { openType: 3, stopTime: 2 + 9 / DAY }, false],
])("a board %s", (_, more, due) => {
  expect(isDue({ ...row, ...more }, visitor)).toBe(due);
});

test.each(["sells", "greets"] as const)("after a board that %s, offers wait for another time", (how) => {
  const { place, boards, pass } = street();
  const told: string[] = [];
  // Registered under the names used above, with the same orders, so that these two now carry the
  // flags under test.
  addBoard("test 0", { order: -10, when: ["street"], [how]: true, show: (...how) => shows[0]!(...how) });
  addBoard("test 1", { order: -9, when: ["street"], sells: true, show: (...how) => shows[1]!(...how) });
  let close = () => {};
  shows[0] = (next) => {
    told.push("first");
    close = next;
  };
  shows[1] = () => told.push("another");
  shows[2] = (next) => {
    told.push("news");
    next();
  };
  boards.run();
  // The board must be seen before it closes: only then does over() note the time, and the next
  // offer, less than 30 minutes later, is filtered out while the news still comes.
  place.free = false;
  pass(100);
  close();
  expect(told).toEqual(["first", "news"]);
});

test("of more boards than one login can bear, all have their turn", () => {
  const shown: number[][] = [];
  let last: number | null = null;
  for (let i = 0; i < 3; i++) {
    // The place of the last board is handed on: null starts at place 0, the first turn ends at 1,
    // the second at 3, and the third takes place 4 and wraps to 0, which gives 5 and 1.
    const turn: ReturnType<typeof inTurn<number>> = inTurn([1, 2, 3, 4, 5], 2, last);
    shown.push(turn.rows);
    last = turn.last;
  }
  expect(shown).toEqual([
    [1, 2],
    [3, 4],
    [5, 1],
  ]);
  // When all fit, all are shown and the place is forgotten.
  expect(inTurn([1, 2], 2, last)).toEqual({ rows: [1, 2], last: null });
});

test("from the second day on a board tells of something, once a day, and leads there", async () => {
  const game = play((call) => {
    call.player.battle.stageId = 70112;
    // Makes this the account's second day.
    call.player.user.createTime -= DAY;
    for (const id of Object.keys(tab.systemOpen).map(Number)) call.player.clDBSave.systemOpen[id] = true;
  });
  const main = await openScreen("MainView", {});
  const board = ViewManager.Instance().getCurDialog() as unknown as Awaited<
    ReturnType<typeof openScreen<"AdShowDialog">>
  >;
  // Tick 0 shows that the battle has not moved while the board lies over it.
  expect([board.className, main.battleInstance!.GetLogicTick()]).toEqual(["AdShowDialog", 0]);
  tap(board.ui.btnJump);
  wait(500);
  expect(main.bottomUiNode.getCurrentView()).toBe("chest");
  // Showing the board has used up its one time for today, so it is no longer due.
  expect(
    getModel("AdShowModel")
      .getAdShowData()
      .map(({ id }) => id),
  ).not.toContain(1);
  expect(game.id).toBeGreaterThan(0);
});

/** Comes in, and closes whatever shows itself until the street is free for a while. */
async function enter(): Promise<string[]> {
  const views = ViewManager.Instance();
  views.returnLogin();
  await openScreen("MainView", {});
  const shown: string[] = [];
  // A dialog starts the count anew, so the loop ends only after a run of rounds with nothing on
  // the screen. The await lets pending promises go on, and wait() moves the game's time.
  for (let quiet = 0; quiet < 10; quiet++) {
    const dialog = views.getCurDialog();
    if (dialog) {
      shown.push(dialog.className);
      // News goes by itself.
      if (dialog.className === "SystemOpenView") wait(7000);
      else dialog.close();
      quiet = 0;
    }
    await new Promise((done) => setTimeout(done));
    wait(300);
  }
  return shown;
}

test("at most three things show themselves at a login, and only a letter to whoever comes back after a month", async () => {
  const [letter, parcel, championship, poster, news] = [
    "MailDetailDialog",
    "ActTiggerGiftDialog",
    "RollWarYugaoDialog",
    "AdShowDialog",
    "SystemOpenView",
  ];
  const happens = (gift: number) => (call: Call) => {
    const { battle, clDBSave } = call.player;
    battle.stageId = 70133;
    for (const id of Object.keys(tab.systemOpen).map(Number)) clDBSave.systemOpen[id] = true;
    // Has to follow the loop, which opens this feature along with the others.
    clDBSave.systemOpen[CASH_BOX] = false;
    offer(call, gift);
  };
  // A Friday.
  const game = playAnew(happens(1), 1, "2027-03-12 12:30");
  setLoaclDataWithUId("FirstRcgViewInit", null);
  expect([await enter(), await enter()]).toEqual([["FirstRcgView", news], [parcel]]);
  game.comeBack(1);
  game.change(happens(2));
  // The first of these logins reaches the limit of three; the news has to wait for the second.
  expect([await enter(), await enter()]).toEqual([
    [parcel, championship, poster],
    [poster, news],
  ]);
  const later: string[][] = [];
  // The fourth day, a Saturday, a month later.
  for (const days of [2, 5, 30]) {
    game.comeBack(days);
    // Two logins for each return, so the six lists below read in pairs.
    later.push(await enter(), await enter());
  }
  expect(later).toEqual([[], [], [championship], [], [letter], []]);
  // Nor with the next stage.
  const [main] = ViewManager.Instance().views as unknown as MainView[];
  main!.battleInstance!.SetAutoBattle(true);
  main!.battleInstance!.Skip();
  wait(4000);
  // Free means that nothing lies over the street, and running that the battle goes on.
  expect([main!.battleInstance!.running, main!.free]).toEqual([true, true]);
});
