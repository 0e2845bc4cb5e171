// The websockets of a server: who may open one, who answers there, and how much each may ask for and leave unread.
import type { IncomingMessage, Server } from "node:http";
import { type WebSocket, WebSocketServer } from "ws";
import { error, guarded, log } from "#engine/log";
import { MAX_FRAME } from "#main/socket/frame";
import type { Answering, Listener } from "../Feature";
import type { Game } from "../Game";
import type { Budgets } from "../limits";
import { features } from "../player";
import { mayConnect } from "./pages";
import { Session } from "./Session";

/** Bytes on their way to somebody who does not read them. */
const UNREAD = 2 * MAX_FRAME;
/** In ms. So long messages are heard, one after the other, before all that they changed is written in one go. */
const TOGETHER = 10;
/** In seconds. Whoever plays and has said nothing for so long is gone, and all others hear the server's time. */
const ROUND = 60;

const gateway: Answering = { silence: ROUND, open: (game, line) => new Session(game, line) };
/** Who answers there, and what else the address says. */
function doorOf({ url = "/" }: IncomingMessage): { answering: Answering | undefined; query: URLSearchParams } {
  const [asked = "", query] = url.slice(1).split("?");
  const path = asked.replace(/(?<=\w)\/$/, "");
  const doors = Object.assign({ "": gateway }, ...features().map(([, { lines }]) => lines));
  return { answering: Object.hasOwn(doors, path) ? doors[path] : undefined, query: new URLSearchParams(query) };
}

interface Open {
  socket: WebSocket;
  listener: Listener;
  /** In seconds, until nobody is believed to be there any more. */
  silence: number;
  waiting: Uint8Array[];
  /** The first message has given up its turn until something has ended. */
  isPaused: boolean;
  /** Seconds since the last message. */
  silent: number;
}
const isGuest = ({ listener }: Open): boolean => listener.player === 0;

export function openLines(http: Server, game: Game, budgets: Budgets) {
  const lines = new Set<Open>();
  /** Those that may speak now: a message each, then they stand at the end again. */
  const turns = new Set<Open>();
  let isGoing = false;
  /** What is said while messages are heard: it leaves when all that they changed is kept. */
  let unsaid: (() => void)[] | undefined;
  const say = (what: () => void): void => void (unsaid ? unsaid.push(what) : what());
  const sockets = new WebSocketServer({
    server: http,
    maxPayload: MAX_FRAME,
    verifyClient: ({ req }: { req: IncomingMessage }) => mayConnect(req) && !!doorOf(req).answering,
  });
  sockets.on("error", () => {}); // of the port: whoever starts the server hears of it

  function standInLine(line: Open): void {
    const { socket, waiting, isPaused, listener } = line;
    // What it says meanwhile need not be kept here.
    if (waiting.length > 1) socket.pause();
    else if (socket.isPaused) socket.resume();
    if (!waiting.length || isPaused || !budgets.hasTime(listener.player || line)) return;
    turns.add(line);
    if (!isGoing) setImmediate(goOn);
    isGoing = true;
  }

  function goOn(): void {
    let said: (() => void)[] = [];
    unsaid = said;
    try {
      game.together(hearSome);
    } catch (e) {
      error("what was asked is forgotten: all ask again on new lines", e);
      said = [cut];
    }
    unsaid = undefined;
    for (const what of said) what();
    isGoing = turns.size > 0;
    if (isGoing) setImmediate(goOn);
  }
  function hearSome(): void {
    const end = performance.now() + TOGETHER;
    do {
      const waiting = [...turns];
      const line = waiting.find((line) => !isGuest(line)) ?? waiting[0];
      if (!line) return;
      turns.delete(line);
      hear(line);
    } while (performance.now() < end);
  }
  function hear(line: Open): void {
    const { listener, waiting } = line;
    const pause = guarded("a message", () =>
      budgets.spend(listener.player || line, () => listener.receive(waiting[0]!)),
    );
    if (pause) {
      line.isPaused = true;
      const comeBack = () => {
        line.isPaused = false;
        standInLine(line);
      };
      pause.then(comeBack, (e) => {
        error("a message", e);
        line.socket.terminate();
      });
    } else waiting.shift();
    standInLine(line);
  }

  sockets.on("connection", (socket, request) => {
    const { answering, query } = doorOf(request);
    const send = (bytes: Uint8Array) => {
      socket.send(bytes);
      if (socket.bufferedAmount <= UNREAD) return;
      log("connection closed: nobody reads the answers");
      socket.terminate();
    };
    const ours = { send: (bytes: Uint8Array) => say(() => send(bytes)), close: () => say(() => socket.close()) };
    const listener = guarded("a new line", () => answering!.open(game, ours, query));
    if (!listener) return socket.terminate();
    const { silence } = answering!;
    const line: Open = { socket, listener, silence, waiting: [], isPaused: false, silent: 0 };
    lines.add(line);
    socket.on("message", (data: Buffer) => {
      line.silent = 0;
      line.waiting.push(data);
      standInLine(line);
    });
    socket.on("close", () => {
      lines.delete(line);
      turns.delete(line);
      line.waiting.length = 0;
      guarded("leaving", () => listener.left());
    });
    socket.on("error", () => socket.terminate());
  });

  let seconds = 0;
  const clock = setInterval(() => {
    guarded("what fell due", () => game.catchUp());
    if (++seconds % ROUND === 0) for (const session of game.sessions.values()) session.syncTime();
    budgets.renew();
    for (const line of lines) {
      if (line.waiting.length) line.silent = 0;
      if (++line.silent > line.silence) line.socket.terminate();
      else standInLine(line);
    }
  }, 1000);

  /** Ends all connections, as a bad line does. */
  const cut = () => {
    for (const { socket } of lines) socket.terminate();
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
