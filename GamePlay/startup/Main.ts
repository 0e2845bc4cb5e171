// The street with a bar that fills.
import "./first";
import { loadPictures } from "#engine/assets";
import { ViewManager } from "#main/ViewManager";
import type { LoginView } from "./login/LoginView";

/** The first thing to see; the launcher goes on from there. */
export async function showDoor(): Promise<LoginView> {
  await loadPictures(["lc/street", "lc/team", "lc/logo", "tex/ui/panel/panel"]);
  return new Promise((shown) => ViewManager.Instance().ShowView("lc", "LoginView", {}, shown));
}
