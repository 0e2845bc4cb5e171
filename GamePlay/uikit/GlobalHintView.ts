// Holds the small panels that explain what the player touched; each touch elsewhere closes one.
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { type AnyView, BaseLayer } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import type prefab from "./GlobalHintView.prefab";

type Point = { x: number; y: number };
/** What every hint panel is given. */
export interface HintData<D = unknown> {
  data: D;
  targetNode: Node | undefined;
  /** Places the panel anew after its size has changed. */
  updateCall(): void;
  closeCall(): void;
  parentNode: Node;
}

const DIM = 90;
/**
 * Least distance between a panel and the edges of the screen.
 */
const MARGIN_X = 18;
const MARGIN_Y = 48;
/** Where a panel stands by its target: across and up, in halves of both sizes. */
const sides: Record<number, readonly [number, number]> = {
  1: [-1, 0],
  2: [1, 0],
  3: [0, 1],
  4: [0, -1],
  6: [-1, 1],
  7: [-1, -1],
  8: [1, 1],
  9: [1, -1],
};
const MIDDLE = 5;

/**
 * Keeps a whole panel inside: 200 wide with room 342, its middle stays between -242 and 242. One
 * that is larger than the room holds to the right or upper margin and runs over the opposite one.
 */
const within = (v: number, size: number, room: number): number =>
  Math.min(Math.max(v, size / 2 - room), room - size / 2);

/** Where a panel goes, from the middle of the screen. */
export function hintPlace(panel: Node, target: Node | undefined, side: number, offset: Point): Point {
  // The offset is ignored here, while side 5 still adds it.
  if (!target || target.isDestroying()) return { x: 0, y: 0 };
  const [across, up] = sides[side] ?? [0, 0];
  const at = side === MIDDLE ? { x: 0, y: 0 } : target.toWorld();
  return {
    x: within(at.x + (across * (target.w + panel.w)) / 2 + offset.x, panel.w, screen.w / 2 - MARGIN_X),
    y: within(at.y + (up * (target.h + panel.h)) / 2 + offset.y, panel.h, screen.h / 2 - MARGIN_Y),
  };
}

export class GlobalHintView extends BaseLayer<typeof prefab> {
  /**
   * Oldest first; the last one is on top and is closed first.
   */
  private readonly open: AnyView[] = [];

  Start(): void {
    this.rootNode.visible = false;
    this.ui.black.node.touch = {
      passes: true,
      // The touch also goes on to what lies below, so a button there still works.
      end: () => this.CloseHintLayer(),
      cancel: () => this.CloseHintLayer(),
    };
  }

  RefreshData(
    group: string,
    name: string,
    target: Node | undefined,
    side: number,
    offset: Point,
    dim: boolean,
    data: unknown,
  ): void {
    let panel: AnyView | undefined;
    const place = () => {
      // `updateCall` is handed out before the panel exists, so an early call has to do nothing.
      if (!panel) return;
      const at = hintPlace(panel.node, target, side, offset);
      panel.rootNode.setPositionXY(at.x, at.y);
      // The panel placed last decides about the shade. At opacity 0 it is unseen but still closes
      // hints.
      this.ui.black.node.opacity = dim ? DIM : 0;
      this.rootNode.visible = true;
      (panel as AnyView & { placed?(): void }).placed?.();
    };
    const inData: HintData = {
      data,
      targetNode: target,
      updateCall: place,
      // Closes whichever panel is on top at that moment.
      closeCall: () => this.CloseHintLayer(),
      parentNode: this.rootNode,
    };
    ViewManager.Instance().CreatePanelLayer(
      group,
      name,
      (layer: AnyView) => {
        panel = layer;
        this.open.push(layer);
        layer.node.touch ??= {};
        // Placing needs the panel's size, so it waits until the panel is built; the layer becomes
        // visible only then.
        layer.onBuilt = place;
      },
      inData,
      (root) => this.ui.panels.node.add(root),
    );
  }

  CloseHintLayer(): void {
    // Harmless with nothing open: there is no panel to destroy, and the layer is just hidden
    // again.
    this.open.pop()?.destroy();
    if (!this.open.length) this.rootNode.visible = false;
  }
  CloseAllHintLayer(): void {
    while (this.open.length) this.CloseHintLayer();
  }
}
