/*
 * Checks how a game runs what falls due: once, in order, at its own hour, and again later when it
 * failed. Before each test three happenings are put on the debug feature, and a game is built that
 * finds them. Their runs write a name and an hour into ran, and next moves the clock and returns
 * what was written meanwhile. A name in broken makes its run fail until it is taken out. The last
 * group does the same with real letters, on a store that refuses to write them.
 */
import { afterEach, beforeEach, describe, expect, type MockInstance, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { samplePlayer } from "../GamePlay/samplePlayer";
import { Clock } from "./Clock";
import { daily, type Feature, rounds, type World, weekly } from "./Feature";
import { Game } from "./Game";
import { features } from "./player";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];
/** Noon of a Wednesday, where the server is. */
const noon = Date.UTC(2027, 0, 6, 4) / 1000;
let now: number;
let game: Game;

/**
 * The object itself, not a copy: what is put on it is there for a game that is built afterwards.
 */
const debug: Feature = features().find(([name]) => name === "debug")![1];
const ran: string[] = [];
/** Hours since this Monday. */
const hours = (seconds: number) => (seconds - Date.UTC(2027, 0, 3, 16) / 1000) / HOUR;
/** Those that fail now. */
const broken = new Set<string>();
const run = (name: string) => (world: World) => {
  // The line is kept outside the world and stays when the run fails; the raised lastId has to be
  // undone then.
  ran.push(`${name} ${hours(world.now)}`);
  world.server.lastId++;
  if (broken.has(name)) throw new Error("a mistake");
};
/**
 * Given the store of the last game, this is a restart; without one, a new server.
 */
const start = (store = memoryStore()) => {
  game = new Game(new Clock(() => 1000 * now), store);
};
const errors = vi.spyOn(console, "error").mockImplementation(() => {});
const warnings = vi.spyOn(console, "warn").mockImplementation(() => {});

beforeEach(() => {
  // In hours since Monday, Friday 20:00 is 4 * 24 + 20 = 116 and Saturday 20:00 is 140. There are
  // three rounds, 240 seconds apart.
  debug.happenings = {
    day: { when: daily("06:00"), run: run("day") },
    week: { when: weekly("Fri 20:00", 2), run: run("week") },
    round: { when: rounds(weekly("Sat 20:00"), 240, 3), run: run("round") },
  };
  now = noon;
  start();
});
afterEach(() => {
  delete debug.happenings;
  broken.clear();
  ran.length = 0;
  errors.mockClear();
  warnings.mockClear();
});
/** What runs at the end of this time. */
const next = (seconds: number) => {
  ran.length = 0;
  now += seconds;
  game.catchUp();
  // A copy, because the next call empties ran.
  return [...ran];
};

test("all that fell due runs once, in order, each at its own time", () => {
  // Since the server opened at midnight, it was six once.
  expect(ran).toEqual(["day 54"]);
  // From hour 60, noon of Wednesday, to hour 156, noon of Sunday. The order is that of the hours,
  // not of the names.
  expect(next(4 * DAY)).toEqual([
    "day 78",
    "day 102",
    "week 116",
    "day 126",
    "round 140",
    `round ${140 + 240 / 3600}`,
    `round ${140 + 480 / 3600}`,
    "day 150",
  ]);
  expect(next(0)).toEqual([]);
  // The Friday at hour 284 is passed over, since this one comes every second week.
  expect(next(7 * DAY).filter((line) => line.startsWith("week"))).toEqual([]);
  expect(next(7 * DAY).filter((line) => line.startsWith("week"))).toEqual([`week ${116 + 14 * 24}`]);
});

test("a clock that was set back does not stop it", () => {
  game.clock.shift(-3 * DAY * 1000);
  // Noon of Wednesday becomes noon of Sunday. A day later six o'clock of Monday has passed, and it
  // runs although hour 54 ran before.
  expect([next(0), next(DAY)]).toEqual([[], ["day 6"]]);
});

test("players get what a happening gives them, at its hour; when it fails for one, it is tried again for that one", () => {
  const [one, other] = ["one", "other"].map((name) => game.enter(name));
  const gone = 1;
  const treat: World["for"] = (id) => game.look((world) => world.for(id));
  debug.happenings!.treat = {
    when: daily("13:00"),
    run: () => ({ [one!]: 10, [other!]: 20, [gone]: 30 }),
    each(call, gold: number) {
      // At the full hour the rest is 0 and exactly the gold is added. With the time of catching
      // up, 13:00:30, it would be 30 more. It is added before the error, so a failure must take it
      // back.
      call.own.lastMail += gold + (call.now % HOUR);
      if (broken.has("treat") && call.id === other) throw new Error("a mistake");
    },
  };
  // Built anew, on the same store, so that the game finds the happening just added.
  start(game.store);
  const got = () => [one, other].map((id) => treat(id!)!.own.lastMail);
  const before = got();
  const more = () => got().map((count, i) => count - before[i]!);
  broken.add("treat");
  next(HOUR + MINUTE / 2);
  expect(more()).toEqual([10, 0]);
  broken.clear();
  next(MINUTE);
  next(HOUR);
  expect(more()).toEqual([10, 20]);
});

