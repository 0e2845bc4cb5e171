// The local server in the same process as the game, without a line between: a player walks in, and every request has its
// true answer. For tests, and for pages that show a single screen.
import { platform, type Socket } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import { fakeServer, net } from "#net/fakeServer";
import { HttpError, HttpManager } from "#net/HttpManager";
import { ServerManager } from "#net/ServerManager";
import { decode, encode } from "#proto/codec";
import { rpcMap } from "#proto/rpc";
import { GameConfig } from "../../GamePlay/startup/GameConfig";
import { gameHost } from "../../GamePlay/startup/gameHost";
import { Clock } from "../Clock";
import { Session } from "../door/Session";
import type { Call } from "../Feature";
import { chatTokenOf } from "../features/chat/token";
import { Game } from "../Game";
import { features } from "../player";
import { memoryStore } from "../storage/Store";
import type { Site } from "../World";

export interface Play {
  game: Game;
  id: number;
  /** Changes the player on the server and tells the client. */
  change(by: (call: Call) => void): void;
  /** The player comes back so many days later. */
  comeBack(days: number): void;
}

/** A clock that shows this time now, as those at the server do: "2027-03-13 19:58". */
export function startingAt(time: string, now: () => number): () => number {
  const ahead = 1000 * new Clock().read(time) - now();
  return () => ahead + now();
}

/** To those who answer on paths of their own. What is said arrives a moment later, as on any line. */
function lineTo(game: Game, url: string): Socket {
  const [, path, query] = /(\w+)\/?\?(.*)/.exec(url)!;
  const socket: Socket = { send() {}, close() {} };
  const later = (run: () => void) => platform.nextFrame(run);
  const { open } = features().flatMap(([, { lines }]) => lines?.[path!] ?? [])[0]!;
  later(() => {
    let isOpen = true;
    socket.onopen?.();
    const close = () => {
      if (isOpen) later(() => socket.onclose?.(1000));
      isOpen = false;
    };
    const send = (bytes: Uint8Array) => later(() => isOpen && socket.onmessage?.(bytes));
    const listener = open(game, { send, close }, new URLSearchParams(query));
    socket.send = (bytes) => later(() => isOpen && listener.receive(bytes));
    socket.close = () => {
      isOpen = false;
      listener.left();
    };
  });
  return socket;
}

/** In ms. */
const DAY = 86_400_000;
/** The step after the guide's last. */
const GUIDED = 9;
/** A new server with one player, logged in, whom nobody guides any more. */
export function serve(now: () => number, site: Partial<Site> = {}): Play {
  const game = new Game(new Clock(now), memoryStore(), {
    serverId: 1,
    secret: "",
    ...site,
    firstDay(call) {
      call.player.guide = GUIDED;
      site.firstDay?.(call);
    },
  });
  const id = game.enter("tester");
  // Here, and on a line that leads nowhere.
  game.sessions.set(id, new Session(game, { send() {}, close: () => void game.sessions.delete(id) }));
  ServerManager.Instance()?.Dispose();
  fakeServer(gameHost);
  let sn = 0;
  net.answer = (service, method, request) =>
    game.answer(id, rpcMap[`${service.replace(/Server$/, "")}.${method}`]!, {
      ...request,
      head: { sn: ++sn, guide: gameHost.guideStep() },
    });
  GameConfig.CHAT_URL = "chat";
  ServerManager.Instance().chatToken = game.transact((world) => chatTokenOf(world.for(id)!, 0));
  net.openSocket = (url) => lineTo(game, url);
  HttpManager.Create().sendMsg = (url, answered, failed) => {
    const [, path = "", number, asked] = /(\w+\/\w+)(?:\/(\d+))?(?:\?(.*))?$/.exec(url) ?? [];
    const answer = features().flatMap(([, { http }]) => http?.[path] ?? [])[0];
    if (!answer) return failed?.(404, HttpError.STATUS, "");
    const query = new URLSearchParams(asked);
    answered(JSON.stringify(game.look((world) => answer({ world, query, id: Number(number), sent: false }))));
  };
  const login = () => {
    const data = encode("UserData", game.read(id).data);
    getModel("UserModel").clock.sync(game.clock.ms);
    getModel("GlobalModel").handLoginServerData(decode("UserData", data));
  };
  login();
  const change = (by: (call: Call) => void) => {
    game.change(id, by);
    login();
  };
  const comeBack = (days: number) => {
    game.clock.shift(DAY * days);
    game.arrive(id);
    change(() => {});
  };
  return { game, id, change, comeBack };
}
