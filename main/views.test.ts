/*
 * Opens, covers and closes small screens of the group "test" through the one view manager and
 * compares what they report. The screens write their calls into `heard`, `news` hands these over
 * and empties the list, and `drawn` tells which views are visible. What happens at once is checked
 * before `pass`, and what waits for a frame, such as `onTop` after a close, behind it. Each test
 * begins with "Home" open and nothing heard.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { addBundle } from "#engine/assets";
import { touchEnd, touchStart } from "#engine/input";
import { testPlatform } from "#engine/platform/none";
import { screen } from "#engine/screen";
import type { AnyView } from "./BaseView";
import { renewScreens } from "./hot";
import { Dialog, define, errors, heard, Layer, news, pass, View, views } from "./testTools";

/** Loads until a test lets it go on. */
const loading: (() => void)[] = [];
define("Home", View);
define("Shop", View);
define("Ask", Dialog);
define("Sure", Dialog);
define("Part", Layer);
define(
  "Slow",
  class extends View {
    override PreloadRes(done: () => void): void {
      loading.push(done);
    }
  },
);

const open = (name: string, inData?: unknown) =>
  views.ShowView("test", name, inData, undefined, () => heard.push(`${name} closed`));
const ask = (name = "Ask") => views.ShowDialog("test", name, {}, undefined, () => heard.push(`${name} closed`));
const drawn = () => views.views.filter((v) => v.rootNode.visible && v.node).map((v) => v.className);

beforeEach(() => {
  // Ending the old screens writes to `heard` as well, so the lists are emptied after this and not
  // before.
  views.returnLogin();
  loading.length = errors.length = 0;
  open("Home");
  news();
});

test("a view covers the one below and gives it back", () => {
  open("Shop");
  expect([news(), drawn()]).toEqual([["Home onHide", "Shop oninit"], ["Shop"]]);
  views.CloseView();
  // The opener hears last, when the view below is already back; `onTop` still waits for a frame.
  expect([news(), drawn()]).toEqual([["Shop ended", "Home onReshow", "Shop closed"], ["Home"]]);
  pass(20);
  expect(news()).toEqual(["Home onTop"]);
});

test("a screen shows when its pictures are there, at the latest after half a second; until then the last one stays", async () => {
  const slow = (p: number) => ({ p, x: 0, y: 0, w: 10, h: 10 });
  const pages = ["tea.png", "cup.png", "milk.png"];
  addBundle("", { pages, pictures: { tea: slow(0), cup: slow(1), milk: slow(2) }, atlases: {}, files: {} });
  const arrive: (() => void)[] = [];
  vi.spyOn(testPlatform(), "loadImage").mockImplementation(
    () => new Promise((done) => arrive.push(() => done({ width: 1, height: 1 }))),
  );
  // Asks for opacity too, because a screen that waits for its pictures stands at opacity 0.
  const seen = () => views.views.filter((v) => v.rootNode.visible && v.rootNode.opacity).map((v) => v.className);
  const shows = (Made: typeof View | typeof Dialog, pic: string) => define("Menu", Made, { k: [{ t: "sprite", pic }] });
  shows(View, "tea");
  open("Menu");
  // "Home" has had its `onHide` and is still in sight: the call comes when the next screen begins,
  // not when it shows.
  expect([news(), seen(), views.lockedBy.length]).toEqual([["Home onHide", "Menu oninit"], ["Home"], 1]);
  arrive[0]!();
  // What hangs on the picture's promise runs later than the call above; a turn of the real timer
  // lets it finish.
  await new Promise((done) => setTimeout(done));
  expect([seen(), views.lockedBy]).toEqual([["Menu"], []]);
  shows(View, "cup");
  open("Menu");
  pass(450);
  // This "Menu" is the older one; the new one of the same name still waits at opacity 0. After
  // about 550 ms, past the half second, it shows although its picture has not come.
  expect(seen()).toEqual(["Menu"]);
  expect(views.getCurView()!.rootNode.opacity).toBe(0);
  pass(100);
  expect([views.getCurView()!.rootNode.opacity, seen(), views.lockedBy]).toEqual([255, ["Menu"], []]);
  shows(Dialog, "milk");
  ask("Menu");
  const dialog = views.getCurDialog()!;
  expect([dialog.rootNode.opacity, dialog.node.scale]).toEqual([0, 1]);
  // The picture never arrives here, so closing the dialog has to release the lock.
  dialog.close();
  expect(views.lockedBy).toEqual([]);
  vi.restoreAllMocks();
});

