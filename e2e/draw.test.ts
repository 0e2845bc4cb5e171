/*
 * Checks in a real browser what the drawing code puts on the canvas, and what it costs. One page
 * shows everything at once, and single pixels are compared with the colors expected there, both
 * before and after the graphics context is lost. The other page is crowded and measured for draw
 * calls and time. Both set their title to "ready" when they can be looked at, and the tests wait
 * for that.
 */
import { build } from "vite";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { type Opened, startBrowser } from "./browser";

let browser: Awaited<ReturnType<typeof startBrowser>>;
beforeAll(async () => {
  await build({ configFile: "e2e/pages/vite.config.ts", logLevel: "warn" });
  browser = await startBrowser();
});
// If the build fails there is no browser yet to end.
afterAll(() => browser?.end());

/**
 * What shows where nothing is drawn, and so also where something is cut off.
 */
const ground = "#2b1d14";
/**
 * Leaves each channel one step of rounding: #ffc629 and #fec728 both pass.
 */
const yellow = /^#f[ef]c[67]2[89]$/;
/** What must show where, on the page of everything. */
const places: Record<string, [x: number, y: number, color: string | RegExp]> = {
  "nine-sliced button": [360, 130, yellow],
  "grey button": [360, 260, /^#(..)\1\1$/],
  "left of a half bar": [345, 480, ground],
  "right of a half bar": [385, 480, /^#ff/],
  "inside a rectangle": [250, 900, yellow],
  "cut off by a rectangle": [270, 900, ground],
  "inside an ellipse": [410, 930, yellow],
  "cut off by an ellipse": [322, 867, ground],
  "inside a picture": [620, 930, yellow],
  "cut off by a picture": [552, 862, ground],
  "the last of a list lies on top": [190, 1130, /^#..[c-f].[0-3].$/],
  "a grey skeleton": [635, 1450, /^#(..)\1\1$/],
  "a part of a skeleton": [440, 1125, /^#[0-6].[a-c].[e-f].$/],
};
const shown = async ({ colors }: Opened) => {
  // All points are asked for in one call, and the answers find their names again by their order in
  // places.
  const found = await colors(...Object.values(places).map(([x, y]) => [x, y] as [number, number]));
  return Object.fromEntries(Object.keys(places).map((name, i) => [name, found[i]]));
};
const wanted = Object.fromEntries(
  Object.entries(places).map(([name, [, , color]]) => [name, expect.stringMatching(color)]),
);

test("everything draws where it belongs, also after the graphics processor lost it all", async () => {
  const opened = await browser.open("/pages/draw.html");
  const { page, errors, colors } = opened;
  await page.waitForFunction(() => document.title === "ready");
  expect(await shown(opened)).toEqual(wanted);
  // 300 points in a row, from x = 210 to 509. One purely white one among them is enough, so the
  // exact shape of the letters does not matter.
  const line = Array.from({ length: 300 }, (_, i): [number, number] => [210 + i, 730]);
  expect(await colors(...line), "white letters").toContain("#ffffff");
  expect(await page.evaluate("backend.drawCalls"), "draw calls").toBeLessThanOrEqual(12);

  await page.evaluate(`{
    const lost = document.querySelector("canvas").getContext("webgl2").getExtension("WEBGL_lose_context");
    lost.loseContext();
    setTimeout(() => lost.restoreContext(), 100);
  }`);
  // The context returns after 100 ms. Looking only after 600 makes sure that the restored picture
  // is judged and not the old one.
  await page.waitForTimeout(600);
  await vi.waitFor(async () => expect(await shown(opened)).toEqual(wanted), { timeout: 20_000, interval: 500 });
  expect(await colors(...line), "white letters").toContain("#ffffff");
  expect(errors).toEqual([]);
});

test("a full street with an interface stays within its time and a few draw calls", async () => {
  const { page, errors } = await browser.open("/pages/crowd.html");
  await page.waitForFunction(() => document.title === "ready");
  // A first run whose result is dropped, so that the measured one does not pay for the start.
  await page.evaluate("measure(5)");
  const { quick, drawCalls } = (await page.evaluate("measure(16)")) as { quick: number; drawCalls: number };
  expect(drawCalls).toBeLessThanOrEqual(6);
  // The quicker frames: the slower ones tell what else the machine does.
  expect(quick, "ms of JavaScript in a frame").toBeLessThan(4);
  expect(errors).toEqual([]);
});
