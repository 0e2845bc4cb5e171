// The websockets of a server: who may open one, and how much each may ask for and leave unread.
import type { IncomingMessage, Server } from "node:http";
import { isIP } from "node:net";
import { type WebSocket, WebSocketServer } from "ws";
import { guarded, log } from "#engine/log";
import { MAX_FRAME } from "#main/socket/frame";
import type { Game } from "../Game";
import { Session } from "./Session";

/** Messages a second; more wait for the next one. */
const PACE = 100;
/** Bytes on their way to somebody who does not read them. */
const UNREAD = 2 * MAX_FRAME;
/** In seconds. Whoever has said nothing for so long is gone, and all others hear the server's time. */
const ROUND = 60;

/**
 * Pages open connections in the name of whoever looks at them, so only the game's own page may: it comes from the address
 * that it connects to. An address with a name could be made to lead here by its owner.
 */
export function mayConnect({ headers: { origin, host = "" } }: IncomingMessage): boolean {
  if (!origin) return true;
  const page = URL.canParse(origin) ? new URL(origin) : undefined;
  const name = page?.hostname.replace(/^\[|\]$/g, "") ?? "";
  return page?.host === host && (isIP(name) > 0 || /^(.+\.)?localhost$/.test(name));
}

interface Line {
  session: Session;
  waiting: Uint8Array[];
  /** Messages carried out in this second. */
  done: number;
  /** Seconds since the last message. */
  silent: number;
}

export function openLines(http: Server, game: Game) {
  const lines = new Map<WebSocket, Line>();
  const sockets = new WebSocketServer({
    server: http,
    maxPayload: MAX_FRAME,
    verifyClient: ({ req }: { req: IncomingMessage }) => mayConnect(req),
  });
  sockets.on("error", () => {}); // of the port: whoever starts the server hears of it

  /** Carries out what this second still allows. */
  function work(socket: WebSocket, line: Line): void {
    while (line.waiting.length && line.done < PACE) {
      line.done++;
      line.session.receive(line.waiting.shift()!);
    }
    if (line.waiting.length) socket.pause();
    else if (socket.isPaused) socket.resume();
  }

  sockets.on("connection", (socket) => {
    const send = (bytes: Uint8Array) => {
      socket.send(bytes);
      if (socket.bufferedAmount <= UNREAD) return;
      log("connection closed: nobody reads the answers");
      socket.terminate();
    };
    const session = new Session(game, { send, close: () => socket.close() });
    const line: Line = { session, waiting: [], done: 0, silent: 0 };
    lines.set(socket, line);
    socket.on("message", (data: Buffer) => {
      line.silent = 0;
      line.waiting.push(data);
      work(socket, line);
    });
    socket.on("close", () => {
      lines.delete(socket);
      session.left();
    });
    socket.on("error", () => socket.terminate());
  });

  let seconds = 0;
  const clock = setInterval(() => {
    guarded("what fell due", () => game.catchUp());
    if (++seconds % ROUND === 0) for (const session of game.sessions.values()) session.syncTime();
    for (const [socket, line] of lines) {
      if (++line.silent > ROUND) socket.terminate();
      line.done = 0;
      work(socket, line);
    }
  }, 1000);

  /** Ends all connections, as a bad line does. */
  const cut = () => {
    for (const socket of lines.keys()) socket.terminate();
  };
  return {
    cut,
    async close() {
      clearInterval(clock);
      cut();
      await new Promise((resolve) => sockets.close(resolve));
    },
  };
}
