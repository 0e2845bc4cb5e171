// Puts nodes that carry a `place` into their parent: rows, columns, grids, or boxes with edges. Runs once a frame over
// what changed, and no further up than to the nearest parent whose size does not follow its content.
import type { NodeData } from "./data";
import { guarded } from "./log";
import type { Node } from "./Node";
import { screen } from "./screen";

const waiting = new Set<Node>();
let after: (() => void)[] = [];
let running = false;
/** Sizes that answer each other without end stop here. */
const ROUNDS = 8;

/** The node's wanted size or visibility changed. */
export function layoutChanged(node: Node): void {
  if (running || !node.place || !node.parent) return;
  let holder = node.parent;
  while (holder.parent && holder.place && !fixed(holder.place)) holder = holder.parent;
  waiting.add(holder);
}

/** The node's own size was set: what it holds must be put anew. */
export function arrangeSoon(node: Node): void {
  if (!running && (node.kids.length || node.comp?.arrange)) waiting.add(node);
}

/** For what changes the tree in answer to a new size: runs when all is placed; what it changes is placed then, too. */
export function afterLayout(f: () => void): void {
  after.push(f);
}

const fixed = (p: NodeData): boolean => given(p.w, p.left, p.right) && given(p.h, p.top, p.bottom);
const given = (size: unknown, a: unknown, b: unknown) => size !== undefined || (a !== undefined && b !== undefined);

/** Once a frame before drawing; also whenever sizes must be true at once. */
export function layout(): void {
  for (let round = 0; !running && round < ROUNDS && (waiting.size || after.length); round++) {
    running = true;
    for (const node of waiting) if (!node.isDestroying()) guarded("layout", arrange, node);
    waiting.clear();
    running = false;
    if (!after.length) return;
    const now = after;
    after = [];
    for (const f of now) guarded("after layout", f);
  }
}

const isFlow = (d: NodeData | undefined): d is NodeData => !!d && (d.dir !== undefined || d.columns !== undefined);
const kidsOf = (n: Node): Node[] => n.kids.filter((k) => k.place && k.shown);
const columnsOf = (d: NodeData, count: number): number => d.columns ?? (d.dir === "row" ? Math.max(count, 1) : 1);

/** The size a node wants when it may be `room` wide. */
export function wanted(n: Node, room: number): [w: number, h: number] {
  const d = n.place!;
  const inner = typeof d.w === "number" ? d.w : room;
  if (typeof d.w === "number" && typeof d.h === "number") return [d.w, d.h];
  let w = 0;
  let h = 0;
  const own = n.comp?.size(inner);
  if (own) [w, h] = own;
  if (isFlow(d)) {
    const pad = 2 * (d.pad ?? 0);
    const lines = measure(n, inner - pad);
    w = pad + lines.reduce((a, l) => Math.max(a, l.w), 0);
    h = pad + lines.reduce((a, l) => a + l.h, 0) + (d.gap ?? 0) * Math.max(lines.length - 1, 0);
  } else if (!w && !h)
    for (const k of kidsOf(n)) {
      const p = k.place!;
      const s = wanted(k, inner - (p.left ?? 0) - (p.right ?? 0));
      w = Math.max(w, s[0] + (p.left ?? 0) + (p.right ?? 0));
      h = Math.max(h, s[1] + (p.top ?? 0) + (p.bottom ?? 0));
    }
  return [typeof d.w === "number" ? d.w : w, typeof d.h === "number" ? d.h : h];
}

interface Line {
  kids: Node[];
  sizes: [number, number][];
  w: number;
  h: number;
}

/** The lines of a row, column or grid; parts that fill share the width that the others leave. */
function measure(n: Node, room: number): Line[] {
  const d = n.place!;
  const kids = kidsOf(n);
  const columns = columnsOf(d, kids.length);
  const gap = d.gap ?? 0;
  const lines: Line[] = [];
  for (let i = 0; i < kids.length; i += columns) {
    const line = kids.slice(i, i + columns);
    const sizes = line.map((k) => (k.place!.w === "fill" ? undefined : wanted(k, room)));
    const sum = () => sizes.reduce((a, s) => a + (s ? s[0] : 0), gap * (line.length - 1));
    shrink(line, sizes, sum() - room);
    const taken = sum();
    const share = Math.max(room - taken, 0) / Math.max(sizes.filter((s) => !s).length, 1);
    const all = sizes.map((s, j): [number, number] => s ?? [share, wanted(line[j]!, share)[1]]);
    lines.push({
      kids: line,
      sizes: all,
      w: all.reduce((a, s) => a + s[0], gap * (line.length - 1)),
      h: Math.max(...all.map((s) => s[1])),
    });
  }
  return lines;
}

