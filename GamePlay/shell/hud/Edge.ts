import { Piece } from "#engine/build";
import type { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { ShowTips } from "#main/BaseView";
import { SystemUtils } from "#shared/SystemUtils";
import type { Red } from "#uikit/pieces/small";
import type { edgeKids, edgePlaceKids } from "./parts";
import { type SideEntryRow, sideEntries } from "./sideEntries";

function hop(icon: Node): void {
  stopTweens(icon);
  tween(icon).to(0.12, { scale: 1.25 }).to(0.18, { scale: 1 }, "backOut").start();
}

/** Of what can be seen already, but not used: the word on it, and what a tap answers. */
interface Closed {
  word: string;
  why: string;
}
/** Nothing while nobody should see it. */
function stateOf({ key, opens, hidden }: SideEntryRow): { closed?: Closed } | undefined {
  if (hidden?.()) return undefined;
  if (opens) return opens() ? {} : undefined;
  const [open, { systemShow }, , word = "", why = ""] = SystemUtils.checkSystemOpen(key);
  if (open) return {};
  return systemShow ? { closed: { word, why } } : undefined;
}

export class EdgePlace extends Piece<Names<ReturnType<typeof edgePlaceKids>>> {
  /** The feature whose entry stands here. */
  key = "";

  show(row: SideEntryRow | undefined, closed?: Closed, red: Red = false): void {
    this.visible = !!row;
    this.key = row?.key ?? "";
    if (!row) return;
    const { entry, progress, lock, bubble, call } = this.ui;
    entry.show({ name: closed?.word ?? row.name(), icon: row.icon, disc: row.disc, red: !closed && red });
    entry.onTap(() => (closed ? ShowTips(closed.why) : row.open(entry.node)));
    lock.visible = !!closed;
    progress.visible = !closed && !!row.progress;
    progress.progress = row.progress?.() ?? 0;
    call.text = (!closed && row.says?.()) || "";
    bubble.visible = !!call.text;
    if (!closed && row.calls?.()) hop(entry.ui.icon.node);
  }
}

export class Edge extends Piece<Names<ReturnType<typeof edgeKids>>> {
  private readonly reds = new Map<string, Red>();

  showRed(key: string, red: Red): void {
    this.reds.set(key, red);
    const place = this.places.find((place) => place.key === key);
    if (place && !place.ui.lock.visible) place.ui.entry.ui.red.show(red);
  }
  get places(): readonly EdgePlace[] {
    const { place1, place2, place3, place4, place5, place6, place7, place8, place9, place10 } = this.ui;
    return [place1, place2, place3, place4, place5, place6, place7, place8, place9, place10];
  }
  /** What the player can see now, in its order and as it stands. */
  refresh(): void {
    const rows = sideEntries(this.node.place!.side).flatMap((row) => {
      const state = stateOf(row);
      return state ? [{ row, ...state }] : [];
    });
    for (const [i, place] of this.places.entries()) {
      const { row, closed } = rows[i] ?? {};
      place.show(row, closed, this.reds.get(row?.key ?? ""));
    }
  }
}
