import { build } from "../build";
import type { NodeData } from "../data";
import { wanted } from "../layout";

interface Shape {
  along: number;
  across: number;
  /** The length follows what a cell shows; `along` is a guess. */
  grows: boolean;
}

/** The size of each item's cell, along the way of scrolling and across it. */
export class Sizes {
  private readonly shapes = new Map<NodeData, Shape>();
  /** Lengths of cells that follow their content, once it was seen. */
  private seen: (number | undefined)[] = [];
  private window = 0;
  private room = 0;

  constructor(
    private readonly sideways: boolean,
    readonly template: (i: number) => NodeData,
  ) {}

  /** `window`: what one cell may have along the way; `room`: across it. */
  fit(window: number, room: number): void {
    if (window === this.window && room === this.room) return;
    this.window = window;
    this.room = room;
    this.shapes.clear();
    this.seen = [];
  }

  readonly along = (i: number): number => {
    const { grows, along } = this.shape(i);
    return (grows && this.seen[i]) || along;
  };
  readonly across = (i: number): number => this.shape(i).across;
  grows(i: number): boolean {
    return this.shape(i).grows;
  }
  see(i: number, length: number): void {
    this.seen[i] = length;
  }

  private shape(i: number): Shape {
    const template = this.template(i);
    let shape = this.shapes.get(template);
    if (!shape) this.shapes.set(template, (shape = this.shapeOf(template)));
    return shape;
  }
  private shapeOf(template: NodeData): Shape {
    const { sideways, window, room } = this;
    const { w, h } = template;
    const own = w === undefined || h === undefined ? sample(template, sideways ? window : room) : [0, 0];
    const given = (size: typeof w, all: number, wants: number) => (size === "fill" ? all : (size ?? wants));
    return sideways
      ? { grows: w === undefined, along: given(w, window, own[0]!), across: given(h, room, own[1]!) }
      : { grows: h === undefined, along: given(h, window, own[1]!), across: given(w, room, own[0]!) };
  }
}

function sample(template: NodeData, room: number): readonly number[] {
  const node = build(template, {});
  const size = wanted(node, room);
  node.destroy();
  return size;
}
