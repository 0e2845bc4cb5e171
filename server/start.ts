// The local game server: the real protocol over websocket and HTTP, for playing and for tests.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { WebSocketServer } from "ws";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables";
import { MAX_FRAME } from "#main/socket/frame";
import { Clock } from "./Clock";
import { Game } from "./Game";
import { answerHttp } from "./http";
import { Session } from "./Session";
import { Store } from "./Store";

export interface ServerOptions {
  /** 0 takes any free one. */
  port?: number;
  /** Players are forgotten at the end without one. */
  dataFile?: string;
  clock?: Clock;
  serverId?: number;
  /** Signs the logins; the client's build configuration has the same. */
  gatewayKey?: string;
}
export interface RunningServer {
  port: number;
  /** For the game session, and for everything else. */
  gateway: string;
  http: string;
  game: Game;
  /** Moves the server's clock and tells everybody. */
  shiftClock(milliseconds: number): void;
  close(): Promise<void>;
}

export const LOCAL_KEY = "local";
/** How often clients hear the server's time, in milliseconds. */
const SYNC = 60_000;

export async function startServer({
  port = 0,
  dataFile,
  clock = new Clock(),
  serverId = 1,
  gatewayKey = LOCAL_KEY,
}: ServerOptions = {}): Promise<RunningServer> {
  fillTab(tables);
  const store = new Store(dataFile);
  const game = new Game(clock, store, serverId);
  const http = createServer((request, response) => answerHttp(game, request, response));
  const sockets = new WebSocketServer({ server: http, maxPayload: MAX_FRAME });
  sockets.on("connection", (socket) => {
    const session = new Session(game, { send: (bytes) => socket.send(bytes), close: () => socket.close() }, gatewayKey);
    socket.on("message", (data: Buffer) => session.receive(data));
    socket.on("close", () => session.left());
    socket.on("error", () => socket.terminate());
  });
  const syncing = setInterval(syncTime, SYNC);
  function syncTime(): void {
    for (const session of game.sessions.values()) session.syncTime();
  }
  await new Promise<void>((resolve, reject) => http.once("error", reject).listen(port, "127.0.0.1", resolve));
  const taken = (http.address() as AddressInfo).port;
  return {
    port: taken,
    gateway: `ws://127.0.0.1:${taken}`,
    http: `http://127.0.0.1:${taken}/`,
    game,
    shiftClock(milliseconds) {
      clock.offset += milliseconds;
      syncTime();
    },
    async close() {
      clearInterval(syncing);
      for (const socket of sockets.clients) socket.terminate();
      http.closeAllConnections();
      await new Promise((resolve) => http.close(resolve));
      store.close();
    },
  };
}
