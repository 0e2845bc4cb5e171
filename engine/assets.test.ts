/*
 * Checks how bundles, picture pages and files are loaded, shared and let go, against a test
 * platform whose loaders are mocked. Two clocks are at work: vitest's fake timers drive the
 * retries and pending promises, while platform.pass moves the time by which pages grow old.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { addBundle, isPictureLoaded, loadBundle, loadedFile, loadFile, loadPictures, placeOf, release } from "./assets";
import { dropOldPages, Missing } from "./pages";
import { pictureInfo } from "./pictures";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";

const platform = testPlatform();
setPlatform(platform);
/**
 * Page 0 has its picture's place written here; those of the hero atlas on page 1 come from the
 * list b.json. ow and oh are the size that pictureInfo reports, not w and h.
 */
const index = {
  scales: [2, 2],
  pages: ["a.png", "b.png"],
  pictures: {
    "ui/box": { p: 0, x: 0, y: 0, w: 10, h: 10, ow: 16, oh: 12, ox: 1, oy: 1 },
  },
  atlases: { hero: [1] },
  lists: { 1: "b.json" },
  files: { rows: { type: "json" as const, file: "rows.json" } },
};
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test("a bundle is tried until it comes; one that does not exist fails at once", async () => {
  const load = vi
    .spyOn(platform, "loadText")
    .mockRejectedValueOnce(new Error("offline"))
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue(JSON.stringify(index));
  const done = vi.fn();
  void loadBundle("res").then(done);
  void loadBundle("res").then(done);
  await vi.advanceTimersByTimeAsync(900);
  expect(done).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(200);
  expect(done).toHaveBeenCalledTimes(2);
  // Two failures and a success, shared by both callers; separate loads would have made four calls.
  expect(load).toHaveBeenCalledTimes(3);
  expect(pictureInfo("ui/box")).toEqual({ w: 16, h: 12 });

  load.mockRejectedValue(new Missing("bundles/no"));
  // No timer is advanced here, so a retry that waited would never let this finish.
  await expect(loadBundle("no")).rejects.toThrow("there is no bundles/no");
});

test("pages are loaded once, stay while somebody shows them, and go when they were not seen for long", async () => {
  addBundle("", index);
  const spot = { x: 8, y: 0, w: 8, h: 8 };
  const list = vi.spyOn(platform, "loadText").mockResolvedValue(JSON.stringify({ "hero/1": spot, "hero/2": spot }));
  const load = vi.spyOn(platform, "loadImage");
  await Promise.all([loadPictures(["hero"]), loadPictures(["hero/2"])]);
  // The whole atlas and one picture of it lie on the same page, hence one image.
  expect(load).toHaveBeenCalledTimes(1);
  expect(["hero", "hero/1", "ui/box"].map(isPictureLoaded)).toEqual([true, true, false]);
  expect(placeOf("hero/3")).toBeUndefined();

  const { page, ...place } = placeOf("hero/2")!;
  expect(place).toEqual({ ...spot, scale: 2 });
  page.use(() => {});
  platform.pass(60_000);
  dropOldPages();
  release("hero");
  // Neither age nor release drops a page in use.
  expect(isPictureLoaded("hero/1")).toBe(true);
  page.leave();
  platform.pass(30_000);
  dropOldPages();
  // The time counts from leave, not from loading: 30 seconds are too few, 60 are enough.
  expect(isPictureLoaded("hero/1")).toBe(true);
  platform.pass(30_000);
  dropOldPages();
  expect(isPictureLoaded("hero/1")).toBe(false);

  const shown = vi.fn();
  // Using a dropped page brings it back and then calls back; the list of places was kept, so it
  // isn't read again.
  page.use(shown);
  await vi.advanceTimersByTimeAsync(0);
  expect(shown).toHaveBeenCalledTimes(1);
  expect(list).toHaveBeenCalledTimes(1);
});

test("files are read once; a path that no bundle lists, or of another type, fails with its name", async () => {
  addBundle("", index);
  const load = vi.spyOn(platform, "loadText").mockResolvedValue("[1]");
  expect(loadedFile("json", "rows")).toBeUndefined();
  expect(await Promise.all([loadFile("json", "rows"), loadFile("json", "rows")])).toEqual([[1], [1]]);
  expect(load).toHaveBeenCalledTimes(1);
  expect(loadedFile("json", "rows")).toEqual([1]);
  release("rows");
  // Unlike a page in use, a released file is gone at once.
  expect(loadedFile("json", "rows")).toBeUndefined();
  await expect(loadFile("json", "nothing")).rejects.toThrow('no loaded bundle has the json "nothing"');
  await expect(loadFile("sound", "rows")).rejects.toThrow('"rows" is of type json, not sound');
  // One unknown path fails the whole call, and the error names that path.
  await expect(loadPictures(["ui/box", "ui/bxo"])).rejects.toThrow('"ui/bxo"');
});
