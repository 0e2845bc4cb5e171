import { build } from "../build";
import type { NodeData, Size } from "../data";
import { wanted } from "../layout";

/** The size of a template's cells along and across the way of scrolling. */
export interface Shape {
  along: number;
  across: number;
  /** The length follows what a cell shows; `along` is a first guess. */
  grows: boolean;
}

/** `window`: the list's length; `room`: what a cell may have across. */
export function shapeOf(template: NodeData, sideways: boolean, window: number, room: number): Shape {
  const along: Size | undefined = sideways ? template.w : template.h;
  const across: Size | undefined = sideways ? template.h : template.w;
  const grows = along === undefined;
  const own = grows || across === undefined ? sample(template, sideways ? window : room) : [0, 0];
  return {
    grows,
    along: along === "fill" ? window : (along ?? own[sideways ? 0 : 1]!),
    across: across === "fill" ? room : (across ?? own[sideways ? 1 : 0]!),
  };
}

function sample(template: NodeData, room: number): readonly number[] {
  const node = build(template, {});
  const size = wanted(node, room);
  node.destroy();
  return size;
}
