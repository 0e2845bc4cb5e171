// The framework at work in a browser, on the screen that shows all of it.
import { afterAll, beforeAll, expect, test } from "vitest";
import { type ShownAlone, showAlone } from "./shownAlone";

/**
 * One page serves all tests, in their order: the last one taps a list that the second has
 * scrolled.
 */
let shown: ShownAlone;
beforeAll(async () => {
  shown = await showAlone("ShowcaseView");
}, 120_000);
// If the start failed there is nothing to end, and `?.` keeps that from hiding the first error.
afterAll(() => shown?.end());

test("the bar has numbers, the runner runs, the skeleton waves when it is touched", async () => {
  const { ask, tap, soon } = shown;
  expect(await ask("!!view.topUserInfo")).toBe(true);
  const x = () => ask<number>("ui.lane.node.kids[0].x");
  const before = await x();
  await expect.poll(x).not.toBe(before);
  // On a busy machine the wave is over before anybody looks again.
  await ask(`(ui.waving.play = new Proxy(ui.waving.play, {
    apply: (play, on, told) => ((window.played = told[0]), Reflect.apply(play, on, told)),
  })) && true`);
  await tap("ui.waving.node");
  await soon("window.played").toBe("wave");
  await soon("ui.waving.playing").toBe("idle");
});

test("ten thousand things scroll past in a handful of cells", async () => {
  const { ask, soon } = shown;
  const { mouse } = shown.page;
  const cells = "ui.items.viewController.cells.length";
  // The wheel turns what lies under the mouse, so the mouse goes over the list first.
  await mouse.move(360, 800);
  await mouse.wheel(0, 500);
  await soon("ui.items.offset").toBeGreaterThan(400);
  // Counted after a first scroll, to compare cells in motion with cells in motion.
  const few = await ask<number>(cells);
  expect(few).toBeLessThan(50);
  for (let i = 0; i < 20; i++) await mouse.wheel(0, 3000);
  // A high number in the first cell shows that cells are used again further down.
  await soon("ui.items.cells[0].at").toBeGreaterThan(500);
  expect(await ask(cells)).toBe(few);
});

test("a hint beside a cell, a dialog over all, a tip after it, and a sound", async () => {
  const { page, errors, tap, soon } = shown;
  // While the layer has no child, the chain stops at `?.` and counts as 0.
  const hints = 'views.layers.GlobalHintLayer.kids[0]?.getChildByPath("/panels").kids.length ?? 0';
  await tap("ui.items.cells[7].ui.item.node");
  await soon(hints).toBe(1);
  await tap("ui.title.node");
  await soon(hints).toBe(0);

  await tap("ui.rename.node");
  // While something locks the views this gives a number, which is never the name, so the question
  // is asked again until the lock is gone.
  await soon("views.lockedBy.length || views.getCurDialogName()").toBe("ShowcaseDialog");
  await tap("views.getCurDialog().ui.ok.node");
  await soon("views.getCurDialogName()").toBe("");
  await soon("views.layers.TipLayer.kids.some((tip) => tip.visible)").toBe(true);

  // Listens before the tap, else the request could be over already.
  const sound = page.waitForRequest(/bundles\/res\/reward-/);
  await tap("ui.ring.node");
  await sound;
  expect(errors).toEqual([]);
});
