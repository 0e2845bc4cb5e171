import { spawn } from "node:child_process";
import { mkdtempSync, readdirSync, readFileSync, rmSync, truncateSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, onTestFinished, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "../Clock";
import { Game } from "../Game";
import { diskStore } from "./disk";
import { takeOver } from "./oldPlayers";
import { memoryStore } from "./Store";

fillTab(tables);
const folder = mkdtempSync(join(tmpdir(), "players-"));
afterAll(() => rmSync(folder, { recursive: true }));
const log = vi.spyOn(console, "log").mockImplementation(() => {});

const gold = (game: Game, account: string) =>
  game.look((world) => world.find(account)!.player.bag.items.find(({ id }) => id === GOLD)?.count ?? 0);

test("a second server is refused; killed in the middle, the first has done each request whole or not at all", async () => {
  const file = join(folder, "killed.mdb");
  const first = spawn(process.execPath, ["--import", "tsx", "server/testing/giver.ts", file], {
    stdio: ["ignore", "pipe", "inherit"],
  });
  onTestFinished(() => void first.kill("SIGKILL"));
  let answered = 0;
  const ended = new Promise((done) => first.once("close", done));
  first.stdout.on("data", (lines: Buffer) => {
    answered = Number(String(lines).trim().split("\n").at(-1));
  });
  await vi.waitFor(() => expect(answered).toBeGreaterThan(100), { timeout: 20_000, interval: 1 });
  expect(() => diskStore(file)).toThrow("another server is using");
  first.kill("SIGKILL");
  await ended;

  const store = diskStore(file);
  const game = new Game(new Clock(), store);
  const { last } = game.look((world) => world.find("from")!.own.asked);
  expect([gold(game, "from"), gold(game, "to")]).toEqual([1e6 - last, last]);
  // At most one more was carried out than this test heard of.
  expect(last - answered).toBeLessThanOrEqual(1);
  expect(last).toBeGreaterThanOrEqual(answered);
  store.close();
});

test.each([
  ["filled with something else", (file: string) => writeFileSync(file, "no database".repeat(5000))],
  ["cut off in the middle", (file: string) => truncateSync(file, 20_000)],
  ["cut off at its start", (file: string) => truncateSync(file, 5000)],
  ["damaged inside", (file: string) => writeFileSync(file, readFileSync(file).fill(7, 3 * 4096))],
])("a database that was %s is kept aside, and the server starts anew", (what, damage) => {
  const file = join(folder, `${what}.mdb`);
  const start = () => new Game(new Clock(), diskStore(file));
  const before = start();
  for (let n = 0; n < 5; n++) before.enter(`boss ${n}`);
  before.store.close();
  damage(file);
  const said = vi.spyOn(console, "error").mockImplementation(() => {});
  const after = start();
  expect(said.mock.calls.flat()).toMatchObject([expect.stringContaining("can't be read")]);
  said.mockRestore();
  expect(after.enter("somebody")).toBe(1_000_001);
  after.store.close();
  expect(readdirSync(folder).filter((name) => name.startsWith(`${what}.mdb.unreadable`))).toHaveLength(1);
});

test("players of the earlier file are taken over, with what is new since", () => {
  const file = join(folder, "players.json");
  const data = { user: { id: 1000007, name: "老王", loginDays: 3 }, serverInfo: { openTime: 1.7e9 }, guide: 9 };
  const lines = [
    {
      id: 1000007,
      data: { ...data, bag: { items: [{ id: GOLD, count: 5 }] } },
      own: { account: "wang", day: 1, lastSn: 41 },
    },
    { id: null, data, own: { account: "nobody" } },
    { id: 1000007, data: { bag: { items: [{ id: GOLD, count: 8 }] } }, own: { lastSn: 42 }, answered: { sn: 42 } },
  ];
  writeFileSync(file, `${lines.map((line) => JSON.stringify(line)).join("\n")}\n{"id":1000007,"data":{"ba`);
  const store = memoryStore();
  takeOver(file, store);
  const game = new Game(new Clock(), store);
  const id = game.enter("wang");
  const kept = game.read(id);
  expect([id, gold(game, "wang"), kept.own.asked.last]).toEqual([1000007, 8, 42]);
  expect(kept.data).toMatchObject({
    user: { name: "老王" },
    guide: 9,
    battle: { stageId: 70101 },
    afk: { quickFree: 0 },
  });
  expect(game.enter("new")).toBe(1000008);
  expect(readdirSync(folder)).toContain("players.json.old");
  expect(log).toHaveBeenCalled();
});
