// The local game server: the real protocol over websocket and HTTP, for playing and for tests.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { type WebSocket, WebSocketServer } from "ws";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { MAX_FRAME } from "#main/socket/frame";
import { Clock } from "./Clock";
import { Game } from "./Game";
import { answerHttp } from "./http";
import { makeRich } from "./rich";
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

export const LOCAL_KEY = "local";
/** How often clients hear the server's time, in milliseconds. Whoever has said nothing since the last time is gone. */
const ROUND = 60_000;

export async function startServer({
  port = 0,
  dataFile,
  clock = new Clock(),
  serverId = 1,
  gatewayKey = LOCAL_KEY,
  rich = false,
}: ServerOptions = {}): Promise<RunningServer> {
  fillTab(tables);
  const store = new Store(dataFile);
  const game = new Game(clock, store, serverId, gatewayKey, rich ? makeRich : undefined);
  const http = createServer((request, response) => answerHttp(game, request, response));
  const sockets = new WebSocketServer({ server: http, maxPayload: MAX_FRAME });
  sockets.on("error", () => {}); // of the port: whoever starts the server hears of it below
  const silent = new Set<WebSocket>();
  sockets.on("connection", (socket) => {
    const session = new Session(game, { send: (bytes) => socket.send(bytes), close: () => socket.close() });
    socket.on("message", (data: Buffer) => {
      silent.delete(socket);
      session.receive(data);
    });
    socket.on("close", () => session.left());
    socket.on("error", () => socket.terminate());
  });
  const syncTime = () => {
    for (const session of game.sessions.values()) session.syncTime();
  };
  clock.onShift = syncTime;
  const rounds = setInterval(() => {
    for (const socket of silent) socket.terminate();
    silent.clear();
    for (const socket of sockets.clients) silent.add(socket);
    syncTime();
  }, ROUND);
  const cut = () => {
    for (const socket of sockets.clients) socket.terminate();
  };
  await new Promise<void>((resolve, reject) => http.once("error", reject).listen(port, "127.0.0.1", resolve));
  const taken = (http.address() as AddressInfo).port;
  return {
    port: taken,
    gateway: `ws://127.0.0.1:${taken}`,
    http: `http://127.0.0.1:${taken}/`,
    game,
    cut,
    async close() {
      clearInterval(rounds);
      cut();
      await new Promise((resolve) => sockets.close(resolve));
      http.closeAllConnections();
      await new Promise((resolve) => http.close(resolve));
      store.close();
    },
  };
}
