import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { APP } from "../channels";

export interface Caller {
  player: number;
  server: number;
  /** What the gateway gave at the login: by it alone the service knows who comes. */
  token: string;
  /** In seconds. */
  time: number;
  request: number;
}
const VERSION = "1.0";
const digest = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));

/** Where the chat's service is, and who comes. */
export function chatAddress(url: string, { player, server, token, time, request }: Caller): string {
  const query = {
    appId: APP,
    roleId: player,
    serverId: server,
    appVersion: VERSION,
    sdkVersion: VERSION,
    pf: "wx",
    reqestId: request,
    signTime: time,
    sign: digest(digest(`${APP}${player}`) + time),
    token,
  };
  const words = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `${url}/?${words.join("&")}`;
}
