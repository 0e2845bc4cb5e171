// What the game's HTTP server tells before a session is open: accounts, servers, and what this version may do.
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { GameConfig } from "../GameConfig";

/** States of a server. */
export const [CLOSED, NEW] = [0, 3];

export interface GameServer {
  id: number;
  name: string;
  /** 0 closed, 1 open, 2 busy, 3 new. */
  state: number;
  /** Where it listens for the game session. */
  gateway: string;
}
export interface ServerList {
  groups: { name: string; servers: GameServer[] }[];
  /** The players that this account has, on whatever server. */
  roles: Pick<PlayerCard, "sid" | "name" | "power" | "lastLogin">[];
}
export interface ServerNews {
  gateway: string;
  ver: { state: number };
  patches?: { text?: unknown; sign?: unknown } | null;
}
export interface Account {
  userId: string;
  token: string;
}

const get = <T>(path: string, query: Record<string, string | number>): Promise<T> =>
  new Promise((done, failed) => {
    const asked = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
    HttpUtils.getData<T>(
      `${GameConfig.SERVER_URL}${path}?${asked.join("&")}`,
      done,
      (status, kind) => failed(new Error(`${path}: status ${status}, error ${kind}`)),
      false,
    );
  });

export const lobby = {
  login: async (account: string): Promise<Account> =>
    (await get<{ result: Account }>("account/login", { account })).result,
  servers: async (account: string): Promise<ServerList> =>
    (await get<{ data: ServerList }>("server/list", { account })).data,
  news: async (account: string, server: number): Promise<ServerNews> =>
    (await get<{ data: ServerNews }>("server/info", { account, server })).data,
};
