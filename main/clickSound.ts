import { tab } from "#content/tab";
import { hasFile } from "#engine/assets";
import type { Touch } from "#engine/input";
import type { Node } from "#engine/Node";
import { AudioManager } from "./AudioManager";

const CLICK = "sound/Common_click_feedback2";

/** Whatever is tapped is heard, unless it says otherwise; a row of the table "sound" under its name gives another sound. */
export function clickSound({ x, y }: Touch, on: Node | undefined): void {
  if (!on?.tap || on.ignoreSound || !on.hits(x, y)) return;
  const path = tab.sound?.[on.name]?.sound ?? CLICK;
  if (hasFile(path)) AudioManager.playSound(path); // not yet while the game starts
}
