import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import type { Red } from "#uikit/pieces/small";
import { SystemUtils } from "../SystemUtils";
import type { edgeKids, edgePlaceKids } from "./parts";
import { type SideEntryRow, sideEntries } from "./sideEntries";

function hop(icon: Node): void {
  stopTweens(icon);
  tween(icon).to(0.12, { scale: 1.25 }).to(0.18, { scale: 1 }, "backOut").start();
}

export class EdgePlace extends Piece<Names<typeof edgePlaceKids>> {
  /** The feature whose entry stands here. */
  key = "";

  show(row: SideEntryRow | undefined, red: Red = false): void {
    this.visible = !!row;
    this.key = row?.key ?? "";
    if (!row) return;
    const { entry, progress } = this.ui;
    entry.show({ name: row.name(), icon: row.icon, disc: row.disc, red });
    entry.onTap(() => row.open(entry.node));
    progress.visible = !!row.progress;
    progress.progress = row.progress?.() ?? 0;
    if (row.calls?.()) hop(entry.ui.icon.node);
  }
}

export class Edge extends Piece<Names<typeof edgeKids>> {
  private readonly reds = new Map<string, Red>();

  showRed(key: string, red: Red): void {
    this.reds.set(key, red);
    const place = this.places.find((place) => place.key === key);
    place?.ui.entry.ui.red.show(red);
  }
  get places(): readonly EdgePlace[] {
    const { place1, place2, place3, place4, place5 } = this.ui;
    return [place1, place2, place3, place4, place5];
  }
  /** What is open now, in its order and as it stands. */
  refresh(): void {
    const open = sideEntries(this.node.place!.side).filter(
      (row) => SystemUtils.checkSystemOpen(row.key)[0] && !row.hidden?.(),
    );
    for (const [i, place] of this.places.entries()) place.show(open[i], this.reds.get(open[i]?.key ?? ""));
  }
}
