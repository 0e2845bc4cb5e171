// npm run server: a game server without the page, for players. They reach it through a proxy on the same machine.
import { setTimeout as pause } from "node:timers/promises";
import { parseArgs } from "node:util";
import { stampBy } from "#engine/log";
import { readServers } from "../server/door/servers";
import { startServer } from "../server/start";
import { backUp, InUse } from "../server/storage/disk";
import { orSay, untilEnded } from "./untilEnded";

const { values } = parseArgs({
  options: {
    // Its number among the servers.
    id: { type: "string", default: "1" },
    port: { type: "string", default: "5174" },
    // Where players are kept.
    data: { type: "string" },
    // A file with the addresses of all: { "1": "https://one.example/", "2": "https://two.example/" }.
    servers: { type: "string" },
    // Copies the players into this file, also while their server runs, and ends.
    backup: { type: "string" },
  },
});
const dataFile = values.data ?? `built/server-${values.id}.mdb`;

if (values.backup) {
  await orSay(() => backUp(dataFile, values.backup!));
  console.log(`\n  The players are in ${values.backup}, too\n`);
  process.exit();
}

/** In seconds: whoever starts again while a backup is being made waits for it. */
const PATIENCE = 60;
async function whenFree<T>(start: () => Promise<T>, seconds = 0): Promise<T> {
  try {
    return await start();
  } catch (e) {
    if (!(e instanceof InUse) || seconds === PATIENCE) throw e;
    if (!seconds) console.log(`\n  ${dataFile} is in use: waiting for a minute`);
    await pause(1000);
    return whenFree(start, seconds + 1);
  }
}

stampBy(() => new Date().toISOString());
const { port } = await untilEnded(() => {
  const id = Number(values.id);
  if (!(Number.isInteger(id) && id > 0)) throw new Error(`--id ${values.id} is no number of a server`);
  const servers = values.servers ? readServers(values.servers, id) : undefined;
  return whenFree(() => startServer({ id, port: Number(values.port), dataFile, servers, isPublic: true }));
});
console.log(`\n  Server ${values.id} listens on port ${port}`);
if (!process.env.LOGIN_KEY) console.log("  Without LOGIN_KEY it believes everybody who they say they are");
console.log();
