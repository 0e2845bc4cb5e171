import { hasAsset, loadPictures } from "#engine/assets";
import { Piece } from "#engine/build";
import { playClip } from "#engine/clip";
import { arrangeKids } from "#engine/layout";
import { warning } from "#engine/log";
import type { Names } from "#engine/prefab";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import type { hostKids } from "../parts/hosts";

/** What is seen of him above the awning, and how far he may sink: his eyes stay above it. */
const [TALL, DEEP] = [226, 56];
/** So far his hat may reach into the edge that is kept free. */
const INTO = 34;
/** After the panel, in seconds. */
const LATER = 0.25;

/**
 * Somebody behind the awning of a dialog: both stand in the middle of the screen together. He sinks where there is little
 * room, and stays down where there is none: the dialog never gives him any.
 */
export class Host extends Piece<Names<ReturnType<typeof hostKids>>> {
  override ready(): void {
    const { board, who } = this.ui;
    board.visible = who.visible = false;
    // No dialog waits for him.
    if (hasAsset(board.pic))
      loadPictures([board.pic])
        .then(() => this.rise())
        .catch((e) => warning("host", String(e)));
  }
  /** The board first, then he, and then his joke. */
  private rise(): void {
    const { board, who } = this.ui;
    if (this.node.isDestroying()) return;
    for (const [i, { node }] of [board, who].entries()) {
      node.visible = true;
      node.y = -TALL;
      tween(node)
        .delay(LATER + i * 0.12)
        .to(0.3, { y: 0 }, "backOut")
        .call(() => i && playClip(this.node, "joke"))
        .start();
    }
  }

  override arrange(): void {
    arrangeKids(this.node);
    const { node } = this;
    const panel = node.parent!;
    const free = panel.parent!.h - screen.safeTop - screen.safeBottom - panel.h;
    const above = Math.min(free + INTO, TALL);
    const comes = above >= TALL - DEEP;
    node.y = node.laidY - (comes ? TALL - above : node.h);
    panel.y = panel.laidY - (comes ? Math.min(free, above) / 2 : 0);
  }
}
