// Somebody who plays the built game in a browser: sees what can be touched, and touches it.
import type { Page } from "playwright-core";
import { openEyes, ownTime, type Seen, type Target } from "./eyes";

/** ms that a busy machine may take for a single step. */
const PATIENCE = 60_000;
const TRIES = 12;
/** Touches for the way home: some screens let nobody go at once. */
const PATIENT = 60;
const nothing: Seen = { view: "", dialog: "", parts: [], tips: [], targets: [] };
/** As text, for imports in tests are not those of a page. */
const open = `Promise.all(performance.getEntriesByType("resource").map(({ name }) => name)
  .filter((name) => /assets.*\\.js$/.test(name)).map((name) => import(name))).then(${openEyes})`;
/** False while the game is not there yet. */
export const giveEyes = (page: Page): Promise<boolean> => page.evaluate(`${open}.then(() => !!globalThis.eyes)`);

/** Where somebody is: a screen with its open pages, or what lies over it. */
export const placeOf = ({ view, dialog, parts }: Seen): string =>
  [view, dialog, ...parts.filter((part) => part !== "TopUserInfo").sort()].filter(Boolean).join(" ");
/** With nothing over the street and its tabs. */
export const isHome = ({ view, dialog }: Seen): boolean => view === "MainView" && !dialog;

export class Visitor {
  /** What the page complained about. */
  readonly errors: string[] = [];
  taps = 0;
  private hasEyes = false;

  constructor(
    readonly page: Page,
    readonly name: string,
  ) {
    page.on("pageerror", (e) => this.errors.push(String(e.stack)));
    page.on("console", (m) => m.type() === "error" && this.errors.push(m.text()));
  }

  static async come(page: Page, address: string, name: string): Promise<Visitor> {
    await page.addInitScript(ownTime);
    await page.goto(address);
    return new Visitor(page, name);
  }

  /** What is there as soon as the game is at rest. */
  async look(): Promise<Seen> {
    this.hasEyes ||= await giveEyes(this.page);
    if (!this.hasEyes) return nothing;
    return this.page.evaluate<Seen>(`eyes.rest(${PATIENCE})`);
  }
  /** Looks until `wanted` finds it. */
  async until<T>(wanted: (seen: Seen) => T, what: string): Promise<Found<T>> {
    const begun = Date.now();
    for (;;) {
      const seen = await this.look();
      const found = wanted(seen);
      if (found) return found as Found<T>;
      const reach = seen.targets.map(({ key }) => key.split("/").slice(-2).join("/"));
      if (Date.now() - begun > PATIENCE)
        throw new Error(`${this.name} waits for ${what} in ${placeOf(seen)}: ${[...seen.tips, ...reach].join(" ")}`);
    }
  }
  async touch({ x, y }: Pick<Target, "x" | "y">): Promise<void> {
    this.taps++;
    await this.page.mouse.click(x, y);
  }
  /** Taps something by the end of its name, or by what it shows, as soon as it can be reached. */
  async tap(...steps: string[]): Promise<void> {
    for (const step of steps)
      await this.touch(await this.until(({ targets }) => targets.find((one) => is(one, step)), step));
  }
  /** Taps these in turn until one has led to a place. */
  async open(place: string, ...ways: string[]): Promise<void> {
    for (let tries = 0; tries < TRIES; tries++) {
      const way = ways[tries % ways.length]!;
      const now = await this.until(
        (seen) => placeOf(seen).includes(place) || seen.targets.find((one) => is(one, way)),
        `${way}, then ${place}`,
      );
      if (now === true) return;
      await this.touch(now);
    }
    await this.until((seen) => placeOf(seen).includes(place), `${ways}, then ${place}`);
  }
  async write(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.page.waitForSelector("input, textarea");
    await this.page.keyboard.press("Control+A");
    await this.page.keyboard.insertText(text);
    await this.page.keyboard.press("Enter");
  }

  /** Through the door, by the name typed there. */
  async enter(): Promise<void> {
    await this.write("/name", this.name);
    // The first tap may only end the typing.
    for (;;) {
      const door = await this.until(
        ({ view, targets }) => (view === "MainView" ? "in" : targets.find(({ key }) => key.endsWith("/start"))),
        "the street",
      );
      if (door === "in") return;
      await this.touch(door);
    }
  }
  /** Half a screen further down. */
  async scroll(): Promise<void> {
    const { width, height } = this.page.viewportSize()!;
    await this.page.mouse.move(width / 2, height / 2);
    await this.page.mouse.wheel(0, height / 2);
  }
  /** What has no way out ends early, goes on where a finger points, or closes at a touch beside it. */
  async close({ targets }: Seen): Promise<void> {
    const { width } = this.page.viewportSize()!;
    const out = [isWayOut, isSkip, isFinger].flatMap((isIt) => targets.find(isIt) ?? [])[0];
    await this.touch(out ?? { x: width / 2, y: 3 });
  }
  /** Closes what lies over the street, until `isEnough`. */
  async home(isEnough = (_: Seen) => false): Promise<Seen> {
    let seen = await this.look();
    for (let tries = 0; tries < PATIENT; tries++) {
      if (isEnough(seen)) return seen;
      const basket = seen.targets.find(({ key }) => key.endsWith("BattleUIView/elsewhere"));
      if (basket) await this.touch(basket);
      else if (isHome(seen)) return seen;
      else await this.close(seen);
      seen = await this.look();
    }
    throw new Error(`${this.name} finds no way out of ${placeOf(seen)}`);
  }
  /** From the street through these taps, as far as they can be reached. */
  async follow(way: readonly string[]): Promise<Seen> {
    let seen = await this.home();
    for (const step of way) {
      let next = seen.targets.find((one) => is(one, step));
      // It may wait in the street's steamer.
      const steamer = !next && seen.targets.find(isSteamer);
      if (steamer) {
        await this.touch(steamer);
        seen = await this.look();
        next = seen.targets.find((one) => is(one, step));
      }
      if (!next) return seen;
      await this.touch(next);
      seen = await this.look();
    }
    return seen;
  }
  /** From the street through these taps to what is wanted there; from the start again when something has come between. */
  async at<T>(way: readonly string[], wanted: (seen: Seen) => T): Promise<Found<T>> {
    for (let tries = 0; tries < TRIES; tries++) {
      const found = wanted(await this.follow(way));
      if (found) return found as Found<T>;
    }
    throw new Error(`${this.name} does not find the way ${way}: ${placeOf(await this.look())}`);
  }
}

type Found<T> = Exclude<T, false | "" | 0 | null | undefined>;
const isSteamer = ({ key }: Target): boolean => key.endsWith("/steamer");
/** Who looks out of the steamer is still in it. */
const is = (one: Target, what: string): boolean =>
  one.key.endsWith(what) || (!isSteamer(one) && one.shows.includes(what));
const isWayOut = ({ key }: Target): boolean => /(^|\/)(close|back|outside|cancel|surrender)$/.test(key);
const isSkip = ({ key }: Target): boolean => key.endsWith("/skip");
/** Where the player is shown what to touch. */
export const isFinger = ({ key }: Target): boolean => key === "finger";
