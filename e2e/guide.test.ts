import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { tab } from "#content/tab";
import type { Stage } from "#content/tables/stages/stage";
import { ownTime, type Seen, type Target } from "./eyes";
import { type Hosted, startHosted } from "./hosted";
import { giveEyes, isFinger } from "./visitor";

let hosted: Hosted;
beforeAll(async () => {
  hosted = await startHosted();
});
afterAll(() => hosted.end());

/** Time passes so much faster. */
const PACE = 4;
/** A third of the canvas: few pixels are drawn fast. */
const SCALE = 1 / 3;
/** Steps of the guide, each with a start of its own. */
const STEPS = 8;
const door = { x: 360 * SCALE, y: 1446 * SCALE };
/** All around the stall, and the foot of what celebrates: so taps whoever sees no finger. */
const elsewhere = [
  [380, 420],
  [200, 560],
  [540, 560],
  [360, 1000],
  [360, 1448],
].map(([x, y]) => ({ x: x! * SCALE, y: y! * SCALE }));

/** Few weak enemies at once, for both sides alike: this is about the way, not about the fights. */
function shorten(stages: { [id: string]: Partial<Stage> | undefined }): void {
  for (const row of Object.values(stages)) Object.assign(row!, { time: row!.time!.map(() => 1), morale: 0.1 });
}

/** Long enough to fire at somebody. */
async function press(page: Page, { x, y }: Pick<Target, "x" | "y">): Promise<void> {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test("a new player is led from the first login through all steps, with a new start in each", {
  timeout: 600_000,
}, async () => {
  const { page, errors } = await hosted.browser.open("about:blank", [720 * SCALE, 1560 * SCALE]);
  shorten(tab.stage);
  // Workers have tables of their own: battles are judged here.
  Object.assign(hosted.server.game, { workers: undefined });
  await page.route(/tables_/, async (route) => {
    const response = await route.fetch();
    const tables = await response.json();
    shorten(tables.stage.rows);
    await route.fulfill({ response, json: tables });
  });
  await page.addInitScript(ownTime);
  await page.addInitScript(`hurry(${PACE})`);
  await page.goto(hosted.address);
  const here = () => [...hosted.server.game.sessions.keys()][0];
  const enter = async () => {
    while (!here()) {
      await press(page, door);
      await page.waitForTimeout(200);
    }
  };
  await enter();
  const id = here()!;
  const step = () => hosted.server.game.read(id).data.guide;
  for (let now = 1; now <= STEPS; now++) {
    if (now > 1) {
      await page.reload();
      await enter();
    }
    await giveEyes(page);
    const begun = Date.now();
    for (let taps = 0; step() === now; taps++) {
      expect(Date.now() - begun, `ms in step ${now}`).toBeLessThan(100_000);
      hosted.server.game.change(id, (call) => call.push("System.NotifyCommon", { showFps: 2 })); // the battle races
      const { targets } = await page.evaluate<Seen>("eyes.look()");
      await press(page, targets.find(isFinger) ?? elsewhere[taps % elsewhere.length]!);
    }
    console.log(`step ${now}: ${Date.now() - begun} ms`);
  }
  expect([step(), errors]).toEqual([STEPS + 1, []]);
});
