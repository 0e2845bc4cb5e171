// All that is asked over HTTP: accounts, servers, cards of players, stored battles, and the files of the CDN.
import type { IncomingMessage, ServerResponse } from "node:http";
import { log } from "#engine/log";
import { tokenOf } from "./accounts";
import type { Game } from "./Game";
import type { Player } from "./player";

interface Asked {
  game: Game;
  query: URLSearchParams;
  /** This server as the client calls it: name and port. */
  host: string;
}

const card = ({ user, avatarInfo, battle, forms }: Player) => ({
  uid: user.id,
  name: user.name,
  serverName: user.serverName,
  sid: user.serverId,
  power: user.power,
  stage: battle.stageId,
  hero_id: strongest(forms.forms[0]!),
  lastLogin: user.loginTime,
  lastLogout: 0,
  decoration_book: avatarInfo.book,
  avatar: avatarInfo.avatar,
  avatarUrl: avatarInfo.avatarUrl,
  frame: avatarInfo.frame,
  title: avatarInfo.title,
});
/**
 * Starts from hero 0 with power 0, so an empty or missing grid gives 0. Only a strictly greater
 * power replaces the best so far: with powers 40, 70, 70 the second seat wins.
 */
const strongest = ({ team }: Player["forms"]["forms"][number]): number =>
  Object.values(team[0]?.grid ?? {}).reduce((best, seat) => (seat.power > best.power ? seat : best), {
    heroId: 0,
    power: 0,
  }).heroId;

/**
 * What is no number becomes NaN: "7,x" gives [7, NaN], and NaN equals no server id, so server/best
 * drops it.
 */
const ids = (query: URLSearchParams, name: string) => (query.get(name) ?? "").split(",").map(Number);

/**
 * Keyed by the path as answerHttp trims it. What a handler returns is turned into JSON at once, so
 * it must be a plain value, not a promise.
 */
const answers: { [path: string]: (asked: Asked) => unknown } = {
  "account/login": ({ game, query, host }) => {
    const account = query.get("account") ?? "";
    // A forwarded prefix may follow the port: "play:8080/s1" splits into "play" and "8080/s1", of
    // which parseInt keeps 8080.
    const [ip, wsport] = host.split(":");
    return {
      result: {
        userId: account,
        token: tokenOf(account, game.secret),
        tcpsrv: { ip, wsport: Number.parseInt(wsport ?? "", 10) },
      },
    };
  },
  "server/info": ({ host }) => ({ data: { ver: { state: 1 }, gateway: `ws://${host}/`, patches: {} } }),
  "server/list": ({ game, query, host }) => {
    const role = game.find(query.get("account") ?? "");
    const server = { id: game.serverId, name: `${game.serverId}号街`, state: 1, gateway: `ws://${host}/` };
    return { data: { groups: [{ name: "全部街区", servers: [server] }], roles: role ? [card(role)] : [] } };
  },
  "server/best": ({ game, query }) => ({
    data: { servers: ids(query, "serverId").flatMap((id) => (id === game.serverId ? [{ id }] : [])) },
  }),
  "role/ids": ({ game, query }) => ({
    data: ids(query, "ids")
      .flatMap((id) => game.store.players.get(id)?.data ?? [])
      .map(card),
  }),
  "guild/ids": () => ({ data: [] }),
  /** No battle is stored yet: each has expired. */
  "battle/replay": () => ({}),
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
    // "/role/ids/3" becomes "role/ids": a last part of digits only is dropped before the lookup.
    const path = pathname.slice(1).replace(/\/\d+$/, "");
    // Only own keys count, so a path such as "constructor" gets a 404 rather than an inherited
    // function.
    if (!Object.hasOwn(answers, path)) return void response.writeHead(404).end("{}");
    // The text is complete before end sends it, so whatever throws in a handler can still become a
    // 400.
    response.end(JSON.stringify(answers[path]!({ game, query, host })));
  } catch (e) {
    log("http request refused:", (e as Error).message);
    response.writeHead(400).end("{}");
  }
}
