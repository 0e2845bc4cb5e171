// npm start: everything that is needed to play, in one go.
import { parseArgs } from "node:util";
import { startServer } from "../server/start";
import { buildContent } from "./content";
import { startClient } from "./dev";
import { generateMessages } from "./protoGen";
import { step } from "./steps";

const { values } = parseArgs({
  options: { port: { type: "string", default: "5173" }, server: { type: "string", default: "5174" } },
});

generateMessages();
await step("content", buildContent);
const server = await startServer({ port: Number(values.server), dataFile: "built/players.json" });
const address = await startClient(Number(values.port));
console.log(`\n  Open ${address}\n`);

async function end(): Promise<void> {
  await server.close();
  process.exit(0);
}
for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => void end());
