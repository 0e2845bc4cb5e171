/*
 * Checks that showWeakGuide shows a hint once per storage key and that the bubble destroys itself
 * in time.
 */
import { expect, test } from "vitest";
import { Node } from "#engine/Node";
import { Box } from "#engine/Sprite";
import { wait } from "#testing";
import { showWeakGuide } from "./layerTip";

test("a hint is said once on a device and goes by itself", () => {
  const place = new Box(new Node("place"));
  const bubble = showWeakGuide(place, 1, "SAID_1");
  expect(bubble?.parent).toBe(place.node);
  expect(showWeakGuide(place, 1, "SAID_1")).toBeUndefined();
  wait(7000);
  expect(bubble?.isDestroying()).toBe(true);
  // The key is new, so the missing talk row stops it.
  expect(showWeakGuide(place, 99, "SAID_99")).toBeUndefined();
});
