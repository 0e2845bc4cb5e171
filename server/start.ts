// The local game server: the real protocol over websocket and HTTP, for playing and for tests.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "./Clock";
import { cards } from "./cards";
import { company } from "./company/company";
import { LOCAL_KEY } from "./door/accounts";
import { answerInTurn } from "./door/http";
import { openLines } from "./door/lines";
import { furtherPages } from "./door/pages";
import type { Servers } from "./door/servers";
import { startWorkers } from "./features/battles/workers";
import { Game } from "./Game";
import { Budgets } from "./limits";
import { makeRich } from "./rich";
import { diskStore } from "./storage/disk";
import { takeOver } from "./storage/oldPlayers";
import { memoryStore, type Store } from "./storage/Store";
import { PLAYERS } from "./World";

export { LOCAL_KEY };

export interface ServerOptions {
  /** Its number among the servers. */
  id?: number;
  /** 0 takes any free one. */
  port?: number;
  /** Players are forgotten at the end without one. */
  dataFile?: string;
  clock?: Clock;
  /** Seconds; the day on which the server opened. */
  openTime?: number;
  /** New players start with everything, to look at any screen. */
  rich?: boolean;
  /** All among which players choose, when it is not the only one. */
  servers?: Servers;
  /** Anybody may come: commands for development are refused. */
  isPublic?: boolean;
}
export interface RunningServer {
  port: number;
  /** For the game session, and for everything else. */
  gateway: string;
  http: string;
  game: Game;
  /** Ends all connections, as a bad line does. */
  cut(): void;
  close(): Promise<void>;
}

export async function startServer({
  id = 1,
  port = 0,
  dataFile,
  clock = new Clock(),
  openTime,
  rich = false,
  servers,
  isPublic,
}: ServerOptions = {}): Promise<RunningServer> {
  fillTab(tables);
  furtherPages();
  const opening = dataFile ? diskStore(dataFile) : memoryStore();
  // It takes as long as a look at the file, and nobody waits for it later.
  company();
  const store = await opening;
  const workers = startWorkers();
  const site = {
    serverId: id,
    secret: process.env.GATEWAY_KEY || LOCAL_KEY,
    loginKey: process.env.LOGIN_KEY || undefined,
    payKey: process.env.PAY_KEY || undefined,
    servers,
    isPublic,
    openTime,
    firstDay: rich ? makeRich : undefined,
  };
  let game: Game;
  try {
    if (dataFile) takeOver(dataFile.replace(/\.\w+$/, ".json"), store);
    mustBelongTo(id, store, dataFile);
    game = new Game(clock, store, site, workers);
    game.look(cards);
  } catch (e) {
    workers.close();
    store.close();
    throw e;
  }
  const budgets = new Budgets();
  const http = createServer((request, response) => void answerInTurn(game, budgets, request, response));
  const lines = openLines(http, game, budgets);
  async function close(): Promise<void> {
    game.closed = true;
    await lines.close();
    workers.close();
    http.closeAllConnections();
    await new Promise((resolve) => http.close(resolve));
    store.close();
  }
  try {
    await new Promise<void>((resolve, reject) => http.once("error", reject).listen(port, "127.0.0.1", resolve));
  } catch (e) {
    await close();
    throw e;
  }
  const taken = (http.address() as AddressInfo).port;
  return {
    port: taken,
    gateway: `ws://127.0.0.1:${taken}`,
    http: `http://127.0.0.1:${taken}/`,
    game,
    cut: lines.cut,
    close,
  };
}

/** A server's players are numbered after it, and friends and boards know them by these numbers. */
function mustBelongTo(id: number, store: Store, file?: string): void {
  const { lastId = 0 } = JSON.parse(store.get("shared/server") ?? "{}") as { lastId?: number };
  const owner = Math.floor(lastId / PLAYERS);
  if (owner && owner !== id) throw new Error(`${file} has the players of server ${owner}, and this is server ${id}`);
}
