// All that is asked over HTTP: accounts, servers, cards of players, what features answer, and the files of the CDN.
import type { IncomingMessage, ServerResponse } from "node:http";
import { setTimeout as pause } from "node:timers/promises";
import { log } from "#engine/log";
import type { Asked } from "../Feature";
import type { Game } from "../Game";
import type { Budgets } from "../limits";
import { features } from "../player";
import type { World } from "../World";
import { tokenOf } from "./accounts";
import { mayConnect } from "./pages";
import { gatewayOf, roleOf, serverList } from "./servers";

interface AskedHere extends Asked {
  /** This server as the client reaches it: "https://one.example/". */
  here: string;
}

/**
 * Keys are paths without the leading slash. An answer may be a promise, and one that throws is
 * refused with a 400.
 */
const answers: { [path: string]: (asked: AskedHere) => unknown } = {
  "account/login": ({ world, query, here }) => {
    if (world.site.loginKey) throw new Error("accounts are the platform's");
    const account = query.get("account") ?? "";
    const { hostname: ip, port } = new URL(here);
    return {
      result: {
        userId: account,
        token: tokenOf(account, world.site.secret),
        tcpsrv: { ip, wsport: Number.parseInt(port, 10) },
      },
    };
  },
  "server/info": ({ world, query, here }) => ({
    data: { ver: { state: 1 }, gateway: gatewayOf(world, Number(query.get("server")), here), patches: {} },
  }),
  "server/list": ({ world, query, here }) => serverList(world, query.get("account") ?? "", here),
  "server/role": ({ world, query }) => ({ data: roleOf(world, query.get("account") ?? "") }),
  "servermanager.json": () => ({ status: 0 }),
  "maintain.json": () => ({ title: "维护公告", content: "店铺正在装修，马上回来。" }),
  "version.json": () => ({ version: "0" }),
};

/** Whoever asks, as the proxy before this server has seen them. */
function addressOf({ headers, socket }: IncomingMessage): string {
  const [seen] = String(headers["x-forwarded-for"] ?? "")
    .split(",")
    .slice(-1);
  return seen?.trim() || socket.remoteAddress || "";
}

/** This server, as the same proxy was asked for it. */
function hereOf({ headers }: IncomingMessage): string {
  // Without the header this tests the text "undefined", which means plain HTTP.
  const isSafe = /^https\b/.test(String(headers["x-forwarded-proto"]));
  return `${isSafe ? "https" : "http"}://${headers.host}${headers["x-forwarded-prefix"] ?? ""}/`;
}

/** Each address has its share of the server's time; who has used it up waits. */
export async function answerInTurn(
  game: Game,
  budgets: Budgets,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const address = addressOf(request);
  // Looks again each second, since a renewed budget wakes nobody here.
  while (!budgets.hasTime(address)) await pause(1000);
  // Whoever hung up while waiting costs no more time.
  if (!response.destroyed) await budgets.spend(address, () => answer(game, request, response));
}

async function answer(game: Game, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { origin } = request.headers;
  // The answer differs by origin, so a cache must not hand one page's copy to another.
  response.setHeader("Vary", "Origin");
  if (origin && mayConnect(request)) response.setHeader("Access-Control-Allow-Origin", origin);
  response.setHeader("Content-Type", "application/json");
  try {
    const here = hereOf(request);
    const { pathname, searchParams: query } = new URL(request.url ?? "", here);
    // The lazy first group leaves a number at the end to the second: "/a/b/12" gives path "a/b"
    // and id "12". Without a number the id becomes 0. It matches whatever is asked, as a pathname
    // starts with a slash.
    const [, path = "", id = ""] = /^\/(.*?)(?:\/(\d+))?$/.exec(pathname)!;
    // Gathered anew for each request, so what a feature adds later is found too. On equal paths
    // the later feature wins, and any feature wins over the answers above.
    const all = Object.assign({}, answers, ...features().map(([, { http }]) => http)) as typeof answers;
    // Only own keys count; otherwise "constructor" would find a function that every object
    // inherits.
    if (!Object.hasOwn(all, path)) return void response.writeHead(404).end("{}");
    const sent = request.method === "POST";
    const run = (world: World) => all[path]!({ world, query, id: Number(id), sent, here });
    // Only a POST runs as a transaction; the rest goes through look.
    const answer = await (sent ? game.transact(run) : game.look(run));
    // Text is taken for a page, which replaces the JSON type set above.
    if (typeof answer === "string") response.setHeader("Content-Type", "text/html; charset=utf-8").end(answer);
    else response.end(JSON.stringify(answer));
  } catch (e) {
    // The reason stays in the log; whoever asked sees only the status and an empty object.
    log("http request refused:", (e as Error).message);
    response.writeHead(400).end("{}");
  }
}
