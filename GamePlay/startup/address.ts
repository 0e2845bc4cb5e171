// The page's address, on platforms that have one.

const page = (): Location | undefined => globalThis.location;

/** An address as the configuration has it, relative to the page. */
export const absolute = (url: string): string => (page() ? new URL(url, page()!.href).href : url);

/** What a developer asks for in the address: "acct" and "server". */
export const asked = (key: "acct" | "server"): string | null =>
  import.meta.env?.DEV ? new URLSearchParams(page()?.search).get(key) : null;
