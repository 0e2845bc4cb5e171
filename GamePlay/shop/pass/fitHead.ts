import { layout } from "#engine/layout";
import type { Node } from "#engine/Node";

/** The scene above a ladder, as it is drawn; on low screens it gives up to so much of its room to the list. */
const [HIGH, LEAST, FULL, SHARE] = [424, 250, 1394, 0.6];

export function fitHead(
  layer: Node,
  { stage, show, ladder }: { [part in "stage" | "show" | "ladder"]: { node: Node } },
) {
  layout();
  const h = Math.max(HIGH - SHARE * Math.max(FULL - layer.h, 0), LEAST);
  stage.node.replace({ h });
  ladder.node.replace({ top: h });
  show.node.scale = h / HIGH;
}
