// npm run soak -- --minutes 10: a browser plays the game by itself and tells what it costs. Fails on a logged error, on a
// stage that was lost with the line or the page, and on growth.
// npm run soak -- --walk: touches everything once, and names the screens that it never saw. Here `--minutes` are those of
// each visit. Names of screens, such as `MineBlindBoxDialog TowerBoxHint`, send players for these alone.
import { mkdtempSync, rmSync } from "node:fs";
import { loadavg, tmpdir } from "node:os";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { startServer } from "../server/start";
import { openBrowser } from "./browser";
import { buildContent } from "./content";
import { startClient } from "./dev";
import { Player } from "./soak/Player";
import { stretches, TRACED } from "./soak/stretches";
import { walk } from "./soak/walk";

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { minutes: { type: "string" }, player: { type: "string" }, walk: { type: "boolean" } },
});
const minutes = Number(values.minutes ?? (values.walk ? 2 : 10));
const MINUTE = 60_000;
/** How much more memory or nodes the last third of a run may have than the one before it. */
const GROWTH = 1.2;
/** ms of processor time in one go; a phone that is six times slower stands still for a tenth of a second. */
const JERK = 16;
/** Shorter runs only say what they saw: every screen is opened for the first time in them. */
const JUDGED_FROM = 6;

// The server reads the tables from their sources, the page reads them built.
await buildContent();
if (values.walk) process.exit(Number(!(await walk(minutes, positionals))));
const folder = mkdtempSync(join(tmpdir(), "soak-"));
const server = await startServer({ dataFile: join(folder, "players.mdb"), rich: values.player === "rich" });
const address = await startClient(0, server.port, false);
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 360, height: 780 } });
// Everything is computed and nothing painted: without a graphics processor that would take most of the time.
await page.addInitScript("WebGL2RenderingContext.prototype.drawElements = () => {}");
const cdp = await page.context().newCDPSession(page);
const faults: string[] = [];
/** The browser itself tells of a line that was cut. */
const expected = /WebSocket connection|ERR_CONNECTION|ERR_EMPTY_RESPONSE/;
page.on("pageerror", (e) => faults.push(`uncaught: ${e.stack}`));
page.on("console", (m) => m.type() === "error" && !expected.test(m.text()) && faults.push(m.text()));

const percentile = (times: number[], part: number): string =>
  (times.sort((a, b) => a - b)[Math.floor(part * times.length)] ?? Number.NaN).toFixed(1);
const memory = async (): Promise<number> => {
  await cdp.send("HeapProfiler.collectGarbage");
  return (await cdp.send("Runtime.getHeapUsage")).usedSize / 2 ** 20;
};

const player = new Player(page, "耐心老板");
/** Plays for a while; what the page cost meanwhile. */
async function play(ms: number) {
  await player.cost();
  await browser.startTracing(page, { categories: TRACED });
  const until = Date.now() + ms;
  while (Date.now() < until) {
    await player.act();
    await page.waitForTimeout(400);
  }
  const busy = stretches(await browser.stopTracing());
  await player.goHome();
  const { frames, nodes, drawCalls, pawns } = await player.cost();
  const { stage } = await player.look();
  return { frames, nodes, drawCalls, pawns, stage, busy, heap: await memory() };
}
type Span = Awaited<ReturnType<typeof play>>;
function tell(title: string, { frames, nodes, drawCalls, pawns, stage, busy, heap }: Span): void {
  const longest = busy.reduce((a, b) => (b.ms > a.ms ? b : a));
  const jerks = busy.filter(({ ms }) => ms > JERK).length;
  console.log(
    `${title.padEnd(12)} stage ${stage}  ${heap.toFixed(1)} MB  ${nodes} nodes  ${drawCalls} draw calls  ${pawns} enemies  ` +
      `${percentile(frames, 0.5)} / ${percentile(frames, 0.95)} ms a frame (${frames.length} frames)  ` +
      `longest ${longest.ms.toFixed(0)} ms (${longest.what}), ${jerks} above ${JERK}  load ${loadavg()[0]!.toFixed(0)}`,
  );
}

/** The same stage must run after whatever happened. */
async function keepsStage(what: string, happen: () => Promise<number>): Promise<void> {
  const before = (await player.look()).stage;
  const after = await happen();
  if (after < before) faults.push(`${what}: stage ${before} became ${after}`);
}

const spans: Span[] = [];
try {
  await player.enter(address);
  await play(MINUTE / 6);
  await keepsStage("leaving the page", () => player.enter(address));
  for (let minute = 1; minute <= minutes; minute++) {
    const span = await play(MINUTE);
    tell(`minute ${minute}`, span);
    spans.push(span);
    await keepsStage("a cut line", async () => {
      server.cut();
      await page.waitForTimeout(3000);
      return (await player.look()).stage;
    });
  }
  await cdp.send("Emulation.setCPUThrottlingRate", { rate: 6 });
  tell("six times slower", await play(MINUTE / 3));
} catch (e) {
  faults.push(`the soak itself: ${(e as Error).stack}`);
}

console.log(`${player.visited.size} screens: ${[...player.visited].join(", ")}`);
if (minutes >= JUDGED_FROM) {
  const third = Math.floor(spans.length / 3);
  const least = (from: Span[], what: "heap" | "nodes") => Math.min(...from.map((span) => span[what]));
  for (const what of ["heap", "nodes"] as const) {
    const [before, last] = [least(spans.slice(-2 * third, -third), what), least(spans.slice(-third), what)];
    if (last > GROWTH * before) faults.push(`${what} grew from ${before.toFixed(1)} to ${last.toFixed(1)}`);
  }
}
for (const fault of new Set(faults)) console.error(`✗ ${fault}`);
if (!faults.length) console.log("✓ not a line in the error log");
await browser.close();
await server.close();
rmSync(folder, { recursive: true });
process.exit(faults.length ? 1 : 0);
