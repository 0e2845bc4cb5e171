/*
 * Lets three kinds of players live through one day and compares how far they get and what they
 * leave undone.
 */
import { expect, test } from "vitest";
import { growthMatters } from "#content/tables/stages/stage";
import { longTasks } from "./playing/judge";
import { kinds, live } from "./playing/live";

test("on the first day who never spends comes to the boss, who taps what glows goes far, always has a task and leaves no red dot on", {
  timeout: 180_000,
}, () => {
  const [idle, glows, well] = kinds.map((kind) => live(kind, 1));
  // Whoever stays idle must be stuck less than 3 stages past growthMatters, while both others must
  // get more than 5 past it.
  expect(idle!.stage).toBeLessThan(growthMatters + 3);
  expect(Math.min(glows!.stage, well!.stage)).toBeGreaterThan(growthMatters + 5);
  const doors = Object.keys(glows!.lit).join(", ");
  expect(
    glows!.lit,
    `nobody takes what glows at ${doors}: write tools/life/<feature>.ts, like mail.ts beside it`,
  ).toEqual({});
  expect([glows!, well!].flatMap(longTasks)).toEqual([]);
});
