// npm run server: a game server without the page, for players. They reach it through a proxy on the same machine.
import { parseArgs } from "node:util";
import { readServers } from "../server/door/servers";
import { startServer } from "../server/start";
import { untilEnded } from "./untilEnded";

const { values } = parseArgs({
  options: {
    // Its number among the servers.
    id: { type: "string", default: "1" },
    port: { type: "string", default: "5174" },
    // Where players are kept.
    data: { type: "string" },
    // A file with the addresses of all: { "1": "https://one.example/", "2": "https://two.example/" }.
    servers: { type: "string" },
  },
});

const { port } = await untilEnded(async () => {
  const id = Number(values.id);
  if (!(Number.isInteger(id) && id > 0)) throw new Error(`--id ${values.id} is no number of a server`);
  const dataFile = values.data ?? `built/server-${id}.mdb`;
  const servers = values.servers ? readServers(values.servers, id) : undefined;
  return startServer({ id, port: Number(values.port), dataFile, servers, isPublic: true });
});
console.log(`\n  Server ${values.id} listens on port ${port}`);
if (!process.env.LOGIN_KEY) console.log("  Without LOGIN_KEY it believes everybody who they say they are");
console.log();
