// The local game server: the real protocol over websocket and HTTP, for playing and for tests.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "./Clock";
import { LOCAL_KEY } from "./door/accounts";
import { answerHttp } from "./door/http";
import { openLines } from "./door/lines";
import { Game } from "./Game";
import { makeRich } from "./rich";
import { diskStore } from "./storage/disk";
import { takeOver } from "./storage/oldPlayers";
import { memoryStore } from "./storage/Store";

export { LOCAL_KEY };

export interface ServerOptions {
  /** 0 takes any free one. */
  port?: number;
  /** Players are forgotten at the end without one. */
  dataFile?: string;
  clock?: Clock;
  /** Seconds; the day on which the server opened. */
  openTime?: number;
  /** New players start with everything, to look at any screen. */
  rich?: boolean;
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
  port = 0,
  dataFile,
  clock = new Clock(),
  openTime,
  rich = false,
}: ServerOptions = {}): Promise<RunningServer> {
  fillTab(tables);
  const store = dataFile ? diskStore(dataFile) : memoryStore();
  if (dataFile) takeOver(dataFile.replace(/\.\w+$/, ".json"), store);
  const game = new Game(clock, store, {
    serverId: 1,
    secret: LOCAL_KEY,
    openTime,
    firstDay: rich ? makeRich : undefined,
  });
  const http = createServer((request, response) => answerHttp(game, request, response));
  const lines = openLines(http, game);
  async function close(): Promise<void> {
    game.closed = true;
    await lines.close();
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