test("a dialog leaves its view drawn; who lies below hears only when it is on top again", () => {
  ask();
  ask("Sure");
  expect([news(), drawn(), views.getCurDialogName()]).toEqual([["Ask oninit", "Sure oninit"], ["Home"], "Sure"]);
  views.getCurView()!.dialogArr[0]!.close();
  pass(20);
  expect(news()).toEqual(["Ask ended", "Ask closed"]);
  views.getCurDialog()!.close();
  ask(); // before the view has heard of it
  pass(20);
  // "Home onTop" is missing because a new dialog covered the view before the next frame.
  expect(news()).toEqual(["Sure ended", "Sure closed", "Ask oninit"]);
});

test("the way back to an open dialog closes what lies over it, and opens none", () => {
  ask();
  ask("Sure");
  news();
  // The order in this array matters: the second call gives false because the first has just closed
  // "Sure".
  expect([views.returnToDialog("Ask"), views.returnToDialog("Sure"), views.getCurDialogName()]).toEqual([
    true,
    false,
    "Ask",
  ]);
  expect(news()).toEqual(["Sure ended", "Sure closed"]);
});

test("until a screen stands the one below stays, whatever else closes or opens meanwhile", () => {
  open("Shop");
  open("Slow");
  news();
  expect([drawn(), views.lockedBy]).toEqual([["Shop"], ["BaseView.InitUI:Slow"]]);
  views.getViewByName("Shop")!.close();
  expect(drawn()).toEqual(["Home"]);
  open("Shop");
  // "Slow" gets ready underneath the new "Shop". Its lock goes, but it must not come to the front
  // until "Shop" closes.
  loading[0]!();
  expect([drawn(), views.lockedBy]).toEqual([["Shop"], []]);
  news();
  views.CloseView();
  pass(20);
  expect([news(), drawn()]).toEqual([["Shop ended", "Slow onReshow", "Shop closed", "Slow onTop"], ["Slow"]]);
});

test("a screen closed while it loads never begins", () => {
  open("Slow");
  views.CloseView();
  loading[0]!();
  pass(20);
  // "Home" gets `onTop` without `onReshow` since it was never hidden. "Slow" reports neither
  // `oninit` nor an end, but its opener is told that it closed.
  expect([news(), drawn(), views.lockedBy]).toEqual([["Slow closed", "Home onTop"], ["Home"], []]);
});

// Each row gives a way to end the dialog and what may be heard, with no frame in between. "Ask
// closed" stands in the first row alone: closing the view tells the view's opener, not the
// dialog's.
test.each<[string, () => void, string[]]>([
  ["its own close", () => views.getCurDialog()!.close(), ["Ask ended", "Ask closed"]],
  ["closing all dialogs", () => views.getCurView()!.closeAllDialog(), ["Ask ended"]],
  ["closing its view", () => views.CloseView(), ["Ask ended", "Shop ended", "Home onReshow", "Shop closed"]],
  ["the way home", () => views.returnMain(), ["Ask ended", "Shop ended", "Home onReshow", "Home onTop {skip}"]],
  ["the way to a view", () => views.returnToViewByName("Shop"), ["Ask ended", "Shop onTop"]],
  ["leaving the game", () => views.returnLogin(), ["Ask ended", "Shop ended", "Home ended"]],
])("%s ends a dialog once, and tells its opener only when it was closed by itself", (_, end, expected) => {
  open("Shop");
  ask();
  news();
  const dialog = views.getCurDialog()!;
  end();
  // The dialog has ended by now; ending it twice more must add nothing to the news.
  dialog.close();
  dialog.destroy();
  expect(news()).toEqual(expected);
});

test("a touch beside a dialog does what its close button does; on its panel, or without a button, nothing", () => {
  const panel = { t: "box", w: 400, h: 300, k: [{ t: "box", n: "close", w: 50, h: 50, top: 0 }] };
  const touch = (x: number, y: number) => {
    touchStart(views.canvas, 1, x, y, 0);
    touchEnd(1, x, y);
    return views.getCurDialogName();
  };
  define("Paper", Dialog, { k: [panel] });
  ask("Paper");
  pass(600);
  // The first touch falls on the panel and changes nothing; the second falls beside it and closes
  // the dialog.
  expect([touch(0, 0), touch(0, 300)]).toEqual(["Paper", ""]);
  define("Must", Dialog, { k: [{ ...panel, k: [] }] });
  ask("Must");
  pass(600);
  expect(touch(0, 300)).toBe("Must");
});

