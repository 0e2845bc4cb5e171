import { SystemUtils } from "#shared/SystemUtils";
import { entriesNow } from "../../../GamePlay/shell/hud/entries";
import { sideEntries } from "../../../GamePlay/shell/hud/sideEntries";
import { redDotNotices } from "../../../GamePlay/shell/redDots/notices";

const sides = ["left", "right"] as const;
/** Below the street. */
const tabs = ["player", "improve", "chest", "game", "union"];
const isAtEdge = (door: string): boolean => sides.some((side) => sideEntries(side).some(({ key }) => key === door));

/** Others lie behind a tab, or on the phone. */
export const isOnStreet = (door: string): boolean => tabs.includes(door) || isAtEdge(door);

/** Doors that call the player now. */
export function litDoors(): string[] {
  const shown = sides.flatMap(entriesNow).flatMap(({ row, closed }) => (closed ? [] : row.key));
  const isThere = (door: string) => (isAtEdge(door) ? shown.includes(door) : SystemUtils.isOpen(door));
  return redDotNotices().flatMap(({ icon, isShowNew, detectFuc }) =>
    isThere(icon) && (isShowNew?.() || detectFuc()) ? icon : [],
  );
}
