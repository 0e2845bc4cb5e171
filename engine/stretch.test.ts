/*
 * Builds a box around a label pinned 20 units from each edge and checks that the box widens for
 * the label's text.
 */
import { expect, test } from "vitest";
import { build } from "./build";
import type { Component } from "./Component";
import "./kinds";
import { layout } from "./layout";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import type { Label } from "./text";

test("a holder grows with a text that stretches to its edges", () => {
  setPlatform(testPlatform());
  const screen = new Node();
  screen.setSize(720, 1560);
  const ui: Record<string, Component> = {};
  const text = { t: "label", n: "text", left: 20, right: 20, top: 20, bottom: 20 };
  const holder = screen.add(build({ t: "box", k: [text] }, ui));
  // This runs while the text is empty, so the second layout starts from sizes made for no text.
  layout();
  (ui.text as Label).text = "打赢这一关就开门";
  layout();
  expect((ui.text as Label).lines).toHaveLength(1);
  expect(holder.w).toBeGreaterThan(200);
});
