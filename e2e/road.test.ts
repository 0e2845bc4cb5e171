import { readdirSync } from "node:fs";
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { packageOf } from "../tools/delivery";
import { type Hosted, startHosted } from "./hosted";
import { countSent } from "./sent";

let hosted: Hosted;
beforeAll(async () => {
  hosted = await startHosted();
});
afterAll(() => hosted.end());

/** Where the name and the button stand on the canvas. */
const [NAME, START] = [
  [360, 1350],
  [360, 1446],
] as const;
/** Waits for the first screen after the login; says how long after opening the page it came. */
async function entered(page: Page): Promise<void> {
  await page.waitForEvent("console", { predicate: (m) => m.text().includes("the shop is open"), timeout: 30_000 });
  console.log(`in the game after ${await page.evaluate(() => Math.round(performance.now()))} ms`);
}
/** The door opens when the network has answered; until then a tap finds nothing. */
const tapUntil = (page: Page, [x, y]: readonly [number, number], done: () => Promise<unknown> | unknown) =>
  vi.waitFor(
    async () => {
      await page.mouse.click(x, y);
      expect(await done()).toBeTruthy();
    },
    { timeout: 30_000, interval: 300 },
  );
/** The one button of the system dialog. */
const AGAIN = [360, 992] as const;
/** The left one of two, on a small phone. */
const LEAVE = [105, 488] as const;
const here = () => [...hosted.server.game.sessions.keys()];

test("a new player walks in, comes back with one tap, and outlasts the server", async () => {
  const { page, errors } = await hosted.browser.open("about:blank");
  const sent = countSent(page);
  await page.goto(hosted.address);
  await tapUntil(page, NAME, () => page.$("input"));
  // This browser speaks English: Chinese letters come with the name.
  expect(await page.title()).toBe("Popcorn Street");
  const letters = page.waitForResponse(/letters\/.*woff2/);
  await page.keyboard.type("包子铺老王");
  await page.keyboard.press("Enter");
  const first = [sent("the shop is open"), sent("the first battle has its pictures"), entered(page), letters] as const;
  await page.mouse.click(...START);
  const [shop, battle] = await Promise.all(first);
  console.log(`sent: ${shop.mb.toFixed(2)} MB for the first screen, ${battle.mb.toFixed(2)} MB with the first battle`);
  expect(battle.mb, "MB until the first battle has its pictures").toBeLessThan(3);
  // Else the mini-game waits for its largest package there.
  const elsewhere = battle.files.filter((file) => packageOf(file.replace("bundles/", "")) === "others");
  expect(elsewhere, 'what the first battle shows, but not in the package "street"').toEqual([]);
  const [player] = here();
  expect(hosted.server.game.look((world) => world.find("包子铺老王")?.id)).toBe(player);

  await page.reload();
  const second = entered(page);
  await vi.waitFor(() => expect(here()).toEqual([]));
  await tapUntil(page, START, () => here().length);
  await second;
  expect(here()).toEqual([player]);

  await hosted.restart(() => page.waitForTimeout(3000));
  await vi.waitFor(() => expect(here()).toEqual([player]), { timeout: 30_000, interval: 200 });
  expect(errors.filter((e) => !/WebSocket connection/.test(e))).toEqual([]);
  await page.close();
});

test("without network the start stops with a word and a button, and goes on from there", async () => {
  const { page } = await hosted.browser.open("about:blank");
  await page.route("**/servermanager.json*", (request) => request.abort());
  const failed = page.waitForEvent("console", { predicate: (m) => m.text().includes("opening hours failed") });
  await page.goto(hosted.address);
  await failed;
  await page.unroute("**/servermanager.json*");
  await tapUntil(page, AGAIN, async () => {
    await page.mouse.click(...NAME);
    // A busy page takes a moment to show it.
    return page.waitForSelector("input", { timeout: 1000 }).catch(() => null);
  });
  await page.close();
});

test("a phone's back button stays in the game, until the player says otherwise", async () => {
  const userAgent = "Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 Chrome/126 Mobile Safari/537.36";
  const phone = await hosted.browser.context({ userAgent, viewport: { width: 360, height: 780 } });
  const page = await phone.newPage();
  await page.goto(hosted.address, { waitUntil: "commit" });
  await page.waitForFunction(() => history.state);
  const isHere = () => page.url().startsWith(hosted.address);
  // The first asks; only an answer leads on.
  for (let press = 0; press < 3; press++) {
    await page.evaluate(() => history.back());
    await page.waitForTimeout(300);
    expect(isHere()).toBe(true);
  }
  await tapUntil(page, LEAVE, () => !isHere());
  await phone.close();
});

test("returning players see what is new: all files but the page have names that change with their content", () => {
  const files = readdirSync("dist/web", { recursive: true, withFileTypes: true }).filter((file) => file.isFile());
  const lasting = files.map(({ name }) => name).filter((name) => !/-[\w-]{8,}\.\w+$/.test(name));
  expect(lasting).toEqual(["index.html"]);
});
