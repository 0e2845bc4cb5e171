/*
 * Checks the data side of the program: models and their listeners, classes made by name, texts,
 * and helpers for lists. Models, views, errors and the language are shared by all tests, so
 * `beforeEach` resets the first three, and tests that set a patch or a language undo that
 * themselves. Listeners write what they hear into `calls`, which is then compared in order.
 */
import { beforeEach, expect, test } from "vitest";
import { BaseModel } from "./BaseModel";
import { ReflashMergeType } from "./BaseView";
import { clone, has, removeObject } from "./lists";
import { getModel, ModelManager } from "./ModelManager";
import { Class, mvcclass } from "./registry";
import { define, errors, pass, View, views } from "./testTools";
import { format, I18N, Lang, LangWithParam, LocalizationManager } from "./text";

const StockModel = mvcclass("StockModel")(
  class extends BaseModel {
    hooks: string[] = [];
    protected override initBaseData(): void {
      this.hooks.push("init");
    }
    protected override laterUpdate(): void {
      this.hooks.push("later");
    }
  },
);
const stock = () => getModel("StockModel" as never) as unknown as InstanceType<typeof StockModel>;
let calls: unknown[] = [];
beforeEach(() => {
  ModelManager.reset();
  views.returnLogin();
  calls = [];
  // Emptied in place, because an imported array can't be reassigned.
  errors.length = 0;
});

test("a change merges values, lists and one level of records, and keeps the rest", () => {
  const model = stock();
  expect([ModelManager.hasModel("StockModel"), model === stock(), model._baseData]).toEqual([true, true, {}]);
  // `left` is frozen: writing `c` into it would throw, so the merge has to put a new record in its
  // place.
  model.setBaseData({
    gold: 1,
    shelf: { tea: 3, cups: { red: 1 } },
    days: [1, 2],
    note: null,
    left: Object.freeze({}),
  });
  model.baseUpdate({
    gold: 2,
    shelf: { cups: { blue: 2 }, milk: 1 },
    days: [3],
    note: { a: 1 },
    fresh: { b: 2 },
    left: { c: 3 },
  });
  // `shelf` keeps `tea` and gains `milk`, but `cups` lies one level deeper and is replaced whole,
  // so `red` is gone. Lists are replaced too: `days` is [3], not [1, 2, 3].
  expect(model._baseData).toEqual({
    gold: 2,
    shelf: { tea: 3, cups: { blue: 2 }, milk: 1 },
    days: [3],
    note: { a: 1 },
    fresh: { b: 2 },
    // What a message left out is one frozen record for everybody.
    left: { c: 3 },
  });
  // `setBaseData` and `baseUpdate` together run `laterUpdate` once.
  expect(model.hooks).toEqual(["init", "later"]);
});

test("plain listeners hear at once and in order, one an owner; one that fails stops nobody", () => {
  const [a, b, c] = [{}, {}, {}];
  const listen = (owner: object, f: (tag: unknown) => void) => ModelManager.registerListener("StockModel", owner, f);
  listen(a, () => calls.push("replaced"));
  listen(b, () => JSON.parse("no"));
  listen(c, (tag) => calls.push(["c", tag]));
  // Replaces the first listener of `a` but keeps its place, so `a` is still heard before `c`.
  listen(a, (tag) => calls.push(["a", tag]));
  stock().reflashData("sold");
  ModelManager.unregisterListener("StockModel", a);
  stock().reflashData();
  expect(calls).toEqual([
    ["a", "sold"],
    ["c", "sold"],
    ["c", undefined],
  ]);
  // One error for each of the two rounds, both from `b`, whose JSON doesn't parse.
  expect(errors.length).toBe(2);
});

// The changes are sold, bought, sold. `All` gives one call without a tag, `Part` one for each
// different tag, `Dont` all three.
test.each([
  [ReflashMergeType.All, [[]]],
  [ReflashMergeType.Part, [["sold"], ["bought"]]],
  [ReflashMergeType.Dont, [["sold"], ["bought"], ["sold"]]],
])("a covered screen hears of changes when it is on top again (merged as %i)", (type, expected) => {
  define(
    "Counter",
    class extends View {
      override reflashType = type;
      override oninit(): void {
        this.registerListenerInView("StockModel" as never, this, (...heard: unknown[]) =>
          calls.push(heard.filter((tag) => tag !== undefined)),
        );
      }
    },
  );
  define("Other", View);
  views.ShowView("test", "Counter");
  views.ShowView("test", "Other");
  for (const tag of ["sold", "bought", "sold"]) stock().reflashData(tag);
  // Frames have to run here: `OnUpdate` delivers changes to the top screen alone, so `Counter`
  // must still have heard nothing.
  pass(50);
  expect(calls).toEqual([]);
  views.CloseView();
  pass(50);
  expect(calls).toEqual(expected);
  views.CloseView();
  // Closing a screen also takes its listeners away.
  expect(ModelManager.listening()).toEqual([]);
});

test("classes are made by their name; the last of a name counts; patches change what is made", () => {
  expect([Class.New("Nobody"), errors.length]).toEqual([undefined, 1]);
  class First {}
  class Last {
    price = 1;
  }
  mvcclass("Thing")(First);
  mvcclass("Thing")(Last);
  Class.patch = (name, made) => Object.assign(made, { patched: name });
  expect(Class.New("Thing")).toEqual({ price: 1, className: "Thing", patched: "Thing" });
  // The patch applies to whatever is made by name, so leaving it set would reach later tests.
  Class.patch = undefined;
});

test("texts fall back to themselves, and every placeholder is filled", () => {
  LocalizationManager.use("English", { HELLO: "Hi {0}, {1} of {1}, {0}", 你好: "Hello", $: "{0}" });
  expect([Lang("HELLO"), Lang("NO_KEY"), I18N("你好"), I18N("没有")]).toEqual([
    "Hi {0}, {1} of {1}, {0}",
    "NO_KEY",
    "Hello",
    "没有",
  ]);
  // A player may call themselves anything.
  expect([I18N("constructor"), LangWithParam("$", ["$&"])]).toEqual(["constructor", "$&"]);
  // Only the first of each placeholder is filled here, whereas `format` below fills every one.
  expect(LangWithParam("HELLO", ["you", 3])).toBe("Hi you, 3 of {1}, {0}");
  // A value that looks like a placeholder stays as it is: the 3 goes to the text's own {1}, not to
  // the one just put in.
  expect(LangWithParam("HELLO", ["{1}", 3])).toBe("Hi {1}, 3 of {1}, {0}");
  // 0 counts as a value, and {2}, which has no argument, stays.
  expect(format("{1}{0}{1}{2}", "a", 0)).toBe("0a0{2}");
  expect(LocalizationManager.CurrentLanguage).toBe("English");
  LocalizationManager.use("Chinese", {});
});

test("small helpers for lists and records", () => {
  const row = { ids: [1, { deep: "a" }], none: null };
  const copy = clone(row);
  expect([copy, copy.ids[1] === row.ids[1]]).toEqual([row, false]);
  // Numbers and their string forms count as equal, in both directions.
  expect([has([1, "2"], "1"), has([1, "2"], 2), has([1], 3)]).toEqual([true, true, false]);
  const list = ["a", "b", "a"];
  // Takes out the first match only, in the list itself, and tells whether there was one.
  expect([removeObject(list, "a"), removeObject(list, "z"), list]).toEqual([true, false, ["b", "a"]]);
});
