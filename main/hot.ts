// Development: what is saved shows at once in the running game. Open screens start again with the data they had.
import type { NodeData } from "#engine/data";
import { type AnyView, BaseView } from "./BaseView";
import { ModelManager } from "./ModelManager";
import { PrefabResManager } from "./PrefabResManager";
import { Class } from "./registry";
import { ViewManager } from "./ViewManager";

const parts = (screen: AnyView): AnyView[] => [
  screen,
  ...(screen instanceof BaseView ? screen.dialogArr : []).flatMap(parts),
  ...screen.layers.flatMap(parts),
];

/** Makes the open screens and mounted layers anew for which `changed` is true; what lies on them ends with them. */
export function renewScreens(changed: (screen: AnyView) => boolean): void {
  for (const screen of ViewManager.Instance().views.flatMap(parts))
    if (!screen._closeFlag && changed(screen)) screen.renew();
}

const renewed = new Set<string>();
Class.renewed = (name) => renewed.add(name);

import.meta.hot?.on("prefab", ({ path, data }: { path: string; data: NodeData }) => {
  PrefabResManager.set(path, data);
  renewScreens((screen) => screen.path === path);
});
import.meta.hot?.on("vite:afterUpdate", () => {
  // What a model keeps came from the server and would be gone.
  if ([...renewed].some(ModelManager.hasModel)) return location.reload();
  renewScreens((screen) => renewed.has(screen.className));
  renewed.clear();
});
