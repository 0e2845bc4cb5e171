// The places at the edges of the main screen. Features register their own.
import type { Picture } from "#content/pictures.gen";
import type { Node } from "#engine/Node";

export interface SideEntryRow {
  /** The feature's key in systemOpen: while it is closed there is no entry. */
  key: string;
  side: "left" | "right";
  /** From the top. */
  order: number;
  icon: Picture;
  disc?: "gold" | "blue" | "red" | "purple";
  /** Asked every second, as all below. */
  name(): string;
  /** 0 to 1, for a small bar. */
  progress?(): number;
  hidden?(): boolean;
  /** There is something to take: it hops. */
  calls?(): boolean;
  open(from: Node): void;
}

const rows = new Map<string, SideEntryRow>();
export const addSideEntry = (row: SideEntryRow): void => void rows.set(row.key, row);
export const sideEntries = (side: SideEntryRow["side"]): readonly SideEntryRow[] =>
  [...rows.values()].filter((row) => row.side === side).sort((a, b) => a.order - b.order);
