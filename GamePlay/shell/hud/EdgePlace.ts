import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { ShowTips } from "#main/BaseView";
import type { Red, SideEntry } from "#uikit/pieces/small";
import type { Entry } from "./entries";
import type { edgePlaceKids } from "./parts";

/** What can be seen already, but not used, says why. */
export function showEntry(piece: SideEntry, { row, closed }: Entry, red: Red = false): void {
  piece.show({ name: closed?.word ?? row.name(), icon: row.icon(), disc: row.disc, red: !closed && red });
  piece.onTap(() => (closed ? ShowTips(closed.why) : row.open(piece.node)));
}

/** One place in a corner of the street. */
export class EdgePlace extends Piece<Names<typeof edgePlaceKids>> {
  /** The feature whose entry stands here. */
  key = "";
  private entry: Entry | undefined;

  show(entry: Entry | undefined, red?: Red): void {
    this.entry = entry;
    this.visible = !!entry;
    this.key = entry?.row.key ?? "";
    if (!entry) return;
    const { progress, lock } = this.ui;
    const { row, closed } = entry;
    showEntry(this.ui.entry, entry, red);
    lock.visible = !!closed;
    progress.visible = !closed && !!row.progress;
    progress.progress = row.progress?.() ?? 0;
  }
  /** When it is over, if that is soon. */
  ends(): number | undefined {
    return this.entry?.row.ends?.();
  }
  light(on: boolean): void {
    this.ui.ring.visible = on;
  }
  hop(): void {
    const icon = this.ui.entry.ui.icon.node;
    stopTweens(icon);
    tween(icon).to(0.12, { scale: 1.25 }).to(0.18, { scale: 1 }, "backOut").start();
  }
}