test("what fails is tried ever less often, as at its own hour; nothing of it counts, and the others go on", () => {
  broken.add("round");
  const kept = () => game.look(({ server }) => server.lastId);
  // To 19:00 on Saturday, an hour before the first round.
  next(3 * DAY + 7 * HOUR);
  const before = kept();
  const tries: number[] = [];
  const others: string[] = [];
  for (let minute = 0; minute < 12 * 60; minute++)
    for (const line of next(MINUTE)) line === "round 140" ? tries.push(minute) : others.push(line);
  // The waits double, 1, 2, 4 and so on to 32 minutes, and then stay at 60.
  expect(tries.map((minute) => minute - tries[0]!)).toEqual([
    0, 1, 3, 7, 15, 31, 63, 123, 183, 243, 303, 363, 423, 483, 543, 603,
  ]);
  // The second and third round are not tried while the first still fails; other happenings do not
  // wait for it.
  expect(others).toEqual(["day 150"]);
  // The one is from day 150. Nothing is left of the sixteen that failed.
  expect(kept() - before).toBe(1);
  expect(errors).toHaveBeenCalledTimes(tries.length);

  broken.clear();
  expect(next(HOUR)).toEqual(["round 140", `round ${140 + 240 / 3600}`, `round ${140 + 480 / 3600}`]);
  expect(next(HOUR)).toEqual([]);
});

test.each([
  ["the server starts anew", () => start(game.store)],
  ["the clock is set forward", () => game.clock.shift(1000)],
  ["the clock is set back a little", () => game.clock.shift(-HOUR * 1000)],
])("what failed comes at once when %s", (_, change) => {
  broken.add("day");
  expect([next(DAY), next(0)]).toEqual([["day 78"], []]);
  broken.clear();
  // Emptied before the change, because building a game already runs what is due.
  ran.length = 0;
  change();
  game.catchUp();
  expect(ran).toEqual(["day 78"]);
  expect(next(2 * HOUR)).toEqual([]);
});

describe("a disk on which letters find no room", () => {
  let id: number;
  let full: MockInstance;
  const [ARENA, DUEL] = [11, 16];
  const letters = () => game.read(id).own.mails.filter((letter) => letter.id === ARENA || letter.id === DUEL);
  const ask = (sn: number) => game.answer(id, rpcMap["Arena.GetRank"]!, { head: { sn, guide: 1 } }).result.code;

  beforeEach(() => {
    game = new Game(new Clock(() => 1000 * now), memoryStore(), { serverId: 1, secret: "", openTime: noon - 30 * DAY });
    id = game.enter("a");
    game.change(id, (call) => {
      samplePlayer(call);
      call.player.duel.score = 3000;
    });
    const { write } = game.store;
    full = vi.spyOn(game.store, "write").mockImplementation((changes) => {
      // Thrown before anything is written, so the other changes of the same write are lost with
      // the letters.
      if ([...changes].some(([key]) => key.endsWith("/mails"))) throw new Error("no space left");
      write(changes);
    });
  });

  test("at 22:00 delays them and loses none; whoever plays has answers", () => {
    now += 10 * HOUR;
    const payday = now;
    expect([ask(1), letters()]).toEqual([RET.Success, []]);
    now += MINUTE;
    expect([ask(2), letters()]).toEqual([RET.Success, []]);
    full.mockRestore();
    for (let minute = 0; minute < 5; minute++) next(MINUTE);
    // Both carry 22:00, when they fell due, not the minute in which they could at last be written.
    expect(letters().map(({ id, sendTime }) => [id, sendTime])).toEqual([
      [ARENA, payday],
      [DUEL, payday],
    ]);
  });

  test("until the next season has begun still loses none, and does not bring back the last season", () => {
    next(5 * DAY);
    game.arrive(id);
    game.change(id, ({ player: { arena, duel } }) => {
      arena.score = duel.score = 1234;
    });
    expect(letters()).toEqual([]);
    full.mockRestore();
    // No wait is longer than 60 minutes, so an hour is enough for another try.
    next(HOUR);
    const { arena, duel } = game.read(id).data;
    expect([arena.score, duel.score]).toEqual([1234, 1234]);
    const sent = (row: number) => letters().flatMap(({ id, sendTime }) => (id === row ? hours(sendTime) : []));
    // Hour 70 is 22:00 on Wednesday, 2 * 24 + 22. One kind goes on daily until Sunday, the other
    // ends on Friday.
    expect([sent(ARENA), sent(DUEL)]).toEqual([
      [70, 94, 118, 142, 166],
      [70, 94, 118],
    ]);
  });
});
