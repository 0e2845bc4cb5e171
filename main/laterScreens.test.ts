/*
 * Registers one screen at the start and leaves two to a loader that fails once, then follows what
 * opening them does to the input lock, the failure hook and the screens' own events.
 */
import { expect, test, vi } from "vitest";
import { addBundle } from "#engine/assets";
import { testPlatform } from "#engine/platform/none";
import { comesLater } from "./laterScreens";
import { Class, register } from "./registry";
import { Dialog, news, View, views } from "./testTools";
import { viewHooks } from "./viewHooks";

test("a screen whose code is still to come counts as there, and opens when it has come", async () => {
  const prefab = { t: "box", w: "fill", h: "fill" } as const;
  addBundle("", {
    pages: [],
    pictures: {},
    atlases: {},
    files: { later: { type: "prefabs", file: "later.json" } },
    json: { laterScreens: ["Street", "Sign"] },
    prefabs: { trees: { "ui/test/Home": { part: 0 } }, parts: [prefab] },
  });
  const trees = { "ui/test/Street": { part: 0 }, "ui/test/Sign": { part: 0 } };
  vi.spyOn(testPlatform(), "loadText").mockResolvedValue(JSON.stringify({ trees, parts: [prefab] }));
  const load = vi.fn(async () => register({ Street: View, Sign: Dialog }));
  // Goes before the working implementation, for the first call only.
  load.mockRejectedValueOnce(new Error("no network"));
  comesLater(load);
  register({ Home: View });
  views.ShowView("test", "Home");
  news();

  // The misspelt name is in neither the registry nor the list, so it stays unknown.
  expect(["Street", "Sign", "Sing"].map(Class.has)).toEqual([true, true, false]);
  const failed = vi.spyOn(viewHooks, "codeFailed");
  views.ShowView("test", "Street");
  expect(views.lockedBy.length).toBe(1);
  await vi.waitFor(() => expect(views.lockedBy).toEqual([]));
  // The failure is reported once, gives the lock back and leaves Home as it was.
  expect([failed.mock.calls.length, news()]).toEqual([1, []]);

  views.ShowView("test", "Street");
  views.ShowDialog("test", "Sign");
  await vi.waitFor(() => expect(news()).toEqual(["Home onHide", "Street oninit", "Sign oninit"]));
  // One call failed; the retry serves both the view and the dialog.
  expect(load).toHaveBeenCalledTimes(2);
});
