// Development builds open any screen by its name in the address, with its sample data; a saved source shows at once.
import { filesBelow } from "#engine/assets";
import { openAny } from "#main/openAny";
import { PrefabResManager } from "#main/PrefabResManager";
import { ViewManager } from "#main/ViewManager";

const samples = import.meta.glob<Record<string, unknown>>("../**/samples.ts", { eager: true, import: "default" });
let open = () => {};

export function openByName(name: string, onShown: () => void): void {
  const path = filesBelow("ui/").find((p) => p.endsWith(`/${name}`));
  if (!path) throw new Error(`there is no screen ${name}`);
  const [, group] = path.split("/");
  open = () => openAny(group!, name, Object.assign({}, ...Object.values(samples))[name], onShown);
  open();
}

function openAgain(): void {
  ViewManager.Instance().returnLogin();
  open();
}
import.meta.hot?.on("prefab", ({ path, data }) => {
  PrefabResManager.set(path, data);
  openAgain();
});
import.meta.hot?.on("vite:afterUpdate", openAgain);
