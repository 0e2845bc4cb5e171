/*
 * Checks where a dialog of kind "ask" and its host stand for low, high and very high content.
 * `stand` builds the dialog, lays it out and returns the measures, which the test then compares
 * across three heights. The screen's height is fixed at 1366, since the limits in the test hold
 * for that height only.
 */
import { afterEach, expect, test } from "vitest";
import { build } from "#engine/build";
import { layout } from "#engine/layout";
import { Node } from "#engine/Node";
import { holder } from "#engine/prefab";
import { screen } from "#engine/screen";
import "#testing";
import { dialog } from "./pieces";

const root = new Node("screen");
afterEach(() => root.deleteAllChildren());

/** What is free above the host's hat and below the dialog, and how far he has sunk, with content of this height. */
function stand(high: number) {
  screen.h = 1366;
  root.setSize(screen.w, screen.h);
  const { d } = dialog("showcase", "", { _inside: holder({ w: 10, h: high }) }, "ask");
  const panel = root.add(build(d, {})).getChildByName("_panel")!;
  layout();
  const host = panel.getChildByName("_host")!;
  const sunk = host.laidY - host.y;
  return {
    sunk,
    above: screen.h / 2 - (panel.y + panel.h / 2 + Math.max(226 - sunk, 0)),
    below: screen.h / 2 + panel.y - panel.h / 2,
    panel: panel.h,
  };
}

test("a host takes no room: he stands above his dialog, sinks where that is high, and stays down where nothing is free", () => {
  const [small, high, full] = [stand(200), stand(960), stand(1110)];
  // 960 - 200 = 760 and 1110 - 200 = 910: the panel grows by just what its content grows.
  expect([high.panel - small.panel, full.panel - small.panel]).toEqual([760, 910]);
  expect(small.sunk).toBe(0);
  expect(small.above).toBeCloseTo(small.below);
  expect(high.sunk).toBeGreaterThan(0);
  expect(high.sunk).toBeLessThanOrEqual(56);
  expect(high.above).toBeGreaterThan(0);
  expect(high.below).toBeGreaterThanOrEqual(48);
  // Beyond 226 `Math.max` in `stand` yields 0, so `above` is measured from the panel's own edge,
  // and equal gaps mean that the panel stands in the middle.
  expect(full.sunk).toBeGreaterThan(226);
  expect(full.above).toBeCloseTo(full.below);
});
