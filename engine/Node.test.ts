/*
 * Builds small trees below one root and judges nodes by what their end handlers wrote into a list,
 * by lookups, or by rounded coordinates. The root outlives the tests, so its children are deleted
 * after each one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { alive, Node } from "./Node";
import { box, label, row } from "./prefab";
import { pass, root, show } from "./testTools";
import { tween } from "./tween";

afterEach(() => root.deleteAllChildren());

test("destruction reaches everything below, runs each end once and leaves nothing behind", () => {
  const before = alive.nodes;
  const ui = show(box({ w: 100, h: 100 }, { inner: row({}, { text: label("a") }) }));
  const { node } = ui.inner;
  const ends: string[] = [];
  node.atEnd(() => ends.push("kept"));
  node.atEnd(() => ends.push("forgotten"))();
  tween(ui.text.node)
    .to(1, { x: 5 })
    .call(() => ends.push("tween"))
    .start();
  // The box takes `node` with it through `die`, so the `destroy` that follows finds it dead and
  // returns.
  node.parent!.destroy();
  node.destroy();
  pass(2);
  expect(ends).toEqual(["kept"]);
  expect([node.isDestroying(), ui.text.node.isDestroying()]).toEqual([true, true]);
  expect(alive.nodes).toBe(before);
  node.atEnd(() => ends.push("late")); // whoever comes too late is told at once
  expect(ends).toEqual(["kept", "late"]);
});

test("whoever hears of an end may forget others or fail, and what comes too late dies as well", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const node = root.add(new Node("n"));
  const kid = node.add(new Node());
  const heard: string[] = [];
  const forgetFirst = node.atEnd(() => heard.push("first"));
  // Changes the set while it is being walked; the throw is caught and logged once, so "last" still
  // gets its turn.
  node.atEnd(() => {
    forgetFirst();
    throw new Error("on purpose");
  });
  node.atEnd(() => heard.push("last"));
  node.destroy();
  expect([heard, kid.isDestroying(), logged.mock.calls.length]).toEqual([["first", "last"], true, 1]);
  expect(node.add(new Node()).isDestroying()).toBe(true);
  logged.mockRestore();
});

test("children are found by name and path, also after names changed hands", () => {
  const parent = root.add(new Node("p"));
  const a = parent.add(new Node("a"));
  const b = parent.add(new Node("b"));
  expect(parent.getChildByName("a")).toBe(a);
  // The lookup above remembered `a` under "a"; that entry no longer fits the name, so the children
  // are searched again.
  a.name = "b";
  b.name = "a";
  expect(parent.getChildByName("a")).toBe(b);
  expect(root.getChildByPath("p/b")).toBe(a);
  b.removeFromParent();
  expect(parent.getChildByName("a")).toBeUndefined();
  expect(root.getChildByPath("p/none/b")).toBeUndefined();
});

test("places go through turned and scaled parents and back", () => {
  const parent = root.add(new Node());
  parent.setPositionXY(100, 50);
  parent.angle = 90;
  parent.scale = 2;
  const kid = parent.add(new Node());
  kid.setPositionXY(10, 0);
  // 10 + 5 is 15, doubled 30, turned by 90 degrees (0, 30), moved by (100, 50) it is (100, 80).
  const world = kid.toWorld(5, 0);
  expect([world.x, world.y].map(Math.round)).toEqual([100, 80]);
  const back = kid.toLocal(world.x, world.y);
  // Sine and cosine leave tiny remainders; `+ 0` turns -0 into 0, which `toEqual` tells apart.
  expect([back.x, back.y].map((v) => Math.round(v * 1e6) / 1e6 + 0)).toEqual([5, 0]);
});
