/*
 * Runs `itemLook` on one item after another and compares only the keys that each row names, so a
 * look may hold more than is checked. The rows cover shortened counts, the special looks of
 * heroes, skins, fragments and titles, the order in which badges win over each other, and items
 * that no table knows.
 */
import { FEAST, GOLD, RAINBOW_KEY } from "#content/items";
import { LocalizationManager } from "#main/text";
import "#testing";
import { expect, test } from "vitest";
import { S_itemShowType } from "#shared/ConstUtils";
import type { IconData } from "./IconData";
import { itemLook } from "./itemLook";

// The first two rows mark the border of shortening: 10,000 is still written in full, 10,001
// becomes "1万".
test.each<[string, IconData, object]>([
  ["counts are shortened above ten thousand", { itemId: GOLD, count: 10_000 }, { count: "10000" }],
  ["", { itemId: GOLD, count: 10_001 }, { count: "1万" }],
  ["or stay whole", { itemId: GOLD, count: 123_456, notCutCount: true }, { count: "123456" }],
  [
    "heroes show a face, a level and stars",
    { itemId: 101, level: 12, count: 7 },
    { fills: true, level: 12, stars: 7, count: "" },
  ],
  ["a skin's face wins", { itemId: 101, skinId: 115002 }, { icon: "tex/ui/heroIcon/goldenCook" }],
  ["composing goes before starring up", { itemId: 101, isChips: true, showUpStar: true }, { badge: "可合成" }],
  ["fragments bear their mark", { itemId: 103101, count: 3 }, { icon: "tex/ui/heroIcon/courier", badge: "碎片" }],
  ["titles stand from corner to corner", { itemId: 190001 }, { icon: "tex/ui/show/title1", slanted: true }],
  ["hours of work", { itemId: FEAST }, { badge: "2h" }],
  ["the reason of a bonus wins", { itemId: 103101, showType: S_itemShowType.ActAdd }, { badge: "丰产加成" }],
  ["luck multiplies", { itemId: GOLD, showType: S_itemShowType.MidasTouch, ext: { id: 2 } }, { badge: "1.5倍" }],
  ["rare things shine", { itemId: RAINBOW_KEY }, { rare: ["halo", "rays", "glints"] }],
  ["rare heroes only where they are shown off", { itemId: 109 }, { rare: undefined }],
  ["", { itemId: 109, isShowHero: true }, { rare: ["halo", "", "glints"] }],
  [
    "what is unknown is a question mark",
    { itemId: 99_999_999, count: 2 },
    { icon: "tex/ui/icon/question", count: "2" },
  ],
])("%s: %o", (_, data, look) => {
  // The badges expected above are Chinese words, so the language is set before each look is made,
  // whatever was in use before.
  LocalizationManager.use("Chinese", {});
  expect(itemLook(data)).toMatchObject(look);
});
