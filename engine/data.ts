// Prefabs as data: what the functions of prefab.ts write and build.ts reads.

/** Units, "fill", or left out: as large as its content. */
export type Size = number | "fill";

export interface Place {
  w?: Size;
  h?: Size;
  /** Distances to the edges of a box; two opposite ones stretch, none centres. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Shifts from where the layout puts it; y up. */
  x?: number;
  y?: number;
  hidden?: boolean;
  scale?: number;
  angle?: number;
  /** 0 to 255. */
  opacity?: number;
  /** Keeps its content clear of notch and edge. */
  safe?: boolean;
  /** Order among siblings: higher is drawn later. */
  z?: number;
}

export interface Flow {
  dir?: "row" | "col";
  columns?: number;
  gap?: number;
  pad?: number;
  /** Where things stand across the direction of a row or column. */
  align?: "start" | "centre" | "end";
}

export interface NodeData extends Place, Flow {
  /** The component's kind. */
  t: string;
  /** The node's name. */
  n?: string;
  k?: NodeData[];
  /** Its inner names are its own: a piece. */
  scope?: boolean;
  [prop: string]: any;
}

/** A node with its number among the parts, or all of it. */
type Packed = Partial<NodeData> & { part?: number };
/** Node trees as they travel, by path: what stands in several places is sent once, as a part. */
export interface PackedPrefabs {
  trees: Record<string, Packed>;
  parts: Packed[];
}

/** Puts every part back to its places, which then share it: nobody changes a prefab's data. */
export function unpack({ trees, parts }: PackedPrefabs): Record<string, NodeData> {
  const there: NodeData[] = [];
  const whole = ({ part, ...own }: Packed): NodeData => {
    if (part !== undefined) return { ...there[part]!, ...own };
    if (own.k) own.k = own.k.map(whole);
    if (own.cell) own.cell = whole(own.cell);
    return own as NodeData;
  };
  for (const part of parts) there.push(whole(part)); // each names only earlier ones
  return Object.fromEntries(Object.entries(trees).map(([path, tree]) => [path, whole(tree)]));
}

/** Effects are found by their name alone, screens and their parts also by their group. */
export const prefabPath = (group: string, name: string): string =>
  group === "eff" ? `eff/${name}` : `ui/${group}/${name}`;
