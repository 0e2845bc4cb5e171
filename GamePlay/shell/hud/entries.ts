import type { MainIcon } from "#content/tables/shell/mainIcon";
import { SystemUtils } from "#shared/SystemUtils";
import { iconOf } from "./edgeRules";
import { type SideEntryRow, sideEntries } from "./sideEntries";

/** An entry that the player can see now. */
export interface Entry extends MainIcon {
  row: SideEntryRow;
  /** It can't be used yet: the word on it, and what a tap answers. */
  closed?: { word: string; why: string };
}

function entryOf(row: SideEntryRow): Entry[] {
  const icon = iconOf(row.key);
  if (!icon || row.hidden?.()) return [];
  if (row.opens) return row.opens() ? [{ ...icon, row }] : [];
  const [open, { systemShow }, , word = "", why = ""] = SystemUtils.checkSystemOpen(row.key);
  if (open) return [{ ...icon, row }];
  return systemShow ? [{ ...icon, row, closed: { word, why } }] : [];
}
export const entriesNow = (side: SideEntryRow["side"]): Entry[] => sideEntries(side).flatMap(entryOf);
