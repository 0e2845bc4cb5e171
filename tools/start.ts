// npm start: everything that is needed to play, in one go.
import { parseArgs } from "node:util";
import { startServer } from "../server/start";
import { buildContent } from "./content";
import { startClient } from "./dev";
import { step } from "./steps";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "5173" },
    server: { type: "string", default: "5174" },
    player: { type: "string" },
  },
});

await step("content", buildContent);
// --player rich: new players have everything, to look at any screen. They are kept apart.
const rich = values.player === "rich";
const dataFile = `built/players${rich ? "-rich" : ""}.json`;
const server = await startServer({ port: Number(values.server), dataFile, rich });
const address = await startClient(Number(values.port), server.port);
console.log(`\n  Open ${address}\n`);

async function end(): Promise<void> {
  await server.close();
  process.exit(0);
}
for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => void end());
