import type { Node } from "#engine/Node";
import type { AnyView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";

/** What lies over what on the main screen; its dialogs lie over all of it. */
export const Z = { hud: 10, notices: 15, tabs: 20, bar: 30, top: 60 } as const;

/** Makes a layer a part of a screen that always covers it. */
export function addLayer<L extends AnyView>(
  view: AnyView,
  [group, name]: readonly [group: string, name: string],
  z: number,
  made: (layer: L) => void,
  data?: unknown,
): void {
  const mounted = (layer: L) => {
    view.mountLayer(layer);
    made(layer);
  };
  ViewManager.Instance().CreatePanelLayer(group, name, mounted, data, (root: Node) => {
    root.place = { t: "box", w: "fill", h: "fill" };
    view.rootNode.add(root, z);
  });
}
