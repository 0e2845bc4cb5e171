import type { BattleRender_Main } from "../BattleRender_Main";
import type { BattleEffectSFAnimation } from "../nodes/BattleEffectSFAnimation";
import { NORMAL } from "../nodes/hitReaction";

/** As the material "hdr" reads it: warm, and brighter than by day. */
export const GLOW = 0x3d3120;

/** The bunker, the places on it and the main gun take on a colour, or their own ones again. */
export function glow({ bunkers, scene, cannon }: BattleRender_Main, on: boolean): void {
  const parts = bunkers.all.map((bunker) => bunker?.role).filter((part) => part !== undefined);
  for (const { sp } of [...parts, ...(scene.bunker_node.kids as BattleEffectSFAnimation[])]) {
    sp.material = on ? "hdr" : "";
    sp.tint = on ? GLOW : 0xffffff;
  }
  if (cannon) cannon.sp.tint = cannon.color = on ? GLOW : NORMAL;
}
