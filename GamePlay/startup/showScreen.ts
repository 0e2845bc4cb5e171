import "../features";
import { loadBundle } from "#engine/assets";
import type { Platform } from "#engine/platform";
import { LoadConfig } from "./LoadConfig";
import { prepare } from "./Main";
import { openByName } from "./openByName";

/** One screen alone, with its sample data; the page's title tells when it stands. */
export async function showScreen(platform: Platform, canvas: HTMLCanvasElement, name: string): Promise<void> {
  await prepare(platform, canvas);
  await Promise.all([
    ...["res", "bmfont", "prefab"].map(loadBundle),
    LoadConfig.loadTexts(),
    LoadConfig.loadConfigExtend(),
  ]);
  openByName(name, () => {
    document.title = `ready ${name}`;
  });
}
