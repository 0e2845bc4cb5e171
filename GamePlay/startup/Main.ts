// The very first step on any platform: a canvas that draws, and the street with a bar that fills.
import "#engine/kinds";
import "#uikit/kinds";
import "./first";
import { loadBundle, loadPictures } from "#engine/assets";
import type { Platform } from "#engine/platform";
import { startEngine } from "#engine/start";
import { createManagers, runManagers } from "#main/managers";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import type { LoginView } from "./login/LoginView";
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

/** The first thing to see; the launcher goes on from there. */
export async function showDoor(): Promise<LoginView> {
  await loadPictures(["lc/street", "lc/team", "lc/logo", "tex/ui/panel/panel"]);
  return new Promise((shown) => ViewManager.Instance().ShowView("lc", "LoginView", {}, shown));
}
