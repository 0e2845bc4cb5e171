// All that is asked over HTTP: accounts, servers, cards of players, what features answer, and the files of the CDN.
import type { IncomingMessage, ServerResponse } from "node:http";
import { log } from "#engine/log";
import type { Asked } from "../Feature";
import { card } from "../features/others";
import type { Game } from "../Game";
import { features } from "../player";
import type { World } from "../World";
import { tokenOf } from "./accounts";

interface AskedHere extends Asked {
  /** This server as the client calls it: name and port. */
  host: string;
}

const answers: { [path: string]: (asked: AskedHere) => unknown } = {
  "account/login": ({ world, query, host }) => {
    const account = query.get("account") ?? "";
    const [ip, wsport] = host.split(":");
    return {
      result: {
        userId: account,
        token: tokenOf(account, world.site.secret),
        tcpsrv: { ip, wsport: Number.parseInt(wsport ?? "", 10) },
      },
    };
  },
  "server/info": ({ host }) => ({ data: { ver: { state: 1 }, gateway: `ws://${host}/`, patches: {} } }),
  "server/list": ({ world, query, host }) => {
    const role = world.find(query.get("account") ?? "");
    const { serverId: id } = world.site;
    const server = { id, name: `${id}号街`, state: 1, gateway: `ws://${host}/` };
    return { data: { groups: [{ name: "全部街区", servers: [server] }], roles: role ? [card(role.player)] : [] } };
  },
  "guild/ids": () => ({ data: [] }),
  "servermanager.json": () => ({ status: 0 }),
  "maintain.json": () => ({ title: "维护公告", content: "店铺正在装修，马上回来。" }),
  "version.json": () => ({ version: "0" }),
};

export function answerHttp(game: Game, request: IncomingMessage, response: ServerResponse): void {
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Content-Type", "application/json");
  try {
    const host = `${request.headers.host}${request.headers["x-forwarded-prefix"] ?? ""}`;
    const { pathname, searchParams: query } = new URL(request.url ?? "", `http://${host}`);
    const [, path = "", id = ""] = /^\/(.*?)(?:\/(\d+))?$/.exec(pathname)!;
    const all = Object.assign({}, answers, ...features().map(([, { http }]) => http)) as typeof answers;
    if (!Object.hasOwn(all, path)) return void response.writeHead(404).end("{}");
    const sent = request.method === "POST";
    const run = (world: World) => all[path]!({ world, query, id: Number(id), sent, host });
    const answer = sent ? game.transact(run) : game.look(run);
    if (typeof answer === "string") response.setHeader("Content-Type", "text/html; charset=utf-8").end(answer);
    else response.end(JSON.stringify(answer));
  } catch (e) {
    log("http request refused:", (e as Error).message);
    response.writeHead(400).end("{}");
  }
}
