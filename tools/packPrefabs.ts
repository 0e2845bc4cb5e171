import type { NodeData, PackedPrefabs } from "../engine/data.ts";

type Packed = PackedPrefabs["parts"][number];

/** Shorter ones, in characters, are not worth a number. */
const SHORTEST = 60;

/** Finished pieces stand in many screens: what stands in several places is sent once, and these have only its number. */
export function pack(trees: Record<string, NodeData>): PackedPrefabs {
  const bodies = new Map<NodeData, string>();
  /** All of a node but its name. */
  const bodyOf = (d: NodeData): string => {
    let body = bodies.get(d);
    if (body === undefined) bodies.set(d, (body = JSON.stringify({ ...d, n: undefined })));
    return body;
  };
  const once = new Set<string>();
  const shared = new Set<string>();
  const look = (d: NodeData): void => {
    const body = bodyOf(d);
    if (once.has(body)) {
      if (body.length >= SHORTEST) shared.add(body);
      return;
    }
    once.add(body);
    for (const inner of d.cell ? [d.cell, ...(d.k ?? [])] : (d.k ?? [])) look(inner);
  };
  Object.values(trees).forEach(look);

  const parts: Packed[] = [];
  const numbers = new Map<string, number>();
  const packed = (d: NodeData): Packed => {
    const body = bodyOf(d);
    const { n, ...own }: Packed = d;
    const name = n === undefined ? {} : { n };
    if (!numbers.has(body)) {
      if (d.k) own.k = d.k.map(packed) as NodeData[];
      if (d.cell) own.cell = packed(d.cell);
      if (!shared.has(body)) return { ...own, ...name };
      numbers.set(body, parts.push(own) - 1);
    }
    return { part: numbers.get(body), ...name };
  };
  return { trees: Object.fromEntries(Object.entries(trees).map(([path, d]) => [path, packed(d)])), parts };
}
