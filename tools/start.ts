// npm start: everything that is needed to play, in one go.
import { parseArgs } from "node:util";
import { Clock } from "../server/Clock";
import { startServer } from "../server/start";
import { updateContent } from "./content";
import { startClient } from "./dev";
import { step } from "./steps";
import { untilEnded } from "./untilEnded";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "5173" },
    server: { type: "string" },
    player: { type: "string" },
    // Where players are kept; each running server needs a file of its own.
    data: { type: "string" },
    // Any phase of a season: --clock "2027-03-13 19:58" --opened "2027-02-01".
    clock: { type: "string" },
    opened: { type: "string" },
  },
});
const clock = new Clock();
if (values.clock) clock.set(clock.read(values.clock));
const openTime = values.opened ? clock.read(values.opened) : undefined;

await step("content", updateContent);
// --player rich: new players have everything, to look at any screen. They are kept apart.
const rich = values.player === "rich";
const dataFile = values.data ?? `built/players${rich ? "-rich" : ""}.mdb`;
const open = (port: number) => startServer({ port, dataFile, clock, openTime, rich });
/** When nobody asked for this port, any other will do as well. */
const elsewhere = (e: NodeJS.ErrnoException) =>
  e.code === "EADDRINUSE" && !values.server ? open(0) : Promise.reject(e);
const server = await untilEnded(() => open(Number(values.server ?? 5174)).catch(elsewhere));
const address = await startClient(Number(values.port), server.port);
console.log(`\n  Open ${address}\n`);
