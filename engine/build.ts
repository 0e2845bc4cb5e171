// Prefab data -> nodes.

import type { Component } from "./Component";
import { playClip } from "./clip";
import type { NodeData } from "./data";
import { Node } from "./Node";
import { Box } from "./Sprite";

type Kind = new (node: Node, data: NodeData) => Component;
const kinds = new Map<string, Kind>();

/** Components and pieces by the names that prefabs use. */
export function registerKinds(named: Record<string, Kind>): void {
  for (const name in named) kinds.set(name, named[name]!);
}

/** A box with named nodes of its own: finished pieces derive from it and offer a few fitting operations. */
export class Piece<U = unknown> extends Box {
  ui!: U;
  /** Runs once its inner nodes are there. */
  ready(): void {}
}

/** A node that a component makes for itself inside its own. */
export function placed<C extends Component>(
  parent: Node,
  Made: new (node: Node, data: NodeData) => C,
  data: Omit<NodeData, "t">,
): C {
  const node = new Node();
  node.place = { ...data, t: "" };
  const comp = new Made(node, node.place);
  parent.add(node);
  return comp;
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
  const holder = comp.content ?? node;
  if (d.k) for (const k of d.k) holder.add(build(k, inner));
  if (comp instanceof Piece) {
    comp.ui = inner as never;
    comp.ready();
  }
  if (d.clips && d.play) playClip(node, d.play);
  return node;
}