/** Texts that can shrink make room for what stands beside them. */
function shrink(line: readonly Node[], sizes: ([number, number] | undefined)[], over: number): void {
  if (over <= 0 || line.length < 2) return;
  const soft = line.flatMap((k, j) => (k.place!.fit && typeof k.place!.w !== "number" && sizes[j] ? j : []));
  const all = soft.reduce((a, j) => a + sizes[j]![0], 0);
  for (const j of soft) sizes[j] = wanted(line[j]!, sizes[j]![0] * Math.max(1 - over / all, 0));
}

/** Puts the children of a node whose size is known. */
export function arrange(n: Node): void {
  if (n.comp?.arrange) n.comp.arrange();
  else arrangeKids(n);
}
/** The usual way, for components that do something besides. */
export function arrangeKids(n: Node): void {
  if (isFlow(n.place)) flow(n, n.place);
  else for (const k of kidsOf(n)) boxed(n, k);
}

function inset(n: Node): { top: number; bottom: number; side: number } {
  const pad = n.place?.pad ?? 0;
  const safe = n.place?.safe;
  return {
    top: n.h / 2 - pad - (safe ? screen.safeTop : 0),
    bottom: -n.h / 2 + pad + (safe ? screen.safeBottom : 0),
    side: n.w / 2 - pad,
  };
}

function boxed(n: Node, k: Node): void {
  const p = k.place!;
  const { top, bottom, side } = inset(n);
  const acrossRoom = 2 * side - (p.left ?? 0) - (p.right ?? 0);
  const downRoom = top - bottom - (p.top ?? 0) - (p.bottom ?? 0);
  const stretchW = p.w === "fill" || (p.w === undefined && p.left !== undefined && p.right !== undefined);
  const stretchH = p.h === "fill" || (p.h === undefined && p.top !== undefined && p.bottom !== undefined);
  const [ownW, ownH] = stretchW && stretchH ? [0, 0] : wanted(k, acrossRoom);
  const w = stretchW ? acrossRoom : ownW;
  const h = stretchH ? downRoom : ownH;
  const x = p.left !== undefined ? -side + p.left + w / 2 : p.right !== undefined ? side - p.right - w / 2 : 0;
  const y =
    p.top !== undefined ? top - p.top - h / 2 : p.bottom !== undefined ? bottom + p.bottom + h / 2 : (top + bottom) / 2;
  put(n, k, x, y, w, h);
}

function flow(n: Node, d: NodeData): void {
  const { top, bottom, side } = inset(n);
  const gap = d.gap ?? 0;
  const lines = measure(n, 2 * side);
  const across = d.dir === "row" && !d.columns;
  const fills = lines.filter((l) => l.kids.some((k) => k.place!.h === "fill"));
  const rest = top - bottom - lines.reduce((a, l) => a + (fills.includes(l) ? 0 : l.h), gap * (lines.length - 1));
  let y = top;
  // Without anything that fills, a column stands in the middle of a place that is higher than it.
  if (!across && !fills.length && d.align !== "start" && d.h !== undefined) y -= Math.max(rest, 0) / 2;
  for (const line of lines) {
    const lineH = across ? top - bottom : fills.includes(line) ? rest / fills.length : line.h;
    const free = 2 * side - line.w;
    let x = -side + (d.align === "start" ? 0 : d.align === "end" ? free : free / 2);
    line.kids.forEach((k, j) => {
      const w = line.sizes[j]![0];
      const h = k.place!.h === "fill" ? lineH : line.sizes[j]![1];
      put(n, k, x + w / 2, y - lineH / 2, w, h);
      x += w + gap;
    });
    y -= lineH + gap;
  }
}

/** x, y: the middle of the child, from the middle of its parent. */
function put(n: Node, k: Node, x: number, y: number, w: number, h: number): void {
  const p = k.place!;
  x += (p.x ?? 0) + (0.5 - n.anchorX) * n.w + (k.anchorX - 0.5) * w;
  y += (p.y ?? 0) + (0.5 - n.anchorY) * n.h + (k.anchorY - 0.5) * h;
  if (x !== k.laidX || y !== k.laidY) k.setPositionXY(k.x + x - k.laidX, k.y + y - k.laidY);
  k.laidX = x;
  k.laidY = y;
  k.setSize(w, h);
  arrange(k);
}
