// For tests: the whole game without drawing and server. Every prefab and table comes from its source, time passes on demand.
import "#engine/kinds";
import "./features";
import "./battle/debug";
import "./demo";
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
import { texts } from "#engine/text";
import type { AnyView } from "#main/BaseView";
import { ModelManager } from "#main/ModelManager";
import { openAny } from "#main/openAny";
import type { View, Views } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { ServerManager } from "#net/ServerManager";
import { sampleData } from "./sampleGame";
import { begin } from "./testing/startAnew";

export { covered } from "./testing/covered";
export { speak } from "./testing/language";
export { misplaced, unreadable } from "./testing/misplaced";

/** The group of each screen. */
const groups = new Map<string, string>();
for (const [file, p] of Object.entries(
  import.meta.glob<{ group: string; d: object }>("./**/*.prefab.ts", { eager: true, import: "default" }),
)) {
  const name = /(\w+)\.prefab\.ts$/.exec(file)![1]!;
  groups.set(name, p.group);
  setJson(prefabPath(p.group, name), JSON.parse(JSON.stringify(p.d)));
}

texts.translate = I18N;
setPlatform(testPlatform());
begin();
/** Screens pop in within this time, in ms. */
const OPENING = 600;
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

/** Lets time pass, and what comes between two frames arrive, until something is there and stands. */
export async function until(there: () => unknown): Promise<void> {
  for (let i = 0; i < 200; i++) {
    if (there()) return wait(OPENING);
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  throw new Error(`in vain: ${there}`);
}

/** The line comes back; waits until all is answered, or for something that comes of it. */
export async function reconnect(there: () => unknown = () => !ServerManager.Instance().waiting): Promise<void> {
  net.cut(false);
  await until(() => {
    ServerManager.Instance().OnUpdate();
    return there();
  });
}

/** All that can be opened. */
export const screenNames = [...groups.keys()] as (keyof Views)[];

/** Opens a registered screen by its name, with its sample data when none is given, and waits until it stands. */
export async function openScreen<K extends keyof Views>(name: K, data?: unknown): Promise<View<K>> {
  let view: AnyView | undefined;
  const given = data ?? (await sampleData(name));
  openAny(groups.get(name) ?? "", name, given, (v) => {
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
