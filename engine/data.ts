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

/** Effects are found by their name alone, screens and their parts also by their group. */
export const prefabPath = (group: string, name: string): string =>
  group === "eff" ? `eff/${name}` : `ui/${group}/${name}`;
