// For tests: the whole game without drawing and server. Every prefab and table comes from its source, time passes on demand.
import "#engine/kinds";
import "./features";
import { fillTab, type TableData } from "#content/tab";
import { setJson } from "#engine/assets";
import type { Component } from "#engine/Component";
import { prefabPath } from "#engine/data";
import { runFrame } from "#engine/frames";
import { touchEnd, touchStart } from "#engine/input";
import { layout } from "#engine/layout";
import { onLog } from "#engine/log";
import { alive, type Node } from "#engine/Node";
import { platform, setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { screen } from "#engine/screen";
import type { AnyView } from "#main/BaseView";
import { ModelManager } from "#main/ModelManager";
import { createManagers, runManagers } from "#main/managers";
import { openAny } from "#main/openAny";
import type { View, Views } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";

import { ViewManager } from "#main/ViewManager";

const sources = <T>(files: Record<string, unknown>) => Object.entries(files as Record<string, T>);
const nameOf = (file: string) => /(\w+)(\.prefab)?\.ts$/.exec(file)![1]!;

const groups = new Map<string, string>();
for (const [file, p] of sources<{ group: string; d: object }>(
  import.meta.glob("./**/*.prefab.ts", { eager: true, import: "default" }),
)) {
  groups.set(nameOf(file), p.group);
  setJson(prefabPath(p.group, nameOf(file)), JSON.parse(JSON.stringify(p.d)));
}
const samples: Record<string, unknown> = Object.assign(
  {},
  ...Object.values(import.meta.glob("./**/samples.ts", { eager: true, import: "default" })),
);
fillTab(
  Object.fromEntries(
    sources<TableData>(import.meta.glob("../content/tables/*/*.ts", { eager: true, import: "default" })).map(
      ([f, t]) => [nameOf(f), structuredClone(t)],
    ),
  ),
);

setPlatform(testPlatform());
createManagers();
runManagers();
/** Screens pop in within this time, in ms. */
const OPENING = 600;
/** Awnings, shadows and the like may reach a little beyond the edge. */
const SLACK = 12;
const canvas = () => ViewManager.Instance().canvas;

/** Errors logged so far. That there are no pictures is none: no bundle is loaded here. */
export const errors: string[] = [];
onLog((level, text) => level === "error" && !text.startsWith("no such picture") && errors.push(text));

/** Lets time pass, frame by frame. */
export function wait(ms: number): void {
  const step = 1000 / 60;
  for (let t = 0; t < ms; t += step) {
    testPlatform().pass(step);
    runFrame(canvas(), step / 1000);
  }
}

/** Opens a registered screen by its name, with its sample data when none is given, and waits until it stands. */
export async function openScreen<K extends keyof Views>(name: K, data: unknown = samples[name]): Promise<View<K>> {
  let view: AnyView | undefined;
  openAny(groups.get(name) ?? "", name, data, (v) => {
    view = v;
  });
  for (let i = 0; i < 50 && !view; i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  if (!view) throw new Error(`${name} did not open`);
  wait(OPENING);
  return view as unknown as View<K>;
}

/** A finger on the middle of a node; fails when something else lies over it. */
export function tap(on: Component | Node): void {
  layout();
  const node = "node" in on ? on.node : on;
  const { x, y } = node.toWorld((0.5 - node.anchorX) * node.w, (0.5 - node.anchorY) * node.h);
  touchStart(canvas(), 1, x, y, platform.now());
  touchEnd(1, x, y);
  wait(20);
}

/** What must be as before when a screen has gone. */
export const leftovers = () => ({
  nodes: alive.nodes,
  listeners: ModelManager.listening(),
  calls: ScheduleManager.Instance().waiting,
  locks: ViewManager.Instance().lockedBy,
  views: ViewManager.Instance().views.length,
});

/** Visible things that the layout puts outside the screen (effects may fly there), and texts wider than what holds them. */
export function misplaced(root: Node, found: string[] = [], path = "", clipped = false): string[] {
  for (const n of root.kids) {
    if (!n.shown) continue;
    const at = `${path}/${n.name}`;
    const text = (n.comp as { text?: unknown } | undefined)?.text;
    const { x, y } = n.toWorld((0.5 - n.anchorX) * n.w, (0.5 - n.anchorY) * n.h);
    const beyond = Math.abs(x) + n.w / 2 > screen.w / 2 + SLACK || Math.abs(y) + n.h / 2 > screen.h / 2 + SLACK;
    if (beyond && !clipped && n.comp && n.place) found.push(`${at} lies outside the screen`);
    else if (typeof text === "string" && text && root.w && n.w > root.w + 1)
      found.push(`${at} "${text}" is wider than what holds it`);
    misplaced(n, found, at, clipped || !!n.comp?.clips);
  }
  return found;
}