test("the main screen stays when others would close", () => {
  define("MainView", View);
  open("MainView");
  news();
  views.CloseView();
  // Apart from its name this screen is made like "Shop", which the same call closes.
  expect([news(), views.getCurViewName()]).toEqual([[], "MainView"]);
});

test("what fails in one screen leaves the others and the player's touches alone", () => {
  const fail = () => {
    throw new Error("broken");
  };
  const broken = class extends View {
    override oninit = fail;
    override onHide = fail;
    override update = fail;
    override update_1s = fail;
  };
  define("Broken", broken);
  open("Broken");
  expect([errors.length, drawn(), views.lockedBy]).toEqual([1, ["Broken"], []]);
  let seconds = 0;
  views.getViewByName("Home")!.update_1s = () => void seconds++;
  pass(3000);
  expect(seconds).toBe(3);
  // Some 180 frames fail, but ten errors are logged. The space after the name keeps `update_1s`
  // out of the count.
  expect(errors.filter((e) => e.startsWith("Broken.update ")).length).toBe(10);
  open("Shop");
  expect(drawn()).toEqual(["Shop"]);
  errors.length = 0;
  open("Nowhere");
  define("Empty", View);
  // "Empty" is registered for the group "test", so opening it from another one fails; the closing
  // callback runs all the same.
  views.ShowView("elsewhere", "Empty", undefined, undefined, () => heard.push("no Empty"));
  return new Promise((done) => setTimeout(done)).then(() => {
    expect(errors.length).toBe(2);
    expect([views.getCurViewName(), views.lockedBy, heard.at(-1)]).toEqual(["Shop", [], "no Empty"]);
  });
});

test("whoever fits what it shows to another screen reads sizes that are true by then", () => {
  open("Shop");
  const shop = views.getCurView()!;
  const heights: number[] = [];
  shop.resize = () => heights.push(shop.node.h);
  const { h } = screen;
  // The loop writes each height straight into `screen.h`; the node must have taken it over before
  // `resize` reads it.
  for (screen.h of [1366, 1624]) views.OnResize();
  expect(heights).toEqual([1366, 1624]);
  screen.h = h;
});

test("a mounted layer lives with its screen: on top, resized, ended with it; one that comes too late never begins", () => {
  open("Shop");
  const shop = views.getCurView()!;
  let part: AnyView | undefined;
  views.CreatePanelLayer("test", "Part", (layer: AnyView) => {
    part = layer;
    heard.push("created");
    shop.mountLayer(layer);
    // Mounting a second time must do nothing: `oninit` comes once, from the first mounting, and so
    // after "created".
    shop.mountLayer(layer);
  });
  expect(news().slice(-2)).toEqual(["created", "Part oninit"]);
  part!.resize = () => heard.push("resized");
  expect(part!.getonTopF()).toBe(true);
  ask();
  expect(part!.getonTopF()).toBe(false);
  views.getCurDialog()!.close();
  news();
  pass(20);
  views.OnResize();
  shop.close();
  expect(news()).toEqual([
    "Shop onTop",
    "Part onTop",
    "resized",
    "Shop ended",
    "Part ended",
    "Home onReshow",
    "Shop closed",
  ]);
  define(
    "Late",
    class extends Layer {
      override PreloadRes(done: () => void): void {
        loading.push(done);
      }
    },
  );
  views.CreatePanelLayer("test", "Late", (layer: AnyView) => {
    part = layer;
    shop.mountLayer(layer);
  });
  // "Shop" is closed already, so the layer is closed as well, with neither `oninit` nor an end to
  // report.
  loading[0]!();
  expect([part!.className, part!._closeFlag, news()]).toEqual(["Late", true, []]);
});

test("an open screen starts again as its changed class, with its data and in its place", () => {
  open("Shop", { shelf: 3 });
  const shop = views.getCurView()!;
  open("Slow");
  loading[0]!();
  news();
  define(
    "Shop",
    class extends View {
      seen = this.inData;
      override oninit(): void {
        heard.push(`new ${JSON.stringify(this.inData)}`);
      }
    },
  );
  renewScreens((screen) => screen.className === "Shop");
  // The same object keeps index 1, between "Home" and "Slow", while it runs as the new class. It
  // lies covered, so "Slow" stays the one drawn.
  expect([news(), drawn(), views.views.indexOf(shop)]).toEqual([["Shop ended", 'new {"shelf":3}'], ["Slow"], 1]);
  // The registry outlives the test, so the plain class is put back.
  define("Shop", View);
});
