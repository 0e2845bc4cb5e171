// Development builds open any screen by its name in the address, with its sample data.
import { openAny } from "#main/openAny";

const samples = import.meta.glob<Record<string, unknown>>("../**/samples.ts", { eager: true, import: "default" });
const prefabs = import.meta.glob<{ group: string }>("../**/*.prefab.ts", { import: "default" });

export async function openByName(name: string, onShown: () => void): Promise<void> {
  const file = Object.keys(prefabs).find((f) => f.endsWith(`/${name}.prefab.ts`));
  if (!file) throw new Error(`there is no screen ${name}`);
  const { group } = await prefabs[file]!();
  openAny(group, name, Object.assign({}, ...Object.values(samples))[name], onShown);
}
