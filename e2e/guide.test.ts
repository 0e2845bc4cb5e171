import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { tab } from "#content/tab";
import type { Stage } from "#content/tables/stages/stage";
import { ownTime } from "./eyes";
import { type Hosted, startHosted } from "./hosted";

let hosted: Hosted;
beforeAll(async () => {
  hosted = await startHosted();
});
afterAll(() => hosted.end());

/** Time passes so much faster. */
const PACE = 4;
/** A third of the canvas: few pixels are drawn fast. */
const SCALE = 1 / 3;
type Place = readonly [x: number, y: number];
const buttons = {
  start: [360, 1446],
  fight: [60, 1477],
  heroes: [180, 1477],
  chests: [420, 1477],
  lord: [576, 202],
  hero1: [576, 386],
  hero2: [576, 534],
  open: [360, 1198],
  // The second of two tabs, or of more.
  jobs: [540, 1344],
  jobsOfMany: [300, 1344],
  hire: [180, 1140],
  hooray: [360, 1448],
  auto: [662, 1298],
} satisfies Record<string, Place>;
/** All around the stall; a tap there also closes what somebody says. */
const street: Place[] = [
  [380, 420],
  [200, 560],
  [540, 560],
  [360, 1000],
];
/** Where the finger points in each step. Whoever taps them in turn gets through, for all else is closed. */
const { fight, heroes, chests, lord, hero1, hero2, open, jobs, jobsOfMany, hire, hooray, auto } = buttons;
const steps: Place[][] = [
  street,
  [...street, heroes, lord, lord, fight],
  street,
  [...street, chests, open, hooray, fight],
  [...street, chests, jobs, jobsOfMany, hire, hooray, fight],
  [...street, hooray, heroes, hero1, hero2, fight],
  street,
  [...street, auto],
];

/** Few weak enemies at once, for both sides alike: this is about the way, not about the fights. */
function shorten(stages: { [id: string]: Partial<Stage> | undefined }): void {
  for (const row of Object.values(stages)) Object.assign(row!, { time: row!.time!.map(() => 1), morale: 0.1 });
}

async function press(page: Page, [x, y]: Place, ms = 0): Promise<void> {
  await page.mouse.move(x * SCALE, y * SCALE);
  await page.mouse.down();
  await page.waitForTimeout(ms);
  await page.mouse.up();
}

test("a new player is led from the first login through all steps, with a new start in each", {
  timeout: 900_000,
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
      await press(page, buttons.start);
      await page.waitForTimeout(200);
    }
  };
  await enter();
  const id = here()!;
  const step = () => hosted.server.game.read(id).data.guide;
  for (const [i, places] of steps.entries()) {
    if (i) {
      await page.reload();
      await enter();
    }
    const begun = Date.now();
    while (step() === i + 1) {
      expect(Date.now() - begun, `ms in step ${i + 1}`).toBeLessThan(200_000);
      hosted.server.game.change(id, (call) => call.push("System.NotifyCommon", { showFps: 2 })); // the battle races
      for (const place of places) await press(page, place, street.includes(place) ? 150 : 20);
    }
    console.log(`step ${i + 1}: ${Date.now() - begun} ms`);
  }
  expect([step(), errors]).toEqual([9, []]);
});
