/*
 * Puts the storage through kills, a full disk, damage and copying, and checks that each request is
 * kept whole or not at all. For the hard cases a giver server runs in its own process on a real
 * file and reports its answers; once it has ended, the test opens the same file or a copy and
 * compares gold and request numbers with the report. Damaged records and the takeover of earlier
 * players are tried on a store in memory. All files lie in one temporary folder, so each test
 * needs names of its own.
 */
import { spawn } from "node:child_process";
import {
  chmodSync,
  mkdtempSync,
  openSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  truncateSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, onTestFinished, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "../Clock";
import { toEverybody } from "../cards";
import { sendOut } from "../errands";
import type { Feature } from "../Feature";
import { grant } from "../features/items";
import { Game } from "../Game";
import { features } from "../player";
import { backUp, diskStore } from "./disk";
import { takeOver } from "./oldPlayers";
import { memoryStore } from "./Store";

fillTab(tables);
const folder = mkdtempSync(join(tmpdir(), "players-"));
afterAll(() => rmSync(folder, { recursive: true }));
const log = vi.spyOn(console, "log").mockImplementation(() => {});

const gold = (game: Game, account: string) =>
  game.look((world) => world.find(account)!.player.bag.items.find(({ id }) => id === GOLD)?.count ?? 0);

/** A server of its own process, in which one player gives the other gold until it ends; `answered` is how often. */
function startGiver(file: string, limit = "unlimited") {
  // With XFSZ ignored, which `exec` passes on, a write beyond the limit fails with an error
  // instead of ending the process. `exec` also puts the server in the shell's place, so that a
  // kill hits the server itself.
  const start = `trap "" XFSZ; ulimit -f ${limit}; exec "$0" --import tsx server/testing/giver.ts "$1"`;
  // Into a file: what a busy reader has not fetched from a pipe yet would be lost with the server.
  const told = `${file}.told`;
  const server = spawn("sh", ["-c", start, process.execPath, file], {
    stdio: ["ignore", openSync(told, "w"), "ignore"],
  });
  onTestFinished(() => void server.kill("SIGKILL"));
  return {
    server,
    ended: new Promise((done) => server.once("close", done)),
    get answered(): number {
      // The piece after the last line break is empty or half written, so the one before it counts:
      // "1\n2\n" gives 2. An empty file has no such piece and gives 0.
      return Number(readFileSync(told, "utf8").split("\n").at(-2) ?? 0);
    },
  };
}
/** How often that was done, which is whole each time. */
async function given(file: string): Promise<number> {
  // Works only after the giver has ended: until then the file counts as in use.
  const store = await diskStore(file);
  const game = new Game(new Clock(), store);
  const { last } = game.look((world) => world.find("from")!.own.asked);
  // Each request moves one piece of gold, so its number tells both sums: after 150 they are 999850
  // and 150. Any other pair means that a request was kept in part.
  expect([gold(game, "from"), gold(game, "to")]).toEqual([1e6 - last, last]);
  store.close();
  return last;
}

test("a second server is refused; killed in the middle, the first has done each request whole or not at all", async () => {
  const file = join(folder, "killed.mdb");
  const giver = startGiver(file);
  await vi.waitFor(() => expect(giver.answered).toBeGreaterThan(100), { timeout: 20_000, interval: 1 });
  await expect(diskStore(file)).rejects.toThrow("another server is using");
  giver.server.kill("SIGKILL");
  // The kill only sends a signal; until the process is gone, opening the file would be refused.
  await giver.ended;
  const more = (await given(file)) - giver.answered;
  // At most one more was carried out than this test heard of.
  expect(more).toBeGreaterThanOrEqual(0);
  expect(more).toBeLessThanOrEqual(1);
});

test("on a full disk nothing is answered that is not kept, and all that was kept stays", async () => {
  const file = join(folder, "full.mdb");
  const before = new Game(new Clock(), await diskStore(file));
  for (const name of ["from", "to"]) before.enter(name);
  // Closed before its size is taken and the giver opens it, as two processes may not share it.
  before.store.close();
  // In blocks of 512 bytes: there is room for some answers.
  const giver = startGiver(file, `${statSync(file).size / 512 + 32}`);
  // Nobody kills this one. The file can grow by 32 × 512 = 16384 bytes, then a write fails.
  await giver.ended;
  expect(giver.answered).toBeGreaterThan(0);
  // Exactly equal, unlike after a kill: the request whose write failed is taken back and was never
  // answered.
  expect(await given(file)).toBe(giver.answered);
});

/** As one that was made with `cp` while the server wrote: it tells of more records than can be found. */
function tellMore(file: string): void {
  const bytes = readFileSync(file);
  // LMDB keeps two such pages and uses the newer, so both get one record more. The check then
  // counts fewer keys than the database claims.
  for (const page of [0, 4096]) bytes.writeBigUInt64LE(bytes.readBigUInt64LE(page + ENTRIES) + 1n, page + ENTRIES);
  writeFileSync(file, bytes);
}
/** Where the database's first pages have the number of records. */
const ENTRIES = 128;

/**
 * Leaves the first pages, so that the file still opens and only reading the records fails. What is
 * said depends on what was hit, hence the "." that fits any reason.
 */
const overwrite = (file: string, from: number) => writeFileSync(file, readFileSync(file).fill(7, from));
function forbid(file: string): void {
  chmodSync(file, 0o444);
  // Nothing is forbidden to root.
  if (process.geteuid!() !== 0) return;
  // The temporary folder is open to its owner alone; without this, "nobody" would fail at the
  // folder and not at the file.
  chmodSync(folder, 0o755);
  process.seteuid!("nobody");
  // Later tests must write here again, and the folder has to be removed at the end.
  onTestFinished(() => process.seteuid!(0));
}

// "it is damaged" comes only from a signal that ended the reading process, as happens when it
// touches mapped pages beyond the end of a cut file. The other reasons are errors that were caught
// and passed on.
test.each<[string, damage: (file: string) => void, why: string]>([
  ["filled with something else", (file) => writeFileSync(file, "no database".repeat(5000)), "not an LMDB file"],
  ["emptied", (file) => truncateSync(file, 0), "it is empty"],
  ["cut off in the middle", (file) => truncateSync(file, 20_000), "it is damaged"],
  ["cut off at its start", (file) => truncateSync(file, 5000), "it is damaged"],
  ["copied while it was written", tellMore, "records are missing"],
  ["damaged inside", (file) => overwrite(file, 3 * 4096), "."],
  ["made read-only", forbid, "permission denied"],
])("a server whose file was %s says so and does not start; the file stays as it is", async (what, damage, why) => {
  const file = join(folder, `${what}.mdb`);
  const game = new Game(new Clock(), await diskStore(file));
  for (let n = 0; n < 5; n++) game.enter(`boss ${n}`);
  game.store.close();
  damage(file);
  // Read after the damage: the refused start must not change even a broken file.
  const before = readFileSync(file);
  await expect(diskStore(file)).rejects.toThrow(new RegExp(`can't be used: .*${why}.*To begin anew`));
  expect(readFileSync(file).equals(before)).toBe(true);
});

test("a backup is made beside the running server, and is as good as its file", async () => {
  const file = join(folder, "busy.mdb");
  const copy = join(folder, "backups", "copy.mdb");
  const giver = startGiver(file);
  await vi.waitFor(() => expect(giver.answered).toBeGreaterThan(100), { timeout: 20_000, interval: 1 });
  const before = giver.answered;
  await backUp(file, copy);
  const after = giver.answered;
  // The server goes on, and nothing is left beside the copy.
  await vi.waitFor(() => expect(giver.answered).toBeGreaterThan(after), { timeout: 20_000, interval: 1 });
  // Looked at before the copy is opened below, which puts a lock file beside it.
  expect(readdirSync(join(folder, "backups"))).toEqual(["copy.mdb"]);
  await expect(backUp(file, copy)).rejects.toThrow("is there already");
  await expect(backUp(join(folder, "nobody.mdb"), `${copy}2`)).rejects.toThrow("there are no players");
  giver.server.kill("SIGKILL");
  const kept = await given(copy);
  // The copy shows one moment between the two counts. With 120 before and 180 after, 120 to 181
  // are right: one request may have been kept but not yet reported.
  expect([kept >= before, kept <= after + 1]).toEqual([true, true]);
});

test("room that nobody uses any more makes a file slow: it goes with the next start", async () => {
  const file = join(folder, "roomy.mdb");
  const store = await diskStore(file);
  // 50 million bytes take over 12,000 pages of 4096, more than the 10,000 that may lie unused.
  // Deleting the record frees them inside the file but does not make it smaller.
  store.write([["shared/old", "x".repeat(5e7)]]);
  const id = new Game(new Clock(), store).enter("a");
  store.write([["shared/old", undefined]]);
  store.close();
  const before = statSync(file).size;
  const again = await diskStore(file);
  // The same id shows that the player came along into the smaller file.
  expect([before > 5e7, statSync(file).size < 1e7, new Game(new Clock(), again).enter("a")]).toEqual([true, true, id]);
  again.close();
  expect(
    readdirSync(folder)
      .filter((name) => name.startsWith("roomy"))
      .sort(),
  ).toEqual(["roomy.mdb", "roomy.mdb-lock"]);
});

test("a backup that was killed makes the file grow for a minute at most", async () => {
  // Must come before the store is opened, which starts its interval then. Other timers stay real,
  // as the processes need them.
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  onTestFinished(() => void vi.useRealTimers());
  const file = join(folder, "read.mdb");
  const store = await diskStore(file);
  const size = () => {
    // Each write replaces the last text, whose pages can be used again soon, unless a reader still
    // holds an older state.
    for (let n = 0; n < 100; n++) store.write([["shared/note", `${n}`.repeat(20_000)]]);
    return statSync(file).size;
  };
  const small = size();
  const read = `import { open } from "lmdb"; 
    const db = open({ path: process.argv[1], noSubdir: true, encoding: "string", overlappingSync: false });
    db.useReadTransaction(); db.get("started"); console.log("reading"); setInterval(() => {}, 1000);`;
  const reader = spawn(process.execPath, ["--input-type=module", "-e", read, file]);
  onTestFinished(() => void reader.kill());
  // Its word comes after it has begun to read, so the kill surely leaves an unfinished reader on
  // the list.
  await new Promise((reading) => reader.stdout.once("data", reading));
  reader.kill("SIGKILL");
  await new Promise((ended) => reader.once("close", ended));
  const grown = size();
  vi.advanceTimersByTime(60_000);
  // The minute has run `readerCheck`, which strikes out the dead reader. Another hundred writes
  // then fit into the freed pages, and the size stays equal.
  expect([grown > 3 * small, size()]).toEqual([true, grown]);
  store.close();
});

test("one altered number lets nobody in as somebody else", () => {
  const store = memoryStore();
  const game = new Game(new Clock(), store);
  const [rich, poor] = ["rich", "poor"].map((name) => game.enter(name));
  // The account now leads to the id of "rich", whose own record names another account; that
  // mismatch must be noticed.
  store.write([["shared/account/poor", String(rich)]]);
  expect(() => game.login("poor")).toThrow("can't be read");
  expect([game.login("rich").id, game.look((world) => world.for(poor!)?.own.account)]).toEqual([rich, "poor"]);
});

test("a damaged record keeps its player out, loses nothing, and disturbs nobody else", () => {
  const store = memoryStore();
  const now = 1.8e12;
  // The spread makes a new store object over the same texts. What is known of damaged players is
  // remembered by store object, so each start looks afresh.
  const start = () => new Game(new Clock(() => now), { ...store });
  const [ill, well] = ["ill", "well"].map((name) => start().enter(name)) as [number, number];
  const key = `player/${ill}/data/bag`;
  const bag = store.get(key)!;
  // Without its first character the text is no longer JSON.
  store.write([[key, bag.slice(1)]]);
  const said = vi.spyOn(console, "error").mockImplementation(() => {});
  const game = start();
  expect(() => game.login("ill")).toThrow("can't be read");
  expect(game.look((world) => [world.for(ill), world.for(well)?.id])).toEqual([undefined, well]);

  // What everybody gets waits for whoever can't have it yet.
  const debug: Feature = features().find(([name]) => name === "debug")![1];
  debug.errands = { treat: (call) => grant(call, [[GOLD, 5]]) };
  // The feature object is shared with other tests, so the errand has to go again.
  onTestFinished(() => void delete debug.errands);
  const before = gold(game, "well");
  game.transact((world) => sendOut(world, "debug.treat", toEverybody(world)));
  expect([gold(game, "well") - before, store.get(key)]).toEqual([5, bag.slice(1)]);
  said.mockRestore();

  store.write([[key, bag]]);
  // A new start is needed, as the earlier game's store is still remembered as having a damaged
  // player.
  const mended = start();
  expect(gold(mended, "ill")).toBe(5);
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
  // The last line breaks off as after a crash; it must be passed over without losing the others.
  writeFileSync(file, `${lines.map((line) => JSON.stringify(line)).join("\n")}\n{"id":1000007,"data":{"ba`);
  const store = memoryStore();
  const damaged = join(folder, "damaged.json");
  // No line of this can be parsed. The refusal leaves the store empty, so it can serve for the
  // real file next.
  writeFileSync(damaged, readFileSync(file).fill(7));
  expect(() => takeOver(damaged, store)).toThrow("no player");
  takeOver(file, store);
  const game = new Game(new Clock(), store);
  const id = game.enter("wang");
  const kept = game.read(id);
  // Gold and request number come from the later line, the account from the first.
  expect([id, gold(game, "wang"), kept.own.asked.last]).toEqual([1000007, 8, 42]);
  expect(kept.data).toMatchObject({
    user: { name: "老王" },
    guide: 9,
    battle: { stageId: 70101 },
    afk: { quickFree: 0 },
  });
  // One above the highest id taken over, so no new player gets an old one's number.
  expect(game.enter("new")).toBe(1000008);
  expect(readdirSync(folder)).toContain("players.json.old");
  expect(log).toHaveBeenCalled();
});
