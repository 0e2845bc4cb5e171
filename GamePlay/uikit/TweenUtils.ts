// Effects that many screens use. What they make removes itself; pulses and blinking run until the node's tweens stop.
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { Node } from "#engine/Node";
import { label, row, sprite, type Ui } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { PrefabLoader } from "#main/PrefabLoader";

type Point = { x: number; y: number };
const spread = (size: number): number => (Math.random() - 0.5) * size;
/** Steps of texts that rise, in seconds. */
const BEAT = 4 / 30;

const SIZE = 48;
function picture(pic: string): Node {
  const node = new Node("flyer");
  new Sprite(node, { t: "sprite", pic });
  node.setSize(SIZE, SIZE);
  return node;
}
/** `path`: a picture, or an effect below "eff/". */
function flyer(holder: Node, path: string, at: Point, scale: number): Node {
  const node = holder.add(path.startsWith("eff/") ? new PrefabLoader(path) : picture(path));
  node.setPositionXY(at.x, at.y);
  node.scale = scale;
  return node;
}

/** Bursts out of a node and flies into the middle of another: gains on their way to where they are counted. */
function BoomItem(from: Node, target: Node, pic: string, count = 40, scale = 1, wide = 300, high = 300): void {
  const { x, y } = from.toWorld();
  const start = target.toLocal(x, y);
  for (let i = 0; i < count; i++) {
    const node = flyer(target, pic, start, scale);
    tween(node)
      .to(0.15, { x: start.x + spread(wide), y: start.y + spread(high) }, "quadOut")
      .delay(0.1 * Math.random())
      .to(0.3, { x: 0, y: 0 }, "quadIn")
      .call(() => node.destroy())
      .start();
  }
}

const MOST_FLYERS = 15;
const FLIGHT_SPEED = 2000;
/** Streams from one place of the world to another; `arrived` runs for each. */
function flyEffect(layer: Node, path: string, end: Point, start: Point, count: number, arrived?: () => void): void {
  const from = layer.toLocal(start.x, start.y);
  const to = layer.toLocal(end.x, end.y);
  const seconds = Math.hypot(to.x - from.x, to.y - from.y) / FLIGHT_SPEED;
  for (let i = 0; i < Math.min(count, MOST_FLYERS); i++) {
    const node = flyer(layer, path, from, 1);
    tween(node)
      .by(0.05, { x: spread(100), y: spread(100) })
      .delay(0.01 * i)
      .to(seconds + 0.05 * i, { x: to.x, y: to.y, scale: 0.5 })
      .call(() => {
        arrived?.();
        node.destroy();
      })
      .start();
  }
}

interface Curve {
  time: number;
  node: Node;
  /** In the world. */
  endPos: Point;
  /** Where the curve bends: after its start and before its end, in the node's parent. */
  mixX: number;
  mixY: number;
  maxX: number;
  maxY: number;
  callBack?: () => void;
}
const bezier = (t: number, a: number, b: number, c: number, d: number): number => {
  const u = 1 - t;
  return u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * d;
};
function nodeBMove({ time, node, endPos, mixX, mixY, maxX, maxY, callBack }: Curve): void {
  const { x, y } = node;
  const world = node.toWorld();
  const end = { x: x + endPos.x - world.x, y: y + endPos.y - world.y };
  tween(node)
    .run(time, (k) => {
      const t = k * k * (3 - 2 * k);
      node.setPositionXY(bezier(t, x, mixX, maxX, end.x), bezier(t, y, mixY, maxY, end.y));
    })
    .call(() => callBack?.())
    .start();
}

/** A speech bubble that pops up, bounces, shrinks away and rests; `unit`: seconds of its rhythm. */
function qipaoTween(node: Node | undefined, unit = 0.06667, times = Number.POSITIVE_INFINITY): void {
  if (!node) return;
  stopTweens(node);
  node.scale = 0;
  tween(node)
    .repeat(times, (t) =>
      t
        .to(2 * unit, { scale: 1.2 })
        .to(2 * unit, { scale: 1 })
        .delay(3 * unit)
        .to(2 * unit, { scale: 1.2 })
        .to(2 * unit, { scale: 1 })
        .to(3 * unit, { scale: 1.2 })
        .to(2 * unit, { scale: 1 })
        .delay(4 * unit)
        .to(3 * unit, { scale: 0 })
        .delay(18 * unit),
    )
    .start();
}
/** A gentle pulse without end. */
function qipaoTween2(node: Node | undefined, step = 0.3): void {
  if (!node) return;
  stopTweens(node);
  node.scale = 1.1;
  tween(node)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.to(step, { scale: 1 }).to(step, { scale: 0.9 }).to(step, { scale: 1 }).to(step, { scale: 1.1 }),
    )
    .start();
}
/** Blinks without end. */
function fadeTween(node: Node, time = 1): void {
  node.visible = true;
  node.opacity = 255;
  tween(node)
    .repeat(Number.POSITIVE_INFINITY, (t) => t.to(time, { opacity: 0 }).to(time, { opacity: 255 }))
    .start();
}

function rise(node: Node): void {
  tween(node)
    .by(BEAT, { y: 80, scale: 1.2 })
    .by(0.1, { y: 20 })
    .by(BEAT, { y: 30, scale: -1.2 })
    .to(BEAT, { opacity: 0 })
    .call(() => node.destroy())
    .start();
}
/** Two texts that rise one after the other, and are gone. */
function flyAttrText(owner: Node, first: Node, second: Node): void {
  rise(first);
  tween(owner)
    .delay(0.1)
    .call(() => {
      second.visible = true;
      rise(second);
    })
    .start();
}

const gain = row({ gap: 8 }, { icon: sprite("", { w: 44, h: 44 }), text: label("", "scene") });
/** "+12" beside its symbol, rising from a node. */
function flyIconText(from: Node | undefined, layer: Node, pic: string, text: string, scale = 1): void {
  if (!from) return;
  const ui: Record<string, Component> = {};
  const node = layer.add(build(gain.d, ui));
  const { icon, text: label } = ui as unknown as Ui<typeof gain>;
  icon.pic = pic;
  label.text = text;
  const { x, y } = from.toWorld();
  const at = layer.toLocal(x, y);
  node.setPositionXY(at.x, at.y);
  node.scale = scale;
  node.opacity = 0;
  tween(node)
    .to(BEAT, { y: at.y + 50, opacity: 255 }, "quadOut")
    .delay(1)
    .to(BEAT, { opacity: 0 })
    .call(() => node.destroy())
    .start();
}

/** Moves away while it fades; without `done` it is removed then. */
function moveFadeTween(
  node: Node,
  dx: number,
  dy: number,
  time: number,
  done: (node: Node) => void = (n) => n.destroy(),
  start?: Point,
): void {
  if (start) node.setPositionXY(start.x, start.y);
  tween(node)
    .to(time, { x: node.x + dx, y: node.y + dy, opacity: 0 })
    .call(() => done(node))
    .start();
}

export const TweenUtils = {
  BoomItem,
  nodeBMove,
  flyEffect,
  qipaoTween,
  qipaoTween2,
  fadeTween,
  flyAttrText,
  flyIconText,
  moveFadeTween,
};
