// The places in the corners of the main screen. Features register their own; the table mainIcon says who stands where.
import type { Picture } from "#content/pictures.gen";
import type { Node } from "#engine/Node";

export interface SideEntryRow {
  /** The feature's key in systemOpen: while it is closed there is no entry, or a locked one from its `show` on. */
  key: string;
  /** Of what comes and goes by rules of its own: whether it is there now. */
  opens?(): boolean;
  side: "left" | "right";
  disc?: "gold" | "blue" | "red" | "purple";
  /** Asked every second, as all below. */
  icon(): Picture;
  name(): string;
  /** 0 to 1, for a small bar. */
  progress?(): number;
  hidden?(): boolean;
  /** What it calls out to the street. */
  says?(): string | undefined;
  /** Server time in seconds when it is over. */
  ends?(): number | undefined;
  open(from: Node): void;
}

const rows = new Map<string, SideEntryRow>();
export const addSideEntry = (row: SideEntryRow): void => void rows.set(row.key, row);
export const sideEntries = (side: SideEntryRow["side"]): readonly SideEntryRow[] =>
  [...rows.values()].filter((row) => row.side === side);
