// The very first step on any platform: a canvas that draws.
import "#engine/kinds";
import "#uikit/kinds";
import { loadBundle } from "#engine/assets";
import type { Platform } from "#engine/platform";
import { startEngine } from "#engine/start";
import { createManagers, runManagers } from "#main/managers";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import { speakFirst } from "./speakFirst";

/** Brings the canvas to life, up to where screens can open. */
export async function prepare(platform: Platform, canvas: HTMLCanvasElement): Promise<void> {
  createManagers();
  const views = ViewManager.Instance();
  await startEngine(platform, canvas, views.canvas, {
    resized: Singletons.Resize,
    drop: (files) => void views.OnDrop(files),
  });
  runManagers();
  await Promise.all([loadBundle("lc"), speakFirst()]);
}
