/*
 * Runs a `MainViewRedDot` over three notices with mocked detectors and counts how often each
 * detector is asked.
 */
import { expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import "#testing";
import { MainViewRedDot } from "./MainViewRedDot";
import { redDotNotices, watchRedDot } from "./notices";

test("a dot is asked for again once a frame at most, and only when something it depends on has changed", () => {
  const items = vi.fn(() => 3);
  const afk = vi.fn(() => false);
  let isNew = true;
  watchRedDot({ icon: "a", changeModels: ["ItemModel", "HeroesModel"], detectFuc: items });
  watchRedDot({ icon: "b", changeModels: ["AfkModel"], detectFuc: afk });
  watchRedDot({ icon: "c", changeModels: ["ItemModel"], detectFuc: () => true, isShowNew: () => isNew });
  const shown = new Map<string, unknown>();
  const dots = new MainViewRedDot((icon, state) => shown.set(icon, state));
  // Sized by the number of registered notices, so that each of the three gets its turn.
  for (let i = 0; i < redDotNotices().length; i++) dots.checkRedDot();
  expect([shown.get("a"), shown.get("b"), items.mock.calls.length, afk.mock.calls.length]).toEqual([3, false, 1, 1]);
  expect(shown.get("c")).toBe("new");

  isNew = false;
  items.mockReturnValue(0);
  // Three changes touch both models of "a", one of them twice, yet `items` goes from 1 call to
  // just 2, while `afk` stays at 1.
  for (const model of ["ItemModel", "HeroesModel", "ItemModel"] as const) getModel(model).reflashData();
  for (let i = 0; i < redDotNotices().length; i++) dots.checkRedDot();
  expect([shown.get("a"), items.mock.calls.length, afk.mock.calls.length]).toEqual([0, 2, 1]);
  expect(shown.get("c")).toBe(true);
  dots.destroy();
  // "b" depends on this model, so it is the `destroy` above that keeps `afk` at one call.
  getModel("AfkModel").reflashData();
  dots.checkRedDot();
  expect(afk).toHaveBeenCalledOnce();
});
