// Screens of features that are still to come.
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";

/** Opens the screen once its feature is there. */
export function showLaterView(group: string, name: "FirstRcgView"): void {
  if (Class.has(name)) ViewManager.Instance().ShowView(group, name);
}
