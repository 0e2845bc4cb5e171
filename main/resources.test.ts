/*
 * Tests loading by path, effect nodes, fetching ahead and dropped files against one small made-up
 * bundle. The tests share the engine's loaded pages, so their order counts: a picture that one has
 * loaded is still there for the next. Logged errors gather in a shared list that is emptied before
 * each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { addBundle, isPictureLoaded } from "#engine/assets";
import { testPlatform } from "#engine/platform/none";
import { PrefabLoader } from "./PrefabLoader";
import { PrefabResManager } from "./PrefabResManager";
import { downloadAhead } from "./predownload";
import { ResourceManager } from "./ResourceManager";
import { ui_pre_download } from "./registry";
import { errors, views } from "./testTools";

const place = (p: number) => ({ p, x: 0, y: 0, w: 10, h: 10 });
addBundle("shop/", {
  pages: ["a.png", "b.png", "c.png", "d.png"],
  pictures: { "tex/tea": place(0), "tex/cup": place(1), "tex/milk": place(2), "tex/sugar": place(3), nopic: place(0) },
  atlases: { "tex/all": [0, 1] },
  files: {},
  json: { "eff/steam": { t: "box", k: [{ t: "sprite", n: "cloud", pic: "tex/milk" }] } },
});
/**
 * Turns the callback into a promise of all its arguments; an Error becomes the word "error", so
 * that answers compare without its message.
 */
const load = (path: string, type: Parameters<typeof ResourceManager.LoadAssetAsync>[2]) =>
  new Promise<unknown[]>((done) =>
    ResourceManager.LoadAssetAsync(null, path, type, (...answer) =>
      done(answer.map((a) => (a instanceof Error ? "error" : a))),
    ),
  );
beforeEach(() => {
  // Emptied in place, because the test tools hold this same array.
  errors.length = 0;
});

test("assets come once they are loaded; a missing picture gets its stand-in, any other missing path an error at once", async () => {
  expect(ResourceManager.GetLoadedAssets("tex/tea/spriteFrame")).toBeUndefined();
  // The path with "/spriteFrame" and the one without name the same picture: the second request
  // finds it loaded, and its last value turns true.
  expect(await load("tex/tea/spriteFrame", "picture")).toEqual([undefined, "tex/tea", false]);
  expect(await load("tex/tea", "picture")).toEqual([undefined, "tex/tea", true]);
  expect(await load("tex/none", "picture")).toEqual([undefined, "nopic", false]);
  expect(await load("eff/none", "prefab")).toEqual(["error"]);
  // Two for the four loads above, of which two name missing paths.
  expect(errors.length).toBe(2);
  ResourceManager.UnloadAsset("tex/tea");
  expect(ResourceManager.GetLoadedAssetsFromBundle("res", "tex/tea")).toBeUndefined();
});

test("several come together, in the order of their paths", async () => {
  const steps: number[] = [];
  const answer = await new Promise((done) =>
    ResourceManager.LoadAssetsAsync(
      null,
      ["tex/cup", "tex/tea"],
      "picture",
      (n) => steps.push(n),
      (_, all) => done(all),
    ),
  );
  // The cup comes first as it did in the request, though its page is the later one; the steps
  // count up to the number of paths.
  expect([answer, steps]).toEqual([
    ["tex/cup", "tex/tea"],
    [1, 2],
  ]);
});

test("an effect's node holds it once it is there, and a dead one stays empty", () => {
  const node = views.canvas.add(new PrefabLoader("eff/steam")) as PrefabLoader;
  const made = vi.fn();
  node.LoadCallback(made);
  // Nothing is awaited before this, so the callback has to run at once for an effect whose data
  // the bundle already holds.
  expect(made).toHaveBeenCalledWith(node.kids[0]);
  expect(node.getChildByPath("/cloud")).toBeDefined();
  node.destroy();
});

test("what is marked is fetched ahead with the pictures that it names, and those that its code chooses", async () => {
  // The picture sits in the cell of a list inside a box, so it is found only if the search goes
  // down through both children and cells.
  PrefabResManager.set("ui/test/Soon", { t: "box", k: [{ t: "list", cell: { t: "sprite", pic: "tex/milk" } }] });
  ui_pre_download("test", "Soon", () => ["tex/sugar"]);
  const there = () => ["tex/milk", "tex/sugar"].map(isPictureLoaded);
  // Holds only as long as no earlier test loads c.png or d.png.
  expect(there()).toEqual([false, false]);
  await downloadAhead();
  expect(there()).toEqual([true, true]);
});

test("dropped pictures open in the viewer; anything else opens nothing", async () => {
  const show = vi.spyOn(views, "ShowView").mockReturnValue();
  const bundles = { pages: [], pictures: {}, atlases: {}, files: {} };
  vi.spyOn(testPlatform(), "loadText").mockResolvedValue(JSON.stringify(bundles));
  const file = { name: "tea.png", data: new Uint8Array(3) };
  await views.OnDrop([file, file]);
  const picture = { url: expect.stringMatching(/^blob:/), w: 2048, h: 2048 };
  // Two files dropped together open one viewer with both pictures, not two viewers.
  expect(show.mock.calls).toEqual([["fileBrowser", "FB_PictureView", { sfs: [picture, picture] }]]);
  // Only the first of the two images fails, yet the viewer's count stays at 1: one bad file keeps
  // the whole drop from opening, and one error is logged.
  vi.spyOn(testPlatform(), "loadImage").mockRejectedValueOnce(new Error("no picture"));
  await views.OnDrop([file, file]);
  expect([show.mock.calls.length, errors.length]).toEqual([1, 1]);
  vi.restoreAllMocks();
});
