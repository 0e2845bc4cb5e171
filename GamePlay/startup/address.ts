// The page's address, on platforms that have one.

const page = (): Location | undefined => globalThis.location;

/** An address as the configuration has it, relative to the page. */
export const absolute = (url: string): string => (page() ? new URL(url, page()!.href).href : url);

/** What a developer asks for in the address. */
export const asked = (key: "acct" | "server" | "language" | "after"): string | null =>
  import.meta.env?.DEV ? new URLSearchParams(page()?.search).get(key) : null;
/** The same, once: a fresh page is not asked again. */
export function askedOnce(key: Parameters<typeof asked>[0]): string | null {
  const value = asked(key);
  if (value === null) return null;
  const url = new URL(page()!.href);
  url.searchParams.delete(key);
  history.replaceState(history.state, "", url);
  return value;
}
