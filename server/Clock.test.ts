/*
 * Runs a simulated host clock through hostTime, first alone and then under a whole Game. host()
 * keeps two sums, the time that has passed and how far the clock is set ahead, so a test can move
 * one without the other. The game tests check that happenings and daily changes neither repeat nor
 * stall when the clock jumps and comes back.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock, hostTime } from "./Clock";
import { daily } from "./Feature";
import { Game } from "./Game";
import { features } from "./player";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];

/** A host whose clock can be set while time goes on. */
function host(begin = 1.8e12) {
  let [passed, ahead] = [0, 0];
  const time = hostTime(
    () => begin + passed + ahead,
    () => passed,
  );
  return {
    time,
    set: (by: number) => void (ahead += by),
    /** As a server does, it looks at the clock every second. */
    pass(ms: number, eachSecond: () => void = time): void {
      // Looks first and then adds the second, so the last look comes a second before the end;
      // off() looks at the end itself.
      for (const end = passed + ms; passed < end; passed += SECOND) eachSecond();
    },
    /** How far it is from the time that has passed. */
    off: () => time() - begin - passed,
  };
}

test("a jump of the host's clock counts once it has lasted a minute, and a correction at once", () => {
  const { set, pass, off } = host();
  const after = (jump: number, ms: number) => {
    set(jump);
    pass(ms);
    return off();
  };
  // The jump is first seen at 0 s and last looked at by off() at 59 s, a second too early to
  // count.
  expect(after(2 * HOUR, MINUTE - SECOND)).toBe(0);
  expect(after(-2 * HOUR, 2 * MINUTE)).toBe(0);
  // Two jumps, a minute after the first one.
  expect([after(2 * HOUR, MINUTE / 2), after(HOUR, MINUTE / 2)]).toEqual([0, 0]);
  // The second jump started the minute again, so the 3 hours count only after this further wait.
  expect(after(0, MINUTE)).toBe(3 * HOUR);
  expect(after(-3 * HOUR, 2 * MINUTE)).toBe(0);
  expect(after(-500, 0)).toBe(-500);
});

test("a clock that is two hours ahead over midnight and comes back repeats nothing, and the next day begins", () => {
  const debug = features().find(([name]) => name === "debug")![1];
  const run = vi.fn();
  debug.happenings = { evening: { when: daily("23:50"), run: () => void run() } };
  const { time, set, pass } = host(1000 * new Clock().read("2027-03-09 22:30"));
  const game = new Game(new Clock(time), memoryStore());
  onTestFinished(() => void delete debug.happenings);
  run.mockClear();
  const login = () => game.login("boss").data.user.loginDays;
  const days = [login()];
  const go = (ms: number) => {
    pass(ms, () => game.catchUp());
    days.push(login());
  };
  set(2 * HOUR);
  go(10 * MINUTE);
  set(-2 * HOUR);
  go(2 * HOUR);
  // At 22:31 the server's clock leaps to 00:31, so 23:50 falls due and day 2 begins. Back at
  // 22:41, it passes 23:50 and midnight again, and neither counts twice.
  expect([run.mock.calls.length, days]).toEqual([1, [1, 2, 2]]);
  go(DAY);
  expect([run.mock.calls.length, days.at(-1)]).toEqual([2, 3]);
});

test("a clock that was a year ahead holds up neither what happens by it nor a player's days", () => {
  const { time, set, pass } = host(1000 * new Clock().read("2027-03-09 12:00"));
  const game = new Game(new Clock(time), memoryStore());
  const go = (ms: number) => {
    pass(ms, () => game.catchUp());
    return game.login("boss").data;
  };
  set(365 * DAY);
  // The jump counts after the first minute; in the second the game catches up a year ahead.
  go(2 * MINUTE);
  set(-365 * DAY);
  go(2 * MINUTE);
  const id = game.enter("boss");
  const evening = () => game.look(({ server }) => server.done["arena.payday"]!);
  const before = evening();
  // Set to 1 so that the 0 a day later shows that the player's new day has begun.
  game.change(id, ({ player }) => void (player.rename.changeTimeDaily = 1));
  expect(go(DAY).rename.changeTimeDaily).toBe(0);
  expect(evening()).toBeGreaterThan(before);
});
