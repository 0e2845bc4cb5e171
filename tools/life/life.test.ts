import { expect, test } from "vitest";
import { growthMatters } from "#content/tables/stages/stage";
import { kinds, live } from "./playing/live";

test("on the first day who never spends comes to the boss, and who taps what glows goes far", {
  timeout: 180_000,
}, () => {
  const [idle, glows, well] = kinds.map((kind) => live(kind, 1).stage);
  expect(idle).toBeLessThan(growthMatters + 3);
  expect(Math.min(glows!, well!)).toBeGreaterThan(growthMatters + 5);
});
