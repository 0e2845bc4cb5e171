// The trial version as a stranger opens it: nobody hears of them, and nothing is kept.
import { afterAll, expect, test, vi } from "vitest";
import { STORE_LIMIT, sizeOf } from "../tools/packages";
import { runBare } from "./bareHost";
import { startBrowser } from "./browser";

const browser = await startBrowser();
afterAll(() => browser.end());

/** Frames come as fast as they are made, and cost no drawing: two minutes pass in some seconds. */
function hurry(): void {
  let time = 0;
  window.requestAnimationFrame = (f) => window.setTimeout(() => f((time += 1000 / 60)), 0);
  WebGL2RenderingContext.prototype.drawElements = () => {};
}

test("in a browser it plays to its end by itself, asks only for its own files and keeps nothing", async () => {
  const { page, errors } = await browser.open("about:blank");
  const asked: string[] = [];
  page.on("request", (r) => asked.push(`${r.method()} ${new URL(r.url()).pathname}`));
  page.on("websocket", (line) => asked.push(line.url()));
  await page.addInitScript(hurry);
  await page.goto(new URL("/trial-web/", browser.url).href);
  // Whoever says that it is over comes with the last card.
  await vi.waitFor(() => expect(asked.some((file) => file.includes("/host_thanks"))).toBe(true), 150_000);
  expect(asked.filter((one) => !one.startsWith("GET /trial-web/"))).toEqual([]);
  expect(await page.evaluate("[localStorage.length, document.cookie]")).toEqual([0, ""]);
  // This server allows no script within the page; the one that is there only waits for a network.
  expect(errors.filter((e) => !e.includes("inline script"))).toEqual([]);
}, 180_000);

test("as a mini-game it begins without a network, and its store takes it", async () => {
  const { counts, log, end } = runBare("dist/trial-mini");
  await vi.waitFor(() => expect(log.some((line) => line.includes("BattleInstance Create"))).toBe(true), 20_000);
  const { drawn } = counts;
  await vi.waitFor(() => expect(counts.drawn).toBeGreaterThan(drawn + 100), 10_000);
  end();
  expect(log.filter((line) => /Error|failed/.test(line))).toEqual([]);
  expect(sizeOf("dist/trial-mini")).toBeLessThan(STORE_LIMIT);
});
