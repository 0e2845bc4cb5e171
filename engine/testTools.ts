// For tests of the engine: a small tree without drawing, time that passes on demand, and a finger.
import { build } from "./build";
import type { Component } from "./Component";
import { runFrame } from "./frames";
import { touchEnd, touchMove, touchStart } from "./input";
import "./kinds";
import { layout } from "./layout";
import { Node } from "./Node";
import { setPlatform } from "./platform";
import { testPlatform } from "./platform/none";
import type { Spec, Ui } from "./prefab";

setPlatform(testPlatform());

export const STEP = 1 / 60;
/** Everything that a test builds stands in here. */
export const root = new Node("root");
root.setSize(720, 1560);

/** Builds a part of a prefab into the root, laid out. */
export function show<N>(part: Spec<unknown, N>): Ui<{ n?: N }> {
  const ui: Record<string, Component> = {};
  root.add(build(part.d, ui));
  layout();
  return ui as Ui<{ n?: N }>;
}

/** Lets time pass, frame by frame. */
export function pass(seconds: number): void {
  for (let t = 0; t < seconds - STEP / 2; t += STEP) {
    testPlatform().pass(STEP * 1000);
    runFrame(root, STEP);
  }
}

/** Puts a finger down, leads it by steps of one frame each, and lifts it unless it is to stay. */
export function drag(from: Node, dx: number, dy: number, { steps = 5, stay = false } = {}): void {
  layout();
  const { x, y } = from.toWorld();
  touchStart(root, 1, x, y, testPlatform().now());
  for (let i = 1; i <= steps; i++) {
    touchMove(1, x + (dx * i) / steps, y + (dy * i) / steps);
    pass(STEP);
  }
  if (!stay) touchEnd(1, x + dx, y + dy);
}
export const tap = (on: Node): void => drag(on, 0, 0, { steps: 0 });
