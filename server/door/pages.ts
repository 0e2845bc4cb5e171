// Which pages may talk to this server. They do so in the name of whoever looks at them.
import type { IncomingMessage } from "node:http";
import { isIP } from "node:net";

/** Those that the variable PAGES names: "https://play.example app://shop". */
export function furtherPages(names = process.env.PAGES ?? ""): string[] {
  return names.split(/[\s,]+/).flatMap((name) => {
    if (!name) return [];
    const { protocol, host } = URL.canParse(name) ? new URL(name) : { protocol: "", host: "" };
    if (!host) throw new Error(`PAGES names "${name}", which is no address; one is "https://play.example"`);
    return [`${protocol}//${host}`];
  });
}

/**
 * The game's own page: it comes from the address that it connects to. An address with a name could be made to lead here by
 * its owner, so those must be in PAGES.
 */
export function mayConnect({ headers: { origin, host = "" } }: IncomingMessage): boolean {
  if (!origin || furtherPages().includes(origin)) return true;
  const page = URL.canParse(origin) ? new URL(origin) : undefined;
  const name = page?.hostname.replace(/^\[|\]$/g, "") ?? "";
  return page?.host === host && (isIP(name) > 0 || /^(.+\.)?localhost$/.test(name));
}
