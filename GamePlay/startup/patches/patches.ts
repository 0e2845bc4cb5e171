import { warning } from "#engine/log";
import { GameConfig } from "../GameConfig";
import type { ServerNews } from "../login/lobby";

/** Runs what the server has to repair in this version. Bad patches are skipped; the start goes on. */
export async function loadPatches(patches: ServerNews["patches"]): Promise<void> {
  const { text, sign } = patches ?? {};
  if (typeof text !== "string" || typeof sign !== "string" || !GameConfig.PATCH_KEY) return;
  try {
    const { openPatches, runPatches } = await import("./runPatches");
    runPatches(openPatches(text, sign, GameConfig.PATCH_KEY));
  } catch (e) {
    warning("patches skipped:", String(e));
  }
}
