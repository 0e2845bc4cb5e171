// npm run load -- --players 10000 --clients 1000: how long players wait for a full server, beside what they should.
import { type ChildProcess, fork } from "node:child_process";
import { once } from "node:events";
import { rmSync } from "node:fs";
import { loadavg } from "node:os";
import { monitorEventLoopDelay } from "node:perf_hooks";
import { setTimeout as pause } from "node:timers/promises";
import { parseArgs } from "node:util";
import { onLog } from "#engine/log";
import { Crowd } from "./load/Crowd";
import { BEGIN, fill, passWeekend } from "./load/fill";
import { Talkers } from "./load/Talkers";

const { values } = parseArgs({
  options: {
    players: { type: "string", default: "1000" },
    clients: { type: "string", default: "200" },
    data: { type: "string", default: "built/load.mdb" },
  },
});
const [players, clients] = [Number(values.players), Number(values.clients)];
const file = values.data;
const [DAY, HOUR, MINUTE] = [86_400, 3600, 60];
/**
 * BEGIN is Thursday 12:00, so this is the midnight on which Friday begins. From it follow Friday
 * 22:00, Friday 12:01 for CLASH, and Monday 06:00 after three days and six hours.
 */
const MIDNIGHT = BEGIN + 12 * HOUR;
const FRIDAY_EVENING = MIDNIGHT + 22 * HOUR;
const CLASH = MIDNIGHT + 12 * HOUR + MINUTE;
const MONDAY = MIDNIGHT + 3 * DAY + 6 * HOUR;
/** Until then all clients are in, also on a busy machine, and nothing else falls due. */
const EARLY = 50 * MINUTE;
/** ms that all clients play while nothing else happens. */
const QUIET = 15_000;
/** That are said in the chat each second. */
const LINES = 20;

const { log } = console;
// The client code runs in this process too, and what it prints would tear the table apart. The
// report goes through the `log` kept above, and of the engine's log just the errors.
console.log = () => {};
onLog((level, text) => level === "error" && log(text));

/**
 * Both belong to the server that was started last. `end` must have run before the next `start`, or
 * nothing could stop the earlier process.
 */
let server: ChildProcess;
let address = "";
/** ms from the start of the process until it answers. */
async function start(time: number, port = 0): Promise<number> {
  const begun = performance.now();
  const { href } = new URL("load/server.ts", import.meta.url);
  // Port 0 lets the system choose a free one, so the child's first message tells which it took.
  // Later messages carry times one way and memory the other.
  server = fork(new URL(href), [file, String(port), String(time)], { stdio: ["ignore", "ignore", "inherit", "ipc"] });
  const [taken] = await once(server, "message");
  address = `127.0.0.1:${taken}`;
  await (await fetch(`http://${address}/server/info`)).text();
  return performance.now() - begun;
}
let memory = 0;
/** ms until all that happens then is done. */
async function moveTo(time: number): Promise<number> {
  const begun = performance.now();
  // The server answers each time with one message, so moves must be awaited one after the other.
  // Its answer is its peak memory in MB.
  server.send(time);
  const [used] = await once(server, "message");
  memory = Math.max(memory, used as number);
  return performance.now() - begun;
}
async function end(): Promise<void> {
  // The process gets no chance to tidy up. Waiting for its exit leaves the port and the data file
  // to whoever comes next.
  server.kill("SIGKILL");
  await once(server, "exit");
}

const rows: string[][] = [["", "target", "measured", "clients' own"]];
const shown = (ms: number): string => (ms < 1000 ? `${Math.round(ms)} ms` : `${(ms / 1000).toFixed(1)} s`);
/** Clients that share a process wait for each other, too. */
const lag = monitorEventLoopDelay({ resolution: 10 });
lag.enable();
/** Targets for 1,000 and 10,000 players, or for 200 and 1,000 clients. */
function note(what: string, ms: number, few: number, many: number, isFew = players <= 1000): void {
  // Unless told otherwise, `players` decides: 1,000 still get the first target, 1,001 the second.
  // Rows that depend on the crowd pass `fewClients` instead.
  const target = isFew ? few : many;
  rows.push([what, shown(target), shown(ms), shown(lag.max / 1e6), ms > target ? "too long" : ""]);
  // The delay is kept in nanoseconds, hence the division above. Starting over here makes each row
  // show the worst delay since the row before.
  lag.reset();
  log(`${what}: ${shown(ms)}`);
}
const fewClients = clients <= 200;

