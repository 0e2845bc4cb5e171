import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import type { Node } from "#engine/Node";
import { AudioManager } from "./AudioManager";

/** Whatever is tapped is heard, unless it says otherwise; a row of the table "sound" under its name gives another sound. */
export function clickSound({ x, y }: Touch, on: Node | undefined): void {
  if (!on?.tap || on.ignoreSound || !on.hits(x, y)) return;
  AudioManager.playSound(tab.sound?.[on.name]?.sound ?? "sound/tap");
}
