// All that is asked over HTTP: accounts, server lists, cards of players, stored battles, and the files of the CDN.
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Game } from "./Game";
import type { Player } from "./player";

type Answer = (game: Game, query: URLSearchParams, rest: string) => unknown;

const card = ({ user, avatarInfo, battle }: Player) => ({
  uid: user.id,
  name: user.name,
  serverName: user.serverName,
  sid: user.serverId,
  power: user.power,
  stage: battle.stageId,
  hero_id: 0,
  lastLogin: user.loginTime,
  lastLogout: 0,
  decoration_book: avatarInfo.book,
  avatar: avatarInfo.avatar,
  avatarUrl: avatarInfo.avatarUrl,
  frame: avatarInfo.frame,
  title: avatarInfo.title,
});
const ids = (query: URLSearchParams, name: string) => (query.get(name) ?? "").split(",").map(Number);

const paths: { [path: string]: Answer } = {
  "role/ids": (game, query) => ({
    data: ids(query, "ids")
      .flatMap((id) => game.store.players.get(id)?.data ?? [])
      .map(card),
  }),
  "guild/ids": () => ({ data: [] }),
  "server/best": (game, query) => ({
    data: { servers: ids(query, "serverId").flatMap((id) => (id === game.serverId ? [{ id }] : [])) },
  }),
  "battle/replay/": () => ({}),
  "servermanager.json": () => ({ status: 0 }),
  "maintain.json": () => ({ title: "维护公告", content: "店铺正在装修，马上回来。" }),
  "version.json": () => ({ version: "0" }),
};

export function answerHttp(game: Game, request: IncomingMessage, response: ServerResponse): void {
  const { pathname, searchParams } = new URL(request.url ?? "/", "http://local");
  const path = pathname.slice(1);
  const name = path in paths ? path : Object.keys(paths).find((p) => p.endsWith("/") && path.startsWith(p));
  response.setHeader("Access-Control-Allow-Origin", "*");
  response.setHeader("Content-Type", "application/json");
  if (!name) return void response.writeHead(404).end("{}");
  response.end(JSON.stringify(paths[name]!(game, searchParams, path.slice(name.length))));
}
