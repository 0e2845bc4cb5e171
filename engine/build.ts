// Prefab data -> nodes.
import { Component } from "./Component";
import type { NodeData } from "./data";
import { Node } from "./Node";

type Kind = new (node: Node, data: NodeData) => Component;
const kinds = new Map<string, Kind>();

/** Components and pieces by the names that prefabs use. */
export function registerKinds(named: Record<string, Kind>): void {
  for (const name in named) kinds.set(name, named[name]!);
}

/** A component with named nodes of its own: finished pieces derive from it and offer a few fitting operations. */
export class Piece<U = unknown> extends Component {
  ui!: U;
  /** Runs once its inner nodes are there. */
  ready(): void {}
}

/** Makes the nodes of a prefab; `ui` gets the components of all named nodes of this scope. */
export function build(d: NodeData, ui: Record<string, Component>): Node {
  const node = new Node(d.n ?? "");
  const Made = kinds.get(d.t);
  if (!Made) throw new Error(`no component "${d.t}"`);
  node.place = d;
  if (d.hidden) node.visible = false;
  if (d.scale !== undefined) node.scale = d.scale;
  if (d.angle !== undefined) node.angle = d.angle;
  if (d.opacity !== undefined) node.opacity = d.opacity;
  if (d.z !== undefined) node.z = d.z;
  const comp = new Made(node, d);
  if (d.n && !d.n.startsWith("_")) ui[d.n] = comp;
  const inner = d.scope ? {} : ui;
  if (d.k) for (const k of d.k) node.add(build(k, inner));
  if (comp instanceof Piece) {
    comp.ui = inner;
    comp.ready();
  }
  return node;
}
