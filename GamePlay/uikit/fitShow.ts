import { layout } from "#engine/layout";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";

export interface Fit {
  /** The height for which the show was drawn, and how much larger it may get. */
  drawn: number;
  largest: number;
  /** Height at the head of the stage that stays free. */
  free?: number;
}
/**
 * Scales what a layer shows on its stage, so that all else can keep its size on low screens. Tells how far the screen
 * reaches above and below the layer: sky and floor go on behind the bars.
 */
export function fitShow(
  layer: Node,
  stage: Node,
  show: Node,
  { drawn, largest, free = 0 }: Fit,
): { scale: number; above: number; below: number } {
  layout();
  const scale = Math.min((stage.h - free) / drawn, largest);
  show.scale = scale;
  show.replace({ y: ((scale - 1) * drawn) / 2 });
  return {
    scale,
    above: screen.h / 2 - layer.toWorld(0, layer.h / 2).y,
    below: layer.toWorld(0, -layer.h / 2).y + screen.h / 2,
  };
}
