/*
 * Feeds four window sizes to fitScreen and checks the height it leaves in the shared screen
 * object.
 */
import { expect, test } from "vitest";
import { fitScreen, screen } from "./screen";

test("the canvas fills a phone; in wide and in very tall windows it keeps the height that screens are made for", () => {
  const before = { ...screen };
  const heights = [
    [390, 844],
    [1366, 768],
    [768, 1024],
    [300, 900],
  ].map(([windowW, windowH]) => {
    const { w, h } = fitScreen(windowW!, windowH!);
    expect([w <= windowW!, h <= windowH! + 1e-6]).toEqual([true, true]);
    return screen.h;
  });
  Object.assign(screen, before);
  // 720 * 844 / 390 rounds to 1558; the others meet a limit.
  expect(heights).toEqual([1558, 1366, 1366, 1624]);
});
