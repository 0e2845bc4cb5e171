import { createHmac } from "node:crypto";

/** Signs the logins; the client's build configuration has the same. */
export const LOCAL_KEY = "local";

/** What is signed for one purpose proves nothing for another. */
const signed = (purpose: "account" | "pay", text: string, secret: string): string =>
  createHmac("sha256", secret).update(`${purpose}:${text}`).digest("hex");

/** Proves to the gateway that the account service let this account in. */
export const tokenOf = (account: string, secret: string): string => signed("account", account, secret);

/** Proves to the game server that a player has paid for a product, a row of recharge. */
export const paidSign = (order: string, player: number, recharge: number, secret: string): string =>
  signed("pay", `${order}.${player}.${recharge}`, secret);
