// Screens of features that are still to come.
import type { Node } from "#engine/Node";
import { Class } from "#main/registry";
import { ViewManager } from "#main/ViewManager";

const open =
  (how: "ShowView" | "ShowDialog") =>
  (group: string, name: string, data?: unknown, onClosed?: () => void): void => {
    if (Class.has(name)) ViewManager.Instance()[how](group, name, data, undefined, onClosed);
    else onClosed?.();
  };

/** Open the screen once its feature is there; until then it is over at once. */
export const showLaterView = open("ShowView");
export const showLaterDialog = open("ShowDialog");
/** On that side of what the player touched, as ShowHintView counts them. */
export function showLaterHint(group: string, name: string, anchor: Node, data: unknown, side: number): void {
  if (Class.has(name)) ViewManager.Instance().ShowHintView(group, name, anchor, side, data);
}
