import { createHmac } from "node:crypto";

/** Proves to the gateway that the account service let this account in. */
export const tokenOf = (account: string, secret: string): string =>
  createHmac("sha256", secret).update(account).digest("hex");

/** In seconds. */
const CHAT_LIFE = 60;

/** Tells the chat service, for a short time, who connects: player, last second, proof. */
export function chatTokenOf(player: number, now: number, secret: string): string {
  const told = `${player}.${now + CHAT_LIFE}`;
  return `${told}.${tokenOf(told, secret)}`;
}
