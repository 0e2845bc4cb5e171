import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import type { C2G_Login } from "#proto/gen/messages";

type Signed = Pick<C2G_Login, "token" | "account" | "serverId" | "deviceId" | "time">;

/** Proves to the gateway that a build of ours asks; the key comes from the build's configuration. */
export function loginSign({ token, account, serverId, deviceId, time }: Signed, key: string): string {
  return bytesToHex(md5(utf8ToBytes([token, account, serverId, deviceId, time, key].join("|"))));
}
