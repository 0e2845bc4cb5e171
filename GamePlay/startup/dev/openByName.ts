// Development builds open any screen by its name in the address, with its sample data.
import { filesBelow } from "#engine/assets";
import { getModel } from "#main/ModelManager";
import { openAny } from "#main/openAny";
import { enterAsSample } from "../../samplePlayer";

const samples = import.meta.glob<Record<string, unknown>>("../**/samples.ts", { eager: true, import: "default" });

export function openByName(name: string, onShown: () => void): void {
  const path = filesBelow("ui/").find((p) => p.endsWith(`/${name}`));
  if (!path) throw new Error(`there is no screen ${name}`);
  const [, group] = path.split("/");
  enterAsSample(getModel("UserModel").getServerTime());
  openAny(group!, name, Object.assign({}, ...Object.values(samples))[name], onShown);
}