log(`Filling ${file} with ${players} players …`);
await fill(file, players);

note("start until the first answer", await start(BEGIN), 2000, 5000);
// Friday 09:00. A single client asks here, before the crowd comes, so no other client's requests
// are in the figures.
await moveTo(MIDNIGHT + 9 * HOUR);
const one = new Crowd();
await one.enter(`ws://${address}`, 1);
for (const [service, method, request] of [
  ["ArenaServer", "Enter", {}],
  ["DuelServer", "Begin", {}],
  ["RankServer", "Enter", { types: [1, 2, 3] }],
] as const)
  note(`a day's first ${service.replace("Server", "")}.${method}`, await one.askAll(service, method, request), 30, 50);
one.leave();

const crowd = new Crowd();
await crowd.enter(`ws://${address}`, clients);
// This also forgets the waits of coming in, so the row below covers the quiet time alone.
await crowd.getReady();
await pause(QUIET);
note("longest wait for an answer", crowd.takeLongest(), 100, 250, fewClients);
const talkers = new Talkers(`ws://${address}`, crowd.clients);
// Opening the chat lines is work as well, and must be over before the waits count.
await crowd.getReady();
talkers.begin(LINES);
// After ten seconds the channel is full.
await pause(2 * QUIET);
note("longest wait while all talk", crowd.takeLongest(), 100, 250, fewClients);
const talk = talkers.end();
note("until all have heard a line", talk.longest, 1000, 2000, fewClients);
log(`${talk.said} lines were heard ${talk.heard} times.`);
await moveTo(CLASH);
// Set before getting ready: by the time the waits count, everybody has had an answer since the
// switch.
crowd.areAtWar = true;
await crowd.getReady();
await pause(QUIET);
crowd.areAtWar = false;
note("longest wait while guilds clash", crowd.takeLongest(), 100, 250, fewClients);
// Friday 21:10. What falls due before then is done here and stays out of the 22:00 row.
await moveTo(FRIDAY_EVENING - EARLY);
await crowd.getReady();
note("22:00, until the last letter is there", await moveTo(FRIDAY_EVENING), 10_000, 60_000);
note("longest wait at 22:00", crowd.takeLongest(), 100, 250, fewClients);
await moveTo(MIDNIGHT + DAY + 3);
note("midnight: all have their new day", await crowd.askAll("PlayerServer", "GetUserData"), 1000, 5000, fewClients);

await end();
// The sessions come back by themselves to the address they know, so the new server must take the
// old port. The clock for the next row starts after this, without the server's own start.
await start(MIDNIGHT + DAY + MINUTE, Number(address.split(":")[1]));
const back = performance.now();
await crowd.areBack();
note("all are back after a restart", performance.now() - back, 2000, 10_000, fewClients);
crowd.leave();
await end();

// No server runs now, so the file can be changed. Jobs are marked as done until one second before
// Monday 06:00, which leaves those of 06:00 itself to be measured.
await passWeekend(file, MONDAY);
await start(MONDAY - EARLY);
await crowd.enter(`ws://${address}`, clients);
await crowd.getReady();
note("Monday 06:00, until all is done", await moveTo(MONDAY), 10_000, 60_000);
note("longest wait on Monday 06:00", crowd.takeLongest(), 100, 250, fewClients);
crowd.leave();
await end();
// Whatever `--data` names is deleted here, as `fill` does before it writes.
for (const used of [file, `${file}-lock`]) rmSync(used, { force: true });

/**
 * The heading has four cells and the other rows five, so a missing cell counts as 0 wide.
 */
const width = (column: number) => Math.max(...rows.map((row) => row[column]?.length ?? 0));
log(`\n${players} players, ${clients} clients`);
for (const row of rows) log(row.map((cell, i) => cell.padEnd(width(i))).join("  "));
log(`\nThe server took up to ${Math.round(memory)} MB.`);
log(`The machine's load is ${loadavg()[0]!.toFixed(1)}.`);
process.exit(0);
