/*
 * Checks how `awakenedLevel` raises a skill's level and colours it, by awakening and step within
 * it.
 */
import "#testing";
import { expect, test } from "vitest";
import { awakenedLevel } from "./skillLevel";

const [blue, purple, red] = ["#44b9ea", "#f83cff", "#ff2727"];
// At awakening 18 the step alone changes the colour, blue at 4 and purple at 5, while the level is
// 5 both times.
test.each([
  ["early awakenings add nothing", 4, 6, 5, { level: 4 }],
  ["later ones do, in the colour of the stage before", 4, 18, 4, { level: 5, levelColor: blue }],
  ["until their own is complete", 4, 18, 5, { level: 5, levelColor: purple }],
  ["the last adds twice", 4, 30, 5, { level: 6, levelColor: red }],
  ["a level that is not shown stays so", 0, 30, 5, { level: 0 }],
])("%s: level %i, awakening %i, step %i", (_, level, HeroAwakenId, HeroAwakenProgress, shown) => {
  expect(awakenedLevel(level, { id: 101, HeroAwakenId, HeroAwakenProgress })).toEqual(shown);
});
