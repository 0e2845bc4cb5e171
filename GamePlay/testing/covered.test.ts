/*
 * Puts a picture and a tappable box on a fresh screen and counts what covered() reports. The cases
 * walk its rules in turn: overlap, draw order, z before order, and opacity under 200.
 */
import { afterEach, expect, test } from "vitest";
import type { Place } from "#engine/data";
import { layout } from "#engine/layout";
import { box, sprite } from "#engine/prefab";
import { root, show } from "#engine/testTools";
import { covered } from "./covered";

// covered() walks everything under root, so a box kept from an earlier case would be counted
// again.
afterEach(() => root.deleteAllChildren());

const cat = (o: Place) => sprite("tex/ui/player/parcel", { w: 100, h: 90, ...o });
const app = box({ w: 120, h: 120 }, {});
test.each([
  ["over a button", { app, cat: cat({ x: 5 }) }, 1],
  ["beside it", { app, cat: cat({ x: 90 }) }, 0],
  ["behind it", { cat: cat({}), app }, 0],
  ["over it by its order", { cat: cat({ z: 1 }), app }, 1],
  ["almost transparent", { app, cat: cat({ opacity: 90 }) }, 0],
])("a picture %s", (_, kids, found) => {
  // With x 5 the cat hides 100 × 90 of 120 × 120, which is 0.625 and just over the limit of 0.6;
  // with x 90 it hides 20 × 90, or 0.125.
  const ui = show(box({ w: 600, h: 600 }, kids));
  ui.app.onTap(() => {});
  layout();
  expect(covered(root)).toHaveLength(found);
});
