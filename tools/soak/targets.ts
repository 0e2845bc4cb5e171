// What a player can touch now, wherever the game runs.
import { TableView } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { ViewManager } from "#main/ViewManager";

export interface Reachable {
  node: Node;
  /** In units of the canvas. */
  x: number;
  y: number;
  /** Which of several places on it. */
  part: number;
}

export function* below(node: Node): Generator<Node> {
  if (!node.shown) return;
  yield node;
  for (const kid of node.kids) yield* below(kid);
}

/** On maps and streets it matters where a finger comes down: these are tried, in parts of the width and height. */
const WIDE = 300;
const spread = [-0.3, 0, 0.3];
const spots = spread.flatMap((y) => spread.map((x) => [x, y] as const));

interface Listener {
  node: Node;
  /** Outside of these nothing of it is seen. */
  within: readonly Node[];
}
/** Whoever listens, the topmost first. */
function* listening(node: Node, listens: (node: Node) => boolean, within: readonly Node[] = []): Generator<Listener> {
  if (!node.shown) return;
  const windows = node.comp?.clips ? [...within, node] : within;
  for (const kid of [...node.drawOrder].reverse()) yield* listening(kid, listens, windows);
  if (listens(node)) yield { node, within };
}
/** Whether a finger there reaches the node, as the game's own search would find it. */
function reaches(all: readonly Listener[], wanted: Node, x: number, y: number): boolean {
  for (const { node, within } of all) {
    if (!node.hits(x, y) || !within.every((window) => window.hits(x, y))) continue;
    if (node === wanted) return true;
    if (!node.touch?.passes) return false;
  }
  return false;
}

/** Where a finger reaches what is wanted; `listens` says what else could answer there. */
export function reachable(
  wanted = (node: Node): unknown => node.tap,
  listens = ({ tap, touch }: Node): boolean => !!(tap || touch),
): Reachable[] {
  const all = [...listening(ViewManager.Instance().canvas, listens)];
  const found: Reachable[] = [];
  for (const { node } of all) {
    if (!wanted(node)) continue;
    const isWide = !node.tap && !node.touch?.wheel && node.w > WIDE && node.h > WIDE;
    for (const [part, [right, up]] of (isWide ? spots : [[0, 0] as const]).entries()) {
      const { x, y } = node.toWorld((0.5 - node.anchorX + right) * node.w, (0.5 - node.anchorY + up) * node.h);
      if (reaches(all, node, x, y)) found.push({ node, x, y, part });
    }
  }
  // In the order in which they are built.
  return found.reverse();
}

/** Where the game points with a finger of its own. */
export function fingers(): Reachable[] {
  const { AdFingerLayer, GuideLayer } = ViewManager.Instance().layers;
  return [AdFingerLayer, GuideLayer].flatMap((layer) => {
    const finger = layer.shown && layer.kids.find(({ shown }) => shown);
    return finger ? { node: finger, x: finger.x, y: finger.y, part: 0 } : [];
  });
}

/** The names on the way to a node, from `root` on; `rowOf` adds something for the row of a list in which it stands. */
export function nameOf(node: Node, root?: Node, rowOf = (_at: number): string => ""): string {
  const names: string[] = [];
  for (let n: Node | undefined = node; n && n !== root; n = n.parent) {
    const at = placeAmong(n);
    const name = `${n.name}${at < 0 ? "" : rowOf(at)}`;
    if (name) names.push(name);
  }
  return names.reverse().join("/");
}
/** Which of a list's rows a node is, or which of several alike; less than 0 when it is alone. */
function placeAmong(node: Node): number {
  const list = node.parent?.parent?.comp;
  if (list instanceof TableView) return list.cells.find((cell) => cell.node === node)?.at ?? -1;
  const alike = node.parent?.kids.filter(({ name, shown }) => shown && name === node.name) ?? [];
  return alike.length > 1 ? alike.indexOf(node) : -1;
}
