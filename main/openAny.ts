// Opens any screen by its name alone: for tests, photographs and the development address.
import { layout } from "#engine/layout";
import { type AnyView, BaseDialog, BaseView } from "./BaseView";
import { PrefabResManager } from "./PrefabResManager";
import { Class } from "./registry";
import { ViewManager } from "./ViewManager";

/** A bare view for dialogs and layers to lie on. */
class Ground extends BaseView<any> {}
const GROUND = "Ground";

export function openAny(group: string, name: string, data: unknown, onShown: (view: AnyView) => void): void {
  const views = ViewManager.Instance();
  if (Class.isA(name, BaseView)) return views.ShowView(group, name, data, onShown);
  if (!views.getCurView()) {
    Class.set(GROUND, Ground);
    PrefabResManager.set(`ui/common/${GROUND}`, { t: "box", w: "fill", h: "fill" });
    views.ShowView("common", GROUND);
  }
  if (Class.isA(name, BaseDialog)) return views.ShowDialog(group, name, data, onShown);
  const ground = views.getCurView()!;
  views.CreatePanelLayer(
    group,
    name,
    (layer: AnyView) => {
      ground.mountLayer(layer);
      layer.onBuilt = layout;
      onShown(layer);
    },
    data,
    (root) => ground.rootNode.add(root),
  );
}
