/*
 * Checks `fittingTab` against a table: the tab that shows, whether the hero is new, what the hero
 * has reached, and the tab expected.
 */
import { expect, test } from "vitest";
import { fittingTab, type Reached } from "./fittingTab";

/**
 * The same numbers as in `detailTabs`, to be changed together; a shown tab of 0 means none yet.
 */
const [DETAILS, STARS, AWAKENING, GEAR, SKINS] = [1, 2, 3, 4, 5];
/**
 * Each row lays its differences over this, so `{}` means a hero with nothing beyond the basics.
 */
const plain: Reached = { hang: 0, seated: false, skins: false, canStarUp: false, canAwaken: false };

test.each<[string, number, boolean, Partial<Reached>, number]>([
  ["opens with the details", 0, true, {}, DETAILS],
  ["or with a star that can be had", 0, true, { canStarUp: true }, STARS],
  ["at the last star with what comes after", DETAILS, true, { hang: 1 }, STARS],
  ["who is awake has no stars any more", STARS, false, { hang: 2 }, AWAKENING],
  ["details stay while a step could be taken", DETAILS, false, { hang: 2, canAwaken: true }, DETAILS],
  ["the next hero isn't awake", AWAKENING, true, {}, DETAILS],
  ["the next hero wears no gear", GEAR, true, {}, DETAILS],
  ["the next hero has nothing to wear", SKINS, true, {}, DETAILS],
  ["the next hero has", SKINS, true, { skins: true, canStarUp: true }, SKINS],
])("a hero's page: %s", (_, shown, isNew, reached, expected) => {
  expect(fittingTab(shown, isNew, { ...plain, ...reached })).toBe(expected);
});
