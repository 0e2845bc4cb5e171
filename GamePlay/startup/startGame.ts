// The game on any platform, up to where the first screen can open.
import "#engine/kinds";
import "../features";
import { loadBundle } from "#engine/assets";
import type { Platform } from "#engine/platform";
import { startEngine } from "#engine/start";
import { AudioManager } from "#main/AudioManager";
import { createManagers, runManagers } from "#main/managers";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";

/**
 * createManagers comes before startEngine, which takes ViewManager's canvas and Singletons.Resize
 * as arguments; runManagers waits until the engine has started. The promise resolves after all
 * four bundles have loaded, and rejects if one of them fails.
 */
export async function startGame(platform: Platform, canvas: HTMLCanvasElement): Promise<void> {
  createManagers();
  await startEngine(platform, canvas, ViewManager.Instance().canvas, { resized: Singletons.Resize });
  runManagers();
  AudioManager.applySettings();
  await Promise.all(["lc", "res", "bmfont", "prefab"].map(loadBundle));
}
