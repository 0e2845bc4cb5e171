/*
 * Tests that an errand reaches each player exactly once: through kills of the server process,
 * through a fault of one player, and while requests are answered. The debug feature is shared by
 * the whole process, so a happening or errand lent to it is taken away after each test. Time
 * stands still a minute before noon until a test moves now, which makes the letters due.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { Clock } from "./Clock";
import { toEverybody } from "./cards";
import { sendOut } from "./errands";
import { type Call, daily, type Feature } from "./Feature";
import type { Workers } from "./features/battles/ends";
import { sendMail } from "./features/mail";
import { Game } from "./Game";
import { features } from "./player";
import { diskStore } from "./storage/disk";
import { memoryStore } from "./storage/Store";

fillTab(tables);
const [LETTER, MANY] = [1, 300];
const EVE = new Clock().read("2027-03-09 11:59");
const debug: Feature = features().find(([name]) => name === "debug")![1];
let now: number;
const clock = new Clock(() => 1000 * now);
const fill = (game: Game, count: number) => Array.from({ length: count }, (_, i) => game.enter(`player ${i}`));
/** How many letters each of them has. */
const letters = (game: Game, ids: readonly number[]) =>
  ids.map((id) => game.read(id).own.mails.filter((letter) => letter.id === LETTER).length);

const atNoon = { when: daily("12:00"), run: toEverybody, each: (call: Call) => sendMail(call, LETTER) };

beforeEach(() => {
  now = EVE;
  debug.happenings = { letters: atNoon };
});
afterEach(() => {
  delete debug.errands;
  delete debug.happenings;
});

test("a server that is killed again and again while letters go out sends each exactly once", async () => {
  const folder = mkdtempSync(join(tmpdir(), "letters-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const file = join(folder, "players.mdb");
  const store = await diskStore(file);
  const ids = fill(new Game(clock, store), MANY);
  store.close();

  const sent = async () => {
    const store = await diskStore(file);
    // A look at what is kept: a game would go on with it.
    const all = ids.map((id) => JSON.parse(store.get(`player/${id}/own/mails`)!).length as number);
    store.close();
    return all;
  };
  const counts = [];
  for (const writes of [8, 6, 4]) {
    const args = ["--import", "tsx", "server/testing/postman.ts", file, String(EVE + 60)];
    const server = spawn(process.execPath, args, { stdio: ["ignore", "pipe", "inherit"] });
    onTestFinished(() => void server.kill("SIGKILL"));
    let written = 0;
    // A chunk can hold several dots, so bytes are counted and not events.
    server.stdout.on("data", (dots: Buffer) => {
      written += dots.length;
      if (written >= writes) server.kill("SIGKILL");
    });
    await once(server, "close");
    const all = await sent();
    // A maximum of 1 says two things: somebody has the letter, and nobody has it twice.
    expect(Math.max(...all)).toBe(1);
    counts.push(all.filter(Boolean).length);
  }
  // Equal only if the counts rise strictly: 20, 20, 36 would shrink to 20, 36 and fail. So each
  // killed server got further than the one before it.
  expect([...new Set(counts)].sort((a, b) => a - b)).toEqual(counts);
  expect(counts.at(-1)).toBeLessThan(MANY);

  now = EVE + 60;
  const last = await diskStore(file);
  expect(letters(new Game(clock, last), ids)).toEqual(ids.map(() => 1));
  last.close();
}, 120_000);

test("a fault of one player concerns that one, who has theirs later", () => {
  delete debug.happenings;
  const game = new Game(clock, memoryStore());
  const ids = fill(game, 40);
  // Batches at most double: 1, 2, 4, 8, 16 players. If they do, the fifth covers indexes 15 to 30
  // and fails as a whole because of 25. The errand then starts again with one player and closes in
  // until 25 fails alone.
  let broken = ids[25];
  debug.errands = {
    write(call, row: number) {
      // The letter goes out before the fault, so a count of 0 for this player shows that the
      // failed transaction left nothing behind.
      sendMail(call, row);
      if (call.id === broken) throw new Error("a mistake");
    },
  };
  const said = [vi.spyOn(console, "error"), vi.spyOn(console, "warn")].map((spy) => spy.mockImplementation(() => {}));
  game.transact((world) => sendOut(world, "debug.write", toEverybody(world, LETTER)));
  expect(letters(game, ids)).toEqual(ids.map((id) => Number(id !== broken)));
  expect(said.map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  for (const spy of said) spy.mockRestore();

  broken = undefined;
  now += 60;
  game.catchUp();
  expect(letters(game, ids)).toEqual(ids.map(() => 1));
});

test("whoever asks meanwhile is answered, and what happens next waits until all have theirs", async () => {
  // Tells whether everybody has one letter at the moment it runs, so its result shows the order.
  const next = vi.fn(() => letters(game, ids).every((count) => count === 1));
  debug.happenings = { letters: atNoon, next: { when: daily("12:00"), run: () => void next() } };
  // The errand takes turns between requests as soon as there are workers. Letters need no battles,
  // so an empty object will do.
  const game = new Game(clock, memoryStore(), undefined, {} as Workers);
  const ids = fill(game, 40);
  now += 60;
  const code = game.answer(ids[0]!, rpcMap["Arena.GetRank"]!, { head: { sn: 1, guide: 1 } }).result.code;
  expect([code, letters(game, ids).includes(0), next.mock.calls]).toEqual([RET.Success, true, []]);
  await vi.waitFor(() => expect(next).toHaveReturnedWith(true));
  game.closed = true;
});
