// Loaded images: atlas pages and pictures from elsewhere. Loaded when something shows them, gone when nothing has for a while.
import { bringPage } from "./backend";
import { warning } from "./log";
import { platform } from "./platform";

/** Pages that nobody shows are kept this long, in ms. */
const KEPT = 40_000;
const RETRY = 500;

export const wait = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));

/** Files that are on their way now. */
export const underway = { files: 0 };

/** Tries again until it succeeds, for ever: a player's connection comes back. What will never be there fails at once. */
export async function insist<T>(what: string, load: () => Promise<T>): Promise<T> {
  underway.files++;
  try {
    for (let tries = 1; ; tries++)
      try {
        return await load();
      } catch (e) {
        if (e instanceof Missing) throw e;
        if (tries === 1 || tries % 20 === 0) warning(`loading ${what} failed (${tries}), trying again:`, String(e));
        await wait(RETRY);
      }
  } finally {
    underway.files--;
  }
}

/** The server answered that there is no such thing. */
export class Missing extends Error {
  constructor(url: string) {
    super(`there is no ${url}`);
  }
}

export class Page {
  loaded = false;
  /** Set by whatever keeps a copy for drawing. */
  onDrop: (() => void) | undefined;
  private users = 0;
  private idleSince = 0;
  private loading: Promise<void> | undefined;
  private waiting: (() => void)[] = [];

  constructor(
    readonly url: string,
    /** Ours comes in the end; somebody else's picture may be gone. */
    private readonly ours = true,
    /** Reads what must be known of it before it shows, once. */
    private list?: () => Promise<void>,
    /** Its pictures are also shown much smaller than they are. */
    readonly shrinks = false,
  ) {
    pages.add(this);
  }

  load(): Promise<void> {
    this.idleSince = platform.now();
    this.loading ??= this.fetch();
    return this.loading;
  }
  private async fetch(): Promise<void> {
    const load = async () => bringPage(this, await platform.loadImage(this.url));
    try {
      await Promise.all([this.ours ? insist(this.url, load) : load(), this.list && insist(this.url, this.list)]);
      this.list = undefined;
      this.loaded = true;
    } catch (e) {
      this.loading = undefined; // whoever shows it next tries again
      throw e;
    }
    this.idleSince = platform.now();
    for (const f of this.waiting.splice(0)) f();
  }

  /** Counts one who shows it; calls back once if it has to be loaded first. */
  use(onLoaded: () => void): void {
    this.users++;
    if (this.loaded) return;
    this.waiting.push(onLoaded);
    if (!this.loading) this.load().catch((e) => warning("picture", this.url, String(e)));
  }
  leave(): void {
    this.users--;
    this.idleSince = platform.now();
  }

  get unused(): boolean {
    return !this.users && this.loaded;
  }
  isOld(now: number): boolean {
    return this.unused && now - this.idleSince > KEPT;
  }
  /** Frees its memory; whoever shows it later loads it again. */
  drop(): void {
    this.onDrop?.();
    this.loaded = false;
    this.onDrop = this.loading = undefined;
  }
}

const pages = new Set<Page>();

/** Call it now and then: frees what nobody has shown for a while. */
export function dropOldPages(): void {
  const now = platform.now();
  for (const page of pages) if (page.isOld(now)) page.drop();
}

/** Frees at once all that nobody shows: the device is short of memory. */
export function dropUnusedPages(): void {
  for (const page of pages) if (page.unused) page.drop();
}

const foreign = new Map<string, Page>();
/** A picture from any address, as one page. */
export function foreignPage(url: string): Page {
  let page = foreign.get(url);
  if (!page) foreign.set(url, (page = new Page(url, false)));
  return page;
}
