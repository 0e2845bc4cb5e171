// What the game adds to the view manager: the interface kit fills these at start-up; until then they do nothing.

import type { Touch } from "#engine/input";
import type { Node } from "#engine/Node";
import type { AnyView } from "./BaseView";

export const viewHooks = {
  /** After the view manager's layers are built. */
  InitExtend(): void {},
  OnGlobalClick(_touch: Touch): void {},
  OnGlobalClickEnd(_touch: Touch, _on: Node | undefined): void {},
  OnGlobalClickMove(_touch: Touch): void {},
  OnGlobalClickCancle(_touch: Touch): void {},
  /** A row for a floating tip: the node, and what puts a text into it. */
  createTips(): { node: Node; show(text: string, rich: boolean): void } | undefined {
    return undefined;
  },
  /** The marquee follows the screen on top. */
  activeNotice(_show: boolean, _offset: [number, number]): void {},
  createTopBar(_view: AnyView, _record: object | null): void {},
  /** The code of a screen could not be loaded; some browsers never ask for it again. */
  codeFailed(): void {},
  /** What shows that something loads, over everything. */
  createLoading(): Node | undefined {
    return undefined;
  },
  /** The pointing finger of the tutorial: type 1 finger, 2 finger in a circle, 4 the same from above. */
  createFinger(_type: number): Node | undefined {
    return undefined;
  },
};
