// Touches: finds the node under a finger, top first, and lets scrolling parents take a drag over from it.
import { guarded } from "./log";
import type { Node } from "./Node";
import { screen } from "./screen";

export interface Touch {
  readonly id: number;
  /** World units. */
  x: number;
  y: number;
  readonly startX: number;
  readonly startY: number;
  /** Since the last event. */
  dx: number;
  dy: number;
  readonly startTime: number;
  /** Who has it. */
  node: Node | undefined;
}

export interface TouchHandler {
  /** Also gives the touch to what lies below. */
  passes?: boolean;
  /** Answering false refuses the touch, as if the node were not there. */
  start?(t: Touch): boolean | undefined;
  move?(t: Touch): void;
  end?(t: Touch): void;
  cancel?(t: Touch): void;
  /** A finger is put on something inside: true takes it at once. */
  inside?(t: Touch): boolean;
  /** A finger that began here or on something inside starts to drag: true takes it, the innermost is asked first. */
  drag?(t: Touch): boolean;
  longPress?(t: Touch): void;
  wheel?(delta: number): void;
}

/** Called for every touch, before whatever it hits: click effects, click sounds, idle timers. */
export const everywhere: {
  start?(t: Touch): void;
  move?(t: Touch): void;
  end?(t: Touch, on: Node | undefined): void;
  cancel?(t: Touch): void;
} = {};

/** Units a finger may wander and still tap. */
const TAP_SLOP = 16;
const LONG_PRESS = 500;

interface Finger extends Touch {
  /** Who else gets it, below its node. */
  others: Node[];
  root: Node;
  wandered: boolean;
  /** It has done something already, and is no tap any more. */
  pressed: boolean;
}
const touches = new Map<number, Finger>();
let [lifted, inHand] = [0, 0];
/** While it is dealt with that a finger has tapped or pressed: the number of that touch. Else 0. */
export const touching = (): number => inHand;
const listens = (n: Node): boolean => !!(n.tap || n.touch);

/** Tells a node's handler, or asks it. One that fails answers nothing and leaves the others running. */
function tell(n: Node, what: Exclude<keyof TouchHandler, "passes" | "wheel">, t: Touch): boolean | undefined {
  if (!n.touch?.[what]) return undefined;
  return guarded(`touch ${what} on ${n.name}`, () => n.touch![what]!(t)) as boolean | undefined;
}

/** The listening nodes under a point, the topmost first, down to the first that keeps the touch. */
export function nodesAt(root: Node, x: number, y: number, accept: (n: Node) => boolean = listens): Node[] {
  const found: Node[] = [];
  const walk = (n: Node): boolean => {
    if (!n.shown || (n.comp?.clips && !n.hits(x, y))) return false;
    const kids = n.drawOrder;
    for (let i = kids.length - 1; i >= 0; i--) if (walk(kids[i]!)) return true;
    if (!n.hits(x, y) || !accept(n)) return false;
    found.push(n);
    return !n.touch?.passes;
  };
  walk(root);
  return found;
}

/** Pixels of the canvas -> world units. */
export const toUnits = (px: number, py: number): { x: number; y: number } => ({
  x: px / screen.scale - screen.w / 2,
  y: screen.h / 2 - py / screen.scale,
});

export function touchStart(root: Node, id: number, x: number, y: number, now: number): void {
  touchCancel(id); // its end was lost
  const t: Finger = {
    id,
    x,
    y,
    startX: x,
    startY: y,
    dx: 0,
    dy: 0,
    startTime: now,
    node: undefined,
    others: [],
    root,
    wandered: false,
    pressed: false,
  };
  touches.set(id, t);
  guarded("touch", () => everywhere.start?.(t));
  for (const n of nodesAt(root, x, y, (n) => listens(n) && tell(n, "start", t) !== false))
    if (t.node) t.others.push(n);
    else t.node = n;
  for (let n = t.node?.parent; n; n = n.parent) if (tell(n, "inside", t)) giveTo(t, n);
}

function giveTo(t: Finger, node: Node): void {
  if (node === t.node) return;
  if (t.node) tell(t.node, "cancel", t);
  t.node = node;
}

/** Nodes that were hidden, taken out or destroyed meanwhile lose the touch. */
function dropHidden(t: Finger): void {
  const seen = (n: Node): boolean => {
    let up: Node | undefined = n;
    while (up?.shown && up !== t.root) up = up.parent;
    if (up === t.root) return true;
    tell(n, "cancel", t);
    return false;
  };
  if (t.node && !seen(t.node)) t.node = undefined;
  if (t.others.length) t.others = t.others.filter(seen);
}

export function touchMove(id: number, x: number, y: number): void {
  const t = touches.get(id);
  if (!t) return;
  t.dx = x - t.x;
  t.dy = y - t.y;
  t.x = x;
  t.y = y;
  guarded("touch", () => everywhere.move?.(t));
  dropHidden(t);
  if (!t.wandered && Math.hypot(x - t.startX, y - t.startY) > TAP_SLOP) {
    t.wandered = true;
    let n = t.node;
    while (n && !tell(n, "drag", t)) n = n.parent;
    if (n) giveTo(t, n);
  }
  if (t.node) tell(t.node, "move", t);
  for (const n of t.others) tell(n, "move", t);
}

export function touchEnd(id: number, x: number, y: number): void {
  const t = touches.get(id);
  if (!t) return;
  touches.delete(id);
  t.x = x;
  t.y = y;
  dropHidden(t);
  const { node } = t;
  inHand = ++lifted;
  guarded("touch", () => everywhere.end?.(t, node));
  for (const n of [node, ...t.others]) {
    if (!n || n.isDestroying()) continue;
    tell(n, "end", t);
    if (!n.tap || t.pressed || !n.hits(x, y)) continue;
    // Two fingers on one button mean one tap: it may cost something.
    for (const other of touches.values()) if (other.node === n) other.pressed = true;
    guarded(`tap on ${n.name}`, n.tap);
  }
  inHand = 0;
}

export function touchCancel(id: number): void {
  const t = touches.get(id);
  if (!t) return;
  touches.delete(id);
  for (const n of [t.node, ...t.others]) if (n) tell(n, "cancel", t);
  guarded("touch", () => everywhere.cancel?.(t));
}

/** Once a frame: fingers that rest. */
export function updateTouches(now: number): void {
  for (const t of touches.values()) {
    if (t.pressed || t.wandered || !t.node?.touch?.longPress || now - t.startTime < LONG_PRESS) continue;
    dropHidden(t);
    if (!t.node) continue;
    t.pressed = true;
    inHand = ++lifted;
    tell(t.node, "longPress", t);
    inHand = 0;
  }
}

export function wheel(root: Node, x: number, y: number, delta: number): void {
  const [top] = nodesAt(root, x, y, (n) => !!n.touch?.wheel);
  top?.touch?.wheel?.(delta);
}
